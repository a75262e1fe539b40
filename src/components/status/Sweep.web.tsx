import { useEffect, useRef } from 'react';
import { View, type ViewInstance } from 'react-native';

import { width } from '../theme/ScreenSizing';
import type { SweepProps } from './Sweep';

/** As on phones, 2 seconds for one way across the screen. */
const timing = { duration: 2000, iterations: Infinity };
const way = [-width, width].map((x) => ({ transform: `translateX(${x}px)` }));

/** The browser itself moves the content, so that it goes on while the app is busy. */
export function Sweep({ style, children }: SweepProps) {
  const sheet = useRef<ViewInstance>(null);
  useEffect(() => {
    const animation = (sheet.current as unknown as HTMLElement).animate(way, timing);
    // With the same start, all sweeps are at the same place.
    animation.startTime = 0;
    return () => animation.cancel();
  }, []);
  return (
    <View ref={sheet} style={style}>
      {children}
    </View>
  );
}
