import { inTurn } from '../system/turns';

export type SqlValue = string | number | null;

export interface Statements {
  run(sql: string, values?: SqlValue[]): Promise<void>;
  all<Row>(sql: string, values?: SqlValue[]): Promise<Row[]>;
}

export interface Database extends Statements {
  /** False if the data is only in memory, as in the second tab of a browser. */
  kept: boolean;
  /**
   * Runs `work` as a transaction, which is rolled back if `work` fails. `work` has to use the statements that
   * it gets, since those of the database wait for the end of the transaction.
   */
  transaction<Result>(work: (inside: Statements) => Promise<Result>): Promise<Result>;
}

/**
 * Runs all statements and transactions of a database one after the other, so that no statement becomes part
 * of somebody else's transaction.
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
 * Opens each database only once. If that fails, or if the database is only in memory, the next call tries
 * again.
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
