import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { FeedPost } from '@/core/records/posts';
import { openProfile } from '@/navigation/openProfile';

import { Byline } from './Byline';

interface PostAuthorProps {
  post: FeedPost;
  /** Whether pressing the name opens the profile. */
  opens: boolean;
  onOptions: () => void;
}

/** The top row of a post in a list: its author, and the button for the menu. */
export function PostAuthor({ post, opens, onOptions }: PostAuthorProps) {
  return (
    <View style={styles.row}>
      <Byline post={post} size={44} onPress={opens ? () => openProfile(post) : undefined} />
      <PressArea label="Post options" onPress={onOptions} style={styles.options}>
        <Icon source={ImageAssets.threedots} size={18} />
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: moderateScale(15) },
  options: { padding: moderateScale(6) },
});
