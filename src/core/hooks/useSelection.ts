import { useCallback, useState } from 'react';

import type { Id } from '../records/shape';
import { useBackKey } from './useBackKey';

/** Lets the member select rows of a list. `chosen` holds their ids in the order of selection. */
export function useSelection(listed: Id[]) {
  const [selecting, setSelecting] = useState(false);
  const [chosen, setChosen] = useState<Id[]>([]);
  if (chosen.some((id) => !listed.includes(id))) {
    setChosen(chosen.filter((id) => listed.includes(id)));
  }

  const clear = useCallback(() => {
    setChosen([]);
    setSelecting(false);
  }, []);

  useBackKey(chosen.length > 0 ? clear : undefined);

  const toggle = useCallback(
    (id: Id) =>
      setChosen((now) => (now.includes(id) ? now.filter((other) => other !== id) : [...now, id])),
    [],
  );

  return {
    selecting,
    chosen,
    clear,
    toggle,
    /** Turns the selection mode on or off. The selected rows stay selected. */
    switchOver: () => setSelecting((now) => !now),
  };
}
