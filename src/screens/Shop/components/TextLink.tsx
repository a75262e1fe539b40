/*
 * Shows an underlined red title that can be pressed, with an optional small picture in the same
 * red on either side of it.
 */
import { StyleSheet, Text } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import type { PictureSource } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';

interface TextLinkProps {
  title: string;
  onPress: () => unknown;
  picture?: PictureSource;
  /** Puts the picture after the title. */
  pictureLast?: boolean;
}

/** A link for a white background, with an optional picture. */
export const TextLink = ({ title, onPress, picture, pictureLast }: TextLinkProps) => (
  <PressArea onPress={onPress} style={[styles.link, pictureLast && styles.reversed]}>
    {picture !== undefined && <Icon source={picture} size={15} color={Colors.Common_Red} />}
    <Text style={styles.title}>{title}</Text>
  </PressArea>
);

/**
 * `reversed` turns the direction of the row and leaves the order of the elements alone. It has to
 * stay after `link` in the style array, because later styles win there.
 */
const styles = StyleSheet.create({
  link: inRow(6),
  reversed: { flexDirection: 'row-reverse' },
  title: {
    ...CommonStyle.fontMedium14,
    color: Colors.Common_Red,
    textDecorationLine: 'underline',
  },
});
