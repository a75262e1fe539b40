import { useState } from 'react';

import { ask, type FormFields } from '@/core/connection/request';
import { showToast } from '@/core/device/toast';
import { type Id, isSame } from '@/core/records/shape';

/** Rows that go at once, and come back where the server keeps them. */
export function useRemoval(path: string, fieldsOf: (id: Id) => FormFields, onKept: () => unknown) {
  const [leaving, setLeaving] = useState<Id[]>([]);

  async function remove(id: Id) {
    setLeaving((ids) => [...ids, id]);
    const answer = await ask({ path, fields: fieldsOf(id) });
    if (answer.kind === 'done') return showToast(answer.reply.message);
    // Without an answer it may have gone all the same.
    if (answer.kind === 'noAnswer') await onKept();
    setLeaving((ids) => ids.filter((one) => one !== id));
  }

  return {
    stay: <Row extends { id: Id }>(rows: Row[]) =>
      rows.filter(({ id }) => !leaving.some((one) => isSame(one, id))),
    remove: (id: Id) => void remove(id),
  };
}
