import { useRef, useState } from 'react';

import { ApiList } from '@/core/connection/ApiList';
import { ask, DROPPED } from '@/core/connection/request';
import { sameLogin } from '@/core/connection/session';
import { useLoad } from '@/core/hooks/useLoad';
import { type Id, isSame } from '@/core/records/shape';
import { opinions, type Talent, talents } from '@/core/records/talent';
import { inTurn } from '@/platform/system/turns';

import { tellView } from './data';

type Opinion = Partial<Pick<Talent, 'action' | 'excellent' | 'good' | 'bad'>>;

interface Shown {
  talent: Talent;
  /** The scores from the answer to the member's last score. */
  opinion?: Opinion;
}

/**
 * The current talent with its scores, and the other talents of its type. `score` gives a score, and `pick`
 * shows another talent.
 */
export function useStage(link: Talent) {
  const [{ talent, opinion }, show] = useState<Shown>({ talent: link });
  const {
    data: others,
    reload,
    changeData,
  } = useLoad(
    {
      path: ApiList.TALENTSOFTYPE,
      fields: { talent_type: talent.talent_type },
      reads: talents,
      quiet: true,
    },
    { onFocus: true },
  );
  const shown = { ...talent, ...opinion };
  /** The last score that still waits for its answer. Pressing the same one again does nothing. */
  const awaited = useRef<{ media_id: Id; code: string }>(undefined);

  /** Gives a score. If the member has already given the same one, it is taken back. */
  async function score(code: string) {
    const { media_id } = talent;
    const before = awaited.current;
    const isPending = before !== undefined && isSame(before.media_id, media_id);
    if (isPending && before.code === code) return;
    const press = { media_id, code };
    awaited.current = press;
    // While another score waits for its answer, `shown.action` is out of date. Then this score is always
    // given.
    const isGiven = isPending || shown.action !== code;
    const fields = { type: isGiven ? '1' : '0', media_id, feadback_type: code };
    const isOurs = sameLogin();
    const answer = await inTurn(`score of ${media_id}`, async () =>
      isOurs()
        ? ask({ path: ApiList.TALENTFEEDBACK, fields, reads: opinions, quiet: true })
        : DROPPED,
    );
    if (awaited.current === press) awaited.current = undefined;
    if (answer.kind !== 'done') return;
    const { your_count, total_count } = answer.data;
    const next: Opinion = { action: isGiven ? code : '', ...your_count, ...total_count };
    const isScored = (one: Talent) => isSame(one.media_id, media_id);
    // The member may have opened another talent meanwhile.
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
