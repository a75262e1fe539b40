import { plainStore, secretStore } from '@/platform/storage';

import type { UserProfileData } from './data/records';

let last: Promise<unknown> = Promise.resolve();

/** Operations take effect in the order in which they are asked for, failed ones included. */
function inOrder<Result>(work: () => Promise<Result>): Promise<Result> {
  const next = last.then(work);
  last = next.catch(() => undefined);
  return next;
}

/** Tokens lie in the phone's secure store, everything else in the plain one. */
export const secretKeys = ['access_Token', 'guestAccessToken', 'temp_access_Token'];

const isSecret = (key: string) => secretKeys.includes(key);
const storeOf = (key: string) => (isSecret(key) ? secretStore : plainStore);

/** The phone's store of texts. Failures reject; an absent key reads as null. */
export const storage = {
  read: (key: string) => inOrder(() => storeOf(key).get(key)),
  write: (key: string, text: string) => inOrder(() => storeOf(key).set(key, text)),
  /** The keys that begin so; those of secrets aren't listed. */
  keys: (start: string) =>
    inOrder(async () => (await plainStore.keys()).filter((key) => key.startsWith(start))),
  remove: (keys: string[]) =>
    inOrder(async () => {
      await Promise.all([
        plainStore.remove(keys.filter((key) => !isSecret(key))),
        secretStore.remove(keys.filter(isSecret)),
      ]);
    }),
  /** Reads, changes and writes one value with nothing in between. */
  update: (key: string, next: (text: string | null) => string) =>
    inOrder(async () => storeOf(key).set(key, next(await storeOf(key).get(key)))),
  /** Leaves the given texts and the kept keys, and nothing else. A step that fails stops no other. */
  startAnew: (texts: Record<string, string>, kept: string[]) =>
    inOrder(async () => {
      for (const [key, text] of Object.entries(texts)) {
        // A full store may refuse a new text, but it can still let go of the old one.
        const remove = () => storeOf(key).remove([key]);
        await storeOf(key)
          .set(key, text)
          .catch(remove)
          .catch(() => undefined);
      }
      const goes = (key: string) => !(key in texts) && !kept.includes(key);
      await Promise.allSettled([
        plainStore.keys().then((keys) => plainStore.remove(keys.filter(goes))),
        secretStore.remove(secretKeys.filter(goes)),
      ]);
    }),
};

/** The value of a JSON text; undefined when the text is missing or can't be read. */
export function parsed<Value>(text: string | null | undefined): Value | undefined {
  if (!text) return undefined;
  try {
    return JSON.parse(text) as Value;
  } catch {
    return undefined;
  }
}

const getData = (key: string) => storage.read(key).catch(() => undefined);
const storeData = (key: string, text: string) => storage.write(key, text).catch(() => undefined);
const retrieve = async <Value>(key: string) => {
  const text = await getData(key);
  return text === null ? null : parsed<Value>(text);
};

/** Login data: a store that fails reads as one that holds nothing. */
export const Storeddata = {
  getData,
  storeData,
  /** The member's own profile record; null when none is stored. */
  retrieveLoginData: () => retrieve<UserProfileData>('logindetails'),
  storeLoginDetail: (record: UserProfileData) => storeData('logindetails', JSON.stringify(record)),
  /** The member's privacy settings, as the server returned them last. */
  retrievePrivacyData: () => retrieve<unknown>('privacydetails'),
  storePrivacyDetail: (record: unknown) => storeData('privacydetails', JSON.stringify(record)),
};

/** Caches and flags: a store that fails reads as "NA", which no reader takes for a value. */
export const KeyValueStore = {
  get: (key: string) => storage.read(key).catch(() => 'NA'),
  save: (key: string, text: string) => storage.write(key, text).catch(() => 'NA'),
  delete: (key: string) => storage.remove([key]),
};

/** Texts and records of the shop and of matrimony: every failure is null. */
export const StorageHelpers = {
  setItemInStorage: (key: string, text: string) => storage.write(key, text).catch(() => null),
  setObjectInStorage: (key: string, value: unknown) =>
    storage.write(key, JSON.stringify(value)).catch(() => null),
  getObjectFromStorage: async <Value>(key: string) =>
    parsed<Value>(await storage.read(key).catch(() => null)) ?? null,
};
