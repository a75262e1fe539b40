import { number, type Of, record, text } from './shape';

export const countryRow = record({
  country_code: text,
  country_name: text,
  country_image: text,
  std_code: text,
  /** How many digits a phone number has there. */
  mobile_digit: number,
});
export interface CountryRow extends Of<typeof countryRow> {}
