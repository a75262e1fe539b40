import { plainStore, secretStore } from '@/platform/storage';

import type { Shape } from '../records/shape';

let last: Promise<unknown> = Promise.resolve();

/** Operations take effect in the order in which they are asked for, failed ones included. */
function inOrder<Result>(work: () => Promise<Result>): Promise<Result> {
  const next = last.then(work);
  last = next.catch(() => undefined);
  return next;
}

/** Tokens lie in the phone's secure store, everything else in the plain one. */
export const secretKeys = ['access_Token', 'guestAccessToken', 'stored_Token'];

const isSecret = (key: string) => secretKeys.includes(key);
const storeOf = (key: string) => (isSecret(key) ? secretStore : plainStore);
const ignore = () => undefined;

/** The phone's store of texts. Failures reject, unless said otherwise; an absent key reads as null. */
export const storage = {
  read: (key: string) => inOrder(() => storeOf(key).get(key)),
  /** For flags and copies: what can't be read counts as absent. */
  find: (key: string) => storage.read(key).catch(() => null),
  write: (key: string, text: string) => inOrder(() => storeOf(key).set(key, text)),
  /** Writes only where a text still lies. */
  replace: (key: string, text: string) =>
    inOrder(async () => {
      if ((await storeOf(key).get(key)) !== null) await storeOf(key).set(key, text);
    }),
  /** The keys that begin so; those of secrets aren't listed. */
  keys: (start: string) =>
    inOrder(async () => (await plainStore.keys()).filter((key) => key.startsWith(start))),
  /** For what can be done without. */
  keep: (key: string, text: string) => storage.write(key, text).catch(ignore),
  remove: (keys: string[]) =>
    inOrder(async () => {
      await Promise.all([
        plainStore.remove(keys.filter((key) => !isSecret(key))),
        secretStore.remove(keys.filter(isSecret)),
      ]);
    }),
  /**
   * Leaves the given texts and the keys that begin like a kept one, and nothing else. A step that fails stops
   * no other.
   */
  startAnew: (texts: Record<string, string>, kept: string[]) =>
    inOrder(async () => {
      let written = true;
      for (const [key, text] of Object.entries(texts)) {
        // A full store may refuse a new text, but it can still let go of the old one.
        const remove = () => {
          written = false;
          return storeOf(key).remove([key]);
        };
        await storeOf(key).set(key, text).catch(remove).catch(ignore);
      }
      const goes = (key: string) => !(key in texts) && !kept.some((one) => key.startsWith(one));
      await Promise.allSettled([
        plainStore.keys().then((keys) => plainStore.remove(keys.filter(goes))),
        secretStore.remove(secretKeys.filter(goes)),
      ]);
      return written;
    }),
};

/** What a JSON text says; undefined when it can't be read. */
export function parsed(text: string | null | undefined): unknown {
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return undefined;
  }
}

/**
 * A record that is kept as a JSON text. A store that fails, or a text of another kind, reads as null.
 */
export const onDevice = <Value>(key: string, kind: Shape<Value>) => ({
  read: async (): Promise<Value | null> => kind.read(parsed(await storage.find(key))) ?? null,

  write: (value: Value) => storage.keep(key, JSON.stringify(value)),

  /** Reads, changes and writes with nothing in between. */
  update: (next: (value: Value | null) => Value): Promise<Value> =>
    inOrder(async () => {
      const text = await plainStore.get(key).catch(() => null);
      const value = next(kind.read(parsed(text)) ?? null);
      await plainStore.set(key, JSON.stringify(value)).catch(ignore);
      return value;
    }),
});
