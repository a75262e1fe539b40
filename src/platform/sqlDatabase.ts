import { inTurn } from './turns';

export type SqlValue = string | number | null;

export interface Statements {
  run(sql: string, values?: SqlValue[]): Promise<void>;
  all<Row>(sql: string, values?: SqlValue[]): Promise<Row[]>;
}

export interface Database extends Statements {
  /** False where the data is lost when the page closes, as in a browser's second tab. */
  kept: boolean;
  /**
   * Applies everything that the work does, or nothing if it fails. The work must use the statements that it
   * is given: those of the database wait until it has ended.
   */
  transaction<Result>(work: (inside: Statements) => Promise<Result>): Promise<Result>;
}

/**
 * Everything that is done with a database takes turns, so that no statement falls into a foreign
 * transaction.
 */
export function databaseOf(name: string, statements: Statements, kept: boolean): Database {
  const next = <Result>(work: () => Promise<Result>) => inTurn(`database ${name}`, work);
  return {
    kept,
    run: (sql, values) => next(() => statements.run(sql, values)),
    all: <Row>(sql: string, values?: SqlValue[]) => next(() => statements.all<Row>(sql, values)),
    transaction: (work) =>
      next(async () => {
        await statements.run('BEGIN');
        try {
          const result = await work(statements);
          await statements.run('COMMIT');
          return result;
        } catch (failure) {
          await statements.run('ROLLBACK').catch(() => undefined);
          throw failure;
        }
      }),
  };
}

/** Opens an SQLite file, or creates it. */
export async function openSqlite(name: string): Promise<Database> {
  const { openDatabaseAsync } = await import('expo-sqlite');
  const file = await openDatabaseAsync(name);
  // Otherwise deleted texts could still be read in the file until they are overwritten.
  await file.getAllAsync('PRAGMA secure_delete = ON', []);
  return databaseOf(
    name,
    {
      run: async (sql, values = []) => void (await file.runAsync(sql, values)),
      all: (sql, values = []) => file.getAllAsync(sql, values),
    },
    true,
  );
}

/**
 * Opens each database once. One that couldn't be opened, or only in memory, is tried again the next time.
 */
export function openedOnce(open: (name: string) => Promise<Database>) {
  const opened = new Map<string, Promise<Database>>();
  return (name: string): Promise<Database> => {
    const known = opened.get(name);
    if (known) return known;
    const opening = open(name);
    opened.set(name, opening);
    const forget = () => opened.delete(name);
    opening.then(({ kept }) => {
      if (!kept) forget();
    }, forget);
    return opening;
  };
}
