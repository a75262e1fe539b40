import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useCountdown } from '@/components/useCountdown';
import { useFaults } from '@/components/useFaults';
import { ApiList } from '@/core/ApiList';
import { codeFault } from '@/core/formRules';
import { useSubmit } from '@/core/hooks/useSubmit';
import type { FormFields, Question } from '@/core/request';
import { showToast } from '@/core/toast';

type Submit = ReturnType<typeof useSubmit>['submit'];

/** Codes belong to no login, and can end none: whatever the server says against one is only said. */
async function submitCode(submit: Submit, question: Question) {
  const answer = await submit({ outlivesLogin: true, ...question });
  if (answer.kind === 'loginOver') showToast(answer.reply.message);
  return answer.kind === 'done' ? answer.reply : null;
}

/**
 * Finds out by a code whether an address or a phone number is the person's own. The first code is sent as
 * the screen opens, to what `fields` name. `step` goes to `CodeStep`, and `submit` sends what comes after.
 */
export function useSentCode(fields: FormFields) {
  const { submit: send } = useSubmit();
  const { busy, submit } = useSubmit();
  const [code, setCode] = useState('');
  const countdown = useCountdown();
  const faults = useFaults({ code: codeFault(code) });
  const token = useRef('');
  const accepted = useRef<string>(undefined);

  async function sendCode() {
    setCode('');
    const reply = await submitCode(send, {
      path: ApiList.SEND_RANDOM_OTP,
      fields,
      token: 'none',
      brings: 'temp_access_Token',
    });
    if (!reply) return null;
    token.current = String(reply.temp_access_Token);
    accepted.current = undefined;
    return reply;
  }

  const begin = useEffectEvent(async () => {
    countdown.start();
    if (!(await sendCode())) countdown.start(0);
  });
  const addressee = JSON.stringify(fields);
  useEffect(() => void begin(), [addressee]);

  async function resend() {
    const reply = await sendCode();
    if (!reply) return;
    countdown.start();
    showToast(reply.message);
  }

  /** Whether the server takes the code. One that it has taken isn't asked for again. */
  async function prove(): Promise<boolean> {
    if (faults.found()) return false;
    if (code === accepted.current) return true;
    const reply = await submitCode(submit, {
      path: ApiList.OTP_RANDOM_VERIFY,
      fields: { otp: code },
      token: { temporary: token.current },
    });
    if (reply) accepted.current = code;
    return reply !== null;
  }

  const step = {
    autoFocus: true,
    ...faults.of('code'),
    code,
    onChangeCode: setCode,
    countdown,
    onResend: () => void resend(),
  };
  return { busy, submit, prove, step };
}
