/** A table whose values are made when they are first used, so that a start doesn't make them all. */
export function lazyTable<Table extends object>(
  names: (keyof Table)[],
  make: (name: keyof Table) => Table[keyof Table],
): Table {
  const table = {} as Table;
  for (const name of names) {
    const get = () => {
      const value = make(name);
      Object.defineProperty(table, name, { value });
      return value;
    };
    Object.defineProperty(table, name, { get, enumerable: true, configurable: true });
  }
  return table;
}
