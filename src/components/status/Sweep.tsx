import { type ReactNode, useEffect } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';

import { width } from '../theme/ScreenSizing';

export interface SweepProps {
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

const progress = new Animated.Value(-1);
const shift = progress.interpolate({ inputRange: [-1, 1], outputRange: [-width, width] });
const sweeping = Animated.loop(
  Animated.timing(progress, {
    toValue: 1,
    duration: 2000,
    easing: Easing.linear,
    useNativeDriver: true,
  }),
);
let shown = 0;

/** Moves its content across the screen, again and again. All sweeps are at the same place at any time. */
export function Sweep({ style, children }: SweepProps) {
  // The animation runs only while there is something to move.
  useEffect(() => {
    if (shown++ === 0) sweeping.start();
    return () => {
      if (--shown === 0) sweeping.reset();
    };
  }, []);
  return (
    <Animated.View style={[style, { transform: [{ translateX: shift }] }]}>
      {children}
    </Animated.View>
  );
}
