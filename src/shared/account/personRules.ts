import { keep } from '@/components/form/FilteredField';
import { ConstantData } from '@/core/text/ConstantData';
import { emailFault, lengthFault } from '@/core/text/formRules';

/** The name and the contacts of a person. */
export interface Person {
  full_name: string;
  email: string;
  phone: string;
}

/** The country of a mobile number. */
export interface Dialling {
  /** The dialling code without its plus sign, or "" until a country is known. */
  code: string;
  /** How many digits the mobile numbers of this country have. */
  digits: number;
}

const INDIA = '91';
const SHORTEST_NAME = 4;
export const LONGEST_NAME = 30;
const SHORTEST_NUMBER = 6;

/** Filters a mobile number as it is typed: Indian ones begin with 6, 7, 8 or 9. */
export function keptNumber(text: string, code: string): string {
  const digits = keep.digits(text);
  return code === INDIA && Number(digits) <= 5 ? '' : digits;
}

export function phoneFault(phone: string, { code, digits }: Dialling): string | undefined {
  if (phone === '') return ConstantData.MESSAGE_ERROR_PLEASE_ENTER_MOBILE;
  const fewest = code === INDIA ? digits : SHORTEST_NUMBER;
  const isWhole = phone.length >= fewest && phone.length <= digits;
  return isWhole ? undefined : ConstantData.MESSAGE_ERROR_PLEASE_ENTER_VALID_MOBILE;
}

export const nameFault = (name: string): string | undefined =>
  name.trim().length < SHORTEST_NAME
    ? ConstantData.MESSAGE_ERROR_PLEASE_ENTER_NAME
    : lengthFault(name, LONGEST_NAME);

/** The message for each field with a mistake, in the order of the fields. */
export const personFaults = ({ full_name, email, phone }: Person, dialling: Dialling) => ({
  full_name: nameFault(full_name),
  email: emailFault(email),
  phone: phoneFault(phone, dialling),
});
