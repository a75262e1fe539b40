import { useCallback, useRef } from 'react';

import { showToast } from '@/core/device/toast';
import { player } from '@/core/music/player';
import { type Id, isSame } from '@/core/records/shape';

const showPlayer = () => player.open(true);

/**
 * Takes one tap and no other for so many ms, so that a double tap plays one song. Meanwhile a tap on the
 * same thing only shows again what the first has opened, and whoever taps on another is asked to wait.
 * The rows aren't disabled, or they would lose the keyboard's focus.
 */
export function useTapLock(time: number) {
  const last = useRef<{ id: Id; until: number }>(undefined);
  return useCallback(
    (id: Id, act: () => void, showAgain = showPlayer) => {
      const now = Date.now();
      if (!last.current || now >= last.current.until) {
        last.current = { id, until: now + time };
        act();
      } else if (isSame(id, last.current.id)) {
        showAgain();
      } else {
        showToast('One moment, please.');
      }
    },
    [time],
  );
}
