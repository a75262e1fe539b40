import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { useNativeDriver } from '@/platform/animation';

/** How long the buttons on a video stay visible after the last touch, in ms. */
const STAY = 3000;

/** Hides the buttons on a video some time after the last touch, but only while `mayFade` is true. */
export function useFading(mayFade: boolean) {
  /** Grows with each touch, which starts the timer again. It is 0 while the buttons are hidden. */
  const [touches, setTouches] = useState(1);
  const isShown = touches > 0 || !mayFade;
  const [opacity] = useState(() => new Animated.Value(1));

  useEffect(() => {
    if (touches === 0 || !mayFade) return undefined;
    const timer = setTimeout(setTouches, STAY, 0);
    return () => clearTimeout(timer);
  }, [touches, mayFade]);

  useEffect(() => {
    const toValue = isShown ? 1 : 0;
    Animated.timing(opacity, { toValue, duration: 180, useNativeDriver }).start();
  }, [isShown, opacity]);

  return {
    isShown,
    opacity,
    show: () => setTouches((count) => count + 1),
    turn: () => setTouches(isShown ? 0 : 1),
  };
}
