/*
 * Checks `ageOf` against a fixed time.
 */
import dayjs from 'dayjs';

import { ageOf } from '../data';

const now = dayjs('2027-03-10 12:00:00');

// Units are rounded down: 25 hours give 1 day, and one second less than 24 hours gives 23 hours.
test.each([
  ['2027-03-09 11:00:00', '1 days ago'],
  ['2027-03-09 12:00:01', '23 hours ago'],
  ['2027-03-10 11:01:00', '59 minutes ago'],
  ['2027-03-10 11:59:30', '30 seconds ago'],
  ['2027-03-10 14:00:00', '0 seconds ago'],
  ['soon', ''],
  ['', ''],
])('the age of something uploaded at "%s" is "%s"', (time, age) =>
  expect(ageOf(time, now)).toBe(age),
);
