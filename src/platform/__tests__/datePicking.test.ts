/*
 * Checks that startingDate moves a date outside the limits to the nearer limit: 2020 becomes the
 * latest day, 2010-01-01.
 */
import { startingDate } from '../views/datePicking';

/**
 * Without a time zone, the text is read as local time.
 */
const day = (text: string) => new Date(`${text}T12:00`);

test.each([
  ['between the limits', '2001-05-06', '2001-05-06'],
  ['after the latest day', '2020-01-01', '2010-01-01'],
  ['before the earliest day', '1999-01-01', '2000-01-01'],
])('for a date %s, the date picker starts at a day that can be chosen', (_name, value, start) => {
  const props = { mode: 'date', visible: true, onPick: () => {}, onCancel: () => {} } as const;
  const limits = { minimumDate: day('2000-01-01'), maximumDate: day('2010-01-01') };
  expect(startingDate({ ...props, ...limits, value: day(value) })).toEqual(day(start));
});
