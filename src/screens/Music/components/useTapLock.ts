import { useCallback, useRef } from 'react';

/**
 * Ignores further taps for `time` ms after a tap, so that a second one neither starts the song again nor
 * plays another song. The rows aren't disabled meanwhile, because they would lose the keyboard's focus.
 */
export function useTapLock(time: number) {
  const lockedUntil = useRef(0);
  return useCallback(
    (act: () => void) => {
      if (performance.now() < lockedUntil.current) return;
      lockedUntil.current = performance.now() + time;
      act();
    },
    [time],
  );
}
