/*
 * Checks what the sheets complain about and send, and which rows a profile turns into, without
 * drawing any component. The two tables lay a form over the values of `newEntry`, then pass it to
 * `inOrder` for its faults or to `sentBy` for the fields that go to the server. The later tests
 * read raw records with `userProfileData`, where flags are numbers, strings, blank or absent, and
 * look up the rows of `aboutSections` by their titles.
 */
import { userProfileData } from '@/core/records/people';
import type { Form } from '@/shared/forms/fields';

import { type AboutRow, aboutSections } from '../sections';
import { inOrder, newEntry, sentBy, type SheetName } from '../sheets';

/**
 * A field without a check, or whose check finds nothing, adds nothing to the list. What remains
 * keeps the order of `inOrder`, so the first item is the first message, or undefined for a form
 * without faults.
 */
const firstFault = (name: SheetName, form: Form) =>
  inOrder(name, form).flatMap(({ fault }) => fault?.(form) ?? [])[0];

const job = { office: 'Lantern Studio', desination: 'Singer', start_date: '2001-02-03' };
const study = { degree: 'Law', college: 'University of Tarnwick', start_date: '2015-10-01' };
/**
 * Kept apart from `job` and `study` so that a case can leave the place out, as the school that is
 * asked for its country does.
 */
const there = { country: 'Ghana', city: 'Accra' };

// An undefined fault means that no check complains. Blanks alone pass as an office, while a last
// day equal to the first is refused.
test.each<[name: string, sheet: SheetName, form: Form, fault: string | undefined]>([
  ['an empty office', 'work', {}, 'Please enter your office name'],
  ['no first day', 'work', { ...job, start_date: '' }, 'Please enter work start date'],
  [
    'a past work without a last day',
    'work',
    { ...job, present: '0' },
    'Please enter work end date',
  ],
  [
    'a work that ended as it began',
    'work',
    { ...job, present: '0', end_date: job.start_date },
    'Work end date should be after start date',
  ],
  ['neither country nor city', 'school', study, 'Please enter your School country'],
  ['a finished study without end', 'college', study, 'Please enter College end date'],
  ['a study that goes on', 'college', { ...study, ...there, graduated: '0' }, undefined],
  ['an office of blanks', 'work', { ...job, ...there, office: ' ' }, undefined],
  ['neither faith nor bio', 'about', {}, 'Please enter either Faith or Bio'],
  ['only a bio', 'about', { bio: 'Sings' }, undefined],
  ['no birthday', 'basic', { gender: '1' }, 'Please select your date of birth'],
  ['an address without an ending', 'email', { email: 'a@b' }, 'Please enter a valid email.'],
])('%s', (_name, sheet, form, fault) => {
  // The case's form is spread last, so its values, such as `present: '0'`, win over those of a new
  // entry.
  expect(firstFault(sheet, { ...newEntry(sheet), ...form })).toBe(fault);
});

// The forms hold more than is sent: the present work drops its `end_date`, and both studies send
// '2015-10-01' only as the year '2015'.
test.each<[name: string, sheet: SheetName, form: Form, id: number | undefined, sent: object]>([
  [
    'a present work without a last day',
    'work',
    { ...job, ...there, end_date: '2005-01-01' },
    undefined,
    {
      meta_type: '4',
      office: job.office,
      desination: 'Singer',
      present: '1',
      start_date: '2001-02-03',
      ...there,
    },
  ],
  [
    'an unfinished study with the year of its first day alone',
    'college',
    { ...study, ...there, graduated: '0', end_date: '2019-06-30' },
    undefined,
    {
      school_college: '2',
      meta_type: '1',
      degree: 'Law',
      college: study.college,
      graduated: '0',
      year: '2015',
      ...there,
    },
  ],
  [
    'a changed school with its id at the end',
    'school',
    { ...study, ...there },
    7,
    {
      school_college: '1',
      meta_type: '1',
      degree: 'Law',
      college: study.college,
      year: '2015',
      ...there,
      id: 7,
    },
  ],
  [
    'texts about the member without blanks around them',
    'about',
    { faith: ' ', bio: ' Sings ' },
    undefined,
    { faith: '', bio: 'Sings' },
  ],
])('the server gets %s', (_name, sheet, form, id, sent) => {
  // Comparing lists of pairs makes the order of the fields count too, which comparing objects
  // would not. Undefined values are dropped first, so an `id` that isn't set makes no difference.
  const fields = Object.entries(sentBy(sheet, { ...newEntry(sheet), ...form }, id));
  expect(fields.filter(([, value]) => value !== undefined)).toEqual(Object.entries(sent));
});

