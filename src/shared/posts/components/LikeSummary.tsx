/*
 * Turns a post's like count into a short label and shows it beside the reaction's count icon. The
 * wording depends on whether the member is among the likers. The text is worked out once per
 * render and serves both as the visible line and as the end of the spoken label, so the two agree.
 */
import { StyleSheet, Text } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { PressArea } from '@/components/press/PressArea';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { FeedPost } from '@/core/records/posts';
import { abbreviateNumber } from '@/core/text/AppUtils';
import { open } from '@/navigation/open';

import { isLiked } from '../postActions';
import { reactionOf } from '../reactions';

type Liked = Pick<FeedPost, 'like' | 'you_like'>;

export function likeText(post: Liked, plain = false): string {
  if (!isLiked(post)) return String(plain ? post.like : abbreviateNumber(post.like));
  // The member is counted in `like`, so one is taken off: with 5 likes the text is "You and 4
  // Others", and with 1 it is just "You". `plain` has no effect from here on.
  const others = Number(post.like) - 1;
  return others > 0 ? `You and ${abbreviateNumber(others)} Others` : 'You';
}

interface LikeSummaryProps {
  post: FeedPost;
  /** If the member hasn't liked the post, writes the whole number: 1500 instead of 1.5k. */
  plain?: boolean;
}

/** A short text about who liked a post. Pressing it opens the whole list. */
export function LikeSummary({ post, plain }: LikeSummaryProps) {
  const { id, like, type } = post;
  const text = likeText(post, plain);
  return (
    <PressArea
      label={`${reactionOf(type).label}: ${text}`}
      onPress={() => open('WhoLikeList', { post_id: id, totalLike: like, type })}
      style={styles.row}
    >
      <Icon source={reactionOf(type).countIcon} size={18} />
      <Text numberOfLines={1} style={[CommonStyle.fontRegular12Grey, styles.text]}>
        {text}
      </Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  row: {
    flexShrink: 1,
    ...inRow(6),
    paddingVertical: moderateScale(4),
  },
  text: { flexShrink: 1 },
});
