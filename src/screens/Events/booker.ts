import { useRoute } from '@react-navigation/native';

import { useStore } from '@/core/store/Store';
import { isOpen, open, replace } from '@/navigation/open';

/** Who looks at events and books them: each has screens of their own, which differ in little. */
export interface Booker {
  /** Whose token goes along with every request. */
  token: 'member' | 'guest';
  home: 'EventMain' | 'EventMainBeforeLogin';
  event: 'BookEvent' | 'BookEventBeforeLogin';
  week: 'FilterWiseEvent' | 'FilterWiseEventBeforeLogin';
  search: 'SearchEvent' | 'SearchEventBeforeLogin';
  ticket: 'CompleteBooking' | 'CompleteBookingBeforeLogin';
  history: 'BookingHistory' | 'BookingHistoryBeforeLogin';
}

const member: Booker = {
  token: 'member',
  home: 'EventMain',
  event: 'BookEvent',
  week: 'FilterWiseEvent',
  search: 'SearchEvent',
  ticket: 'CompleteBooking',
  history: 'BookingHistory',
};

export const guest: Booker = {
  token: 'guest',
  home: 'EventMainBeforeLogin',
  event: 'BookEventBeforeLogin',
  week: 'FilterWiseEventBeforeLogin',
  search: 'SearchEventBeforeLogin',
  ticket: 'CompleteBookingBeforeLogin',
  history: 'BookingHistoryBeforeLogin',
};

/** Whom the screen serves, by the name of its route. */
export const useBooker = () => (useRoute().name.endsWith('BeforeLogin') ? guest : member);

/** Whether it is a visitor who hasn't said yet who they are, or whose login as a guest has run out. */
export const useIsUnknown = ({ token }: Pick<Booker, 'token'>) =>
  useStore(({ guestLoginReducer }) => token === 'guest' && !guestLoginReducer.guestLoginInfo);

/**
 * Leads back to the events. A member finds them in a tab unless they came another way; a guest whom a
 * banner has led past them doesn't return to what it was about.
 */
export function openHome({ home }: Booker) {
  if (isOpen(home)) open(home);
  else if (home === 'EventMain') open('Event');
  else replace(home);
}
