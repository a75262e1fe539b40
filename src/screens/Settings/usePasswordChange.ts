import type { Question } from '@/core/connection/request';
import { showToast } from '@/core/device/toast';
import { useSubmit } from '@/core/hooks/useSubmit';
import { ConstantData } from '@/core/text/ConstantData';
import { isConnected } from '@/platform/network';

const IN_DOUBT =
  "The server didn't answer, so it isn't known whether your password has changed. Please try again.";

/** Sends a new password, and says how that ended. Sent again, it changes nothing more. */
export function usePasswordChange() {
  const { busy, submit } = useSubmit();

  /** Whether the server has the new password. */
  async function changePassword(form: Pick<Question, 'path' | 'fields'>): Promise<boolean> {
    // What never went out leaves no doubt.
    const isOffline = (await isConnected().catch(() => null)) === false;
    const answer = await submit({ ...form, quiet: true });
    if (answer.kind === 'noAnswer') {
      showToast(isOffline ? ConstantData.MESSAGE_NO_INTERNET : IN_DOUBT);
    }
    if (answer.kind === 'done' || answer.kind === 'refused') showToast(answer.reply.message);
    return answer.kind === 'done';
  }

  return { busy, changePassword };
}
