/*
 * Describes, as plain data, the sheets on which members edit single parts of their profiles, and
 * turns a filled-in form into the fields of a request. The table holds the texts, checks and
 * conditions, and the functions below look a sheet up by its name. `inOrder` picks the fields that
 * apply to the current form, and `sentBy` reads the values of just these. Whether a sheet has a
 * `path` decides two things: whether it edits an entry of a list, and whether its values are
 * trimmed. Form values are texts, and a switch that is on holds '1'.
 */
import { ApiList } from '@/core/connection/ApiList';
import type { FormFields } from '@/core/connection/request';
import type { Id } from '@/core/records/shape';
import { emailFault, latestBirthday } from '@/core/text/formRules';
import { genders, interests } from '@/core/text/profileCodes';
import { type Field, fieldsIn, type Form, needed } from '@/shared/forms/fields';

import { relationships } from '../choices';

/**
 * The field's `name` is both the key in the form and, unless `yearOnly` is set, the key in the
 * request. Renaming a field therefore changes what the server receives.
 */
interface SheetField extends Field {
  /** Only the year of the date is sent. */
  yearOnly?: boolean;
}

/**
 * A sheet either has a `path`, or is for entries and then relies on `kind` to tell the server
 * which sort of entry it is. `isEntry` looks at `path` alone.
 */
interface Sheet {
  title?: string;
  /** The text of the button. For a new entry, the text is `adds`. */
  saves: string;
  adds?: string;
  /** The path of the request. Without it, the sheet is for entries, which have two paths of their own. */
  path?: string;
  /** Sent together with the fields. */
  kind?: Form;
  fields: SheetField[];
}

/**
 * Makes a required date field. `more` is spread last, so it can add a condition, a limit or
 * `yearOnly`, and would also replace the kind if it named one.
 */
const day = (name: string, label: string, missing: string, more?: Partial<SheetField>) =>
  needed(name, label, missing, { kind: 'day', ...more });

/**
 * `on` and `off` make conditions for `when`. For the same switch exactly one of them holds,
 * because `off` accepts whatever isn't '1', including a missing value.
 */
const on = (name: string) => (form: Form) => form[name] === '1';
const off = (name: string) => (form: Form) => form[name] !== '1';

/** The end date, which has to be after the start date. */
const lastDay = (missing: string, tooEarly: string, when: Field['when']): Field => ({
  name: 'end_date',
  label: 'To',
  kind: 'day',
  after: 'start_date',
  when,
  // The dates are compared as texts, which gives the right order only while they are written with
  // the year first and with padded months and days. For example, '2021-03-01' is after
  // '2020-11-30' because the fourth characters already differ. Equal dates count as too early, so
  // an entry can't end on the day on which it starts.
  fault: ({ start_date, end_date }) => {
    if (!end_date) return missing;
    return end_date > start_date ? undefined : tooEarly;
  },
});

export type SheetName =
  'work' | 'college' | 'school' | 'place' | 'about' | 'basic' | 'relationship' | 'email';

/**
 * Work and college list `start_date` twice, with opposite conditions, so that the label and the
 * way of sending follow the switch while both share one value in the form. A new work entry has
 * its switch on and so starts with 'Since' and no end date. A new college entry also starts with
 * its switch on, and there this means that an end date is required.
 */
