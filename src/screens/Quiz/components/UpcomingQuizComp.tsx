/*
 * Shows a joined quiz in one of two forms, depending on its phase. While it is live, the card has
 * a button to start it and the end date. Otherwise, it shows the remaining time in boxes. The
 * loader of the lists is handed to the timing hook along with the quiz.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { QuizRecord } from '@/core/records/quiz';

import { getQuizListing } from '../data';
import { dayText } from '../dates';
import { useQuizTime } from '../useQuizTime';
import { QuizCard } from './QuizCard';

interface UpcomingQuizCompProps {
  quiz: QuizRecord;
  onOpen: () => void;
  onStart: () => void;
}

/** A quiz that the member has joined, with a countdown, and then a button that starts it. */
export function UpcomingQuizComp({ quiz, onOpen, onStart }: UpcomingQuizCompProps) {
  // `phase` selects the form of the card, and `left` holds the label and text of each box.
  const { phase, left } = useQuizTime(quiz, getQuizListing);
  // The live card gets no `onPress`, so the button is the only thing to press and the details
  // can't be opened from it.
  if (phase === 'live') {
    return (
      <QuizCard quiz={quiz} action={{ title: 'Start now', onPress: onStart }}>
        <Text style={CommonStyle.fontRegular13Grey}>
          Quiz End Date : {dayText(quiz.end_date, 'DD-MMM-YYYY')}
        </Text>
      </QuizCard>
    );
  }
  // Also drawn for a phase that is neither "before" nor "live". The card can't be pressed then, as
  // the details open only before the start.
  return (
    <QuizCard quiz={quiz} onPress={phase === 'before' ? onOpen : undefined}>
      <Text style={CommonStyle.fontRegular13Grey}>Remaining Time</Text>
      <View style={styles.boxes}>
        {left.map(({ label, text }, index) => (
          <View key={label} style={styles.part}>
            {index > 0 && <Text style={CommonStyle.fontMedium16Grey}>:</Text>}
            <View style={styles.box}>
              <Text style={CommonStyle.fontMedium16White}>{text}</Text>
              <Text style={CommonStyle.fontRegular11White}>{label}</Text>
            </View>
          </View>
        ))}
      </View>
    </QuizCard>
  );
}

/**
 * Each part holds its box and the colon before it, so a colon moves to the next line together with
 * its box. The first part has none.
 */
const styles = StyleSheet.create({
  boxes: { flexDirection: 'row', flexWrap: 'wrap', gap: moderateScale(6) },
  part: inRow(6),
  box: {
    minWidth: moderateScale(46),
    alignItems: 'center',
    paddingVertical: moderateScale(5),
    paddingHorizontal: moderateScale(6),
    borderRadius: moderateScale(8),
    backgroundColor: Colors.Common_Red,
  },
});
