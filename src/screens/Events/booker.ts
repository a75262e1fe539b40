import { useRoute } from '@react-navigation/native';

import { useStore } from '@/core/store/Store';
import { isOpen, open, replace } from '@/navigation/open';

/**
 * The kind of person who uses a screen: a member or a guest. Both have the same screens, but under different
 * routes.
 */
export interface Booker {
  /** The token with which requests are sent. */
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

export const useBooker = () => (useRoute().name.endsWith('BeforeLogin') ? guest : member);

/** Whether somebody is logged in as a guest. */
export const useIsGuest = () =>
  useStore(({ guestLoginReducer }) => guestLoginReducer.guestLoginInfo !== null);

/** True for a visitor who isn't logged in as a guest. */
export function useIsUnknown({ token }: Pick<Booker, 'token'>) {
  const isGuest = useIsGuest();
  return token === 'guest' && !isGuest;
}

/**
 * Opens the list of all events: for members as a tab or, if it is open, as a screen. For a guest who came
 * straight to an event, the list replaces the current screen.
 */
export function openHome({ home }: Booker) {
  if (isOpen(home)) open(home);
  else if (home === 'EventMain') open('Event');
  else replace(home);
}
