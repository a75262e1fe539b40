/*
 * Shows a played quiz as one pressable row with its name, its date, the outcome and a picture. The
 * outcome is derived here from the number of wrong answers, and it sets both the word and its
 * colour.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { QuizRecord } from '@/core/records/quiz';

import { dayText } from '../dates';

interface QuizListItemProps {
  quiz: QuizRecord;
  onPress: () => void;
}

/** A quiz that the member has played, and whether it was won. */
export function QuizListItem({ quiz, onPress }: QuizListItemProps) {
  const { name, quiz_date, image, wrong_answer } = quiz;
  // A single wrong answer loses the quiz: 0 gives "Won", 1 gives "Lost". The comparison is strict,
  // so a count that is missing also gives "Lost".
  const hasWon = wrong_answer === 0;
  return (
    <PressArea onPress={onPress} style={styles.row}>
      <View style={styles.texts}>
        <Text style={CommonStyle.fontMedium14Grey}>{name}</Text>
        <Text style={CommonStyle.fontRegular12Grey7070}>{dayText(quiz_date, 'DD MMM, YYYY')}</Text>
        <Text style={[CommonStyle.fontMedium13, hasWon ? styles.won : styles.lost]}>
          {hasWon ? 'Won' : 'Lost'}
        </Text>
      </View>
      <Picture source={image} placeholder={ImageAssets.quiz} style={styles.picture} />
    </PressArea>
  );
}

/**
 * The result of `inRow` is spread first, so the properties after it take precedence. `flex: 1` on
 * the texts leaves the picture its fixed width and makes long names wrap.
 */
const styles = StyleSheet.create({
  row: {
    ...inRow(12),
    padding: moderateScale(12),
    borderWidth: 1,
    borderColor: Colors.LineGreyColor,
    borderRadius: moderateScale(12),
  },
  texts: { flex: 1, gap: moderateScale(4) },
  won: { color: Colors.GREEN_TEXT },
  lost: { color: Colors.Common_Red },
  picture: {
    width: moderateScale(84),
    height: moderateScale(64),
    borderRadius: moderateScale(8),
  },
});
