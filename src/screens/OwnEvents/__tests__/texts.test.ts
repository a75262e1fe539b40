/*
 * Checks the texts that describe when an event takes place. Dates are built from local times and
 * turned into UTC, so the expected texts hold in any time zone.
 */
import { clockTime, dateAndTime, longDate, shortDate, timeLeft, weekdayAndTime } from '../texts';

describe('shortly before midnight on 28 February', () => {
  const utc = (local: string) => new Date(local).toISOString();
  beforeEach(() => jest.useFakeTimers({ now: new Date('2025-02-28T23:50') }));
  afterEach(() => jest.useRealTimers());

  // Calendar days count, not spans of 24 hours. At 23:50 an event twenty minutes later is already
  // one day away, while one from 00:05 that morning is still "Today". 1 March is day 1, so 1 April
  // is day 32.
  test.each([
    ['2025-02-28T00:05', 'Today', 'Today'],
    ['2025-03-01T00:10', '1 Day Left', '1 Day left'],
    ['2025-03-03T09:00', '3 Days Left', '3 Days left'],
    ['2025-04-01T00:00', '32 Days Left', '32 Days left'],
    ['2025-02-27T23:59', '', 'Event was completed!'],
  ])('the time left until an event at %s is "%s"', (local, left, other) => {
    expect(timeLeft(utc(local))).toBe(left);
    expect(timeLeft(utc(local), { left: 'left', over: 'Event was completed!' })).toBe(other);
  });

  // Even the text for a past event is left out here.
  test('an event without a date has no time left', () =>
    expect(timeLeft('', { over: 'Over' })).toBe(''));
});

test('writes the day and the time of an event in four ways', () => {
  const event_date = new Date('2025-03-07T18:30').toISOString();
  expect(
    [shortDate, longDate, dateAndTime, weekdayAndTime].map((write) => write(event_date)),
  ).toEqual([
    '07-03-2025',
    '7 March, 2025',
    '7 March 2025 at 06:30 PM',
    'Fri 7 March 2025 at 06:30 PM',
  ]);
});

// The date decides if there is one. event_time is used only without it, and if both are empty the
// result is empty too.
test.each([
  [new Date('2025-03-07T18:30').toISOString(), '09:00:00', '06:30 PM'],
  ['', '09:05:00', '09:05 AM'],
  ['', '', ''],
])(
  'an event with the date "%s" and the time "%s" begins at "%s"',
  (event_date, event_time, shown) => {
    expect(clockTime({ event_date, event_time })).toBe(shown);
  },
);
