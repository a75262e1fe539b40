import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useRef, useState } from 'react';
import {
  Animated,
  Dimensions,
  type DimensionValue,
  Easing,
  type StyleProp,
  StyleSheet,
  View,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';

import { useNativeDriver } from '@/platform/animation';

import { width as windowWidth } from '../theme/ScreenSizing';

interface ShimmerProps {
  width: DimensionValue;
  height: number;
  customStyles?: StyleProp<ViewStyle>;
}

/** The light that moves across the screen. Each shimmer shows the part of it at its own place. */
const sweep = new Animated.Value(-1);
const shift = sweep.interpolate({
  inputRange: [-1, 1],
  outputRange: [-windowWidth, windowWidth],
});
const sweeping = Animated.loop(
  Animated.timing(sweep, {
    toValue: 1,
    duration: 2000,
    easing: Easing.linear,
    useNativeDriver,
  }),
);
let shown = 0;

/** Runs the animation only while a shimmer is mounted. */
function useSweep() {
  useEffect(() => {
    if (shown++ === 0) sweeping.start();
    return () => {
      if (--shown === 0) sweeping.reset();
    };
  }, []);
}

/** A grey shape with moving light. Show it in place of something that is still loading. */
export function Shimmer({ width, height, customStyles }: ShimmerProps) {
  const box = useRef<ViewInstance>(null);
  const [left, setLeft] = useState(0);
  useSweep();

  return (
    <View
      ref={box}
      onLayout={() => box.current?.measureInWindow((x) => setLeft(x - frameLeft()))}
      style={[styles.box, { width, height }, customStyles]}
    >
      <Animated.View style={[styles.sheet, { left: -left, transform: [{ translateX: shift }] }]}>
        <LinearGradient
          colors={[PALE, DARKER, PALE]}
          locations={[0.3, 0.5, 0.7]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.band}
        />
      </Animated.View>
    </View>
  );
}

/** The left edge of the app, which is centred in a wide browser window. */
const frameLeft = () => (Dimensions.get('window').width - windowWidth) / 2;

const PALE = '#efefef';
const DARKER = '#ddd';

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  sheet: { position: 'absolute', top: 0, bottom: 0, width: windowWidth },
  band: { flex: 1 },
});
