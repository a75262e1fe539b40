import { useEffect, useState } from 'react';

import { BottomSheet } from '@/components/BottomSheet';
import { ProgressBar } from '@/components/ProgressBar';
import type { Count, FeedPost } from '@/core/data/records';
import { useHeldPosts } from '@/core/hooks/useHeldPosts';
import { useLoad } from '@/core/hooks/useLoad';
import { useTask } from '@/core/hooks/useTask';
import type { Submission } from '@/core/request';

import { BottomPostDialog } from './components/BottomPostDialog';
import { unsavePost } from './savedPosts';

interface SavedPosts {
  post?: FeedPost[];
  /** The name of the collection, where it is the posts of one. */
  collection_name?: string;
}

interface Options {
  /** Loads them each time the screen comes to the front. */
  onFocus?: boolean;
  onUnsaved?: () => unknown;
}

/**
 * A list of saved posts. `openOptions` offers to take one out of it, in a sheet that `layer` draws.
 */
export function useSavedPosts(submission: Submission, { onFocus, onUnsaved }: Options = {}) {
  const { reply, failed, reload } = useLoad<SavedPosts>(submission, { onFocus });
  const [posts, hold] = useHeldPosts();
  const [chosen, choose] = useState<Count | null>(null);
  const { busy, run } = useTask();

  useEffect(() => {
    if (reply) hold(reply.data?.post ?? []);
  }, [hold, reply]);

  const unsave = async (id: Count) => {
    if (!(await run(() => unsavePost(id)))) return;
    choose(null);
    hold((now) => now && now.filter((post) => String(post.id) !== String(id)));
    void reload();
    onUnsaved?.();
  };

  const layer = (
    <>
      {chosen !== null && (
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
  return { posts, reply, failed, reload, openOptions: choose, layer };
}
