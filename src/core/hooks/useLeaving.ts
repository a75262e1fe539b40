import { useState } from 'react';

import { type Id, isAmong } from '../records/shape';

/** Hides a row of a list as soon as the member removes it. The row comes back if the server refuses. */
export function useLeaving() {
  const [leaving, setLeaving] = useState<Id[]>([]);

  /** Hides a row, and calls `takeOut` to remove it. The row stays hidden only if that resolves to true. */
  async function letGo(id: Id, takeOut: () => Promise<boolean>) {
    setLeaving((ids) => [...ids, id]);
    const staysHidden = await takeOut();
    if (!staysHidden) setLeaving((ids) => ids.filter((one) => one !== id));
  }

  const stays = (id: Id | undefined) => !isAmong(leaving, id);
  return { stays, letGo };
}
