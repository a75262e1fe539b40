/*
 * Builds the list of countries that a person can choose from, once, when the module loads. The
 * flags decide which countries appear, and the table adds the name, the dialling code and the
 * number length to each. The table's type demands an entry for every `FlagCode`.
 */
import { type FlagCode, flags } from '../media/index.ts';

/** Name, dialling code, and the largest number of digits in a mobile number. */
const countriesByCode: Record<FlagCode, [name: string, stdCode: string, digits: number]> = {
  AE: ['United Arab Emirates', '971', 9],
  AT: ['Austria', '43', 11],
  BE: ['Belgium', '32', 9],
  BG: ['Bulgaria', '359', 9],
  CH: ['Switzerland', '41', 9],
  DE: ['Germany', '49', 11],
  DK: ['Denmark', '45', 8],
  EE: ['Estonia', '372', 8],
  FI: ['Finland', '358', 10],
  FR: ['France', '33', 9],
  GB: ['United Kingdom', '44', 10],
  GH: ['Ghana', '233', 9],
  HU: ['Hungary', '36', 9],
  ID: ['Indonesia', '62', 12],
  IE: ['Ireland', '353', 9],
  IN: ['India', '91', 10],
  IT: ['Italy', '39', 10],
  JP: ['Japan', '81', 10],
  KE: ['Kenya', '254', 9],
  LT: ['Lithuania', '370', 8],
  LV: ['Latvia', '371', 8],
  NG: ['Nigeria', '234', 10],
  NL: ['Netherlands', '31', 9],
  NO: ['Norway', '47', 8],
  PL: ['Poland', '48', 9],
  RO: ['Romania', '40', 9],
  SE: ['Sweden', '46', 9],
  UA: ['Ukraine', '380', 9],
  US: ['United States', '1', 10],
};

/**
 * `map` makes a new array, so sorting leaves `flags` as it is. The order follows the names, not
 * the codes: CH stands under Switzerland, after Sweden.
 */
export const countries = flags
  .map(({ country_code, file }) => {
    const [country_name, std_code, mobile_digit] = countriesByCode[country_code];
    return { country_code, country_name, country_image: file, std_code, mobile_digit };
  })
  .sort((a, b) => a.country_name.localeCompare(b.country_name));
