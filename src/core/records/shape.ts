/**
 * How a value from outside is read: from a server, the socket, a push message or the storage. Nothing
 * that arrives can surprise a screen: what is missing or of another kind becomes its empty value.
 */
export interface Shape<Value> {
  /** undefined: this is nothing of the kind. */
  read: (given: unknown) => Value | undefined;
  /** Stands for what can't be read. A record is nothing without a member that has no such value. */
  empty?: Value;
}

/** The type of what a shape reads. */
export type Of<Kind> = Kind extends Shape<infer Value> ? Value : never;

/** A number or a text that names a record. It goes back to the server as it came. */
export type Id = number | string;

export const isSame = (a: Id | undefined, b: Id | undefined) => String(a) === String(b);
export const isAmong = (ids: Id[], id: Id | undefined) => ids.some((one) => isSame(one, id));

/** The one kind that a record can't do without. */
export const id: Shape<Id> = {
  read: (given) =>
    Number.isFinite(given) || (typeof given === 'string' && given !== '')
      ? (given as Id)
      : undefined,
};

/** Names another record, such as the author of a post; 0 names none. */
export const reference: Shape<Id> = { read: id.read, empty: 0 };

/** A number or a text that goes back to the server as it came. */
export const asItCame: Shape<Id> = { read: id.read, empty: '' };

export const text: Shape<string> = {
  read: (given) =>
    typeof given === 'string' || typeof given === 'number' ? String(given) : undefined,
  empty: '',
};

/** Some paths write numbers as texts, and flags as true and false. */
export const number: Shape<number> = {
  read: (given) => {
    const isText = typeof given === 'string' && given !== '';
    if (!isText && typeof given !== 'number' && typeof given !== 'boolean') return undefined;
    return Number.isFinite(Number(given)) ? Number(given) : undefined;
  },
  empty: 0,
};

/** Anything at all, for what the app only hands on. */
export const anything: Shape<unknown> = { read: (given) => given, empty: undefined };

/** A value that may be missing, where that says something else than an empty one. */
export const optional = <Value>({ read }: Shape<Value>): Shape<Value | undefined> => ({
  read,
  empty: undefined,
});

/** A list without the rows that can't be read. An empty one can come as "", {} or null. */
export const list = <Item>({ read }: Shape<Item>): Shape<Item[]> => ({
  read: (given) =>
    Array.isArray(given)
      ? given.map(read).filter((item): item is Item & {} => item !== undefined)
      : undefined,
  empty: [],
});

/** A list that a screen can't do without, such as the questions of a form: an empty one is no answer. */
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
/** Makes an editor show the members instead of how they came about. */
type Plain<Type> = { [Name in keyof Type]: Type[Name] };

/** A record by its members. What else came with it stays, for the storage and for the server. */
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

/** Those members of a record that came and can be read, such as the counters after an action. */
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
