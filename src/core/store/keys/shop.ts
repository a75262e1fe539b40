import type { Id } from '../../records/shape';
import { key } from './slice';

export const storeKeys = {
  storeDashboard: key('GET_STORE_DASHBOARD', null as unknown),
  storeProductDetail: key('GET_STORE_PRODUCT_DETAILS', null as unknown),
  cartItemCount: key('SET_CART_ITEM_COUNT', 0 as Id, 'payload'),
  color_Size: key('SET_ALL_COLOR_SIZE', [] as unknown[], 'payload'),
  allProducts: key('SET_ALL_PRODUCTS', null as unknown, 'payload'),
};
