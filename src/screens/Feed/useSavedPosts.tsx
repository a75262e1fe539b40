import { useState } from 'react';

import { BottomSheet } from '@/components/overlay/BottomSheet';
import { ProgressBar } from '@/components/overlay/ProgressBar';
import type { Question } from '@/core/connection/request';
import { posts } from '@/core/data/posts';
import { useLoad } from '@/core/hooks/useLoad';
import { useTask } from '@/core/hooks/useTask';
import { type FeedPost, feedPost } from '@/core/records/posts';
import { list, record, text } from '@/core/records/shape';
import { BottomPostDialog } from '@/shared/posts/components/BottomPostDialog';
import { unsavePost } from '@/shared/posts/savedPosts';

const savedPosts = record({
  post: list(feedPost),
  /** Empty unless the posts are those of a collection. */
  collection_name: text,
});

const inAnswer = posts.within('post');

interface Options {
  /** Loads the posts each time the screen is shown, not only when it opens. */
  onFocus?: boolean;
  onUnsaved?: () => unknown;
}

/**
 * A list of saved posts. `openOptions` opens a sheet that can remove a post. The screen has to draw `layer`.
 */
export function useSavedPosts(
  question: Pick<Question, 'path' | 'fields'>,
  { onFocus, onUnsaved }: Options = {},
) {
  const { data, failed, reload } = useLoad(
    { ...question, reads: savedPosts },
    { onFocus, kind: inAnswer },
  );
  const [chosen, choose] = useState<FeedPost | null>(null);
  const { busy, run } = useTask();

  const unsave = async (post: FeedPost) => {
    if (!(await run(() => unsavePost(post)))) return;
    choose(null);
    void reload();
    onUnsaved?.();
  };

  const layer = (
    <>
      {chosen && (
        <BottomSheet label="Post options" onClose={() => choose(null)}>
          <BottomPostDialog
            type="unsavepost"
            title="Unsave"
            description="Remove this from your collection"
            onPress={() => void unsave(chosen)}
          />
        </BottomSheet>
      )}
      {busy && <ProgressBar />}
    </>
  );
  return {
    // A post leaves the list as soon as it isn't saved any more.
    posts: data && data.post.filter(({ saved }) => saved !== '0'),
    collectionName: data?.collection_name,
    failed,
    reload,
    openOptions: choose,
    layer,
  };
}
