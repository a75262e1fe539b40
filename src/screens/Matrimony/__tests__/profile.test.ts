/*
 * Checks what a matrimony profile shows to others, using one sample record that goes through the
 * same `matrimonyProfile.read` as real data. The row builders are run together and flattened into
 * one object from title to text, so a test can ask for a fact without knowing its section. The
 * last two tests cover the text on the pictures and the meaning of a connection's state.
 */
import { matrimonyProfile, type MatrimonyProfile } from '@/core/records/matrimony';

import { connectionOf } from '../matches';
import { basicRows, careerRows, contactRows, familyRows, type ProfileRow } from '../profileRows';
import { inShort } from '../texts';

const ruth = matrimonyProfile.read({
  user_id: 3,
  dob: '1994-05-06',
  feet: 5,
  inch: 4,
  religion_name: 'Reformed',
  city_name: 'Larkmere',
  country_name: 'Ghana',
  marital_status: 4,
  children_status: 'Yes, Living together',
  no_of_children: 2,
  diet: '2',
  phone: '9000000002',
  email: 'ruth@vellora.test',
  occupation: 'Nurse',
  current_compony: 'Hill Hospital',
  h_college1: 'Hill College',
  annual_income_from: 5,
  annual_income_to: 10,
  family_details: { father_name: 'Paul', total_sisters: 2 },
})!;

/**
 * Reads the changed record again, so that a raw value such as the number 2 for `work_status` is
 * converted as it would be in a reply.
 */
const as = (change: object) => matrimonyProfile.read({ ...ruth, ...change })!;
/**
 * A row that is left out has no key here, so looking it up gives undefined. The table below uses
 * that to expect missing rows.
 */
const told = (rows: ProfileRow[]) => Object.fromEntries(rows.map(({ title, des }) => [title, des]));
const all = (profile: MatrimonyProfile, isCovered = false) =>
  told(
    [contactRows, basicRows, careerRows, familyRows].flatMap((rows) => rows(profile, isCovered)),
  );

test('private details are masked for members who are not connected', () => {
  expect(all(ruth)).toMatchObject({
    'Contact number': '9000000002',
    'Email ID': 'ruth@vellora.test',
    'Birth date': 'Born on 06/05/1994',
    'Company Name': 'Hill Hospital',
    'College Name': 'Hill College',
    "Father's Name": 'Paul',
    "Mother's Name": '-',
  });
  // Covering works in different ways: a phone number keeps at most four leading digits before six
  // asterisks, company and college become asterisks, and the father's name loses its row. The
  // number of sisters stays readable.
  const covered = all(ruth, true);
  expect(covered).toMatchObject({
    'Contact number': expect.stringMatching(/^[1-9]\d{0,3}\*{6}$/),
    'Birth date': 'Born on **/**/***',
    'Company Name': '*****',
    'College Name': '*****',
    'Total Sisters': '2',
  });
  expect(covered).not.toHaveProperty("Father's Name");
  // Searches the whole result, so a private value that slips into some other row is found too.
  expect(JSON.stringify(covered)).not.toMatch(/9000000002|ruth@|1994|Hill|Paul/);
});

test.each([
  [{ marital_status: '1' }, { 'Have Children': undefined, 'No. of Children': undefined }],
  [{ children_status: 'No' }, { 'Have Children': 'No', 'No. of Children': undefined }],
  [{}, { 'Have Children': 'Yes, Living together', 'No. of Children': '2' }],
  [{ work_status: 2 }, { 'Work Status': 'Unemployed', Profession: undefined }],
  [{ annual_income_from: '0' }, { 'Annual Income': 'Earns INR Less than 10 LPA' }],
  [{ annual_income_to: '' }, { 'Annual Income': 'Earns INR More than 5 LPA' }],
  [{}, { 'Annual Income': 'Earns INR 5 to 10 LPA', 'Lives In': 'Lives In Larkmere, Ghana' }],
  [{ family_details: {} }, { 'Native Place': undefined }],
])('a profile with %j shows %j', (change, rows) => {
  const shown = all(as(change));
  for (const [title, des] of Object.entries(rows))
    expect([title, shown[title]]).toEqual([title, des]);
});

// The clock is fixed one day before the 30th birthday, so the age has to be 29. Subtracting only
// the years would give 30.
test('the text on the pictures contains age, height, religion and place', () => {
  jest.useFakeTimers({ now: new Date('2024-05-05T12:00:00') });
  expect(inShort(ruth)).toBe("29 yrs, 5' 4'', Reformed \nLarkmere, Ghana.");
});

// The member's own id is 2. State 0 set by 2 is therefore their own request, while the same state
// set by 3 is a request they can answer.
test.each([
  ['5', 0, 'none'],
  ['0', 2, 'asked'],
  ['0', 3, 'asksYou'],
  ['1', 2, 'connected'],
  ['4', 2, undefined],
])(
  'the state %s, set by member %s, means %s, but only to approved members',
  (connected, action_id, expected) => {
    // The id is a text here but `action_id` is a number, so the comparison has to work across both
    // types.
    const own = { user_id: '2', is_approved: '1' };
    expect(connectionOf({ connected, action_id }, own)).toBe(expected);
    expect(connectionOf({ connected, action_id }, { ...own, is_approved: '0' })).toBeUndefined();
  },
);
