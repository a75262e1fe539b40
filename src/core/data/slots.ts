import { type ActionType, change, current, type TypesFor } from '../store/Store';
import { latestWins } from './latestWins';

/** The key of the store that holds a value, or one key for each of its fields, by their action types. */
export type Into<Value> = TypesFor<Value> | { [Name in keyof Value]: TypesFor<Value[Name]> };

export const put = <Value>(type: TypesFor<Value>, value: Value) =>
  change(type as ActionType, value as never);

export const held = <Value>(type: TypesFor<Value>) => current(type as ActionType) as Value | null;

/** Notes about a key that several values share, one at a time, such as the songs of different albums. */
interface Slot {
  /** The id of the value that the key holds now; "" if no others share the key. */
  subject: string;
  /** When the value was loaded, in ms. */
  since: number;
  /** The id of the value that the screen in front shows. No other value may replace it. */
  claimed?: string;
  answers: ReturnType<typeof latestWins>;
}

const slots = new Map<string, Slot>();

function slotOf(type: string): Slot {
  const slot = slots.get(type) ?? { subject: '', since: 0, answers: latestWins() };
  slots.set(type, slot);
  return slot;
}

/** Reads and writes a value of the store. Values with the same (first) key share a slot. */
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
