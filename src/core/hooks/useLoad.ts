import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';

import { type Submission, submitForm } from '../request';
import type { ApiReply } from '../reply';

interface Loaded<Data> {
  reply: ApiReply<Data> | null;
  loading: boolean;
  /** True when the last try brought nothing; `reload` tries again. */
  failed: boolean;
  reload: () => Promise<void>;
}

/** Loads what a screen shows, when it opens or each time it gains focus. A late answer is dropped. */
export function useLoad<Data>(submission: Submission, { onFocus = false } = {}): Loaded<Data> {
  const wanted = JSON.stringify(submission);
  const fresh = { wanted, reply: null, loading: true, failed: false };
  const [state, setState] = useState<Omit<Loaded<Data>, 'reload'> & { wanted: string }>(fresh);
  // A reply to other fields is no answer to these.
  if (state.wanted !== wanted) setState(fresh);
  const turn = useRef(0);

  const reload = useCallback(async () => {
    const mine = ++turn.current;
    setState((now) => ({ ...now, loading: true }));
    const outcome = await submitForm<Data>(JSON.parse(wanted) as Submission);
    if (mine !== turn.current) return;
    const done = outcome.kind === 'done';
    const reply = done ? { reply: outcome.reply } : {};
    setState((now) => ({ ...now, ...reply, loading: false, failed: !done }));
  }, [wanted]);

  const start = useCallback(() => {
    void reload();
    return () => void turn.current++;
  }, [reload]);
  useEffect(() => (onFocus ? undefined : start()), [onFocus, start]);
  useFocusEffect(useCallback(() => (onFocus ? start() : undefined), [onFocus, start]));

  return { ...state, reload };
}
