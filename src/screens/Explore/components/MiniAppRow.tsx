/*
 * Draws a pressable row with a large icon, a label and a chevron. The icon stands outside the
 * inner view that carries the bottom border, so the line between two rows starts beside the icon
 * and runs to the right edge. What a press does is left to the caller.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Glyph } from '@/components/picture/Glyph';
import { Icon } from '@/components/picture/Icon';
import type { PictureSource } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

interface MiniAppRowProps {
  label: string;
  picture: PictureSource;
  onPress: () => void;
}

/** A row that opens a mini-app, such as the store. */
export function MiniAppRow({ label, picture, onPress }: MiniAppRowProps) {
  return (
    <PressArea onPress={onPress} style={styles.row}>
      <Icon source={picture} size={42} />
      <View style={styles.line}>
        <Text numberOfLines={2} style={[CommonStyle.fontMedium15Grey, styles.label]}>
          {label}
        </Text>
        <Glyph name="chevronRight" size={moderateScale(11)} color={Colors.GREYCCCC} />
      </View>
    </PressArea>
  );
}

/**
 * The row has no padding on the right, because the inner line brings its own. Moving that padding
 * to the row would cut the border short of the screen's edge.
 */
const styles = StyleSheet.create({
  row: {
    ...inRow(14),
    paddingLeft: moderateScale(18),
  },
  line: {
    flex: 1,
    minHeight: moderateScale(62),
    ...inRow(12),
    paddingRight: moderateScale(18),
    borderBottomWidth: 1,
    borderBottomColor: Colors.PartitionLineGreyColor,
  },
  label: { flex: 1 },
});
