import dayjs from 'dayjs';

import type { Form } from '@/shared/forms/fields';

const MAN = '1';
const ageFor = ({ gender }: Form) => (gender === MAN ? 21 : 18);

/** The latest date of birth at which somebody is old enough to marry. */
export const latestBirthday = (form: Form) => dayjs().subtract(ageFor(form), 'year').toDate();

/** Checks the age again, as the gender may have been changed after the day was chosen. */
export function birthdayFault(form: Form): string | undefined {
  if (!form.dob) return 'Please select Birth date.';
  const isOfAge = form.dob <= dayjs(latestBirthday(form)).format('YYYY-MM-DD');
  return isOfAge ? undefined : `This profile is for people of ${ageFor(form)} years or more.`;
}
