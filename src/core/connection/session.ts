import { isInForeground, nextForeground } from '@/platform/system/foreground';
import { clearPushes } from '@/platform/system/push';

import { emptyCaches } from '../device/caches';
import { deleteChatTable } from '../device/chatTables';
import { DOWNLOADED, settleDownloads } from '../device/downloads';
import { storage } from '../device/storage';
import { showToast } from '../device/toast';
import { OUTBOX } from '../records/outbox';
import { RESET_APP } from '../store/keys/slice';
import { change, Store } from '../store/Store';
import { ManageData } from './ManageData';
import { closeSocket, openSocket } from './socket';

/** Grows with each login and each logout. */
let span = 0;

const endListeners = new Set<() => void>();

/** Calls the listener whenever a login ends, until the returned function is called. */
export function onLoginEnd(listener: () => void) {
  endListeners.add(listener);
  return () => void endListeners.delete(listener);
}

export const isSignedIn = () => ManageData.LoginUserAccessToken !== '';

/** Returns a function that tells whether the login is still the same as at this call. */
export function sameLogin(): () => boolean {
  const asked = span;
  return () => asked === span;
}

function signIn(accessToken: string) {
  span += 1;
  ManageData.LoginUserAccessToken = accessToken;
  ManageData.LoginUserID = '';
  ManageData.TemporaryToken = '';
  change('ACCESS_TOKEN_STATE_CHANGE', accessToken);
}

/**
 * The keys that a new login must not delete. They belong to the phone, to a visitor, or to an earlier login
 * of the member.
 */
const OLDER_THAN_LOGIN = ['guestAccessToken', 'ISFIRSTTIMEVIST', DOWNLOADED, OUTBOX];

/**
 * Stores a login. `stored_Token` says to whom everything else on the device belongs. The flag is written
 * before the token, and read after it. Otherwise a browser tab that starts meanwhile would find a token
 * without the flag, and delete it.
 */
const storeLogin = (accessToken: string) =>
  storage.startAnew(
    { is_login: 'true', access_Token: accessToken, stored_Token: accessToken },
    OLDER_THAN_LOGIN,
  );

/** Begins a login. The caller then opens the home tabs. */
export async function beginLogin(accessToken: string) {
  signIn(accessToken);
  openSocket().catch(() => undefined);
  const isStored = await storeLogin(accessToken);
  if (!isStored) showToast('You are signed in until the app is closed: this device is full.');
}

const TRIES = 3;
/** In milliseconds. */
const PAUSE = 300;
const pause = () => new Promise((resolve) => setTimeout(resolve, PAUSE));

/**
 * Reads the stored login, or returns null if that fails. A locked phone may start the app, but not let it read
 * the secure store. Then this waits until the member opens the app. It tries a few times there, because the
 * phone may not be quite unlocked yet.
 */
async function readLogin() {
  const keys = ['access_Token', 'is_login', 'stored_Token'];
  let left = TRIES;
  while (left > 0) {
    if (isInForeground()) left -= 1;
    try {
      const [accessToken, flag, owner] = await Promise.all(keys.map(storage.read));
      return { flag, accessToken, owner };
    } catch {
      await (isInForeground() ? pause() : nextForeground());
    }
  }
  return null;
}

/** True if the storage couldn't be read. Somebody may be signed in then, so nothing must be deleted. */
let isInDoubt = false;

/**
 * Continues the login of the last start. Resolves to true if there was one. The caller opens the socket, so
 * that the first screen doesn't have to wait for it.
 */
export async function resumeLogin(): Promise<boolean> {
  const login = await readLogin();
  isInDoubt = login === null;
  if (login?.flag !== 'true' || !login.accessToken) return false;
  signIn(login.accessToken);
  // Otherwise the data of another member would be shown as this member's own.
  if (login.owner !== login.accessToken) await storeLogin(login.accessToken);
  return true;
}

interface Leaving {
  /** Deletes what wasn't sent yet, instead of keeping it for the member's next login. */
  discardsUnsent?: boolean;
}

/**
 * Deletes all data of the member in memory and on the phone, except unsent entries and downloaded videos. The
 * login flag and the token are deleted first. So if the app is closed meanwhile, nobody is signed in at the
 * next start.
 */
async function clear({ discardsUnsent }: Leaving) {
  if (isSignedIn()) span += 1;
  const member = ManageData.LoginUserID;
  ManageData.LoginUserAccessToken = '';
  ManageData.TemporaryToken = '';
  ManageData.LoginUserID = '';
  closeSocket();
  Store.dispatch({ type: RESET_APP, playload: null });
  const signedOut = { is_login: 'false', access_Token: '', ISFIRSTTIMEVIST: 'false' };
  const kept = ['guestAccessToken', DOWNLOADED, ...(discardsUnsent ? [] : [OUTBOX])];
  await Promise.allSettled([
    storage.startAnew(signedOut, kept),
    settleDownloads(member),
    deleteChatTable(),
    emptyCaches(),
    clearPushes(),
  ]);
}

/** Ends the login. The navigation then opens the login screen. */
export function endLogin(leaving: Leaving = {}): Promise<void> {
  const cleared = clear(leaving);
  endListeners.forEach((listener) => listener());
  return cleared;
}

/** Called when the login screen opens, because the app may have been closed in the middle of a logout. */
export async function finishLogout(leaving: Leaving = {}) {
  if (!isSignedIn() && !isInDoubt) await clear(leaving);
}
