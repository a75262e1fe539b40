import { type RefObject, useEffect, useRef, useState } from 'react';
import type { ViewInstance } from 'react-native';

import { onBack } from './back';

export interface FullScreen {
  /** For the view that is to fill the screen. Its parent must be as large as the screen. */
  frame: RefObject<ViewInstance | null>;
  isFull: boolean;
  turn: () => void;
}

/** Turns the screen to landscape while a view fills it. The caller's own style enlarges the view. */
export function useFullScreen(): FullScreen {
  const frame = useRef<ViewInstance>(null);
  const [isFull, setFull] = useState(false);
  useEffect(() => {
    if (!isFull) return undefined;
    const library = import('expo-screen-orientation');
    const turnTo = (side: 'LANDSCAPE' | 'PORTRAIT_UP') =>
      library
        .then(({ lockAsync, OrientationLock }) => lockAsync(OrientationLock[side]))
        // Not every tablet lets an app turn the screen.
        .catch(() => undefined);
    void turnTo('LANDSCAPE');
    const ignoreBack = onBack(() => {
      setFull(false);
      return true;
    });
    return () => {
      ignoreBack();
      void turnTo('PORTRAIT_UP');
    };
  }, [isFull]);
  return { frame, isFull, turn: () => setFull(!isFull) };
}
