import type { UserProfile } from '@/core/records/people';
import type { PostComment, UnsentComment } from '@/core/records/posts';
import type { Id } from '@/core/records/shape';

/** What the app calls a comment or a reply until the server has given it an id. */
const TEMPORARY = ['undefined123', 'undefined221'];

export const isSame = (a: Id | undefined, b: Id | undefined) => String(a) === String(b);

type Sender = Pick<UserProfile, 'id' | 'full_name' | 'profile_image'>;

/** A comment as it goes out. A reply travels inside a record that names the comment it answers. */
export function recordToSend(sent: UnsentComment, { id, full_name, profile_image }: Sender) {
  const { number, post_id, comment_id, comment, created_date } = sent;
  const isReply = comment_id !== undefined;
  const sender = { post_id, user_id: id, user_unique_id: id };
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
    unique_ref_number: number,
    comment_count: 0,
    ...said(isReply ? 'undefined_reply123' : TEMPORARY[0]),
    reply: isReply ? [{ comment, comment_id, ...said(TEMPORARY[1]), you_like_on_comment: 0 }] : [],
    you_like_on_comment: 0,
  };
}

/** What the server tells everybody who has the comments of a post open. */
export interface RoomRecord extends PostComment {
  called_for?: string;
  comment_id?: Id;
  post_id?: Id;
  unique_ref_number?: Id;
}

export interface HeardComment {
  comment: PostComment;
  /** The comment that it answers. */
  answered?: Id;
  /** Some servers tell neither the post nor the sender's number. */
  postId?: Id;
  number?: Id;
}

/** Reads a record of the room; null for one that names nothing stored. */
export function heardComment(
  payload: RoomRecord | RoomRecord[] | null | undefined,
): HeardComment | null {
  const record = Array.isArray(payload) ? payload[0] : payload;
  if (!record?.id) return null;
  const isReply = record.called_for === 'reply';
  const said = isReply ? record.reply?.[0] : record;
  if (!said?.id || !said.comment || TEMPORARY.includes(String(said.id))) return null;
  return {
    comment: isReply ? { ...said, user_id: said.user_id ?? record.user_id } : said,
    answered: isReply ? record.comment_id : undefined,
    postId: record.post_id,
    number: record.unique_ref_number,
  };
}

/** Whether this is what became of a comment that the member sent. */
export function isEcho(heard: HeardComment, sent: UnsentComment, memberId: Id): boolean {
  const { comment, answered, postId, number } = heard;
  if (!isSame(comment.user_id, memberId)) return false;
  if (postId !== undefined && !isSame(postId, sent.post_id)) return false;
  if (number !== undefined) return isSame(number, sent.number);
  return comment.comment === sent.comment && isSame(answered, sent.comment_id);
}
