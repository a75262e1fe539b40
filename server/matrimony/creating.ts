/*
 * Turns the three forms behind a matrimony profile into typed values: the main answers with
 * photos, the family details and the hobbies. Each reader returns either its value or a text for
 * the member, so callers must test for a string before they use the result. The main form goes
 * through a chain of checks that return null when all is well, and the first text ends the chain.
 * Nothing is stored here; that is left to the callers.
 */
import dayjs from 'dayjs';

import { isEmail } from '../accounts/rules.ts';
import { entriesIn } from '../entries.ts';
import type { Call, Upload } from '../frame.ts';
import { languagesWith } from '../profiles/languages.ts';
import { HOUR, now } from '../times.ts';
import { isPicture } from '../uploads.ts';
import {
  allHobbies,
  communities,
  heights,
  incomes,
  qualifications,
  religions,
  withId,
} from './options.ts';
import { cities, countries, isIn } from './places.ts';
import type { Answers, Family } from './profiles.ts';

const MAN = '1';
/** The gender by the code of the person for whom the profile is: a son, daughter, brother or sister. */
const genderOf: Record<string, string> = { '2': '1', '3': '2', '4': '1', '5': '2' };
const UNMARRIED = '1';
const NO_CHILDREN = 'No';
const WHERE_CHILDREN_LIVE = ['Yes, Living together', 'Yes, Not living together'];
const NUMBERS = ['1', '2', '3', 'More than 3'];
const EMPLOYED = '1';
const OTHER_WORK = '5';
const LONGEST_DESCRIPTION = 4000;

/** Whether the text is a code from "1" to `last`. */
const isCode = (text: string, last: number) => /^[1-9]$/.test(text) && Number(text) <= last;
/**
 * The lower limit ignores spaces at the ends, the upper one counts them: " Al " fails with two
 * letters left.
 */
const isName = (text: string) => text.trim().length >= 3 && text.length <= 50;

/** Whether somebody has reached an age, in the time zone where each day begins first. */
const isOfAge = (dob: string, years: number) =>
  /^\d{4}-\d\d-\d\d$/.test(dob) &&
  dayjs(dob).format('YYYY-MM-DD') === dob &&
  dayjs(now() + 14 * HOUR)
    .subtract(years, 'year')
    .diff(dob) >= 0;

/** Whether a text has at least two letters. */
const isTold = (text: string) => text.trim().length > 1;

function picturesFault(files: Upload[]) {
  if (files.length === 0) return 'Please add at least one photo.';
  if (!files.every(isPicture)) return 'Please choose photos only.';
  // A set keeps each name once: photos named a, a and b give 2 names for 3 files, which is
  // refused.
  const names = new Set(files.map(({ name }) => name));
  return names.size < files.length ? 'Two of the photos have the same name.' : null;
}

function personFault({ gender, first_name, last_name, dob, phone, email }: Answers) {
  // purposeFault has run before and lets only "1" or "2" through, so a missing gender can't end up
  // with the lower age here.
  const years = gender === MAN ? 21 : 18;
  if (!isName(first_name)) return 'Please enter a valid first name.';
  if (!isName(last_name)) return 'Please enter a valid last name.';
  if (!isOfAge(dob, years)) return `This profile is for people aged ${years} and over.`;
  if (!/^\d{6,15}$/.test(phone)) return 'Please enter a valid mobile number.';
  return isEmail(email) ? null : 'Please enter a valid email address.';
}

function placeFault({ country_id, state_id, city_id }: Answers) {
  // Looked up early because the last check and its message need the city, yet a missing country is
  // still reported first. The state has no message of its own and is only handed to isIn.
  const city = withId(cities, city_id);
  if (!withId(countries, country_id)) return 'Please choose a country.';
  if (!city) return 'Please choose a city.';
  return isIn(city, state_id, country_id) ? null : `${city.name} doesn’t lie in this state.`;
}

/** Checks the answers about children. Unmarried people aren't asked about them. */
function areChildrenTold({ marital_status, children_status, no_of_children }: Answers) {
  // Leftover answers are refused, not dropped: "1" with "No" for children fails, since both fields
  // must be empty.
  if (marital_status === UNMARRIED) return !children_status && !no_of_children;
  if (children_status === NO_CHILDREN) return !no_of_children;
  return WHERE_CHILDREN_LIVE.includes(children_status) && NUMBERS.includes(no_of_children);
}

function lifeFault(form: Answers) {
  if (!withId(religions, form.religion_id)) return 'Please choose a religion.';
  if (!withId(communities, form.community_id)) return 'Please choose a community.';
  if (!withId(languagesWith(), form.language_id)) return 'Please choose a mother tongue.';
  if (!isCode(form.marital_status, 5)) return 'Please choose a marital status.';
  if (!areChildrenTold(form)) return 'Please say whether there are children.';
  if (!isCode(form.diet, 3)) return 'Please choose a diet.';
  return withId(heights, form.height_id) ? null : 'Please choose a height.';
}

