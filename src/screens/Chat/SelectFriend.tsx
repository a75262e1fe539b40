import { friendsSince } from '@/shared/people/texts';
import { openChat } from '@/shared/people/openChat';
import { PersonRow } from '@/shared/people/PersonRow';

import { FriendsPage } from './components/FriendsPage';

/** Begins a conversation with a friend, or goes on with it. */
export const SelectFriend = () => (
  <FriendsPage
    counts
    placeholder="Search for friends"
    renderItem={({ item }) => (
      <PersonRow
        person={item}
        detail={item.bio || friendsSince(item)}
        onPress={() => openChat(item)}
      />
    )}
  />
);
