import { StyleSheet, Text, View } from 'react-native';

import { CommonStyle } from '@/components/CommonStyle';
import { moderateScale } from '@/components/ScreenSizing';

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
    {text !== undefined && <Text style={CommonStyle.fontRegular13Grey9999}>{text}</Text>}
  </View>
);

const styles = StyleSheet.create({
  texts: {
    gap: moderateScale(2),
    marginTop: moderateScale(20),
    marginBottom: moderateScale(8),
    paddingHorizontal: moderateScale(15),
  },
});
