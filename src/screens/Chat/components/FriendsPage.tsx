import type { ComponentProps } from 'react';

import { Page } from '@/components/page/Page';
import { SearchHeader } from '@/components/page/SearchHeader';
import { followedBy } from '@/core/data/paging';
import { useSearch } from '@/core/hooks/useSearch';
import type { FriendSummary } from '@/core/records/people';
import { FriendList } from '@/shared/people/FriendList';
import { useFriendsOf, useOwnFriends } from '@/shared/people/friendLists';

type Rows = Pick<
  ComponentProps<typeof FriendList>,
  'renderItem' | 'emptyText' | 'emptyPicture' | 'total'
>;

interface FriendsPageProps extends Omit<Rows, 'total'> {
  placeholder: string;
  /** Says above them how many friends there are. */
  counts?: boolean;
  busy?: boolean;
}

/** The member's own friends, to do something with one of them. */
export function FriendsPage({ placeholder, counts = false, busy, ...rows }: FriendsPageProps) {
  const { text, search, type } = useSearch();
  const { items, total, ...pages } = useOwnFriends();
  const wanted = text.trim().toLowerCase();
  const known = items?.filter(({ full_name }) => full_name.toLowerCase().includes(wanted));
  const shown = { ...rows, total: counts ? total : 0 };
  /** Somebody further down may fit too. */
  const isPart = wanted !== '' && pages.hasMore;

  return (
    <Page
      busy={busy}
      header={
        <SearchHeader placeholder={placeholder} autoFocus={false} search={text} onSearch={type} />
      }
    >
      {isPart && known && text.trim() === search ? (
        <FoundFriends {...shown} known={known} search={search} />
      ) : (
        <FriendList
          {...shown}
          {...pages}
          items={isPart && known?.length === 0 ? null : known}
          hasMore={pages.hasMore && !isPart}
        />
      )}
    </Page>
  );
}

const idOf = ({ user_id }: FriendSummary) => user_id;

/** Those friends who are known to fit a search, and then those whom the server finds. */
function FoundFriends({
  known,
  search,
  ...rows
}: Rows & { known: FriendSummary[]; search: string }) {
  const { items, ...pages } = useFriendsOf(undefined, search);
  const found = followedBy(known, items ?? [], idOf);
  return <FriendList {...pages} {...rows} items={items || found.length > 0 ? found : null} />;
}
