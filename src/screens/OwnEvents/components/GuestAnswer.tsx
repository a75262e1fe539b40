/*
 * Shows a guest's answer, as a grey label while it is open and otherwise as a coloured sign with a
 * word.
 */
import { StyleSheet, Text } from 'react-native';

import { Pictures } from '@/components/picture/ImageAssets';
import { Fact } from '@/components/text/Fact';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

/**
 * Each colour is used for both the sign and its word.
 */
const GREEN = '#38802C';
const RED = '#D45151';

/** The answer of a guest: 0 for none yet, 1 for accepted, 2 for rejected. */
export function GuestAnswer({ answer }: { answer: number }) {
  if (answer === 0) return <Text style={styles.pending}>Pending</Text>;
  // Only 0 and 1 are told apart from the rest, so any other number, 3 as well as 2, is shown as
  // rejected. A new kind of answer needs its own case here.
  const isComing = answer === 1;
  const color = isComing ? GREEN : RED;
  return (
    <Fact
      icon={isComing ? Pictures.right : Pictures.close_without_border}
      size={13}
      color={color}
      textStyle={[CommonStyle.fontMedium13, { color }]}
      style={styles.answer}
    >
      {isComing ? 'Accepted' : 'Rejected'}
    </Fact>
  );
}

const styles = StyleSheet.create({
  pending: {
    ...CommonStyle.fontRegular13,
    paddingHorizontal: moderateScale(12),
    paddingVertical: moderateScale(6),
    borderRadius: moderateScale(8),
    color: Colors.GREY4A4A,
    backgroundColor: Colors.BUTTON_BG,
    overflow: 'hidden',
  },
  answer: { gap: moderateScale(5) },
});
