const SECRETS = 'vellora-secret:';
/** The key for the token of the signed-in member. All tabs share it. */
const LOGIN = `${SECRETS}access_Token`;

const storedLogin = () => localStorage.getItem(LOGIN) ?? '';
/** The token that this tab uses; undefined until it has been read. */
let login: string | undefined;
/** True when the page is about to reload. It must not write any more. */
let isLeft = false;

/**
 * Whether another tab has signed in or out. All tabs share one storage, so this tab must not write there any
 * more. It reloads, and starts with the new login.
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
      // A new login is always written, even if another tab has changed the login before.
      if (isLogin(key) && text !== '') login = storedLogin();
      assertMayWrite();
      // A tab can learn of another one's login a moment late. Writing again that nobody is signed in would end it.
      if (localStorage.getItem(prefix + key) !== text) localStorage.setItem(prefix + key, text);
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
/** Browsers have no encrypted store. */
export const secretStore = storeUnder(SECRETS);
