import { openedOnce, openFile } from './sqlDatabase';

export type { Database, SqlValue, Statements } from './sqlDatabase';

/** Opens an SQLite file of the phone when it is first needed; one handle serves the whole run. */
export const openDatabase = openedOnce(openFile);
