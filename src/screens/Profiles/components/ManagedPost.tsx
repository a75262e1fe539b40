/*
 * Draws one post as a card with byline, checkbox, texts and media, and reports presses without
 * keeping any state. The card, the checkbox and the opening of media share `onPress`, so they all
 * lead to the same selection, while `onPlay` is separate. The caller decides whether the card is
 * `chosen` or `playing` and passes both in.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { InputCheckbox } from '@/components/form/InputCheckbox';
import { ReadMoreCommon } from '@/components/text/ReadMoreCommon';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { FeedPost } from '@/core/records/posts';
import { Byline } from '@/shared/posts/components/Byline';
import { PostMedia } from '@/shared/posts/components/PostMedia';
import { hasSubject } from '@/shared/posts/reactions';

interface ManagedPostProps {
  post: FeedPost;
  chosen: boolean;
  onPress: () => void;
  playing: boolean;
  onPlay: () => void;
}

/** One of the member's posts. A press on its card selects it, except on a sound or a video. */
export function ManagedPost({ post, chosen, onPress, playing, onPlay }: ManagedPostProps) {
  // `subject` and `description` may be empty: the checkbox label takes the first that has text and
  // falls back to 'this post'. The card itself is no stop for screen readers or the Tab key, so
  // the checkbox stands in for it there.
  const { type, subject, description, files } = post;
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={onPress}
      style={[styles.card, chosen && styles.chosen]}
    >
      <View style={styles.head}>
        <Byline post={post} size={44} />
        <InputCheckbox
          checked={chosen}
          label={`Choose ${subject || description || 'this post'}`}
          onPress={onPress}
          boxContainerStyle={styles.mark}
        />
      </View>
      <View style={styles.texts}>
        {hasSubject(type) && !!subject && (
          <Text style={CommonStyle.fontMedium14Grey}>{subject}</Text>
        )}
        {!!description && <ReadMoreCommon description={description} />}
      </View>
      {files.length > 0 && (
        <PostMedia files={files} playing={playing} onPlay={onPlay} onOpen={onPress} />
      )}
    </Pressable>
  );
}

/**
 * Set on the head and the texts instead of the sides of the card, so that the media can reach
 * them; the card's `overflow` clips the media to the rounded corners.
 */
const EDGE = moderateScale(12);

const styles = StyleSheet.create({
  card: {
    paddingBottom: EDGE,
    borderWidth: 1,
    borderColor: Colors.LineGreyColor,
    borderRadius: moderateScale(12),
    overflow: 'hidden',
  },
  chosen: { borderColor: Colors.Common_Red },
  head: { flexDirection: 'row', alignItems: 'center', paddingTop: EDGE, paddingLeft: EDGE },
  mark: { alignSelf: 'flex-start' },
  texts: { gap: moderateScale(6), paddingHorizontal: EDGE, paddingVertical: moderateScale(10) },
});
