import { showToast } from '../device/toast';
import type { ApiReply } from '../records/reply';
import { Store } from '../store/Store';
import { removeGuestUser } from './GuestLoginActions';
import { ManageData } from './ManageData';
import { endLogin, isSignedIn } from './session';

/** The token that is sent with a request. A screen can also pass its own temporary token. */
export type Token = 'member' | 'guest' | 'temporary' | 'none' | { temporary: string };

/** The current token of this kind, or "" if there is none. */
export function tokenOf(kind: Token): string {
  if (typeof kind === 'object') return kind.temporary;
  if (kind === 'member') return ManageData.LoginUserAccessToken;
  if (kind === 'guest') return Store.getState().guestLoginReducer.guestLoginInfo ?? '';
  return kind === 'temporary' ? ManageData.TemporaryToken : '';
}

const isTemporary = (kind: Token) => kind === 'temporary' || typeof kind === 'object';

export function headersOf(kind: Token, token: string): Record<string, string> {
  if (kind === 'none') return {};
  return isTemporary(kind) ? { tempAccessToken: token } : { accesstoken: token };
}

/** Whether this token is still needed. A signed-in member doesn't need a temporary one. */
export const isHeld = (kind: Token, token: string) =>
  token !== '' && !(isTemporary(kind) && isSignedIn());

/**
 * Deletes a token that the server no longer accepts. Except for a guest, this ends the login, and the login
 * screen opens.
 */
export function giveUp(kind: Token, token: string, { message }: ApiReply) {
  if (kind === 'guest') return removeGuestUser(token);
  // The toast is needed because the login may have been ended on another phone.
  showToast(message);
  // After an ordinary logout, in contrast, the token of a visitor stays on the phone.
  removeGuestUser();
  void endLogin();
}
