import { TAB_BAR_SPACE } from '@/navigation/useTabBar';

import { useOwnFriends } from '../lists';
import { counted } from '../texts';
import { FriendRows } from './FriendRows';

/** The member's own friends. */
export const TabYourFriends = () => (
  <FriendRows
    {...useOwnFriends()}
    canUnfriend
    success={{ unfriend: 'unfriend successfully!', block: 'blocked successfully!' }}
    detailOf={({ friends }) => (friends > 0 ? counted(friends, 'Mutual Friend') : undefined)}
    spaceBelow={TAB_BAR_SPACE}
  />
);
