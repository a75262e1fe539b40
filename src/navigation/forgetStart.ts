import { storage } from '@/core/device/storage';
import { change, Store } from '@/core/store/Store';

/** What was kept for the first screen may be what can't be drawn: the next try loads it anew. */
export function forgetStart() {
  void storage.remove(['postStoredData', 'profileData']).catch(() => undefined);
  Store.dispatch(change('DASHBOARD_POST_DATA_STATE_CHANGE', null));
  Store.dispatch(change('DASHBOARD_PROFILE_DATA_STATE_CHANGE', null));
}
