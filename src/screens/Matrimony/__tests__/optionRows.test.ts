/*
 * Checks the short text of an income range, with an empty or zero lower end and an empty upper
 * end.
 */
import { incomeRow } from '../optionRows';

test.each([
  ['', '3', 'Less than 3 LPA'],
  ['0', '3', 'Less than 3 LPA'],
  ['3', '5', '3 LPA to 5 LPA'],
  ['50', '', 'More than 50 LPA'],
])('an income from "%s" to "%s" is shown as "%s"', (income_from, income_to, short) => {
  expect(incomeRow({ id: 1, income_from, income_to }).short).toBe(short);
});
