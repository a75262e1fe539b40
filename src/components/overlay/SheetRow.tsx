/*
 * Lays out an icon in a grey circle beside a title and an optional second line, and reacts to
 * presses only when it is given `onPress`.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '../picture/Icon';
import type { PictureSource } from '../picture/ImageAssets';
import { PressArea } from '../press/PressArea';
import { Colors } from '../theme/Colors';
import { CommonStyle, inRow } from '../theme/CommonStyle';
import { moderateScale } from '../theme/ScreenSizing';

interface SheetRowProps {
  picture: PictureSource;
  title: string;
  /**
   * Left out only when undefined: an empty string still adds a text and the gap above it.
   */
  description?: string;
  /** Without `onPress` the row is only a text. */
  onPress?: () => void;
}

/** A row of a menu, in a sheet or a list. */
export function SheetRow({ picture, title, description, onPress }: SheetRowProps) {
  // With `View`, the `onPress` passed below is undefined. If a row gains or loses `onPress`
  // between renders, the component type changes and React mounts the row anew.
  const Row = onPress ? PressArea : View;
  return (
    <Row onPress={onPress} style={styles.row}>
      <View style={styles.circle}>
        <Icon source={picture} size={20} color={Colors.BottomGreyColor} />
      </View>
      <View style={styles.texts}>
        <Text style={CommonStyle.fontRegular14Grey}>{title}</Text>
        {description !== undefined && <Text style={styles.description}>{description}</Text>}
      </View>
    </Row>
  );
}

/**
 * The circle's radius is half of its side, 18 of 36. `texts` takes the width that is left, so long
 * texts wrap inside the row.
 */
const styles = StyleSheet.create({
  row: {
    ...inRow(14),
    paddingHorizontal: '7.5%',
    paddingVertical: moderateScale(10),
  },
  circle: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: Colors.LineGreyColor,
  },
  texts: { flex: 1, gap: 2 },
  description: {
    ...CommonStyle.fontRegular13,
    fontFamily: 'RobotoLight',
    color: Colors.PhotoBorderColor,
  },
});
