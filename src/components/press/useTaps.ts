import { useRef } from 'react';

const QUICK = 500;

/** Returns a press handler that calls `onTap` at the first tap and `onDoubleTap` at a quick second one. */
export function useTaps(onTap: () => void, onDoubleTap: () => void) {
  const last = useRef(-QUICK);
  return () => {
    const now = performance.now();
    const isQuick = now - last.current < QUICK;
    last.current = now;
    (isQuick ? onDoubleTap : onTap)();
  };
}
