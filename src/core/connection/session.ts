import { clearPushes } from '@/platform/push';

import { emptyCaches } from '../device/caches';
import { deleteChatTable } from '../device/chatTables';
import { storage } from '../device/storage';
import { showToast } from '../device/toast';
import { OUTBOX } from '../records/outbox';
import { DOWNLOADED } from '../records/watch';
import { RESET_APP } from '../store/keys/slice';
import { change, Store } from '../store/Store';
import { ManageData } from './ManageData';
import { closeSocket, openSocket } from './socket';

/** Goes up with every login and every end of one. */
let span = 0;

/** Who must act when a login ends, such as the navigation, which goes to Login. */
const endListeners = new Set<() => void>();

export function onLoginEnd(listener: () => void) {
  endListeners.add(listener);
  return () => void endListeners.delete(listener);
}

export const isSignedIn = () => ManageData.LoginUserAccessToken !== '';

/** Tells later on whether it is still the login of this moment, or still nobody's. */
export function sameLogin(): () => boolean {
  const asked = span;
  return () => asked === span;
}

function signIn(accessToken: string) {
  span += 1;
  ManageData.LoginUserAccessToken = accessToken;
  ManageData.LoginUserID = '';
  ManageData.TemporaryToken = '';
  Store.dispatch(change('ACCESS_TOKEN_STATE_CHANGE', accessToken));
}

/** What a visitor did before signing in, what the phone knows of them, its files, and what waits for its author. */
const OLDER_THAN_LOGIN = ['guestAccessToken', 'ISFIRSTTIMEVIST', DOWNLOADED, OUTBOX];

/** Keeps a login. The second of its tokens says that everything else on the device belongs to it. */
const storeLogin = (accessToken: string) =>
  storage.startAnew(
    { access_Token: accessToken, stored_Token: accessToken, is_login: 'true' },
    OLDER_THAN_LOGIN,
  );

/** Records a login. The caller then opens the home tabs. */
export async function beginLogin(accessToken: string) {
  signIn(accessToken);
  openSocket().catch(() => undefined);
  const isStored = await storeLogin(accessToken);
  if (!isStored) showToast('You are signed in until the app is closed: this device is full.');
}

const TRIES = 3;
const PAUSE = 300;

/** A secure store can be closed for a moment, such as while the phone is being unlocked. */
async function readLogin() {
  const keys = ['is_login', 'access_Token', 'stored_Token'];
  for (let left = TRIES; left > 0; left--) {
    try {
      const [flag, accessToken, owner] = await Promise.all(keys.map(storage.read));
      return { flag, accessToken, owner };
    } catch {
      await new Promise((resolve) => setTimeout(resolve, PAUSE));
    }
  }
  return null;
}

/** True while nobody knows whether somebody is signed in: then nothing may be cleared. */
let isInDoubt = false;

/**
 * Takes up the login of an earlier run; without a stored token nobody is signed in. The caller opens
 * the socket, which the first screen needn't wait for.
 */
export async function resumeLogin(): Promise<boolean> {
  const login = await readLogin();
  isInDoubt = login === null;
  if (login?.flag !== 'true' || !login.accessToken) return false;
  signIn(login.accessToken);
  // With the profile of another member this one would write in that one's name.
  if (login.owner !== login.accessToken) await storeLogin(login.accessToken);
  return true;
}

interface Leaving {
  /** What hasn't gone out is given up. Otherwise it waits on the device for its author's next login. */
  discardsUnsent?: boolean;
}

/**
 * Leaves nothing of the member behind, in memory or on the phone, but what waits to be sent, films that were
 * downloaded, the token of a visitor and the knowledge that onboarding was seen. The login flag and the token
 * go first, so that an app that is closed a moment later starts signed out.
 */
async function clear({ discardsUnsent }: Leaving) {
  if (isSignedIn()) span += 1;
  ManageData.LoginUserAccessToken = '';
  ManageData.TemporaryToken = '';
  ManageData.LoginUserID = '';
  closeSocket();
  Store.dispatch({ type: RESET_APP, playload: null });
  const signedOut = { is_login: 'false', access_Token: '', ISFIRSTTIMEVIST: 'false' };
  const kept = ['guestAccessToken', DOWNLOADED, ...(discardsUnsent ? [] : [OUTBOX])];
  await Promise.allSettled([
    storage.startAnew(signedOut, kept),
    deleteChatTable(),
    emptyCaches(),
    clearPushes(),
  ]);
}

/** Ends the login, and leads to Login. */
export function endLogin(leaving: Leaving = {}): Promise<void> {
  const cleared = clear(leaving);
  endListeners.forEach((listener) => listener());
  return cleared;
}

/** For Login as it opens: finishes what an app that was closed in the middle of a logout left undone. */
export async function finishLogout(leaving: Leaving = {}) {
  if (!isSignedIn() && !isInDoubt) await clear(leaving);
}
