import { useEffect, useEffectEvent, useRef } from 'react';

import { useCode } from '@/components/form/useCode';
import { ApiList } from '@/core/connection/ApiList';
import { ask, DROPPED, type FormFields } from '@/core/connection/request';
import { showToast } from '@/core/device/toast';
import { useSending, useSubmit } from '@/core/hooks/useSubmit';

/**
 * Verifies the email address or phone number in `fields`. The first code is sent when the screen opens. Pass
 * `step` to `CodeStep`, and check the code with `prove`.
 */
export function useSentCode(fields: FormFields) {
  const { submit: send } = useSubmit();
  const { busy, send: check } = useSending();
  const { code, isIncomplete, restart, resend, step } = useCode(send);
  /** Set while a code is being requested. Resolves with whether it was sent. */
  const sending = useRef<Promise<boolean>>(undefined);
  const token = useRef('');
  const accepted = useRef<string>(undefined);

  async function request(isFirst: boolean) {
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

  const sendCode = ({ isFirst = false } = {}) =>
    (sending.current ??= request(isFirst).finally(() => (sending.current = undefined)));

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
    const answer = await check(async (_onProgress, isWanted) => {
      // The code may arrive before the answer to the request for it.
      const isSent = await sending.current;
      if (token.current === '') {
        // If that request has just failed, a toast has said why.
        if (isSent === undefined) showToast('No code has been sent yet.');
        return DROPPED;
      }
      return ask({
        path: ApiList.OTP_RANDOM_VERIFY,
        fields: { otp: code },
        token: { temporary: token.current },
        outlivesLogin: true,
        isWanted,
      });
    });
    if (answer?.kind === 'done') accepted.current = code;
    if (answer?.kind === 'loginOver') {
      showToast(answer.reply.message);
      // The code has expired, so nobody has to wait before asking for a new one.
      step.countdown.start(0);
    }
    return answer?.kind === 'done';
  }

  return { busy, prove, step: { ...step, onResend: () => void sendCode() } };
}
