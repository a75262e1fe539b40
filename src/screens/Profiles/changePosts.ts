import { Pictures, type PictureSource } from '@/components/picture/ImageAssets';
import { ApiList } from '@/core/connection/ApiList';
import { ask } from '@/core/connection/request';
import { feed, ownPosts, posts } from '@/core/data/posts';
import type { Id } from '@/core/records/shape';
import { forgetOwnPosts } from '@/shared/posts/postActions';

/** What members can do with several of their posts at once. */
export const postChanges = {
  hide: {
    type: '2',
    name: 'Hide',
    picture: Pictures.hide_post,
    title: 'Hide Selected Post ?',
    text: 'Are you sure you want to hide your post? \nThe selected posts will no longer be visible on your wall.',
  },
  unhide: {
    type: '3',
    name: 'Unhide',
    picture: Pictures.eye,
    title: 'Unhide Selected Post ?',
    text: 'Are you sure you want to unhide your post? \nThe selected posts will be visible on your wall.',
  },
  delete: {
    type: '1',
    name: 'Delete',
    picture: Pictures.delete,
    title: 'Delete Post',
    text: 'Are you sure you want to delete your post? \nThe selected posts will be deleted permanently.',
  },
} satisfies Record<string, Record<string, string | PictureSource>>;
export type PostChange = keyof typeof postChanges;

/** Changes the posts with these ids on the server and in all lists. Resolves to true if that has worked. */
export async function changePosts(
  change: PostChange,
  ids: Id[],
  areHidden: boolean,
): Promise<boolean> {
  const fields = { post_id: ids.join(','), type: postChanges[change].type };
  const answer = await ask({ path: ApiList.DELETEHIDEPOST, fields });
  // Without an answer, the server may have done it all the same.
  if (answer.kind === 'noAnswer' && !areHidden) void ownPosts.renew({ all: true });
  if (answer.kind !== 'done') return false;
  // Hidden posts are in no other list, and aren't counted.
  if (areHidden) ids.forEach((id) => posts.change(id, () => null));
  else forgetOwnPosts(ids);
  void ownPosts.renew(change === 'unhide' ? { all: true } : { news: true });
  if (change === 'unhide') void feed.renew({ all: true });
  return true;
}
