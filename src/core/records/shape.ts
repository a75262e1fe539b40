/**
 * Checks a value that comes from a server, the socket, a push message or the storage, so that screens can
 * rely on its type. A field that is missing or has the wrong type gets its `empty` value.
 */
export interface Shape<Value> {
  /** Returns the checked value, or undefined if the given one has the wrong type. */
  read: (given: unknown) => Value | undefined;
  /** Replaces a field that can't be read. Without it, the field is required to read the record. */
  empty?: Value;
}

/** The type of what a shape reads. */
export type Of<Kind> = Kind extends Shape<infer Value> ? Value : never;

/** The id of a record. It can be a number or a text, and is sent back to the server unchanged. */
export type Id = number | string;

export const isSame = (a: Id | undefined, b: Id | undefined) => String(a) === String(b);
export const isAmong = (ids: Id[], id: Id | undefined) => ids.some((one) => isSame(one, id));

/** A required id: a record without it can't be read. */
export const id: Shape<Id> = {
  read: (given) =>
    Number.isFinite(given) || (typeof given === 'string' && given !== '')
      ? (given as Id)
      : undefined,
};

/** The id of another record, such as the author of a post; 0 for none. */
export const reference: Shape<Id> = { read: id.read, empty: 0 };

/** A number or a text that is sent back to the server unchanged. */
export const asItCame: Shape<Id> = { read: id.read, empty: '' };

export const text: Shape<string> = {
  read: (given) =>
    typeof given === 'string' || typeof given === 'number' ? String(given) : undefined,
  empty: '',
};

/** A number. Texts and booleans are converted, since the server uses them for some numbers. */
export const number: Shape<number> = {
  read: (given) => {
    const isText = typeof given === 'string' && given !== '';
    if (!isText && typeof given !== 'number' && typeof given !== 'boolean') return undefined;
    return Number.isFinite(Number(given)) ? Number(given) : undefined;
  },
  empty: 0,
};

/** Any value, for fields that the app only passes on. */
export const anything: Shape<unknown> = { read: (given) => given, empty: undefined };

/** A value that may be missing. It is then undefined instead of empty. */
export const optional = <Value>({ read }: Shape<Value>): Shape<Value | undefined> => ({
  read,
  empty: undefined,
});

/** A list without the rows that can't be read. Anything else than a list, such as "" or null, is []. */
export const list = <Item>({ read }: Shape<Item>): Shape<Item[]> => ({
  read: (given) =>
    Array.isArray(given)
      ? given.map(read).filter((item): item is Item & {} => item !== undefined)
      : undefined,
  empty: [],
});

/** A list with at least one row, such as the questions of a quiz. An empty list can't be read. */
export const filled = <Item>(rows: Shape<Item[]>): Shape<Item[]> => ({
  read: (given) => {
    const items = rows.read(given);
    return items?.length ? items : undefined;
  },
});

type Members = Record<string, Shape<unknown>>;
type Optional<Kinds extends Members> = {
  [Name in keyof Kinds]: undefined extends Of<Kinds[Name]> ? Name : never;
}[keyof Kinds];
type Read<Kinds extends Members> = {
  [Name in Exclude<keyof Kinds, Optional<Kinds>>]: Of<Kinds[Name]>;
} & { [Name in Optional<Kinds>]?: Of<Kinds[Name]> };
/** Makes editors show the fields of a record instead of the types that they are computed from. */
type Plain<Type> = { [Name in keyof Type]: Type[Name] };

/** A record with the given fields. Its other fields stay as they are. */
export function record<Kinds extends Members>(members: Kinds): Shape<Plain<Read<Kinds>>> {
  const kinds = Object.entries(members);
  return {
    read: (given) => {
      if (!given || typeof given !== 'object' || Array.isArray(given)) return undefined;
      const result = { ...given } as Record<string, unknown>;
      for (const [name, kind] of kinds) {
        const value = kind.read(result[name]);
        if (value === undefined && !('empty' in kind)) return undefined;
        result[name] = value ?? kind.empty;
      }
      return result as Plain<Read<Kinds>>;
    },
  };
}

/** A part of a record: only those fields that came and can be read, such as the counters after a like. */
export function someOf<Kinds extends Members>(members: Kinds): Shape<Partial<Plain<Read<Kinds>>>> {
  const kinds = Object.entries(members);
  return {
    read: (given) => {
      if (!given || typeof given !== 'object') return undefined;
      const values = given as Record<string, unknown>;
      const read = kinds.map(([name, kind]) => [name, kind.read(values[name])] as const);
      return Object.fromEntries(read.filter(([, value]) => value !== undefined)) as Partial<
        Plain<Read<Kinds>>
      >;
    },
    empty: {},
  };
}
