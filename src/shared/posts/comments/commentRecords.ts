import type { UserProfile } from '@/core/records/people';
import { type PostComment, postComment } from '@/core/records/posts';
import { type Id, id, isSame, number, type Of, optional, record, text } from '@/core/records/shape';

/** The ids of a comment and a reply before the server gives them real ones. */
const TEMPORARY = ['undefined123', 'undefined221'];

/** A comment that the member has written, or a reply. */
export const newComment = record({
  post_id: id,
  /** The comment that it answers. */
  comment_id: optional(id),
  comment: text,
  created_date: text,
  /** From 1 to 100000. With this number, the server recognizes a comment that is sent twice. */
  unique_ref_number: number,
});
export type NewComment = Of<typeof newComment>;

type Sender = Pick<UserProfile, 'id' | 'full_name' | 'profile_image'>;

/** A comment as it is sent. A reply is wrapped in a record that names the comment it answers. */
export function recordToSend(sent: NewComment, { id: user_id, full_name, profile_image }: Sender) {
  const { unique_ref_number, post_id, comment_id, comment, created_date } = sent;
  const isReply = comment_id !== undefined;
  const sender = { post_id, user_id, user_unique_id: user_id };
  const said = (temporaryId: string) => ({
    created_date,
    full_name,
    id: temporaryId,
    like_on_comment: 0,
    profile_image,
  });
  return {
    called_for: isReply ? 'reply' : 'main',
    ...(isReply ? { comment_id, ...sender, comment: '' } : { comment, ...sender }),
    unique_ref_number,
    comment_count: 0,
    ...said(isReply ? 'undefined_reply123' : TEMPORARY[0]),
    reply: isReply ? [{ comment, comment_id, ...said(TEMPORARY[1]), you_like_on_comment: 0 }] : [],
    you_like_on_comment: 0,
  };
}

/**
 * The additional fields of a comment that the server sends to everybody who has the comments of the post
 * open.
 */
const address = record({
  /** "reply" if the record only contains a reply. */
  called_for: text,
  comment_id: optional(id),
  post_id: optional(id),
  unique_ref_number: optional(id),
});

export interface HeardComment {
  comment: PostComment;
  /** The comment that it answers. */
  answered?: Id;
  /** Some servers send neither the id of the post nor the author's number for the comment. */
  postId?: Id;
  number?: Id;
}

/**
 * Reads a comment that the server has sent to everybody, alone or in a list. Returns null if it isn't stored.
 */
export function heardComment(payload: unknown): HeardComment | null {
  const record = Array.isArray(payload) ? payload[0] : payload;
  const about = address.read(record);
  const heard = postComment.read(record);
  if (!about || !heard?.id) return null;
  const isReply = about.called_for === 'reply';
  const comment = isReply ? heard.reply[0] : heard;
  if (!comment?.id || !comment.comment || TEMPORARY.includes(String(comment.id))) return null;
  return {
    comment: { ...comment, user_id: comment.user_id || heard.user_id },
    answered: isReply ? about.comment_id : undefined,
    postId: about.post_id,
    number: about.unique_ref_number,
  };
}

/** Whether a comment sent to everybody is the one that this member wrote. */
export function isEcho(heard: HeardComment, sent: NewComment, memberId: Id): boolean {
  const { comment, answered, postId, number: reference } = heard;
  if (!isSame(comment.user_id, memberId)) return false;
  if (postId !== undefined && !isSame(postId, sent.post_id)) return false;
  if (reference !== undefined) return isSame(reference, sent.unique_ref_number);
  return comment.comment === sent.comment && isSame(answered, sent.comment_id);
}

/** The answer that only the author of a comment gets: that it is stored, or why it isn't. */
export const commentAnswer = record({
  unique_ref_number: id,
  /** The id of the stored comment. */
  id: optional(id),
  message: text,
});
