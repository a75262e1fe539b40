import { clockTime, dateAndTime, longDate, shortDate, timeLeft, weekdayAndTime } from '../texts';

describe('shortly before midnight on 28 February, at home', () => {
  const utc = (local: string) => new Date(local).toISOString();
  beforeEach(() => jest.useFakeTimers({ now: new Date('2025-02-28T23:50') }));
  afterEach(() => jest.useRealTimers());

  test.each([
    ['2025-02-28T00:05', 'Today', 'Today'],
    ['2025-03-01T00:10', '1 Day Left', '1 Day left'],
    ['2025-03-03T09:00', '3 Days Left', '3 Days left'],
    ['2025-04-01T00:00', '32 Days Left', '32 Days left'],
    ['2025-02-27T23:59', '', 'Event was completed!'],
  ])('an event of %s has this time left: %s', (local, left, other) => {
    expect(timeLeft(utc(local))).toBe(left);
    expect(timeLeft(utc(local), { left: 'left', over: 'Event was completed!' })).toBe(other);
  });

  test('an event without a date has none', () => expect(timeLeft('', { over: 'Over' })).toBe(''));
});

test('one moment gives the day and the time', () => {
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

test.each([
  [new Date('2025-03-07T18:30').toISOString(), '09:00:00', '06:30 PM'],
  ['', '09:05:00', '09:05 AM'],
  ['', '', ''],
])('an event of "%s", or "%s", begins at %s', (event_date, event_time, shown) => {
  expect(clockTime({ event_date, event_time })).toBe(shown);
});
