/*
 * Checks which days, months and years can be selected within limits, and which date results when
 * another month or year is chosen for a day that it lacks.
 */
import { dayParts } from '../form/dateParts';

/**
 * A time without a zone is read as local time, so this is the same calendar day wherever the test
 * runs.
 */
const day = (text: string) => new Date(`${text}T12:00`);
const limits = { minimumDate: day('2020-02-10'), maximumDate: day('2024-11-05') };

test.each([
  ['the first month', '2020-02-12', [10, 29], [1, 11]],
  ['a month in the middle', '2022-04-01', [1, 30], [0, 11]],
  ['the last month', '2024-11-03', [1, 5], [0, 10]],
])('in %s, only days within the limits can be selected', (_name, date, days, months) => {
  // Months count from 0: February 2020 begins at day 10 and month 1, while November 2024 ends at
  // day 5 and month 10.
  const ends = dayParts(day(date), limits).map(({ options }) => [options[0], options.at(-1)]);
  expect(ends).toEqual([days, months, [2020, 2024]]);
});

test.each([
  ['Month', '2023-01-31', 1],
  ['Year', '2024-02-29', 2023],
])('the last day of the month is taken if a new %s doesn’t have the day', (label, date, option) => {
  const part = dayParts(day(date), {}).find((other) => other.label === label);
  expect(part?.dateWith(option)).toEqual(day('2023-02-28'));
});
