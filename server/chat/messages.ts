/*
 * Handles the events with which members send, confirm, read and delete messages. New messages,
 * shared posts included, go through `take`, which checks them, stores them with `addMessage` and
 * hands them to `post` for delivery. Confirmations go to the box of the login and may lead to
 * receipts for the other side. A deletion marks the message for one member and stops its delivery,
 * but the message stays stored.
 */
import type { Area } from '../frame.ts';
import { hasBlocked, hasParted } from '../friends/relations.ts';
import { hasDisconnected, isMatrimony } from '../matrimony/connections.ts';
import { isPresent, type Member, memberById } from '../members.ts';
import { type News, notify } from '../notifications.ts';
import {
  addMessage,
  conversationById,
  conversationOf,
  type Message,
  messageById,
  readUpTo,
  type SharedPost,
} from './conversations.ts';
import { forget, post, withdraw } from './mail.ts';
import { isThere } from './presence.ts';
import { arrive, type ChatEvent, tellReceipts } from './receipts.ts';

const LONGEST = 20_000;
/** The known types of messages. The app can't show any others. */
const KINDS = ['1', '4', '5', '7', '8', '10'];

export const messageNews = (from: Member, chatId: string): News => ({
  from,
  type: '1',
  subject: 'New message',
  message: `${from.full_name} has written to you.`,
  other: chatId,
});

/** Returns the reason if a message must be refused. */
function faultOf(sender: Member, receiver: Member, data: Record<string, unknown>) {
  // The first fault found is the one that the sender reads, so the order of these checks matters.
  if (!data.message_id || !data.message) return 'There is nothing in this message.';
  if (String(data.message).length > LONGEST) return 'This message is too long.';
  if (!KINDS.includes(String(data.message_type ?? '1'))) return 'This kind of message is unknown.';
  // A repetition by the same sender to the same receiver has already returned in `take`. What
  // remains is an id that belongs to another message, which `addMessage` would replace in the
  // lookup by id.
  if (messageById(data.message_id)) return 'This message could not be sent.';
  if (hasBlocked(sender.id, receiver.id)) return `You have blocked ${receiver.full_name}.`;
  // The kind of pair decides which test counts. It is then asked in both directions, since either
  // side may have ended the contact.
  const hasLeft = isMatrimony(sender.id, receiver.id) ? hasDisconnected : hasParted;
  if (hasLeft(sender.id, receiver.id)) return `You have unfriended ${receiver.full_name}.`;
  if (hasLeft(receiver.id, sender.id)) return `${receiver.full_name} has unfriended you.`;
  return undefined;
}

/** Stores and delivers a message. Returns undefined if it was refused; the sender has been told why. */
function take(event: ChatEvent, shared: SharedPost[] = []): Message | undefined {
  const { socket, member, data, answer } = event;
  const { message_id } = data;
  const receiver = memberById(data.receiver_id);
  // The app repeats a message if it got no answer, so the message may be here already.
  const known = messageById(message_id);
  // Sender and receiver must both match. The stored message is returned without a second delivery,
  // so the app gets the same time as before.
  if (known?.sender_id === member.id && known.receiver_id === receiver?.id) return known;

  const isReachable = receiver && receiver !== member && isPresent(receiver);
  // Comes before `faultOf`, because a block by the receiver has an event of its own, while the
  // other reasons are sent as text.
  if (isReachable && hasBlocked(receiver.id, member.id)) {
    return void answer('blocked_listner', { message_id });
  }
  const fault = isReachable ? faultOf(member, receiver, data) : 'This member is not available.';
  if (!isReachable || fault) return void answer('errorMsg', { message: fault, message_id });

  // The time is the server's, in whole seconds: 1700000000999 milliseconds become 1700000000.
  // Messages of the same second are put in order by their ids.
  const message = addMessage({
    message_id: String(message_id),
    message_type: String(data.message_type ?? '1'),
    message: String(data.message),
    timestamp: Math.floor(Date.now() / 1000),
    sender_id: member.id,
    receiver_id: receiver.id,
    Sharedmessage: shared,
  });
  // The message is stored by now, so a confirmation that comes back finds it by its id.
  post(message, socket);
  if (!isThere(socket, receiver.id)) notify(receiver.id, messageNews(member, message.chat_id));
  return message;
}

/** Finds the messages that an event refers to, but only in the member's own conversations. */
const named = ({ member, data }: ChatEvent) =>
  [data.msg_unique_id]
    .flat()
    .flatMap((id) => messageById(id) ?? [])
    .filter(({ sender_id, receiver_id }) => [sender_id, receiver_id].includes(member.id));

/** Deletes messages for a member, on all devices. */
function takeAway({ socket }: ChatEvent, messages: Message[], member: number) {
  if (messages.length === 0) return;
  for (const message of messages) {
    // Both steps are needed: the mark hides the message whenever the conversation is read again,
    // and `withdraw` takes it out of boxes from which it hasn't been fetched.
    message.deletedFor.add(member);
    withdraw(message, member);
  }
  const msg_unique_id = messages.map(({ message_id }) => message_id);
  // The connection that asked gets no event; the member's other tabs and devices do.
  for (const other of socket.nsp.sockets.values()) {
    const isMeant = other !== socket && other.data.memberId === member;
    if (isMeant) other.emit('msg_deleted', { msg_unique_id });
  }
}

export const messages: Area = {
  events: {
    sendMessage: (event) => {
      const message = take(event);
      if (!message) return;
      const { chat_id, message_id, timestamp } = message;
      event.answer('sent', { chat_id, message_id, timestamp });
    },

    sharemessages: (event) => {
      // Picks these three fields, so that nothing else from the event is stored with the shared
      // post.
      const { post_user_name, post_user_id, post_id } = event.data as unknown as SharedPost;
      const message = take(event, [{ post_user_name, post_user_id, post_id }]);
      if (!message) return;
      const { chat_id, message_id, timestamp } = message;
      event.answer('shared', { chat_id, message_id, timestamp });
    },

    received: (event) => {
      const message = messageById(event.data.last_msg_id);
      if (!message) return;
      // `post` puts a message into the boxes of both members, so the sender's logins confirm it
      // here too.
      forget(event.socket, message);
      if (message.sender_id !== event.member.id) return arrive(event, [message]);
      // The sender's phone has stored the message now. If receipts came before that, it needs them again.
      const isOld = message.send_status > 1;
      if (isOld) tellReceipts(event, message.receiver_id, conversationById(message.chat_id)!);
    },

    read_all_msgs: (event) => {
      const { member, data } = event;
      // The order of the two ids doesn't matter: 7 and 3 lead to `chat-3-7`, as do 3 and 7.
      const conversation = conversationOf(member.id, Number(data.receiver_id));
      if (!conversation) return;
      // The states have to change first, since the receipts are about the conversation as it is
      // afterwards.
      readUpTo(member.id, conversation, data.last_msg_id);
      tellReceipts(event, member.id, conversation);
    },

    msg_delete_for_me: (event) => takeAway(event, named(event), event.member.id),

    msg_delete_for_everyone: (event) => {
      // Messages that the partner wrote are dropped here, because only their sender can delete
      // them for everyone.
      const own = named(event).filter(({ sender_id }) => sender_id === event.member.id);
      takeAway(event, own, event.member.id);
      // The ids may come from several conversations. Each receiver is handled once, and hears only
      // of the messages that were sent to them.
      for (const receiver of new Set(own.map(({ receiver_id }) => receiver_id))) {
        const theirs = own.filter(({ receiver_id }) => receiver_id === receiver);
        takeAway(event, theirs, receiver);
      }
    },
  },
};
