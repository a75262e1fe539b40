/*
 * Fills FriendsPage with rows for the member's own friends; the page hands over either the full
 * list or the found friends, and areFound tells which.
 */
import type { FriendSummary } from '@/core/records/people';
import { FriendsPage } from '@/shared/people/FriendsPage';
import { usePersonMenu } from '@/shared/people/PersonMenu';
import { counted } from '@/shared/people/texts';

import { FriendRows } from './components/FriendRows';

const menu = {
  canUnfriend: true,
  success: { unfriend: 'Unfriend Successfully.', block: 'Blocked Successfully.' },
};
const detailOf = ({ friends }: FriendSummary) => counted(friends, 'Mutual Friend');

/** All friends of the member. */
export function MyFriendsList() {
  const { openMenu, layer } = usePersonMenu(menu);
  // Found friends are counted from the items loaded so far, so 3 matches give a total of 3, and
  // undefined before they arrive.
  return (
    <>
      <FriendsPage placeholder="Search for friends">
        {(friends, areFound) => (
          <FriendRows
            {...friends}
            total={areFound ? friends.items?.length : friends.total}
            detailOf={detailOf}
            onOptions={openMenu}
          />
        )}
      </FriendsPage>
      {layer}
    </>
  );
}
