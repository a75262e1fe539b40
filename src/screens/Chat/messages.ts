import type { UnsentMessage } from '@/core/chat/outgoing';
import { previewOf } from '@/core/chat/texts';
import {
  type ChatListRow,
  type ChatMessageRow,
  type ChatPartner,
  partnerIn,
} from '@/core/records/chat';
import { isSame } from '@/core/records/shape';
import { dayName, fromUnix } from '@/core/text/time';

/** What has become of a message that the server doesn't have; from 1 on it has it. */
export const WAITING = 0;
export const REFUSED = -1;

/** A message as a conversation shows it. */
export interface ShownMessage extends ChatMessageRow {
  /** Set while it isn't known to have arrived. */
  unsent?: UnsentMessage;
}

const stateOf = ({ state }: UnsentMessage) => (state === 'refused' ? REFUSED : WAITING);

const asShown = (unsent: UnsentMessage, own: string): ShownMessage => ({
  id: 0,
  chat_unique_code: '',
  message_id: unsent.content.message_id,
  type: String(unsent.content.message_type),
  message: unsent.content.message,
  created_at: String(unsent.content.written),
  is_read: '',
  send_status: stateOf(unsent),
  read_time_stamp: '',
  sent_by: own,
  post_user_name: null,
  post_user_id: null,
  post_id: null,
  unsent,
});

/** As the device's store has them. */
const newestFirst = (a: ChatMessageRow, b: ChatMessageRow) =>
  Number(b.created_at) - Number(a.created_at) || (a.message_id < b.message_id ? 1 : -1);

/**
 * The stored messages with those that haven't arrived, the newest first. What is still to arrive will be
 * the newest; what was refused stands where it was written, once the conversation is read as far as that.
 */
export function withUnsent(
  stored: ChatMessageRow[],
  unsent: UnsentMessage[],
  own: string,
  hasOlder = false,
): ShownMessage[] {
  const isStored = new Set(stored.map(({ message_id }) => message_id));
  const missing = unsent
    .filter(({ content }) => !isStored.has(content.message_id))
    .map((message) => asShown(message, own))
    .reverse();
  if (missing.length === 0) return stored;
  const waiting = missing.filter(({ send_status }) => send_status === WAITING);
  const refused = missing.filter(({ send_status }) => send_status === REFUSED);
  const others: ShownMessage[] = [...stored, ...refused].sort(newestFirst);
  const end = hasOlder ? others.indexOf(stored.at(-1)!) + 1 : others.length;
  return [...waiting, ...others.slice(0, end)];
}

/** A conversation as the list of chats shows it. */
export interface ShownChat {
  partner: ChatPartner;
  preview: string;
  /** Unix seconds. */
  time: number;
  unread: number;
  /**
   * What has become of the newest message, where it is the member's own; `REFUSED` as long as there is any
   * that was.
   */
  state?: number;
}

function chatOf(chat: ChatListRow): ShownChat {
  const unread = Number(chat.unread_count) || 0;
  const isOwn = chat.last_message_sent_by === chat.my_user_id;
  return {
    partner: partnerIn(chat),
    preview: chat.last_message,
    time: chat.last_msg_time_stamp,
    unread,
    state: unread === 0 && isOwn ? (chat.send_status ?? 1) : undefined,
  };
}

/** The chats with what the member has written last, also where it hasn't arrived yet. */
export function shownChats(stored: ChatListRow[], unsent: UnsentMessage[]): ShownChat[] {
  const chats = stored.map(chatOf);
  for (const message of unsent) {
    const { partner, written, message_type, message: text } = message.content;
    const place = chats.findIndex((chat) => isSame(chat.partner.user_id, partner.user_id));
    const chat: ShownChat = chats[place] ?? { partner, preview: '', time: 0, unread: 0 };
    // One that was refused doesn't hide what was written since.
    const isLast = message.state !== 'refused' || written >= chat.time;
    chats.splice(place < 0 ? chats.length : place, 1, {
      ...chat,
      ...(isLast && {
        preview: previewOf(String(message_type), text),
        time: Math.max(written, chat.time),
      }),
      state: chat.state === REFUSED ? REFUSED : stateOf(message),
    });
  }
  return chats.sort((a, b) => b.time - a.time);
}

const dayOf = ({ created_at }: ShownMessage) => new Date(Number(created_at) * 1000).toDateString();

/** The name of the day that begins with a message; "" where the one before is of the same day. */
export const dayAbove = (message: ShownMessage, before: ShownMessage | undefined) =>
  before && dayOf(before) === dayOf(message) ? '' : dayName(fromUnix(message.created_at));
