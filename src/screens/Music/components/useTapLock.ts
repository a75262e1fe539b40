import { useCallback, useRef } from 'react';

/**
 * For so many ms after a song was tapped, no other tap is taken for one that wants another song. What is
 * tapped meanwhile isn't disabled, or it would lose the keyboard's focus.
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
