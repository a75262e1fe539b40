import type { UnsentMessage } from '@/core/chat/outgoing';
import { previewOf } from '@/core/chat/texts';
import {
  type ChatListRow,
  type ChatMessageRow,
  type ChatPartner,
  codeOf,
  partnerIn,
  SENT,
} from '@/core/records/chat';
import { dayName, fromUnix } from '@/core/text/time';

/** The states of a message that isn't on the server. All others have `SENT`, `DELIVERED` or `READ`. */
export const WAITING = 0;
export const REFUSED = -1;

/** A message as a conversation shows it. */
export interface ShownMessage extends ChatMessageRow {
  /** The entry of the outbox, until the server has confirmed the message. */
  unsent?: UnsentMessage;
}

const states = { sending: WAITING, waiting: WAITING, refused: REFUSED, sent: SENT };

const shownFrom = (unsent: UnsentMessage, own: string): ShownMessage => ({
  id: 0,
  chat_unique_code: '',
  message_id: unsent.content.message_id,
  type: String(unsent.content.message_type),
  message: unsent.content.message,
  created_at: String(unsent.content.written),
  is_read: '',
  send_status: states[unsent.state],
  read_time_stamp: '',
  sent_by: own,
  post_user_name: null,
  post_user_id: null,
  post_id: null,
  unsent,
});

const shown = new WeakMap<UnsentMessage, ShownMessage>();

/** Returns the same object as before for a message that hasn't changed, so that it isn't drawn again. */
function asShown(unsent: UnsentMessage, own: string) {
  const known = shown.get(unsent);
  if (known?.sent_by === own) return known;
  const message = shownFrom(unsent, own);
  shown.set(unsent, message);
  return message;
}

/** The same order as in the device's database. */
const newestFirst = (a: ChatMessageRow, b: ChatMessageRow) =>
  Number(b.created_at) - Number(a.created_at) || (a.message_id < b.message_id ? 1 : -1);

/**
 * The stored messages together with the unsent ones, the newest first. Waiting messages come before all
 * others, because they will be the newest when they are sent. The others are at the time when they were
 * written, and left out until the messages of that time are loaded.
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
  const answered = missing.filter(({ send_status }) => send_status !== WAITING);
  const others: ShownMessage[] = [...stored, ...answered].sort(newestFirst);
  const end = hasOlder ? others.indexOf(stored.at(-1)!) + 1 : others.length;
  return [...waiting, ...others.slice(0, end)];
}

/** Identifies a conversation: by its chat or, before the first message, by the partner. */
export const keyOf = (partner: ChatPartner, chats: ChatListRow[] = []) =>
  codeOf(partner, chats) ?? String(partner.user_id);

/** The unsent messages that belong to the conversation with a partner. */
export const unsentIn = (partner: ChatPartner, unsent: UnsentMessage[], chats: ChatListRow[]) =>
  unsent.filter(({ content }) => keyOf(content.partner, chats) === keyOf(partner, chats));

/** A conversation as the list of chats shows it. */
export interface ShownChat {
  partner: ChatPartner;
  /** The row in the device's database, unless nothing has been sent yet. */
  itemList?: ChatListRow;
  preview: string;
  /** Unix seconds. */
  time: number;
  unread: number;
  /**
   * The state of the newest message, if the member has written it. `REFUSED` if any message was refused.
   */
  state?: number;
}

function chatOf(chat: ChatListRow): ShownChat {
  const unread = Number(chat.unread_count) || 0;
  const isOwn = chat.last_message_sent_by === chat.my_user_id;
  return {
    partner: partnerIn(chat),
    itemList: chat,
    preview: chat.last_message,
    time: chat.last_msg_time_stamp,
    unread,
    state: unread === 0 && isOwn ? (chat.send_status ?? SENT) : undefined,
  };
}

/** Returns the chat with an unsent message added to it. */
function withMessage(chat: ShownChat, message: UnsentMessage): ShownChat {
  const { written, message_type, message: text } = message.content;
  const own = states[message.state];
  const state = chat.state === REFUSED ? REFUSED : own;
  // A refused or sent message isn't the last one if others were written since.
  if (own !== WAITING && written < chat.time) return own === REFUSED ? { ...chat, state } : chat;
  const preview = previewOf(String(message_type), text);
  return { ...chat, preview, time: Math.max(written, chat.time), state };
}

/** The chats with their last messages, including unsent ones. The newest come first. */
export function shownChats(stored: ChatListRow[], unsent: UnsentMessage[]): ShownChat[] {
  const chats = stored.map(chatOf);
  for (const message of unsent) {
    const { partner } = message.content;
    const key = keyOf(partner, stored);
    const place = chats.findIndex((chat) => keyOf(chat.partner) === key);
    if (place >= 0) chats[place] = withMessage(chats[place], message);
    else chats.push(withMessage({ partner, preview: '', time: 0, unread: 0 }, message));
  }
  return chats.sort((a, b) => b.time - a.time);
}

const dayOf = ({ created_at }: ShownMessage) => new Date(Number(created_at) * 1000).toDateString();

/** The name of the day if this is its first message, otherwise "". */
export const dayAbove = (message: ShownMessage, before: ShownMessage | undefined) =>
  before && dayOf(before) === dayOf(message) ? '' : dayName(fromUnix(message.created_at));
