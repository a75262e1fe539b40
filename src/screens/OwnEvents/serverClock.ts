import type { HostedEvent } from '@/core/records/events';
import { fromLocal, fromUtc } from '@/core/text/time';

import type { EventForm } from './eventForm';

const DAY = 24 * 60;
/**
 * The smallest offset from UTC that is recognized, in minutes. A time without its day can't tell UTC-10 from
 * UTC+14, so it counts as UTC+14.
 */
const WEST = -9.5 * 60;

/**
 * The server's offset from UTC, in minutes. It is the difference between two fields with the start of an
 * event: `event_date` is in UTC, and `event_time` in the server's time zone.
 */
function serverOffset({ event_date, event_time }: HostedEvent): number {
  const [hours, minutes] = event_time.split(':').map(Number);
  const begin = fromUtc(event_date).utc();
  const ahead = hours * 60 + minutes - begin.hour() * 60 - begin.minute();
  return ((ahead - WEST + DAY) % DAY) + WEST;
}

/**
 * Converts a day and a time from the device's time zone to the server's, as the server expects. Otherwise an
 * event would move when its host edits it in another time zone.
 */
export function onServerClock(
  event: HostedEvent,
  moment: Pick<EventForm, 'event_date' | 'event_time'>,
) {
  const { event_date, event_time } = moment;
  const offset = serverOffset(event);
  const isSameClock = (fromUtc(event.event_date).utcOffset() - offset) % DAY === 0;
  if (isSameClock || Number.isNaN(offset)) return { event_date, event_time };
  const there = fromLocal(`${event_date}T${event_time}`).utcOffset(offset);
  return { event_date: there.format('YYYY-MM-DD'), event_time: there.format('HH:mm:ss') };
}
