/*
 * Shows a number of guests beside a sign, in white on dark pictures and in grey elsewhere.
 */
import { StyleSheet } from 'react-native';

import { Pictures } from '@/components/picture/ImageAssets';
import { Fact } from '@/components/text/Fact';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

interface GuestCountProps {
  /**
   * Shown as it is. A text allows more than a bare number, such as the `guests` text of
   * InvitationCard.
   */
  count: number | string;
  /** For a dark picture. */
  light?: boolean;
}

/** How many guests an event has. */
export function GuestCount({ count, light = false }: GuestCountProps) {
  // Goes to the sign and the text alike, so that they match.
  const color = light ? Colors.Common_White : Colors.GREY4A4A;
  return (
    <Fact
      icon={Pictures.invite_people_for_event}
      color={color}
      textStyle={[CommonStyle.fontMedium12, { color }]}
      style={styles.row}
    >
      {count}
    </Fact>
  );
}

const styles = StyleSheet.create({ row: { gap: moderateScale(4) } });
