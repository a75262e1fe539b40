import { untilLoaded } from '../system/untilLoaded';
import { type Database, databaseOf, openedOnce, openSqlite, type SqlValue } from './sqlDatabase';

/** Only one tab can open the file. The others keep the data in memory, until their page is closed. */
export const openDatabase = openedOnce((name) => openInTime(name).catch(() => openInMemory(name)));

/** How long the file may take to open, in milliseconds. */
const PATIENCE = 10_000;

async function openInTime(name: string): Promise<Database> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_open, fail) => {
    timer = setTimeout(() => fail(new Error(`${name} doesn't open`)), PATIENCE);
  });
  const file = await Promise.race([openFile(name), late]).finally(() => clearTimeout(timer));
  return untilLost(name, file);
}

/**
 * The library loads its worker only once, and waits forever if that fails. So the app first loads the worker
 * into the browser's cache.
 */
async function openFile(name: string): Promise<Database> {
  const worker = require.unstable_resolveWorker('../../../node_modules/expo-sqlite/web/worker');
  await untilLoaded(async () => {
    const answer = await fetch(worker);
    if (!answer.ok) throw new Error(`${worker} can't be loaded`);
    await answer.arrayBuffer();
  });
  await addMissingFiles();
  return openSqlite(name);
}

/** How many files the library shares among the databases and their journals. */
const FILES = 6;

/**
 * The library creates its files only if there are none. If the page is closed at this moment, it has too few
 * from then on, and can't store anything. It also takes files that are created here.
 */
async function addMissingFiles() {
  const root = await navigator.storage.getDirectory();
  const folder = await root.getDirectoryHandle('expo-sqlite', { create: true });
  const names: string[] = [];
  for await (const name of folder.keys()) names.push(name);
  if (names.length === 0) return;
  for (let count = names.length; count < FILES; count++) {
    await folder.getFileHandle(`file ${count}`, { create: true });
  }
}

/**
 * A browser deletes the files of a private window if they aren't used for some minutes. From then on, an empty
 * database in memory takes the place of the file.
 */
function untilLost(name: string, file: Database): Database {
  let database = file;
  let inMemory: Promise<Database> | undefined;
  const isLost = () =>
    file.run('PRAGMA user_version = 1').then(
      () => false,
      () => true,
    );
  const attempt = <Result>(work: () => Promise<Result>) =>
    work().catch(async (failure) => {
      if (await isLost()) database = await (inMemory ??= openInMemory(name));
      throw failure;
    });
  return {
    get kept() {
      return database.kept;
    },
    run: (...given) => attempt(() => database.run(...given)),
    all: <Row>(...given: Parameters<Database['all']>) => attempt(() => database.all<Row>(...given)),
    transaction: (work) => attempt(() => database.transaction(work)),
  };
}

async function openInMemory(name: string): Promise<Database> {
  const { default: loadSql } = await import('sql.js');
  const { default: program } = await import('sql.js/dist/sql-wasm-browser.wasm');
  const { Database: Memory } = await loadSql({ locateFile: () => program });
  const memory = new Memory();
  return databaseOf(
    name,
    {
      run: async (sql, values) => void memory.run(sql, values),
      all: async <Row>(sql: string, values?: SqlValue[]) => {
        const statement = memory.prepare(sql, values);
        const rows: Row[] = [];
        while (statement.step()) rows.push(statement.getAsObject() as Row);
        statement.free();
        return rows;
      },
    },
    false,
  );
}
