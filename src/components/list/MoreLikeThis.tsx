/*
 * Draws a pressable card with a picture, a name and a price. The props that the card doesn't use
 * itself are collected in `price` and handed on to `Price`. Without `des` it shows a general text,
 * and without `onPress` a press does nothing.
 */
import type { ImageStyle } from 'expo-image';
import { type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from 'react-native';

import { Picture, type PictureProps } from '../picture/Picture';
import { PressArea } from '../press/PressArea';
import { Price, type PriceProps } from '../text/Price';
import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';
import { linesOf, moderateScale, textBoxScale, textScale, width } from '../theme/ScreenSizing';

/**
 * A property added here must also be taken out in the component's parameters, or it ends up in
 * `Price`.
 */
interface MoreLikeThisProps extends PriceProps {
  image?: PictureProps['source'];
  des?: string;
  onPress?: () => void;
  /**
   * This and the two styles below are applied after the card's own styles, so they win where both
   * set the same property.
   */
  containerStyle?: StyleProp<ViewStyle>;
  bookImgStyle?: StyleProp<ImageStyle>;
  desStyle?: StyleProp<TextStyle>;
}

/** The card of a product in the shop. */
export const MoreLikeThis = ({
  image,
  des = 'A product of our store',
  onPress = () => undefined,
  containerStyle,
  bookImgStyle,
  desStyle,
  ...price
}: MoreLikeThisProps) => (
  <PressArea quiet onPress={onPress} style={[styles.card, containerStyle]}>
    <Picture source={image} fit="contain" style={[styles.picture, bookImgStyle]} />
    <Text numberOfLines={linesOf(2)} style={[styles.name, desStyle]}>
      {des}
    </Text>
    <Price {...price} />
  </PressArea>
);

/**
 * A window 400 wide gives cards of 400 / 2.5 = 160. The name's minimum height is two lines of 17,
 * hence 34, so a changed line height needs a changed minimum too.
 */
const styles = StyleSheet.create({
  card: {
    width: width / 2.5,
    gap: moderateScale(6),
    padding: moderateScale(8),
    borderWidth: moderateScale(1.5),
    borderColor: Colors.PartitionLineGreyColor,
    borderRadius: moderateScale(12),
    backgroundColor: Colors.Common_White,
  },
  picture: { width: '100%', aspectRatio: 1, borderRadius: moderateScale(8) },
  // Always two lines high, so that the prices of neighbouring cards are at the same height.
  name: {
    ...CommonStyle.fontRegular13,
    color: Colors.GREY4A4A,
    lineHeight: textScale(17),
    minHeight: textBoxScale(34),
  },
});
