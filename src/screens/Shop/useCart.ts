import { useEffect } from 'react';

import { ApiList } from '@/core/connection/ApiList';
import { ask, type Question } from '@/core/connection/request';
import { showToast } from '@/core/device/toast';
import { useLoad } from '@/core/hooks/useLoad';
import { outlastDoublePress, useTask } from '@/core/hooks/useTask';
import { isSame } from '@/core/records/shape';
import type { CartLine } from '@/core/records/shop';
import { change, Store } from '@/core/store/Store';

import { CART } from './data';

/** Loads the cart each time the screen is shown and after each change. */
export function useCart() {
  const { data: cart, failed, reload, fresh } = useLoad(CART, { onFocus: true });
  const { busy, run } = useTask();

  useEffect(() => {
    if (!cart) return;
    Store.dispatch(change('SET_CART_ITEM_COUNT', cart.cartlst.length));
    Store.dispatch(change('SET_ALL_COLOR_SIZE', cart.cartlst));
  }, [cart]);

  /** Whether the member has seen the line as it is now. */
  async function isAsShown({ cart_id, qty }: CartLine) {
    const now = await fresh();
    const isSameLine = now?.cartlst.some(
      (line) => isSame(line.cart_id, cart_id) && line.qty === qty,
    );
    if (now && !isSameLine) showToast('Your cart has changed. Please look at it again.');
    return isSameLine;
  }

  async function send(line: CartLine, question: Question) {
    if (!(await isAsShown(line))) return;
    const answer = await ask({ ...question, plain: true, quiet: false });
    if (answer.kind === 'done') showToast(answer.reply.message);
    // The cart is loaded again even after a failure, because the next press changes the quantities that are
    // shown.
    if (answer.kind !== 'loginOver') await reload();
  }

  return {
    cart,
    failed,
    reload,
    busy,
    run,
    setQuantity: (line: CartLine, selectedQuantity: number) => {
      const { product_id: id, pp_id, vendor_id, color, size } = line;
      const request = JSON.stringify([{ id, pp_id, vendor_id, selectedQuantity, color, size }]);
      return run(() => send(line, { path: ApiList.ADD_TO_CART_URL, fields: { request } }));
    },
    remove: (line: CartLine) => {
      const fields = { cart_id: line.cart_id };
      const removal = () => send(line, { path: ApiList.DELETE_FROM_CART_URL, fields });
      return run(() => outlastDoublePress(removal()));
    },
  };
}
