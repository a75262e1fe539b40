import { type Answer, ask, type FormFields, type Question } from '../connection/request';
import { sameLogin } from '../connection/session';
import type { Id, Shape } from '../records/shape';
import { copyOf, showCopy } from './copies';
import type { Renewal } from './recordKind';
import { type Into, accessTo } from './slots';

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

/**
 * A function that reads a value into the store, and gives what came, if anything did. The value belongs to
 * the ids that it was asked for. Of several answers the one to the latest question stays.
 * `useStored` gives it to a screen.
 */
export function storedValue<Ids extends Given, Value>(row: StoredValueRow<Ids, Value>) {
  const { path, fields, reads, token, whole, quiet = 'refusals', plain = true } = row;
  const { copy, kind, emptySaysNothing, refusedWhenEmpty, outlivesLogin } = row;
  const { onValue, onFocus, freshFor = 0 } = row;
  const { slot, get, set } = accessTo(row.into);
  let latest: { isFor: (ids: Ids) => boolean; answer: Promise<Value | null> } | undefined;

  /** Asks anew, whatever is on its way. */
  function read(...ids: Ids): Promise<Value | null> {
    const isSameLogin = sameLogin();
    const answer = load(ids).finally(() => {
      if (latest?.answer === answer) latest = undefined;
    });
    latest = { isFor: (others) => isSameLogin() && others.join() === ids.join(), answer };
    return answer;
  }

  async function load(ids: Ids) {
    const shown = showKept(ids);
    const take = begin(...ids);
    const answer = await ask({
      path,
      fields: fields?.(...ids),
      // A success that says nothing is an answer, too.
      reads: emptySaysNothing ? { read: reads.read, empty: reads.empty } : reads,
      token,
      whole,
      quiet,
      plain,
      outlivesLogin,
      isWanted: sameLogin(),
    });
    await shown;
    return take(valueIn(answer, known(...ids)));
  }

  /** What an answer says, if anything. */
  function valueIn(answer: Answer<Value>, before: Value | null): Value | undefined {
    if (answer.kind === 'refused' && refusedWhenEmpty) return reads.empty;
    // What changes something may say 1 for a success; what is read comes with 200 only.
    if (answer.kind !== 'done' || Number(answer.reply.status) !== 200) return undefined;
    const saysNothing = emptySaysNothing && (answer.reply.data ?? '') === '';
    return (saysNothing ? before : null) ?? answer.data;
  }

  /** Begins a question. The function that it gives must be called with what came, if only with nothing. */
  function begin(...ids: Ids) {
    const { counts } = slot.answers.ask();
    const renew = kind?.reading() ?? ((value?: Value) => value);
    return (came?: Value): Value | null => {
      const value = renew(came);
      // Records make an empty list of nothing; but nobody has said that there are none.
      if (came === undefined || value === undefined) return null;
      if (counts()) {
        show(ids, value, Date.now());
        keepCopy();
        onValue?.(value);
      }
      return value;
    };
  }

  function show(ids: Ids, value: Value, since: number) {
    Object.assign(slot, { subject: ids.join(), since });
    set(value);
  }
  /** What is known for these ids. */
  const known = (...ids: Ids) => (slot.subject === ids.join() ? get() : null);

  const copyFor = (subject: string) => copy && copyOf(copy, reads, subject);
  async function showKept(ids: Ids) {
    const kept = copyFor(ids.join());
    const isMissing = () => known(...ids) === null;
    if (kept) await showCopy(kept, isMissing, (value) => show(ids, value, 0));
  }
  function keepCopy() {
    const kept = copyFor(slot.subject);
    const value = get();
    if (kept && value !== null) void kept.write(value);
  }

  return Object.assign(read, {
    /** Waits for the same question where it is on its way: whoever opens a screen may ask before it does. */
    join: (...ids: Ids) => (latest?.isFor(ids) ? latest.answer : read(...ids)),
    known,
    isFresh: (...ids: Ids) => known(...ids) !== null && Date.now() - slot.since < freshFor,
    begin,
    keepCopy,
    onFocus,
    freshFor,
  });
}
