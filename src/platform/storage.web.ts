import type { TextStore } from './storage';

export const secretKeys: string[] = ['access_Token', 'guestAccessToken', 'temp_access_Token'];

/** The page's address may serve other things too: only keys with the prefix are ours. */
function storeUnder(prefix: string): TextStore {
  return {
    get: async (key) => localStorage.getItem(prefix + key),
    set: async (key, text) => localStorage.setItem(prefix + key, text),
    remove: async (keys) => keys.forEach((key) => localStorage.removeItem(prefix + key)),
    keys: async () =>
      Object.keys(localStorage)
        .filter((key) => key.startsWith(prefix))
        .map((key) => key.slice(prefix.length)),
  };
}

export const plainStore = storeUnder('vellora:');
/** A browser has no safer place than this one. */
export const secretStore = storeUnder('vellora-secret:');
