/** The page's address may serve other things too: only keys with the prefix are ours. */
function storeUnder(prefix: string) {
  return {
    get: async (key: string) => localStorage.getItem(prefix + key),
    set: async (key: string, text: string) => localStorage.setItem(prefix + key, text),
    remove: async (keys: string[]) => keys.forEach((key) => localStorage.removeItem(prefix + key)),
    keys: async () =>
      Object.keys(localStorage)
        .filter((key) => key.startsWith(prefix))
        .map((key) => key.slice(prefix.length)),
  };
}

export const plainStore = storeUnder('vellora:');
/** A browser has no safer place than this one. */
export const secretStore = storeUnder('vellora-secret:');
