import { LinearGradient } from 'expo-linear-gradient';
import { useRef, useState } from 'react';
import {
  Dimensions,
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  View,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';

import { width as windowWidth } from '../theme/ScreenSizing';
import { Sweep } from './Sweep';

interface ShimmerProps {
  width: DimensionValue;
  height: number;
  customStyles?: StyleProp<ViewStyle>;
}

/**
 * A grey shape with moving light. Show it in place of something that is still loading. Each shows the part
 * of one light that crosses the whole screen, and is clear while the light is elsewhere.
 */
export function Shimmer({ width, height, customStyles }: ShimmerProps) {
  const box = useRef<ViewInstance>(null);
  const [left, setLeft] = useState(0);

  return (
    <View
      ref={box}
      onLayout={() => box.current?.measureInWindow((x) => setLeft(x - frameLeft()))}
      style={[styles.box, { width, height }, customStyles]}
    >
      <Sweep style={[styles.sheet, { left: -left }]}>
        <LinearGradient
          colors={[PALE, DARKER, PALE]}
          locations={[0.3, 0.5, 0.7]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.band}
        />
      </Sweep>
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