export const sheets: Record<SheetName, Sheet> = {
  work: {
    title: 'Work Details',
    saves: 'Save',
    adds: 'Add Work Experience',
    kind: { meta_type: '4' },
    fields: [
      needed('office', 'Office', 'Please enter your office name'),
      needed('desination', 'Designation', 'Please enter your Designation'),
      { name: 'present', label: 'Currently Work here', kind: 'switch' },
      day('start_date', 'Since', 'Please enter work start date', { when: on('present') }),
      day('start_date', 'From', 'Please enter work start date', { when: off('present') }),
      lastDay(
        'Please enter work end date',
        'Work end date should be after start date',
        off('present'),
      ),
      needed('country', 'Country', 'Please enter your working country'),
      needed('city', 'City', 'Please enter your work City'),
    ],
  },
  college: {
    title: 'College/University Details',
    saves: 'Save',
    adds: 'Add College/University',
    kind: { school_college: '2', meta_type: '1' },
    fields: [
      needed('degree', 'Degree', 'Please enter your Degree'),
      needed('college', 'College/University Name', 'Please enter your College or University Name'),
      { name: 'graduated', label: 'Graduated', kind: 'switch' },
      day('start_date', 'From', 'Please enter College start date', { when: on('graduated') }),
      day('start_date', 'Start Date', 'Please enter College start date', {
        yearOnly: true,
        when: off('graduated'),
      }),
      lastDay(
        'Please enter College end date',
        'Education end date should be after start date',
        on('graduated'),
      ),
      needed('city', 'City', 'Please enter your College City'),
      needed('country', 'Country', 'Please enter your College country'),
    ],
  },
  school: {
    title: 'High School Details',
    saves: 'Edit School',
    adds: 'Add School',
    kind: { school_college: '1', meta_type: '1' },
    fields: [
      needed('degree', 'Class', 'Please enter your Class'),
      needed('college', 'School Name', 'Please enter your School Name'),
      day('start_date', 'Start Date', 'Please select School year', { yearOnly: true }),
      needed('city', 'City', 'Please enter your School City'),
      needed('country', 'Country', 'Please enter your School country'),
    ],
  },
  place: {
    title: 'Location Details',
    saves: 'Save',
    adds: 'Add Location',
    kind: { meta_type: '2' },
    fields: [
      needed('country', 'Country', 'Please enter your Country'),
      needed('state', 'State', 'Please enter your State'),
      needed('city', 'City', 'Please enter your City'),
    ],
  },
  about: {
    saves: 'Save',
    path: ApiList.UPDATE_BASIC_PROFILE,
    fields: [
      {
        name: 'faith',
        label: 'Enter Faith',
        kind: 'lines',
        longest: 120,
        // One text is enough. The check sits on this field alone but reads both values, so an
        // empty faith passes as soon as there is a bio.
        fault: ({ faith, bio }) => (faith || bio ? undefined : 'Please enter either Faith or Bio'),
      },
      { name: 'bio', label: 'Enter Bio', kind: 'lines', longest: 120 },
    ],
  },
  basic: {
    saves: 'Save',
    path: ApiList.UPDATE_BASIC_PROFILE,
    fields: [
      {
        name: 'gender',
        label: 'Select Gender',
        kind: 'choice',
        choices: genders,
      },
      day('dob', 'Date of Birth', 'Please select your date of birth', { latest: latestBirthday }),
    ],
  },
  relationship: {
    saves: 'Save',
    path: ApiList.UPDATE_RELATION_PROFILE,
    fields: [
      {
        name: 'relationship',
        label: 'Select Relationship Status',
        kind: 'choice',
        choices: relationships,
      },
      {
        name: 'looking_for',
        label: 'What are you Looking for?',
        kind: 'choice',
        choices: { ...interests, 3: 'A Relationship' },
      },
    ],
  },
  email: {
    title: 'Email',
    saves: 'Save',
    path: ApiList.PROFILE_UPDATE_EMAIL_PHONE,
    fields: [{ name: 'email', label: 'Enter Email', fault: ({ email }) => emailFault(email) }],
  },
};

/** Whether a sheet is for an entry of a list: a job, a school or a place. */
export const isEntry = (name: SheetName) => !sheets[name].path;

/** An empty form. Its switches are on. */
export const newEntry = (name: SheetName): Form =>
  Object.fromEntries(
    sheets[name].fields.map((field) => [field.name, field.kind === 'switch' ? '1' : '']),
  );

/** The order in which fields are checked and sent: the city is last, wherever it is in the form. */
export const inOrder = (name: SheetName, form: Form) =>
  fieldsIn(sheets[name].fields, form).sort(
    (a, b) => Number(a.name === 'city') - Number(b.name === 'city'),
  );

/** The fields that a sheet sends. With an `id`, they change that entry. */
export function sentBy(name: SheetName, form: Form, id?: Id): FormFields {
  // `path` serves only as a sign here: with it, the values are trimmed. `kind` is undefined for
  // sheets that have none, and spreading undefined below adds nothing.
  const { path, kind } = sheets[name];
  // For a graduate, the college sheet gives degree, college, graduated, start_date, end_date,
  // country and then city. With the switch off, the start date '2015-06-01' becomes `year` '2015'
  // instead, and no `start_date` is sent.
  const values = inOrder(name, form).map((field) => {
    const value = form[field.name];
    if (field.yearOnly) return ['year', value.slice(0, 4)];
    // Entries are sent exactly as they were typed.
    return [field.name, path ? value.trim() : value];
  });
  // The form's values come after `kind` and would replace a constant of the same name, so no field
  // may be called `meta_type` or `school_college`. `id` is undefined for a new entry.
  return { ...kind, ...Object.fromEntries(values), id };
}
