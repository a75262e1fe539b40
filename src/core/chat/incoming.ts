import { ManageData } from '../connection/ManageData';
import { sameLogin } from '../connection/session';
import { askSocket, emitNow } from '../connection/socket';
import {
  CHAT_MESSAGE_TYPE_TEXT,
  type ChatListRow,
  type ChatSummary,
  type HeardMessage,
  keptPost,
  partnerIn,
  READ,
  SENT,
  userInfo,
} from '../records/chat';
import { UNNAMED } from '../records/people';
import { type Id, isSame } from '../records/shape';
import { askForChats } from './asking';
import {
  chat_delete_msg,
  chat_insert_list,
  type ChatNews,
  insertChats,
  limitUnread,
  type NewMessage,
} from './database';
import { deleteAgain } from './deleting';
import { onceMore } from './onceMore';
import { readChats, readCodesOf } from './reading';
import { confirmReading } from './receipts';
import { previewOf } from './texts';

const isOwn = ({ sender_id }: HeardMessage) => isSame(sender_id, ManageData.LoginUserID);

const timeOf = ({ timestamp, timestamps }: HeardMessage) =>
  String(Math.floor(timestamp ?? timestamps ?? Date.now() / 1000));

function rowOf(
  message: HeardMessage,
  { ownState, unread }: { ownState: number; unread: boolean },
): NewMessage {
  return {
    message_id: String(message.message_id),
    type: message.message_type || message.chat_type || CHAT_MESSAGE_TYPE_TEXT,
    message: message.message,
    created_at: timeOf(message),
    send_status: isOwn(message) ? (message.send_status ?? ownState) : READ,
    sent_by: String(message.sender_id),
    ...keptPost(message.Sharedmessage[0]),
    unread: unread && !isOwn(message),
  };
}

/** How long after storing messages the app confirms them, in milliseconds. */
const AFTER_STORING = 1000;

/** Confirms to the server that the device has stored messages. */
function acknowledge(messages: HeardMessage[]) {
  const tell = (message: HeardMessage) =>
    emitNow('received', {
      chat_id: message.chat_id,
      user_id: ManageData.LoginUserID,
      last_msg_id: message.message_id,
      last_timestamp: timeOf(message),
    });
  const isSameLogin = sameLogin();
  setTimeout(() => isSameLogin() && messages.forEach(tell), AFTER_STORING);
}

const byChat = (messages: HeardMessage[]) =>
  [...new Set(messages.map(({ chat_id }) => String(chat_id)))].map((code) => ({
    code,
    messages: messages.filter(({ chat_id }) => isSame(chat_id, code)),
  }));

async function store(news: ChatNews[]) {
  await insertChats(news);
  const own = news
    .flatMap(({ messages }) => messages)
    .filter(({ sent_by }) => isSame(sent_by, ManageData.LoginUserID));
  if (own.length > 0) void deleteAgain(own.map(({ message_id }) => message_id));
}

/** Stores messages that the member has received, or has sent from another phone. */
export async function takeMessages(heard: HeardMessage[]) {
  const known = heard.filter((message) => message.chat_id !== undefined);
  await store(
    byChat(known).map(({ code, messages }) => ({
      chat: {
        chat_unique_code: code,
        sender_id: String(messages[0].sender_id),
        receiver_id: String(messages[0].receiver_id ?? ManageData.LoginUserID),
        created_at: timeOf(messages[0]),
      },
      messages: messages.map((message) => rowOf(message, { ownState: SENT, unread: true })),
    })),
  );
  acknowledge(known);
  void namePartners();
  await compareUnread(known.filter(isOwn).map(({ chat_id }) => String(chat_id)));
}

/** Deletes messages that were deleted on another device. */
export async function takeDeletions(messages: Id[]) {
  const codes = await readCodesOf(messages);
  await chat_delete_msg(messages);
  await compareUnread(codes);
}

/**
 * Called for chats in which the member may have been active on another device, and may have read messages there.
 * The server knows how many are unread.
 */
