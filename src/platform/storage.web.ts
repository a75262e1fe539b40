const SECRETS = 'vellora-secret:';
/** Holds the token of whoever is signed in, for all tabs. */
const LOGIN = `${SECRETS}access_Token`;

const storedLogin = () => localStorage.getItem(LOGIN) ?? '';
/** The token with which this tab works; undefined until it has been read. */
let login: string | undefined;
/** A page that reloads goes on running for a moment, and must not write any more. */
let isLeft = false;

/**
 * All tabs share one storage. After another tab has signed somebody in or out, this one must not write
 * there any more: it reloads, and begins with what it finds.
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

/** Other pages of the same server share the storage, so the app's keys have a prefix. */
function storeUnder(prefix: string) {
  const isLogin = (key: string) => prefix + key === LOGIN;
  const assertMayWrite = () => {
    if (isOvertaken()) throw new Error('Another tab has changed the login.');
  };
  return {
    get: async (key: string) => {
      if (isLogin(key)) login = storedLogin();
      return localStorage.getItem(prefix + key);
    },
    set: async (key: string, text: string) => {
      // Whoever signs in takes the storage over, whatever other tabs have done to it.
      if (isLogin(key) && text !== '') login = storedLogin();
      assertMayWrite();
      localStorage.setItem(prefix + key, text);
      if (isLogin(key)) login = text;
    },
    remove: async (keys: string[]) => {
      assertMayWrite();
      keys.forEach((key) => localStorage.removeItem(prefix + key));
      if (keys.some(isLogin)) login = '';
    },
    keys: async () =>
      Object.keys(localStorage)
        .filter((key) => key.startsWith(prefix))
        .map((key) => key.slice(prefix.length)),
  };
}

export const plainStore = storeUnder('vellora:');
/** A browser has no safer place. */
export const secretStore = storeUnder(SECRETS);
