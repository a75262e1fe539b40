/*
 * Builds a short list of country records from compact rows, for the country and dialling code
 * pickers of the forms.
 */
import type { CountryRow } from '@/core/records/countries';

/**
 * `as const` keeps each row a tuple, so its parts have their own types when taken apart below;
 * otherwise each part would be typed as string or number.
 */
const rows = [
  ['AU', 'Australia', '61', 9],
  ['BR', 'Brazil', '55', 11],
  ['FR', 'France', '33', 9],
  ['DE', 'Germany', '49', 11],
  ['IN', 'India', '91', 10],
  ['KE', 'Kenya', '254', 9],
  ['PH', 'Philippines', '63', 10],
  ['VC', 'Saint Vincent and the Grenadines', '1784', 7],
  ['GB', 'United Kingdom', '44', 10],
  ['US', 'United States', '1', 10],
] as const;

/**
 * The picture's name comes from the code in lower case: 'AU' gives 'au.png'.
 */
export const countries: CountryRow[] = rows.map(([code, name, dial, digits]) => ({
  country_code: code,
  country_name: name,
  country_image: `${code.toLowerCase()}.png`,
  std_code: dial,
  mobile_digit: digits,
}));
