import { RecentSearches } from '@/components/list/RecentSearches';
import { Page } from '@/components/page/Page';
import { SearchHeader } from '@/components/page/SearchHeader';
import { useRecentSearches } from '@/core/hooks/useRecentSearches';
import { useSearch } from '@/core/hooks/useSearch';
import type { FriendSummary } from '@/core/records/people';
import { useStore } from '@/core/store/Store';

import { PeopleRows } from './components/PeopleRows';
import { useStrangers } from './lists';

/** Finds people by their names. Until a name is typed, it suggests some people. */
export function SearchFriends() {
  const { text, search, type, searchFor } = useSearch();
  const { recent, remember, forget } = useRecentSearches('recentSearches');
  const suggested = useStrangers();
  const known = useStore((state) => state.dashboardReducer.friendRequestData?.suggesion);

  const rememberPerson = ({ full_name, profile_image }: FriendSummary) =>
    remember({ title: full_name, image: profile_image });
  const rememberText = () => {
    // Stored exactly as typed, since choosing it fills the field again.
    if (text.trim()) remember({ title: text, image: '' });
  };

  return (
    <Page
      header={
        <SearchHeader
          placeholder="Search for friends"
          text={text}
          onType={type}
          onSubmit={rememberText}
        />
      }
    >
      {search ? (
        <FoundPeople search={search} onOpen={rememberPerson} />
      ) : (
        <PeopleRows
          {...suggested}
          items={suggested.items ?? known}
          onOpen={rememberPerson}
          above={
            text === '' && (
              <RecentSearches
                searches={recent}
                onSearch={({ title }) => searchFor(title)}
                onForget={forget}
              />
            )
          }
        />
      )}
    </Page>
  );
}

interface FoundPeopleProps {
  search: string;
  onOpen: (person: FriendSummary) => void;
}

/** Only the first page is shown. To find others, the member has to type more of the name. */
const FoundPeople = ({ search, onOpen }: FoundPeopleProps) => (
  <PeopleRows {...useStrangers(search)} hasMore={false} onOpen={onOpen} />
);
