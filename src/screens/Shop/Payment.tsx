/*
 * Shows what the cart handed over, lets the member pick a way to pay and then places the order.
 * `usePlaceOrder` holds the sums, the notice, the busy state and the placing itself, while this
 * screen keeps just the picked option.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Page } from '@/components/page/Page';
import { Icon } from '@/components/picture/Icon';
import { Pictures } from '@/components/picture/ImageAssets';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { showToast } from '@/core/device/toast';
import type { ScreenProps } from '@/navigation/routes';

import { CartBill } from './components/BillBox';
import { DeliverTo } from './components/DeliverTo';
import { PayBar } from './components/PayBar';
import { PickCard } from './components/PickCard';
import { usePlaceOrder } from './usePlaceOrder';

/**
 * Each label is also the key of its card and the value compared with the choice, so labels must
 * differ.
 */
const OPTIONS = ['Cash on delivery'];

/** The last page before an order is placed: the address, the way to pay and the bill. */
export function Payment({ route }: ScreenProps<'Payment'>) {
  // The bill and the pay bar both read these `sums`, so they show the same total.
  const { sums, notice, busy, place } = usePlaceOrder(route);
  // Starts empty, so even a single option must be picked before an order can be placed.
  const [chosen, choose] = useState('');
  const { deliverTo } = route.params;

  function press() {
    if (chosen) void place();
    else showToast('Please select a payment option to continue.');
  }

  // The address card is left out if the route has none. Unlike in the cart, it gets no `onChange`.
  return (
    <Page title="Payment" busy={busy}>
      <ScrollView contentContainerStyle={styles.page}>
        {deliverTo && <DeliverTo address={deliverTo} />}
        <View role="radiogroup" aria-label="Payment options" style={styles.options}>
          <Text role="heading" style={CommonStyle.fontMedium16Grey}>
            Payment options
          </Text>
          {OPTIONS.map((option) => (
            <PickCard key={option} chosen={option === chosen} onPick={() => choose(option)}>
              <Icon source={Pictures.CODpayment} size={24} />
              <Text style={[CommonStyle.fontMedium14Grey, styles.option]}>{option}</Text>
            </PickCard>
          ))}
        </View>
        <CartBill sums={sums} />
      </ScrollView>
      <PayBar amount={sums.total_payable} notice={notice} button="Place Order" onPress={press} />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { gap: moderateScale(20), padding: moderateScale(15) },
  options: { gap: moderateScale(10) },
  option: { flex: 1 },
});
