import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';
import { moderateScale } from '../theme/ScreenSizing';

export interface PriceProps {
  price?: string | number;
  /** What it costs elsewhere. */
  mrp?: string | number;
  offPercent?: string | number;
}

/** What a product costs; below it, where there is a discount, what it would cost without. */
export const Price = ({ price, mrp, offPercent }: PriceProps) => (
  <View style={styles.prices}>
    <Text style={CommonStyle.fontMedium15Grey}>Rs. {price} </Text>
    {Number(offPercent) > 0 && (
      <Text style={styles.before}>
        <Text style={styles.struck}>Rs. {mrp}</Text>
        <Text style={styles.off}> ({offPercent}% OFF)</Text>
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  prices: { gap: moderateScale(2) },
  before: { ...CommonStyle.fontRegular11, color: Colors.PhotoBorderColor },
  struck: { textDecorationLine: 'line-through' },
  off: { color: Colors.GREEN_TEXT },
});
