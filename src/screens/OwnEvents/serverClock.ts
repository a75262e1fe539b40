import type { HostedEvent } from '@/core/records/events';
import { fromLocal, fromUtc } from '@/core/text/time';

import type { EventForm } from './eventForm';

const DAY = 24 * 60;
/**
 * The westernmost time zone that is told apart, in minutes from UTC. A clock doesn't tell the day: one
 * further west shows the same time as one in the far east.
 */
const WEST = -9.5 * 60;

/** How far the server's clock is ahead of UTC, in minutes. The start of an event is known by both. */
function serverOffset({ event_date, event_time }: HostedEvent): number {
  const [hours, minutes] = event_time.split(':').map(Number);
  const begin = fromUtc(event_date).utc();
  const ahead = hours * 60 + minutes - begin.hour() * 60 - begin.minute();
  return ((ahead - WEST + DAY) % DAY) + WEST;
}

/**
 * Translates a day and a time from this device's clock to that of the server, which reads them so.
 * Otherwise an event would move when its host edits it in another time zone.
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
