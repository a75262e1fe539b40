/*
 * Draws one day of the plan from values that planDays has already worked out, so nothing is
 * calculated here. The outcome picks both the colour of the bar and the sentence from `outcomes`,
 * which also feeds the legend and the calendar dots, so the three match. A day without a reading
 * shows "00:00 - 00:00" and "0 mins".
 */
import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

import { outcomes, type PlanDay } from '../readingPlan';

/** A day of a reading plan: when the member read, and for how long. */
export const ReadListItem = ({ day, outcome, minutes, from, to }: PlanDay) => (
  <View role="listitem" style={styles.row}>
    <Text style={[CommonStyle.fontMedium18Grey, styles.day]}>{day.date()}</Text>
    <View style={[styles.bar, { backgroundColor: outcomes[outcome].color }]} />
    <View style={styles.texts}>
      <Text style={CommonStyle.fontMedium14Grey}>{outcomes[outcome].row}</Text>
      <View style={styles.times}>
        <Icon source={ImageAssets.clockUnfilled} size={13} />
        <Text style={styles.time}>
          {from} - {to}
        </Text>
      </View>
    </View>
    <Text style={CommonStyle.fontMedium13Grey}>{minutes} mins</Text>
  </View>
);

/**
 * The bar has no content and no height of its own; `stretch` makes it as high as the row. The
 * minimum width of `day` keeps the bars in line below one another for dates such as 9 and 10.
 */
const styles = StyleSheet.create({
  row: {
    ...inRow(12),
    padding: moderateScale(12),
    borderWidth: 1,
    borderColor: Colors.LineGreyColor,
    borderRadius: moderateScale(10),
  },
  day: { minWidth: moderateScale(24), textAlign: 'center' },
  bar: { alignSelf: 'stretch', width: 3, borderRadius: 2 },
  texts: { flex: 1, gap: moderateScale(4) },
  times: inRow(5),
  time: { ...CommonStyle.fontRegular12, color: Colors.GREY4A4A },
});
