import type { UserProfile } from '@/core/records/people';
import type { PostComment, UnsentComment } from '@/core/records/posts';
import type { Id } from '@/core/records/shape';

import { type HeardComment, isSame } from './commentRecords';

type Comments = PostComment[];

const changed = (comments: Comments, id: Id, next: (comment: PostComment) => PostComment) =>
  comments.map((comment) => (isSame(comment.id, id) ? next(comment) : comment));

/** A list with a comment that was heard of: on top, or as a reply to the comment that it answers. */
export function withComment(comments: Comments, heard: HeardComment, isOwn: boolean): Comments {
  const { comment, answered } = heard;
  const added = (list: Comments, first: boolean) => {
    if (list.some(({ id }) => isSame(id, comment.id))) return list;
    return first ? [comment, ...list] : [...list, comment];
  };
  if (answered === undefined) return added(comments, true);
  return changed(comments, answered, (parent) => ({
    ...parent,
    reply: added(parent.reply ?? [], isOwn),
  }));
}

export const isCommentLiked = (comment: PostComment) => Number(comment.you_like_on_comment) === 1;

const withLike = (liked: boolean) => (comment: PostComment) =>
  liked === isCommentLiked(comment)
    ? comment
    : {
        ...comment,
        you_like_on_comment: liked ? 1 : 0,
        like_on_comment: Number(comment.like_on_comment) + (liked ? 1 : -1),
      };

/** Names a comment, or a reply to it. */
export interface CommentPlace {
  comment: Id;
  reply?: Id;
}

/** A list with or without the member's like in one place. */
export function withCommentLike(
  comments: Comments,
  { comment, reply }: CommentPlace,
  liked: boolean,
): Comments {
  if (reply === undefined) return changed(comments, comment, withLike(liked));
  return changed(comments, comment, (parent) => ({
    ...parent,
    reply: changed(parent.reply ?? [], reply, withLike(liked)),
  }));
}

type Wording = Pick<UnsentComment, 'comment' | 'comment_id'>;

/** How many comments of a member's say just this in the same place. */
export function countAlike(comments: Comments, { comment, comment_id }: Wording, memberId: Id) {
  const place =
    comment_id === undefined
      ? comments
      : (comments.find(({ id }) => isSame(id, comment_id))?.reply ?? []);
  return place.filter((other) => isSame(other.user_id, memberId) && other.comment === comment)
    .length;
}

/** A comment as the sheet shows it. */
export interface ShownComment extends PostComment {
  /** Set while it isn't known to have arrived. */
  unsent?: UnsentComment;
  reply: ShownComment[];
}

/** The stored comments with those that are still to arrive, each before its kin. */
export function withUnsent(
  comments: Comments,
  unsent: UnsentComment[],
  author: UserProfile | undefined,
): ShownComment[] {
  const before = (list: ShownComment[], answered?: Id): ShownComment[] => [
    ...unsent
      .filter(({ comment_id }) => isSame(comment_id, answered))
      .map((sent) => ({
        id: `unsent ${sent.number}`,
        user_id: author?.id ?? '',
        full_name: author?.full_name ?? '',
        profile_image: author?.profile_image ?? '',
        comment: sent.comment,
        created_date: sent.created_date,
        like_on_comment: 0,
        you_like_on_comment: 0,
        reply: [],
        unsent: sent,
      })),
    ...list,
  ];
  return before(
    comments.map((comment) => ({ ...comment, reply: before(comment.reply ?? [], comment.id) })),
  );
}
