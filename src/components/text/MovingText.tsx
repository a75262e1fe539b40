import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { useStillness } from '@/core/hooks/useStillness';
import { useNativeDriver } from '@/platform/screen/animation';

interface MovingTextProps {
  children: string;
  /** If false, only the beginning of the text is shown. */
  moves: boolean;
  /** The background colour, with six digits. The text fades out into it at the end of the line. */
  ground: string;
  style?: StyleProp<TextStyle>;
}

/** A single line of text that scrolls sideways by itself if it is too long. */
export function MovingText({ children, moves, ground, style }: MovingTextProps) {
  const [place, setPlace] = useState(0);
  const [length, setLength] = useState(0);
  const hidden = place > 0 ? Math.max(0, Math.ceil(length - place)) : 0;
  const shift = useMoving(hidden, moves);
  return (
    <View onLayout={({ nativeEvent }) => setPlace(nativeEvent.layout.width)} style={styles.window}>
      <View style={styles.line}>
        <Animated.Text
          onLayout={({ nativeEvent }) => setLength(nativeEvent.layout.width)}
          style={[style, { transform: [{ translateX: shift }] }]}
        >
          {children}
        </Animated.Text>
      </View>
      {hidden > 0 && (
        <LinearGradient {...toRight} colors={[`${ground}00`, ground]} style={styles.end} />
      )}
    </View>
  );
}

/** Moves the text to its end and back, again and again, with a pause at both ends. */
function useMoving(hidden: number, moves: boolean) {
  const still = useStillness();
  const [shift] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (hidden === 0 || !moves || still) return undefined;
    const to = (toValue: number, duration: number) =>
      Animated.timing(shift, { toValue, duration, easing: Easing.linear, useNativeDriver });
    const way = hidden + FADE;
    const moving = Animated.loop(
      Animated.sequence([
        Animated.delay(2500),
        to(-way, way * 30),
        Animated.delay(1500),
        to(0, way * 8),
      ]),
    );
    moving.start();
    return () => {
      moving.stop();
      shift.setValue(0);
    };
  }, [hidden, moves, still, shift]);
  return shift;
}

const FADE = 16;
const toRight = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } };

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  // Wide enough that no text needs a second line.
  line: { flexDirection: 'row', width: 2000 },
  end: { position: 'absolute', top: 0, right: 0, bottom: 0, width: FADE },
});
