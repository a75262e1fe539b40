/*
 * Renders a string with the heading role, so that screen readers can announce it as one, and
 * leaves more room above it (22) than below (6).
 */
import { StyleSheet, Text } from 'react-native';

import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

/** The title of a strip or a list of videos. */
export const ShelfTitle = ({ children }: { children: string }) => (
  <Text role="heading" style={styles.title}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  title: {
    ...CommonStyle.fontMedium18White,
    marginTop: moderateScale(22),
    marginBottom: moderateScale(6),
    paddingHorizontal: moderateScale(15),
  },
});
