import { showToast } from '../device/toast';
import type { ApiReply } from '../records/reply';
import { Store } from '../store/Store';
import { removeGuestUser } from './GuestLoginActions';
import { ManageData } from './ManageData';
import { endLogin, isSignedIn } from './session';

/** Whose token is sent with a request. A screen can also give a temporary one itself. */
export type Token = 'member' | 'guest' | 'temporary' | 'none' | { temporary: string };

/** The present token of this kind; "" where there is none. */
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

/** Whether somebody depends on this token. A temporary one means nothing to a member who is signed in. */
export const isHeld = (kind: Token, token: string) =>
  token !== '' && !(isTemporary(kind) && isSignedIn());

/**
 * Gives up a token that the server no longer accepts, and no other. Without the token of a member or a
 * newcomer the app returns to Login.
 */
export function giveUp(kind: Token, token: string, { message }: ApiReply) {
  if (kind === 'guest') return removeGuestUser(token);
  // Another phone may have ended the login, to the surprise of whoever uses this one.
  showToast(message);
  // Who leaves by themselves stays known as a visitor on this phone.
  removeGuestUser();
  void endLogin();
}
