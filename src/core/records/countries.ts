import { filled, list, number, type Of, record, text } from './shape';

export const countryRow = record({
  country_code: text,
  country_name: text,
  country_image: text,
  std_code: text,
  /** The number of digits in a phone number. */
  mobile_digit: number,
});
export interface CountryRow extends Of<typeof countryRow> {}

/** The answer with all countries. */
export const countryList = record({ data: filled(list<CountryRow>(countryRow)) });
export interface CountryList extends Of<typeof countryList> {}
