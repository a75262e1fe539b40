import type { Statements } from '@/platform/database';

import { ManageData } from '../connection/ManageData';
import { sameLogin } from '../connection/session';
import { storage } from '../device/storage';
import {
  CHAT_MESSAGE_TYPE_DELETED,
  type ChatListRow,
  type ChatMessageRow,
  DELIVERED,
  READ,
} from '../records/chat';
import type { Id } from '../records/shape';
import { NEWEST_FIRST, SHOWN, TIME } from './reading';
import { areChatsKept, inChats } from './tables';
import { previewOf } from './texts';

const followers = new Set<() => Promise<unknown>>();

/**
 * Calls `follower` after each change of the stored chats. Its promise has to resolve when the change is
 * visible.
 */
export function followChats(follower: () => Promise<unknown>) {
  followers.add(follower);
  return () => void followers.delete(follower);
}

/** Makes everything that shows chats read them again. Resolves when the changes are visible. */
export const showChats = () => Promise.all([...followers].map((follower) => follower()));

/** New messages that wait to be stored. More can be added, until another change of the chats is requested. */
let nextIn: { news: ChatNews[]; isSameLogin: () => boolean; inserted: Promise<void> } | undefined;

async function write<Result>(work: (inside: Statements) => Promise<Result>): Promise<Result> {
  nextIn = undefined;
  const result = await inChats(({ transaction }) => transaction(work));
  void showChats();
  return result;
}

