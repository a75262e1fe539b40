import { useState } from 'react';

import { type Id, isSame } from '../records/shape';

/** Rows of a list that are gone as soon as they are taken out, and come back where the server keeps them. */
export function useLeaving() {
  const [leaving, setLeaving] = useState<Id[]>([]);

  /** Hides a row while it is taken out, and for good once `takeOut` says that it is. */
  async function letGo(id: Id, takeOut: () => Promise<boolean>) {
    setLeaving((ids) => [...ids, id]);
    const isOut = await takeOut();
    if (!isOut) setLeaving((ids) => ids.filter((one) => one !== id));
  }

  const stays = (id: Id | undefined) => !leaving.some((one) => isSame(one, id));
  return { stays, letGo };
}
