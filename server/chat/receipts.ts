import type { EventHandler } from '../frame.ts';
import {
  type Conversation,
  conversationById,
  hasAll,
  type Message,
  partnerIn,
  readTime,
} from './conversations.ts';

export type ChatEvent = Parameters<EventHandler>[0];

/** The receipt for delivered messages. It counts for the whole conversation. */
export const deliveryOf = ({ chat_id }: Conversation) => ({ chat_id });

/** The receipt for read messages. Returns undefined if none were read. */
export function readingOf(reader: number, conversation: Conversation) {
  const last_timestamp = readTime(reader, conversation);
  if (last_timestamp === undefined) return undefined;
  return { chat_unique_code: conversation.chat_id, last_timestamp };
}

/** Sends the receipts for a conversation to the partner of the member who has read it. */
export function tellReceipts({ tell }: ChatEvent, reader: number, conversation: Conversation) {
  const writer = partnerIn(conversation, reader);
  const reading = readingOf(reader, conversation);
  if (hasAll(reader, conversation)) tell(writer, 'delivered', deliveryOf(conversation));
  if (reading) tell(writer, 'read_all_msgs_listner', reading);
}

/** Called when messages have reached a member's phone. */
export function arrive({ member, tell }: ChatEvent, messages: Message[]) {
  const news = messages.filter(
    ({ receiver_id, send_status }) => receiver_id === member.id && send_status === 1,
  );
  news.forEach((message) => (message.send_status = 2));
  for (const chatId of new Set(news.map(({ chat_id }) => chat_id))) {
    const conversation = conversationById(chatId)!;
    if (!hasAll(member.id, conversation)) continue;
    tell(partnerIn(conversation, member.id), 'delivered', deliveryOf(conversation));
  }
}