const work = {
  id: 1,
  degree_designation: 'Baker',
  collage_office: 'Five Loaves',
  start_date: '2001-09-01',
  city: 'Accra',
  country: 'Ghana',
};
/**
 * The title of a study holds no years, so a second one in the same profile needs another office or
 * city to get its own key in `rowsOf`.
 */
const education = {
  id: 3,
  degree_designation: 'Law',
  collage_office: 'Tarnwick',
  city: 'Tarnwick',
  start_date: '2015-10-01',
};

/**
 * Rows are keyed by title across all sections, so of two rows with the same title only the later
 * one would be left.
 */
const rowsOf = (record: object, isOwn: boolean) => {
  const profile = { id: 1, dob: '1968-01-05', gender: '2', relationship: 3, looking_for: 0 };
  const sections = aboutSections(userProfileData.read({ profile, ...record })!, isOwn);
  return Object.fromEntries(
    sections.flatMap(({ rows }) => rows).map((row) => [row.title, row] as [string, AboutRow]),
  );
};

test('members see who else can see each part of their profile', () => {
  const rows = rowsOf(
    {
      profile_emits: {
        work: [
          { ...work, now: '1', work_visible: '3' },
          { ...work, id: 2, now: 0, end_date: '2008-08-31', work_visible: 0 },
        ],
        education: [
          { ...education, school_college: '2', graduated: '1', year: '2019-06-30' },
          { ...education, id: 4, collage_office: 'Accra', year: 2012 },
        ],
        language: [
          { language: 'English', language_visible: 0 },
          { language: 'Hindi', language_visible: 3 },
        ],
      },
      birthday_visible: '5',
      relationship_visible: '',
    },
    true,
  );
  // The flag '3' arrives as a string and has to come out as the number 3, with the id of the entry
  // to which it belongs.
  expect(rows['Baker at Five Loaves \n2001 - Present'].audience).toMatchObject({
    id: 1,
    code: 3,
    text: 'Public',
  });
  // A flag of 0 is a setting that nobody has chosen yet, so the text invites a choice.
  expect(rows['Baker at Five Loaves \n2001 - 2008'].audience?.text).toBe('Add privacy');
  // This study has no `education_visible` at all. That gives no audience, unlike a flag of 0.
  expect(rows['Studied Law at Tarnwick\nTarnwick']).toMatchObject({
    text: '2015 - 2019',
    audience: undefined,
  });
  // Without `graduated: 1` the text uses `year` alone, here the number 2012, and ignores the start
  // in 2015.
  expect(rows['Studied Law at Accra\nTarnwick'].text).toBe('Since 2012');
  // The first language decides for the whole row: its 0 counts, and the 3 of Hindi is ignored.
  expect(rows.Languages).toMatchObject({
    text: 'English,Hindi',
    audience: { text: 'Add Privacy' },
  });
  expect(rows['Date of Birth']).toMatchObject({ text: '05-01-1968', audience: { text: 'None' } });
  expect(rows['Relationship Status'].audience).toBeUndefined();
  expect(rows['Looking For'].text).toBe('What are you looking here?');
});

test('others see only what they may see, even if the server has sent more', () => {
  // Hindi stays at 1 to prove that a later language can't make the row visible when the first one
  // hides it.
  const emits = (flag: unknown) => ({
    work: [{ ...work, work_visible: flag }],
    language: [
      { language: 'English', language_visible: flag },
      { language: 'Hindi', language_visible: 1 },
    ],
  });
  const seen = (flag: unknown) =>
    Object.keys(
      rowsOf(
        { profile_emits: emits(flag), birthday_visible: flag, relationship_visible: flag },
        false,
      ),
    );
  const always = ['Faith', 'Bio', 'From', 'Joined on', 'Gender', 'Looking For'];
  const flagged = ['Date of Birth', 'Languages', 'Relationship Status'];
  // Nothing follows the dash because this job has neither `now` nor an `end_date`.
  const entry = 'Baker at Five Loaves \n2001 - ';
  expect(seen('1').sort()).toEqual([...always, ...flagged, entry].sort());
  // A missing flag hides the job, which needs exactly 1, but not the three flagged rows, which are
  // hidden only by 0, 4 or 5.
  expect(seen(undefined).sort()).toEqual([...always, ...flagged].sort());
  // A blank counts as 0 here, since `Number('')` is 0.
  for (const hidden of [0, '0', '', 4, '5'])
    expect(seen(hidden).sort()).toEqual([...always].sort());
});
