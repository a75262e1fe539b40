import { useState } from 'react';

import { ask, type FormFields } from '@/core/connection/request';
import { showToast } from '@/core/device/toast';
import { useTask } from '@/core/hooks/useTask';
import { type Id, isSame } from '@/core/records/shape';

/**
 * Rows that go at once, and come back where the server keeps them. One goes at a time: the next row comes
 * beneath a finger that may press twice.
 */
export function useRemoval(path: string, fieldsOf: (id: Id) => FormFields, onKept: () => unknown) {
  const [leaving, setLeaving] = useState<Id[]>([]);
  const { busy, run } = useTask();

  const remove = (id: Id) =>
    run(async () => {
      setLeaving((ids) => [...ids, id]);
      const answer = await ask({ path, fields: fieldsOf(id) });
      if (answer.kind === 'done') return showToast(answer.reply.message);
      // Without an answer it may have gone all the same.
      if (answer.kind === 'noAnswer') await onKept();
      setLeaving((ids) => ids.filter((one) => one !== id));
    });

  return {
    busy,
    stay: <Row extends { id: Id }>(rows: Row[]) =>
      rows.filter(({ id }) => !leaving.some((one) => isSame(one, id))),
    remove: (id: Id) => void remove(id),
  };
}
