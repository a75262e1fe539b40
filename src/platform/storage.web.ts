const SECRETS = 'vellora-secret:';
/** Says who is signed in, here and in every other tab. */
const LOGIN = `${SECRETS}access_Token`;

const storedLogin = () => localStorage.getItem(LOGIN) ?? '';
/** The login that this tab works for; undefined until it has looked. */
let login: string | undefined;
/** A page that is being left goes on for a moment, and must not write any more. */
let isLeft = false;

/**
 * All tabs share one storage. Once another one has signed somebody in or out, this tab has nothing to
 * write there any more, and begins anew with what it finds.
 */
function isOvertaken(): boolean {
  if (isLeft || login === undefined || login === storedLogin()) return isLeft;
  isLeft = true;
  location.reload();
  return true;
}
window.addEventListener('storage', ({ key }) => {
  if (key === LOGIN || key === null) isOvertaken();
});

/** The page's address may serve other things too: only keys with the prefix are ours. */
function storeUnder(prefix: string) {
  const change = (work: () => void) => {
    if (isOvertaken()) throw new Error('Another tab has changed the login.');
    work();
  };
  return {
    get: async (key: string) => {
      if (prefix + key === LOGIN) login = storedLogin();
      return localStorage.getItem(prefix + key);
    },
    set: async (key: string, text: string) => {
      const isNewLogin = prefix + key === LOGIN && text !== '';
      // Whoever signs in takes the storage over.
      if (isNewLogin) login = storedLogin();
      change(() => localStorage.setItem(prefix + key, text));
      if (prefix + key === LOGIN) login = text;
    },
    remove: async (keys: string[]) =>
      change(() => {
        keys.forEach((key) => localStorage.removeItem(prefix + key));
        if (keys.some((key) => prefix + key === LOGIN)) login = '';
      }),
    keys: async () =>
      Object.keys(localStorage)
        .filter((key) => key.startsWith(prefix))
        .map((key) => key.slice(prefix.length)),
  };
}

export const plainStore = storeUnder('vellora:');
/** A browser has no safer place than this one. */
export const secretStore = storeUnder(SECRETS);
