/*
 * Lists questions with the answers given, and adds the correct answer where a row has one.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

interface AnswerListProps {
  /**
   * The rows keep the order they come in, and their position gives the number: index 0 is shown as
   * Q1. An answer left empty still gets its "Ans." line, while an empty correct_answer hides its
   * line.
   */
  rows: {
    question: string;
    answer: string;
    /** The correct answer, if it is known. */
    correct_answer?: string;
  }[];
}

/** The questions of a quiz, with the member's answers. */
export const AnswerList = ({ rows }: AnswerListProps) => (
  <View role="list">
    {rows.map(({ question, answer, correct_answer }, index) => (
      <View key={index} role="listitem" style={[styles.row, index > 0 && styles.line]}>
        <Text style={CommonStyle.fontMedium14Grey}>
          <Text style={styles.number}>Q{index + 1}.</Text> {question}
        </Text>
        <Text style={CommonStyle.fontRegular14Grey}>Ans. {answer}</Text>
        {!!correct_answer && (
          <Text style={[CommonStyle.fontMedium14, styles.correct]}>
            Correct Answer: {correct_answer}
          </Text>
        )}
      </View>
    ))}
  </View>
);

/**
 * The line style is used from the second row on, so it separates rows without a border above the
 * first.
 */
const styles = StyleSheet.create({
  row: { gap: moderateScale(6), paddingVertical: moderateScale(14) },
  line: { borderTopWidth: 1, borderTopColor: Colors.LineGreyColor },
  number: { color: Colors.Common_Red },
  correct: { paddingLeft: moderateScale(30), color: Colors.GREEN_TEXT },
});
