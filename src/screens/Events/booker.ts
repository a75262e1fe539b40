import { useRoute } from '@react-navigation/native';

import { useStore } from '@/core/store/Store';
import { isOpen, open, replace } from '@/navigation/open';

/** Whom a screen serves: members and guests have the same screens, under routes of their own. */
export interface Booker {
  /** Whose token the requests carry. */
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

/** Whether it is a visitor who isn't logged in as a guest yet, or no longer. */
export function useIsUnknown({ token }: Pick<Booker, 'token'>) {
  const isGuest = useIsGuest();
  return token === 'guest' && !isGuest;
}

/**
 * Leads to the list of all events. For a member that is the tab, unless the list was opened as a screen.
 * For a guest who came straight to an event, the list takes its place.
 */
export function openHome({ home }: Booker) {
  if (isOpen(home)) open(home);
  else if (home === 'EventMain') open('Event');
  else replace(home);
}
