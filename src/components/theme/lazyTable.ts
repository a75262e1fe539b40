/** A table that makes each value when it is first used, so that the app's start needn't make them all. */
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
