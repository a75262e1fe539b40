import type { Question } from '@/core/connection/request';
import { showToast } from '@/core/device/toast';
import { useSubmit } from '@/core/hooks/useSubmit';
import { ConstantData } from '@/core/text/ConstantData';
import { isConnected } from '@/platform/system/network';

const IN_DOUBT =
  "The server didn't answer, so it isn't known whether your password has changed. Please try again.";

/** Sends a new password, and tells the member whether it has changed. Sending it twice does no harm. */
export function usePasswordChange() {
  const { busy, submit } = useSubmit();

  /** Resolves to true if the password has changed. */
  async function changePassword(form: Pick<Question, 'path' | 'fields'>): Promise<boolean> {
    // Offline, nothing is sent, so the password is certainly still the old one.
    const isOffline = (await isConnected()) === false;
    const answer = await submit({ ...form, quiet: true });
    if (answer.kind === 'noAnswer') {
      showToast(isOffline ? ConstantData.MESSAGE_NO_INTERNET : IN_DOUBT);
    }
    if (answer.kind === 'done' || answer.kind === 'refused') showToast(answer.reply.message);
    return answer.kind === 'done';
  }

  return { busy, changePassword };
}
