import { setSingleUserPostsData } from '@/core/data/DashboardActions';
import { getUserProfilePostData } from '@/core/data/GlobalActions';
import type { Count } from '@/core/data/records';
import { Store } from '@/core/store/Store';
import { showToast } from '@/core/toast';

import { open } from './open';

/** Opens the member's own profile, with their newest posts on the way. */
export function openOwnProfile() {
  const { loginAccessToken } = Store.getState().dashboardReducer;
  void Store.dispatch(getUserProfilePostData(loginAccessToken, 1));
  open('ProfileMain');
}

/** Opens a member's profile, the own one or another's. Guests have none. */
export function openProfile(userId: Count | undefined) {
  if (!Number(userId)) return showToast('This is guest post');
  const { loginAccessToken, profileData } = Store.getState().dashboardReducer;
  if (String(userId) === String(profileData?.data?.profile.id)) return openOwnProfile();
  void Store.dispatch(setSingleUserPostsData(userId!, loginAccessToken));
  open('FriendsProfileMain', { user_id: userId! });
}
