import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { Icon } from '../picture/Icon';
import type { PictureSource } from '../picture/ImageAssets';
import { Colors } from '../theme/Colors';
import { inRow } from '../theme/CommonStyle';

interface FactProps {
  icon: PictureSource;
  /** The size of the icon, before scaling. */
  size?: number;
  /** The colour of the icon; dark grey by default. */
  color?: string;
  /** The largest number of lines. */
  lines?: number;
  textStyle: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A short text with an icon before it, such as a place or a time. */
export const Fact = ({
  icon,
  size = 16,
  color = Colors.GREY4A4A,
  lines,
  textStyle,
  style,
  children,
}: FactProps) => (
  <View style={[styles.row, style]}>
    <Icon source={icon} size={size} color={color} />
    <Text numberOfLines={lines} style={[textStyle, styles.text]}>
      {children}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: inRow(8),
  // Otherwise the text is at least as wide as its longest word in a browser.
  text: { flexShrink: 1, minWidth: 0 },
});
