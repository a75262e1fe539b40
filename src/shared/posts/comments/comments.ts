import { ApiList } from '@/core/connection/ApiList';
import { ask } from '@/core/connection/request';
import { posts } from '@/core/data/posts';
import { feedPost, type PostComment, postComment } from '@/core/records/posts';
import { type Id, list } from '@/core/records/shape';
import { Store } from '@/core/store/Store';

/**
 * Changes the comments of a post everywhere, and its count. `next` may be called more than once. The count
 * leaves out replies, but includes comments that the server has not sent.
 */
export function addComment(postId: Id, next: (comments: PostComment[]) => PostComment[]) {
  posts.change(postId, (post) => {
    const comment_list = next(post.comment_list);
    const more = comment_list.length - post.comment_list.length;
    return { ...post, comment_list, comment: Math.max(post.comment + more, comment_list.length) };
  });
}

export const commentsOf = (post_id: Id) => ({
  path: ApiList.GETCOMMENT,
  fields: { post_id, action: '3' },
  reads: list(postComment),
});

/** Loads the comments of a post. The count on the post's card doesn't change. */
export async function loadComments(postId: Id) {
  const renew = posts.reading();
  const answer = await ask(commentsOf(postId));
  const comments = answer.kind === 'done' ? answer.data : [];
  const [{ comment_list }] = renew([{ ...feedPost.read({ id: postId })!, comment_list: comments }]);
  if (answer.kind === 'done') {
    posts.change(postId, (post) => ({ ...post, comment_list }), renew.age);
  }
  return answer.kind;
}

export const ownProfile = () => Store.getState().dashboardReducer.profileData?.data.profile;
