/*
 * Draws one row of the preferences page: a picture in a badge, the title above the value, and an
 * arrow. It keeps no state, so the text and the "Not saved yet" mark change only when the page
 * passes new props.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { ImageAssets, type PictureSource } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

interface PreferenceRowProps {
  title: string;
  /** The chosen options as a text. */
  value: string;
  picture: PictureSource;
  /** Says that the change has not been saved yet. */
  waits: boolean;
  onPress: () => void;
}

/** A row with one preference. Pressing it opens the editor. */
export const PreferenceRow = ({ title, value, picture, waits, onPress }: PreferenceRowProps) => (
  <PressArea onPress={onPress} style={styles.row}>
    <View style={styles.badge}>
      <Icon source={picture} size={18} color={Colors.Common_Red} />
    </View>
    <View style={styles.texts}>
      <Text style={CommonStyle.fontRegular12Grey7070}>{title}</Text>
      <Text style={CommonStyle.fontMedium15Grey}>{value}</Text>
      {waits && <Text style={styles.waits}>Not saved yet</Text>}
    </View>
    <Icon source={ImageAssets.rightarrow} size={14} />
  </PressArea>
);

/**
 * The row has a minimum height and not a fixed one, so it can grow when the value wraps or the
 * third line appears. `texts` takes the remaining width, which keeps the arrow at the end. A
 * radius of 19 makes the 38 wide badge a circle.
 */
const styles = StyleSheet.create({
  row: { ...inRow(14), minHeight: 56, paddingVertical: moderateScale(8) },
  badge: {
    width: 38,
    height: 38,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 19,
    backgroundColor: Colors.Light_Gray,
  },
  texts: { flex: 1, gap: moderateScale(2) },
  waits: { ...CommonStyle.fontRegular12, color: Colors.Common_Red },
});
