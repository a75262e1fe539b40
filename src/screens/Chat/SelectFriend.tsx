import { FriendList } from '@/shared/people/FriendList';
import { FriendsPage } from '@/shared/people/FriendsPage';
import { openChat } from '@/shared/people/openChat';
import { PersonRow } from '@/shared/people/PersonRow';
import { friendsSince } from '@/shared/people/texts';

/** Begins a conversation with a friend, or goes on with it. */
export const SelectFriend = () => (
  <FriendsPage placeholder="Search for friends">
    {(friends) => (
      <FriendList
        {...friends}
        renderItem={({ item }) => (
          <PersonRow
            person={item}
            detail={item.bio || friendsSince(item)}
            onPress={() => openChat(item)}
          />
        )}
      />
    )}
  </FriendsPage>
);
