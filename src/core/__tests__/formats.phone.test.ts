/*
 * Checks how values are turned into text: form bodies, short counts, font sizes, labels of codes,
 * and times. Window and clock are fixed, so that the results don't depend on the machine.
 */
import { runInThisContext } from 'node:vm';
import { Platform } from 'react-native';

import { post_params } from '../connection/sending';
import * as AppUtils from '../text/AppUtils';
import * as time from '../text/time';

jest.mock('@/platform/screen/window', () => ({ width: 360, textZoom: 1 }));

// Spaces become %20, not a plus, and other letters are encoded as UTF-8 bytes. The signs in the
// fourth case stay as they are.
test.each([
  [{}, ''],
  [{ page: 1, datatype: '1' }, 'page=1&datatype=1'],
  [{ search: 'a b&c=d+é' }, 'search=a%20b%26c%3Dd%2B%C3%A9'],
  [{ "it's": "-_.!~*'()" }, "it's=-_.!~*'()"],
  [{ present: false }, 'present=false'],
])('a form with %j is sent as "%s"', (record, text) => {
  expect(post_params(record)).toBe(text);
});

// Numbers below 1000 come back unchanged, even in their type. The unit is chosen before rounding,
// so 999,999 becomes '1000.0k'. Halves go up: 4350 gives '4.4k', although `(4.35).toFixed(1)` is
// '4.3'.
test.each([
  [0, 0],
  [999, 999],
  ['999', '999'],
  [1000, '1.0k'],
  ['1050', '1.1k'],
  [4350, '4.4k'],
  [999_999, '1000.0k'],
  [2_500_000, '2.5M'],
  [999_999_999, '1000.0M'],
  [1e9, '1.0G'],
])('the number %j is shown as %j', (count, text) => {
  expect(AppUtils.abbreviateNumber(count)).toBe(text);
});

test('a font size grows with the window, and is smaller by two on Android', () => {
  expect(AppUtils.actuatedNormalize(14)).toBe(Platform.OS === 'ios' ? 16 : 14);
});

// Codes may be numbers or texts. For an unknown code, some functions return an empty text and
// others a prompt.
test.each([
  ['getGender', '2', 'Female'],
  ['getGender', 4, ''],
  ['getRelationStatus', 2, 'In a Relationship'],
  ['getRelationStatus', '', 'Add relation status'],
  ['getLookingStatus', '7', 'Bride'],
  ['getLookingStatus', 8, 'What are you looking here?'],
  ['GetVisibiltyStatus', 3, 'Public'],
  ['GetVisibiltyStatus', '3', 'Public'],
  ['GetVisibiltyStatus', 0, ''],
] as const)('%s(%j) returns %j', (name, code, label) => {
  expect(AppUtils[name](code)).toBe(label);
});

test.each([
  ['getStatusFromName', 'Engaged', '7'],
  ['getStatusFromName', 'in a relationship', '0'],
  ['getLookingStatusFromName', 'Friends', '1'],
] as const)('%s(%j) returns %j', (name, label, code) => {
  expect(AppUtils[name](label)).toBe(code);
});

describe('times in a time zone east of UTC', () => {
  // The time zone follows the real `process.env`. Tests have only a copy of it.
  const { env } = runInThisContext('process') as typeof process;
  const zone = env.TZ;
  beforeAll(() => {
    env.TZ = 'Asia/Kolkata';
    // This moment is 17:30 in Kolkata, which is five and a half hours ahead of UTC.
    jest.useFakeTimers({ now: new Date('2024-03-10T12:00:00.700Z') });
  });
  afterAll(() => {
    jest.useRealTimers();
    // Assigning undefined to an environment variable would store the text 'undefined', so it has
    // to be deleted.
    if (zone === undefined) delete env.TZ;
    else env.TZ = zone;
  });

  // `getTimeSlice` reads its text as UTC, so 09:00 is three hours ago; `getTimeSlicewithtimestamp`
  // reads local time, where 14:30 is. A time in the future counts as just now. 19:00 UTC on the
  // last day of the year is already 00:30 on the next.
  test.each([
    ['getTimeSlice', '2024-03-10 11:59:50', 'few seconds ago'],
    ['getTimeSlice', '2024-03-10 09:00:00', '3 hours ago'],
    ['getTimeSlice', '2024-03-11 12:00:00', 'few seconds ago'],
    ['getTimeSlice', '', ''],
    ['getTimeSlicewithtimestamp', '2024-03-10 17:29:50', 'a few seconds ago'],
    ['getTimeSlicewithtimestamp', '2024-03-10 14:30:00', '3 hours ago'],
    ['getMonthandYear', '2024-03-01', 'March  2024'],
    ['setDateToLocal', '2023-12-31 19:00:00', '2024-01-01'],
    ['setTimeToLocal', '2023-12-31 19:00:00', '12:30 AM'],
    ['setTimeToLocal', '2024-03-10 07:05:00', '12:35 PM'],
  ] as const)('%s(%j) returns %j', (name, text, phrase) => {
    expect(time[name](text)).toBe(phrase);
  });
});
