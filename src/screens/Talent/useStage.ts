import { useRef, useState } from 'react';

import { ask } from '@/core/connection/request';
import { useLoad } from '@/core/hooks/useLoad';
import { isSame } from '@/core/records/shape';
import { opinions, type Talent, talents } from '@/core/records/talent';
import { inTurn } from '@/platform/turns';

import { FEEDBACK, tellView } from './data';

type Opinion = Partial<Pick<Talent, 'action' | 'excellent' | 'good' | 'bad'>>;

interface Shown {
  talent: Talent;
  /** What the last score has led to. */
  opinion?: Opinion;
}

/** The talent that plays, the others of its type, and what the member thinks of it. */
export function useStage(link: Talent) {
  const [{ talent, opinion }, show] = useState<Shown>({ talent: link });
  const {
    data: others,
    reload,
    changeData,
  } = useLoad(
    {
      path: 'api/getTalentTypeData',
      fields: { talent_type: talent.talent_type },
      reads: talents,
      quiet: true,
    },
    { onFocus: true },
  );
  const shown = { ...talent, ...opinion };
  /** The score that is on its way: a second press of its button sends nothing. */
  const awaited = useRef('');

  /** Gives a score, or takes it back where it is the member's own already. */
  async function score(code: string) {
    const { media_id } = talent;
    const press = `${media_id} ${code}`;
    if (awaited.current === press) return;
    awaited.current = press;
    const isGiven = shown.action !== code;
    const fields = { type: isGiven ? '1' : '0', media_id, feadback_type: code };
    const answer = await inTurn('score', () =>
      ask({ path: FEEDBACK, fields, reads: opinions, quiet: true }),
    );
    if (awaited.current === press) awaited.current = '';
    if (answer.kind !== 'done') return;
    const { your_count, total_count } = answer.data;
    const next: Opinion = { action: isGiven ? code : '', ...your_count, ...total_count };
    const isScored = (one: Talent) => isSame(one.media_id, media_id);
    // Another talent may play by now.
    show((now) => (isScored(now.talent) ? { ...now, opinion: next } : now));
    changeData((rows) => rows.map((row) => (isScored(row) ? { ...row, ...next } : row)));
    await reload();
  }

  function pick(next: Talent) {
    show({ talent: next });
    void tellView(next);
  }

  return { talent: shown, others: others ?? [], score, pick };
}
