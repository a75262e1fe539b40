/** Optimistic updates: what a member turns shows at once, and goes back where the server won't have it so. */
import type { Answer } from '../connection/request';
import type { Id } from '../records/shape';
import type { Change } from './changeLog';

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

interface Press<Item, Value> {
  wanted: Value;
  send: () => Promise<Answer>;
  /** Stands above every answer until the server has it so or won't. */
  change: Change<Item>;
  triesLeft: number;
}

/** A switch from its first press until the server has it as the last one wants it, or won't. */
interface Turning<Item, Value = unknown> {
  latest: Press<Item, Value>;
  /** What the server has in the end. */
  settled?: Promise<Value>;
}

/** Turned the wrong way, as another phone had turned it before, a switch is sent once more. */
const TRIES = 2;

interface Records<Item> {
  idOf: (item: Item) => Id;
  /** Shows a change that is on its way to the server. */
  wish: (id: Id, next: Change<Item>['next']) => Change<Item>;
  withdraw: (change: Change<Item>) => void;
  /** Shows what the server has. */
  change: (id: Id, next: Change<Item>['next']) => void;
}

export function switchesOf<Item>({ idOf, wish, withdraw, change }: Records<Item>) {
  const turnings = new Map<string, Turning<Item>>();
  /** Those of which nobody knows how they stand, since an answer was lost. */
  const doubts = new Set<string>();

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
    const before = turnings.get(name) as Turning<Item, Value> | undefined;
    const begun = before?.latest.change.isOurs() ? before : undefined;
    if (begun) withdraw(begun.latest.change);
    const latest = { wanted, send, change: wish(id, kind.turned(wanted)), triesLeft: TRIES };
    const turning: Turning<Item, Value> = begun ? Object.assign(begun, { latest }) : { latest };
    turnings.set(name, turning);
    turning.settled ??= settle(name, turning, kind, kind.valueIn(item));
    return (await turning.settled) === wanted;
  }

  async function settle<Value>(
    name: string,
    turning: Turning<Item, Value>,
    kind: Switch<Item, Value>,
    before: Value,
  ) {
    const { id, isOurs } = turning.latest.change;
    let onServer = before;
    /** An answer was lost, and the server can't be asked: it may have either. */
    let isLost = false;

    /** Says whether it is known again how the switch stands, after an answer was lost. */
    const lookAgain = async () => {
      if (!kind.look) return true;
      const found = await kind.look(id);
      if (found === null) doubts.add(name);
      else doubts.delete(name);
      onServer = found ?? onServer;
      return found !== null;
    };
    const isToSend = ({ wanted, triesLeft }: Press<Item, Value>) =>
      isOurs() && triesLeft > 0 && (wanted !== onServer || isLost);

    let isKnown = !doubts.has(name) || (await lookAgain());
    while (isKnown && isToSend(turning.latest)) {
      const press = turning.latest;
      const answer = await press.send();
      press.triesLeft -= 1;
      if (answer.kind === 'done') onServer = kind.saidIn?.(answer.data) ?? press.wanted;
      // Only the member tries again what failed.
      else press.triesLeft = 0;
      isLost = answer.kind === 'noAnswer' && !kind.look;
      if (answer.kind === 'noAnswer') isKnown = await lookAgain();
    }

    if (turnings.get(name) === turning) turnings.delete(name);
    withdraw(turning.latest.change);
    if (isOurs()) change(id, kind.turned(onServer));
    return onServer;
  }

  return turn;
}