function workFault(form: Answers) {
  if (!withId(qualifications, form.h_qualification)) return 'Please choose a qualification.';
  if (!isTold(form.h_college1)) return 'Please enter a college or school.';
  if (!isCode(form.work_status, 2)) return 'Please choose an occupation.';
  // With "2" the remaining work fields go unchecked, but profileIn still returns them as they were
  // sent.
  if (form.work_status !== EMPLOYED) return null;

  // The description matters only for the code "5": "5" with an empty text fails, "3" with an empty
  // text passes. The result is used after the code itself is checked, so an unknown code gets its
  // own message.
  const hasEmployer = form.work_with !== OTHER_WORK || isTold(form.other_work_with_desc);
  if (!isCode(form.work_with, 5)) return 'Please choose whom you work with.';
  if (!hasEmployer) return 'Please say whom you work with.';
  if (!isTold(form.occupation)) return 'Please enter your work.';
  if (!isTold(form.current_compony)) return 'Please enter where you work.';
  // Both limits must come from the same row, so the lower limit of one income with the upper limit
  // of another is refused.
  const isIncome = incomes.some(
    ({ income_from, income_to }) =>
      String(income_from) === form.annual_income_from &&
      String(income_to) === form.annual_income_to,
  );
  return isIncome ? null : 'Please choose an income.';
}

/**
 * Its keys decide which fields profileIn copies into the answers; a field without a key here is
 * left out, whatever the form sends.
 */
const blank: Answers = {
  first_name: '',
  last_name: '',
  gender: '',
  dob: '',
  phone: '',
  email: '',
  religion_id: '',
  community_id: '',
  country_id: '',
  language_id: '',
  state_id: '',
  city_id: '',
  marital_status: '',
  diet: '',
  height_id: '',
  children_status: '',
  no_of_children: '',
  h_qualification: '',
  h_college1: '',
  work_status: '',
  work_with: '',
  other_work_with_desc: '',
  occupation: '',
  current_compony: '',
  annual_income_from: '',
  annual_income_to: '',
  my_self_desc: '',
};

/** Checks for whom the profile is. The gender must match it: a son, for example, is a man. */
function purposeFault(profileFor: string, { gender }: Answers) {
  if (!isCode(profileFor, 6)) return 'Please say whom the profile is for.';
  // "3" demands "2". The codes "1" and "6" have no entry in the table, so the gender is compared
  // with itself and either one passes.
  const isRight = isCode(gender, 2) && gender === (genderOf[profileFor] ?? gender);
  return isRight ? null : 'Please choose the right gender.';
}

function descriptionFault({ my_self_desc: text }: Answers) {
  if (!text.trim()) return 'Please enter a description.';
  return text.length > LONGEST_DESCRIPTION ? 'The description is too long.' : null;
}

/** Reads a profile from a form. Returns a text if something is wrong. */
export function profileIn({
  fields,
  files,
}: Call): { answers: Answers; pictures: string[] } | string {
  const names = Object.keys(blank) as (keyof Answers)[];
  const answers = { ...blank };
  // A missing field becomes an empty text, so the checks can call string methods without a test
  // for undefined.
  for (const name of names) answers[name] = fields[name] ?? '';
  const photos = files.filter(({ field }) => field === 'image[]');
  // `??` moves on only after null, so the order here decides which fault the member sees first,
  // and personFault may rely on the gender that purposeFault has checked.
  const fault =
    purposeFault(fields.profile_for ?? '', answers) ??
    picturesFault(photos) ??
    personFault(answers) ??
    placeFault(answers) ??
    lifeFault(answers) ??
    workFault(answers) ??
    descriptionFault(answers);
  return fault ?? { answers, pictures: photos.map(({ path }) => path) };
}

const GIVEN = '1';
const SKIPPED = '2';

/**
 * Reads the family details from a form. Returns undefined if the member has skipped them, and a text if
 * something is wrong.
 */
export function familyIn(fields: Call['fields']): Family | undefined | string {
  if (fields.is_available_family_details === SKIPPED) return undefined;
  const {
    mother_name = '',
    father_name = '',
    total_sisters = '',
    total_brothers = '',
    financial_status = '',
    birth_place: native_place = '',
  } = fields;
  // Empty passes as not stated, and so do up to two digits: "0" and "12" fit, "100" and "-1" do
  // not.
  const areCounts = [total_sisters, total_brothers].every((text) => /^\d{0,2}$/.test(text));
  if (fields.is_available_family_details !== GIVEN) return 'Please check what you have entered.';
  if (!isTold(mother_name)) return 'Please enter the mother’s name.';
  if (!isTold(father_name)) return 'Please enter the father’s name.';
  if (!areCounts) return 'Please enter the sisters and brothers as numbers.';
  if (!['', 'High', 'Middle', 'Aspiring'].includes(financial_status)) {
    return 'Please choose a financial status.';
  }
  if (native_place.length > 200) return 'The native place is too long.';
  return {
    father_name,
    mother_name,
    total_brothers,
    total_sisters,
    financial_status,
    native_place,
  };
}

/** Reads the hobbies from a form. Returns a text if something is wrong. */
export function hobbiesIn({ interest, is_available_hobby_details }: Call['fields']) {
  if (is_available_hobby_details === SKIPPED) return [];
  const ids = entriesIn(interest).map(({ interest_id }) => Number(interest_id));
  // `every` is true for an empty list, so the length test is what refuses a form with no hobbies.
  const areKnown = ids.length > 0 && ids.every((id) => withId(allHobbies, id));
  return areKnown ? ids : 'Please choose from the list of hobbies.';
}
