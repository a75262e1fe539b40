/*
 * Gives a post's comments for display, and loads them again when the post's id changes or the
 * comment room calls back. The comments themselves come in with the post; `loadComments` only
 * reports here how the request ended. `useComments` joins them with the member's unsent ones from
 * the outbox, and `useLikeComment` changes the stored ones through `changeComments`.
 */
import { useCallback, useEffect, useRef, useState } from 'react';

import { ApiList } from '@/core/ApiList';
import type { FeedPost, PostComment } from '@/core/records/posts';
import { type Id, isSame } from '@/core/records/shape';
import { type Answer, ask } from '@/core/request';
import { useStore } from '@/core/store/Store';

import { type CommentPlace, isCommentLiked, withCommentLike, withUnsent } from './commentList';
import { unsentComments, useCommentRoom } from './commentRoom';
import { changeComments, loadComments } from './comments';
import { useLikes } from './useLikes';

/** The comments of a post: those that came with it at once, then the server's, and each new one. */
export function useComments({ id, comment_list = [] }: FeedPost) {
  const me = useStore((state) => state.dashboardReducer.profileData?.data?.profile);
  const outbox = useStore((state) => state.globalReducer.outbox);
  const [state, setState] = useState<'loading' | Answer['kind']>('loading');
  const turn = useRef(0);

  const load = useCallback(async () => {
    // Loads can overlap. If a second starts while the first still waits, `turn` is 2, and the
    // first, whose `mine` is 1, no longer sets the state.
    const mine = ++turn.current;
    setState('loading');
    const answer = await loadComments(id);
    if (mine === turn.current) setState(answer);
  }, [id]);
  useEffect(() => void load(), [load]);
  useCommentRoom(id, () => void load());

  // A refusal hides even the comments that came with the post. After `noAnswer` they stay.
  const stored = state === 'refused' ? [] : comment_list;
  const isKnown = state === 'done' || stored.length > 0;
  const unsent = unsentComments.among(outbox).filter(({ content }) => isSame(content.post_id, id));
  return {
    /** null until there is something to show. */
    comments: isKnown || unsent.length > 0 ? withUnsent(stored, unsent, me) : null,
    failed: state === 'refused' || state === 'noAnswer',
    load,
    like: useLikeComment(id),
  };
}

/**
 * `useLikes` tells likes apart by the id made here: comment 7 gives "7 " and its reply 3 gives "7
 * 3", so neither waits for the other's request.
 */
function useLikeComment(postId: Id) {
  const toggle = useLikes();
  return (comment: PostComment, place: CommentPlace) =>
    toggle({
      id: `${place.comment} ${place.reply ?? ''}`,
      liked: isCommentLiked(comment),
      show: (liked) =>
        changeComments(postId, (comments) => withCommentLike(comments, place, liked)),
      send: async () => {
        const fields = {
          post_id: postId,
          action: '2',
          comment_id: place.comment,
          sub_reply_id: place.reply,
        };
        const outcome = await ask({ path: ApiList.REPLY_ON_COMMENT, fields });
        return outcome.kind === 'done';
      },
    });
}
