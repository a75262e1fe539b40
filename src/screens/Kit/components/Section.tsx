/*
 * Gives a group of components a grey title and a padded column with even gaps, which is the frame
 * the other sections are built in.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

interface SectionProps {
  title: string;
  children: ReactNode;
  /**
   * Applied after the section's own content style, so it wins: `paddingHorizontal: 0` lets the
   * content reach the edges. The title keeps its margin.
   */
  style?: StyleProp<ViewStyle>;
}

export function Section({ title, children, style }: SectionProps) {
  return (
    <View>
      <Text style={[CommonStyle.fontMedium13Grey, styles.title]}>{title}</Text>
      <View style={[styles.content, style]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginHorizontal: moderateScale(15), marginBottom: moderateScale(8) },
  content: { gap: moderateScale(10), paddingHorizontal: moderateScale(15) },
});
