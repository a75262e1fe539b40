/** An object whose values are created when they are first used. That makes the start of the app faster. */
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
