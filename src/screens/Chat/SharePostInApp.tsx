/*
 * Lists the member's friends with a share button on each row. FriendsPage supplies the friends,
 * and useSharing takes the post from the route's parameters and does the sending, one friend per
 * press.
 */
import { ImageAssets } from '@/components/picture/ImageAssets';
import { SmallButton } from '@/components/press/SmallButton';
import type { ScreenProps } from '@/navigation/routes';
import { FriendList } from '@/shared/people/FriendList';
import { FriendsPage } from '@/shared/people/FriendsPage';
import { PersonRow } from '@/shared/people/PersonRow';

import { useSharing } from './useSharing';

/** Sends a post to friends, each in their own conversation. */
export function SharePostInApp({ route }: ScreenProps<'SharePostInApp'>) {
  // The busy state goes to the page as a whole, not to the row that was pressed.
  const { busy, share } = useSharing(route.params);
  return (
    <FriendsPage busy={busy} placeholder="Search For Friends">
      {(friends) => (
        <FriendList
          {...friends}
          total={0}
          renderItem={({ item }) => (
            <PersonRow person={item}>
              <SmallButton
                title="+ Share"
                label={`Share with ${item.full_name}`}
                onPress={() => void share(item)}
              />
            </PersonRow>
          )}
          emptyPicture={ImageAssets.MatriNoData}
          emptyText="No Friends"
        />
      )}
    </FriendsPage>
  );
}
