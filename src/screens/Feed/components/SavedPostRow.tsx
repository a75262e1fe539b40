/*
 * Shows a saved post as a row with its thumbnail, up to two lines of its description and its age.
 * The row has two press areas side by side: the large one opens the post by its id, the small one
 * calls `onOptions`. They are siblings and not nested, so a press on the dots doesn't open the
 * post as well.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ImageAssets, type PictureSource } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { TimeAgo } from '@/components/text/TimeAgo';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { linesOf, moderateScale, textScale } from '@/components/theme/ScreenSizing';
import type { FeedPost } from '@/core/records/posts';
import { open } from '@/navigation/open';
import { thumbnailOf } from '@/shared/posts/media';

interface SavedPostRowProps {
  post: FeedPost;
  /** Shown if the post has no picture. */
  placeholder: PictureSource;
  onOptions: () => void;
}

/** A row with a saved post. A press opens the post. */
export function SavedPostRow({ post, placeholder, onOptions }: SavedPostRowProps) {
  // The description may be empty. Then its text is left out, and the picture gets the label
  // "Post", so that the press area still has a name for screen readers. With a description the
  // picture has no label, as the text says enough.
  const { id, description, created_date } = post;
  return (
    <View style={styles.row}>
      <PressArea onPress={() => open('PostDetail', { post_id: id })} style={styles.post}>
        <Picture
          source={thumbnailOf(post)}
          placeholder={placeholder}
          fit="contain"
          label={description ? undefined : 'Post'}
          style={styles.picture}
        />
        <View style={styles.texts}>
          {!!description && (
            <Text numberOfLines={linesOf(2)} style={styles.description}>
              {description}
            </Text>
          )}
          <Text style={CommonStyle.fontRegular12Grey7070}>
            <TimeAgo time={created_date} />
          </Text>
        </View>
      </PressArea>
      <PressArea label="Post options" onPress={onOptions} style={styles.options}>
        <Picture source={ImageAssets.threedots} fit="contain" style={styles.dots} />
      </PressArea>
    </View>
  );
}

/**
 * `flex: 1` on the post and on its texts gives them the width that is left over, so a long
 * description wraps and is cut instead of pushing the dots out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: moderateScale(15) },
  post: {
    flex: 1,
    ...inRow(12),
    paddingVertical: moderateScale(7),
  },
  picture: {
    width: 90,
    height: 70,
    borderRadius: moderateScale(10),
    backgroundColor: Colors.PartitionLineGreyColor,
  },
  texts: { flex: 1, gap: moderateScale(4) },
  description: { ...CommonStyle.fontRegular14Grey, lineHeight: textScale(19) },
  options: { padding: moderateScale(15) },
  dots: { width: 18, height: 18 },
});
