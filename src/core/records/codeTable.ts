/**
 * A table of codes that the server sends. An ordinary object also has entries that nobody wrote, such as
 * "constructor".
 */
export const codeTable = <Table extends object>(rows: Table): Table =>
  Object.assign(Object.create(null) as Table, rows);
