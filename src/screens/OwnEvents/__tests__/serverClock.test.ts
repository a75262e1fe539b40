/*
 * Checks that times are sent on the server's clock, whatever the time zone of the phone. The
 * difference between the two clocks follows from a received event, which has its moment in UTC and
 * its time as the server writes it. Each test sets the time zone of the process before it reads an
 * event.
 */
import { runInThisContext } from 'node:vm';

import { hostedEvent } from '@/core/records/events';

import { formOf } from '../eventForm';
import { onServerClock } from '../serverClock';

// Tests get a copy of `process.env`, but the time zone depends on the real one.
const { env } = runInThisContext('process') as typeof process;
const zone = env.TZ;
afterEach(() => {
  // Assigning undefined to an environment variable would store the text "undefined", so an unset
  // zone has to be deleted.
  if (zone === undefined) delete env.TZ;
  else env.TZ = zone;
});

const eventAt = (event_date: string, event_time: string) =>
  hostedEvent.read({ id: 4, event_date, event_time })!;

// 18:30 in UTC is 03:30 on the next day in Tokyo, hence 6 March. The time 08:30 fits both Honolulu
// and Kiritimati, which are a full day apart, and the expected date then depends on the phone's
// zone.
test.each([
  ['Asia/Kolkata', 'London', '18:30:00', '2026-03-05'],
  ['America/Los_Angeles', 'Tokyo', '03:30:00', '2026-03-06'],
  ['Pacific/Honolulu', 'Honolulu', '08:30:00', '2026-03-05'],
  ['Asia/Kolkata', 'Kiritimati', '08:30:00', '2026-03-06'],
])(
  'a phone in %s sends an unchanged time to a server in %s as it was received',
  (phone, _server, event_time, event_date) => {
    env.TZ = phone;
    const event = eventAt('2026-03-05 18:30:00', event_time);
    expect(onServerClock(event, formOf(event))).toEqual({ event_date, event_time });
  },
);

// In the first row, 02:00 on 1 April in India is 20:30 in UTC on 31 March, and the received event
// shows a server without a difference to UTC. With no event_time to compare, the chosen time is
// sent unchanged.
test.each([
  ['the server is in London', 'Asia/Kolkata', '18:30:00', '2026-03-31', '20:30:00'],
  [
    'phone and server both change to summer time',
    'America/Los_Angeles',
    '10:30:00',
    '2026-04-01',
    '02:00:00',
  ],
  ['the time zone of the server is unknown', 'Asia/Kolkata', '', '2026-04-01', '02:00:00'],
])(
  'a new time is sent in the time zone of the server: %s',
  (_where, phone, known, event_date, event_time) => {
    env.TZ = phone;
    const moved = { event_date: '2026-04-01', event_time: '02:00:00' };
    const event = eventAt('2026-03-05 18:30:00', known);
    expect(onServerClock(event, moved)).toEqual({ event_date, event_time });
  },
);
