import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';
import { moderateScale } from '../theme/ScreenSizing';

export interface PriceProps {
  price?: string | number;
  /** The price without the discount. */
  mrp?: string | number;
  offPercent?: string | number;
}

/** The price of a product. If there is a discount, the old price is shown below it. */
export const Price = ({ price, mrp, offPercent }: PriceProps) => (
  <View style={styles.prices}>
    <Text style={CommonStyle.fontMedium15Grey}>Rs. {price} </Text>
    {Number(offPercent) > 0 && (
      <Text style={CommonStyle.fontRegular11Grey7070}>
        <Text style={styles.struck}>Rs. {mrp}</Text>
        <Text style={styles.off}> ({offPercent}% OFF)</Text>
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  prices: { gap: moderateScale(2) },
  struck: { textDecorationLine: 'line-through' },
  off: { color: Colors.GREEN_TEXT },
});
