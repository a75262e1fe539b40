import type { UnknownAction } from 'redux';

import type { Answer } from '../connection/request';
import { sameLogin } from '../connection/session';
import type { ApiReply } from '../records/reply';
import { type Id, isSame } from '../records/shape';
import { type State, Store, type TypesFor } from '../store/Store';
import { held, put } from './slots';

/** What the records of a list hold besides, a change leaves as it is. */
type ListChange<Item> = <Held extends Item>(items: Held[]) => Held[];

/** A list of the store in which records of a kind stand: a key of its own, or part of one. */
type StoreList<Item> =
  | TypesFor<Item[]>
  | {
      items: (state: State) => Item[] | null | undefined;
      put: (items: Item[], state: State) => UnknownAction;
    };

/** What a member can set on a record: most often something that is on or off, such as a like. */
export interface Switch<Item, Value = boolean> {
  /** Tells it from the other switches of a record. */
  name: string;
  valueIn: (item: Item) => Value;
  turned: (to: Value) => (item: Item) => Item;
  /** What the answer to a change says of it. Some changes only turn over what the server has. */
  saidIn?: (data: unknown) => Value | undefined;
  /**
   * Asks the server how it stands, after an answer was lost; null: again no answer. A change that tells the
   * server how it shall stand, instead of turning it over, can be sent again without.
   */
  look?: (id: Id) => Promise<Value | null>;
}

/** What members change in the records of an answer, which no older answer may undo. */
export interface Renewal<Value> {
  reading: () => (value?: Value, reply?: ApiReply) => Value | undefined;
  /** Hears every change, for whoever holds an answer. */
  follow?: (holder: (next: (value: Value) => Value) => void) => () => void;
}

interface Change<Item> {
  id: Id;
  /** null takes the record away. */
  next: (item: Item) => Item | null;
  /** When the server knew of it; Infinity while it is on its way there. */
  known: number;
  /** What a member changed is no business of the next one. */
  isOurs: () => boolean;
}

/** What a member wants a switch to be, from the first press until the server has it so or won't. */
interface Line<Item, Value = unknown> {
  wanted: Value;
  send: () => Promise<Answer>;
  /** Stands above every answer meanwhile. */
  change: Change<Item>;
  settled?: Promise<Value>;
}

/**
 * Records that stand in several lists at once. A change by id reaches all of them, and those that
 * screens hold themselves. An answer never undoes what was changed after its question was sent.
 */
