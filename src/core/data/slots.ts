import { type ActionType, change, current, Store, type TypesFor } from '../store/Store';
import { inTurn } from './answers';

/** What is known of a key of the store that holds one thing at a time, such as the songs of an album. */
interface Slot {
  /** The id of the one that it holds; "" where there is but one. */
  subject: string;
  /** When that came. */
  since: number;
  turns: ReturnType<typeof inTurn>;
}

const slots = new Map<string, Slot>();

/** The same for all that fill this key. */
export function slotOf(type: string): Slot {
  const slot = slots.get(type) ?? { subject: '', since: 0, turns: inTurn() };
  slots.set(type, slot);
  return slot;
}

export const put = <Value>(type: TypesFor<Value>, value: Value) =>
  void Store.dispatch(change(type as ActionType, value as never));

export const held = <Value>(type: TypesFor<Value>) => current(type as ActionType) as Value | null;
