/*
 * Shows the given weeks as a list of boxes, each with a title and its first and last day. Order
 * and number of the boxes are those of `weeks`. Nothing is marked as chosen here, since a press is
 * only reported.
 */
import { StyleSheet, Text } from 'react-native';

import { CommonFlatlist } from '@/components/list/CommonFlatlist';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { EventWeekRange } from '@/core/records/events';

import { daysOf } from '../texts';

interface WeekBoxesProps {
  weeks: EventWeekRange[];
  /**
   * Gets the whole record of the pressed week, so the caller needn't look it up by title or
   * position.
   */
  onPress: (week: EventWeekRange) => void;
}

/** The weeks by which events can be filtered. */
export const WeekBoxes = ({ weeks, onPress }: WeekBoxesProps) => (
  <CommonFlatlist
    data={weeks}
    keyExtractor={(_week, index) => String(index)}
    renderItem={({ item }) => (
      <PressArea onPress={() => onPress(item)} style={styles.box}>
        <Text style={CommonStyle.fontMedium14Grey}>{item.title}</Text>
        <Text style={styles.days}>{daysOf(item)}</Text>
      </PressArea>
    )}
  />
);

/**
 * The height is a minimum, so a box can grow with larger text, while its two lines stay centred
 * when they need less.
 */
const styles = StyleSheet.create({
  box: {
    minHeight: 56,
    justifyContent: 'center',
    gap: moderateScale(3),
    paddingHorizontal: moderateScale(16),
    paddingVertical: moderateScale(10),
    borderRadius: moderateScale(14),
    backgroundColor: Colors.Warm_Ground,
  },
  days: { ...CommonStyle.fontRegular12, color: Colors.Common_Red },
});
