import { useEffect } from 'react';

import { ApiList } from '@/core/connection/ApiList';
import { ask, type Question } from '@/core/connection/request';
import { showToast } from '@/core/device/toast';
import { useLoad } from '@/core/hooks/useLoad';
import { outlastDoublePress, useTask } from '@/core/hooks/useTask';
import type { CartLine, CartSummary } from '@/core/records/shop';
import { change } from '@/core/store/Store';

import { CART } from './data';

const contentOf = ({ cartlst }: CartSummary) =>
  cartlst.map(({ cart_id, qty }) => `${qty} of ${cart_id}`).join();

/** Loads the cart each time the screen is shown and after each change. */
export function useCart() {
  const { data: cart, failed, reload, fresh } = useLoad(CART, { onFocus: true });
  const { busy, run } = useTask();

  useEffect(() => {
    if (!cart) return;
    change('SET_CART_ITEM_COUNT', cart.cartlst.length);
    change('SET_ALL_COLOR_SIZE', cart.cartlst);
  }, [cart]);

  /** Whether the member sees the cart as it is now, and not as it was before another device changed it. */
  async function isAsShown() {
    const now = await fresh();
    if (!now || !cart) return false;
    const isSameCart = contentOf(now) === contentOf(cart);
    if (!isSameCart) showToast('Your cart has changed. Please look at it again.');
    return isSameCart;
  }

  async function send(question: Question) {
    if (!(await isAsShown())) return;
    const answer = await ask({ ...question, urlencoded: true });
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
    isAsShown,
    setQuantity: ({ product_id: id, pp_id, vendor_id, color, size }: CartLine, count: number) =>
      run(() =>
        send({
          path: ApiList.ADD_TO_CART_URL,
          fields: {
            request: JSON.stringify([
              { id, pp_id, vendor_id, selectedQuantity: count, color, size },
            ]),
          },
        }),
      ),
    remove: ({ cart_id }: CartLine) =>
      run(() =>
        outlastDoublePress(send({ path: ApiList.DELETE_FROM_CART_URL, fields: { cart_id } })),
      ),
  };
}
