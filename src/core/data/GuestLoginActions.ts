import { storage } from '../storage';
import { change, Store } from '../store/Store';

const ignore = () => undefined;

/** Keeps the token of a visitor who books events without an account. */
export function saveGuestUser(guestToken: string) {
  Store.dispatch(change('GUEST_LOGIN_DETAILS_SAVE', guestToken));
  storage.write('guestAccessToken', guestToken).catch(ignore);
}

export function removeGuestUser() {
  Store.dispatch(change('GUEST_LOGIN_REMOVE', null));
  storage.remove(['guestAccessToken']).catch(ignore);
}
