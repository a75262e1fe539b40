import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { moderateScale } from '@/components/theme/ScreenSizing';

/** A fixed bar below the scrolling page, for the button that continues. */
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
