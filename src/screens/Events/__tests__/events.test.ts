/*
 * Checks the calculations behind the event screens: how many seats a person can still book,
 * whether an event has begun or is over, and how lengths and weeks are written. Events are read
 * through the same record as replies, so numbers that arrive as texts are covered too.
 */
import { ticketedEvent } from '@/core/records/events';

import { seatsOf } from '../seats';
import { daysOf, hasBegun, isOver, isToday, lengthOf } from '../texts';

const event = (fields: object) => ticketedEvent.read({ id: 1, ...fields })!;

// The four inputs are all seats, booked seats, seats per person and the person's own seats. In the
// first case 100 - 40 leaves 60 and 5 - 2 allows 3, so the most is the smaller one, 3. It never
// falls below 0, even if left and allowed do.
test.each([
  ['some are booked', [100, 40, 5, 2], { left: 60, allowed: 3, booked: 2, most: 3 }],
  ['the numbers are texts', ['100', '99', '3', '0'], { left: 1, allowed: 3, booked: 0, most: 1 }],
  ['none left', [40, 40, 4, 0], { left: 0, allowed: 4, booked: 0, most: 0 }],
  ['more are booked than there are', [40, 42, 4, 5], { left: -2, allowed: -1, booked: 5, most: 0 }],
  ['a number is missing', [40, undefined, 4, 0], null],
])(
  'counts the seats: %s',
  (_case, [no_seat, booked_seat, seat_per_user, user_booked_seat], seats) => {
    const found = seatsOf(event({ no_seat, booked_seat, seat_per_user, user_booked_seat }));
    expect(found).toEqual(seats);
  },
);

// The clock stands at 20 seconds past the minute to show that only whole minutes count: an event
// at 20:30:59 has already begun.
describe('at 20:30 UTC', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date('2024-06-07T20:30:20Z') }));
  afterEach(() => jest.useRealTimers());

  // Each event lasts 90 minutes. One from 19:00 ends at 20:30 and is over in that very minute; one
  // from 19:30 runs until 21:00.
  test.each([
    ['2024-06-07 20:31:00', false, false],
    ['2024-06-07 20:30:59', true, false],
    ['2024-06-07 19:30:00', true, false],
    ['2024-06-07 19:00:00', true, true],
    ['', false, false],
  ])('an event that begins at "%s" has begun: %s, and is over: %s', (event_date, begun, over) => {
    expect(hasBegun(event_date)).toBe(begun);
    expect(isOver({ event_date, event_time: 90 })).toBe(over);
  });

  test('an event without a date is not today', () => expect(isToday('')).toBe(false));
});

test('writes the length of an event and the days of a week', () => {
  expect([90, 5, 0].map((event_time) => lengthOf({ event_time }))).toEqual([
    '1 hr  30 mins',
    '0 hr  05 mins',
    '0 hr  00 mins',
  ]);
  // An end date that can't be read leaves its place empty, but the start is still written.
  const week = { title: '', start_date: '2024-05-06', end_date: '' };
  expect(daysOf({ ...week, end_date: '2024-05-12' })).toBe('06-May - 12-May');
  expect(daysOf({ ...week, end_date: 'soon' })).toBe('06-May - ');
});
