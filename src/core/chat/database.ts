import type { SqlValue, Statements } from '@/platform/database';

import { ManageData } from '../connection/ManageData';
import { sameLogin } from '../connection/session';
import { storage } from '../device/storage';
import {
  CHAT_MESSAGE_TYPE_DELETED,
  CHAT_MESSAGE_TYPE_IMAGE,
  type ChatListRow,
  type ChatMessageRow,
  DELIVERED,
  READ,
} from '../records/chat';
import type { Id } from '../records/shape';
import { areChatsKept, chats } from './tables';
import { previewOf } from './texts';

const followers = new Set<() => Promise<unknown>>();

/** Hears that something has changed, whatever it is, and says when that is shown. */
export function followChats(follower: () => Promise<unknown>) {
  followers.add(follower);
  return () => void followers.delete(follower);
}

/** Ends when all that shows chats shows them as they are now. */
export const showChats = () => Promise.all([...followers].map((follower) => follower()));

/** Messages that wait to be stored while no other change waits behind them: more can go in with them. */
let nextIn: { news: ChatNews[]; isSameLogin: () => boolean; inserted: Promise<void> } | undefined;

async function change<Result>(work: (inside: Statements) => Promise<Result>): Promise<Result> {
  nextIn = undefined;
  const result = await (await chats()).transaction(work);
  void showChats();
  return result;
}

const query = async <Row>(sql: string, values: SqlValue[]) => (await chats()).all<Row>(sql, values);

const TIME = 'CAST(created_at AS INTEGER)';
/** Where a message stands in its chat: both members' phones know this much, and so show the same order. */
const POSITION = `(${TIME}, message_id)`;
const SHOWN = `FROM chat_list_meta
  WHERE chat_unique_code = ? AND type <> '${CHAT_MESSAGE_TYPE_DELETED}'`;
const NEWEST_FIRST = `ORDER BY ${TIME} DESC, message_id DESC`;

/** The list shows of a chat what is its newest message now, however it came to be so. */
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

/** What a chat is before anything was written in it. */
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
  /** The member hasn't seen it yet. */
  unread?: boolean;
};

export interface ChatNews {
  chat: NewChat;
  messages: NewMessage[];
  /** The member may have read some of it on another phone: then no more than these are unread. */
  unreadAtMost?: number;
}

/**
 * Takes in chats with messages. What is there already stays as it is, but the partners' names and pictures
 * are renewed where they are known. All that waits goes in at once: a browser needs as long for each
 * transaction as for hundreds of rows.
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
  const close = () => {
    if (nextIn?.news === news) nextIn = undefined;
  };
  await change(async (inside) => {
    close();
    for (const one of joined(news)) await insertChat(inside, one);
  }).finally(close);
  // The next start opens the file, in which this is missing.
  if (!(await areChatsKept())) void storage.keep('isNewDeviceSync', 'no');
}

const isPlain = ({ chat, unreadAtMost }: ChatNews) =>
  !chat.other_party_full_name && unreadAtMost === undefined;

/** Live messages come one by one: those that follow each other in a chat make one piece of news. */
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
  // One text for all: statements by the thousand take ten times as long. Of an own message that was sent
  // before, the phone may know only its own time, and the partner's phone has the server's.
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
  change(({ run }) =>
    run('UPDATE chat_list SET unread_count = ? WHERE chat_unique_code = ?', [String(count), code]),
  );

/** Own messages of some chats have been delivered, or read, up to a time. None ever falls back. */
export const chat_update_all_msg_read = (
  codes: string[],
  state: typeof DELIVERED | typeof READ,
  until = Number.MAX_SAFE_INTEGER,
) =>
  change(async (inside) => {
    for (const code of codes) {
      const changed = await inside.all(
        `UPDATE chat_list_meta SET send_status = ?
          WHERE chat_unique_code = ? AND send_status < ? AND ${TIME} <= ? RETURNING id`,
        [state, code, state, until],
      );
      if (changed.length > 0) await renewChat(inside, code);
    }
  });

/** The newest ones of the partner, as many as the list says. */
const UNREAD = `FROM chat_list_meta AS message JOIN chat_list AS chat USING (chat_unique_code)
  WHERE type <> '${CHAT_MESSAGE_TYPE_DELETED}' AND sent_by <> my_user_id
    AND CAST(unread_count AS INTEGER) > (
      SELECT count(*) FROM chat_list_meta AS later
        WHERE later.chat_unique_code = message.chat_unique_code
          AND later.type <> '${CHAT_MESSAGE_TYPE_DELETED}' AND later.sent_by <> my_user_id
          AND (CAST(later.created_at AS INTEGER), later.message_id)
            > (CAST(message.created_at AS INTEGER), message.message_id))`;

/**
 * Leaves nothing of messages but the knowledge that they were there. One that comes only afterwards isn't
 * taken in.
 */
export async function chat_delete_msg(ids: Id[]) {
  if (ids.length === 0) return;
  const DELETED = `'${CHAT_MESSAGE_TYPE_DELETED}'`;
  const given = JSON.stringify(ids.map(String));
  await change(async (inside) => {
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

/** Every chat of the member, the newest first. */
export const readChats = () =>
  query<ChatListRow>('SELECT * FROM chat_list ORDER BY last_msg_time_stamp DESC, id DESC', []);

/** The chat with another member, if there is one. */
export async function codeOf(partner: Id): Promise<string | undefined> {
  const [row] = await query<ChatListRow>(
    'SELECT chat_unique_code FROM chat_list WHERE ? IN (sender_id, receiver_id)',
    [String(partner)],
  );
  return row?.chat_unique_code;
}

/** The pictures of the chat with another member, the oldest first. */
export const readPictures = (partner: Id) =>
  query<ChatMessageRow>(
    `SELECT chat_list_meta.* FROM chat_list_meta JOIN chat_list USING (chat_unique_code)
      WHERE ? IN (sender_id, receiver_id) AND type = '${CHAT_MESSAGE_TYPE_IMAGE}'
      ORDER BY CAST(chat_list_meta.created_at AS INTEGER), message_id`,
    [String(partner)],
  );

type Position = Pick<ChatMessageRow, 'created_at' | 'message_id'>;

const positionOf = ({ created_at, message_id }: Position): SqlValue[] => [
  Number(created_at),
  message_id,
];

const PAGE = 20;

/** The newest messages of a chat, or those before a position, the newest first. */
export const readPage = (code: string, before?: Position) =>
  query<ChatMessageRow>(
    `SELECT * ${SHOWN} ${before ? `AND ${POSITION} < (?, ?)` : ''} ${NEWEST_FIRST} LIMIT ${PAGE}`,
    [code, ...(before ? positionOf(before) : [])],
  );

/** The messages from a position on, or as many of the newest as are asked for, the newest first. */
export const readSince = (code: string, first: Position, atMost: number) =>
  query<ChatMessageRow>(`SELECT * ${SHOWN} AND ${POSITION} >= (?, ?) ${NEWEST_FIRST} LIMIT ?`, [
    code,
    ...positionOf(first),
    atMost,
  ]);
