import type { Entry } from '@/core/records/outbox';
import type { UserProfile } from '@/core/records/people';
import type { PostComment } from '@/core/records/posts';
import { type Id, isSame } from '@/core/records/shape';

import type { HeardComment, NewComment } from './commentRecords';

type Comments = PostComment[];

const changed = (comments: Comments, id: Id, next: (comment: PostComment) => PostComment) =>
  comments.map((comment) => (isSame(comment.id, id) ? next(comment) : comment));

/** Adds a comment to a list: on top, or among the replies to the comment that it answers. */
export function withComment(
  comments: Comments,
  { comment, answered }: Pick<HeardComment, 'comment' | 'answered'>,
  isOwn: boolean,
): Comments {
  const added = (list: Comments, first: boolean) => {
    if (list.some(({ id }) => isSame(id, comment.id))) return list;
    return first ? [comment, ...list] : [...list, comment];
  };
  if (answered === undefined) return added(comments, true);
  return changed(comments, answered, (parent) => ({
    ...parent,
    reply: added(parent.reply, isOwn),
  }));
}

export const isCommentLiked = (comment: PostComment) => comment.you_like_on_comment === 1;

const withLike = (liked: boolean) => (comment: PostComment) =>
  liked === isCommentLiked(comment)
    ? comment
    : {
        ...comment,
        you_like_on_comment: liked ? 1 : 0,
        like_on_comment: comment.like_on_comment + (liked ? 1 : -1),
      };

/** Identifies a comment, or a reply to it. */
export interface CommentPlace {
  comment: Id;
  reply?: Id;
}

/** Adds the member's like of a comment or a reply to a list, or removes it. */
export function withCommentLike(
  comments: Comments,
  { comment, reply }: CommentPlace,
  liked: boolean,
): Comments {
  if (reply === undefined) return changed(comments, comment, withLike(liked));
  return changed(comments, comment, (parent) => ({
    ...parent,
    reply: changed(parent.reply, reply, withLike(liked)),
  }));
}

/** The member's own comment, as it looks until the server has sent it back. */
export const ownComment = (
  { comment, created_date }: NewComment,
  id: Id,
  author: UserProfile | undefined,
): PostComment => ({
  id,
  user_id: author?.id ?? '',
  full_name: author?.full_name ?? '',
  profile_image: author?.profile_image ?? '',
  comment,
  created_date,
  like_on_comment: 0,
  you_like_on_comment: 0,
  reply: [],
});

export type UnsentComment = Entry<NewComment>;

/** A comment as the sheet shows it. */
export interface ShownComment extends PostComment {
  /** Set until the server has confirmed that the comment is stored. */
  unsent?: UnsentComment;
  reply: ShownComment[];
}

/** Whether a comment has been stored although the answer was lost. */
const isAmong = (stored: Comments, { comment, unique_ref_number }: NewComment) =>
  stored.some(
    (other) => isSame(other.unique_ref_number, unique_ref_number) && other.comment === comment,
  );

/** The stored comments and replies, with the member's unsent ones on top of each list, the newest first. */
export function withUnsent(
  comments: Comments,
  unsent: UnsentComment[],
  author: UserProfile | undefined,
): ShownComment[] {
  const before = (list: ShownComment[], answered?: Id): ShownComment[] => [
    ...unsent
      .filter(({ content }) => isSame(content.comment_id, answered) && !isAmong(list, content))
      .map((entry) => ({
        ...ownComment(entry.content, `unsent ${entry.number}`, author),
        unsent: entry,
      }))
      .reverse(),
    ...list,
  ];
  return before(
    comments.map((comment) => ({ ...comment, reply: before(comment.reply, comment.id) })),
  );
}
