/*
 * Shows the reading plan of a quiz: a row of its days, a text about the start of the quiz, and
 * ways to the reading history and the verses. It is all derived from the quiz record, without
 * state of its own. The verses open only on a day for which isReadingDay holds; otherwise a toast
 * appears.
 */
import { StyleSheet, Text, View } from 'react-native';

import { TitleWithViewMoreOption } from '@/components/page/TitleWithViewMoreOption';
import { ButtonComp } from '@/components/press/ButtonComp';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { showToast } from '@/core/device/toast';
import type { QuizRecord } from '@/core/records/quiz';
import { open } from '@/navigation/open';

import { dayText } from '../../dates';
import { daysUntil, isReadingDay } from '../readingPlan';
import { CustomHorListCalender } from './CustomHorListCalender';

/** The reading days before a quiz, with a link to the verses. */
export function ReadingPlan({ quiz }: { quiz: QuizRecord }) {
  // A reading_duration of 6.5 is rounded up below, so seven days are shown.
  const { start_reading, reading_duration, quiz_date } = quiz;
  // The day is checked at the press and not while drawing, so the answer is right even if the
  // screen was opened the day before.
  const read = () =>
    isReadingDay(quiz)
      ? open('QuizReferences', { data: quiz })
      : showToast(`Reading will start from ${dayText(start_reading, 'DD-MMM-YYYY')}.`);
  return (
    <View>
      <TitleWithViewMoreOption
        title="Track your Daily reading"
        onOptionPress={() => open('TrackReading', { data: quiz })}
        containerStyle={[styles.margin, styles.title]}
      />
      <CustomHorListCalender startDate={start_reading} totalDays={Math.ceil(reading_duration)} />
      <View style={[styles.margin, styles.buttons]}>
        <View style={styles.count}>
          <Text style={CommonStyle.fontMedium14Grey}>{startText(quiz_date)}</Text>
        </View>
        <ButtonComp
          title="Read Verses"
          onPress={read}
          btnContainerStyle={styles.button}
          titleStyle={CommonStyle.fontMedium14Grey}
        />
      </View>
    </View>
  );
}

/**
 * Chooses the text by whole days of 24 hours: 60 hours ahead gives "Starts in 2 days", five hours
 * ahead "Starting today", and 25 hours ago "Started on" with the date. An invalid date counts as 0
 * days.
 */
function startText(quiz_date: string) {
  const days = daysUntil(quiz_date);
  if (days < 0) return `Started on ${dayText(quiz_date, 'DD-MMM-YYYY')}`;
  return days > 0 ? `Starts in ${days} days` : 'Starting today';
}

const styles = StyleSheet.create({
  margin: { paddingHorizontal: 15 },
  // High enough for the link. Otherwise the days below would cover its lower edge.
  title: { minHeight: 44, marginBottom: 0 },
  buttons: { gap: moderateScale(8), marginTop: moderateScale(16) },
  count: {
    minHeight: moderateScale(45),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: moderateScale(6),
    backgroundColor: Colors.Light_Gray,
  },
  button: { backgroundColor: Colors.BUTTON_BG },
});
