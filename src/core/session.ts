import { deleteChatTable } from './chatTables';
import { ManageData } from './ManageData';
import { closeSocket, openSocket } from './socket';
import { storage } from './storage';
import { RESET_APP } from './store/slice';
import { change, Store } from './store/Store';

/** Goes up with every login and every end of one. */
let span = 0;

/** Who must act when a login ends, such as the navigation, which goes to Login. */
const endListeners = new Set<() => void>();

export function onLoginEnd(listener: () => void) {
  endListeners.add(listener);
  return () => void endListeners.delete(listener);
}

export const isSignedIn = () => ManageData.LoginUserAccessToken !== '';

/**
 * What is asked for during one login is delivered during that login only: once another has begun,
 * or none is left, the promise stays open and nobody acts on a stranger's answer.
 */
export function forThisLogin<Result>(work: Promise<Result>): Promise<Result> {
  const asked = span;
  return new Promise((resolve, reject) => {
    work.then(
      (result) => asked === span && resolve(result),
      (error) => asked === span && reject(error),
    );
  });
}

function signIn(accessToken: string) {
  span += 1;
  ManageData.LoginUserAccessToken = accessToken;
  Store.dispatch(change('ACCESS_TOKEN_STATE_CHANGE', accessToken));
}

/** Records a login. The caller then opens the home tabs. */
export async function beginLogin(accessToken: string) {
  signIn(accessToken);
  openSocket().catch(() => undefined);
  await Promise.allSettled([
    storage.write('access_Token', accessToken),
    storage.write('is_login', 'true'),
  ]);
}

/**
 * Takes up the login of an earlier run; without a stored token nobody is signed in. The caller opens
 * the socket, which the first screen needn't wait for.
 */
export async function resumeLogin(): Promise<boolean> {
  const read = (key: string) => storage.read(key).catch(() => null);
  const [flag, accessToken] = await Promise.all([read('is_login'), read('access_Token')]);
  if (flag !== 'true' || !accessToken) return false;
  signIn(accessToken);
  return true;
}

/**
 * Leaves nothing of the member behind, in memory or on the phone. The login flag and the token go
 * first, so that an app that is closed a moment later starts signed out.
 */
async function clear(texts: Record<string, string>, keptKeys: string[]) {
  if (isSignedIn()) span += 1;
  ManageData.LoginUserAccessToken = '';
  ManageData.LoginUserID = '';
  closeSocket();
  Store.dispatch({ type: RESET_APP, playload: null });
  await Promise.allSettled([
    storage.startAnew({ is_login: 'false', access_Token: '', ...texts }, keptKeys),
    deleteChatTable(),
  ]);
}

/**
 * Clears what a login left, without leaving the screen. Login does so when it opens, and so finishes
 * what an app that was closed in the middle of a logout left undone.
 */
export function ClearDataApiKeysLogout() {
  return clear({ ISFIRSTTIMEVIST: 'false' }, ['guestAccessToken']);
}

function leave(cleared: Promise<void>) {
  endListeners.forEach((listener) => listener());
  return cleared;
}

/** The member logs out: the guest token and the knowledge that onboarding was seen stay. */
export const endLogin = () => leave(ClearDataApiKeysLogout());

/** The server said that the login is over: everything goes, and the app returns to Login. */
export const ClearDataApiKeys = () => leave(clear({}, []));
