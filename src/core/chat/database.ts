import type { Statements } from '@/platform/storage/database';

import { ManageData } from '../connection/ManageData';
import { storage } from '../device/storage';
import {
  CHAT_MESSAGE_TYPE_DELETED,
  type ChatListRow,
  type ChatMessageRow,
  DELIVERED,
  READ,
} from '../records/chat';
import type { Id } from '../records/shape';
import { changing } from './changes';
import { NEWEST_FIRST, shownIn, TIME } from './reading';
import { areChatsKept } from './tables';
import { previewOf } from './texts';

// Each statement is for any number of chats, because a browser needs as long for it as for dozens of rows.

/**
 * Updates the rows of chats, because their newest messages may be other ones now. `chats` contains how many
 * more messages are unread in each.
 */
async function renewChats({ all, run }: Statements, chats: Map<string, number>) {
  const newest = await all<ChatMessageRow>(
    `SELECT message.* FROM json_each(?) AS chat JOIN chat_list_meta AS message
      ON message.id = (SELECT id ${shownIn('chat.value')} ${NEWEST_FIRST} LIMIT 1)`,
    [JSON.stringify([...chats.keys()])],
  );
  const lastIn = new Map(newest.map((message) => [message.chat_unique_code, message]));
  const rows = [...chats].map(([code, unread]) => {
    const last = lastIn.get(code);
    return { ...last, code, unread, preview: last && previewOf(last.type, last.message) };
  });
  await run(
    `UPDATE chat_list SET
        last_message = coalesce(value->>'preview', ''),
        last_message_sent_by = coalesce(value->>'sent_by', ''),
        last_msg_time_stamp = coalesce(value->>'created_at', last_msg_time_stamp),
        send_status = coalesce(value->>'send_status', send_status),
        unread_count = iif(value->>'id' IS NULL, 0, unread_count + (value->>'unread'))
      FROM json_each(?) WHERE chat_unique_code = value->>'code'`,
    [JSON.stringify(rows)],
  );
}

/** The values of a chat without messages. */
const emptyChat = {
  last_message: '',
  last_message_sent_by: '',
  unread_count: '0',
  other_party_full_name: '',
  other_party_profile_pic: '',
  my_profile_pic: '',
  last_msg_time_stamp: 0,
};

export type NewChat = Pick<
  ChatListRow,
  'chat_unique_code' | 'sender_id' | 'receiver_id' | 'created_at'
> &
  Partial<typeof emptyChat>;

export type NewMessage = Omit<
  ChatMessageRow,
  'id' | 'chat_unique_code' | 'is_read' | 'read_time_stamp'
> & {
  /** True if the member hasn't read the message yet. */
  unread?: boolean;
};

export interface ChatNews {
  chat: NewChat;
  messages: NewMessage[];
}

/** Stores new chats, and the latest names and pictures of partners. Returns the rows that have changed. */
const storeRows = ({ all }: Statements, chats: NewChat[]) =>
  all(
    `INSERT INTO chat_list (my_user_id, chat_unique_code, sender_id, receiver_id, created_at,
        last_message, last_message_sent_by, unread_count, other_party_full_name,
        other_party_profile_pic, my_profile_pic, last_msg_time_stamp)
      SELECT ?, value->>'chat_unique_code', value->>'sender_id', value->>'receiver_id',
        value->>'created_at', value->>'last_message', value->>'last_message_sent_by',
        value->>'unread_count', value->>'other_party_full_name',
        value->>'other_party_profile_pic', value->>'my_profile_pic',
        value->>'last_msg_time_stamp'
      FROM json_each(?) WHERE true
      ON CONFLICT (chat_unique_code) DO UPDATE SET
        other_party_full_name = excluded.other_party_full_name,
        other_party_profile_pic = excluded.other_party_profile_pic
      WHERE excluded.other_party_full_name <> ''
        AND (excluded.other_party_full_name, excluded.other_party_profile_pic)
          <> (chat_list.other_party_full_name, chat_list.other_party_profile_pic)
      RETURNING id`,
    [
      String(ManageData.LoginUserID),
      JSON.stringify(chats.map((chat) => ({ ...emptyChat, ...chat }))),
    ],
  );

/** Stores the messages that are missing, and returns them. */
async function storeMessages({ all, run }: Statements, news: ChatNews[]) {
  const byId = new Map(
    news.flatMap(({ chat: { chat_unique_code }, messages }) =>
      messages.map((message) => [message.message_id, { ...message, chat_unique_code }]),
    ),
  );
  const given = [...byId.values()];
  // Messages that were sent from this phone are stored already. They only get the time of the server.
  const missing = await all<{ key: number }>(
    `SELECT key FROM json_each(?) LEFT JOIN chat_list_meta AS stored
        ON message_id = value->>0
      WHERE stored.id IS NULL OR (sent_by = ? AND created_at <> value->>1
        AND stored.type <> '${CHAT_MESSAGE_TYPE_DELETED}')`,
    [
      JSON.stringify(given.map(({ message_id, created_at }) => [message_id, created_at])),
      String(ManageData.LoginUserID),
    ],
  );
  const messages = missing.map(({ key }) => given[key]);
  if (messages.length === 0) return messages;
  await run(
    `INSERT INTO chat_list_meta (chat_unique_code, message_id, type, message, created_at,
        is_read, send_status, read_time_stamp, sent_by, post_user_name, post_user_id, post_id)
      SELECT value->>'chat_unique_code', value->>'message_id', value->>'type', value->>'message',
        value->>'created_at', '', value->>'send_status', '', value->>'sent_by',
        value->>'post_user_name', value->>'post_user_id', value->>'post_id'
      FROM json_each(?) WHERE true
      ON CONFLICT (message_id) DO UPDATE SET created_at = excluded.created_at`,
    [JSON.stringify(messages)],
  );
  return messages;
}

