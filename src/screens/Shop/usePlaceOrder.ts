import { useRef, useState } from 'react';

import { ApiList } from '@/core/connection/ApiList';
import { type Answer, ask } from '@/core/connection/request';
import { showToast } from '@/core/device/toast';
import { useTask } from '@/core/hooks/useTask';
import { type Id, isAmong, isSame } from '@/core/records/shape';
import { change } from '@/core/store/Store';
import { replaceScreen } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { ALL_ORDERS, CART, CHECKOUT } from './data';
import { orderForm } from './orderForm';

const UNSEEN = 'We can’t see your order yet. "Place Order" looks again before it orders.';

/** Whether these items, by their ids in the cart, are in an order; null if that can't be found out. */
async function areOrdered(items: Id[]): Promise<boolean | null> {
  const answer = await ask(ALL_ORDERS);
  if (answer.kind !== 'done') return null;
  const ordered = answer.data.orders_data.flatMap(({ details }) => details);
  return ordered.some(({ cart_id }) => isAmong(items, cart_id));
}

const isSameAmount = (one: Id, other: Id) => isSame(one, other) || Number(one) === Number(other);

/**
 * Orders everything in the cart. The order is never placed twice, and only at the total that the member has
 * seen.
 */
export function usePlaceOrder(route: ScreenProps<'Payment'>['route']) {
  const { selectedAddressId, paymentDetails, items: shown = [] } = route.params;
  const { busy, run } = useTask();
  const [sums, setSums] = useState(paymentDetails);
  const [notice, setNotice] = useState('');
  const items = useRef(shown);
  /** True once an order got no answer: the server may have placed it, or may still do so. */
  const inDoubt = useRef(false);

  function showPlaced() {
    change('SET_CART_ITEM_COUNT', 0);
    replaceScreen(route, 'OrderSuccess');
  }

  /** Returns the last answer, or null if the member has to agree to a new total first. */
  async function order(): Promise<Answer | null> {
    const checkout = await ask({ ...CHECKOUT, quiet: 'refusals' });
    if (checkout.kind !== 'done') return checkout;
    const total = checkout.data.total_payable;
    setSums(checkout.data);
    if (!isSameAmount(total, sums.total_payable)) {
      setNotice(`The total is Rs. ${total} now. Press "Place Order" if that is fine.`);
      return null;
    }
    // Another device may have changed the cart since it was shown.
    const cart = await ask({ ...CART, quiet: 'refusals' });
    if (cart.kind !== 'done') return cart;
    const { cartlst } = cart.data;
    if (cartlst.length > 0) items.current = cartlst.map(({ cart_id }) => cart_id);

    const fields = orderForm(selectedAddressId, total);
    const answer = await ask({
      path: ApiList.PLACE_ORDER_URL,
      fields,
      urlencoded: true,
      quiet: true,
    });
    if (answer.kind === 'noAnswer') inDoubt.current = true;
    return answer;
  }

  const place = () =>
    run(async () => {
      const isThere = inDoubt.current && (await areOrdered(items.current));
      if (isThere) return showPlaced();
      if (isThere === null) return;
      setNotice('');

      const answer = await order();
      if (answer?.kind === 'done') {
        showToast(answer.reply.message);
        return showPlaced();
      }
      const isRefused = answer?.kind === 'refused';
      const isLost = answer?.kind === 'noAnswer' && inDoubt.current;
      if (!isRefused && !isLost) return;
      // The server also refuses an empty cart, which is empty if the order exists already.
      if (await areOrdered(items.current)) return showPlaced();
      if (isRefused) showToast(answer.reply.message);
      if (inDoubt.current) setNotice(UNSEEN);
    });

  return { sums, notice, busy, place };
}
