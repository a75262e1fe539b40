import { ApiList } from '@/core/ApiList';
import { changePost } from '@/core/data/posts';
import type { Count, PostComment, UnsentComment } from '@/core/data/records';
import { submitForm } from '@/core/request';
import { change, Store } from '@/core/store/Store';

import { countAlike } from './commentList';
import { isSame } from './commentRecords';

type Change = (comments: PostComment[]) => PostComment[];

/** Lists on their way. What happens to the comments meanwhile is done to the list too when it comes. */
const awaited = new Set<{ postId: Count; changes: Change[] }>();

/** Changes the comments of a post wherever it stands. `next` may be applied more than once. */
export function changeComments(postId: Count, next: Change) {
  awaited.forEach((list) => isSame(list.postId, postId) && list.changes.push(next));
  Store.dispatch(
    changePost(postId, (post) => {
      const before = post.comment_list ?? [];
      const comment_list = next(before);
      const more = comment_list.length - before.length;
      return { ...post, comment_list, comment: more ? Number(post.comment) + more : post.comment };
    }),
  );
}

/** Fetches the comments of a post, and finds out which of the unsent ones have arrived after all. */
export async function loadComments(postId: Count, quiet = false) {
  const list = { postId, changes: [] as Change[] };
  awaited.add(list);
  const outcome = await submitForm<PostComment[]>({
    path: ApiList.GETCOMMENT,
    fields: { post_id: postId, action: '3' },
    quiet,
  });
  awaited.delete(list);
  if (outcome.kind !== 'done') return outcome.kind;

  const { data } = outcome.reply;
  const stored = Array.isArray(data) ? data : [];
  const comments = list.changes.reduce((now, next) => next(now), stored);
  Store.dispatch(
    changePost(postId, (post) => ({
      ...post,
      comment_list: comments,
      comment: comments.length,
    })),
  );
  const me = ownProfile()?.id ?? '';
  changeUnsent((unsent) =>
    unsent.filter(
      (sent) => !isSame(sent.post_id, postId) || countAlike(stored, sent, me) <= sent.alike,
    ),
  );
  return outcome.kind;
}

export const ownProfile = () => Store.getState().dashboardReducer.profileData?.data?.profile;

export const unsentComments = () => Store.getState().dashboardReducer.unsentComments;

export function changeUnsent(next: (unsent: UnsentComment[]) => UnsentComment[]) {
  Store.dispatch(change('UNSENT_COMMENTS_STATE_CHANGE', next(unsentComments())));
}
