import { type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '../theme/Colors';
import { moderateScale } from '../theme/ScreenSizing';
import { BottomSheet } from './BottomSheet';

/** A sheet with a menu. A line separates the title from the rows. */
export const MenuSheet = ({ children, ...sheet }: ComponentProps<typeof BottomSheet>) => (
  <BottomSheet {...sheet}>
    <View style={styles.line} />
    {children}
  </BottomSheet>
);

const styles = StyleSheet.create({
  line: { height: 1, marginBottom: moderateScale(6), backgroundColor: Colors.LineGreyColor },
});
