import { openDatabase } from '@/platform/storage/database';

/** Deletes the chat history on the device when a login ends. The chat creates new tables when needed. */
export async function deleteChatTable() {
  const database = await openDatabase('vellora_chat');
  await database.transaction(async ({ run }) => {
    await run('DROP TABLE IF EXISTS chat_list');
    await run('DROP TABLE IF EXISTS chat_list_meta');
  });
}

const OLDER_TABLES = [
  `CREATE TABLE IF NOT EXISTS chatmsg (
    id INTEGER PRIMARY KEY NOT NULL,
    message_id TEXT UNIQUE,
    sender_id TEXT,
    receiver_id TEXT,
    type TEXT,
    message TEXT,
    timestamp VARCHAR(255),
    state INTEGER DEFAULT 1,
    user_phone TEXT,
    message_type INTEGER,
    ref_by TEXT,
    react TEXT,
    read_by TEXT,
    delivered_by TEXT
  )`,
  `CREATE TABLE IF NOT EXISTS chatuserlist (
    id INTEGER PRIMARY KEY NOT NULL,
    chat_id TEXT UNIQUE,
    sender_name TEXT,
    sender_profile TEXT
  )`,
];

/** Creates the tables of the older chat file if they are missing. Nothing in the app writes to them any more. */
export async function createTable() {
  const database = await openDatabase('vellora.db').catch(() => null);
  for (const statement of OLDER_TABLES) await database?.run(statement).catch(() => undefined);
}
