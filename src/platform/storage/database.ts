import { openedOnce, openSqlite } from './sqlDatabase';

export type { Database, SqlValue, Statements } from './sqlDatabase';

/** Opens an SQLite file of the phone when it is first needed. */
export const openDatabase = openedOnce(openSqlite);
