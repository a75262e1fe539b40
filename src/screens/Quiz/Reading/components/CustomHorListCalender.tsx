/*
 * Turns a start date and a number of days into boxes that show the weekday and the day of the
 * month.
 */
import { StyleSheet, Text, View } from 'react-native';

import { CommonFlatlist } from '@/components/list/CommonFlatlist';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { fromLocal } from '@/core/text/time';

import { dayKey } from '../readingPlan';

interface CustomHorListCalenderProps {
  startDate: string;
  totalDays: number;
}

/**
 * Limits the array built below: a plan of 5000 days shows 366.
 */
const MOST_DAYS = 366;

/** The days of a reading plan in a row. */
export function CustomHorListCalender({ startDate, totalDays }: CustomHorListCalenderProps) {
  const first = fromLocal(startDate);
  // An invalid start gives no days, since adding to it would give more invalid dates, all with the
  // same key. A negative or NaN totalDays gives none either, because Array.from takes such a
  // length as 0.
  const length = first.isValid() ? Math.min(totalDays, MOST_DAYS) : 0;
  // `add` crosses the ends of months: four days from 30 December are 30, 31, 1 and 2.
  const days = Array.from({ length }, (_, index) => first.add(index, 'day'));
  return (
    <CommonFlatlist
      data={days}
      keyExtractor={dayKey}
      renderItem={({ item: day }) => (
        <View style={styles.day}>
          <Text style={styles.weekday}>{day.format('ddd').toUpperCase()}</Text>
          <Text style={CommonStyle.fontMedium18Grey}>{day.date()}</Text>
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  weekday: { ...CommonStyle.fontRegular11, color: Colors.GREY4A4A },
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
