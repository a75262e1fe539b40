import { ask, type FormFields, type Question } from '../connection/request';
import { sameLogin } from '../connection/session';
import type { Id, Shape } from '../records/shape';
import type { TypesFor } from '../store/Store';
import { copyOf, showCopy } from './copies';
import type { Renewal } from './recordKind';
import { held, put, slotOf } from './slots';

/** The key of the store that holds a value, by its action type, or those of its members. */
type Into<Value> = TypesFor<Value> | { [Name in keyof Value]: TypesFor<Value[Name]> };

/** The ids and the like that a question is asked with. */
export type Given = (Id | undefined)[];

interface StoredValueRow<Ids extends Given, Value> extends Pick<
  Question,
  'path' | 'token' | 'whole' | 'quiet' | 'outlivesLogin'
> {
  fields?: (...ids: Ids) => FormFields;
  reads: Shape<Value>;
  into: Into<Value>;
  /** The key of the storage that keeps a copy, which a start shows until the answer comes. */
  copy?: string;
  /** What members change in the records that come. */
  kind?: Renewal<NoInfer<Value>>;
  /** False where the server wants it as a multipart form. */
  plain?: boolean;
  /** A success without content leaves what is known. */
  emptySaysNothing?: boolean;
  /** A server that refuses it means that there is nothing. */
  refusedWhenEmpty?: boolean;
  /** Hears of each value that is shown. */
  onValue?: (value: Value) => void;
  /** Read each time the screen is shown, not only when it opens. */
  onFocus?: boolean;
  /** For so many ms a value that has come is shown without asking; `Infinity`: as long as it is there. */
  freshFor?: number;
}

export type StoredValue<Ids extends Given, Value> = ReturnType<typeof storedValue<Ids, Value>>;

const hasContent = (data: unknown) => data !== undefined && data !== null && data !== '';

/** Reads and writes a value under its key, or each of its members under its own. */
function placeOf<Value>(into: Into<Value>) {
  if (typeof into !== 'object') {
    const key = into as TypesFor<Value>;
    return {
      slot: slotOf(key),
      get: () => held<Value>(key),
      set: (value: Value) => put(key, value),
    };
  }
  const keys = Object.entries(into) as [keyof Value, TypesFor<Value[keyof Value]>][];
  return {
    slot: slotOf(keys[0][1]),
    get: () => {
      const members = keys.map(([name, key]) => [name, held(key)] as const);
      return members[0][1] === null ? null : (Object.fromEntries(members) as Value);
    },
    set: (value: Value) => keys.forEach(([name, key]) => put(key, value[name])),
  };
}

/**
 * A function that reads a value into the store, and gives what came, if anything did. The value belongs to
 * the ids that it was asked for. Of several answers the one to the latest question stays.
 * `useStored` gives it to a screen.
 */
export function storedValue<Ids extends Given, Value>(row: StoredValueRow<Ids, Value>) {
  const { fields, reads, kind, emptySaysNothing, refusedWhenEmpty, onFocus, freshFor = 0 } = row;
  const { path, token, whole, quiet = 'refusals', plain = true, outlivesLogin } = row;
  const { slot, get, set } = placeOf(row.into);
  let onItsWay: { isFor: (ids: Ids) => boolean; answer: Promise<Value | null> } | null = null;

  const known = (...ids: Ids) => (slot.subject === ids.join() ? get() : null);
  const copyFor = (subject: string) => row.copy && copyOf(row.copy, reads, subject);

  function show(subject: string, value: Value, since: number) {
    Object.assign(slot, { subject, since });
    set(value);
  }
  function keepCopy() {
    const copy = copyFor(slot.subject);
    const value = get();
    if (copy && value !== null) void copy.write(value);
  }

  /** Begins a question. The function that it gives must be called with what came, if only with nothing. */
  function begin(...ids: Ids) {
    const { counts } = slot.turns.ask();
    const renew = kind?.reading() ?? ((value?: Value) => value);
    return (came?: Value): Value | null => {
      const value = renew(came);
      // Records make an empty list of nothing; but nobody has said that there are none.
      if (came === undefined || value === undefined) return null;
      if (counts()) {
        show(ids.join(), value, Date.now());
        keepCopy();
        row.onValue?.(value);
      }
      return value;
    };
  }

  async function load(ids: Ids): Promise<Value | null> {
    const copy = copyFor(ids.join());
    const isMissing = () => known(...ids) === null;
    const shown = copy && showCopy(copy, isMissing, (value) => show(ids.join(), value, 0));
    const take = begin(...ids);
    const answer = await ask({
      path,
      token,
      fields: fields?.(...ids),
      reads: emptySaysNothing ? { read: reads.read, empty: reads.empty } : reads,
      whole,
      plain,
      quiet,
      outlivesLogin,
      isWanted: sameLogin(),
    });
    await shown;
    if (answer.kind === 'refused' && refusedWhenEmpty) return take(reads.empty);
    // What changes something may say 1 for a success; what is read comes with 200 only.
    if (answer.kind !== 'done' || Number(answer.reply.status) !== 200) return take();
    const old = emptySaysNothing && !hasContent(answer.reply.data) ? known(...ids) : null;
    if (old === null) return take(answer.data);
    take();
    return old;
  }

  /** Asks anew, whatever is on its way. */
  function read(...ids: Ids): Promise<Value | null> {
    const isSameLogin = sameLogin();
    const isFor = (others: Ids) => isSameLogin() && others.join() === ids.join();
    const mine = { isFor, answer: load(ids) };
    onItsWay = mine;
    void mine.answer.finally(() => {
      if (onItsWay === mine) onItsWay = null;
    });
    return mine.answer;
  }

  return Object.assign(read, {
    /** Waits for the same question where it is on its way: whoever opens a screen may ask before it does. */
    join: (...ids: Ids) => (onItsWay?.isFor(ids) ? onItsWay.answer : read(...ids)),
    /** What is known for the same ids. */
    known,
    isFresh: (...ids: Ids) => known(...ids) !== null && Date.now() - slot.since < freshFor,
    begin,
    keepCopy,
    onFocus,
    freshFor,
  });
}
