import { useEffect } from 'react';

import { ManageData } from '@/core/connection/ManageData';
import { outboxOf } from '@/core/connection/outbox';
import { onLoginEnd } from '@/core/connection/session';
import { askSocket, emitNow, onSocket } from '@/core/connection/socket';
import { showToast } from '@/core/device/toast';
import { useSocketEvent } from '@/core/hooks/useSocketEvent';
import { type Id, isAmong, isSame } from '@/core/records/shape';
import { Store } from '@/core/store/Store';
import { utcNow } from '@/core/text/time';

import { ownComment, type UnsentComment, withComment } from './commentList';
import {
  commentAnswer,
  heardComment,
  isEcho,
  newComment,
  type NewComment,
  recordToSend,
} from './commentRecords';
import { addComment, loadComments, ownProfile } from './comments';

/** The member's comments and replies that the server hasn't confirmed yet. */
export const unsentComments = outboxOf<NewComment>('comment', {
  reads: newComment,
  send({ content }) {
    const me = ownProfile();
    if (!me) return;
    keepRooms();
    emitNow('post_comment', {
      post_id: content.post_id,
      commentData: [recordToSend(content, me)],
    });
  },
  doneElsewhere({ post_id }) {
    keepRooms();
    void loadComments(post_id);
  },
});

const unsent = () => unsentComments.among(Store.getState().globalReducer.outbox);
const byNumber = (number: Id) =>
  unsent().find(({ content }) => isSame(content.unique_ref_number, number));

/** The post whose comments are open. */
let openPost: Id | undefined;
/**
 * The posts whose rooms were joined on the current connection. The server sends new comments on a post to
 * everybody in its room.
 */
let joined: Id[] = [];

/**
 * Joins the rooms of the open post and of posts with comments that are being sent. Leaves all other rooms.
 */
function keepRooms() {
  const awaited = unsent().filter(({ state }) => state === 'sending');
  const wanted = awaited.map(({ content }) => content.post_id);
  if (openPost !== undefined) wanted.push(openPost);

  for (const post_id of joined.filter((room) => !isAmong(wanted, room))) {
    emitNow('closePost', { post_id });
  }
  joined = joined.filter((room) => isAmong(wanted, room));
  for (const post_id of wanted) {
    if (!isAmong(joined, post_id) && emitNow('joinPost', { post_id })) joined.push(post_id);
  }
}

function arrived({ number }: UnsentComment) {
  unsentComments.sent(number);
  keepRooms();
}

onSocket('connect', keepRooms);
onSocket('disconnect', () => void (joined = []));

/**
 * The ids of received comments. If the server sends no numbers, a comment that arrives twice must not confirm
 * two unsent ones with the same text.
 */
const received = new Set<string>();

/** Adds a stored comment to its post. If the member has written it, it replaces the unsent comment. */
onSocket('post_comment_listner', (payload) => {
  const heard = heardComment(payload);
  if (!heard) return;
  const isRepeated = heard.number === undefined && received.has(String(heard.comment.id));
  received.add(String(heard.comment.id));
  const me = ownProfile()?.id ?? '';
  const echoed = unsent().filter(({ content }) => !isRepeated && isEcho(heard, content, me));
  const sent = echoed.find(({ state }) => state === 'sending') ?? echoed[0];
  const postId = heard.postId ?? sent?.content.post_id ?? openPost;
  if (postId === undefined) return;
  addComment(postId, (comments) => withComment(comments, heard, sent !== undefined));
  if (sent) arrived(sent);
});

/** Tells the author that a comment is stored. This also works if the event above was lost. */
onSocket('comment_post_success', (payload) => {
  const answer = commentAnswer.read(payload);
  const sent = answer && byNumber(answer.unique_ref_number);
  if (!sent) return;
  const { post_id, comment_id: answered } = sent.content;
  if (answer.id === undefined) {
    void loadComments(post_id);
  } else {
    const comment = ownComment(sent.content, answer.id, ownProfile());
    addComment(post_id, (comments) => withComment(comments, { comment, answered }, true));
  }
  arrived(sent);
});

/** Other areas use this event too. So it only counts if it names one of the comments. */
onSocket('errorMsg', (payload) => {
  const answer = commentAnswer.read(payload);
  const refused = answer && byNumber(answer.unique_ref_number);
  if (!refused) return;
  const reason = answer.message || 'Your comment was not accepted.';
  unsentComments.refused(refused.number, reason);
  showToast(reason);
  keepRooms();
});

const numbers = new Set<number>();

/**
 * A number that no other comment has had since the login, so that a late answer is matched to the right
 * comment.
 */
function newNumber(): number {
  const number = 1 + Math.floor(Math.random() * 100_000);
  if (numbers.has(number) || byNumber(number)) return newNumber();
  numbers.add(number);
  return number;
}

onLoginEnd(() => {
  received.clear();
  numbers.clear();
});

const WAITING = 'Your comment is waiting to be sent.';

/** Sends a comment on a post, or a reply to one of its comments. */
export function sendComment(post_id: Id, comment: string, comment_id?: Id) {
  const created_date = utcNow();
  const unique_ref_number = newNumber();
  const content = { post_id, comment_id, comment, created_date, unique_ref_number };
  void unsentComments.add(content, WAITING);
}

export const sendAgain = (comment: UnsentComment) =>
  void unsentComments.sendAgain(comment, WAITING);

const ENTRY = 1000;

/**
 * Waits until the server has put the member into the joined rooms, so that no new comment is missed. The
 * server doesn't confirm this, but it answers in order: an answer to a later request is enough.
 */
export const entered = () =>
  askSocket(
    'unread_count',
    { user_id: ManageData.LoginUserID },
    { unread_count_response: () => true },
    ENTRY,
  );

/**
 * Receives new comments on a post while its comments are open. `onReturn` runs when the connection is back.
 */
export function useCommentRoom(postId: Id, onReturn: () => void) {
  useEffect(() => {
    openPost = postId;
    keepRooms();
    return () => {
      openPost = undefined;
      keepRooms();
    };
  }, [postId]);
  useSocketEvent('connect', onReturn);
}
