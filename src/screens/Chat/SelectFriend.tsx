import { FriendList } from '@/shared/people/FriendList';
import { FriendsPage } from '@/shared/people/FriendsPage';
import { openChat } from '@/shared/people/openChat';
import { PersonRow } from '@/shared/people/PersonRow';
import { friendsSince } from '@/shared/people/texts';

/** Lets the member choose a friend, and opens the conversation with them. */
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
