import { storage } from '@/core/device/storage';
import { change } from '@/core/store/Store';

/** Deletes the stored data of the home screen, which may be why it can't be drawn. */
export function forgetStart() {
  void storage.remove(['postStoredData', 'profileData']).catch(() => undefined);
  change('DASHBOARD_POST_DATA_STATE_CHANGE', null);
  change('DASHBOARD_PROFILE_DATA_STATE_CHANGE', null);
}
