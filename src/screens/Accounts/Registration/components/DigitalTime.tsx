/*
 * Writes a time given in 24-hour form as two red boxes with Am and Pm beside them. Both halves of
 * the day are drawn, and the one that doesn't apply is dimmed.
 */
import { StyleSheet, Text, View } from 'react-native';

import { twoDigits } from '@/components/text/playingTime';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

/** A time on a 12-hour clock, where midnight is 00 and noon is 12. */
export function DigitalTime({ hour, minute }: { hour: number; minute: number }) {
  // Just hours above 12 are reduced: 0 gives 00 Am, 9 gives 09 Am, 12 gives 12 Pm and 13 gives 01
  // Pm.
  const morning = hour < 12;
  return (
    <View style={styles.time}>
      <Text style={styles.part}>{twoDigits(hour > 12 ? hour - 12 : hour)}</Text>
      <Text style={CommonStyle.fontMedium24White}>:</Text>
      <Text style={styles.part}>{twoDigits(minute)}</Text>
      <View style={styles.halves}>
        <Text style={[CommonStyle.fontMedium14White, !morning && styles.dim]}>Am</Text>
        <Text style={[CommonStyle.fontMedium14White, morning && styles.dim]}>Pm</Text>
      </View>
    </View>
  );
}

/**
 * The digits have equal widths, so a box doesn't change its size when the time does.
 */
const styles = StyleSheet.create({
  time: inRow(8),
  part: {
    ...CommonStyle.fontMedium24White,
    paddingHorizontal: moderateScale(14),
    paddingVertical: moderateScale(8),
    borderRadius: moderateScale(8),
    backgroundColor: Colors.Background_Red,
    fontVariant: ['tabular-nums'],
    overflow: 'hidden',
  },
  halves: { gap: moderateScale(4), marginLeft: moderateScale(4) },
  dim: { opacity: 0.55 },
});
