/*
 * Greets the member by name and picture and puts the story strip below. Name and picture come from
 * one profile object in the store, and until it is there each is replaced by a shimmer, so the row
 * keeps its shape while the data loads. The strip is mounted in either case and gets the profile
 * picture once it is known.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Later } from '@/components/page/Later';
import { Avatar } from '@/components/picture/Avatar';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { linesOf, moderateScale } from '@/components/theme/ScreenSizing';
import { useStore } from '@/core/store/Store';
import { openOwnProfile } from '@/navigation/openProfile';
import { cardStyle } from '@/shared/stories/components/StoryCard';
import { StoryStrip } from '@/shared/stories/StoryStrip';

import { NameShimmer, PictureShimmer } from './FeedPlaceholder';

/** The part above the first post: a greeting for the member, and the stories. */
export function FeedHeader() {
  // Undefined as long as the store has no profile data; both conditions below test this one value,
  // so name and picture change from shimmer to content together.
  const profile = useStore((state) => state.dashboardReducer.profileData?.data.profile);
  return (
    <>
      <View style={styles.member}>
        <View style={styles.greeting}>
          <Text style={CommonStyle.fontRegular13Grey7070}>Praise the Lord,</Text>
          {profile ? (
            <Text numberOfLines={linesOf(2)} style={CommonStyle.fontMedium18Grey}>
              {profile.full_name}
            </Text>
          ) : (
            <NameShimmer />
          )}
        </View>
        {profile ? (
          <PressArea label="My profile" onPress={openOwnProfile}>
            <Avatar source={profile.profile_image} size={44} />
          </PressArea>
        ) : (
          <PictureShimmer />
        )}
      </View>
      <View style={styles.stories}>
        <Later>
          <StoryStrip picture={profile?.profile_image} />
        </Later>
      </View>
    </>
  );
}

/**
 * The 25 added to the card height in `stories` is the padding of 10 above and below plus the
 * bottom border of 5, since a height includes both in React Native. Change them together.
 */
const styles = StyleSheet.create({
  member: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: moderateScale(15),
    borderBottomWidth: 1,
    borderBottomColor: Colors.PartitionLineGreyColor,
  },
  greeting: { flex: 1, alignItems: 'flex-start', gap: 2 },
  stories: {
    // As high as the stories, so that the posts don't move when these appear.
    minHeight: cardStyle.height + 25,
    paddingVertical: 10,
    borderBottomWidth: 5,
    borderBottomColor: Colors.PartitionLineGreyColor,
  },
});
