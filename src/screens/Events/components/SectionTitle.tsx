/*
 * Draws a heading for a part of a page, with an optional smaller text under it and its own outer
 * spacing.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '@/components/Colors';
import { CommonStyle } from '@/components/CommonStyle';
import { moderateScale } from '@/components/ScreenSizing';

/**
 * Leave `text` out for a heading alone. An empty string isn't the same: it still draws a `Text`
 * and adds the gap above it.
 */
interface SectionTitleProps {
  title: string;
  /** Below it. */
  text?: string;
}

export const SectionTitle = ({ title, text }: SectionTitleProps) => (
  <View style={styles.texts}>
    <Text role="heading" style={CommonStyle.fontMedium18Grey}>
      {title}
    </Text>
    {text !== undefined && <Text style={styles.text}>{text}</Text>}
  </View>
);

const styles = StyleSheet.create({
  text: { ...CommonStyle.fontRegular13, color: Colors.GREY4A4A },
  texts: {
    gap: moderateScale(2),
    marginTop: moderateScale(20),
    marginBottom: moderateScale(8),
    paddingHorizontal: moderateScale(15),
  },
});
