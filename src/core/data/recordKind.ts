import type { UnknownAction } from 'redux';

import type { ApiReply } from '../records/reply';
import { type Id, isSame } from '../records/shape';
import { type State, Store, type TypesFor } from '../store/Store';
import { type Change, changeLog } from './changeLog';
import { held, put } from './slots';
import { switchesOf } from './switches';

/** What the records of a list hold besides, a change leaves as it is. */
type ListChange<Item> = <Held extends Item>(items: Held[]) => Held[];

/** A list of the store in which records of a kind stand: a key of its own, or part of one. */
type StoreList<Item> =
  | TypesFor<Item[]>
  | {
      items: (state: State) => Item[] | null | undefined;
      put: (items: Item[], state: State) => UnknownAction;
    };

/** Where the store holds a record of which there is but one. */
interface Place<Item> {
  get: () => Item | null | undefined;
  put: (record: Item) => UnknownAction;
}

/** What members change in the records of an answer, which no older answer may undo. */
export interface Renewal<Value> {
  reading: () => (value?: Value, reply?: ApiReply) => Value | undefined;
  /** Hears every change, for whoever holds an answer. */
  follow?: (holder: (next: (value: Value) => Value) => void) => () => void;
}

/**
 * Records that stand in several lists at once. A change by id reaches all of them, and those that
 * screens hold themselves. An answer never undoes what was changed after its question was sent.
 */
export function recordKind<Item>(
  idOf: (item: Item) => Id,
  lists: StoreList<Item>[],
  onChange: () => void = () => undefined,
  /** What an answer says of a record, for those who hold it from another answer. */
  learn?: (held: Item, told: Item) => Item,
) {
  const holders = new Set<(next: ListChange<Item>) => void>();
  const log = changeLog<Item>();

  /** Does changes to a list, which stays the same one where they change nothing in it. */
  const applied =
    (...changes: Pick<Change<Item>, 'id' | 'next'>[]): ListChange<Item> =>
    <Held extends Item>(items: Held[]) => {
      const after = changes.reduce(
        (now, { id, next }) =>
          now.flatMap((item) =>
            isSame(idOf(item), id) ? ((next(item) as Held | null) ?? []) : [item],
          ),
        items,
      );
      const isAsBefore =
        after.length === items.length && after.every((item, at) => item === items[at]);
      return isAsBefore ? items : after;
    };

  function everywhere(next: ListChange<Item>) {
    holders.forEach((holder) => holder(next));
    for (const list of lists) {
      const isPart = typeof list === 'object';
      const before = isPart ? list.items(Store.getState()) : held<Item[]>(list);
      const after = before && next(before);
      if (!after || after === before) continue;
      if (isPart) Store.dispatch(list.put(after, Store.getState()));
      else put(list, after);
    }
    onChange();
  }

  /**
   * Changes a record wherever it stands. `next` gets it as it is and returns a new one, or null. What was
   * read tells its `age`: it stands above whatever was asked for before, and below what was after.
   */
  function change(id: Id, next: Change<Item>['next'], age = log.tick()) {
    log.note(id, next, age);
    // What is still on its way stands above what an answer says.
    const wishes = log.onTheWay().filter((wish) => isSame(wish.id, id));
    everywhere(applied({ id, next }, ...wishes));
    log.forget();
  }

  /**
   * Begins a reading. The function that it gives must be called with what came, if only with nothing:
   * it does to the records what has been done to them meanwhile, also to those of several lists.
   */
  function reading() {
    const { age, missed } = log.ask();
    const renew = <Held extends Item>(items: Held[] = []): Held[] => {
      const renewed = applied(...missed())(items);
      if (learn) renewed.forEach((told) => change(idOf(told), (one) => learn(one, told), age));
      return renewed;
    };
    return Object.assign(renew, { age });
  }

  /** The same for an answer that has such records in the lists of these names. */
  const within = <Name extends string>(...names: Name[]) => ({
    reading: () => {
      const renew = reading();
      return <Value extends Record<Name, Item[]>>(value?: Value): Value | undefined => {
        if (!value) return void renew();
        const renewed = names.map((name) => [name, renew(value[name])]);
        return { ...value, ...Object.fromEntries(renewed) };
      };
    },
  });

  /** Hears every change, for records that a screen holds itself. */
  const follow = (holder: (next: ListChange<Item>) => void) => {
    holders.add(holder);
    return () => void holders.delete(holder);
  };

  /** The same as a kind of list, for an answer that is one such record. */
  const alone = <Value extends Item>(): Renewal<Value> => ({
    reading: () => {
      const renew = reading();
      return (value) => renew(value && [value])[0];
    },
    follow: (holder) => follow((next) => holder((value) => next([value])[0])),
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
      wish: (id, next) => {
        const wish = log.note(id, next, Infinity);
        everywhere(applied(wish));
        return wish;
      },
      withdraw: log.withdraw,
    }),
  };
}

/** The same for a record of which there is but one, such as the member's own profile. */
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
