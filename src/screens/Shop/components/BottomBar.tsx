import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { moderateScale } from '@/components/theme/ScreenSizing';

/** Stays below a page that scrolls, with the way on. */
export const BottomBar = ({ children }: { children: ReactNode }) => (
  <View style={styles.bar}>{children}</View>
);

const styles = StyleSheet.create({
  bar: {
    gap: moderateScale(10),
    paddingHorizontal: moderateScale(15),
    paddingVertical: moderateScale(12),
    backgroundColor: Colors.Common_White,
    boxShadow: '0 -4px 16px rgba(0, 0, 0, 0.10)',
  },
});
