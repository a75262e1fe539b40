/*
 * Lays a picture over the whole card and puts the caller's text and one button in front of it. The
 * button and the text share one column. For 'right' the whole column becomes narrow and moves to
 * the right edge, while for 'left' the column keeps the full width and just the text is held to
 * half of it. No state is kept here.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import type { PictureSource } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale, textBoxScale, width } from '@/components/theme/ScreenSizing';

interface InvitingCardProps {
  picture: PictureSource;
  /** The side of the picture where the text is. */
  side: 'left' | 'right';
  /**
   * The label of the button. Its style capitalizes each word, so "upload now" appears as "Upload
   * Now".
   */
  button: string;
  icon?: PictureSource;
  /**
   * Called by the button alone. A press on the picture behind it doesn't trigger this.
   */
  onPress: () => void;
  /** The text, in white. */
  children: ReactNode;
}

/** A card with a picture that invites members to upload something of their own. */
export const InvitingCard = ({
  picture,
  side,
  button,
  icon,
  onPress,
  children,
}: InvitingCardProps) => (
  <View style={styles.card}>
    <Picture source={picture} style={StyleSheet.absoluteFill} />
    <View style={[styles.content, side === 'right' && styles.right]}>
      <View style={[styles.texts, side === 'left' && styles.half]}>{children}</View>
      <PressArea onPress={onPress} style={styles.button}>
        {icon !== undefined && <Icon source={icon} size={18} />}
        <Text style={styles.label}>{button}</Text>
      </PressArea>
    </View>
  </View>
);

/**
 * The height of the card is a minimum, so longer text makes it grow instead of being cut off by
 * `overflow`.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: width / 2,
    justifyContent: 'center',
    marginTop: moderateScale(24),
    marginHorizontal: moderateScale(15),
    padding: moderateScale(16),
    borderRadius: moderateScale(14),
    overflow: 'hidden',
  },
  content: { gap: moderateScale(14) },
  // Large texts need more than half of the card.
  right: { alignSelf: 'flex-end', width: '47%', minWidth: textBoxScale(125) },
  texts: { gap: moderateScale(4) },
  half: { width: '50%' },
  button: {
    ...inRow(8),
    alignSelf: 'flex-start',
    minHeight: 44,
    paddingHorizontal: moderateScale(16),
    borderRadius: 22,
    backgroundColor: Colors.Common_Red,
  },
  label: { ...CommonStyle.fontMedium13White, textTransform: 'capitalize' },
});
