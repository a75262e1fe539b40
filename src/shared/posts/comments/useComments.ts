/*
 * Joins two sources into one list for the sheet: the comments stored with the post, and the
 * member's unsent ones from the outbox. Loading writes to the post store, not to local state, so
 * new comments come in through the `post` argument; the hook itself only remembers how the last
 * load ended. Likes go through the store's switch, which `likeAt` describes for one comment or
 * reply.
 */
import { useCallback, useEffect, useRef, useState } from 'react';

import { ApiList } from '@/core/connection/ApiList';
import { type Answer, ask } from '@/core/connection/request';
import { posts } from '@/core/data/posts';
import type { Switch } from '@/core/data/switches';
import type { FeedPost, PostComment } from '@/core/records/posts';
import { isSame } from '@/core/records/shape';
import { useStore } from '@/core/store/Store';

import { type CommentPlace, isCommentLiked, withCommentLike, withUnsent } from './commentList';
import { entered, unsentComments, useCommentRoom } from './commentRoom';
import { commentsOf, loadComments } from './comments';

/**
 * The comments of a post. It starts with those that were sent with the post, loads the others, and adds new
 * ones as they arrive.
 */
export function useComments(post: FeedPost) {
  const { id, comment_list } = post;
  const me = useStore((state) => state.dashboardReducer.profileData?.data.profile);
  const outbox = useStore((state) => state.globalReducer.outbox);
  const [state, setState] = useState<'loading' | Answer['kind']>('loading');
  // Counts the loads, so that only the latest one sets the state. If load 2 starts while load 1 is
  // waiting, load 1 finds 1 !== 2 at its end and leaves the state alone.
  const turn = useRef(0);

  const load = useCallback(async () => {
    const mine = ++turn.current;
    setState('loading');
    await entered();
    const answer = await loadComments(id);
    if (mine === turn.current) setState(answer);
  }, [id]);
  useCommentRoom(id, () => void load());
  useEffect(() => void load(), [load]);

  // After a refusal, even the comments that came with the post are hidden. Without an answer they
  // stay, and `failed` is true in both cases.
  const stored = state === 'refused' ? [] : comment_list;
  // An empty list counts as known only after a successful load. Until then, 0 stored and 0 unsent
  // comments give null.
  const isKnown = state === 'done' || stored.length > 0;
  const unsent = unsentComments.among(outbox).filter(({ content }) => isSame(content.post_id, id));
  return {
    /** null until there is something to show. */
    comments: isKnown || unsent.length > 0 ? withUnsent(stored, unsent, me) : null,
    failed: state === 'refused' || state === 'noAnswer',
    load,
    like: (place: CommentPlace) => toggleLike(post, place),
  };
}

/** The member's like of a comment, or of a reply to it. */
const likeAt = ({ comment, reply }: CommentPlace): Switch<FeedPost> => {
  const isLiked = (comments: PostComment[]) => {
    const found = comments.find(({ id }) => isSame(id, comment));
    const said = reply === undefined ? found : found?.reply.find(({ id }) => isSame(id, reply));
    return said !== undefined && isCommentLiked(said);
  };
  return {
    name: `like of ${comment} ${reply ?? ''}`,
    // A comment or reply that is no longer in the list counts as not liked.
    valueIn: ({ comment_list }) => isLiked(comment_list),
    turned: (on) => (post) => ({
      ...post,
      comment_list: withCommentLike(post.comment_list, { comment, reply }, on),
    }),
    // Asks the server for the comments and reads the like from them. Null means that there was no
    // usable answer, which is different from "not liked".
    look: async (postId) => {
      const answer = await ask({ ...commentsOf(postId), quiet: true });
      return answer.kind === 'done' ? isLiked(answer.data) : null;
    },
  };
};

function toggleLike(post: FeedPost, place: CommentPlace) {
  const like = likeAt(place);
  const { comment: comment_id, reply: sub_reply_id } = place;
  const fields = { post_id: post.id, action: '2', comment_id, sub_reply_id };
  const send = () => ask({ path: ApiList.REPLY_ON_COMMENT, fields });
  void posts.turn(post, like, !like.valueIn(post), send);
}
