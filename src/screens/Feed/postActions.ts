import { ApiList } from '@/core/ApiList';
import { changePost } from '@/core/data/posts';
import type { Count, FeedPost } from '@/core/data/records';
import { type FormFields, submitForm } from '@/core/request';
import { useStoreDispatch } from '@/core/store/Store';

import { useLikes } from './useLikes';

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

export function useLikePost(): (post: FeedPost) => void {
  const dispatch = useStoreDispatch();
  const toggle = useLikes();
  return (post) =>
    void toggle({
      id: String(post.id),
      liked: isLiked(post),
      show: (liked) => dispatch(changePost(post.id, withLike(liked))),
      send: async () => {
        const outcome = await actOnPost(post.id, 'like');
        if (outcome.kind !== 'done') return false;
        dispatch(changePost(post.id, withCounters(outcome.reply.data)));
        return true;
      },
    });
}
