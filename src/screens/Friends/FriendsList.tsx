/*
 * Shows another member's friends and swaps between two lists by search text: without a search the
 * full list from useFriendsOf, with one a FoundFriends that queries the same owner. Both get the
 * same detail text and menu handler, and the menu's layer is drawn once beside them.
 */
import { Page } from '@/components/page/Page';
import { SearchHeader } from '@/components/page/SearchHeader';
import { useSearch } from '@/core/hooks/useSearch';
import type { ScreenProps } from '@/navigation/routes';
import { useFriendsOf } from '@/shared/people/friendLists';
import { usePersonMenu } from '@/shared/people/PersonMenu';
import { friendsSince } from '@/shared/people/texts';

import { FoundFriends } from './components/FoundFriends';
import { FriendRows } from './components/FriendRows';
import { useExpectedFriends } from './lists';

const menu = { success: { block: 'Blocked Successfully.' } };

/** The friends of another member. */
export function FriendsList({ route }: ScreenProps<'FriendsList'>) {
  const { user_id } = route.params;
  const { text, search, type } = useSearch();
  const all = useFriendsOf(user_id);
  // Stands in for the total until the list has items. With 12 friends in a loaded profile the list
  // gets 12 at first, then all.total; without that profile it gets 0.
  const expected = useExpectedFriends(user_id);
  const { openMenu, layer } = usePersonMenu(menu);
  const rows = { detailOf: friendsSince, onOptions: openMenu };

  return (
    <Page
      header={
        <SearchHeader
          placeholder="Search for friends"
          autoFocus={false}
          text={text}
          onType={type}
        />
      }
    >
      {search ? (
        <FoundFriends {...rows} owner={user_id} search={search} />
      ) : (
        <FriendRows {...rows} {...all} total={all.items ? all.total : expected} />
      )}
      {layer}
    </Page>
  );
}
