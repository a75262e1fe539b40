import { plainStore, secretStore } from '@/platform/storage';
import { inTurn } from '@/platform/turns';

import type { Shape } from '../records/shape';

/** All operations take effect in the order in which they are called. */
const inOrder = <Result>(work: () => Promise<Result>) => inTurn('storage', work);

/** Tokens lie in the phone's secure store, everything else in the plain one. */
export const secretKeys = ['access_Token', 'guestAccessToken', 'stored_Token'];

const isSecret = (key: string) => secretKeys.includes(key);
const storeOf = (key: string) => (isSecret(key) ? secretStore : plainStore);
const ignore = () => undefined;

/** Says whether the text was written. A full store refuses it, but can still let go of the old one. */
async function writeOrRemove(key: string, text: string): Promise<boolean> {
  try {
    await storeOf(key).set(key, text);
    return true;
  } catch {
    await storeOf(key).remove([key]).catch(ignore);
    return false;
  }
}

/** The phone's store of texts. Failures reject, unless said otherwise; an absent key reads as null. */
export const storage = {
  read: (key: string) => inOrder(() => storeOf(key).get(key)),
  /** Reads what the app can do without: a text that can't be read counts as absent. */
  find: (key: string) => storage.read(key).catch(() => null),
  write: (key: string, text: string) => inOrder(() => storeOf(key).set(key, text)),
  /** Writes what the app can do without. */
  keep: (key: string, text: string) => storage.write(key, text).catch(ignore),
  /** Writes a text only where there is one already. */
  replace: (key: string, text: string) =>
    inOrder(async () => {
      if ((await storeOf(key).get(key)) !== null) await storeOf(key).set(key, text);
    }),
  /** The keys that begin so, without those of secrets. */
  keys: (start: string) =>
    inOrder(async () => (await plainStore.keys()).filter((key) => key.startsWith(start))),
  remove: (keys: string[]) =>
    inOrder(async () => {
      await Promise.all([
        plainStore.remove(keys.filter((key) => !isSecret(key))),
        secretStore.remove(keys.filter(isSecret)),
      ]);
    }),
  /**
   * Writes the given texts and deletes everything else, except keys that begin like one of those to be
   * kept. Goes on where a step fails, and says whether all texts were written.
   */
  startAnew: (texts: Record<string, string>, kept: string[]) =>
    inOrder(async () => {
      let areWritten = true;
      for (const [key, text] of Object.entries(texts)) {
        if (!(await writeOrRemove(key, text))) areWritten = false;
      }
      const isObsolete = (key: string) =>
        !(key in texts) && !kept.some((start) => key.startsWith(start));
      await Promise.allSettled([
        plainStore.keys().then((keys) => plainStore.remove(keys.filter(isObsolete))),
        secretStore.remove(secretKeys.filter(isObsolete)),
      ]);
      return areWritten;
    }),
};

/** The value of a JSON text; undefined where it can't be read. */
export function parsed(text: string | null | undefined): unknown {
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return undefined;
  }
}

/** A record that is stored as JSON. What can't be read, or is of another kind, counts as null. */
export const onDevice = <Value>(key: string, kind: Shape<Value>) => ({
  read: async (): Promise<Value | null> => kind.read(parsed(await storage.find(key))) ?? null,

  write: (value: Value) => storage.keep(key, JSON.stringify(value)),

  /** Changes the value. Nothing else is read or written meanwhile. */
  update: (next: (value: Value | null) => Value): Promise<Value> =>
    inOrder(async () => {
      const text = await plainStore.get(key).catch(() => null);
      const value = next(kind.read(parsed(text)) ?? null);
      await plainStore.set(key, JSON.stringify(value)).catch(ignore);
      return value;
    }),
});
