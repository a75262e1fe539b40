import { StyleSheet, Text, View } from 'react-native';

import { Avatar } from '@/components/picture/Avatar';
import { PressArea } from '@/components/press/PressArea';
import { TimeAgo } from '@/components/text/TimeAgo';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import type { FeedPost } from '@/core/records/posts';
import { isSame } from '@/core/records/shape';
import { useStore } from '@/core/store/Store';

interface BylineProps {
  post: FeedPost;
  /** The width and height of the picture. */
  size: number;
  /** If it is missing, the name can't be pressed. */
  onPress?: () => void;
  /** For a dark background. */
  dark?: boolean;
}

/** The author of a post, and its age. For the member's own posts, it shows their current name and picture. */
export function Byline({ post, size, onPress, dark = false }: BylineProps) {
  const me = useStore((state) => state.dashboardReducer.profileData?.data.profile);
  const { full_name, profile_image } = me && isSame(me.id, post.user_id) ? me : post;
  return (
    <PressArea
      role={onPress ? 'button' : 'none'}
      disabled={!onPress}
      onPress={onPress}
      style={styles.row}
    >
      <Avatar source={profile_image} size={size} />
      <View style={styles.texts}>
        <Text
          numberOfLines={1}
          style={dark ? CommonStyle.fontMedium14White : CommonStyle.fontMedium14Grey}
        >
          {full_name}
        </Text>
        <Text style={dark ? CommonStyle.fontRegular11White : CommonStyle.fontRegular11Grey7070}>
          <TimeAgo time={post.created_date} />
        </Text>
      </View>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, ...inRow(10) },
  // Keeps names written from right to left next to the picture.
  texts: { flex: 1, alignItems: 'flex-start', gap: 2 },
});