const insert = changing<ChatNews>(async (inside, news) => {
  const rows = await storeRows(
    inside,
    news.map(({ chat }) => chat),
  );
  const messages = await storeMessages(inside, news);
  const unread = new Map<string, number>();
  for (const { chat_unique_code: code, unread: isUnread } of messages) {
    unread.set(code, (unread.get(code) ?? 0) + (isUnread ? 1 : 0));
  }
  if (messages.length > 0) await renewChats(inside, unread);
  return rows.length + messages.length > 0;
});

/**
 * Stores chats with messages. Existing ones stay as they are, except that partners get their latest names and
 * pictures.
 */
export async function insertChats(news: ChatNews[]) {
  await insert(news);
  // After a restart, these messages won't be on the device, and the app has to download the history again.
  if (!(await areChatsKept())) void storage.keep('isNewDeviceSync', 'no');
}

export const chat_insert_list = (chat: NewChat, messages: NewMessage[]) =>
  insertChats([{ chat, messages }]);

interface Limit {
  code: string;
  atMost: number;
  /** The messages of the chat when they were counted. If a newer one is stored, the number is too old. */
  among?: string[];
}

/** Lowers the numbers of unread messages of chats, unless they are lower already. */
export const limitUnread = changing<Limit>(async ({ all }, limits) => {
  const lowered = await all(
    `UPDATE chat_list SET unread_count = news.most
      FROM (
        SELECT chat.id, min(value->>'atMost') AS most
          FROM json_each(?) AS given JOIN chat_list AS chat
            ON chat_unique_code = value->>'code' AND CAST(unread_count AS INTEGER) > value->>'atMost'
          WHERE value->'among' IS NULL
            OR (SELECT message_id ${shownIn('chat.chat_unique_code')} ${NEWEST_FIRST} LIMIT 1)
              IN (SELECT value FROM json_each(given.value->'among'))
          GROUP BY chat.id
      ) AS news
      WHERE chat_list.id = news.id
      RETURNING chat_list.id`,
    [JSON.stringify(limits)],
  );
  return lowered.length > 0;
});

interface Receipt {
  code: string;
  state: typeof DELIVERED | typeof READ;
  /** Unix seconds. Without it, the receipt is for all messages. */
  until?: number;
}

/** Marks messages as delivered or read. Read messages stay read. */
export const takeReceipts = changing<Receipt>(async (inside, receipts) => {
  const changed = await inside.all<{ code: string }>(
    `UPDATE chat_list_meta SET send_status = news.state
      FROM (
        SELECT message.id, max(value->>'state') AS state
          FROM json_each(?) JOIN chat_list_meta AS message
            ON chat_unique_code = value->>'code' AND ${TIME} <= coalesce(value->>'until', ${TIME})
              AND send_status < value->>'state'
          GROUP BY message.id
      ) AS news
      WHERE chat_list_meta.id = news.id
      RETURNING chat_unique_code AS code`,
    [JSON.stringify(receipts)],
  );
  if (changed.length > 0) await renewChats(inside, new Map(changed.map(({ code }) => [code, 0])));
  return changed.length > 0;
});

/** The unread messages of all chats: the partner's newest ones. Their number is in the row of the chat. */
const UNREAD = `FROM chat_list_meta AS message JOIN chat_list AS chat USING (chat_unique_code)
  WHERE type <> '${CHAT_MESSAGE_TYPE_DELETED}' AND sent_by <> my_user_id
    AND CAST(unread_count AS INTEGER) > (
      SELECT count(*) FROM chat_list_meta AS later
        WHERE later.chat_unique_code = message.chat_unique_code
          AND later.type <> '${CHAT_MESSAGE_TYPE_DELETED}' AND later.sent_by <> my_user_id
          AND (CAST(later.created_at AS INTEGER), later.message_id)
            > (CAST(message.created_at AS INTEGER), message.message_id))`;

const remove = changing<Id>(async (inside, ids) => {
  const DELETED = `'${CHAT_MESSAGE_TYPE_DELETED}'`;
  const given = JSON.stringify(ids.map(String));
  const unread = await inside.all<{ code: string }>(
    `SELECT chat_unique_code AS code ${UNREAD} AND message_id IN (SELECT value FROM json_each(?))`,
    [given],
  );
  const deleted = await inside.all<{ code: string }>(
    `INSERT INTO chat_list_meta (message_id, type, chat_unique_code, message, created_at, is_read,
        send_status, read_time_stamp, sent_by)
      SELECT value, ${DELETED}, '', '', '', '', ${READ}, '', '' FROM json_each(?) WHERE true
      ON CONFLICT (message_id) DO UPDATE SET type = ${DELETED}, message = ''
        WHERE type <> ${DELETED}
      RETURNING chat_unique_code AS code`,
    [given],
  );
  const chats = new Map(deleted.map(({ code }) => [code, 0]));
  for (const { code } of unread) chats.set(code, chats.get(code)! - 1);
  if (chats.size > 0) await renewChats(inside, chats);
  return chats.size > 0;
});

/** Deletes messages. Their ids stay in the table, so that messages that arrive afterwards aren't stored. */
export async function chat_delete_msg(ids: Id[]) {
  if (ids.length > 0) await remove(ids);
}