async function compareUnread(codes: string[]) {
  if (codes.length === 0) return;
  const active = new Set(codes);
  const isUnread = ({ chat_unique_code: code, unread_count }: ChatListRow) =>
    active.has(code) && unread_count !== '0';
  if ((await readChats()).some(isUnread)) askForChats();
}

/** The partner's messages in a conversation. */
const received = ({ chat_id, messages }: ChatSummary) =>
  messages.filter((message) => !isOwn(message)).map((message) => ({ ...message, chat_id }));

/** Converts a conversation from the server for the database. */
function newsOf(summary: ChatSummary): ChatNews {
  const { chat_id, sender_id, receiver_id, unreadCount, lastMessage, messages } = summary;
  const newest = unreadCount > 0 ? received(summary).slice(-unreadCount) : [];
  const unread = new Set(newest.map(({ message_id }) => message_id));
  const isBegun = isSame(sender_id, ManageData.LoginUserID);
  const partner = isBegun ? summary.receiver_info : summary.sender_info;
  return {
    chat: {
      chat_unique_code: String(chat_id),
      sender_id: String(sender_id),
      receiver_id: String(receiver_id),
      created_at: summary.createdAt,
      other_party_full_name: partner.sender_name,
      other_party_profile_pic: partner.user_image,
      // If there are messages, these values are calculated from them.
      ...(messages.length === 0 && {
        last_message: previewOf(lastMessage.msg_type, lastMessage.msg),
        last_msg_time_stamp: lastMessage.timestamps,
        unread_count: String(unreadCount),
      }),
    },
    messages: messages.map((message) =>
      rowOf(message, { ownState: READ, unread: unread.has(message.message_id) }),
    ),
  };
}

/**
 * Stores the history on a device that has none, and confirms the messages that no other phone has received.
 */
export async function takeHistory(summaries: ChatSummary[]) {
  await store(summaries.map(newsOf));
  acknowledge(summaries.flatMap(received).filter(({ send_status }) => send_status === SENT));
}

/**
 * Stores what is missing on the device. Messages that were read on another phone become read here too. If the
 * server doesn't know yet that messages were read here, the app tells it.
 */
export async function takeList(summaries: ChatSummary[]) {
  const unread = summaries.map(({ chat_id, unreadCount, messages }) => ({
    code: String(chat_id),
    atMost: unreadCount,
    among: messages.length > 0 ? messages.map((one) => String(one.message_id)) : undefined,
  }));
  // Both are requested now, so that messages that arrive meanwhile are counted afterwards.
  await Promise.all([store(summaries.map(newsOf)), limitUnread(unread)]);
  const chats = await readChats();
  for (const summary of summaries.filter(({ unreadCount }) => unreadCount > 0)) {
    const chat = chats.find(({ chat_unique_code }) => isSame(chat_unique_code, summary.chat_id));
    const last = received(summary).at(-1);
    if (chat?.unread_count !== '0' || !last) continue;
    confirmReading(partnerIn(chat).user_id, {
      chat_unique_code: chat.chat_unique_code,
      message_id: String(last.message_id),
      created_at: timeOf(last),
    });
  }
}

/**
 * How long to wait for a name, in milliseconds. The answers don't say whose names they contain. So the next
 * request has to wait until no late answer can come.
 */
const PATIENCE = 60_000;

/** Loads the names of partners who have written for the first time. */
export const namePartners = onceMore(async () => {
  for (const chat of await readChats()) {
    if (chat.other_party_full_name) continue;
    const { user_id } = partnerIn(chat);
    const answers = { user_info: userInfo.read };
    const answer = await askSocket('get_u_info', { user_id }, answers, PATIENCE);
    if (answer.kind !== 'user_info') return;
    const { chat_unique_code, sender_id, receiver_id, created_at } = chat;
    await chat_insert_list(
      {
        chat_unique_code,
        sender_id,
        receiver_id,
        created_at,
        other_party_full_name: answer.data.sender_name || UNNAMED,
        other_party_profile_pic: answer.data.user_image,
      },
      [],
    );
  }
});
