import { ApiList } from '@/core/connection/ApiList';
import { ask } from '@/core/connection/request';
import { showToast } from '@/core/device/toast';
import { useSending } from '@/core/hooks/useSubmit';

import { OWN_NGOS } from './data';
import { registration, type registrationForm } from './registration';

/** Whether the member has an NGO with this name, or undefined if no answer came. */
async function isRegistered(name: string) {
  const answer = await ask(OWN_NGOS);
  if (answer.kind !== 'done') return undefined;
  return answer.data.some((ngo) => ngo.name.trim() === name.trim());
}

function fail() {
  showToast('Somthing went wrong please try again later.');
  return false;
}

/**
 * Registers an NGO, and resolves with true if it is registered. If an answer was lost, the NGO may exist
 * already. Then the next try looks for it before it sends anything.
 */
export function useRegister() {
  const { busy, send } = useSending();
  const [{ unanswered }, fill] = registration.useAnswers();

  const register = (fields: ReturnType<typeof registrationForm>) =>
    send(async (onProgress) => {
      if (unanswered !== undefined) {
        const isThere = await isRegistered(unanswered);
        if (isThere) return true;
        if (isThere === undefined) return fail();
      }

      const answer = await ask({ path: ApiList.ADDNGO, fields, onProgress, quiet: true });
      const isInDoubt = answer.kind === 'noAnswer';
      fill({ unanswered: isInDoubt ? fields.name : undefined });
      if (isInDoubt) return (await isRegistered(fields.name)) || fail();
      if (answer.kind === 'refused') showToast(answer.reply.message);
      return answer.kind === 'done';
    });
  return { busy, register };
}
