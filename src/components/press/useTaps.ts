import { useRef } from 'react';

const QUICK = 500;

/** Tells a tap that follows another one quickly from a single one. A double tap begins with a single. */
export function useTaps(onTap: () => void, onDoubleTap: () => void) {
  const last = useRef(-QUICK);
  return () => {
    const now = performance.now();
    const isQuick = now - last.current < QUICK;
    last.current = now;
    (isQuick ? onDoubleTap : onTap)();
  };
}
