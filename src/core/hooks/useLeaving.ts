import { useState } from 'react';

import { type Id, isAmong } from '../records/shape';

/** Hides rows of a list as soon as the member removes them. A row comes back if the server keeps it. */
export function useLeaving() {
  const [leaving, setLeaving] = useState<Id[]>([]);

  /** Hides a row during `takeOut`, and for good if that resolves to true, as the list may still hold it. */
  async function letGo(id: Id, takeOut: () => Promise<boolean>) {
    setLeaving((ids) => [...ids, id]);
    const staysHidden = await takeOut();
    if (!staysHidden) setLeaving((ids) => ids.filter((one) => one !== id));
  }

  const stays = (id: Id | undefined) => !isAmong(leaving, id);
  return { stays, letGo };
}
