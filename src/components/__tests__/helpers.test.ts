/*
 * Checks small functions that turn values into what forms and texts show: numbers, ages, shortened
 * names, filtered input, picture addresses, playing times and colours. They are called directly
 * with tables of input and expected output, without rendering. Only the ages depend on the clock,
 * which is therefore fixed for that group and released afterwards.
 */
import { faultColor } from '../form/Fault';
import { keep } from '../form/FilteredField';
import { formLook } from '../form/formLook';
import { taken } from '../form/taken';
import { pictureAddress } from '../picture/Picture';
import { beautifyAddress, getAge, normaliseValue } from '../text/CommonHelpers';
import { lengthLabel, playingTime } from '../text/playingTime';
import { Colors } from '../theme/Colors';
import { contrast } from './contrast';

// Further digits are cut off instead of rounded, so 1.009 gives 1.00 and 2.345678 gives 2.34,
// whereas 0.009 is expected to give 0.01. Zero gives an empty text, just like null.
test.each([
  ['', ''],
  [null, ''],
  [0, ''],
  ['.', '0.'],
  ['.5', '0'],
  ['abc', '0'],
  [7, '7.00'],
  [12.3, '12.30'],
  [1.009, '1.00'],
  [-3.456, '-3.45'],
  [0.009, '0.01'],
  [0.001, '0.00'],
  [2345678 / 1000000, '2.34'],
])('%p with two decimal places is %p', (value, text) => {
  expect(normaliseValue(value)).toBe(text);
});

test('the number of decimal places can be changed', () => {
  expect([normaliseValue('12.345', 0), normaliseValue('12.345', 1)]).toEqual(['12', '12.3']);
});

describe('ages', () => {
  // Half past midnight is a delicate time: in zones more than half an hour ahead of UTC, the UTC
  // date is still 9 March, and an age reckoned with it would be 23 instead of 24 on the birthday.
  beforeAll(() => jest.useFakeTimers({ now: new Date(2024, 2, 10, 0, 30) }));
  afterAll(() => jest.useRealTimers());

  test.each([
    ['2000-03-10', 24],
    ['2000-03-11', 23],
    ['2000-02-28', 24],
    ['2000-12-01', 23],
    ['not a date', null],
    [undefined, null],
  ])('somebody born on %p is %p years old', (birth, age) => {
    expect(getAge(birth)).toBe(age);
  });
});

test('a long name is shortened in the middle', () => {
  const name = 'minutes of the parish council 2024.pdf__';
  expect(beautifyAddress(name, 17, 10)).toBe('minutes of the pa.....2024.pdf__');
  // Nine UTF-16 units would cut between the hands and their skin tone, so the whole sign is
  // dropped. Five units from the end would halve the tulip, which is kept whole.
  expect(beautifyAddress('Easter 🙏🏽 in our garden 🌷.jpg', 9, 5)).toBe('Easter .....🌷.jpg');
  expect(beautifyAddress(undefined)).toBeUndefined();
});

test('the filters of fields remove characters that don’t belong there', () => {
  expect(keep.withoutSpaces(' a\tb\u00a0c ')).toBe('abc');
  expect(keep.digits('+91 98-76')).toBe('919876');
  expect(keep.letters('Dr. Ann3 O’Neil')).toBe('Dr. Ann ONeil');
});

// With a limit of 5, `anna@` is full. One more letter is refused, but a paste of 11 letters is
// taken, and going from 11 to 10 is allowed although 10 is still too long.
test.each([
  ['ignores another letter', 'anna@', 'anna@b', 'anna@'],
  ['accepts a longer text that is pasted', 'anna@', 'anna@b.test', 'anna@b.test'],
  ['lets the person shorten a text that is too long', 'anna@b.test', 'anna@b.tes', 'anna@b.tes'],
])('a full field for five letters %s', (_name, before, text, kept) => {
  expect(taken(text, before, 5)).toBe(kept);
});

test.each(['https://a.test/b.png', 'file:///b.png', 'data:image/png;base64,x', 'blob:x', '/b.png'])(
  'the picture address %p stays as it is',
  (address) => expect(pictureAddress(address)).toBe(address),
);
test('the path of a picture gets the address of the server', () => {
  expect(pictureAddress('uploads/b.png')).toMatch(/^http.*\/uploads\/b\.png$/);
});

// Seconds are rounded before they are split into minutes, so 59.6 gives 1:00 and not 0:60.
test.each([
  [NaN, '0:00'],
  [0.4, '0:00'],
  [59.6, '1:00'],
  [65, '1:05'],
  [600, '10:00'],
])('%d seconds are shown as %s', (seconds, text) => {
  expect(playingTime(seconds)).toBe(text);
});

// An hour of zero is left out. A length needs three numeric parts, so 5:30 gives an empty label.
test.each([
  ['0:00:09', '00:09'],
  ['00:10:00', '10:00'],
  ['2:03:04', '2:03:04'],
  ['12:00:09', '12:00:09'],
  ['5:30', ''],
  ['a:b:c', ''],
  ['', ''],
])('the length %j of a video is shown as %j', (length, label) => {
  expect(lengthLabel(length)).toBe(label);
});

test.each([
  ['dark', Colors.Field_Ground],
  ['light', Colors.Common_White],
] as const)('the texts of %s forms have enough contrast to their background', (kind, ground) => {
  // The two flags are opposite: `formLook` is told whether the form is light, `faultColor` whether
  // it is dark.
  const { text, hint } = formLook(kind === 'light');
  for (const color of [text, hint, faultColor(kind === 'dark')]) {
    expect(contrast(color, ground)).toBeGreaterThan(4.5);
  }
});
