import { useCallback, useRef } from 'react';

/**
 * Ignores further taps for so many ms after one that was taken, so that a double tap plays one song.
 * The rows aren't disabled meanwhile, or they would lose the keyboard's focus.
 */
export function useTapLock(time: number) {
  const lockedUntil = useRef(0);
  return useCallback(
    (act: () => void) => {
      if (Date.now() < lockedUntil.current) return;
      lockedUntil.current = Date.now() + time;
      act();
    },
    [time],
  );
}
