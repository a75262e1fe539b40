/*
 * Declares the shop's store values. The field argument matters to whoever dispatches: a value sent
 * in the wrong field is stored as undefined.
 */
import type { CartLine, StoreDashboard } from '../../records/shop';
import { key } from './slice';

/**
 * The last three rows read `payload`, the first two `playload`.
 */
export const storeKeys = {
  storeDashboard: key('GET_STORE_DASHBOARD', null as StoreDashboard | null),
  storeProductDetail: key('GET_STORE_PRODUCT_DETAILS', null as unknown),
  cartItemCount: key('SET_CART_ITEM_COUNT', 0, 'payload'),
  color_Size: key('SET_ALL_COLOR_SIZE', [] as CartLine[], 'payload'),
  allProducts: key('SET_ALL_PRODUCTS', null as unknown, 'payload'),
};
