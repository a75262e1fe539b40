import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Colors } from '../theme/Colors';
import { moderateScale } from '../theme/ScreenSizing';
import { PAGE_MARGIN } from './DarkPage';

interface PanelProps {
  /** Extends the panel into the page's margins, so that its content is as wide as that of the page. */
  wide?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A card on the dark background picture. */
export const Panel = ({ wide = false, style, children }: PanelProps) => (
  <View style={[styles.panel, wide && styles.wide, style]}>{children}</View>
);

const styles = StyleSheet.create({
  panel: {
    gap: moderateScale(16),
    padding: moderateScale(18),
    borderRadius: moderateScale(14),
    backgroundColor: Colors.Panel_Ground,
  },
  wide: { marginHorizontal: -PAGE_MARGIN / 2, paddingHorizontal: PAGE_MARGIN / 2 },
});
