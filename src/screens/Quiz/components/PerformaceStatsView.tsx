/*
 * Shows one figure of a result as a tile: an icon with the main text above its description. Tiles
 * are meant to stand side by side in a row, where `flex: 1` gives them equal widths. The line on
 * the right separates a tile from the next one.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import type { PictureSource } from '@/components/picture/ImageAssets';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

interface PerformaceStatsViewProps {
  img: PictureSource;
  mainText: string;
  descriptionText: string;
  /**
   * Drawn if left out, so the last tile of a row has to pass false.
   */
  rightBorder?: boolean;
}

/** A number in a result, such as the rank. */
export const PerformaceStatsView = ({
  img,
  mainText,
  descriptionText,
  rightBorder = true,
}: PerformaceStatsViewProps) => (
  <View style={[styles.tile, rightBorder && styles.border]}>
    <Icon source={img} size={26} />
    <View>
      <Text style={CommonStyle.fontMedium16Grey}>{mainText}</Text>
      <Text style={CommonStyle.fontRegular12Grey}>{descriptionText}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(8),
  },
  border: { borderRightWidth: 1, borderRightColor: Colors.LineGreyColor },
});
