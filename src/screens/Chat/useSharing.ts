/*
 * Sends a post to a friend over the socket as a text message and waits for the answer that belongs
 * to it. `share` runs `send` as a task; `send` takes the message from `unanswered` or has
 * `messageTo` write one, and on success `arrive` stores and counts it. The map lives outside the
 * hook, so a message without an answer outlasts the screen and keeps its id for the next attempt.
 */
import { type OwnMessage, storeSent } from '@/core/chat/storeSent';
import { newId } from '@/core/chat/writing';
import { ManageData } from '@/core/connection/ManageData';
import { CHECK_CONNECTION } from '@/core/connection/sending';
import { onLoginEnd } from '@/core/connection/session';
import { askSocket, emitNow, isOnline } from '@/core/connection/socket';
import { feed } from '@/core/data/posts';
import { longLink } from '@/core/data/shareLinks';
import { showToast } from '@/core/device/toast';
import { useTask } from '@/core/hooks/useTask';
import { CHAT_MESSAGE_TYPE_TEXT } from '@/core/records/chat';
import type { FriendSummary } from '@/core/records/people';
import { id, isSame, number, type Of, optional, record, text } from '@/core/records/shape';
import type { RouteParams } from '@/navigation/params';
import { actOnPost, postAction } from '@/shared/posts/postActions';

/** How long to wait for an answer, in milliseconds. */
const PATIENCE = 15_000;

const answer = record({
  message_id: optional(id),
  chat_id: optional(id),
  timestamp: optional(number),
  message: text,
});

/**
 * Messages without an answer, by post and friend. They may have arrived. They keep their ids when they are
 * sent again, so that nobody gets them twice.
 */
const unanswered = new Map<string, OwnMessage>();
onLoginEnd(() => unanswered.clear());

/** Returns a function that reads the answer to a message. It ignores answers that name another one. */
const about = (message_id: string) => (payload: unknown) => {
  // An answer without a `message_id` counts as being about this message, because the id falls back
  // to the one that was sent. So does a payload that can't be read; its text is empty, and `send`
  // then shows a sentence of its own.
  const said = answer.read(payload) ?? { message: '' };
  return isSame(said.message_id ?? message_id, message_id) ? said : undefined;
};

/** Sends a post to friends as a chat message, to one at a time. */
export function useSharing({ shareItem: post, shareLink = '' }: RouteParams['SharePostInApp']) {
  const { busy, run } = useTask();
  const postFields = {
    post_user_name: post.full_name,
    post_user_id: post.user_id,
    post_id: post.id,
  };

  function messageTo(partner: FriendSummary): OwnMessage {
    const written = Math.floor(Date.now() / 1000);
    const link = longLink({ type: 'post', post_id: post.id, post_userId: post.user_id });
    // The first text that isn't blank wins. With a share link of two spaces and the description "
    // Hello ", the message is "Hello"; if both are blank, it is the long link.
    const message = shareLink.trim() || post.description.trim() || link;
    const message_type = CHAT_MESSAGE_TYPE_TEXT;
    return { partner, written, message_id: newId(), message, message_type };
  }

  async function send(friend: FriendSummary) {
    const key = `${post.id} ${friend.user_id}`;
    const sent = unanswered.get(key) ?? messageTo(friend);
    const { message_id, message, message_type } = sent;
    const event = {
      chat_id: '',
      sender_id: ManageData.LoginUserID,
      chat_type: 3,
      receiver_id: friend.user_id,
      message_id,
      message,
      message_type,
      ...postFields,
    };
    const read = about(message_id);
    const answers = { shared: read, errorMsg: read, blocked_listner: read };
    const reply = await askSocket('sharemessages', event, answers, PATIENCE);

    // Every reply settles the message except a missing one, which puts it back below. After a
    // refusal, the next attempt therefore gets a new id.
    unanswered.delete(key);
    if (reply.kind === 'shared') {
      arrive(sent, reply.data);
    } else if (reply.kind === 'noAnswer') {
      unanswered.set(key, sent);
      showToast(isOnline() ? 'There was no answer. Please try again.' : CHECK_CONNECTION);
    } else if ('data' in reply) {
      showToast(reply.data.message || `${friend.full_name} can’t be reached.`);
    }
  }

  function arrive(sent: OwnMessage, { chat_id, timestamp }: Of<typeof answer>) {
    showToast('Post shared successfully.');
    if (chat_id !== undefined) {
      // Storing isn't awaited and its failure is dropped: the post has already been shared, so an
      // error here must not look like a failed share.
      void storeSent(sent, { chat_id, timestamp }, postFields).catch(() => undefined);
    }
    emitNow('unread_count', { user_id: sent.partner.user_id });
    void actOnPost(post.id, postAction(post.id, 'countShare', { share_count: 1 }));
    void feed.renew({ news: true });
  }

  return { busy, share: (friend: FriendSummary) => run(() => send(friend)) };
}
