import { ApiList } from '@/core/ApiList';
import { posts } from '@/core/data/posts';
import { type PostComment, postComment } from '@/core/records/posts';
import { type Id, isSame, list } from '@/core/records/shape';
import { ask } from '@/core/request';
import { Store } from '@/core/store/Store';

type Change = (comments: PostComment[]) => PostComment[];

/** Lists on their way. What happens to the comments meanwhile is done to the list too when it comes. */
const awaited = new Set<{ postId: Id; changes: Change[] }>();

/** Changes the comments of a post wherever it stands. `next` may be applied more than once. */
export function changeComments(postId: Id, next: Change) {
  awaited.forEach(({ postId: id, changes }) => isSame(id, postId) && changes.push(next));
  posts.change(postId, (post) => {
    const comment_list = next(post.comment_list);
    const more = comment_list.length - post.comment_list.length;
    // Some may have come unheard, and some servers send only the newest along with a post.
    const comment = more ? Math.max(post.comment + more, comment_list.length) : post.comment;
    return { ...post, comment_list, comment };
  });
}

/** Fetches the comments of a post. Its card goes on counting for itself. */
export async function loadComments(postId: Id) {
  const awaitedList = { postId, changes: [] as Change[] };
  awaited.add(awaitedList);
  const answer = await ask({
    path: ApiList.GETCOMMENT,
    fields: { post_id: postId, action: '3' },
    reads: list(postComment),
  });
  awaited.delete(awaitedList);
  if (answer.kind === 'done') {
    const comment_list = awaitedList.changes.reduce((now, next) => next(now), answer.data);
    posts.change(postId, (post) => ({ ...post, comment_list }));
  }
  return answer.kind;
}

export const ownProfile = () => Store.getState().dashboardReducer.profileData?.data.profile;
