import { memo, type Ref } from 'react';
import { StyleSheet, Text, View, type ViewInstance } from 'react-native';

import { LinkedText } from '@/components/text/LinkedText';
import { ReadMoreCommon } from '@/components/text/ReadMoreCommon';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { FeedPost } from '@/core/records/posts';
import type { Id } from '@/core/records/shape';
import { open } from '@/navigation/open';

import { toggleLike } from '../postActions';
import { hasSubject } from '../reactions';
import type { PostSheets } from '../usePostSheets';
import { PostActionBar } from './PostActionBar';
import { PostAuthor } from './PostAuthor';
import { PostCounters } from './PostCounters';
import { PostMedia } from './PostMedia';

interface PostItemCardsProps {
  post: FeedPost;
  /** True while this post may play. Only one post in a list may. */
  playing: boolean;
  /** Called when a video or sound of this post starts. */
  onPlay: (id: Id) => void;
  sheets: PostSheets;
  /** False on the author's own page, where the name can't be pressed. */
  authorOpens?: boolean;
  /** The row with the counts, above the buttons. */
  countersRef?: Ref<ViewInstance>;
}

/** A post in a list. It is drawn again only when something about it changes. */
export const PostItemCards = memo(function PostItemCards({
  post,
  playing,
  onPlay,
  sheets,
  authorOpens = true,
  countersRef,
}: PostItemCardsProps) {
  const { id, type, subject, description, video_url, files } = post;

  return (
    <View role="article" style={styles.card}>
      <PostAuthor post={post} opens={authorOpens} onOptions={() => sheets.openOptions(id)} />
      <View style={styles.texts}>
        {hasSubject(type) && !!subject && (
          <Text style={CommonStyle.fontMedium14Grey}>{subject}</Text>
        )}
        {!!description && <ReadMoreCommon description={description} />}
        {!!video_url && <LinkedText>{video_url}</LinkedText>}
      </View>
      {files.length > 0 && (
        <PostMedia
          files={files}
          playing={playing}
          onPlay={() => onPlay(id)}
          onOpen={(clickIndex) => open('PostDetail', { post_id: id, clickIndex })}
        />
      )}
      <View ref={countersRef} style={styles.counters}>
        <PostCounters post={post} onComments={() => sheets.openComments(id, 'view')} />
      </View>
      <PostActionBar
        post={post}
        onLike={() => toggleLike(post)}
        onComment={() => sheets.openComments(id)}
        onShare={() => sheets.openShare(id)}
      />
    </View>
  );
});

const EDGE = moderateScale(15);

const styles = StyleSheet.create({
  card: {
    paddingTop: EDGE,
    borderBottomWidth: 5,
    borderBottomColor: Colors.PartitionLineGreyColor,
  },
  texts: { gap: moderateScale(6), paddingHorizontal: EDGE, paddingVertical: moderateScale(10) },
  counters: {
    marginHorizontal: EDGE,
    borderBottomWidth: 1,
    borderBottomColor: Colors.PartitionLineGreyColor,
  },
});
