/*
 * Draws a dot and a text for each entry of `outcomes`, so a new outcome appears here by itself.
 * The legend is also the key and must differ between entries.
 */
import { StyleSheet, Text, View } from 'react-native';

import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

import { outcomes } from '../readingPlan';

/** Explains the dots in the calendar. */
export const ReadingLegend = () => (
  <View style={styles.row}>
    {Object.values(outcomes).map(({ color, legend }) => (
      <View key={legend} style={styles.entry}>
        <View style={[styles.dot, { backgroundColor: color }]} />
        <Text style={CommonStyle.fontRegular12Grey}>{legend}</Text>
      </View>
    ))}
  </View>
);

/**
 * Entries that don't fit wrap to the next line.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: moderateScale(8),
  },
  entry: inRow(6),
  dot: { width: moderateScale(9), height: moderateScale(9), borderRadius: moderateScale(5) },
});
