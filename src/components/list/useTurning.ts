import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef } from 'react';

import { useStillness } from '@/core/hooks/useStillness';
import { isInForeground } from '@/platform/foreground';

interface Turning {
  /** Without it nothing turns. */
  seconds?: number;
  /** The page shown. Each one stays for the whole time, however it was turned to. */
  page: number;
  turn: () => void;
}

/**
 * Turns pages by itself, unless the person asked for less motion. It waits while they touch, point at or
 * have the focus in the view that gets the returned properties, and while that can't be seen.
 */
export function useTurning({ seconds, page, turn }: Turning) {
  const screen = useContext(NavigationContext);
  const still = useStillness();

  const busy = useRef({ touched: false, pointedAt: false, focused: false });
  const note = (what: keyof typeof busy.current, now: boolean) => () => {
    busy.current[what] = now;
  };
  const next = useEffectEvent(() => {
    const seen = isInForeground() && screen?.isFocused() !== false;
    if (seen && !Object.values(busy.current).includes(true)) turn();
  });
  useEffect(() => {
    if (seconds === undefined || still) return undefined;
    const timer = setInterval(next, seconds * 1000);
    return () => clearInterval(timer);
  }, [seconds, still, page]);

  return {
    onTouchStart: note('touched', true),
    onTouchEnd: note('touched', false),
    onTouchCancel: note('touched', false),
    onPointerEnter: note('pointedAt', true),
    onPointerLeave: note('pointedAt', false),
    onFocus: note('focused', true),
    onBlur: note('focused', false),
  };
}
