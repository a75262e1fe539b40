/*
 * Finds members by name and offers to block them. What the member types passes through useSearch,
 * and only a search that is empty or long enough becomes `wanted`, which FoundMembers uses for its
 * paged request. After a block the search is emptied, which takes the list away again.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Page } from '@/components/page/Page';
import { SearchHeader } from '@/components/page/SearchHeader';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { ApiList } from '@/core/connection/ApiList';
import { usePagedList } from '@/core/hooks/usePagedList';
import { useSearch } from '@/core/hooks/useSearch';
import { type FriendSummary, friendSummary } from '@/core/records/people';
import { id, record, type Shape } from '@/core/records/shape';

import { BlockList } from './components/BlockList';
import { SettingsText } from './components/SettingsText';

/** In this answer, the id of a member is in `id`, not in `user_id` as in other lists. */
const foundMember: Shape<FriendSummary> = {
  // The id is read first, and an entry without a usable one is turned down before friendSummary
  // sees it. Otherwise the id is copied: an entry with id 7 is read as if it had user_id 7 as
  // well.
  read: (given) => {
    const found = record({ id }).read(given);
    return found && friendSummary.read({ ...found, user_id: found.id });
  },
};

/** Searches for members by name, to block them. */
export function BlockUser() {
  const { text, search, type, searchFor } = useSearch();
  // Set during rendering, which React allows because the condition is false once both are equal.
  // "ann" is taken over, but after deleting back to "an" the list for "ann" stays. An empty search
  // is taken over too, and removes the list.
  const [wanted, want] = useState('');
  // One or two letters match half of all members, so the last results stay instead.
  if (search !== wanted && (search === '' || search.length > 2)) want(search);

  // The hint depends on `text` and the list on `wanted`, so the hint is there from the first
  // letter, before any list.
  return (
    <Page
      header={
        <SearchHeader
          placeholder="Type a name"
          text={text}
          onType={(typed) => type(typed.replace(/\s/g, ''))}
        />
      }
    >
      {text !== '' && (
        <View style={{ paddingTop: moderateScale(16) }}>
          <SettingsText>{`The list below shows results for people whose profile includes words similar to "${text}". These people may not be your friends or followers`}</SettingsText>
        </View>
      )}
      {wanted !== '' && <FoundMembers search={wanted} onDone={() => searchFor('')} />}
    </Page>
  );
}

function FoundMembers({ search, onDone }: { search: string; onDone: () => void }) {
  const found = usePagedList({
    path: ApiList.USER_LIST,
    fields: { search },
    reads: foundMember,
    // This works only because foundMember has copied `id` into `user_id`.
    idOf: ({ user_id }) => user_id,
    quiet: false,
  });
  return (
    <BlockList
      action="block"
      textFor={(name) => `Are you sure you want to Block ${name}? `}
      {...found}
      onDone={onDone}
      endText="No more uesrs at the moment"
      onEndReachedThreshold={0.2}
    />
  );
}
