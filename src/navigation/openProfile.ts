import { showToast } from '@/core/device/toast';
import { isSame } from '@/core/records/shape';
import { current } from '@/core/store/Store';

import { open, openAbove, push } from './open';
import type { ParamsOf } from './routes';

export const openOwnProfile = () => open('ProfileMain');

/**
 * Opens the profile of a member, for a shared link with `openAbove`. Guests have none: for the author of a
 * guest's post, a toast says so.
 */
export function openProfile(
  { user_id, full_name, profile_image }: ParamsOf<'FriendsProfileMain'>,
  isLink = false,
) {
  if (!Number(user_id)) return showToast('This is guest post');
  const own = current('DASHBOARD_PROFILE_DATA_STATE_CHANGE')?.data.profile;
  if (isSame(user_id, own?.id)) return isLink ? openAbove('ProfileMain') : openOwnProfile();
  const show = isLink ? openAbove : push;
  show('FriendsProfileMain', { user_id, full_name, profile_image });
}
