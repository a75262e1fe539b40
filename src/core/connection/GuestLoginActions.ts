import { storage } from '../device/storage';
import { change, Store } from '../store/Store';

/** Stores the token of a visitor who books events without an account. */
export function saveGuestUser(guestToken: string) {
  change('GUEST_LOGIN_DETAILS_SAVE', guestToken);
  void storage.keep('guestAccessToken', guestToken);
}

/** Signs a visitor in again who has booked events as a guest. */
export async function resumeGuest() {
  const guestToken = await storage.find('guestAccessToken');
  if (guestToken) change('GUEST_LOGIN_DETAILS_SAVE', guestToken);
}

const held = () => Store.getState().guestLoginReducer.guestLoginInfo;

/** Deletes a visitor's token. A given token is deleted only if no newer one has replaced it. */
export function removeGuestUser(guestToken = held()) {
  if (held() !== guestToken) return;
  change('GUEST_LOGIN_REMOVE', null);
  storage.remove(['guestAccessToken']).catch(() => undefined);
}
