/*
 * Turns a start date and a number of days into a strip of day boxes that scrolls sideways.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Colors } from '@/components/Colors';
import { CommonStyle } from '@/components/CommonStyle';
import { moderateScale } from '@/components/ScreenSizing';
import { fromLocal } from '@/core/time';

interface CustomHorListCalenderProps {
  startDate: string;
  /**
   * Counts the start date itself: 3 days from 30 January give 30, 31 and 1. With 0 the strip is
   * empty.
   */
  totalDays: number;
}

/** The days of a reading plan in a row. */
export function CustomHorListCalender({ startDate, totalDays }: CustomHorListCalenderProps) {
  // Each day is counted from this first one, so add has to return a new date and leave it
  // unchanged.
  const first = fromLocal(startDate);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.strip}
    >
      {Array.from({ length: totalDays }, (_, index) => first.add(index, 'day')).map((day) => (
        <View key={day.valueOf()} style={styles.day}>
          <Text style={CommonStyle.fontRegular11}>{day.format('ddd').toUpperCase()}</Text>
          <Text style={CommonStyle.fontMedium18Grey}>{day.date()}</Text>
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * The gaps of the strip are fixed, while the boxes scale with the screen.
 */
const styles = StyleSheet.create({
  strip: { gap: 15, paddingHorizontal: 15 },
  day: {
    minWidth: moderateScale(52),
    alignItems: 'center',
    gap: moderateScale(3),
    paddingVertical: moderateScale(8),
    paddingHorizontal: moderateScale(8),
    borderWidth: 1,
    borderColor: Colors.LineGreyColor,
    borderRadius: moderateScale(8),
  },
});
