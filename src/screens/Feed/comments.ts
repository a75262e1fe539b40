import { ApiList } from '@/core/ApiList';
import { posts } from '@/core/data/posts';
import { type PostComment, postComment, type UnsentComment } from '@/core/records/posts';
import { type Id, list } from '@/core/records/shape';
import { ask } from '@/core/request';
import { change, Store } from '@/core/store/Store';

import { countAlike } from './commentList';
import { isSame } from './commentRecords';

type Change = (comments: PostComment[]) => PostComment[];

/** Lists on their way. What happens to the comments meanwhile is done to the list too when it comes. */
const awaited = new Set<{ postId: Id; changes: Change[] }>();

/** Changes the comments of a post wherever it stands. `next` may be applied more than once. */
export function changeComments(postId: Id, next: Change) {
  awaited.forEach((list) => isSame(list.postId, postId) && list.changes.push(next));
  posts.change(postId, (post) => {
    const comment_list = next(post.comment_list);
    const more = comment_list.length - post.comment_list.length;
    return { ...post, comment_list, comment: post.comment + more };
  });
}

/** Fetches the comments of a post, and finds out which of the unsent ones have arrived after all. */
export async function loadComments(postId: Id, quiet = false) {
  const awaitedList = { postId, changes: [] as Change[] };
  awaited.add(awaitedList);
  const outcome = await ask({
    path: ApiList.GETCOMMENT,
    fields: { post_id: postId, action: '3' },
    reads: list(postComment),
    quiet,
  });
  awaited.delete(awaitedList);
  if (outcome.kind !== 'done') return outcome.kind;

  const stored = outcome.data;
  const comments = awaitedList.changes.reduce((now, next) => next(now), stored);
  posts.change(postId, (post) => ({ ...post, comment_list: comments, comment: comments.length }));
  const me = ownProfile()?.id ?? '';
  changeUnsent((unsent) =>
    unsent.filter(
      (sent) => !isSame(sent.post_id, postId) || countAlike(stored, sent, me) <= sent.alike,
    ),
  );
  return outcome.kind;
}

export const ownProfile = () => Store.getState().dashboardReducer.profileData?.data.profile;

export const unsentComments = () => Store.getState().dashboardReducer.unsentComments;

export function changeUnsent(next: (unsent: UnsentComment[]) => UnsentComment[]) {
  Store.dispatch(change('UNSENT_COMMENTS_STATE_CHANGE', next(unsentComments())));
}
