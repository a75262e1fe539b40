import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';

import { ask, type Question } from '../connection/request';
import type { Renewal } from '../data/recordKind';
import type { ApiReply } from '../records/reply';
import { useAppInFront } from './useAppInFront';
import { useLatest } from './useLatest';

type Wanted<Data> = Omit<Question<Data>, 'isWanted' | 'onProgress'>;

interface Loaded<Data> {
  /** null until the first answer has come, unless something was known before. */
  data: Data | null;
  reply: ApiReply | null;
  loading: boolean;
  /** The same, where somebody has asked for it by hand. */
  refreshing: boolean;
  /** True when the last try brought nothing; `reload` tries again. */
  failed: boolean;
  /** True when the server wouldn't give it: what was known may be no longer for the member. */
  refused: boolean;
}

interface Options<Data> {
  /** Shown until the first answer comes. */
  known?: Data;
  /** Loads each time the screen is shown, also after another app, not only when it opens. */
  onFocus?: boolean;
  /** What members change in the records that come. */
  kind?: Renewal<NoInfer<Data>>;
}

const AT_REST = { loading: false, refreshing: false };
const AT_FIRST = { reply: null, failed: false, refused: false, loading: true, refreshing: false };

/**
 * Loads what one screen shows, when it opens or each time it gains focus. It belongs to that screen and
 * to what was asked: another copy of the screen, or a late answer, changes nothing here.
 */
export function useLoad<Data>(
  question: Wanted<Data>,
  { known, onFocus = false, kind }: Options<Data> = {},
) {
  const subject = JSON.stringify([question.path, question.fields, question.token]);
  const fresh = { ...AT_FIRST, data: known ?? null, subject };
  const [state, setState] = useState<Loaded<Data> & { subject: string }>(fresh);
  // A reply to other fields is no answer to these.
  if (state.subject !== subject) setState(fresh);

  const latest = useLatest({ question, kind });
  /** Goes up with whatever makes an answer that is on its way too old to be shown. */
  const age = useRef(0);
  const dropAnswer = useCallback(() => void age.current++, []);

  const load = useCallback(
    async (refreshing: boolean): Promise<Data | null> => {
      const mine = ++age.current;
      const isWanted = () => mine === age.current;
      const { question: asked, kind: records } = latest.current;
      setState((now) => ({ ...now, loading: true, refreshing, failed: false }));
      const renew = records?.reading() ?? ((data?: Data) => data);
      const answer = await ask({ ...asked, isWanted });
      const isDone = answer.kind === 'done';
      const data = renew(isDone ? answer.data : undefined) ?? null;
      if (!isWanted()) return null;
      const news = isDone ? { data, reply: answer.reply } : {};
      const refused = answer.kind === 'refused';
      setState((now) => ({ ...now, ...news, ...AT_REST, failed: !isDone, refused }));
      return isDone ? data : null;
    },
    [latest],
  );

  const start = useCallback(() => {
    void load(false);
    return dropAnswer;
    // Another subject is asked about anew.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [load, dropAnswer, subject]);
  useEffect(() => (onFocus ? undefined : start()), [onFocus, start]);
  const isSeen = useAppInFront() && onFocus;
  useFocusEffect(useCallback(() => (isSeen ? start() : undefined), [isSeen, start]));

  /** Gives what came, if anything did. */
  const reload = useCallback(() => load(true), [load]);

  /** Changes what has come. An answer that was asked for before then is dropped. */
  const changeData = useCallback(
    (next: (data: Data) => Data) => {
      dropAnswer();
      setState((now) => ({ ...now, ...AT_REST, data: now.data && next(now.data) }));
    },
    [dropAnswer],
  );

  // What members change elsewhere. An answer on its way takes it over by itself.
  useEffect(
    () =>
      kind?.follow?.((next) =>
        setState((now) => {
          const data = now.data && next(now.data);
          return data === now.data ? now : { ...now, data };
        }),
      ),
    [kind],
  );

  return { ...state, reload, changeData };
}
