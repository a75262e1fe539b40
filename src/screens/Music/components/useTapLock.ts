import { useCallback, useRef } from 'react';

/**
 * Takes one tap and no other for so many ms. Meanwhile any tap does nothing, without a message, so that an
 * impatient one neither starts the song anew nor plays another. The rows aren't disabled, or they would lose
 * the keyboard's focus.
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
