/** What can stand in the place of something else that was agreed. */
const ODD = [null, undefined, '', 'An <b>odd</b> text', 12, {}, [null]];

/** A value like a good one but for one place in it. */
type Odd = [place: string, value: unknown];
type Row = Record<string, unknown>;

/** Every odd thing in every place of a record, one at a time. */
function* inRecord(record: Row, name: string): Generator<Odd> {
  for (const [key, part] of Object.entries(record)) {
    const place = `${name}.${key}`;
    const odd = [...ODD.map((thing): Odd => [place, thing]), ...inside(part, place)];
    for (const [where, value] of odd) yield [where, { ...record, [key]: value }];
  }
}

let copies = 0;

/** Gives the copies of a row ids that nothing else has, but for an id that is odd itself. */
function numbered(rows: unknown[], row: Row) {
  return rows.map((copy) => {
    copies += 1;
    const isCopied = (key: string) => key in row && (copy as Row)[key] === row[key];
    const ids = ['id', 'user_id'].filter(isCopied).map((key) => [key, `${row[key]}00${copies}`]);
    return { ...(copy as Row), ...Object.fromEntries(ids) };
  });
}

const sizeOf = (value: unknown) => JSON.stringify(value ?? null).length;

/** The fullest row of a list with every odd thing in every place, those of one place side by side. */
function* inList(list: unknown[], name: string): Generator<Odd> {
  const row = list.toSorted((a, b) => sizeOf(b) - sizeOf(a))[0] as Row;
  yield [`${name}.a null row`, [null, ...list]];
  yield [`${name}.a row twice`, [row, ...list]];
  const odd = [...inRecord(row, `${name}.row`)];
  // Where only one row is expected, nobody looks at a second.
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
 * Makes odd values of a good one: every odd thing in its place and in that of each record and list within
 * it, and one in each plain field, another one from field to field.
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
