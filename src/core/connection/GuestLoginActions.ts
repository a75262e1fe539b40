import { storage } from '../device/storage';
import { change, Store } from '../store/Store';

/** Keeps the token of a visitor who books events without an account. */
export function saveGuestUser(guestToken: string) {
  change('GUEST_LOGIN_DETAILS_SAVE', guestToken);
  void storage.keep('guestAccessToken', guestToken);
}

const held = () => Store.getState().guestLoginReducer.guestLoginInfo;

/** Gives up a visitor's token. A given one is left alone if another has replaced it. */
export function removeGuestUser(guestToken = held()) {
  if (held() !== guestToken) return;
  change('GUEST_LOGIN_REMOVE', null);
  storage.remove(['guestAccessToken']).catch(() => undefined);
}
