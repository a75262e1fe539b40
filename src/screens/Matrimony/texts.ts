import { getAge } from '@/components/text/CommonHelpers';
import type { MatchEntry, MatrimonyProfile } from '@/core/records/matrimony';
import type { Id } from '@/core/records/shape';

export const fullName = ({ first_name, last_name }: Pick<MatchEntry, 'first_name' | 'last_name'>) =>
  `${first_name} ${last_name}`.trim();

export const heightOf = ({ feet, inch }: Pick<MatchEntry, 'feet' | 'inch'>) => `${feet}’${inch}”`;

export const placeOf = ({
  city_name,
  state_name,
  country_name,
}: Pick<MatchEntry, 'city_name' | 'state_name' | 'country_name'>) =>
  [city_name, state_name, country_name].filter(Boolean).join(', ');

/** The two lines of text on the pictures of a profile. */
export const inShort = (profile: MatrimonyProfile) => {
  const { dob, feet, inch, religion_name } = profile;
  return `${getAge(dob) ?? ''} yrs, ${feet}' ${inch}'', ${religion_name} \n${placeOf(profile)}.`;
};

/**
 * An income range in lakhs a year. Either end can be missing or 0, which means that it is open. The text is
 * empty if both are.
 */
export function incomeText(from: Id | undefined, upto: Id | undefined): string {
  if (!Number(from)) return Number(upto) ? `Less than ${upto} LPA` : '';
  return Number(upto) ? `${from} to ${upto} LPA` : `More than ${from} LPA`;
}

export function incomeOf({ annual_income_from, annual_income_to }: MatrimonyProfile): string {
  const isKnown = Number(annual_income_from) || Number(annual_income_to);
  return isKnown ? `Earns INR ${incomeText(annual_income_from, annual_income_to)}` : '-';
}
