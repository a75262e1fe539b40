/*
 * Draws a pressable row with its label on the left and a small icon in a grey circle on the right.
 * The component keeps no state: the caller decides by onPress what happens, so the same row serves
 * both for entries that open a route and for Logout.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import type { PictureSource } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

interface AppRowProps {
  label: string;
  picture: PictureSource;
  onPress: () => void;
}

/** A row at the end of the menu, for entries about the app and the account. */
export function AppRow({ label, picture, onPress }: AppRowProps) {
  return (
    <PressArea onPress={onPress} style={styles.row}>
      <Text numberOfLines={2} style={[CommonStyle.fontRegular15, styles.label]}>
        {label}
      </Text>
      <View style={styles.circle}>
        <Icon source={picture} size={18} color={Colors.GREY4A4A} />
      </View>
    </PressArea>
  );
}

/**
 * Used for width, height and corner radius together. The radius must stay half of the side, or the
 * shape is no longer a circle.
 */
const CIRCLE = moderateScale(34);

const styles = StyleSheet.create({
  row: {
    ...inRow(12),
    paddingVertical: moderateScale(8),
    paddingHorizontal: moderateScale(18),
  },
  label: { flex: 1, color: Colors.TabActivate },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CIRCLE / 2,
    backgroundColor: Colors.Search_Bg,
  },
});
