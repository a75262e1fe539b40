import { useEffect, useEffectEvent, useRef } from 'react';

import { useCode } from '@/components/form/useCode';
import { ApiList } from '@/core/connection/ApiList';
import type { FormFields } from '@/core/connection/request';
import { showToast } from '@/core/device/toast';
import { useSubmit } from '@/core/hooks/useSubmit';

/**
 * Verifies the email address or phone number in `fields`. The first code is sent when the screen opens. Pass
 * `step` to `CodeStep`, and check the code with `prove`.
 */
export function useSentCode(fields: FormFields) {
  const { submit: send } = useSubmit();
  const { busy, submit } = useSubmit();
  const { code, isIncomplete, restart, resend, step } = useCode(send);
  const token = useRef('');
  const accepted = useRef<string>(undefined);

  async function sendCode({ isFirst = false } = {}) {
    const question = {
      path: ApiList.SEND_RANDOM_OTP,
      fields,
      brings: 'temp_access_Token',
    } as const;
    const reply = await resend(question, { isFirst });
    if (!reply) return false;
    token.current = String(reply.temp_access_Token);
    accepted.current = undefined;
    return true;
  }

  const begin = useEffectEvent(async () => {
    restart();
    if (!(await sendCode({ isFirst: true }))) restart(0);
  });
  const addressee = JSON.stringify(fields);
  useEffect(() => void begin(), [addressee]);

  /** Resolves with true if the server accepts the code. An accepted code isn't sent again. */
  async function prove(): Promise<boolean> {
    if (isIncomplete()) return false;
    if (code === accepted.current) return true;
    if (token.current === '') {
      showToast('No code has been sent yet.');
      return false;
    }
    const answer = await submit({
      path: ApiList.OTP_RANDOM_VERIFY,
      fields: { otp: code },
      token: { temporary: token.current },
      outlivesLogin: true,
    });
    if (answer.kind === 'done') accepted.current = code;
    if (answer.kind === 'loginOver') {
      showToast(answer.reply.message);
      // The code has expired, so nobody has to wait before asking for a new one.
      step.countdown.start(0);
    }
    return answer.kind === 'done';
  }

  return { busy, submit, prove, step: { ...step, onResend: () => void sendCode() } };
}
