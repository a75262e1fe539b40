/*
 * Shows the stored list of own friends as FriendRows, with a menu that can also unfriend.
 */
import { TAB_BAR_SPACE } from '@/navigation/useTabBar';
import { useOwnFriends } from '@/shared/people/friendLists';
import { usePersonMenu } from '@/shared/people/PersonMenu';
import { counted } from '@/shared/people/texts';

import { FriendRows } from './FriendRows';

const menu = {
  canUnfriend: true,
  success: { unfriend: 'unfriend successfully!', block: 'blocked successfully!' },
};

/** The member's own friends. */
export function TabYourFriends() {
  const { openMenu, layer } = usePersonMenu(menu);
  // The useOwnFriends hook is called inside the markup, so FriendRows must not be put behind a
  // condition. Friends with no mutual friends get no detail text.
  return (
    <>
      <FriendRows
        {...useOwnFriends()}
        detailOf={({ friends }) => (friends > 0 ? counted(friends, 'Mutual Friend') : undefined)}
        onOptions={openMenu}
        spaceBelow={TAB_BAR_SPACE}
      />
      {layer}
    </>
  );
}
