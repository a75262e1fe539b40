/*
 * Draws a rounded, see-through box around its children, with even spacing between them.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Colors } from '@/components/Colors';
import { moderateScale } from '@/components/ScreenSizing';

/** A translucent card on the dark background picture. */
export function Panel({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  // The caller's style comes last, so it can override the panel's own spacing, corners or colour.
  return <View style={[styles.panel, style]}>{children}</View>;
}

const styles = StyleSheet.create({
  panel: {
    gap: moderateScale(16),
    padding: moderateScale(18),
    borderRadius: moderateScale(14),
    backgroundColor: Colors.White_Opacity_10,
  },
});
