import { useCallback, useState } from 'react';

import type { Question } from '@/core/connection/request';
import { showToast } from '@/core/device/toast';
import type { useSubmit } from '@/core/hooks/useSubmit';
import type { ApiReply } from '@/core/records/reply';
import { codeFault } from '@/core/text/formRules';

import { useCountdown } from '../text/useCountdown';
import { useFaults } from './useFaults';

type Submit = ReturnType<typeof useSubmit>['submit'];

/** A code that was sent, as it is typed, and the way to another one. `step` goes to `CodeStep`. */
export function useCode(submit: Submit) {
  const [code, setCode] = useState('');
  const countdown = useCountdown();
  const faults = useFaults({ code: codeFault(code) });
  const { start } = countdown;

  /** Empties the cells and counts down anew, from two minutes unless told otherwise. */
  const restart = useCallback(
    (seconds?: number) => {
      setCode('');
      start(seconds);
    },
    [start],
  );

  /**
   * Has a code sent, and says so unless it is the first one. Unless told otherwise, the question belongs to no
   * login and can't end one.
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
    /** Says so, and leads to the cells, while digits are missing. */
    isIncomplete: faults.found,
    step: { autoFocus: true, ...faults.of('code'), code, onChangeCode: setCode, countdown },
  };
}
