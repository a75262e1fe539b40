export { BookEvent, BookEvent as BookEventBeforeLogin } from './BookEvent';
export { BookingHistory, BookingHistory as BookingHistoryBeforeLogin } from './BookingHistory';
export {
  BookingNotification,
  BookingNotification as BookingNotificationBeforeLogin,
} from './BookingNotification';
export { CompleteBooking, CompleteBooking as CompleteBookingBeforeLogin } from './CompleteBooking';
export { EventMain, EventMain as EventMainBeforeLogin } from './EventMain';
export { FilterWiseEvent, FilterWiseEvent as FilterWiseEventBeforeLogin } from './FilterWiseEvent';
export { GuestOtpVerify } from './GuestOtpVerify';
export { GuestRegister } from './GuestRegister';
export { SearchEvent, SearchEvent as SearchEventBeforeLogin } from './SearchEvent';
