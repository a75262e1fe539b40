import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { CommonStyle } from '../theme/CommonStyle';
import { moderateScale } from '../theme/ScreenSizing';

interface SectionProps {
  title: string;
  /** Leaves out the line below the last section. */
  last?: boolean;
  children: ReactNode;
}

/** A section of a page with a title. A thick line separates it from the next section. */
export const Section = ({ title, last = false, children }: SectionProps) => (
  <View style={[CommonStyle.sectionView, styles.section, last && styles.last]}>
    <Text role="heading" style={CommonStyle.fontMedium16Grey}>
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: moderateScale(10) },
  last: { borderBottomWidth: 0 },
});
