import { useEffect, useEffectEvent, useRef } from 'react';

import type { FeedPost, UnsentComment } from '@/core/records/posts';
import type { Id } from '@/core/records/shape';
import { ManageData } from '@/core/ManageData';
import { useStore } from '@/core/store/Store';
import { utcNow } from '@/core/time';
import { showToast } from '@/core/toast';

import { countAlike, withComment } from './commentList';
import { heardComment, isEcho, isSame, recordToSend, type RoomRecord } from './commentRecords';
import { changeComments, changeUnsent, loadComments, ownProfile, unsentComments } from './comments';

/** An answer that comes later still counts. */
const PATIENCE = 4000;

/** The post whose comments are open. */
let openPost: Id | undefined;

/** The numbers of the comments on their way, each with the end of its time. */
const onTheWay = new Map<number, ReturnType<typeof setTimeout>>();

/** Hears the server while comments are open or on their way, and not a moment longer. */
function listen() {
  const isNeeded = openPost !== undefined || onTheWay.size > 0;
  const handlers = { post_comment_listner: hear, errorMsg: hearRefusal, disconnect: giveUpAll };
  for (const [event, handler] of Object.entries(handlers)) {
    ManageData.Socket?.off(event, handler);
    if (isNeeded) ManageData.Socket?.on(event, handler);
  }
}

function stopWaiting(number: number) {
  clearTimeout(onTheWay.get(number));
  onTheWay.delete(number);
  listen();
}

/** Puts a stored comment where it belongs; one of the member's own takes the place of what was sent. */
function hear(payload: RoomRecord | RoomRecord[]) {
  const heard = heardComment(payload);
  if (!heard) return;
  const echoed = unsentComments().filter((sent) => isEcho(heard, sent, ownProfile()?.id ?? ''));
  const sent = echoed.find(({ failed }) => !failed) ?? echoed[0];
  const postId = heard.postId ?? sent?.post_id ?? openPost;
  if (postId === undefined) return;
  changeComments(postId, (comments) => withComment(comments, heard, sent !== undefined));
  if (!sent) return;
  discardComment(sent);
  stopWaiting(sent.number);
}

/** Other areas are refused by the same event, each in its own way. */
function hearRefusal(refusal: { unique_ref_number?: Id; message?: string } | undefined) {
  const number = Number(refusal?.unique_ref_number);
  if (onTheWay.has(number)) giveUp(number, refusal?.message);
}

const giveUpAll = () => [...onTheWay.keys()].forEach((number) => giveUp(number));

/** Leaves a comment to the member, who can send it again. */
function giveUp(number: number, reason = 'Your comment was not sent.') {
  stopWaiting(number);
  if (!unsentComments().some((sent) => sent.number === number)) return;
  mark(number, { failed: true });
  showToast(reason);
}

const mark = (number: number, news: Partial<UnsentComment>) =>
  changeUnsent((unsent) =>
    unsent.map((sent) => (sent.number === number ? { ...sent, ...news } : sent)),
  );

function deliver(sent: UnsentComment) {
  const { number, post_id } = sent;
  const me = ownProfile();
  // While it is cut off, the socket would keep the comment and send it some time later.
  if (!ManageData.Socket?.connected || !me) return giveUp(number);
  onTheWay.set(
    number,
    setTimeout(() => giveUp(number), PATIENCE),
  );
  listen();
  ManageData.Socket.emit('post_comment', { post_id, commentData: [recordToSend(sent, me)] });
}

/** Sends a comment on a post, or a reply to one of its comments. */
export function sendComment({ id, comment_list = [] }: FeedPost, comment: string, answered?: Id) {
  const words = { comment, comment_id: answered };
  const waiting = unsentComments().filter(
    (sent) =>
      isSame(sent.post_id, id) && sent.comment === comment && isSame(sent.comment_id, answered),
  );
  const sent: UnsentComment = {
    ...words,
    post_id: id,
    number: 1 + Math.floor(Math.random() * 100_000),
    created_date: utcNow(),
    failed: false,
    alike: countAlike(comment_list, words, ownProfile()?.id ?? '') + waiting.length,
  };
  changeUnsent((unsent) => [sent, ...unsent]);
  deliver(sent);
}

/** Tries once more, unless the comment has arrived without anybody saying so. */
export async function sendAgain(sent: UnsentComment) {
  mark(sent.number, { failed: false });
  const answer = await loadComments(sent.post_id, true);
  if (!unsentComments().some(({ number }) => number === sent.number)) return;
  if (answer === 'noAnswer') giveUp(sent.number);
  else deliver(sent);
}

export const discardComment = ({ number }: UnsentComment) =>
  changeUnsent((unsent) => unsent.filter((sent) => sent.number !== number));

/** Stays in a post's room while its comments are open. `onReturn` runs when a lost connection is back. */
export function useCommentRoom(postId: Id, onReturn: () => void) {
  const socket = useStore((state) => state.globalReducer.socketConnection);
  const cutOff = useRef(false);
  const returned = useEffectEvent(onReturn);

  useEffect(() => {
    openPost = postId;
    listen();
    const leave = () => void (cutOff.current = true);
    const join = () => {
      socket?.emit('joinPost', { post_id: postId });
      if (cutOff.current) returned();
      cutOff.current = false;
    };
    if (socket?.connected) join();
    else leave();
    socket?.on('connect', join);
    socket?.on('disconnect', leave);
    return () => {
      openPost = undefined;
      listen();
      socket?.off('connect', join);
      socket?.off('disconnect', leave);
      if (socket?.connected) socket.emit('closePost', { post_id: postId });
    };
  }, [postId, socket]);
}
