import { useCallback, useState } from 'react';

import type { Question } from '@/core/connection/request';
import { showToast } from '@/core/device/toast';
import type { useSubmit } from '@/core/hooks/useSubmit';
import type { ApiReply } from '@/core/records/reply';
import { codeFault } from '@/core/text/formRules';

import { useCountdown } from '../text/useCountdown';
import { useFaults } from './useFaults';

type Submit = ReturnType<typeof useSubmit>['submit'];

/** The state of a form that asks for a sent code. Pass `step` to `CodeStep`. */
export function useCode(submit: Submit) {
  const [code, setCode] = useState('');
  const countdown = useCountdown();
  const faults = useFaults({ code: codeFault(code) });
  const { start } = countdown;

  /** Empties the field and starts the countdown again, by default from two minutes. */
  const restart = useCallback(
    (seconds?: number) => {
      setCode('');
      start(seconds);
    },
    [start],
  );

  /**
   * Requests a new code. A toast confirms it, except for the first code. By default the request is sent
   * without a login, so that a refusal can't end one.
   */
  async function resend(question: Question, { isFirst = false } = {}): Promise<ApiReply | null> {
    setCode('');
    faults.forget();
    const answer = await submit({ token: 'none', outlivesLogin: true, ...question });
    if (answer.kind === 'done') start();
    const isSaid = answer.kind === 'loginOver' || (answer.kind === 'done' && !isFirst);
    if (isSaid) showToast(answer.reply.message);
    return answer.kind === 'done' ? answer.reply : null;
  }

  return {
    code,
    setCode,
    restart,
    resend,
    /** Returns true if digits are missing. It then shows an error and focuses the field. */
    isIncomplete: faults.found,
    step: { autoFocus: true, ...faults.of('code'), code, onChangeCode: setCode, countdown },
  };
}
