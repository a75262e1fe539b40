/** Replaces `src/platform` for a phone that is only a process with a folder. */
import { mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { DatabaseSync } from 'node:sqlite';
import { setTimeout as wait } from 'node:timers/promises';

import { type Database, databaseOf, openedOnce } from '../../src/platform/storage/sqlDatabase.ts';
import { inTurn } from '../../src/platform/system/turns.ts';

export { inTurn };

/**
 * `Phone` in phones.mts sets both variables when it forks this process. They are read once, on
 * import.
 */
const { PHONE: folder, TAB: tab } = process.env as Record<string, string>;
// The folder must exist before a store or database opens a file in it. After a restart it is
// already there, which `recursive` accepts.
mkdirSync(folder, { recursive: true });

/**
 * Lets only one tab work at a time. A transaction serves as the lock, because it ends even if a tab is
 * killed.
 */
export const withLock = <Result,>(name: string, work: () => Promise<Result>) =>
  inTurn(name, async () => {
    // SQLite calls block the process here, so a busy lock has to fail at once. The waiting is done
    // by the loop below, which lets other work run between its tries.
    const file = new DatabaseSync(join(folder, `lock ${encodeURIComponent(name)}`), { timeout: 0 });
    const isFree = () => {
      try {
        // Nothing commits this transaction. It holds the lock until the file is closed or the
        // process ends.
        file.exec('BEGIN EXCLUSIVE');
        return true;
      } catch {
        return false;
      }
    };
    while (!isFree()) await wait(10);
    // Closing the file in `finally` frees the lock after a failure too, and the caller still gets
    // the error.
    return work().finally(() => file.close());
  });

export const openDatabase = openedOnce(async (name): Promise<Database> => {
  // The tab is part of the file name, so each tab has its own database. `Phone.rows` builds the
  // same name to read it.
  const file = new DatabaseSync(join(folder, `${name}${tab}.db`), { timeout: 5000 });
  // This lets the parent process read the file at the same time.
  file.exec('PRAGMA journal_mode = WAL');
  return databaseOf(
    name,
    {
      // The driver throws at once. `async` turns that into a rejected promise.
      run: async (sql, values = []) => void file.prepare(sql).run(...values),
      all: async <Row,>(sql: string, values: (string | number | null)[] = []) =>
        file.prepare(sql).all(...values) as Row[],
    },
    tab === '',
  );
});

const ENDING = '.txt';
/**
 * Encoding keeps a key with a slash in one file name: `a/b` becomes `a%2Fb.txt`, which `keys`
 * turns back into `a/b`.
 */
const fileOf = (key: string) => join(folder, encodeURIComponent(key) + ENDING);

export const plainStore = {
  // A key that was not set has no file, and reads as null.
  get: async (key: string) => {
    try {
      return readFileSync(fileOf(key), 'utf8');
    } catch {
      return null;
    }
  },
  set: async (key: string, text: string) => writeFileSync(fileOf(key), text),
  remove: async (keys: string[]) => keys.forEach((key) => rmSync(fileOf(key), { force: true })),
  // The ending leaves out the databases and locks that share the folder.
  keys: async () =>
    readdirSync(folder)
      .filter((name) => name.endsWith(ENDING))
      .map((name) => decodeURIComponent(name.slice(0, -ENDING.length))),
};
/**
 * Both stores use the same files, so a key means the same entry in either.
 */
export const secretStore = plainStore;

/**
 * From here on the answers are fixed: the phone counts as connected and in the foreground, and
 * work on pushes, caches and videos ends at once.
 */
export const appVersion = '1.0.0';
export const bundlerHost = () => 'localhost';
export const pageSettings = () => ({});
export const isConnected = async () => true;
export const onConnected = async () => undefined;
export const unkept = {};
export const appendFile = async () => undefined;
export const deleteFile = async () => undefined;
export const keptVideos = async () => [];
export const deleteKept = async () => undefined;
export const clearCaches = async () => undefined;
export const clearPushes = async () => undefined;
export const isFileThere = async () => false;
export const releaseFile = () => undefined;
export const shrinkPicture = async <File,>(file: File) => file;
export const showNativeToast = () => true;
export const isInForeground = () => true;
export const onForeground = () => () => undefined;
export const nextForeground = async () => undefined;
export const awakeDuring = <Result,>(work: () => Promise<Result>) => work();
