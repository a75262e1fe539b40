import { id, list, number, type Of, optional, record, reference, type Shape, text } from './shape';

/** `file_type` is the extension: "mp3" is audio; "mp4", "avi" and "mkv" are videos; others are pictures. */
export const postFile = record({ id, file_type: text, image: text, thumbnail: text });
export interface PostFile extends Of<typeof postFile> {}

const said = {
  id,
  user_id: reference,
  full_name: text,
  profile_image: text,
  comment: text,
  /** UTC */
  created_date: text,
  like_on_comment: number,
  you_like_on_comment: number,
  /** The number that the app sent with the member's own comment. The server doesn't always return it. */
  unique_ref_number: optional(id),
};

/** A reply has no replies of its own. */
const none: Shape<PostComment[]> = { read: () => [], empty: [] };
const reply = record({ ...said, reply: none });

/** A comment on a post, or a reply to one. */
export interface PostComment extends Of<typeof reply> {}
export const postComment: Shape<PostComment> = record({ ...said, reply: list(reply) });

/** The counters of a post; `you_like` and `saved` are about the signed-in member. */
export const postCounters = {
  like: number,
  you_like: number,
  comment: number,
  share: number,
  saved: text,
};

export const feedPost = record({
  id,
  /** 0 if a guest has written the post. */
  user_id: reference,
  full_name: text,
  profile_image: text,
  /** UTC */
  created_date: text,
  type: number,
  subject: text,
  description: text,
  video_url: text,
  share_with: optional(number),
  files: list(postFile),
  ...postCounters,
  comment_list: list(postComment),
  ref_id: optional(id),
  /** The number of pages of the list. Only the first post of a page has it. */
  last_page: optional(number),
});
export interface FeedPost extends Of<typeof feedPost> {}

const STORED_COMMENTS = 3;

/**
 * Posts as they are copied to the device: with their latest comments only, so that the app starts quickly.
 * `comment` still counts them all.
 */
export const forCopy = (posts: FeedPost[]): FeedPost[] =>
  posts.map((post) => ({ ...post, comment_list: post.comment_list.slice(0, STORED_COMMENTS) }));
