/*
 * Shows one question as an item of a list, with the given answer and, where there is one, the
 * correct answer below it. The correct answer isn't compared with the given one, so it also
 * appears when both are the same.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '@/components/Colors';
import { CommonStyle } from '@/components/CommonStyle';
import { moderateScale } from '@/components/ScreenSizing';

/**
 * `number` is put straight into the text, so 3 becomes "Q3.".
 */
interface QuestionAnswerProps {
  /** Counts from 1. */
  number: number;
  question: string;
  answer: string;
  /** Shown where it is known. */
  correctAnswer?: string;
  /** No line below it. */
  isLast: boolean;
}

/** A question of a quiz, and what the member has answered. */
export const QuestionAnswer = ({
  number,
  question,
  answer,
  correctAnswer,
  isLast,
}: QuestionAnswerProps) => (
  <View role="listitem" style={[styles.row, !isLast && styles.line]}>
    <Text style={CommonStyle.fontMedium14Grey}>
      <Text style={styles.number}>Q{number}.</Text> {question}
    </Text>
    <Text style={CommonStyle.fontRegular14Grey}>Ans. {answer}</Text>
    {!!correctAnswer && (
      <Text style={[CommonStyle.fontMedium14, styles.correct]}>
        Correct Answer: {correctAnswer}
      </Text>
    )}
  </View>
);

/**
 * The line belongs to the lower edge of a row, which is why the last row has to leave it out.
 */
const styles = StyleSheet.create({
  row: { gap: moderateScale(6), paddingVertical: moderateScale(14) },
  line: { borderBottomWidth: 1, borderBottomColor: Colors.LineGreyColor },
  number: { color: Colors.Common_Red },
  correct: { paddingLeft: moderateScale(30), color: Colors.GREEN_TEXT },
});
