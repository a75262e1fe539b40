import { useRef, useState } from 'react';

import { ApiList } from '@/core/connection/ApiList';
import { ask } from '@/core/connection/request';
import { showToast } from '@/core/device/toast';
import { useTask } from '@/core/hooks/useTask';
import { type Id, isSame } from '@/core/records/shape';
import type { CartLine } from '@/core/records/shop';
import { change, Store } from '@/core/store/Store';
import { replaceScreen } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { ALL_ORDERS, CART, CHECKOUT } from './data';
import { orderForm } from './orderForm';

const notices = {
  missing: 'Your order was not placed. Please try again.',
  unknown: 'We don’t know yet whether your order is placed. Press "Place Order" to find out.',
};

/**
 * Finds out whether an order was placed although no answer came. If it was, its items have moved from the
 * cart to an order.
 */
async function findOrder(lines: CartLine[]): Promise<'placed' | keyof typeof notices> {
  const areAmong = (others: Pick<CartLine, 'cart_id'>[]) =>
    others.some(({ cart_id }) => lines.some((line) => isSame(line.cart_id, cart_id)));
  const cart = await ask({ ...CART, quiet: true });
  if (cart.kind === 'done' && areAmong(cart.data.cartlst)) return 'missing';
  const orders = await ask({ ...ALL_ORDERS, quiet: true });
  if (orders.kind !== 'done') return 'unknown';
  return areAmong(orders.data.orders_data.flatMap(({ details }) => details)) ? 'placed' : 'missing';
}

const isSameAmount = (one: Id, other: Id) => isSame(one, other) || Number(one) === Number(other);

/**
 * Orders everything in the cart. The order is never placed twice, and only at the total that the member has
 * seen.
 */
export function usePlaceOrder(route: ScreenProps<'Payment'>['route']) {
  const { selectedAddressId, paymentDetails } = route.params;
  const { busy, run } = useTask();
  const [sums, setSums] = useState(paymentDetails);
  const [notice, setNotice] = useState('');
  /** The items of an order that got no answer. The server may have received it, or may still receive it. */
  const inDoubt = useRef<CartLine[]>(null);

  function showPlaced() {
    Store.dispatch(change('SET_CART_ITEM_COUNT', 0));
    replaceScreen(route, 'OrderSuccess');
  }

  /** Looks for an order that got no answer, and shows the result. Resolves with true if it wasn't placed. */
  async function settleDoubt(lines: CartLine[]) {
    const found = await findOrder(lines);
    if (found === 'placed') showPlaced();
    else setNotice(notices[found]);
    return found === 'missing';
  }

  const place = () =>
    run(async () => {
      if (inDoubt.current && !(await settleDoubt(inDoubt.current))) return;
      setNotice('');
      const checkout = await ask(CHECKOUT);
      if (checkout.kind !== 'done') return;
      const total = checkout.data.total_payable;
      setSums(checkout.data);
      if (!isSameAmount(total, sums.total_payable)) {
        setNotice(`The total is Rs. ${total} now. Press "Place Order" if that is fine.`);
        return;
      }
      // `findOrder` needs the current items. Another device may have changed the cart since it was shown.
      const cart = await ask(CART);
      if (cart.kind !== 'done') return;
      const fields = orderForm(selectedAddressId, total);
      const answer = await ask({ path: ApiList.PLACE_ORDER_URL, fields, plain: true, quiet: true });
      inDoubt.current = answer.kind === 'noAnswer' ? cart.data.cartlst : null;
      if (inDoubt.current) await settleDoubt(inDoubt.current);
      if (answer.kind === 'done' || answer.kind === 'refused') showToast(answer.reply.message);
      if (answer.kind === 'done') showPlaced();
    });

  return { sums, notice, busy, place };
}
