import type { HostedEvent } from '@/core/records/events';
import { fromLocal, fromUtc, localIn, setTimeToLocal, written } from '@/core/text/time';

type Begin = Pick<HostedEvent, 'event_date' | 'event_time'>;

// The start of an event in the device's time zone.
/** "07-03-2025" */
export const shortDate = localIn('DD-MM-YYYY');
/** "7 March, 2025" */
export const longDate = localIn('D MMMM, YYYY');
/** "7 March 2025 at 06:30 PM" */
export const dateAndTime = localIn('D MMMM YYYY [at] hh:mm A');
/** "Fri 7 March 2025 at 06:30 PM" */
export const weekdayAndTime = localIn('ddd D MMMM YYYY [at] hh:mm A');

/** "06:30 PM" */
export const clockTime = ({ event_date, event_time }: Begin) =>
  setTimeToLocal(event_date) || localTime(event_time);

/** "18:30:00" as "06:30 PM" */
const localTime = (time: string) => written(fromLocal(`2000-01-01T${time || 'none'}`), 'hh:mm A');

/** How many nights there are until the event: 0 on its day, negative afterwards. */
function nightsUntil(event_date: string) {
  const day = fromUtc(event_date).startOf('day');
  return day.diff(fromLocal(Date.now()).startOf('day'), 'day');
}

/** "Today", "1 Day Left" or "3 Days Left"; `over` after the event's day, and "" without a date. */
export function timeLeft(event_date: string, { left = 'Left', over = '' } = {}) {
  const nights = nightsUntil(event_date);
  if (Number.isNaN(nights)) return '';
  if (nights < 0) return over;
  return nights === 0 ? 'Today' : `${nights} ${nights === 1 ? 'Day' : 'Days'} ${left}`;
}
