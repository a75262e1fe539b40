import { Image, StyleSheet, Text, View } from 'react-native';

import { Colors } from '@/components/Colors';
import { CommonStyle } from '@/components/CommonStyle';
import { Glyph } from '@/components/Glyph';
import type { PictureSource } from '@/components/ImageAssets';
import { PressArea } from '@/components/PressArea';
import { moderateScale } from '@/components/ScreenSizing';

interface MiniAppRowProps {
  label: string;
  picture: PictureSource;
  onPress: () => void;
}

/** One of the apps within the app. */
export function MiniAppRow({ label, picture, onPress }: MiniAppRowProps) {
  return (
    <PressArea onPress={onPress} style={styles.row}>
      <Image source={picture} style={styles.picture} />
      <View style={styles.line}>
        <Text numberOfLines={2} style={[CommonStyle.fontMedium15Grey, styles.label]}>
          {label}
        </Text>
        <Glyph name="chevronRight" size={moderateScale(11)} color={Colors.GREYCCCC} />
      </View>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(14),
    paddingLeft: moderateScale(18),
  },
  picture: { width: moderateScale(42), height: moderateScale(42) },
  line: {
    flex: 1,
    minHeight: moderateScale(62),
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    paddingRight: moderateScale(18),
    borderBottomWidth: 1,
    borderBottomColor: Colors.PartitionLineGreyColor,
  },
  label: { flex: 1 },
});
