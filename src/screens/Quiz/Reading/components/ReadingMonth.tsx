/*
 * Draws a calendar that shows one month of the plan at a time. The shown month is its only state,
 * and the arrows move it between the month of the first plan day and the month of the quiz.
 * monthCells supplies the dates with empty places in front, so each one falls below its weekday.
 * The outcome of a date is found by its distance from the first plan day, and Day decides whether
 * a dot appears for it.
 */
import type { Dayjs } from 'dayjs';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { LiveText } from '@/components/text/LiveText';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

import { monthCells, outcomes, placeInWeek, type PlanDay } from '../readingPlan';
import { TurnArrow } from './TurnArrow';

interface ReadingMonthProps {
  /** The days from the first one of the plan to today. */
  days: PlanDay[];
  /** The day of the quiz. The plan ends on the day before. */
  quizDay: Dayjs;
  today: Dayjs;
}

/**
 * Has to begin with Monday, because the index is compared with placeInWeek. The names are also
 * keys, so they must differ.
 */
const weekdays = ['Mon', 'Tue', 'Wed', 'Thr', 'Fri', 'Sat', 'Sun'];

/** The months of a reading plan, one at a time. The dots show how much was read on each day. */
export function ReadingMonth({ days, quizDay, today }: ReadingMonthProps) {
  // Throws if `days` is empty. The days must also follow each other without gaps, as the grid uses
  // the distance from here as the index: if the plan begins on 30 December, 1 January is entry 2.
  // Dates before the plan or after today find no entry and get no outcome.
  const begin = days[0].day;
  const [month, setMonth] = useState(begin);
  // Only the month of the value matters. dayjs goes from 31 January to the last day of February
  // and back to that same day number in January, which leaves the grid unchanged.
  const turn = (months: number) => () => setMonth(month.add(months, 'month'));
  return (
    <View style={styles.card}>
      <View style={CommonStyle.rowSpaceBtwCenter}>
        <TurnArrow
          to="Previous"
          what="month"
          size={30}
          onPress={month.isAfter(begin, 'month') ? turn(-1) : undefined}
        />
        <LiveText role="heading" style={CommonStyle.fontMedium16Grey}>
          {month.format('MMMM, YYYY')}
        </LiveText>
        <TurnArrow
          to="Next"
          what="month"
          size={30}
          onPress={month.isBefore(quizDay, 'month') ? turn(1) : undefined}
        />
      </View>
      <View style={styles.grid}>
        {weekdays.map((name, index) => (
          <View key={name} style={styles.cell}>
            <View style={styles.wide}>
              <Text style={[styles.weekday, index === placeInWeek(today) && styles.weekdayOfToday]}>
                {name}
              </Text>
            </View>
          </View>
        ))}
        {monthCells(month).map((day, index) => (
          <View key={index} style={styles.cell}>
            {day && (
              <Day
                day={day}
                isToday={day.isSame(today, 'day')}
                isInPlan={!day.isBefore(begin, 'day') && day.isBefore(quizDay, 'day')}
                outcome={days[day.diff(begin, 'day')]?.outcome}
              />
            )}
          </View>
        ))}
      </View>
    </View>
  );
}

interface DayProps extends Partial<Pick<PlanDay, 'outcome'>> {
  day: Dayjs;
  isToday: boolean;
  /**
   * True from the first plan day to the day before the quiz, including days still to come.
   */
  isInPlan: boolean;
}

function Day({ day, isToday, isInPlan, outcome }: DayProps) {
  // Today gets no dot, whatever has been read so far. isInPlan is needed because `days` runs on
  // after the quiz: with a quiz on 5 March, 6 March would otherwise show as skipped on 8 March.
  const shown = isInPlan && !isToday && outcome ? outcomes[outcome] : undefined;
  return (
    <View
      accessible
      role="img"
      aria-label={[day.format('D MMMM'), isToday && 'today', shown?.legend]
        .filter(Boolean)
        .join(', ')}
      style={[styles.day, isToday && styles.today]}
    >
      <Text
        style={[
          styles.number,
          !isInPlan && styles.outside,
          isToday && styles[isInPlan ? 'now' : 'nowOutside'],
        ]}
      >
        {day.date()}
      </Text>
      {shown && <View style={[styles.dot, { backgroundColor: shown.color }]} />}
    </View>
  );
}

const DOT = moderateScale(6);

/**
 * `now` and `nowOutside` come last in the style array of the number, so their colour wins over
 * `outside`. The white line below each weekday takes up the same space as the red one for today,
 * which keeps the names level.
 */
const styles = StyleSheet.create({
  card: {
    gap: moderateScale(12),
    padding: moderateScale(12),
    borderWidth: 1,
    borderColor: Colors.LineGreyColor,
    borderRadius: moderateScale(14),
  },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  // Slightly less than a seventh. On some phones, rounding would move a whole seventh to the next row.
  cell: { width: '14.28%', alignItems: 'center', paddingVertical: moderateScale(2) },
  // Large names of days need the gaps between the columns.
  wide: { alignSelf: 'stretch', alignItems: 'center', marginHorizontal: '-15%' },
  weekday: {
    ...CommonStyle.fontRegular12Grey,
    paddingBottom: 3,
    borderBottomWidth: 2,
    borderBottomColor: Colors.Common_White,
  },
  weekdayOfToday: { borderBottomColor: Colors.RED },
  day: {
    minWidth: moderateScale(34),
    minHeight: moderateScale(38),
    alignItems: 'center',
    paddingTop: moderateScale(6),
    borderRadius: moderateScale(8),
  },
  today: { backgroundColor: Colors.RED },
  number: CommonStyle.fontMedium14Grey,
  outside: { color: Colors.GREY9898 },
  now: { color: Colors.Common_White },
  nowOutside: { color: Colors.GREYCCCC },
  dot: { width: DOT, height: DOT, marginTop: 3, borderRadius: DOT / 2 },
});
