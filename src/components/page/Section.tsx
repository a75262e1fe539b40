import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { CommonStyle } from '../theme/CommonStyle';
import { moderateScale } from '../theme/ScreenSizing';

interface SectionProps {
  title: string;
  children: ReactNode;
}

/** A section of a page with a title. A thick line separates it from the next section. */
export const Section = ({ title, children }: SectionProps) => (
  <View style={[CommonStyle.sectionView, styles.section]}>
    <Text role="heading" style={CommonStyle.fontMedium16Grey}>
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({ section: { gap: moderateScale(10) } });
