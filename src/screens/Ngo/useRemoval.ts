import { ask, type FormFields } from '@/core/connection/request';
import { showToast } from '@/core/device/toast';
import { useLeaving } from '@/core/hooks/useLeaving';
import { outlastDoublePress, useTask } from '@/core/hooks/useTask';
import type { Id } from '@/core/records/shape';

/**
 * Removes members or pictures of an NGO, one at a time, and only one for a double press. `stays` is false for
 * those that are being removed.
 */
export function useRemoval(path: string, fieldsOf: (id: Id) => FormFields, reload: () => unknown) {
  const { stays, letGo } = useLeaving();
  const { busy, run } = useTask();

  async function takeOut(id: Id) {
    const answer = await ask({ path, fields: fieldsOf(id) });
    if (answer.kind === 'done') showToast(answer.reply.message);
    // The row may have been removed even though no answer came.
    if (answer.kind === 'noAnswer') await reload();
    return answer.kind === 'done';
  }

  return {
    busy,
    stays: ({ id }: { id: Id }) => stays(id),
    remove: (id: Id) => void run(() => outlastDoublePress(letGo(id, () => takeOut(id)))),
  };
}
