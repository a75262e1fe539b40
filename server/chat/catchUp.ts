/*
 * Brings the app up to date after it has connected, and answers its requests for chats and unread
 * counts. Waiting messages go out as a list from `fetchMail`, and `delete_shrinkMsgs` confirms the
 * oldest open list, so the app has to confirm lists in the order in which it got them. Receipts,
 * deletions and counts are worked out from the stored conversations at each request. The event
 * `chat_list` and the request `new_device` share the same summaries.
 */
import { type Area, done, loginOver, refused } from '../frame.ts';
import { memberById } from '../members.ts';
import { holderOf } from '../tokens.ts';
import {
  type Conversation,
  conversationsOf,
  hasAll,
  type Message,
  messagesFor,
  partnerIn,
  unreadIn,
  unreadOf,
} from './conversations.ts';
import { fetchMail, forgetBatch, messageRecord } from './mail.ts';
import { arrive, deliveryOf, readingOf } from './receipts.ts';

/**
 * An unknown id gives empty texts instead of an error, so the conversation can still be listed.
 */
function infoOf(id: number) {
  const member = memberById(id);
  return { sender_name: member?.full_name ?? '', user_image: member?.profile_image ?? '' };
}

/** A conversation with all messages that the member can see. */
function summaryOf(conversation: Conversation, member: number) {
  const { chat_id, sender_id, receiver_id, createdAt } = conversation;
  // The two members may see different last messages, since each has deleted others. If none is
  // left, the summary has an empty text, type "1" and the time when the conversation began.
  const messages = messagesFor(member, conversation);
  const last = messages.at(-1);
  return {
    chat_id,
    sender_id,
    receiver_id,
    createdAt,
    unreadCount: unreadIn(conversation, member),
    lastMessage: {
      msg: last?.message ?? '',
      msg_type: last?.message_type ?? '1',
      timestamps: last?.timestamp ?? createdAt,
    },
    sender_info: infoOf(sender_id),
    receiver_info: infoOf(receiver_id),
    messages: messages.map(messageRecord),
  };
}

const summariesOf = (member: number) =>
  conversationsOf(member).map((conversation) => summaryOf(conversation, member));

/**
 * In these lists the time is called `timestamps`, while a message that `post` delivers singly has
 * `timestamp`.
 */
function queuedRecord(message: Message) {
  const { timestamp: timestamps, ...record } = messageRecord(message);
  return { ...record, timestamps };
}

/**
 * Answers what the app asks for after it has connected. Receipts and deletions are sent again each time,
 * since they may have been lost with the last connection.
 */
export const catchUp: Area = {
  events: {
    get_shrinkMsgs: ({ socket, answer }) =>
      answer('shrink_msgs_listner', fetchMail(socket).map(queuedRecord)),

    // `forgetBatch` returns the messages that were just confirmed, and they count as arrived, like
    // a single one in `received`.
    delete_shrinkMsgs: (event) => arrive(event, forgetBatch(event.socket)),

    get_shrinkDelivered: ({ member: { id }, answer }) => {
      // This is about the messages that the member has sent, so the partner is the one who must
      // have them all. A conversation without any message to the partner is left out.
      const delivered = conversationsOf(id).filter((conversation) =>
        hasAll(partnerIn(conversation, id), conversation),
      );
      answer('shrink_delivered_listner', delivered.map(deliveryOf));
    },

    get_shrinkRead: ({ member: { id }, answer }) => {
      // Each conversation gets its own event here, unlike the delivered receipts, which go out as
      // one list.
      for (const conversation of conversationsOf(id)) {
        const reading = readingOf(partnerIn(conversation, id), conversation);
        if (reading) answer('shrink_read_listner', reading);
      }
    },

    get_deleted_msgs: ({ member: { id }, answer }) => {
      // Reads `messages` directly, because `messagesFor` would leave out the very ones that are
      // wanted.
      const deleted = conversationsOf(id)
        .flatMap(({ messages }) => messages)
        .filter(({ deletedFor }) => deletedFor.has(id));
      answer('get_deleted_msgs_listner', {
        msg_deleted: deleted.map(({ message_id }) => ({ msg_unique_id: message_id })),
      });
    },

    get_u_info: ({ data, answer }) => answer('user_info', infoOf(Number(data.user_id))),

    chat_list: ({ member, answer }) => answer('chat_list_listner', summariesOf(member.id)),

    /** If the event contains the id of another member, that member gets the answer. */
    unread_count: ({ member, data, answer, tell }) => {
      const id = Number(data.user_id ?? member.id);
      const count = { totalUnread: unreadOf(id) };
      if (id === member.id) answer('unread_count_response', count);
      else tell(id, 'unread_count_response', count);
    },
  },

  gets: {
    new_device: ({ headers, fields }) => {
      const member = holderOf(headers.accesstoken, 'member');
      if (!member) return loginOver;
      if (fields.user_id !== String(member.id)) return refused('These are not your chats.');
      return done(summariesOf(member.id));
    },

    unreadCount: ({ fields }) => done({ totalUnread: unreadOf(Number(fields.user_id)) }),
  },
};
