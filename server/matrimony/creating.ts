import dayjs from 'dayjs';

import { isEmail } from '../accounts/rules.ts';
import type { Call, Upload } from '../frame.ts';
import { languagesWith } from '../profiles/languages.ts';
import { HOUR, now } from '../times.ts';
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

const MOST_PICTURES = 10;
const MAN = '1';
/** A son, daughter, brother and sister have the gender that the word says. */
const genderOf: Record<string, string> = { '2': '1', '3': '2', '4': '1', '5': '2' };
const UNMARRIED = '1';
const CHILDREN = ['No', 'Yes, Living together', 'Yes, Not living together'];
const NUMBERS = ['1', '2', '3', 'More than 3'];
const EMPLOYED = '1';
const OTHER_WORK = '5';

/** "1" to the last code. */
const isCode = (text: string, last: number) => /^[1-9]$/.test(text) && Number(text) <= last;
const isName = (text: string, least = 3) => text.trim().length >= least && text.length <= 50;

/** Whether somebody is so many years old, wherever the day has begun. */
const isOfAge = (dob: string, years: number) =>
  /^\d{4}-\d\d-\d\d$/.test(dob) &&
  dayjs(dob).format('YYYY-MM-DD') === dob &&
  dayjs(now() + 14 * HOUR)
    .subtract(years, 'year')
    .diff(dob) >= 0;

function picturesFault(files: Upload[]) {
  if (files.length === 0) return 'Please add at least one photo.';
  if (files.length > MOST_PICTURES) return `Please choose at most ${MOST_PICTURES} photos.`;
  if (!files.every(({ type }) => type.startsWith('image/'))) return 'Please choose photos only.';
  const names = new Set(files.map(({ name }) => name));
  return names.size < files.length && 'Two of the photos have the same name.';
}

function personFault(form: Answers) {
  const years = form.gender === MAN ? 21 : 18;
  return (
    (!isName(form.first_name) && 'Please enter a valid first name.') ||
    (!isName(form.last_name) && 'Please enter a valid last name.') ||
    (!isOfAge(form.dob, years) && `This profile is for people of ${years} and older.`) ||
    (!/^\d{6,15}$/.test(form.phone) && 'Please enter a valid mobile number.') ||
    (!isEmail(form.email) && 'Please enter a valid email address.')
  );
}

function placeFault({ country_id, state_id, city_id }: Answers) {
  const city = withId(cities, city_id);
  return (
    (!withId(countries, country_id) && 'Please choose a country.') ||
    (!city && 'Please choose a city.') ||
    (city && !isIn(city, state_id, country_id) && `${city.name} doesn’t lie in this state.`)
  );
}

function lifeFault(form: Answers) {
  const { marital_status, children_status, no_of_children } = form;
  const hasChildren = children_status !== '' && children_status !== CHILDREN[0];
  const isChild =
    marital_status === UNMARRIED ? !children_status : CHILDREN.includes(children_status);
  const isNumber = hasChildren ? NUMBERS.includes(no_of_children) : !no_of_children;
  return (
    (!withId(religions, form.religion_id) && 'Please choose a religion.') ||
    (!withId(communities, form.community_id) && 'Please choose a community.') ||
    (!withId(languagesWith(), form.language_id) && 'Please choose a mother tongue.') ||
    (!isCode(marital_status, 5) && 'Please choose a marital status.') ||
    (!(isChild && isNumber) && 'Please say whether there are children.') ||
    (!isCode(form.diet, 3) && 'Please choose a diet.') ||
    (!withId(heights, form.height_id) && 'Please choose a height.')
  );
}

function workFault(form: Answers) {
  const isIncome = incomes.some(
    ({ income_from, income_to }) =>
      String(income_from) === form.annual_income_from &&
      String(income_to) === form.annual_income_to,
  );
  return (
    (!withId(qualifications, form.h_qualification) && 'Please choose a qualification.') ||
    (form.h_college1.trim().length < 2 && 'Please enter a college or school.') ||
    (!isCode(form.work_status, 2) && 'Please choose an occupation.') ||
    (form.work_status === EMPLOYED &&
      ((!isCode(form.work_with, 5) && 'Please choose whom you work with.') ||
        (form.work_with === OTHER_WORK &&
          form.other_work_with_desc.trim().length < 2 &&
          'Please say whom you work with.') ||
        (form.occupation.trim().length < 2 && 'Please enter your work.') ||
        (form.current_compony.trim().length < 2 && 'Please enter where you work.') ||
        (!isIncome && 'Please choose an income.')))
  );
}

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

/** What a form tells of somebody, or what is wrong with it. */
export function profileIn({
  fields,
  files,
}: Call): { answers: Answers; pictures: string[] } | string {
  const names = Object.keys(blank) as (keyof Answers)[];
  const answers = { ...blank };
  for (const name of names) answers[name] = fields[name] ?? '';
  const photos = files.filter(({ field }) => field === 'image[]');
  const { profile_for = '' } = fields;
  const { gender, my_self_desc } = answers;
  const fault =
    (!isCode(profile_for, 6) && 'Please say whom the profile is for.') ||
    (!(isCode(gender, 2) && gender === (genderOf[profile_for] ?? gender)) &&
      'Please choose the right gender.') ||
    picturesFault(photos) ||
    personFault(answers) ||
    placeFault(answers) ||
    lifeFault(answers) ||
    workFault(answers) ||
    (!my_self_desc.trim() && 'Please enter a description.') ||
    (my_self_desc.length > 4000 && 'The description is too long.');
  return fault || { answers, pictures: photos.map(({ path }) => path) };
}

const GIVEN = '1';
const SKIPPED = '2';

/** What a form tells of a family: nothing where the member has skipped it. */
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
  const isCount = (text: string) => /^\d{0,2}$/.test(text);
  const fault =
    (fields.is_available_family_details !== GIVEN && 'Please check what you have entered.') ||
    (mother_name.trim().length < 2 && 'Please enter the mother’s name.') ||
    (father_name.trim().length < 2 && 'Please enter the father’s name.') ||
    (!(isCount(total_sisters) && isCount(total_brothers)) &&
      'Please enter the sisters and brothers as numbers.') ||
    (!['', 'High', 'Middle', 'Aspiring'].includes(financial_status) &&
      'Please choose a financial status.') ||
    (native_place.length > 200 && 'The native place is too long.');
  return (
    fault || {
      ...{ father_name, mother_name, total_brothers, total_sisters },
      ...{ financial_status, native_place },
    }
  );
}

/** The hobbies that a form names, or what is wrong with it. */
export function hobbiesIn({ interest = '', is_available_hobby_details }: Call['fields']) {
  if (is_available_hobby_details === SKIPPED) return [];
  const ids = [...interest.matchAll(/"interest_id":"?(\d+)/g)].map(([, id]) => Number(id));
  const areKnown = ids.length > 0 && ids.every((id) => withId(allHobbies, id));
  return areKnown ? ids : 'Please choose from the list of hobbies.';
}
