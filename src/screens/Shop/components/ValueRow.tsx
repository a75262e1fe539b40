import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

export interface ValueRowProps {
  label: string;
  value: string;
  /** Makes the texts larger, for example for a total. */
  strong?: boolean;
}

/** A label at the left and its value at the right. */
export const ValueRow = ({ label, value, strong = false }: ValueRowProps) => (
  <View style={styles.row}>
    <Text style={strong ? CommonStyle.fontMedium16Grey : styles.label}>{label}</Text>
    <Text
      style={[strong ? CommonStyle.fontMedium18Grey : CommonStyle.fontMedium14Grey, styles.value]}
    >
      {value}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: {
    ...CommonStyle.rowSpaceBtwCenter,
    flexWrap: 'wrap',
    columnGap: moderateScale(12),
  },
  // Keeps the value at the right, even if it wraps onto a line of its own.
  value: { marginLeft: 'auto' },
  label: { ...CommonStyle.fontRegular14, color: Colors.GREY4A4A },
});
