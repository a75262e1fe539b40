import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';

import { ask, type Question } from '../connection/request';
import type { Renewal } from '../data/recordKind';
import type { ApiReply } from '../records/reply';
import { useAppInFront } from './useAppInFront';
import { useLatest } from './useLatest';

type LoadQuestion<Data> = Omit<Question<Data>, 'isWanted' | 'onProgress'>;

interface Loaded<Data> {
  /** null until the first answer, unless `known` was given. */
  data: Data | null;
  reply: ApiReply | null;
  loading: boolean;
  /** True while data loads because `reload` was called. */
  refreshing: boolean;
  /** True if the last request failed. `reload` tries again. */
  failed: boolean;
  /** True if the server refused the last request. The member may no longer be allowed to see older data. */
  refused: boolean;
}

interface Options<Data> {
  /** Shown until the first answer comes. */
  known?: Data;
  /** Loads each time the screen comes to the front, also from another app. Otherwise only when it opens. */
  onFocus?: boolean;
  /** Keeps the data up to date with what members change in its records, see `recordKind`. */
  kind?: Renewal<NoInfer<Data>>;
}

const AT_REST = { loading: false, refreshing: false };
const AT_FIRST = { reply: null, failed: false, refused: false, loading: true, refreshing: false };

/** An id is a number in most lists, but text in push messages and links. */
const asText = (_key: string, value: unknown) =>
  typeof value === 'number' ? String(value) : value;

/**
 * Loads data for one screen and keeps it in the screen's state. The data is loaded when the screen opens and
 * when the question changes, or with `onFocus` each time the screen is shown.
 */
export function useLoad<Data>(
  question: LoadQuestion<Data>,
  { known, onFocus = false, kind }: Options<Data> = {},
) {
  const subject = JSON.stringify([question.path, question.fields, question.token], asText);
  const initial = { ...AT_FIRST, data: known ?? null, subject };
  const [state, setState] = useState<Loaded<Data> & { subject: string }>(initial);
  // The answer to the old question must not be shown for the new one.
  if (state.subject !== subject) setState(initial);

  const latest = useLatest({ question, kind });
  /** The number of the latest request. The answer to an older one is dropped. */
  const requestNumber = useRef(0);
  const dropAnswer = useCallback(() => void requestNumber.current++, []);

  const load = useCallback(
    async (refreshing: boolean): Promise<Data | null> => {
      const number = ++requestNumber.current;
      const isWanted = () => number === requestNumber.current;
      const { question: asked, kind: records } = latest.current;
      setState((now) => ({ ...now, loading: true, refreshing, failed: false }));

      const renew = records?.reading() ?? ((came?: Data) => came);
      const answer = await ask({ retry: 'early', ...asked, isWanted });
      const data = renew(answer.kind === 'done' ? answer.data : undefined) ?? null;
      if (!isWanted()) return null;

      if (answer.kind !== 'done') {
        const refused = answer.kind === 'refused';
        setState((now) => ({ ...now, ...AT_REST, failed: true, refused }));
        return null;
      }
      const { reply } = answer;
      setState((now) => ({ ...now, ...AT_REST, data, reply, failed: false, refused: false }));
      return data;
    },
    [latest],
  );

  const start = useCallback(() => {
    void load(false);
    return dropAnswer;
    // `subject` is a dependency so that another question is loaded at once.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [load, dropAnswer, subject]);
  useEffect(() => (onFocus ? undefined : start()), [onFocus, start]);
  const loadsOnFocus = useAppInFront() && onFocus;
  useFocusEffect(useCallback(() => (loadsOnFocus ? start() : undefined), [loadsOnFocus, start]));

  /** Returns the new data, or null if the request failed. */
  const reload = useCallback(() => load(true), [load]);

  /**
   * Returns data that a press can rely on. While newer data is loading, and after a failure, what is shown may
   * be out of date, and the data is loaded again.
   */
  const fresh = async () => (state.loading || state.failed ? reload() : state.data);

  /** Changes the loaded data. The answer to a request that is still running is dropped. */
  const changeData = useCallback(
    (next: (data: Data) => Data) => {
      dropAnswer();
      setState((now) => ({ ...now, ...AT_REST, data: now.data && next(now.data) }));
    },
    [dropAnswer],
  );

  // Takes over what members change on other screens. `renew` does the same for a running request.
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

  return { ...state, reload, fresh, changeData };
}
