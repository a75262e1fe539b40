import { showToast } from '../device/toast';
import type { ApiReply } from '../records/reply';
import { Store } from '../store/Store';
import { removeGuestUser } from './GuestLoginActions';
import { ManageData } from './ManageData';
import { endLogin, isSignedIn } from './session';

/** Whose token goes along with a request. A screen may hold a temporary one itself. */
export type Token = 'member' | 'guest' | 'temporary' | 'none' | { temporary: string };

/** The token of a member, a guest or a newcomer; "" where there is none. */
export function tokenOf(kind: Token): string {
  if (typeof kind === 'object') return kind.temporary;
  if (kind === 'member') return ManageData.LoginUserAccessToken;
  if (kind === 'guest') return Store.getState().guestLoginReducer.guestLoginInfo ?? '';
  return kind === 'temporary' ? ManageData.TemporaryToken : '';
}

const isTemporary = (kind: Token) => kind === 'temporary' || typeof kind === 'object';

export const headersOf = (kind: Token, token: string): Record<string, string> =>
  kind === 'none' ? {} : { [isTemporary(kind) ? 'tempAccessToken' : 'accesstoken']: token };

/** Whether it is what keeps somebody going: a temporary token says nothing about the login of a member. */
export const isHeld = (kind: Token, token: string) =>
  token !== '' && !(isTemporary(kind) && isSignedIn());

/**
 * The server no longer knows a token: that one is given up, and no other. Only where it was what kept
 * the member or the newcomer going, the app returns to Login.
 */
export function giveUp(kind: Token, token: string, { message }: ApiReply) {
  if (kind === 'guest') return removeGuestUser(token);
  // Another phone may have ended it, in the middle of something here.
  showToast(message);
  void endLogin();
}
