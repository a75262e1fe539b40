/** What a reset empties before the sample data are built anew. */
const kept: { clear: () => void }[] = [];

/** Keeps a map, a set or a table until the next reset. */
export function untilReset<Kept extends { clear: () => void }>(collection: Kept): Kept {
  kept.push(collection);
  return collection;
}

export const emptyAll = () => kept.forEach((collection) => collection.clear());

interface Row {
  id: number;
}

/** Rows by their ids, which count from 1 unless a row brings its own. A reset empties it. */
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

  /** Finds a row by an id as it came, as a number or as text. */
  get = (id: unknown) => this.#rows.get(Number(id));

  remove = ({ id }: Row) => void this.#rows.delete(id);

  clear() {
    this.#rows.clear();
    this.#last = 0;
  }
}
