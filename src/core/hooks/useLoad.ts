import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';

import { ask, type Question } from '../connection/request';
import type { Renewal } from '../data/recordKind';
import type { ApiReply } from '../records/reply';
import { useAppInFront } from './useAppInFront';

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
const FRESH = {
  ...{ data: null, reply: null, failed: false, refused: false },
  ...{ loading: true, refreshing: false },
};

/**
 * Loads what one screen shows, when it opens or each time it gains focus. It belongs to that screen and
 * to what was asked: another copy of the screen, or a late answer, changes nothing here.
 */
export function useLoad<Data>(
  question: Wanted<Data>,
  { known, onFocus = false, kind }: Options<Data> = {},
) {
  const latest = useRef(question);
  latest.current = question;
  const records = useRef(kind);
  const wanted = JSON.stringify([question.path, question.fields, question.token]);
  const fresh = { ...FRESH, data: known ?? null, wanted };
  const [state, setState] = useState<Loaded<Data> & { wanted: string }>(fresh);
  // A reply to other fields is no answer to these.
  if (state.wanted !== wanted) setState(fresh);
  const turn = useRef(0);

  const load = useCallback(async (refreshing: boolean): Promise<Data | null> => {
    const mine = ++turn.current;
    const isWanted = () => mine === turn.current;
    setState((now) => ({ ...now, loading: true, refreshing, failed: false }));
    const renew = records.current?.reading() ?? ((data?: Data) => data);
    const answer = await ask({ ...latest.current, isWanted });
    const isDone = answer.kind === 'done';
    const data = renew(isDone ? answer.data : undefined) ?? null;
    if (!isWanted()) return null;
    const news = isDone ? { data, reply: answer.reply } : {};
    const refused = answer.kind === 'refused';
    setState((now) => ({ ...now, ...news, ...AT_REST, failed: !isDone, refused }));
    return isDone ? data : null;
  }, []);
  /** Gives what came, if anything did. */
  const reload = useCallback(() => load(true), [load]);

  /** Changes what has come. An answer that was asked for before then is dropped. */
  const changeData = useCallback((next: (data: Data) => Data) => {
    turn.current++;
    setState((now) => ({ ...now, ...AT_REST, data: now.data && next(now.data) }));
  }, []);

  // An answer on its way takes them over by itself.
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

  const start = useCallback(() => {
    void load(false);
    return () => void turn.current++;
    // Other fields are another question.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [load, wanted]);
  useEffect(() => (onFocus ? undefined : start()), [onFocus, start]);
  const isSeen = useAppInFront() && onFocus;
  useFocusEffect(useCallback(() => (isSeen ? start() : undefined), [isSeen, start]));

  return { ...state, reload, changeData };
}
