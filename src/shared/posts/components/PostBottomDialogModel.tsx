/*
 * Shows one of three things in the same place: the menu, a question about the chosen action, or a
 * progress bar while that action runs. Hiding and deleting go through the question. Saving,
 * unsaving, editing and reporting leave the menu at once. The parent owns whether any of this is
 * visible, and each path ends by calling `onClose` or `onSave`.
 */
import { useState } from 'react';

import { BottomSheet } from '@/components/overlay/BottomSheet';
import { Dialog } from '@/components/overlay/Dialog';
import { ProgressBar } from '@/components/overlay/ProgressBar';
import { useOwnId } from '@/core/hooks/useOwnId';
import { useTask } from '@/core/hooks/useTask';
import type { FeedPost } from '@/core/records/posts';
import { isSame } from '@/core/records/shape';
import { open } from '@/navigation/open';

import { deletePost, hidePost, isSaved } from '../postActions';
import { unsavePost } from '../savedPosts';
import type { PostPlace } from '../usePostSheets';
import { BottomPostDialog } from './BottomPostDialog';

interface PostBottomDialogModelProps {
  post: FeedPost;
  place: PostPlace;
  /** Replaces this sheet with the one to choose a collection. */
  onSave: () => void;
  onClose: () => void;
}

/** The actions that have to be confirmed. */
const questions = {
  hide: {
    title: 'Are you sure ?',
    text: 'Do you really want to hide this post ?',
    act: hidePost,
  },
  delete: {
    title: 'Confirm Delete',
    text: 'Are you sure you want to delete this post?',
    act: deletePost,
  },
};

/** Only ordinary posts can be edited. Others, such as prayer requests, come from forms of their own. */
const isPlain = ({ type }: FeedPost) => type === 4;

/** The menu of a post, which depends on where the post is shown. */
export function PostBottomDialogModel({
  post,
  place,
  onSave,
  onClose,
}: PostBottomDialogModelProps) {
  const { id, user_id } = post;
  const ownId = useOwnId();
  // The key of the question being asked, or undefined while the menu is shown. Cancelling sets it
  // back to undefined, which returns the member to the menu instead of closing it.
  const [asked, ask] = useState<keyof typeof questions>();
  const { busy, run } = useTask();

  // This check has to come before the one for `asked`, which is still set while the action runs.
  // In the other order the dialog would stay up and could be confirmed a second time.
  if (busy) return <ProgressBar />;
  if (asked) {
    // `act` is taken out so that only the title and the text are spread into the dialog.
    const { act, ...question } = questions[asked];
    const confirm = async () => {
      await run(() => act(post));
      onClose();
    };
    return <Dialog {...question} onCancel={() => ask(undefined)} onConfirm={confirm} />;
  }
  // Returns a handler for the given screen. The menu is closed first, so it isn't left open behind
  // the new screen.
  const openHere = (route: 'EditPost' | 'ReportPost') => () => {
    onClose();
    open(route, { post_id: id });
  };
  // The entries depend on `place`. In the feed the member can hide a post, and report it if it is
  // someone else's. On the own profile they can delete it, and edit it if it is an ordinary post.
  // In any other place only saving or unsaving is left.
  return (
    <BottomSheet label="Post options" onClose={onClose}>
      {isSaved(post) ? (
        <BottomPostDialog
          type={place === 'feed' ? 'savepost' : 'unsavepost'}
          title="Unsave Post"
          description="Remove this from your collection"
          onPress={() => {
            // The menu closes without waiting for the answer, unlike hiding and deleting, which
            // keep it until they are done.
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
      {place === 'feed' && (
        <BottomPostDialog
          type="hidepost"
          title="Hide Post"
          description="Take this out of your feed."
          onPress={() => ask('hide')}
        />
      )}
      {place === 'feed' && !isSame(user_id, ownId) && (
        <BottomPostDialog
          type="reportpost"
          title="Report Post"
          description="Tell us what is wrong with it."
          onPress={openHere('ReportPost')}
        />
      )}
      {place === 'own profile' && isPlain(post) && (
        <BottomPostDialog
          type="editpost"
          title="Edit Post"
          description="Make changes to this post."
          onPress={openHere('EditPost')}
        />
      )}
      {place === 'own profile' && (
        <BottomPostDialog
          type="deletepost"
          title="Delete Post"
          description="This post will be permanently deleted."
          onPress={() => ask('delete')}
        />
      )}
    </BottomSheet>
  );
}
