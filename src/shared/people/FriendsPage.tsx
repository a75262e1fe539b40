import type { ComponentProps, ReactNode } from 'react';

import { Page } from '@/components/page/Page';
import { SearchHeader } from '@/components/page/SearchHeader';
import { followedBy } from '@/core/data/paging';
import { useSearch } from '@/core/hooks/useSearch';
import type { FriendSummary } from '@/core/records/people';
import { contains } from '@/core/text/AppUtils';

import type { FriendList } from './FriendList';
import { useFriendsOf, useOwnFriends } from './friendLists';

type Friends = Omit<ComponentProps<typeof FriendList>, 'renderItem'>;

interface FriendsPageProps {
  placeholder: string;
  busy?: boolean;
  /** Draws all friends, or those who were found. `total` always counts all. */
  children: (friends: Friends, areFound: boolean) => ReactNode;
}

/** A page with the member's own friends and a search. */
export function FriendsPage({ placeholder, busy, children }: FriendsPageProps) {
  const { text, search, type } = useSearch();
  const { items, ...friends } = useOwnFriends();
  const wanted = text.trim();
  const known = items?.filter(({ full_name }) => contains(full_name, wanted));
  /** Friends who haven't been loaded yet may match too. */
  const mayBeMore = wanted !== '' && friends.hasMore;

  return (
    <Page
      busy={busy}
      header={
        <SearchHeader placeholder={placeholder} autoFocus={false} text={text} onType={type} />
      }
    >
      {mayBeMore && known && wanted === search ? (
        <WiderSearch known={known} search={search}>
          {(found) => children({ ...found, total: friends.total }, true)}
        </WiderSearch>
      ) : (
        // While the member is typing, the loaded friends who match are shown, with a sign that more may
        // follow.
        children(
          {
            ...friends,
            items: mayBeMore && known?.length === 0 ? null : known,
            growing: friends.growing || mayBeMore,
          },
          wanted !== '',
        )
      )}
    </Page>
  );
}

const idOf = ({ user_id }: FriendSummary) => user_id;

interface WiderSearchProps {
  known: FriendSummary[];
  search: string;
  children: (found: Friends) => ReactNode;
}

/** The loaded friends who match a search, followed by those whom the server finds. */
function WiderSearch({ known, search, children }: WiderSearchProps) {
  const { items, ...pages } = useFriendsOf(undefined, search);
  const found = followedBy(known, items ?? [], idOf);
  if (items) return children({ ...pages, items: found });
  return children({
    ...pages,
    items: found.length > 0 ? found : null,
    // Below the known friends, the list shows that more are being loaded, or that this failed.
    hasMore: true,
    growing: !pages.failed,
    loadMore: pages.refresh,
  });
}
