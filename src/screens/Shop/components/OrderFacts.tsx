/*
 * Lists the key facts of an order as rows of label and value.
 */
import { StyleSheet, View } from 'react-native';

import { moderateScale } from '@/components/theme/ScreenSizing';
import type { Id } from '@/core/records/shape';

import { DATE, dayIn } from '../orders';
import { ValueRow } from './ValueRow';

interface OrderFactsProps {
  id: Id;
  /**
   * The date as text, which `dayIn` turns into the shown form.
   */
  date: string;
  /**
   * Shown unchanged, so the caller has to include the currency.
   */
  total: string;
}

/** The date, id and total of an order. */
export const OrderFacts = ({ id, date, total }: OrderFactsProps) => (
  <View style={styles.facts}>
    <ValueRow label="Order date" value={dayIn(date, DATE)} />
    <ValueRow label="Order ID" value={`#${id}`} />
    <ValueRow label="Order Total" value={total} />
  </View>
);

const styles = StyleSheet.create({ facts: { gap: moderateScale(8) } });
