import type { EventWeekRange, TicketedEvent } from '@/core/records/events';
import { fromLocal, fromUtc, localIn, setTimeToLocal, written } from '@/core/text/time';

type Venue = Pick<TicketedEvent, 'state' | 'city'>;
type Artists = Pick<TicketedEvent, 'artist'>;

export const venueOf = ({ state, city }: Venue) => [state, city].filter(Boolean).join(', ');
export const artistsOf = ({ artist }: Artists) => artist.map(({ name }) => name).join(', ');

// The start of an event in the device's time zone.
/** "Mon 6 May" */
export const shortDay = localIn('ddd D MMMM');
/** "Mon 6 May 2024" */
export const longDay = localIn('ddd D MMMM YYYY');
/** "06:30 PM" */
export const clockTime = setTimeToLocal;
/** "Mon 6 May 2024 at  06:30 PM", with two blanks. */
export const dayAndTime = localIn('ddd D MMMM YYYY [at]  hh:mm A');

export const isToday = (event_date: string) =>
  fromUtc(event_date).isSame(fromLocal(Date.now()), 'day');
/** An event can be booked until the minute in which it begins. */
export function hasBegun(event_date: string) {
  const begin = fromUtc(event_date);
  return begin.isValid() && !begin.isAfter(fromLocal(Date.now()), 'minute');
}

export const isOver = ({
  event_date,
  event_time,
}: Pick<TicketedEvent, 'event_date' | 'event_time'>) =>
  fromUtc(event_date).add(event_time, 'minute').isBefore(fromLocal(Date.now()));

/** "1 hr  30 mins", with two blanks after the hours. */
export const lengthOf = ({ event_time }: Pick<TicketedEvent, 'event_time'>) =>
  `${Math.floor(event_time / 60)} hr  ${String(event_time % 60).padStart(2, '0')} mins`;

/** "06-May - 12-May" */
export const daysOf = ({ start_date, end_date }: EventWeekRange) =>
  [start_date, end_date].map((day) => written(fromLocal(day), 'DD-MMMM')).join(' - ');
