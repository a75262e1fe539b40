import { type Area, done, forMember, refused } from '../frame.ts';
import { meets } from '../friends/relations.ts';
import { type Member, memberById } from '../members.ts';
import { type News, notify } from '../notifications.ts';
import { utcText } from '../times.ts';
import { byline, canSee, likersOf, type Post, POST_GONE, postFor, toggle } from './posts.ts';

const LONGEST = 200;
const COMMENT_GONE = 'This comment is no longer there.';

export interface Comment {
  id: number;
  author: number;
  text: string;
  /** UTC */
  created_date: string;
  likes: Set<number>;
  /** Oldest first. A reply has none. */
  replies: Comment[];
  /** The number that the app has given to it. Later comments can have the same number again. */
  sentAs?: number;
  sentAt?: string;
}

type NewComment = Partial<Comment> & Pick<Comment, 'author' | 'text'>;

let lastId = 0;

const newComment = (given: NewComment): Comment => ({
  id: ++lastId,
  created_date: utcText(),
  likes: new Set(),
  replies: [],
  ...given,
});

export function addComment(post: Post, given: NewComment): Comment {
  post.comments.unshift(newComment(given));
  return post.comments[0];
}

export function addReply(comment: Comment, given: NewComment): Comment {
  comment.replies.push(newComment(given));
  return comment.replies.at(-1)!;
}

/** Leaves out the comments of members whom the viewer can't see. */
export const shownOf = (comments: Comment[], viewer: Member) =>
  comments.filter(({ author }) => meets(viewer.id, author));

/** The record of a comment, or of a reply to the comment `answered`. */
export const commentRecord = (comment: Comment, viewer: Member, answered?: Comment): object => ({
  id: comment.id,
  ...byline(comment.author),
  comment: comment.text,
  created_date: comment.created_date,
  like_on_comment: String(likersOf(comment, viewer).length),
  you_like_on_comment: comment.likes.has(viewer.id) ? 1 : 0,
  ...(answered && { comment_id: answered.id }),
  ...(viewer.id === comment.author && { unique_ref_number: comment.sentAs }),
  reply: shownOf(comment.replies, viewer).map((reply) => commentRecord(reply, viewer, comment)),
});

const byId = (comments: Comment[], id: unknown) =>
  comments.find((comment) => String(comment.id) === String(id));

/** The comment in a socket event. A reply is inside the record of the comment that it answers. */
interface Sent {
  called_for?: string;
  comment?: string;
  comment_id?: number | string;
  created_date?: string;
  unique_ref_number?: number | string;
  reply?: { comment?: string }[];
}

/** Stores a comment or a reply. Returns a text with the reason if that isn't possible. */
function keep(post: Post, author: Member, sent: Sent) {
  const isReply = sent.called_for === 'reply';
  const answered = isReply ? byId(post.comments, sent.comment_id) : undefined;
  if (isReply && !answered) return COMMENT_GONE;
  const text = String((isReply ? sent.reply?.[0]?.comment : sent.comment) ?? '').trim();
  if (!text) return 'Please write a comment.';
  if (text.length > LONGEST) return `A comment has at most ${LONGEST} characters.`;

  // The app repeats a comment if it got no answer, so the comment may be here already.
  const sentAs = Number(sent.unique_ref_number);
  const sentAt = sent.created_date;
  const known = (answered?.replies ?? post.comments).find(
    (other) => other.author === author.id && other.sentAs === sentAs && other.sentAt === sentAt,
  );
  const given = { author: author.id, text, sentAs, sentAt };
  const comment = known ?? (answered ? addReply(answered, given) : addComment(post, given));
  return { comment, answered, isNew: !known };
}

/** The notification about a comment, or about a reply to `answered`. */
export const commentNews = (post: Post, { author, text }: Comment, answered?: Comment): News => {
  const from = memberById(author)!;
  return {
    from,
    type: '5',
    subject: answered ? 'New reply' : 'New comment',
    message: `${from.full_name}: ${text}`,
    other: post.id,
  };
};

const roomOf = (postId: unknown) => `post-${postId}`;

export const comments: Area = {
  events: {
    joinPost: ({ socket, member, data, answer }) => {
      const post = postFor(member, data.post_id);
      if (post) void socket.join(roomOf(post.id));
      else answer('errorMsg', { message: POST_GONE, post_id: data.post_id });
    },

    closePost: ({ socket, data }) => void socket.leave(roomOf(data.post_id)),

    post_comment: async ({ socket, member, data, answer }) => {
      const sent: Sent = (Array.isArray(data.commentData) && data.commentData[0]) || {};
      const unique_ref_number = Number(sent.unique_ref_number);
      const post = postFor(member, data.post_id);
      const kept = post ? keep(post, member, sent) : POST_GONE;
      if (!post || typeof kept === 'string') {
        const { post_id } = data;
        return void answer('errorMsg', { post_id, unique_ref_number, message: kept });
      }

      const about = { post_id: post.id, unique_ref_number };
      const { comment, answered, isNew } = kept;
      const recordFor = (viewer: Member) => {
        const stored = commentRecord(comment, viewer, answered);
        return answered
          ? { ...stored, ...about, called_for: 'reply', reply: [stored] }
          : { ...stored, ...about, called_for: 'main' };
      };
      answer('post_comment_listner', recordFor(member));
      if (!answered) {
        const count = shownOf(post.comments, member).length;
        answer('comment_post_success', { ...about, id: comment.id, comment: count });
      }
      if (!isNew) return;
      // Some members may no longer be allowed to see the post.
      for (const other of await socket.in(roomOf(post.id)).fetchSockets()) {
        const viewer = memberById(other.data.memberId);
        if (!viewer || !canSee(post, viewer) || !meets(viewer.id, member.id)) continue;
        other.emit('post_comment_listner', recordFor(viewer));
      }
      notify(answered?.author ?? post.author, commentNews(post, comment, answered));
    },
  },

  paths: {
    'api/replyOnComment': forMember(({ member, fields }) => {
      const post = postFor(member, fields.post_id);
      if (!post) return refused(POST_GONE);
      const comment = byId(post.comments, fields.comment_id);
      const liked = fields.sub_reply_id
        ? byId(comment?.replies ?? [], fields.sub_reply_id)
        : comment;
      if (!liked) return refused(COMMENT_GONE);
      toggle(liked.likes, member.id);
      return done(commentRecord(liked, member));
    }),
  },
};
