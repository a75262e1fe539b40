import { StyleSheet, Text } from 'react-native';

import { CommonFlatlist } from '@/components/list/CommonFlatlist';
import { CommonStyle } from '@/components/theme/CommonStyle';
import type { FriendSummary } from '@/core/records/people';
import { openProfile } from '@/navigation/openProfile';

import { FriendsListItem } from './FriendsListItem';
import { ProfileSection } from './ProfileSection';

interface ProfileFriendsProps {
  friends: FriendSummary[];
  /** The number of friends as a text, such as "2 Friends". Missing if there are none. */
  count?: string;
  onAll: () => void;
}

/** Some of a member's friends, with a link to all of them. */
export const ProfileFriends = ({ friends, count, onAll }: ProfileFriendsProps) =>
  count ? (
    <ProfileSection title="Friends" detail={count} onAll={onAll}>
      <CommonFlatlist
        data={friends}
        keyExtractor={({ user_id }) => String(user_id)}
        renderItem={({ item }) => (
          <FriendsListItem
            profilePic={item.profile_image}
            name={item.full_name}
            onPress={() => openProfile(item)}
          />
        )}
      />
    </ProfileSection>
  ) : (
    <ProfileSection title="Friends">
      <Text style={[CommonStyle.fontRegular14Grey7070, styles.none]}>There are no friends.</Text>
    </ProfileSection>
  );

const styles = StyleSheet.create({ none: { textAlign: 'center' } });
