import { Page } from '@/components/page/Page';
import { SearchHeader } from '@/components/page/SearchHeader';
import { useSearch } from '@/core/hooks/useSearch';
import type { FriendSummary } from '@/core/records/people';
import { useOwnFriends } from '@/shared/people/friendLists';
import { counted } from '@/shared/people/texts';

import { FoundFriends } from './components/FoundFriends';
import { FriendRows } from './components/FriendRows';

const rows = {
  canUnfriend: true,
  success: { unfriend: 'Unfriend Successfully.', block: 'Blocked Successfully.' },
  detailOf: ({ friends }: FriendSummary) => counted(friends, 'Mutual Friend'),
};

/** All friends of the member. The server searches only where none that was read fits. */
export function MyFriendsList() {
  const { text, search, type } = useSearch();
  const { items, hasMore, ...all } = useOwnFriends();
  const wanted = search.toUpperCase();
  const found = items?.filter(({ full_name }) => full_name.toUpperCase().includes(wanted));

  return (
    <Page
      header={
        <SearchHeader
          placeholder="Search for friends"
          autoFocus={false}
          search={text}
          onSearch={type}
        />
      }
    >
      {found?.length === 0 && hasMore ? (
        <FoundFriends {...rows} search={search} total={all.total} />
      ) : (
        <FriendRows {...rows} {...all} items={found} hasMore={hasMore && !search} />
      )}
    </Page>
  );
}
