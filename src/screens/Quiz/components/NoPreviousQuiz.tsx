/*
 * Fills the place of an empty list with a picture, a message and a button that leads on to
 * upcoming quizzes.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { ButtonComp } from '@/components/press/ButtonComp';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale, width } from '@/components/theme/ScreenSizing';

interface NoPreviousQuizProps {
  /**
   * Replaces only the first line of text. The default applies when it is left out; the line below
   * and the button stay the same.
   */
  title?: string;
  /** Called by the button that opens the quizzes to join. */
  onPress: () => void;
}

/** Shown instead of an empty list of the member's quizzes. */
export const NoPreviousQuiz = ({
  title = 'No quizzes participated yet.',
  onPress,
}: NoPreviousQuizProps) => (
  <View style={styles.page}>
    <Picture source={ImageAssets.zeroQuiz} fit="contain" style={styles.picture} />
    <Text style={[CommonStyle.fontMedium16Grey, styles.text]}>{title}</Text>
    <Text style={[CommonStyle.fontRegular14Grey7070, styles.text]}>Explore upcoming quizzes</Text>
    <ButtonComp title="Upcoming Quizzes" onPress={onPress} btnContainerStyle={styles.button} />
  </View>
);

/**
 * flexGrow lets the page take the free height of its container, which centres the content. The
 * picture is a square half as wide as the width from ScreenSizing.
 */
const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(8),
    padding: moderateScale(30),
  },
  picture: { width: width * 0.5, height: width * 0.5 },
  text: { textAlign: 'center' },
  button: { marginTop: moderateScale(12), paddingHorizontal: moderateScale(24) },
});
