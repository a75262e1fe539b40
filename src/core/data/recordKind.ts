import type { ApiReply } from '../records/reply';
import { type Id, isSame } from '../records/shape';
import { type State, Store, type TypesFor } from '../store/Store';
import { type Change, changeLog } from './changeLog';
import { held, put } from './slots';
import { switchesOf } from './switches';

/** Changes records in a list. Its rows can have more fields than the records, and keep them. */
type ListUpdate<Item> = <Row extends Item>(rows: Row[]) => Row[];

/** A list in the store: either a key that holds it, or functions that read and write it. */
type StoreList<Item> =
  | TypesFor<Item[]>
  | {
      items: (state: State) => Item[] | null | undefined;
      put: (items: Item[], state: State) => void;
    };

/** Reads and writes a single record in the store. */
interface Place<Item> {
  get: () => Item | null | undefined;
  put: (record: Item) => void;
}

/**
 * Keeps an answer of the server up to date with the changes that members make. `useLoad`, `storedValue` and
 * the paged lists take it as their `kind`.
 */
export interface Renewal<Value> {
  /**
   * Called before the request is sent. The function that it returns must be called with the answer, or
   * without one if none came. It returns the answer with the changes that were made since the request.
   */
  reading: () => (value?: Value, reply?: ApiReply) => Value | undefined;
  /** Passes on every later change, for an answer that a screen holds in its own state. */
  follow?: (holder: (next: (value: Value) => Value) => void) => () => void;
}

function readList<Item>(list: StoreList<Item>) {
  return typeof list === 'object' ? list.items(Store.getState()) : held<Item[]>(list);
}

function writeList<Item>(list: StoreList<Item>, items: Item[]) {
  if (typeof list === 'object') list.put(items, Store.getState());
  else put(list, items);
}

/**
 * Keeps records of one kind, such as posts, the same in all lists that show them. `change` updates a record
 * by its id in the `lists` of the store and on screens that `follow`. With `reading`, an answer that was
 * requested before a change doesn't undo it.
 */
export function recordKind<Item>(
  idOf: (item: Item) => Id,
  lists: StoreList<Item>[],
  onChange: () => void = () => undefined,
  /** Updates a record in other lists with what a new answer says about it. */
  learn?: (held: Item, fresh: Item) => Item,
) {
  const holders = new Set<(update: ListUpdate<Item>) => void>();
  const log = changeLog<Item>();

  type RecordChange = Pick<Change<Item>, 'id' | 'next'>;

  function applyChange<Row extends Item>(rows: Row[], { id, next }: RecordChange): Row[] {
    return rows.flatMap((row) => (isSame(idOf(row), id) ? ((next(row) as Row | null) ?? []) : row));
  }

  /** Returns the same list if the changes make no difference, so that nothing is drawn again. */
  function applyChanges<Row extends Item>(rows: Row[], changes: RecordChange[]): Row[] {
    const changed = changes.reduce<Row[]>(applyChange, rows);
    const isUnchanged =
      changed.length === rows.length && changed.every((row, index) => row === rows[index]);
    return isUnchanged ? rows : changed;
  }

  /** Applies changes to all lists of the store and of the screens. */
  function applyEverywhere(changes: RecordChange[]) {
    const update: ListUpdate<Item> = (rows) => applyChanges(rows, changes);
    holders.forEach((holder) => holder(update));
    for (const list of lists) {
      const before = readList(list);
      const after = before && update(before);
      if (after && after !== before) writeList(list, after);
    }
    onChange();
  }

  /**
   * Changes a record in all lists. `next` returns the new record, or null to remove it. If the change comes
   * from an answer of the server, pass the `age` that `reading` gave: only answers to newer requests
   * replace it then.
   */
  function change(id: Id, next: Change<Item>['next'], age = log.tick()) {
    log.add(id, next, age);
    // Changes that the server hasn't confirmed yet stay visible.
    applyEverywhere([{ id, next }, ...log.pending(id)]);
    log.removeOld();
  }

  /**
   * Called before records are requested. The returned function must be called with the records, or without
   * any if the request failed. It returns them with the changes that were made since the request. For an
   * answer with several lists, call it for each.
   */
  function reading() {
    const { requestedAt, missed } = log.beginRequest();
    const renew = <Row extends Item>(rows: Row[] = []): Row[] => {
      const renewed = applyChanges(rows, missed());
      if (learn) {
        renewed.forEach((fresh) => change(idOf(fresh), (one) => learn(one, fresh), requestedAt));
      }
      return renewed;
    };
    return Object.assign(renew, { age: requestedAt });
  }

  /** Calls the holder at every change, for a list that a screen holds in its own state. */
  const follow = (holder: (update: ListUpdate<Item>) => void) => {
    holders.add(holder);
    return () => void holders.delete(holder);
  };

  /** The `kind` of an answer that has such records in the lists with these names. */
  const within = <Name extends string>(...names: Name[]) => {
    type Lists = Record<Name, Item[]>;
    const updated = <Value extends Lists>(value: Value, update: ListUpdate<Item>): Value => {
      const changed = names
        .map((name) => [name, update(value[name])] as const)
        .filter(([name, rows]) => rows !== value[name]);
      return changed.length > 0 ? { ...value, ...Object.fromEntries(changed) } : value;
    };
    return {
      reading: () => {
        const renew = reading();
        return <Value extends Lists>(value?: Value): Value | undefined =>
          value ? updated(value, renew) : void renew();
      },
      follow: <Value extends Lists>(holder: (next: (value: Value) => Value) => void) =>
        follow((update) => holder((value) => updated(value, update))),
    };
  };

  /** The `kind` of an answer that is a single such record. */
  const alone = <Value extends Item>(): Renewal<Value> => ({
    reading: () => {
      const renew = reading();
      return (value) => renew(value && [value])[0];
    },
    follow: (holder) => follow((update) => holder((value) => update([value])[0])),
  });

  return {
    change,
    reading,
    within,
    alone,
    follow,
    turn: switchesOf<Item>({
      idOf,
      change,
      showPending: (id, next) => {
        const pending = log.add(id, next, Infinity);
        applyEverywhere([pending]);
        return pending;
      },
      endPending: log.remove,
    }),
  };
}

/** Like `recordKind`, for a single record such as the member's own profile. It can have several places. */
export function soleRecord<Item>(places: Place<Item>[], onChange: () => void) {
  const ONLY = 'only';
  const { change, alone, turn } = recordKind<Item>(
    () => ONLY,
    places.map(({ get, put: putRecord }) => ({
      items: () => {
        const record = get();
        return record && [record];
      },
      put: ([record]) => putRecord(record),
    })),
    onChange,
  );
  return { ...alone(), turn, change: (next: (record: Item) => Item) => change(ONLY, next) };
}
