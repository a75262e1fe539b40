import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { CheckoutSums } from '@/core/records/shop';

import { chargeText, discount } from '../amounts';
import { ValueRow, type ValueRowProps } from './ValueRow';

interface BillBoxProps {
  title: string;
  /** The lines that add up to the total. */
  children: ReactNode;
  total: ValueRowProps;
}

/** A bill: its lines and the total. */
export const BillBox = ({ title, children, total }: BillBoxProps) => (
  <View style={styles.section}>
    <Text role="heading" style={CommonStyle.fontMedium16Grey}>
      {title}
    </Text>
    <View style={styles.box}>
      {children}
      <View style={styles.rule} />
      <ValueRow strong {...total} />
    </View>
  </View>
);

/** The bill of the cart. */
export const CartBill = ({ sums }: { sums: CheckoutSums }) => (
  <BillBox title="Billing" total={{ label: 'Grand Total', value: `Rs. ${sums.total_payable}` }}>
    <ValueRow label="Total MRP" value={`Rs. ${sums.total_mrp}`} />
    <ValueRow
      label="Discount Price"
      value={`Rs. ${discount(sums.total_mrp, sums.total_saleprice)}`}
    />
    <ValueRow label="Delivery Fee" value={chargeText(sums.delivery_charges)} />
  </BillBox>
);

const styles = StyleSheet.create({
  section: { gap: moderateScale(10) },
  box: {
    gap: moderateScale(10),
    padding: moderateScale(14),
    borderRadius: moderateScale(12),
    backgroundColor: Colors.TICKET_LIGHT_BLUE,
    borderWidth: 1,
    borderColor: Colors.LineGreyColor,
  },
  // With a height, because an iPhone would draw the lower edge over the dashes of the upper one.
  rule: { height: 3, borderTopWidth: 1, borderStyle: 'dashed', borderColor: Colors.GREY9898 },
});
