/*
 * Frames a quiz with its name, its picture and whatever texts the caller passes in. The upper part
 * can be pressed as a whole, and an optional button sits below it. The button is kept outside the
 * pressable part, so the two have separate handlers and separate roles. Without `onPress` the
 * upper part is disabled and loses its role as a button, so it isn't announced as something to
 * press.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { SmallButton } from '@/components/press/SmallButton';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { QuizRecord } from '@/core/records/quiz';

/**
 * `onPress` and `action` are independent: a card can have both, one or neither. The label of the
 * button adds the name of the quiz, as in "Join: Genesis", because several cards in a list can
 * have buttons with the same title.
 */
interface QuizCardProps {
  quiz: QuizRecord;
  /** Called to open the details of the quiz. */
  onPress?: () => void;
  /** The button on the card, for example to join the quiz. */
  action?: { title: string; onPress: () => void };
  /** Shown below the name. */
  children: ReactNode;
}

/** An upcoming quiz, or one that has started. */
export const QuizCard = ({ quiz, onPress, action, children }: QuizCardProps) => (
  <View style={styles.card}>
    <PressArea
      disabled={!onPress}
      role={onPress ? 'button' : 'none'}
      onPress={onPress}
      style={styles.row}
    >
      <View style={styles.texts}>
        <Text style={CommonStyle.fontMedium16Grey}>{quiz.name}</Text>
        {children}
      </View>
      <Picture source={quiz.image} placeholder={ImageAssets.quiz} style={styles.picture} />
    </PressArea>
    {action && (
      <View style={styles.action}>
        <SmallButton {...action} label={`${action.title}: ${quiz.name}`} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  card: {
    padding: moderateScale(14),
    borderWidth: 1,
    borderColor: Colors.LineGreyColor,
    borderRadius: moderateScale(14),
  },
  row: { flexDirection: 'row', gap: moderateScale(12) },
  texts: { flex: 1, gap: moderateScale(6) },
  picture: {
    width: moderateScale(96),
    height: moderateScale(80),
    borderRadius: moderateScale(10),
  },
  action: { alignItems: 'flex-start', marginTop: moderateScale(10) },
});
