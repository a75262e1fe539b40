import { type ActionType, change, current, Store, type TypesFor } from '../store/Store';
import { latestWins } from './latestWins';

/** The key of the store that holds a value, by its action type, or those that hold its members. */
export type Into<Value> = TypesFor<Value> | { [Name in keyof Value]: TypesFor<Value[Name]> };

export const put = <Value>(type: TypesFor<Value>, value: Value) =>
  void Store.dispatch(change(type as ActionType, value as never));

export const held = <Value>(type: TypesFor<Value>) => current(type as ActionType) as Value | null;

/** What is known of a key that holds one thing at a time, such as the songs of an album. */
interface Slot {
  /** The id of the one that it holds; "" where there is but one. */
  subject: string;
  /** When that came. */
  since: number;
  /** The id of the one that the screen in front shows: nothing else may take its place. */
  claimed?: string;
  answers: ReturnType<typeof latestWins>;
}

const slots = new Map<string, Slot>();

function slotOf(type: string): Slot {
  const slot = slots.get(type) ?? { subject: '', since: 0, answers: latestWins() };
  slots.set(type, slot);
  return slot;
}

/** Reads and writes a value of the store. The slot is the same for all that fill its first key. */
export function accessTo<Value>(into: Into<Value>) {
  if (typeof into !== 'object') {
    const key = into as TypesFor<Value>;
    return {
      slot: slotOf(key),
      get: () => held<Value>(key),
      set: (value: Value) => put(key, value),
    };
  }
  const keys = Object.entries(into) as [keyof Value, TypesFor<Value[keyof Value]>][];
  const [[, first]] = keys;
  return {
    slot: slotOf(first),
    get: () =>
      held(first) === null
        ? null
        : (Object.fromEntries(keys.map(([name, key]) => [name, held(key)])) as Value),
    set: (value: Value) => keys.forEach(([name, key]) => put(key, value[name])),
  };
}
