import { useEffect } from 'react';

import { ApiList } from '@/core/connection/ApiList';
import { ask, type Question } from '@/core/connection/request';
import { showToast } from '@/core/device/toast';
import { useLoad } from '@/core/hooks/useLoad';
import { outlastDoublePress, useTask } from '@/core/hooks/useTask';
import type { CartLine } from '@/core/records/shop';
import { change, Store } from '@/core/store/Store';

import { CART } from './data';

/** Loads the cart each time the screen is shown and after each change. */
export function useCart() {
  const { data: cart, failed, reload } = useLoad(CART, { onFocus: true });
  const { busy, run } = useTask();

  useEffect(() => {
    if (!cart) return;
    Store.dispatch(change('SET_CART_ITEM_COUNT', cart.cartlst.length));
    Store.dispatch(change('SET_ALL_COLOR_SIZE', cart.cartlst));
  }, [cart]);

  async function send(question: Question) {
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
