export type SqlValue = string | number | null;

export interface Statements {
  run(sql: string, values?: SqlValue[]): Promise<void>;
  all<Row>(sql: string, values?: SqlValue[]): Promise<Row[]>;
}

export interface Database extends Statements {
  /** False where the data goes with the page: in a browser's second tab. */
  kept: boolean;
  /**
   * Applies everything that the work does, or nothing when it fails. The work uses the statements
   * that it is given; those of the database wait until it has ended.
   */
  transaction<Result>(work: (inside: Statements) => Promise<Result>): Promise<Result>;
}

/** All pieces of work on one connection take turns, or a statement would fall into another's transaction. */
export function inTurns(statements: Statements, kept: boolean): Database {
  let last: Promise<unknown> = Promise.resolve();
  const next = <Result>(work: () => Promise<Result>): Promise<Result> => {
    const result = last.then(work);
    last = result.catch(() => undefined);
    return result;
  };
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

/** Opens or makes an SQLite file. */
export async function openFile(name: string): Promise<Database> {
  const { openDatabaseAsync } = await import('expo-sqlite');
  const file = await openDatabaseAsync(name);
  // What is deleted could be read in the file until something else took its place.
  await file.getAllAsync('PRAGMA secure_delete = ON', []);
  return inTurns(
    {
      run: async (sql, values = []) => void (await file.runAsync(sql, values)),
      all: (sql, values = []) => file.getAllAsync(sql, values),
    },
    true,
  );
}

/** Opens each file once. An attempt that failed, or found it held by another tab, can be made again. */
export function openedOnce(open: (name: string) => Promise<Database>) {
  const opened = new Map<string, Promise<Database>>();
  return (name: string): Promise<Database> => {
    const known = opened.get(name);
    if (known) return known;
    const opening = open(name);
    opened.set(name, opening);
    const forget = () => opened.delete(name);
    opening.then(({ kept }) => kept || forget(), forget);
    return opening;
  };
}
