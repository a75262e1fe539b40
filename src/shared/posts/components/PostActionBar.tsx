/*
 * Draws three equal-looking buttons divided by thin lines. It holds no state: the like button's
 * text, colour and pressed state are derived from the post on each render, and presses go straight
 * to the callbacks. The look therefore changes only when a new `post` comes in.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { ImageAssets, type PictureSource } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { FeedPost } from '@/core/records/posts';

import { isLiked } from '../postActions';
import { reactionColor, reactionOf } from '../reactions';

interface PostActionBarProps {
  post: FeedPost;
  onLike: () => void;
  onComment: () => void;
  onShare: () => void;
}

/** The buttons to like, comment on and share a post. */
export function PostActionBar({ post, onLike, onComment, onShare }: PostActionBarProps) {
  // The icon and both wordings come from the post's type, so a type with another reaction needs no
  // change here. `givenLabel` replaces `label` once the member has liked the post.
  const { icon, label, givenLabel } = reactionOf(post.type);
  const liked = isLiked(post);
  return (
    <View style={styles.bar}>
      <Action
        icon={icon}
        text={liked ? givenLabel : label}
        color={reactionColor(liked)}
        pressed={liked}
        onPress={onLike}
      />
      <View style={styles.line} />
      <Action icon={ImageAssets.comment} text="Comment" onPress={onComment} />
      <View style={styles.line} />
      <Action icon={ImageAssets.share} text="Share" onPress={onShare} />
    </View>
  );
}

interface ActionProps {
  icon: PictureSource;
  text: string;
  color?: string;
  /** For a button that can stay pressed: whether it is. */
  pressed?: boolean;
  onPress: () => void;
}

/**
 * Without `color` the button is drawn in the inactive grey. `pressed` stays undefined for Comment
 * and Share, so `aria-pressed` isn't set and they aren't announced as toggles. The same colour
 * goes to the icon and the text.
 */
function Action({ icon, text, color = Colors.TabDeactivate, pressed, onPress }: ActionProps) {
  return (
    <PressArea aria-pressed={pressed} onPress={onPress} style={styles.action}>
      <Icon source={icon} size={18} color={color} />
      <Text style={[CommonStyle.fontMedium13, { color }]}>{text}</Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center' },
  action: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(7),
    paddingVertical: moderateScale(12),
  },
  line: { width: 1, height: moderateScale(18), backgroundColor: Colors.LineGreyColor },
});