/** Updates the row of a chat, because its newest message may be another one now. */
async function renewChat(
  { all, run }: Statements,
  code: string,
  { unread = 0, unreadAtMost = Number.MAX_SAFE_INTEGER } = {},
) {
  const [last] = await all<ChatMessageRow>(`SELECT * ${SHOWN} ${NEWEST_FIRST} LIMIT 1`, [code]);
  if (!last) {
    const nothing = `last_message = '', last_message_sent_by = '', unread_count = '0'`;
    return run(`UPDATE chat_list SET ${nothing} WHERE chat_unique_code = ?`, [code]);
  }
  await run(
    `UPDATE chat_list SET last_message = ?, last_message_sent_by = ?, last_msg_time_stamp = ?,
        send_status = ?,
        unread_count = CAST(min(unread_count + ?, ?) AS INTEGER)
      WHERE chat_unique_code = ?`,
    [
      previewOf(last.type, last.message),
      last.sent_by,
      last.created_at,
      last.send_status,
      unread,
      unreadAtMost,
      code,
    ],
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
  /** The largest possible number of unread messages. Some may have been read on another phone. */
  unreadAtMost?: number;
}

/**
 * Stores chats with messages. Existing ones stay as they are, except that partners get their latest names and
 * pictures. Everything that waits is stored in one transaction, because a transaction takes a browser as long
 * as hundreds of rows.
 */
export function insertChats(news: ChatNews[]): Promise<void> {
  if (!nextIn?.isSameLogin()) {
    const all: ChatNews[] = [];
    nextIn = { news: all, isSameLogin: sameLogin(), inserted: insertAll(all) };
  }
  nextIn.news.push(...news);
  return nextIn.inserted;
}

async function insertAll(news: ChatNews[]) {
  const takeNoMore = () => {
    if (nextIn?.news === news) nextIn = undefined;
  };
  await write(async (inside) => {
    takeNoMore();
    for (const one of joined(news)) await insertChat(inside, one);
  }).finally(takeNoMore);
  // After a restart, these messages won't be on the device, and the app has to download the history again.
  if (!(await areChatsKept())) void storage.keep('isNewDeviceSync', 'no');
}

const isPlain = ({ chat, unreadAtMost }: ChatNews) =>
  !chat.other_party_full_name && unreadAtMost === undefined;

/** Joins successive messages of the same chat, which arrive one by one, so that they are stored faster. */
function joined(news: ChatNews[]): ChatNews[] {
  const all: ChatNews[] = [];
  for (const one of news) {
    const last = all.at(-1);
    const goesOn = last?.chat.chat_unique_code === one.chat.chat_unique_code;
    if (goesOn && isPlain(last) && isPlain(one)) last.messages.push(...one.messages);
    else all.push({ ...one, messages: [...one.messages] });
  }
  return all;
}

export const chat_insert_list = (chat: NewChat, messages: NewMessage[]) =>
  insertChats([{ chat, messages }]);

async function insertChat(inside: Statements, { chat, messages, unreadAtMost }: ChatNews) {
  const code = chat.chat_unique_code;
  const row = { ...emptyChat, ...chat, my_user_id: String(ManageData.LoginUserID) };
  const columns = Object.keys(row);
  await inside.run(
    `INSERT INTO chat_list (${columns.join()}) VALUES (${columns.map(() => '?').join()})
      ON CONFLICT (chat_unique_code) DO UPDATE SET
        other_party_full_name = excluded.other_party_full_name,
        other_party_profile_pic = excluded.other_party_profile_pic
      WHERE excluded.other_party_full_name <> ''`,
    Object.values(row),
  );
  if (messages.length === 0) return;
  // A single statement for all messages is ten times as fast as one for each. A message that was sent from
  // this phone is stored already. Only its time is replaced by that of the server.
  const added = await inside.all<{ message_id: string }>(
    `INSERT INTO chat_list_meta (chat_unique_code, message_id, type, message, created_at,
        is_read, send_status, read_time_stamp, sent_by, post_user_name, post_user_id, post_id)
      SELECT ?, value->>'message_id', value->>'type', value->>'message', value->>'created_at',
        '', value->>'send_status', '', value->>'sent_by', value->>'post_user_name',
        value->>'post_user_id', value->>'post_id'
      FROM json_each(?) WHERE true
      ON CONFLICT (message_id) DO UPDATE SET created_at = excluded.created_at
        WHERE sent_by = ? AND created_at <> excluded.created_at
          AND type <> '${CHAT_MESSAGE_TYPE_DELETED}'
      RETURNING message_id`,
    [code, JSON.stringify(messages), row.my_user_id],
  );
  if (added.length === 0 && unreadAtMost === undefined) return;
  const isNew = new Set(added.map(({ message_id }) => message_id));
  const unread = messages.filter((message) => message.unread && isNew.has(message.message_id));
  await renewChat(inside, code, { unread: unread.length, unreadAtMost });
}

export const updateUnreadCount = (code: string, count: number) =>
  write(({ run }) =>
    run('UPDATE chat_list SET unread_count = ? WHERE chat_unique_code = ?', [String(count), code]),
  );

/** Marks the messages of some chats as delivered or read, up to a time. Read messages stay read. */
export const chat_update_all_msg_read = (
  codes: string[],
  state: typeof DELIVERED | typeof READ,
  until = Number.MAX_SAFE_INTEGER,
) =>
  write(async (inside) => {
    for (const code of codes) {
      const changed = await inside.all(
        `UPDATE chat_list_meta SET send_status = ?
          WHERE chat_unique_code = ? AND send_status < ? AND ${TIME} <= ? RETURNING id`,
        [state, code, state, until],
      );
      if (changed.length > 0) await renewChat(inside, code);
    }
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

/** Deletes messages. Their ids stay in the table, so that messages that arrive afterwards aren't stored. */
export async function chat_delete_msg(ids: Id[]) {
  if (ids.length === 0) return;
  const DELETED = `'${CHAT_MESSAGE_TYPE_DELETED}'`;
  const given = JSON.stringify(ids.map(String));
  await write(async (inside) => {
    const unread = await inside.all<{ code: string }>(
      `SELECT chat_unique_code AS code ${UNREAD} AND message_id IN (SELECT value FROM json_each(?))`,
      [given],
    );
    const deleted = await inside.all<{ chat_unique_code: string }>(
      `INSERT INTO chat_list_meta (message_id, type, chat_unique_code, message, created_at, is_read,
          send_status, read_time_stamp, sent_by)
        SELECT value, ${DELETED}, '', '', '', '', ${READ}, '', '' FROM json_each(?) WHERE true
        ON CONFLICT (message_id) DO UPDATE SET type = ${DELETED}, message = ''
          WHERE type <> ${DELETED}
        RETURNING chat_unique_code`,
      [given],
    );
    for (const code of new Set(deleted.map(({ chat_unique_code }) => chat_unique_code))) {
      const gone = unread.filter((message) => message.code === code).length;
      await renewChat(inside, code, { unread: -gone });
    }
  });
}
