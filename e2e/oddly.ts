/** Wrong values that a server could send in place of the right one. */
const ODD = [null, undefined, '', 'An <b>odd</b> text', '__proto__', 12, {}, [null]];

/** A copy of a good value with one wrong part, and the name of that part. */
type Odd = [place: string, value: unknown];
type Row = Record<string, unknown>;

/** Returns copies of a record, each with a wrong value in another place. */
function* inRecord(record: Row, name: string): Generator<Odd> {
  for (const [key, part] of Object.entries(record)) {
    const place = `${name}.${key}`;
    const odd = [...ODD.map((thing): Odd => [place, thing]), ...inside(part, place)];
    for (const [where, value] of odd) yield [where, { ...record, [key]: value }];
  }
}

let copies = 0;

/** Gives each copy of a row ids of its own, except where the id itself is the wrong value. */
function numbered(rows: unknown[], row: Row) {
  return rows.map((copy) => {
    copies += 1;
    const isCopied = (key: string) => key in row && (copy as Row)[key] === row[key];
    const ids = ['id', 'user_id'].filter(isCopied).map((key) => [key, `${row[key]}00${copies}`]);
    return { ...(copy as Row), ...Object.fromEntries(ids) };
  });
}

const sizeOf = (value: unknown) => JSON.stringify(value ?? null).length;

/**
 * Returns copies of a list. Each contains copies of its largest row, with all wrong values for one place.
 */
function* inList(list: unknown[], name: string): Generator<Odd> {
  const row = list.toSorted((a, b) => sizeOf(b) - sizeOf(a))[0] as Row;
  yield [`${name}.a null row`, [null, ...list]];
  yield [`${name}.a row twice`, [row, ...list]];
  const odd = [...inRecord(row, `${name}.row`)];
  // If a list has one row, the app may read only the first one. So each wrong row gets a list of its own.
  if (list.length === 1) return yield* odd.map(([place, value]): Odd => [place, [value]]);
  for (const [place, alike] of Map.groupBy(odd, ([where]) => where)) {
    yield [
      place,
      numbered(
        alike.map(([, value]) => value),
        row,
      ),
    ];
  }
}

function inside(value: unknown, name: string): Iterable<Odd> {
  if (Array.isArray(value) && typeof value[0] === 'string') {
    return ODD.map((thing): Odd => [`${name}.a text`, [thing, ...(value as string[])]]);
  }
  if (Array.isArray(value)) return value.length > 0 ? inList(value, name) : [];
  return value && typeof value === 'object' ? inRecord(value as Row, name) : [];
}

/**
 * Returns copies of a good value, each with one wrong part, to test what the app does with them. Records and
 * lists are replaced by every wrong value, and simple fields only by one, which changes from field to field.
 */
export function oddly(value: unknown, name: string): Odd[] {
  const places = Map.groupBy(inside(value, name), ([place]) => place);
  const isPlain = (place: string) => !places.keys().some((other) => other.startsWith(`${place}.`));
  return [
    ...ODD.map((thing): Odd => [name, thing]),
    ...[...places].flatMap(([place, odd], turn) =>
      isPlain(place) ? [odd[turn % odd.length]] : odd,
    ),
  ];
}
