import { StyleSheet, Text, View } from 'react-native';

import { PressArea } from '../press/PressArea';
import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';
import { moderateScale } from '../theme/ScreenSizing';

interface SectionTitleProps {
  title: string;
  /** Below it. */
  text?: string;
  /** Leads to all that belongs to the section. */
  onMore?: () => void;
}

/** Stands above a part of a page, between the page's margins. */
export const SectionTitle = ({ title, text, onMore }: SectionTitleProps) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <Text role="heading" style={CommonStyle.fontMedium18Grey}>
        {title}
      </Text>
      {text !== undefined && <Text style={styles.text}>{text}</Text>}
    </View>
    {onMore && (
      <PressArea label={`View more: ${title}`} onPress={onMore} style={styles.way}>
        <Text style={[CommonStyle.fontRegular13, styles.more]}>View more</Text>
      </PressArea>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: moderateScale(10),
    marginTop: moderateScale(10),
    paddingHorizontal: moderateScale(15),
  },
  texts: {
    flex: 1,
    gap: moderateScale(2),
    paddingTop: moderateScale(10),
    paddingBottom: moderateScale(8),
  },
  text: { ...CommonStyle.fontRegular13, color: Colors.GREY4A4A },
  way: { minHeight: 44, justifyContent: 'center' },
  more: { color: Colors.Common_Red },
});
