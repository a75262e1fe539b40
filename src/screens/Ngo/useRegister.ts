/*
 * Sends the registration through `sendOnce`, together with the form of an earlier try that got no
 * answer and a check whether that NGO exists by now. The unanswered form is kept in the shared
 * answers of the registration, not in this hook.
 */
import { ApiList } from '@/core/connection/ApiList';
import { ask, type FormFields } from '@/core/connection/request';
import { showToast } from '@/core/device/toast';
import { useSending } from '@/core/hooks/useSubmit';
import { sendOnce } from '@/shared/forms/sendOnce';

import { OWN_NGOS } from './data';
import { registration } from './registration';

const FAILED = 'Somthing went wrong please try again later.';
const FIRST_VERSION =
  'Your NGO was registered as you first sent it. You can change it under “My NGOs”.';

/** Whether the member has an NGO with the name in the form, or undefined if no answer came. */
async function isRegistered({ name }: FormFields) {
  const answer = await ask(OWN_NGOS);
  // Undefined must stay apart from false, which says that the list came and the name isn't in it.
  if (answer.kind !== 'done') return undefined;
  // Spaces around the names don't count, but upper and lower case do: “Hope ” matches “Hope”, and
  // “hope” doesn't.
  return answer.data.some((ngo) => ngo.name.trim() === String(name).trim());
}

/** Registers an NGO, and says why if that fails. */
export function useRegister() {
  const { busy, send } = useSending();
  const [{ unanswered }, fill] = registration.useAnswers();

  const register = (fields: FormFields) =>
    send(async (onProgress) => {
      const form = { path: ApiList.ADDNGO, fields, onProgress, quiet: true };
      const answer = await sendOnce(form, {
        lost: [unanswered, (next) => fill({ unanswered: next })],
        isThere: isRegistered,
        changedText: FIRST_VERSION,
      });
      // The request is quiet, so the reasons for a failure are shown here.
      if (answer.kind === 'refused') showToast(answer.reply.message);
      if (answer.kind === 'noAnswer') showToast(FAILED);
      return answer;
    });
  return { busy, register };
}
