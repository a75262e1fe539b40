import { useState } from 'react';

import { BottomSheet } from '@/components/BottomSheet';
import { Dialog } from '@/components/Dialog';
import { feed, posts } from '@/core/data/posts';
import type { FeedPost } from '@/core/records/posts';
import type { Id } from '@/core/records/shape';
import { ask } from '@/core/request';
import { useStore } from '@/core/store/Store';
import { open } from '@/navigation/open';

import { isSaved, postAction } from '../postActions';
import { unsavePost } from '../savedPosts';
import { BottomPostDialog } from './BottomPostDialog';

interface PostBottomDialogModelProps {
  post: FeedPost;
  /** Asks where to save the post; the question takes the place of this sheet. */
  onSave: () => void;
  onClose: () => void;
}

/** What can be done with a post of the feed. */
export function PostBottomDialogModel({ post, onSave, onClose }: PostBottomDialogModelProps) {
  const { id, user_id } = post;
  const myId = useStore((state) => state.dashboardReducer.profileData?.data?.profile.id);
  const [hiding, setHiding] = useState(false);

  if (hiding) {
    return (
      <Dialog
        title="Are you sure ?"
        text="Do you really want to hide this post ?"
        onCancel={() => setHiding(false)}
        onConfirm={() => {
          onClose();
          void hide(id);
        }}
      />
    );
  }
  return (
    <BottomSheet label="Post options" onClose={onClose}>
      {isSaved(post) ? (
        <BottomPostDialog
          type="savepost"
          title="Unsave Post"
          description="Remove this from your collection"
          onPress={() => {
            onClose();
            void unsavePost(post, 'Post unsaved successfully.');
          }}
        />
      ) : (
        <BottomPostDialog
          type="savepost"
          title="Save Post"
          description="Add this to your collection."
          onPress={onSave}
        />
      )}
      <BottomPostDialog
        type="hidepost"
        title="Hide Post"
        description="Take this out of your feed."
        onPress={() => setHiding(true)}
      />
      {String(user_id) !== String(myId) && (
        <BottomPostDialog
          type="reportpost"
          title="Report Post"
          description="Tell us what is wrong with it."
          onPress={() => {
            onClose();
            open('ReportPost', { post_id: id });
          }}
        />
      )}
    </BottomSheet>
  );
}

async function hide(id: Id) {
  const { kind } = await ask(postAction(id, 'hide'));
  if (kind !== 'done') return;
  posts.change(id, () => null);
  await feed.renew();
}
