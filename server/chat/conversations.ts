import { untilReset } from '../table.ts';

/** The details of a post that is shared in a chat. */
export interface SharedPost {
  post_user_name: string;
  post_user_id: number | string;
  post_id: number | string;
}

export interface Message {
  message_id: string;
  chat_id: string;
  /** "1" text, "4" contact, "5" picture, "7" place, "8" document, "10" voice. */
  message_type: string;
  /** A text, the path of a file, or JSON. */
  message: string;
  /** When the server received it, in Unix seconds. */
  timestamp: number;
  sender_id: number;
  receiver_id: number;
  /** 1 sent, 2 delivered, 3 read. */
  send_status: 1 | 2 | 3;
  Sharedmessage: SharedPost[];
  /** The members for whom it was deleted. */
  deletedFor: Set<number>;
}

export interface Conversation {
  chat_id: string;
  /** Who wrote first, and to whom. */
  sender_id: number;
  receiver_id: number;
  createdAt: number;
  /** In the order in which phones show them: by the second, then by the id. */
  messages: Message[];
}

const conversations = untilReset(new Map<string, Conversation>());
const messages = untilReset(new Map<string, Message>());

const idOf = (a: number, b: number) => `chat-${Math.min(a, b)}-${Math.max(a, b)}`;

export const messageById = (id: unknown) => messages.get(String(id));
export const conversationById = (id: unknown) => conversations.get(String(id));
export const conversationsOf = (member: number) =>
  [...conversations.values()].filter(({ sender_id, receiver_id }) =>
    [sender_id, receiver_id].includes(member),
  );
export const conversationOf = (a: number, b: number) => conversations.get(idOf(a, b));

export const partnerIn = ({ sender_id, receiver_id }: Conversation, member: number) =>
  sender_id === member ? receiver_id : sender_id;

/** Stores a message. The first one between two members creates their conversation. */
export function addMessage(
  given: Omit<Message, 'chat_id' | 'send_status' | 'deletedFor'> & Partial<Message>,
): Message {
  const { sender_id, receiver_id, timestamp: createdAt } = given;
  const chat_id = idOf(sender_id, receiver_id);
  const begun: Conversation = { chat_id, sender_id, receiver_id, createdAt, messages: [] };
  const conversation = conversations.get(chat_id) ?? begun;
  const message: Message = { send_status: 1, deletedFor: new Set(), ...given, chat_id };
  const isEarlier = (other: Message) =>
    other.timestamp < message.timestamp ||
    (other.timestamp === message.timestamp && other.message_id < message.message_id);
  conversation.messages.splice(conversation.messages.findLastIndex(isEarlier) + 1, 0, message);
  conversations.set(chat_id, conversation);
  messages.set(message.message_id, message);
  return message;
}

/** The messages of a conversation without those that were deleted for the member. */
export const messagesFor = (member: number, conversation: Conversation) =>
  conversation.messages.filter(({ deletedFor }) => !deletedFor.has(member));

/** The messages that the member has received. */
const lettersTo = (member: number, conversation: Conversation) =>
  messagesFor(member, conversation).filter(({ receiver_id }) => receiver_id === member);

export const unreadIn = (conversation: Conversation, member: number) =>
  lettersTo(member, conversation).filter(({ send_status }) => send_status < 3).length;

export const unreadOf = (member: number) =>
  conversationsOf(member).reduce((sum, conversation) => sum + unreadIn(conversation, member), 0);

/** Marks the messages up to the one with `lastId` as read, or all if there is no such message. */
export function readUpTo(member: number, conversation: Conversation, lastId: unknown) {
  const last = conversation.messages.findIndex(({ message_id }) => message_id === String(lastId));
  conversation.messages
    .slice(0, last < 0 ? undefined : last + 1)
    .filter(({ receiver_id }) => receiver_id === member)
    .forEach((message) => (message.send_status = 3));
}

/**
 * Whether all messages have reached a member. Only then can a receipt be sent, because it counts for the
 * whole conversation.
 */
export function hasAll(member: number, conversation: Conversation): boolean {
  const letters = lettersTo(member, conversation);
  return letters.length > 0 && letters.every(({ send_status }) => send_status > 1);
}

/** The second up to which a member has read everything. One that also has an unread message is too late. */
export function readTime(member: number, conversation: Conversation): number | undefined {
  const letters = lettersTo(member, conversation);
  const unread = letters.find(({ send_status }) => send_status < 3)?.timestamp ?? Infinity;
  return letters.findLast(({ send_status, timestamp }) => send_status === 3 && timestamp < unread)
    ?.timestamp;
}
