/*
 * Starts loading the posts of the profile and opens its screen without waiting for the reply.
 */
import { setSingleUserPostsData } from '@/core/data/DashboardActions';
import { getUserProfilePostData } from '@/core/data/GlobalActions';
import type { Count } from '@/core/data/records';
import { Store } from '@/core/store/Store';
import { showToast } from '@/core/toast';
import { open } from '@/navigation/open';

/** Opens a member's profile, the own one or another's. Guests have none. */
export function openProfile(userId: Count | undefined) {
  // Undefined becomes NaN and "0" becomes 0, so both end here with a toast.
  if (!Number(userId)) return showToast('This is guest post');
  const { loginAccessToken, profileData } = Store.getState().dashboardReducer;
  // Compared as strings, so that 12 and "12" are the same member.
  if (String(userId) === String(profileData?.data?.profile.id)) {
    void Store.dispatch(getUserProfilePostData(loginAccessToken, 1));
    open('ProfileMain');
  } else {
    void Store.dispatch(setSingleUserPostsData(userId!, loginAccessToken));
    open('FriendsProfileMain', { user_id: userId! });
  }
}
