import { paged } from '../frame.ts';
import type { Member } from '../members.ts';
import { commentRecord, shownOf } from './comments.ts';
import { audienceOf, byline, likersOf, type Post } from './posts.ts';
import { isSaved } from './saves.ts';

export const countsOf = (post: Post, viewer: Member) => ({
  like: likersOf(post, viewer).length,
  you_like: post.likes.has(viewer.id) ? 1 : 0,
  comment: shownOf(post.comments, viewer).length,
  share: String(post.shares),
  saved: isSaved(post, viewer) ? '1' : '0',
});

/** The `ref_id` of a post. Requests that delete a post or a file of it use this number. */
export const refOf = ({ id }: Post) => 1000 + id;

/** The record of a post, as the viewer may see it. */
export const postRecord = (post: Post, viewer: Member) => ({
  id: post.id,
  ...byline(post.author),
  ...(post.guest && { full_name: post.guest }),
  created_date: post.created_date,
  type: String(post.type),
  subject: post.subject,
  description: post.description,
  video_url: post.video_url,
  share_with: String(audienceOf(post)),
  files: post.files,
  ref_id: refOf(post),
  ...countsOf(post, viewer),
  comment_list: shownOf(post.comments, viewer).map((comment) => commentRecord(comment, viewer)),
});

/** One page of posts. Each post contains the number of the last page. */
export function postPage(posts: Post[], viewer: Member, page?: string) {
  const { items, last_page, page_no } = paged(posts, page);
  return { page_no, data: items.map((post) => ({ ...postRecord(post, viewer), last_page })) };
}
