/** Optimistic updates: a change shows at once, and is taken back if the server refuses it. */
import type { Answer } from '../connection/request';
import type { Id } from '../records/shape';
import type { Change } from './changeLog';

/** A value of a record that members can set, most often on or off, such as a like. */
export interface Switch<Item, Value = boolean> {
  /** Different for each switch of a record. */
  name: string;
  valueIn: (item: Item) => Value;
  /** Returns the record with the new value. */
  turned: (to: Value) => (item: Item) => Item;
  /**
   * Reads the new value from the answer, where the server only reverses its own value. Without it, the
   * value that was sent counts.
   */
  saidIn?: (data: unknown) => Value | undefined;
  /**
   * Asks the server for the value after an answer was lost. Returns null if there is no answer again.
   * Needed where the server only reverses its value: a repeated request would undo the first one.
   */
  look?: (id: Id) => Promise<Value | null>;
}

interface Press<Item, Value> {
  wanted: Value;
  send: () => Promise<Answer>;
  /** Shows the wanted value until the server has answered. */
  change: Change<Item>;
  triesLeft: number;
}

/** All presses of a switch until the server has answered the last one. Only one request is sent at a time. */
interface Update<Item, Value = unknown> {
  latest: Press<Item, Value>;
  /** The value on the server in the end. */
  settled?: Promise<Value>;
}

/**
 * If the value was changed on another phone, a server that only reverses it sets the wrong one. A second
 * request then sets it right.
 */
const TRIES = 2;

interface Records<Item> {
  idOf: (item: Item) => Id;
  /** Shows a change that the server hasn't confirmed yet. */
  showPending: (id: Id, next: Change<Item>['next']) => Change<Item>;
  endPending: (change: Change<Item>) => void;
  /** Shows what the server has. */
  change: (id: Id, next: Change<Item>['next']) => void;
}

export function switchesOf<Item>({ idOf, showPending, endPending, change }: Records<Item>) {
  const updates = new Map<string, Update<Item>>();
  /** The switches whose value on the server is unknown, because an answer was lost. */
  const uncertain = new Set<string>();

  /**
   * Sets a switch of a record. The value shows at once, and goes back if the server refuses it or doesn't
   * answer. Resolves to true if the server has the wanted value in the end.
   */
  async function turn<Value = boolean>(
    item: Item,
    kind: Switch<Item, Value>,
    wanted: Value,
    send: () => Promise<Answer>,
  ): Promise<boolean> {
    const id = idOf(item);
    const name = `${kind.name} ${id}`;
    const known = updates.get(name) as Update<Item, Value> | undefined;
    const running = known?.latest.change.isSameLogin() ? known : undefined;

    if (running) endPending(running.latest.change);
    const pending = showPending(id, kind.turned(wanted));
    const latest = { wanted, send, change: pending, triesLeft: TRIES };
    if (running) {
      running.latest = latest;
      return (await running.settled) === wanted;
    }

    const update: Update<Item, Value> = { latest };
    updates.set(name, update);
    update.settled = settle(name, update, kind, kind.valueIn(item));
    return (await update.settled) === wanted;
  }

  /** Sends the latest press until the server has its value or a request fails. Returns the server's value. */
  async function settle<Value>(
    name: string,
    update: Update<Item, Value>,
    kind: Switch<Item, Value>,
    before: Value,
  ): Promise<Value> {
    const { id, isSameLogin } = update.latest.change;
    let onServer = before;
    /** False after a lost answer: the server may have the old value or the new one. */
    let isKnown = true;

    const askServer = async () => {
      if (!kind.look) return;
      const found = await kind.look(id);
      isKnown = found !== null;
      if (found === null) {
        uncertain.add(name);
      } else {
        uncertain.delete(name);
        onServer = found;
      }
    };
    const hasToSend = ({ wanted, triesLeft }: Press<Item, Value>) => {
      if (!isSameLogin() || triesLeft === 0) return false;
      // Where `look` isn't needed, the request can safely be repeated.
      return isKnown ? wanted !== onServer : !kind.look;
    };

    if (uncertain.has(name)) await askServer();
    while (hasToSend(update.latest)) {
      const press = update.latest;
      const answer = await press.send();
      const isDone = answer.kind === 'done';
      if (isDone) onServer = kind.saidIn?.(answer.data) ?? press.wanted;
      // After a failure, only the member tries again.
      press.triesLeft = isDone ? press.triesLeft - 1 : 0;
      isKnown = answer.kind !== 'noAnswer';
      if (!isKnown) await askServer();
    }

    if (updates.get(name) === update) updates.delete(name);
    endPending(update.latest.change);
    if (isSameLogin()) change(id, kind.turned(onServer));
    return onServer;
  }

  return turn;
}
