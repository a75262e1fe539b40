/** The collections that a reset empties before it creates the sample data again. */
const kept: { clear: () => void }[] = [];

/** Registers a map, a set or a table to be emptied at each reset. Returns it. */
export function untilReset<Kept extends { clear: () => void }>(collection: Kept): Kept {
  kept.push(collection);
  return collection;
}

export const emptyAll = () => kept.forEach((collection) => collection.clear());

interface Row {
  id: number;
}

/** A table in memory. A new row gets the next id, unless it has one. A reset empties the table. */
export class Table<Item extends Row> {
  #rows = new Map<number, Item>();
  #last = 0;

  constructor() {
    untilReset(this);
  }

  /** All rows, the oldest first. */
  get rows(): Item[] {
    return [...this.#rows.values()];
  }

  get newestFirst(): Item[] {
    return this.rows.reverse();
  }

  add(row: Omit<Item, 'id'> & Partial<Row>): Item {
    const id = row.id ?? this.#last + 1;
    this.#last = Math.max(this.#last, id);
    const item = { ...row, id } as Item;
    this.#rows.set(id, item);
    return item;
  }

  /** Finds a row by its id, which can be a number or a text from a form. */
  get = (id: unknown) => this.#rows.get(Number(id));

  remove = ({ id }: Row) => void this.#rows.delete(id);

  clear() {
    this.#rows.clear();
    this.#last = 0;
  }
}
