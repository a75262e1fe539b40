import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { moderateScale } from '@/components/theme/ScreenSizing';
import { useNativeDriver } from '@/platform/screen/animation';

import type { FileTime } from './StoryMedia';

interface StoryBarsProps {
  label: string;
  count: number;
  /** The index of the shown file. */
  current: number;
  time: FileTime;
}

/** The largest width of all gaps together. */
const GAPS = 90;

/** One bar for each file. The bars of earlier files are full, and the bar of the current file is filling. */
export const StoryBars = ({ label, count, current, time }: StoryBarsProps) => (
  <View
    accessible
    role="img"
    aria-label={label}
    style={[styles.row, { gap: Math.min(4, GAPS / count) }]}
  >
    {Array.from({ length: count }, (_, index) => (
      <View key={index} style={styles.bar}>
        {index < current && <View style={styles.full} />}
        {index === current && <Filling {...time} />}
      </View>
    ))}
  </View>
);

/**
 * In seconds. A bar is animated only this far in advance, because phones calculate all its frames at once.
 */
const AHEAD = 10;

/** Fills smoothly between two reports of the playing time. */
function Filling({ seconds, length, playing }: FileTime) {
  const [part] = useState(() => new Animated.Value(0));
  useEffect(() => {
    part.setValue(length > 0 ? Math.min(1, seconds / length) : 0);
    if (!playing || length <= seconds) return undefined;
    const ahead = Math.min(AHEAD, length - seconds);
    const filling = Animated.timing(part, {
      toValue: (seconds + ahead) / length,
      duration: ahead * 1000,
      easing: Easing.linear,
      useNativeDriver,
    });
    filling.start();
    return () => filling.stop();
  }, [part, seconds, length, playing]);
  return <Animated.View style={[styles.full, { transform: [{ scaleX: part }] }]} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: moderateScale(10) },
  bar: { flex: 1, height: 2, borderRadius: 1, backgroundColor: '#999', overflow: 'hidden' },
  full: { height: 2, backgroundColor: '#eee', transformOrigin: 'left' },
});
