import { getAge } from '@/components/text/CommonHelpers';
import type { MatchEntry, MatrimonyProfile } from '@/core/records/matrimony';

export const fullName = ({ first_name, last_name }: Pick<MatchEntry, 'first_name' | 'last_name'>) =>
  `${first_name} ${last_name}`.trim();

export const heightOf = ({ feet, inch }: Pick<MatchEntry, 'feet' | 'inch'>) => `${feet}’${inch}”`;

export const placeOf = ({
  city_name,
  state_name,
  country_name,
}: Pick<MatchEntry, 'city_name' | 'state_name' | 'country_name'>) =>
  [city_name, state_name, country_name].filter(Boolean).join(', ');

/** Who somebody is, in the two lines on their pictures. */
export const inShort = (profile: MatrimonyProfile) => {
  const { dob, feet, inch, religion_name } = profile;
  return `${getAge(dob) ?? ''} yrs, ${feet}' ${inch}'', ${religion_name} \n${placeOf(profile)}.`;
};

type Income = Pick<MatrimonyProfile, 'annual_income_from' | 'annual_income_to'>;

/** In lakhs a year. The lowest has no lower end, the highest no upper one. */
export function incomeOf({ annual_income_from: from, annual_income_to: to }: Income): string {
  if (!Number(from)) return Number(to) ? `Earns INR Less than ${to} LPA` : '-';
  return Number(to) ? `Earns INR ${from} to ${to} LPA` : `Earns INR More than ${from} LPA`;
}
