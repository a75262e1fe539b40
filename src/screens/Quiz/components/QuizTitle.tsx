/*
 * Puts a quiz's name and its number of questions on one line, and moves the number to a second
 * line if they don't fit together.
 */
import { StyleSheet, Text, View } from 'react-native';

import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

interface QuizTitleProps {
  name: string;
  questions: number;
  /** For a dark background. */
  dark?: boolean;
}

/** The name of a quiz, and the number of questions beside or below it. */
export const QuizTitle = ({ name, questions, dark = false }: QuizTitleProps) => (
  <View style={styles.row}>
    <Text
      role="heading"
      style={dark ? CommonStyle.fontMedium16White : CommonStyle.fontMedium16Grey}
    >
      {name}
    </Text>
    <Text
      style={[dark ? CommonStyle.fontRegular13White : CommonStyle.fontRegular13Grey, styles.count]}
    >
      Total Questions: {questions}
    </Text>
  </View>
);

/**
 * `wrap` allows the second line, and `rowGap` counts only then. The automatic left margin keeps
 * the number at the right edge in both cases.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: moderateScale(10),
    rowGap: moderateScale(4),
  },
  count: { marginLeft: 'auto' },
});
