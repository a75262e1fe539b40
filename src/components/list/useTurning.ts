import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef } from 'react';

import { useStillness } from '@/core/hooks/useStillness';
import { isInForeground } from '@/platform/system/foreground';

interface Turning {
  /** How long each page is shown. Without it, the pages don't change by themselves. */
  seconds?: number;
  /** The visible page. When it changes, the time begins again. */
  page: number;
  turn: () => void;
}

/**
 * Calls `turn` each time a page has been shown long enough. Pass the returned properties to the view around
 * the pages, so that they don't change while the person is using them.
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
