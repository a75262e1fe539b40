import { useCallback, useState } from 'react';

import type { Id } from '../records/shape';
import { useBackKey } from './useBackKey';

/** The entries chosen from those that are listed, in the order of choosing. */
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
    /** What was chosen is kept until the selection is switched on again. */
    switchOver: () => setSelecting((now) => !now),
  };
}