export function recordKind<Item>(
  idOf: (item: Item) => Id,
  places: StoreList<Item>[],
  onChange: () => void = () => undefined,
  /** What an answer says of a record, for those who hold it from another answer. */
  learn?: (held: Item, told: Item) => Item,
) {
  const holders = new Set<(next: ListChange<Item>) => void>();
  const questions = new Set<number>();
  const lines = new Map<string, Line<Item>>();
  const doubts = new Set<string>();
  let changes: Change<Item>[] = [];
  let time = 0;

  const applied =
    ({ id, next }: Pick<Change<Item>, 'id' | 'next'>): ListChange<Item> =>
    <Held extends Item>(items: Held[]) => {
      const after = items.flatMap((item) =>
        isSame(idOf(item), id) ? ((next(item) as Held | null) ?? []) : [item],
      );
      const isAsBefore =
        after.length === items.length && after.every((item, at) => item === items[at]);
      return isAsBefore ? items : after;
    };

  function show(next: ListChange<Item>) {
    holders.forEach((holder) => holder(next));
    for (const place of places) {
      const isPart = typeof place === 'object';
      const before = isPart ? place.items(Store.getState()) : held<Item[]>(place);
      const after = before && next(before);
      if (!after || after === before) continue;
      if (isPart) Store.dispatch(place.put(after, Store.getState()));
      else put(place, after);
    }
    onChange();
  }

  /** Drops what no open question can miss any more. */
  function forget() {
    const oldest = Math.min(...questions);
    const isMissed = (known: number) => known === Infinity || known > oldest;
    changes = changes.filter(({ known, isOurs }) => isMissed(known) && isOurs());
  }

  function note(id: Id, next: Change<Item>['next'], known: number): Change<Item> {
    const entry = { id, next, known, isOurs: sameLogin() };
    changes = [...changes, entry];
    return entry;
  }

  /**
   * Changes a record wherever it stands. `next` gets it as it is and returns a new one, or null. What was
   * read tells its `age`: it stands above whatever was asked for before, and below what was after.
   */
  function change(id: Id, next: Change<Item>['next'], age = ++time) {
    note(id, next, age);
    // What is still on its way stands above what an answer says.
    const wished = changes.filter((other) => other.known === Infinity && isSame(other.id, id));
    show((items) => wished.reduce((now, wish) => applied(wish)(now), applied({ id, next })(items)));
    forget();
  }

  /**
   * Begins a reading. The function that it gives must be called with what came, if only with nothing:
   * it does to the records what has been done to them meanwhile, also to those of several lists.
   */
  function reading() {
    const age = ++time;
    questions.add(age);
    let missed: Change<Item>[] | undefined;
    const renew = <Held extends Item>(items: Held[] = []): Held[] => {
      missed ??= changes.filter(({ known, isOurs }) => known > age && isOurs());
      questions.delete(age);
      forget();
      const renewed = missed.reduce((now, entry) => applied(entry)(now), items);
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
        const lists = names.map((name) => [name, renew(value[name])]);
        return { ...value, ...Object.fromEntries(lists) };
      };
    },
  });

  /**
   * Turns a switch of a record. It shows at once, and goes back when the server refuses it or gives no
   * answer. Presses meanwhile change what is wanted; only one request for it is on its way. Resolves
   * with whether the server has it so.
   */
  async function turn<Value = boolean>(
    item: Item,
    kind: Switch<Item, Value>,
    wanted: Value,
    send: () => Promise<Answer>,
  ): Promise<boolean> {
    const id = idOf(item);
    const name = `${kind.name} ${id}`;
    const change = note(id, kind.turned(wanted), Infinity);
    const begun = lines.get(name) as Line<Item, Value> | undefined;
    const goesOn = begun?.change.isOurs();
    if (goesOn) changes = changes.filter((entry) => entry !== begun!.change);
    const line: Line<Item, Value> = goesOn
      ? Object.assign(begun!, { wanted, send, change })
      : { wanted, send, change };
    lines.set(name, line);
    show(applied(change));
    line.settled ??= settle(name, line, kind, kind.valueIn(item));
    return (await line.settled) === wanted;
  }

  async function settle<Value>(
    name: string,
    line: Line<Item, Value>,
    kind: Switch<Item, Value>,
    before: Value,
  ) {
    const { id, isOurs } = line.change;
    let stored = before;
    /** Whether it is known again how the switch stands, after an answer was lost. */
    const lookAgain = async () => {
      if (!kind.look) return true;
      const found = await kind.look(id);
      if (found === null) doubts.add(name);
      else doubts.delete(name);
      stored = found ?? stored;
      return found !== null;
    };

    let isKnown = !doubts.has(name) || (await lookAgain());
    let last: Change<Item> | undefined;
    let tried: Change<Item> | undefined;
    let isLost = false;
    // What failed is tried again only when the member has pressed again.
    while (isKnown && isOurs() && (line.wanted !== stored || isLost) && line.change !== tried) {
      const { wanted, change: sent } = line;
      const answer = await line.send();
      const isDone = answer.kind === 'done';
      if (isDone) stored = kind.saidIn?.(answer.data) ?? wanted;
      // Turned the wrong way, as another phone had turned it before, it is sent once more.
      if (!isDone || sent === last) tried = sent;
      last = sent;
      isLost = answer.kind === 'noAnswer' && !kind.look;
      if (answer.kind === 'noAnswer') isKnown = await lookAgain();
    }
    if (lines.get(name) === line) lines.delete(name);
    changes = changes.filter((entry) => entry !== line.change);
    if (isOurs()) change(id, kind.turned(stored));
    return stored;
  }

  return {
    change,
    reading,
    within,
    turn,
    /** Hears every change, for records that a screen holds itself. */
    follow: (holder: (next: ListChange<Item>) => void) => {
      holders.add(holder);
      return () => void holders.delete(holder);
    },
  };
}
