import dayjs from 'dayjs';

import type { Form } from '@/shared/forms/fields';

const MAN = '1';
const ageFor = ({ gender }: Form) => (gender === MAN ? 21 : 18);

/** The last birthday of those who are old enough to marry. */
export const latestBirthday = (form: Form) => dayjs().subtract(ageFor(form), 'year').toDate();

/** The gender may have changed since the day was chosen. */
export function birthdayFault(form: Form): string | undefined {
  if (!form.dob) return 'Please select Birth date.';
  const isOfAge = form.dob <= dayjs(latestBirthday(form)).format('YYYY-MM-DD');
  return isOfAge ? undefined : `This profile is for people of ${ageFor(form)} years or more.`;
}
