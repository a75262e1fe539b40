/*
 * Draws the block above the member's posts: a row that opens 'CreatePost', a row that opens
 * 'ManagePosts' and, when there are posts, the heading for the list that follows. It keeps no
 * state; the caller tells it through `hasPosts` whether the heading has anything to head.
 */
import { StyleSheet, Text } from 'react-native';

import { Avatar } from '@/components/picture/Avatar';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { open } from '@/navigation/open';

import { ProfileSection } from './ProfileSection';

/** The part above the member's own posts, with links to write a post and to manage all of them. */
export const OwnPostsHead = ({ hasPosts }: { hasPosts: boolean }) => (
  <>
    <ProfileSection title="Post">
      <PressArea onPress={() => open('CreatePost')} style={styles.row}>
        <Avatar source={undefined} size={40} />
        <Text style={[CommonStyle.fontRegular14Grey7070, styles.text]}>What's on your mind?</Text>
        <Icon source={ImageAssets.gallery} size={24} />
      </PressArea>
      <PressArea onPress={() => open('ManagePosts')} style={styles.row}>
        <Icon source={ImageAssets.settings} size={20} />
        <Text style={CommonStyle.fontRegular14Grey}>Manage all posts</Text>
      </PressArea>
    </ProfileSection>
    {hasPosts && (
      <Text role="heading" style={[CommonStyle.fontMedium16Grey, styles.heading]}>
        All Posts
      </Text>
    )}
  </>
);

/**
 * `ProfileSection` gives its content the full width, so the rows bring their own side padding and
 * can be pressed up to the edges of the section. The value equals the side padding of the
 * section's title, which keeps both aligned.
 */
const EDGE = moderateScale(15);

const styles = StyleSheet.create({
  row: {
    ...inRow(12),
    paddingHorizontal: EDGE,
  },
  text: { flex: 1 },
  heading: {
    paddingHorizontal: EDGE,
    paddingTop: moderateScale(16),
    borderTopWidth: 5,
    borderTopColor: Colors.PartitionLineGreyColor,
  },
});
