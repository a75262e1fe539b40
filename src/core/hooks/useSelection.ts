import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { onBack } from '@/platform/back';

import type { Id } from '../records/shape';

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

  const isAny = chosen.length > 0;
  useFocusEffect(
    useCallback(() => {
      if (!isAny) return undefined;
      return onBack(() => {
        clear();
        return true;
      });
    }, [isAny, clear]),
  );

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
