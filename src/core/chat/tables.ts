import { type Database, openDatabase } from '@/platform/storage/database';

import { ManageData } from '../connection/ManageData';
import { sameLogin } from '../connection/session';
import { onSocket } from '../connection/socket';

const TABLES = [
  `CREATE TABLE IF NOT EXISTS chat_list (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    chat_unique_code TEXT UNIQUE NOT NULL,
    sender_id TEXT NOT NULL,
    receiver_id TEXT NOT NULL,
    last_message TEXT NOT NULL,
    last_message_sent_by TEXT NOT NULL,
    unread_count TEXT NOT NULL,
    other_party_profile_pic TEXT NOT NULL,
    other_party_full_name TEXT NOT NULL,
    my_profile_pic TEXT NOT NULL,
    my_user_id TEXT NOT NULL,
    created_at TEXT NOT NULL,
    last_msg_time_stamp INTEGER NOT NULL,
    send_status INTEGER
  )`,
  `CREATE TABLE IF NOT EXISTS chat_list_meta (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    chat_unique_code TEXT NOT NULL,
    message_id TEXT UNIQUE NOT NULL,
    type TEXT NOT NULL,
    message TEXT NOT NULL,
    created_at TEXT NOT NULL,
    is_read TEXT NOT NULL,
    send_status INTEGER NOT NULL,
    read_time_stamp TEXT NOT NULL,
    sent_by TEXT NOT NULL,
    post_user_name TEXT DEFAULT NULL,
    post_user_id TEXT DEFAULT NULL,
    post_id TEXT DEFAULT NULL
  )`,
  // Earlier versions had an index by the order in which messages were stored.
  'DROP INDEX IF EXISTS chat_order',
  `CREATE INDEX IF NOT EXISTS chat_places
    ON chat_list_meta (chat_unique_code, CAST(created_at AS INTEGER), message_id)`,
];

/** Creates the tables that are missing, and empties them if they belong to another member. */
async function prepare(memberId: string): Promise<Database> {
  const database = await openDatabase('vellora_chat');
  await database.transaction(async ({ run, all }) => {
    for (const table of TABLES) await run(table);
    const strangers = await all('SELECT id FROM chat_list WHERE my_user_id <> ?', [memberId]);
    if (strangers.length === 0) return;
    await run('DELETE FROM chat_list');
    await run('DELETE FROM chat_list_meta');
  });
  return database;
}

const OVER = 'The login has ended';

let opened: { isCurrent: () => boolean; database: Promise<Database> } | undefined;

/** The database with the chats of the signed-in member. */
async function chats(): Promise<Database> {
  if (!opened?.isCurrent()) {
    if (!ManageData.LoginUserID) throw new Error('Nobody is known to be signed in');
    const database = prepare(String(ManageData.LoginUserID));
    opened = { isCurrent: sameLogin(), database };
    // After a failure, the next call tries again.
    database.catch(() => (opened = undefined));
  }
  const { isCurrent, database } = opened;
  const ready = await database;
  // Otherwise the messages of one member could be stored as those of the next.
  if (!isCurrent()) throw new Error(OVER);
  return ready;
}

let replaceLost = () => {};

/** Sets the function that is called if the chats have disappeared from the device during a login. */
export const onChatsLost = (work: () => void) => void (replaceLost = work);

/**
 * Moves the chats from the memory to a file. They are in memory if a browser couldn't load the code that
 * opens the file, for example without a connection.
 */
async function moveToFile() {
  const before = opened;
  if (!before || (await before.database).kept) return;
  const { kept } = await openDatabase('vellora_chat');
  if (!kept || opened !== before) return;
  opened = undefined;
  replaceLost();
}
onSocket('connect', () => void moveToFile().catch(() => undefined));

const areTablesThere = async ({ all }: Database) =>
  (await all("SELECT name FROM sqlite_master WHERE name = 'chat_list'")).length > 0;

/**
 * Reads or changes the chats of the signed-in member. If this fails, it is tried once more. If the browser
 * has deleted the tables, as in a private window after some minutes, new ones are created before. It also fails
 * if the login has ended meanwhile, so that the caller doesn't go on in the name of the next member.
 */
export async function inChats<Result>(work: (database: Database) => Promise<Result>) {
  const isSameLogin = sameLogin();
  const attempt = async () => work(await chats());
  const result = await attempt().catch(async (failure) => {
    if (!isSameLogin()) throw failure;
    if (!(await areTablesThere(await chats()))) {
      opened = undefined;
      replaceLost();
    }
    return attempt();
  });
  if (!isSameLogin()) throw new Error(OVER);
  return result;
}

/** Whether the chats will still be on the device after a restart. */
export const areChatsKept = () => inChats(async ({ kept }) => kept);
