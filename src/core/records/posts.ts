import { id, list, number, type Of, optional, record, reference, type Shape, text } from './shape';

/** `file_type` is the file's ending: "mp3" is audio; "mp4", "avi" and "mkv" are videos; else a picture. */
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
  /** On the member's own, where the server tells it: the number under which it was sent. */
  unique_ref_number: optional(id),
};

/** Nobody answers a reply. */
const none: Shape<PostComment[]> = { read: () => [], empty: [] };
const reply = record({ ...said, reply: none });

/** A comment on a post, or a reply to one. */
export interface PostComment extends Of<typeof reply> {}
export const postComment: Shape<PostComment> = record({ ...said, reply: list(reply) });

/** What members do with a post, counted; `you_like` and `saved` tell of the member alone. */
export const postCounters = {
  like: number,
  you_like: number,
  comment: number,
  share: number,
  saved: text,
};

export const feedPost = record({
  id,
  /** 0 for a guest's. */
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
  /** On the first post of a page: the number of the list's last page. */
  last_page: optional(number),
});
export interface FeedPost extends Of<typeof feedPost> {}
