import type { BasicPreference, HeightOption, IncomePreference } from '@/core/records/matrimony';

import { incomeText } from '../texts';

const YOUNGEST = 18;
const OLDEST = 50;

/** Takes the ages as they were typed, and ignores anything after the digits. */
export function isAgeValid(from: string, upto: string): boolean {
  const [lower, upper] = [from, upto].map((age) => parseInt(age, 10));
  return lower >= YOUNGEST && lower <= upper && upper <= OLDEST;
}

export const validateHeightRange = (from: HeightOption, upto: HeightOption) =>
  parseInt(from.cm, 10) < parseInt(upto.cm, 10);

// The texts for the page with all preferences. They are empty if nothing is saved.

/** The saved range may lack one of its ends. */
function rangeText(from: string | undefined, upto: string | undefined, unit = '') {
  if (from && upto) return `${from} to ${upto}${unit}`;
  if (from) return `From ${from}${unit}`;
  return upto && `Up to ${upto}${unit}`;
}

export const ageRange = ({ age_from, age_upto }: BasicPreference) =>
  rangeText(age_from, age_upto, ' years');

const heightText = (feet = '', inch = '', cm = '') => cm && `${feet}' ${inch}" (${cm} cm)`;

export const heightRange = (basic: BasicPreference) =>
  rangeText(
    heightText(basic.feet_from, basic.inch_from, basic.cm_from),
    heightText(basic.feet_upto, basic.inch_upto, basic.cm_upto),
  );

export const incomeRange = (income: IncomePreference) =>
  income.open_all === '1'
    ? 'Open to all'
    : incomeText(income.annual_income_from, income.annual_income_upto);
