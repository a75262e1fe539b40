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

export const ageRange = ({ age_from, age_upto }: BasicPreference) =>
  age_from && `${age_from} to ${age_upto} years`;

export function heightRange(basic: BasicPreference) {
  const { feet_from, inch_from, cm_from, feet_upto, inch_upto, cm_upto } = basic;
  return (
    cm_from &&
    `${feet_from}' ${inch_from}" (${cm_from} cm) to ${feet_upto}' ${inch_upto}" (${cm_upto} cm)`
  );
}

export const incomeRange = (income: IncomePreference) =>
  income.open_all === '1'
    ? 'Open to all'
    : incomeText(income.annual_income_from, income.annual_income_upto);
