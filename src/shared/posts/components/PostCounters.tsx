/*
 * Lays out the counts of a post in one row, with the likes on the left and the comments and shares
 * on the right. The likes open their own list through `LikeSummary`, the comments call the parent,
 * and the shares are plain text.
 */
import { StyleSheet, Text, View } from 'react-native';

import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { FeedPost } from '@/core/records/posts';
import { abbreviateNumber } from '@/core/text/AppUtils';

import { LikeSummary } from './LikeSummary';

interface PostCountersProps {
  post: FeedPost;
  onComments: () => void;
  /** See `LikeSummary`. */
  plain?: boolean;
}

/** How many likes, comments and shares a post has. */
export function PostCounters({ post, onComments, plain }: PostCountersProps) {
  // `plain` affects only the likes. The comments and shares are abbreviated either way.
  return (
    <View style={styles.row}>
      <View style={styles.likes}>
        <LikeSummary post={post} plain={plain} />
      </View>
      <View style={styles.talk}>
        <PressArea onPress={onComments} style={styles.comments}>
          <Text style={CommonStyle.fontRegular12Grey}>
            {abbreviateNumber(post.comment)} Comments
          </Text>
        </PressArea>
        <View style={styles.dot} />
        <Text style={CommonStyle.fontRegular12Grey}>{abbreviateNumber(post.share)} Shares</Text>
      </View>
    </View>
  );
}

/**
 * `likes` grows to take the free space, which pushes `talk` to the right edge. If both don't fit,
 * `talk` wraps onto a second line, and `flex-end` keeps it on the right there too.
 */
const styles = StyleSheet.create({
  // Large texts need two lines.
  row: {
    minHeight: 44,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  likes: { flexGrow: 1, alignItems: 'flex-start', paddingRight: moderateScale(10) },
  talk: { minHeight: 44, flexDirection: 'row', alignItems: 'center' },
  comments: { paddingVertical: moderateScale(4) },
  dot: {
    width: 3,
    height: 3,
    marginHorizontal: moderateScale(7),
    borderRadius: 2,
    backgroundColor: Colors.TabDeactivate,
  },
});
