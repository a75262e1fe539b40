import { TAB_BAR_SPACE } from '@/navigation/useTabBar';
import { useOwnFriends } from '@/shared/people/friendLists';
import { counted } from '@/shared/people/texts';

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
