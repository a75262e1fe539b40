import { ownPosts } from '@/core/data/posts';
import type { Id } from '@/core/records/shape';
import { Store } from '@/core/store/Store';
import { showToast } from '@/core/toast';

import { open } from './open';

/** Opens the member's own profile, with their newest posts on the way. */
export function openOwnProfile() {
  void ownPosts.renew();
  open('ProfileMain');
}

/** Opens a member's profile, the own one or another's. Guests have none. */
export function openProfile(userId: Id | undefined) {
  if (!Number(userId)) return showToast('This is guest post');
  const { profileData } = Store.getState().dashboardReducer;
  if (String(userId) === String(profileData?.data?.profile.id)) return openOwnProfile();
  open('FriendsProfileMain', { user_id: userId! });
}
