/*
 * Checks how an event becomes form values, how these become the fields to send, and which faults
 * are reported on the way. One event record serves most tests, and the tests about past times stop
 * the clock at a fixed moment.
 */
import { hostedEvent } from '@/core/records/events';

import { faultsOf, fieldsOf, formOf, isTooSoon, plainLetters } from '../eventForm';

/**
 * The values are chosen for their edge cases: latitude comes as text and has to become a number,
 * and longitude 0 must not count as missing. event_date is built from a local time, so the
 * expected 18:30 holds in any time zone.
 */
const event = hostedEvent.read({
  id: 4,
  event_name: 'Soup and Songs',
  description: 'Bring a spoon.',
  image: 'uploads/soup.jpg',
  location: '4 Mill Street',
  latitude: '50.1',
  longitude: 0,
  event_date: new Date('2025-03-07T18:30').toISOString(),
  // As the host typed it, perhaps in another time zone.
  event_time: '09:00:00',
})!;

test('an unchanged event is sent with the same values, but without its picture', () => {
  const form = formOf(event);
  expect(Object.values(faultsOf(form, form)).filter(Boolean)).toEqual([]);
  expect(fieldsOf(form)).toEqual({
    event_name: 'Soup and Songs',
    description: 'Bring a spoon.',
    latitude: 50.1,
    longitude: 0,
    event_date: '2025-03-07',
    event_time: '18:30:00',
    location: '4 Mill Street',
    image: undefined,
  });
  // Only without a date does the form fall back to event_time. With one, the 18:30 from event_date
  // wins over 09:00.
  expect(formOf({ ...event, event_date: '' })).toMatchObject({
    event_date: '',
    event_time: '09:00:00',
  });
  // One missing coordinate is enough to leave the place empty.
  expect(formOf({ ...event, latitude: undefined }).place).toBeNull();
});

// Other characters are dropped and not replaced. The two spaces around "&" both stay, which
// explains the double space in the first result. Digits of another script become 0 to 9.
test.each([
  ['Märchen & Tea!', 'Mrchen  Tea'],
  ['St. Anne 2', 'St. Anne 2'],
  ['Easter २०२५', 'Easter 2025'],
])('the name "%s" becomes "%s"', (typed, kept) => expect(plainLetters(typed)).toBe(kept));

// Three letters are too few and four are enough. The long name has 105 characters, or 104 without
// its last space.
test.each([
  [' abc ', 'Please enter the event name.'],
  [' abcd ', undefined],
  ['Soup '.repeat(21), 'Only 100 letters fit here.'],
])('the name "%s" gets the message: %s', (event_name, fault) => {
  expect(faultsOf({ ...formOf(event), event_name }).event_name).toBe(fault);
});

describe('at half past six', () => {
  // The 40 seconds matter: 18:30:00 has already passed and 18:31:00 is the first minute that can
  // be chosen.
  beforeEach(() => jest.useFakeTimers({ now: new Date('2025-03-07T18:30:40') }));
  afterEach(() => jest.useRealTimers());

  test.each([
    ['2025-03-07', '18:30:00', true],
    ['2025-03-07', '09:45:00', true],
    ['2025-03-07', '18:31:00', false],
    ['2025-03-08', '06:00:00', false],
    ['2025-03-06', '20:00:00', true],
    ['', '06:00:00', false],
  ])('%s at %s is too soon: %s', (event_date, event_time, soon) => {
    expect(isTooSoon({ event_date, event_time })).toBe(soon);
  });

  // faultsOf gets the original form as its second argument. An unchanged moment is accepted
  // although it has passed, while 18:15 differs from the original and is reported.
  test('an event that has just begun can be edited, but not moved to a time in the past', () => {
    const form = formOf(event);
    const moved = { ...form, event_time: '18:15:00' };
    expect(faultsOf(form, form).moment).toBeUndefined();
    expect(faultsOf(moved, form).moment).toBe('Please pick event time after current time.');
  });
});
