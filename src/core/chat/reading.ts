import type { SqlValue } from '@/platform/storage/database';

import {
  CHAT_MESSAGE_TYPE_DELETED,
  CHAT_MESSAGE_TYPE_IMAGE,
  type ChatListRow,
  type ChatMessageRow,
  type ChatPartner,
  codeOf,
} from '../records/chat';
import type { Id } from '../records/shape';
import { inChats } from './tables';

const query = <Row>(sql: string, values: SqlValue[]) => inChats(({ all }) => all<Row>(sql, values));

export const TIME = 'CAST(created_at AS INTEGER)';
/** Messages are sorted by time and id, which are the same on the phones of both members. */
const POSITION = `(${TIME}, message_id)`;
export const shownIn = (code: string) => `FROM chat_list_meta
  WHERE chat_unique_code = ${code} AND type <> '${CHAT_MESSAGE_TYPE_DELETED}'`;
const SHOWN = shownIn('?');
export const NEWEST_FIRST = `ORDER BY ${TIME} DESC, message_id DESC`;

/** All chats of the member, the newest first. */
export const readChats = () =>
  query<ChatListRow>('SELECT * FROM chat_list ORDER BY last_msg_time_stamp DESC, id DESC', []);

/** The code of the chat with a partner, if there is one. */
export const readCode = async (partner: ChatPartner) =>
  partner.chat_unique_code ?? codeOf(partner, await readChats());

/** The codes of the chats that show some of these messages. */
export const readCodesOf = async (messages: Id[]) => {
  const rows = await query<{ code: string }>(
    `SELECT DISTINCT chat_unique_code AS code FROM chat_list_meta
      WHERE type <> '${CHAT_MESSAGE_TYPE_DELETED}' AND message_id IN (SELECT value FROM json_each(?))`,
    [JSON.stringify(messages.map(String))],
  );
  return rows.map(({ code }) => code);
};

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

/** How many messages are read at a time. */
export const PAGE = 20;

/** The newest messages of a chat, or those before a position, the newest first. */
export const readPage = (code: string, before?: Position) =>
  query<ChatMessageRow>(
    `SELECT * ${SHOWN} ${before ? `AND ${POSITION} < (?, ?)` : ''} ${NEWEST_FIRST} LIMIT ${PAGE}`,
    [code, ...(before ? positionOf(before) : [])],
  );

/** The messages from a position on, the newest first. There are `atMost` of them, without the oldest ones. */
export const readSince = (code: string, first: Position, atMost: number) =>
  query<ChatMessageRow>(`SELECT * ${SHOWN} AND ${POSITION} >= (?, ?) ${NEWEST_FIRST} LIMIT ?`, [
    code,
    ...positionOf(first),
    atMost,
  ]);
