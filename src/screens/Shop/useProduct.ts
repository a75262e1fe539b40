/*
 * Keeps a product's details loaded and offers two changes to them: adding a variant to the cart
 * and turning the wish on or off. Both send their request first. Once the server accepts, `show`
 * puts the result into the loaded data at once and then loads the product again, so the screen
 * doesn't wait for that second answer.
 */
import { ApiList } from '@/core/connection/ApiList';
import { ask } from '@/core/connection/request';
import { showToast } from '@/core/device/toast';
import { useLoad } from '@/core/hooks/useLoad';
import { useSubmit } from '@/core/hooks/useSubmit';
import { useTask } from '@/core/hooks/useTask';
import { record } from '@/core/records/shape';
import { type StoreProductDetail, storeProductDetail } from '@/core/records/shop';
import type { RouteParams } from '@/navigation/params';

import { type Choice, variantOf } from './variants';
import { wish } from './wishes';

const answer = record({ product_detail: storeProductDetail });

/** Loads a product each time its screen is shown, and changes the cart and the wishlist. */
export function useProduct({ productId, productPriceId }: RouteParams['ProductDetail']) {
  const { data, failed, reload, fresh, changeData } = useLoad(
    {
      path: ApiList.SINGLE_PRODUCT_DETAILS_URL,
      fields: { product_id: productId, pp_id: productPriceId },
      reads: answer,
      whole: true,
      urlencoded: true,
    },
    { onFocus: true },
  );
  const cart = useTask();
  const wishlist = useSubmit();

  /** Shows a change that the server has accepted, and then loads the product again. */
  const show = (change: (product: Product) => Partial<Product>) => {
    // Copies each level down to `productdels` and replaces only the fields that `change` returns.
    // The sizes and the rest of the detail stay as they are.
    changeData(({ product_detail: detail }) => {
      const productdels = { ...detail.productdels, ...change(detail.productdels) };
      return { product_detail: { ...detail, productdels } };
    });
    void reload();
  };

  const addToCart = ({ id, pp_id, vendor_id }: Product, choice: Choice) =>
    cart.run(async (isWanted) => {
      // The check below needs the present state of the cart, since the variant may have been added
      // elsewhere after the screen was loaded. If the product can't be loaded, nothing is added.
      const loaded = await fresh();
      if (!loaded) return;
      // Adding it again would set its quantity back to 1.
      if (variantOf(loaded.product_detail, choice).isInCart) {
        return showToast('This is in your cart already.');
      }
      const { size, color } = choice;
      const line = { id, pp_id, vendor_id, selectedQuantity: '1', color, size };
      const { kind } = await ask({
        path: ApiList.ADD_TO_CART_URL,
        fields: { request: JSON.stringify([line]) },
        urlencoded: true,
        isWanted,
      });
      if (kind === 'done') {
        // `variantOf` pairs these two lists by position, so both must grow together. After M in
        // Red, adding L in Blue gives [M, L] and [Red, Blue], and position 1 is the new variant.
        show((now) => ({
          selected_p_size: [...now.selected_p_size, size],
          selected_p_color: [...now.selected_p_color, color],
        }));
      }
      // The product may be in the cart even though no answer came.
      if (kind === 'noAnswer') void reload();
    });

  const turnWish = async ({ id, pp_id, vendor_id, wishlist_status }: Product) => {
    // The state to reach, not the present one: '1' leads to a removal, and any other status to an
    // addition.
    const isWished = wishlist_status !== '1';
    const given = await wishlist.submit(wish({ product_id: id, pp_id, vendor_id }, isWished));
    if (given.kind !== 'done') return;
    showToast(given.reply.message);
    show(() => ({ wishlist_status: isWished ? '1' : '0' }));
  };

  return {
    detail: data?.product_detail,
    failed,
    reload,
    adding: cart.busy,
    addToCart,
    wishing: wishlist.busy !== false,
    turnWish,
  };
}

type Product = StoreProductDetail['productdels'];
