import type { FilePart } from '@/platform/files/files';
import type { PickedFile } from '@/platform/picking/pickMedia';

import { type FriendSummary, UNNAMED } from './people';
import {
  type Id,
  id,
  isSame,
  list,
  number,
  type Of,
  optional,
  record,
  reference,
  type Shape,
  text,
} from './shape';

// The types of messages. They say how the content of a message is read.
export const CHAT_MESSAGE_TYPE_TEXT = '1';
export const CHAT_MESSAGE_TYPE_CONTACT = '4';
export const CHAT_MESSAGE_TYPE_IMAGE = '5';
export const CHAT_MESSAGE_TYPE_LOCATION = '7';
export const CHAT_MESSAGE_TYPE_DOCUMENT = '8';
export const CHAT_MESSAGE_TYPE_AUDIO = '10';
/** Exists on the device only. A deleted message stays with this type, so that it isn't stored again. */
export const CHAT_MESSAGE_TYPE_DELETED = '99';

export const SENT = 1;
export const DELIVERED = 2;
export const READ = 3;

/** The other member of a conversation. */
export type ChatPartner = Pick<FriendSummary, 'user_id' | 'full_name' | 'profile_image'> & {
  /** Which chat it is, as there can be several with the same member. Missing before the first message. */
  chat_unique_code?: string;
};

const sharedPost = record({ post_user_name: text, post_user_id: reference, post_id: id });
export interface SharedPost extends Of<typeof sharedPost> {}

/**
 * The id of a message, which its sender's device has chosen. Databases would return these characters as others,
 * or end the text there, and then the app couldn't find the message again.
 */
export const messageId: Shape<Id> = {
  read: (given) => {
    const chosen = id.read(given);
    return typeof chosen === 'string' ? chosen.replace(/[\0\ufeff\ud800-\udfff]/gu, '?') : chosen;
  },
};

/** Unix seconds. A number that is too large for a date counts as missing. */
const seconds: Shape<number> = {
  read: (given) => {
    const time = number.read(given);
    return time !== undefined && Math.abs(time) <= 8.64e12 ? time : undefined;
  },
  empty: 0,
};

/** A message from the chat server: live, queued, or from the history of a conversation. */
export const heardMessage = record({
  message_id: messageId,
  message: text,
  message_type: text,
  sender_id: id,
  /** Missing in a history, where all messages belong to the same conversation. */
  chat_id: optional(id),
  receiver_id: optional(id),
  /** The type of a queued message that has no `message_type`. */
  chat_type: text,
  /** Some messages have the time in one of these fields, some in the other. */
  timestamp: optional(seconds),
  timestamps: optional(seconds),
  send_status: optional(number),
  Sharedmessage: list(sharedPost),
});
export interface HeardMessage extends Of<typeof heardMessage> {}

export const userInfo = record({ sender_name: text, user_image: text });
const noInfo = { sender_name: '', user_image: '' };
const someInfo: Shape<Of<typeof userInfo>> = { read: userInfo.read, empty: noInfo };

const last = record({ msg: text, msg_type: text, timestamps: seconds });
const noLast = { msg: '', msg_type: CHAT_MESSAGE_TYPE_TEXT, timestamps: 0 };
const someLast: Shape<Of<typeof last>> = { read: last.read, empty: noLast };

/** A conversation with its messages, as the chat server sends it. */
export const chatSummary = record({
  chat_id: id,
  sender_id: id,
  receiver_id: id,
  unreadCount: number,
  createdAt: text,
  lastMessage: someLast,
  sender_info: someInfo,
  receiver_info: someInfo,
  messages: list<HeardMessage>(heardMessage),
});
export interface ChatSummary extends Of<typeof chatSummary> {}

/** A conversation in the device's database. */
export interface ChatListRow {
  id: number;
  chat_unique_code: string;
  sender_id: string;
  receiver_id: string;
  /** The preview of the newest message in the chat list. */
  last_message: string;
  last_message_sent_by: string;
  unread_count: string;
  other_party_profile_pic: string;
  other_party_full_name: string;
  my_profile_pic: string;
  my_user_id: string;
  created_at: string;
  /** Unix seconds. */
  last_msg_time_stamp: number;
  send_status: number | null;
}

/** The other member of a stored conversation. */
export const partnerIn = (chat: ChatListRow): ChatPartner => ({
  user_id: chat.my_user_id === chat.sender_id ? chat.receiver_id : chat.sender_id,
  full_name: chat.other_party_full_name || UNNAMED,
  profile_image: chat.other_party_profile_pic,
  chat_unique_code: chat.chat_unique_code,
});

/**
 * The code of the chat with a partner. Unless it is given, the newest one that the member has begun comes
 * first, and then the newest one that the partner has begun. `chats` has to begin with the newest.
 */
export function codeOf({ user_id, chat_unique_code }: ChatPartner, chats: ChatListRow[]) {
  if (chat_unique_code !== undefined) return chat_unique_code;
  const chat =
    chats.find(({ receiver_id }) => isSame(receiver_id, user_id)) ??
    chats.find(({ sender_id }) => isSame(sender_id, user_id));
  return chat?.chat_unique_code;
}

/** The parameters that open a conversation: its stored row, the partner, or only its code. */
export interface ChatParams {
  itemList?: ChatListRow;
  openNewChat?: ChatPartner;
  route_chat_unique_code?: string;
}

/** The other member of the conversation that is opened; undefined if the device doesn't know it yet. */
export function partnerFrom(
  { itemList, openNewChat, route_chat_unique_code: code }: ChatParams,
  chats: ChatListRow[] | null,
): ChatPartner | undefined {
  const given = openNewChat ?? (itemList && partnerIn(itemList));
  const chat_unique_code = given ? codeOf(given, chats ?? []) : code;
  if (given && given.full_name !== UNNAMED) return { ...given, chat_unique_code };
  // The name of a new partner may come only after the conversation has been opened.
  const chat = chats?.find((one) => one.chat_unique_code === chat_unique_code);
  return chat ? partnerIn(chat) : given;
}

/** A message in the device's database. */
export interface ChatMessageRow {
  /** Counts up in the order in which messages were stored. */
  id: number;
  chat_unique_code: string;
  message_id: string;
  type: string;
  message: string;
  /** Unix seconds. */
  created_at: string;
  is_read: string;
  send_status: number;
  read_time_stamp: string;
  sent_by: string;
  post_user_name: string | null;
  post_user_id: string | null;
  post_id: string | null;
}

/** A message that the member has begun but not sent. */
export interface ChatDraft {
  text: string;
  /** A finished recording. */
  voice?: FilePart;
  picked?: PickedForChat;
}

/** Files that the member has picked, and sees once more before sending them. */
export interface PickedForChat {
  files: PickedFile[];
  /** How the files were picked. Pictures that were picked as documents are sent as documents. */
  kind?: string;
}

/** The columns of a stored message that describe the post it shares. */
export const keptPost = (
  post: SharedPost | undefined,
): Pick<ChatMessageRow, 'post_user_name' | 'post_user_id' | 'post_id'> => ({
  post_user_name: post?.post_user_name ?? null,
  post_user_id: post ? String(post.post_user_id) : null,
  post_id: post ? String(post.post_id) : null,
});
