/*
 * Collects a reason and optional remarks for one order item, sends them, and on success gives way
 * to the result screen. The order and the item arrive complete as route parameters from the
 * order's details, so nothing is loaded here, and the reasons on offer are those in the order
 * itself. `cancel` checks the reason first, then the remarks, and sends nothing until both pass.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { TextInputComp } from '@/components/form/TextInputComp';
import { useFaults } from '@/components/form/useFaults';
import { FormPage } from '@/components/keyboard/FormPage';
import { Page } from '@/components/page/Page';
import { ButtonComp } from '@/components/press/ButtonComp';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { ApiList } from '@/core/connection/ApiList';
import { showToast } from '@/core/device/toast';
import { useSubmit } from '@/core/hooks/useSubmit';
import { lengthFault } from '@/core/text/formRules';
import { replaceScreen } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { BottomBar } from './components/BottomBar';
import { ItemSummary } from './components/ItemSummary';
import { OrderFacts } from './components/OrderFacts';
import { PickCard } from './components/PickCard';
import { BOOKED, dayIn, LONG_DAY, PROCESSING, statusOf } from './orders';
import { shopPicture } from './products';

/**
 * Used both as the limit of the input and in the check before sending, so the two can't drift
 * apart.
 */
const LONGEST_REMARKS = 250;

/** Cancels one item of an order, for one of the reasons that the shop knows. */
export function CancelOrder({ route }: ScreenProps<'CancelOrder'>) {
  // The request uses the two ids from the route, not those in `order` or `line`, which the server
  // may have left out.
  const { order_id, cart_id, productAllData: order, productInfo: line } = route.params;
  // An empty string means that no reason is picked yet. Otherwise this holds the text of the
  // reason, which is also what the server receives.
  const [reason, choose] = useState('');
  const [remarks, setRemarks] = useState('');
  const faults = useFaults({ remarks: lengthFault(remarks, LONGEST_REMARKS) });
  const { busy, submit } = useSubmit();
  // The status label is shown for these two states alone. In any other state the text after "Order
  // Status:" stays empty.
  const isUnderway = [BOOKED, PROCESSING].includes(line.order_status);

  async function cancel() {
    // The reason has no field that could show a fault, so a toast asks for it.
    if (!reason) return showToast('Please select a reason to cancel your order.');
    if (faults.found()) return;
    const answer = await submit({
      path: ApiList.CANCEL_ORDER_URL,
      fields: { order_id, cart_id, cancel_reason: reason, cancel_remarks: remarks },
      urlencoded: true,
    });
    // Replacing this screen keeps the member from going back to a form for an item that is already
    // cancelled. The type `cancel` picks the matching picture and texts in `OrderSuccess`. After
    // any other answer the form stays as it was, so the member can try again.
    if (answer.kind === 'done') replaceScreen(route, 'OrderSuccess', { type: 'cancel' });
  }

  // The amount in the facts is the payable total of the order, while the count is the quantity of
  // this item: 500 and 2 give "Rs. 500 (2 items)", and a quantity of 1 gives "(1 item)". The
  // reasons are keyed by index, so a repeated text causes no clash of keys, but cards are marked
  // by comparing texts, so equal ones would be marked together.
  return (
    <Page title="Cancel Order" busy={busy}>
      <FormPage contentContainerStyle={styles.page}>
        <View style={styles.head}>
          <Text style={CommonStyle.fontMedium16Grey}>{`Order ID  #${order_id}`}</Text>
          <Text style={CommonStyle.fontRegular14}>
            {'Order Status:  '}
            {isUnderway && <Text style={styles.good}>{statusOf(line).label}</Text>}
          </Text>
        </View>
        <View style={styles.card}>
          <ItemSummary
            large
            picture={shopPicture(line.image_1)}
            name={line.product_name}
            description={line.description}
            size={line.size}
          >
            <Text style={styles.good}>Delivery By: {dayIn(line.delivery_date, LONG_DAY)}</Text>
          </ItemSummary>
          <OrderFacts
            id={order_id}
            date={order.order_date}
            total={`Rs. ${order.total_payable} (${line.cart_qty} ${line.cart_qty > 1 ? 'items' : 'item'})`}
          />
        </View>
        <Text role="heading" style={CommonStyle.fontMedium16Grey}>
          Why you want to cancel this order?
        </Text>
        <View role="radiogroup" aria-label="Reason" style={styles.reasons}>
          {order.cancel_reason.map((text, index) => (
            <PickCard key={index} chosen={text === reason} onPick={() => choose(text)}>
              <Text style={[CommonStyle.fontRegular14, styles.reason]}>{text}</Text>
            </PickCard>
          ))}
        </View>
        <TextInputComp
          {...faults.of('remarks')}
          multiLine
          label="Remarks (Optional)"
          placeholder="Remarks"
          maxLength={LONGEST_REMARKS}
          returnKeyType="done"
          value={remarks}
          onChangeTxt={setRemarks}
          textInputStyle={styles.remarks}
        />
      </FormPage>
      <BottomBar>
        <ButtonComp title="Cancel Order" onPress={() => void cancel()} />
      </BottomBar>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { gap: moderateScale(16), padding: moderateScale(15) },
  head: { gap: moderateScale(4) },
  good: { ...CommonStyle.fontMedium13, color: Colors.GREEN_TEXT },
  card: {
    gap: moderateScale(14),
    padding: moderateScale(12),
    borderWidth: 1,
    borderColor: Colors.LineGreyColor,
    borderRadius: moderateScale(12),
  },
  reasons: { gap: moderateScale(10) },
  reason: { flex: 1 },
  remarks: { minHeight: 90 },
});
