import { type RefObject, useEffect, useRef, useState } from 'react';
import type { ViewInstance } from 'react-native';

import { onBack } from './back';

export interface FullScreen {
  /** For the view that fills the screen, within one that is as large as it. */
  frame: RefObject<ViewInstance | null>;
  isFull: boolean;
  turn: () => void;
}

/** Lets a view fill the screen, which lies on its side meanwhile. The caller's style enlarges the view. */
export function useFullScreen(): FullScreen {
  const frame = useRef<ViewInstance>(null);
  const [isFull, setFull] = useState(false);
  useEffect(() => {
    if (!isFull) return undefined;
    const library = import('expo-screen-orientation');
    const lie = (lock: 'LANDSCAPE' | 'PORTRAIT_UP') =>
      library
        .then(({ lockAsync, OrientationLock }) => lockAsync(OrientationLock[lock]))
        // A tablet may leave that to the person.
        .catch(() => undefined);
    void lie('LANDSCAPE');
    const ignoreBack = onBack(() => {
      setFull(false);
      return true;
    });
    return () => {
      ignoreBack();
      void lie('PORTRAIT_UP');
    };
  }, [isFull]);
  return { frame, isFull, turn: () => setFull(!isFull) };
}
