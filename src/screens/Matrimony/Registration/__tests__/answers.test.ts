/*
 * Checks what the registration sends and which birthdays it accepts. The first tests pin down the
 * order of the profile fields and the blanking of answers that no longer apply. The others depend
 * on the current time and therefore run with a fixed clock.
 */
import type { FilePart } from '@/platform/files/files';

import { profileForm } from '../answers';
import { birthdayFault } from '../birthday';
import { withNames } from '../photoNames';

/**
 * Holds only the answers about work, for somebody employed by another kind of employer. Each case
 * changes one of them.
 */
const work = {
  work_status: '1',
  work_with: '5',
  other_work_with_desc: 'A mission',
  occupation: 'Teacher',
  current_compony: 'Village school',
  annual_income: '2',
  annual_income_from: '1',
  annual_income_to: '3',
};

test.each([
  ['another employer', {}, ['5', 'A mission', 'Teacher', 'Village school', '1', '3']],
  ['a known employer', { work_with: '2' }, ['2', '', 'Teacher', 'Village school', '1', '3']],
  ['no work any more', { work_status: '2' }, ['0', '', '', '', '', '']],
])('answers that no longer apply are sent as empty: %s', (_case, change, sent) => {
  const form = profileForm({ form: { ...work, ...change }, photos: [] });
  // Cuts out the six fields from `work_with` to `annual_income_to`; the -1 drops `my_self_desc`,
  // which comes last.
  const names = Object.keys(form);
  expect(Object.values(form).slice(names.indexOf('work_with'), -1)).toEqual(sent);
});

test('the photos are sent between the gender and the name', () => {
  expect(Object.keys(profileForm({ form: work, photos: [] })).slice(1, 4)).toEqual([
    'gender',
    'image[]',
    'first_name',
  ]);
});

describe('at a given time', () => {
  // Months count from 0, so this is 28 February 2030, local time. Half an hour before midnight,
  // the UTC date can already be 1 March, which would show if the age were counted in UTC.
  beforeEach(() => jest.useFakeTimers({ now: new Date(2030, 1, 28, 23, 30) }));
  afterEach(() => jest.useRealTimers());

  test('photos get different names, even if they are added in the same millisecond', () => {
    const photo = (uri: string): FilePart => ({ uri, type: 'image/png', name: 'photo.png' });
    const first = withNames([photo('a'), photo('b'), photo('c')], [], 7);
    // One photo is removed, and two more are added in the same millisecond.
    const kept = first.slice(1);
    // The kept photos hold the offsets 1 and 2, so the new ones must get 3 and 4. Counting from
    // the length of the list would give 2 again.
    const all = withNames([...kept, photo('d'), photo('e')], kept, 7);
    expect(all.map(({ uri }) => uri)).toEqual(['b', 'c', 'd', 'e']);
    const now = Date.now();
    expect(all.map(({ name }) => name)).toEqual([1, 2, 3, 4].map((later) => `${now + later}_7`));
  });

  test.each([
    ['1', '2009-02-28', true],
    ['1', '2009-03-01', false],
    ['2', '2012-02-28', true],
    // Born on 29 February, and therefore 18 years old only on 1 March.
    ['2', '2012-02-29', false],
  ])('somebody of gender %s who was born on %s is old enough: %s', (gender, dob, isOfAge) => {
    // The limits are 21 years for gender '1' and 18 for '2', so the last accepted birthdays are
    // 2009-02-28 and 2012-02-28.
    expect(birthdayFault({ gender, dob }) === undefined).toBe(isOfAge);
  });
});
