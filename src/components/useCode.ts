import { useCallback, useState } from 'react';

import type { useSubmit } from '@/core/hooks/useSubmit';
import type { Question } from '@/core/request';
import { showToast } from '@/core/toast';

import { useCountdown } from './useCountdown';

type Submit = ReturnType<typeof useSubmit>['submit'];

/** A mailed code as it is typed, and the way to a new one. */
export function useCode(submit: Submit) {
  const [code, setCode] = useState('');
  const countdown = useCountdown();
  const { start } = countdown;

  /** Empties the cells and counts down anew, from two minutes unless told otherwise. */
  const restart = useCallback(
    (seconds?: number) => {
      setCode('');
      start(seconds);
    },
    [start],
  );

  /** Has another code sent. Unless told otherwise it belongs to no login, and can end none. */
  async function resend(question: Question) {
    setCode('');
    const outcome = await submit({ token: 'none', outlivesLogin: true, ...question });
    if (outcome.kind === 'done') start();
    if (outcome.kind === 'done' || outcome.kind === 'loginOver') showToast(outcome.reply.message);
  }

  return { code, setCode, countdown, restart, resend };
}
