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

/** Of those who are found, `id` is what other lists call `user_id`. */
const foundMember: Shape<FriendSummary> = {
  read: (given) => {
    const found = record({ id }).read(given);
    return found && friendSummary.read({ ...found, user_id: found.id });
  },
};

/** Finds members by their names, to block one of them. */
export function BlockUser() {
  const { text, search, type, searchFor } = useSearch();
  const [wanted, want] = useState('');
  // One or two letters fit half of all members.
  if (search !== wanted && (search === '' || search.length > 2)) want(search);

  return (
    <Page
      header={
        <SearchHeader
          placeholder="Type a name"
          search={text}
          onSearch={(typed) => type(typed.replace(/\s/g, ''))}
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

const FoundMembers = ({ search, onDone }: { search: string; onDone: () => void }) => (
  <BlockList
    deed="block"
    textFor={(name) => `Are you sure you want to Block ${name}? `}
    {...usePagedList({
      path: ApiList.USER_LIST,
      fields: { search },
      reads: foundMember,
      idOf: ({ user_id }) => user_id,
      plain: false,
    })}
    onDone={onDone}
    endText="No more uesrs at the moment"
    onEndReachedThreshold={0.2}
  />
);
