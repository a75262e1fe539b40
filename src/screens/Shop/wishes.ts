/*
 * Builds the request that puts a product on the wishlist or takes it off. It sends nothing itself;
 * the caller has to submit the result.
 */
import { ApiList } from '@/core/connection/ApiList';
import type { Question } from '@/core/connection/request';
import type { Id } from '@/core/records/shape';

type Wished = Record<'product_id' | 'pp_id' | 'vendor_id', Id>;

/** Adds a product to the wishlist, or removes it. */
export const wish = ({ product_id, pp_id, vendor_id }: Wished, isWished: boolean): Question => ({
  path: ApiList.ADD_TO_WISHLIST_URL,
  fields: { request: isWished ? 1 : 0, product_id, product_price_id: pp_id, vendor_id },
  urlencoded: true,
});
