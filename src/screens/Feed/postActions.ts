import { useCallback, useState } from 'react';

import { ApiList } from '@/core/ApiList';
import { changePost } from '@/core/data/posts';
import type { Count, FeedPost } from '@/core/data/records';
import { type FormFields, submitForm } from '@/core/request';
import { useStoreDispatch } from '@/core/store/Store';

/** The codes of what a member does with a post. Saving and liking are taken back by the same code. */
const codes = { save: '1', like: '2', countShare: '4', report: '5', hide: '6' };

/** What the server says of a post after an action on it. */
export type PostCounters = Pick<FeedPost, 'like' | 'you_like' | 'comment' | 'share' | 'saved'>;

/** An action as a request, for screens that submit it themselves. */
export const postAction = (id: Count, action: keyof typeof codes, fields: FormFields = {}) => ({
  path: ApiList.ACTION_POST,
  fields: { post_id: id, action: codes[action], ...fields },
});

export const actOnPost = (...action: Parameters<typeof postAction>) =>
  submitForm<PostCounters>(postAction(...action));

/** A post with the counters of a reply; for `changePost`. */
export const withCounters = (counters: PostCounters | undefined) => (post: FeedPost) => {
  if (!counters) return post;
  const { like, you_like, comment, share, saved } = counters;
  return { ...post, like, you_like, comment, share, saved };
};

export const isLiked = (post: Pick<FeedPost, 'you_like'>) => Number(post.you_like) === 1;
export const isSaved = (post: Pick<FeedPost, 'saved'>) => String(post.saved) !== '0';

/** A post with or without the member's own like. */
export const withLike = (liked: boolean) => (post: FeedPost) =>
  liked === isLiked(post)
    ? post
    : { ...post, you_like: liked ? 1 : 0, like: Number(post.like) + (liked ? 1 : -1) };

/**
 * Gives or takes back a like. It shows at once, and goes back when the server refuses it or gives no
 * answer. Presses that come before the answer change what is wanted; only one request is on its way.
 */
export function useLikePost(): (post: FeedPost) => void {
  const dispatch = useStoreDispatch();
  const [wanted] = useState(() => new Map<string, boolean>());

  const send = useCallback(
    async (id: Count, before: boolean) => {
      const key = String(id);
      const asked = wanted.get(key);
      const outcome = await actOnPost(id, 'like');
      if (outcome.kind !== 'done') {
        wanted.delete(key);
        dispatch(changePost(id, withLike(before)));
        return;
      }
      dispatch(changePost(id, withCounters(outcome.reply.data)));
      const wish = wanted.get(key)!;
      if (wish === asked) {
        wanted.delete(key);
        return;
      }
      dispatch(changePost(id, withLike(wish)));
      void send(id, !wish);
    },
    [dispatch, wanted],
  );

  return useCallback(
    (post) => {
      const key = String(post.id);
      const before = wanted.get(key) ?? isLiked(post);
      const isSending = wanted.has(key);
      wanted.set(key, !before);
      dispatch(changePost(post.id, withLike(!before)));
      if (!isSending) void send(post.id, before);
    },
    [dispatch, send, wanted],
  );
}
