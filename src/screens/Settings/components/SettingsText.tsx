/*
 * Sets one string of explanatory text in the small grey type of the settings screens.
 */
import { StyleSheet, Text } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale, textScale } from '@/components/theme/ScreenSizing';

import { SIDE } from './SettingsPage';

/** A text that explains a page of settings. */
export const SettingsText = ({ children }: { children: string }) => (
  <Text style={styles.text}>{children}</Text>
);

/**
 * The side margin is the `SIDE` of `SettingsPage`, so changing it there moves this text too.
 */
const styles = StyleSheet.create({
  text: {
    ...CommonStyle.fontRegular14,
    color: Colors.GREY4A4A,
    lineHeight: textScale(20),
    marginHorizontal: SIDE,
    marginBottom: moderateScale(12),
  },
});
