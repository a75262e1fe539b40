import { type Answer, ask, type FormFields, type Question } from '../connection/request';
import { sameLogin } from '../connection/session';
import type { Id, Shape } from '../records/shape';
import { copyOf, showCopy } from './copies';
import type { Renewal } from './recordKind';
import { type Into, accessTo } from './slots';

/** The arguments of a request, mostly ids. */
export type Given = (Id | undefined)[];

interface StoredValueRow<Ids extends Given, Value> extends Pick<
  Question,
  'path' | 'urlencoded' | 'token' | 'whole' | 'outlivesLogin'
> {
  /** By default 'refusals', because the page shows that the value is missing. */
  quiet?: Question['quiet'];
  fields?: (...ids: Ids) => FormFields;
  reads: Shape<Value>;
  into: Into<Value>;
  /** The storage key of a copy. The app shows the copy after its start until the answer comes. */
  copy?: string;
  /** Keeps the value up to date with what members change in its records, see `recordKind`. */
  kind?: Renewal<NoInfer<Value>>;
  /** A successful answer without data leaves the value as it is. Otherwise it means an empty value. */
  emptySaysNothing?: boolean;
  /** The server refuses the request if there is no data. This then counts as an empty value. */
  refusedWhenEmpty?: boolean;
  /** Called with each new value that is shown. */
  onValue?: (value: Value) => void;
  /** Loads the value each time the screen is shown, not only when it opens. */
  onFocus?: boolean;
  /** For how many ms a loaded value is shown without loading it again; `Infinity` for no limit. */
  freshFor?: number;
}

export type StoredValue<Ids extends Given, Value> = ReturnType<typeof storedValue<Ids, Value>>;

/**
 * Describes a value that the server sends and the store holds. The result is a function that loads the value
 * for the given ids, and resolves to null if that failed. Screens read the value with `useStored`.
 */
export function storedValue<Ids extends Given, Value>(row: StoredValueRow<Ids, Value>) {
  const { path, urlencoded, fields, reads, token, whole, quiet = 'refusals' } = row;
  const { copy, kind, emptySaysNothing, refusedWhenEmpty, outlivesLogin } = row;
  const { onValue, onFocus, freshFor = 0 } = row;
  const { slot, get, set } = accessTo(row.into);
  let latest: { isFor: (ids: Ids) => boolean; answer: Promise<Value | null> } | undefined;

  /** Sends a new request, even if one is running. */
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
      urlencoded,
      fields: fields?.(...ids),
      // With `empty`, an answer without data counts as an answer too.
      reads: emptySaysNothing ? { read: reads.read, empty: reads.empty } : reads,
      token,
      whole,
      quiet,
      outlivesLogin,
      retry: 'early',
      isWanted: sameLogin(),
    });
    await shown;
    return take(valueIn(answer, known(...ids)));
  }

  /** The value that an answer brings; undefined if it brings none. */
  function valueIn(answer: Answer<Value>, before: Value | null): Value | undefined {
    if (answer.kind === 'refused' && refusedWhenEmpty) return reads.empty;
    // Status 1 also means success, but only for requests that change something.
    if (answer.kind !== 'done' || Number(answer.reply.status) !== 200) return undefined;
    const saysNothing = emptySaysNothing && (answer.reply.data ?? '') === '';
    return (saysNothing ? before : null) ?? answer.data;
  }

  /**
   * Called before a request that also brings this value. The returned function must be called with the value,
   * or without one if none came. It shows and stores the value.
   */
  function begin(...ids: Ids) {
    const { counts } = slot.answers.ask();
    const renew = kind?.reading() ?? ((value?: Value) => value);
    return (came?: Value): Value | null => {
      const value = renew(came);
      // Without an answer, `renew` can return an empty list. It must not look as if the server had sent it.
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
  /** The value that the store holds for these ids, or null. */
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
    /**
     * Waits for the same request if it is running, otherwise sends one. So a value can be requested just
     * before its screen opens, and the screen doesn't request it again.
     */
    join: (...ids: Ids) => (latest?.isFor(ids) ? latest.answer : read(...ids)),
    known,
    // If the phone has set its clock back, nobody knows how old the value is.
    isFresh: (...ids: Ids) =>
      known(...ids) !== null && Math.abs(Date.now() - slot.since) < freshFor,
    begin,
    keepCopy,
    onFocus,
    freshFor,
  });
}
