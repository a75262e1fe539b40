/*
 * Checks the conversions behind the preferences page without rendering it. A saved record is
 * turned into row text, into choices, into the JSON that is sent, and back into entries; ages,
 * heights and incomes are checked with small inputs of their own. The lists are compared as JSON
 * strings, so the order of the fields counts too.
 */
import { partnerPreference } from '@/core/records/matrimony';

import { incomeText } from '../../texts';
import { choiceList, choicesIn, entriesIn, listText } from '../choices';
import { incomeEdit } from '../edits';
import { type ListName, listPreferences } from '../lists';
import { ageRange, heightRange, incomeRange, isAgeValid } from '../ranges';

/**
 * open_all is a number here, while isOpenToAll compares with the text '1', so the country case
 * also needs `read` to convert it.
 */
const OPEN = { id: '', title: '', open_all: 1 };
/**
 * The marital codes are in `status`: 1 and 4 are expected below, not 31 and 32. Ghana follows OPEN
 * because the text depends on the first entry alone, whereas choicesIn skips OPEN and keeps Ghana.
 */
const saved = partnerPreference.read({
  marital_status: [
    { id: 31, status: 1, open_all: '0' },
    { id: 32, status: '4', open_all: '0' },
  ],
  communityformatted: { religion: [{ id: '9', title: 'Catholic', open_all: '0' }] },
  locationformatted: { country: [OPEN, { id: 3, title: 'Ghana', open_all: '0' }] },
  educationformatted: { working_with: [{ working_with: '5', open_all: '0' }] },
  otherformatted: null,
})!;

test.each<[ListName, text: string, taken: string]>([
  [
    'marital_status',
    'Never Married, Widowed',
    '[{"marital_status":1,"open_all":"0"},{"marital_status":4,"open_all":"0"}]',
  ],
  ['religion', 'Catholic', '[{"id":"","religion_id":"9","open_all":"0","type":1}]'],
  ['country', 'Open to all', '[{"id":"","country_id":3,"open_all":"0","type":"4"}]'],
  // This option is shown, but can't be chosen.
  ['working_with', 'Other', '[]'],
  ['diet', '', '[]'],
])(
  '%s is read from the saved preferences, and written as the server expects it',
  (name, shown, taken) => {
    const row = listPreferences[name];
    const entries = saved[row.list];
    expect(listText(row, entries)).toBe(shown);
    // For working_with, listText finds code 5 among all names, but choicesIn searches the options
    // up to 4, so nothing is selected.
    const choices = choicesIn(row, entries);
    expect(choiceList(row, choices)).toBe(taken);
    // A change that waits to be sent is shown in the same way.
    expect(choicesIn(row, entriesIn(row, taken, entries))).toEqual(choices);
  },
);

test('a preference can be open to all', () => {
  const { marital_status, religion } = listPreferences;
  const taken = choiceList(marital_status, null);
  expect(taken).toBe('[{"marital_status":"","open_all":"1"}]');
  // There are no earlier entries to take a title from, so the text rests on open_all alone.
  expect(listText(marital_status, entriesIn(marital_status, taken, []))).toBe('Open to all');
  expect(choiceList(religion, null)).toBe('[{"id":"","religion_id":"","open_all":"1","type":1}]');
});

test.each([
  [0, 5, 'Less than 5 LPA', '"id":7,"income_from":"","income_to":5'],
  [20, '', 'More than 20 LPA', '"id":7,"income_from":20,"income_to":""'],
  ['5', '10', '5 to 10 LPA', '"id":7,"income_from":"5","income_to":"10"'],
])('an income from %p to %p is shown as %s', (income_from, income_to, shown, taken) => {
  expect(incomeText(income_from, income_to)).toBe(shown);
  // The 7 is the id of the replaced income, and the option's own id 1 isn't sent. A limit of 0 is
  // sent as an empty text.
  const edit = incomeEdit({ id: 1, income_from, income_to }, 7);
  expect(edit).toBe(`[{${taken},"open_all":"0","type":9}]`);
});

// parseInt reads '025' as 25. 'x' becomes NaN, which fails every comparison. The limits 18 and 50
// are themselves allowed.
test.each([
  ['18', '18', true],
  ['025', '030', true],
  ['17', '30', false],
  ['25', '51', false],
  ['30', '25', false],
  ['x', '25', false],
])('an age from %s to %s is valid: %s', (from, upto, valid) => {
  expect(isAgeValid(from, upto)).toBe(valid);
});

const tall = { feet_from: '5', inch_from: '4', cm_from: '163' };

// In the last case `||` passes over the empty age and height texts, so the value compared is the
// one from incomeRange.
test.each([
  [ageRange({ age_from: '25', age_upto: '30' }), '25 to 30 years'],
  [ageRange({ age_from: '25' }), 'From 25 years'],
  [ageRange({ age_upto: '30' }), 'Up to 30 years'],
  [
    heightRange({ ...tall, feet_upto: '6', inch_upto: '0', cm_upto: '183' }),
    `5' 4" (163 cm) to 6' 0" (183 cm)`,
  ],
  [heightRange(tall), `From 5' 4" (163 cm)`],
  [incomeRange({ annual_income_from: '5' }), 'More than 5 LPA'],
  [ageRange({}) || heightRange({}) || incomeRange({}), ''],
])('a saved range is shown as %p', (shown, text) => {
  expect(shown).toBe(text);
});
