import { ApiList } from '@/core/connection/ApiList';
import type { Question } from '@/core/connection/request';
import { type CheckoutSums, checkoutSums } from '@/core/records/shop';

/** Asks whether the cart can be ordered as it is, and what it costs now. */
export const CHECKOUT: Question<CheckoutSums> = {
  path: ApiList.PAYMENT_CHECKOUT_URL,
  fields: { request_type: 'cart' },
  reads: checkoutSums,
  plain: true,
  quiet: false,
};
