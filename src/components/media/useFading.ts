import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { useNativeDriver } from '@/platform/screen/animation';
import { onScreenReader } from '@/platform/screen/screenReader';

/** How long the buttons on a video stay visible after the last touch, in ms. */
const STAY = 3000;

/**
 * Hides the buttons on a video some time after the last touch, but only while `mayFade` is true. With a
 * screen reader they stay until the person hides them, because the app doesn't notice its swipes.
 */
export function useFading(mayFade: boolean) {
  /** Grows with each touch, which starts the timer again. It is 0 while the buttons are hidden. */
  const [touches, setTouches] = useState(1);
  const isShown = touches > 0 || !mayFade;
  const [opacity] = useState(() => new Animated.Value(1));
  const [isRead, setRead] = useState(false);
  useEffect(() => onScreenReader(setRead), []);

  useEffect(() => {
    if (touches === 0 || !mayFade || isRead) return undefined;
    const timer = setTimeout(setTouches, STAY, 0);
    return () => clearTimeout(timer);
  }, [touches, mayFade, isRead]);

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
