/*
 * Offers two ways to share a post, both of which first ask for a link. While it is being made, a
 * spinner replaces the rows, so neither can be pressed again. The sheet closes only after the link
 * request has come back.
 */
import { useRoute } from '@react-navigation/native';
import { ActivityIndicator, StyleSheet } from 'react-native';

import { MenuSheet } from '@/components/overlay/MenuSheet';
import { Colors } from '@/components/theme/Colors';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { onShare } from '@/core/data/shareLinks';
import { useShareLink } from '@/core/hooks/useShareLink';
import type { FeedPost } from '@/core/records/posts';
import { openFrom } from '@/navigation/open';

import { BottomPostDialog } from './BottomPostDialog';

interface PostShareSheetProps {
  post: FeedPost;
  onClose: () => void;
}

/** Shares the link to a post, in a chat or through another app. */
export function PostShareSheet({ post, onClose }: PostShareSheetProps) {
  // Read while the sheet is on screen, so that `openFrom` still knows the starting screen after
  // the sheet has closed.
  const screen = useRoute();
  const { busy, makeLink } = useShareLink();
  const linkToPost = () => makeLink({ type: 'post', post_id: post.id, post_userId: post.user_id });

  async function shareWithFriends() {
    const link = await linkToPost();
    // The member has closed the sheet meanwhile.
    if (link === undefined) return;
    // A link of null doesn't stop this path: the chat screen opens with the post but with no
    // `shareLink`.
    onClose();
    openFrom(screen, 'SharePostInApp', { shareItem: post, shareLink: link ?? undefined });
  }

  async function shareOnOtherApps() {
    const link = await linkToPost();
    // Another app needs a link, so null ends it here as well as undefined, and the sheet stays
    // open.
    if (!link) return;
    onClose();
    await onShare(link);
  }

  return (
    <MenuSheet title="Share options" onClose={onClose}>
      {busy ? (
        <ActivityIndicator color={Colors.Common_Red} style={styles.waiting} />
      ) : (
        <>
          <BottomPostDialog
            type="friends"
            title="Share with Friends"
            onPress={() => void shareWithFriends()}
          />
          <BottomPostDialog
            type="otherapps"
            title="Share on other apps"
            onPress={() => void shareOnOtherApps()}
          />
        </>
      )}
    </MenuSheet>
  );
}

/**
 * If `moderateScale(10)` gives 10, `waiting` is 2 * (36 + 20) = 112 high. A change to the height
 * of the rows has to be repeated here.
 */
const styles = StyleSheet.create({
  // As high as the two rows together, so that the sheet doesn't jump.
  waiting: { height: 2 * (36 + 2 * moderateScale(10)) },
});
