import { ApiList } from '@/core/connection/ApiList';
import { storedValue } from '@/core/data/stored';
import { storeDashboard } from '@/core/records/shop';

/** Reads the shop's front page. */
export const getStoreDashboard = storedValue({
  path: ApiList.GET_STORE_DASHBOARD,
  reads: storeDashboard,
  // Its sections lie beside the `data` of other replies.
  whole: true,
  into: 'GET_STORE_DASHBOARD',
});
