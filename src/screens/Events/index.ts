// One screen serves members and guests, each by a route of their own.
export { BookingHistory, BookingHistory as BookingHistoryBeforeLogin } from './BookingHistory';
export { CompleteBooking, CompleteBooking as CompleteBookingBeforeLogin } from './CompleteBooking';
