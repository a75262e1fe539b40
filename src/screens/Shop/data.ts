import { ApiList } from '@/core/connection/ApiList';
import type { Question } from '@/core/connection/request';
import { storedValue } from '@/core/data/stored';
import {
  type AllOrders,
  allOrders,
  type CartSummary,
  cartSummary,
  type CheckoutSums,
  checkoutSums,
  storeDashboard,
} from '@/core/records/shop';

/** Loads the shop's front page. */
export const getStoreDashboard = storedValue({
  path: ApiList.GET_STORE_DASHBOARD,
  urlencoded: true,
  reads: storeDashboard,
  // The answer contains the sections beside `data`, not in it.
  whole: true,
  into: 'GET_STORE_DASHBOARD',
});

export const CART: Question<CartSummary> = {
  path: ApiList.VIEW_CART_URL,
  reads: cartSummary,
  mayBeNone: true,
  urlencoded: true,
};

/** Asks whether the cart can be ordered as it is, and what it costs now. */
export const CHECKOUT: Question<CheckoutSums> = {
  path: ApiList.PAYMENT_CHECKOUT_URL,
  fields: { request_type: 'cart' },
  reads: checkoutSums,
  urlencoded: true,
};

/** All orders of the member. The server answers 404 if there are none. */
export const ALL_ORDERS: Question<AllOrders> = {
  path: ApiList.ALL_ORDERS_URL,
  reads: allOrders,
  whole: true,
  urlencoded: true,
  mayBeNone: true,
};
