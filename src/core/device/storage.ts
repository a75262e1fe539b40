import { plainStore, secretStore } from '@/platform/storage/storage';
import { inTurn } from '@/platform/system/turns';

import type { Shape } from '../records/shape';

/** Runs one operation after the other, in the order of the calls. */
const inOrder = <Result>(work: () => Promise<Result>) => inTurn('storage', work);

/** The keys of tokens. They are in the phone's secure store, everything else is in the plain one. */
export const secretKeys = ['access_Token', 'guestAccessToken', 'stored_Token'];

const isSecret = (key: string) => secretKeys.includes(key);
const storeOf = (key: string) => (isSecret(key) ? secretStore : plainStore);
const ignore = () => undefined;

/** Resolves to true if the text was written. If that fails, as in a full store, the key is deleted. */
async function writeOrRemove(key: string, text: string): Promise<boolean> {
  try {
    await storeOf(key).set(key, text);
    return true;
  } catch {
    await storeOf(key).remove([key]).catch(ignore);
    return false;
  }
}

/** Texts on the device, by key. A missing key reads as null. The promises reject if the device fails. */
export const storage = {
  read: (key: string) => inOrder(() => storeOf(key).get(key)),
  /** Like `read`, but a failure counts as a missing text. */
  find: (key: string) => storage.read(key).catch(() => null),
  write: (key: string, text: string) => inOrder(() => storeOf(key).set(key, text)),
  /** Like `write`, but a failure is ignored. */
  keep: (key: string, text: string) => storage.write(key, text).catch(ignore),
  /** Writes the text only if the key exists already. */
  replace: (key: string, text: string) =>
    inOrder(async () => {
      if ((await storeOf(key).get(key)) !== null) await storeOf(key).set(key, text);
    }),
  /** All keys that begin with `start`, except those of tokens. */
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
   * Writes the given texts and deletes all other keys, except those that begin with one of `kept`. A step
   * that fails doesn't stop the others. Resolves to true if all texts were written.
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

/** Parses a JSON text. Returns undefined if that isn't possible. */
export function parsed(text: string | null | undefined): unknown {
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return undefined;
  }
}

/**
 * A value that is stored on the device as JSON. It reads as null if it is missing or isn't of this `kind`.
 */
export const onDevice = <Value>(key: string, kind: Shape<Value>) => ({
  read: async (): Promise<Value | null> => kind.read(parsed(await storage.find(key))) ?? null,

  write: (value: Value) => storage.keep(key, JSON.stringify(value)),

  /** Reads the value, changes it with `next`, and writes it. Other operations wait meanwhile. */
  update: (next: (value: Value | null) => Value): Promise<Value> =>
    inOrder(async () => {
      const text = await plainStore.get(key).catch(() => null);
      const value = next(kind.read(parsed(text)) ?? null);
      await plainStore.set(key, JSON.stringify(value)).catch(ignore);
      return value;
    }),
});
