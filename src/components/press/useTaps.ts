import { useRef } from 'react';

const QUICK = 500;

/** Tells the second tap of a double tap from a single one. The first of the two counts as single. */
export function useTaps(onTap: () => void, onDoubleTap: () => void) {
  const last = useRef(-QUICK);
  return () => {
    const now = performance.now();
    const isQuick = now - last.current < QUICK;
    last.current = now;
    (isQuick ? onDoubleTap : onTap)();
  };
}
