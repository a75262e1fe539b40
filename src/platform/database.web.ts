import { inTurns, openedOnce, openFile, type Database, type SqlValue } from './sqlDatabase';

/** One tab of the browser holds the files; in any other one the data lives as long as the page. */
export const openDatabase = openedOnce((name) => openFile(name).catch(openInMemory));

async function openInMemory(): Promise<Database> {
  const { default: loadSql } = await import('sql.js');
  const { default: program } = await import('sql.js/dist/sql-wasm-browser.wasm');
  const { Database: Memory } = await loadSql({ locateFile: () => program });
  const memory = new Memory();
  return inTurns(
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
