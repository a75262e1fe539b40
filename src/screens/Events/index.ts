export { BookEvent, BookEvent as BookEventBeforeLogin } from './BookEvent';
export { BookingHistory, BookingHistory as BookingHistoryBeforeLogin } from './BookingHistory';
export { CompleteBooking, CompleteBooking as CompleteBookingBeforeLogin } from './CompleteBooking';
export { EventMain, EventMain as EventMainBeforeLogin } from './EventMain';
export { FilterWiseEvent, FilterWiseEvent as FilterWiseEventBeforeLogin } from './FilterWiseEvent';
export { SearchEvent, SearchEvent as SearchEventBeforeLogin } from './SearchEvent';
