import dayjs from 'dayjs';

import { ConstantData } from './ConstantData';

export const LONGEST_EMAIL = 50;
const SHORTEST_PASSWORD = 6;
export const LONGEST_PASSWORD = 14;
export const CODE_LENGTH = 6;
/** 18 years of 365 days. */
const DAYS_OF_AGE = 6570;

/** The latest date of birth with which a person is old enough to register. */
export const latestBirthday = () => dayjs().subtract(DAYS_OF_AGE, 'day').toDate();

// Each group begins with a separator, so that the pattern never tries a long text in more than one way.
export const EMAIL_PATTERN = /^\w+(?:[.-]\w+)*@\w+(?:[.-]\w+)*\.\w{2,}$/;

export function validateNumber(text: string, minimum = 0, maximum = 100): boolean {
  return text.length >= minimum && text.length <= maximum && /^[0-9]+$/.test(text);
}

export function validate_email(text: string): boolean {
  return text.length <= LONGEST_EMAIL && EMAIL_PATTERN.test(text);
}

export function validate_number(text: string | null): boolean {
  return !text || /^-?[0-9]+(?:\.[0-9]*)?$/.test(text);
}

// The functions below return the message for a wrong field, or undefined if the field is right.

export const lengthFault = (text: string, longest = Infinity): string | undefined =>
  text.length > longest ? `Only ${longest} letters fit here.` : undefined;

export function emailFault(email: string, longest = LONGEST_EMAIL): string | undefined {
  if (email === '') return ConstantData.MESSAGE_ERROR_PLEASE_ENTER_EMAIL;
  if (!EMAIL_PATTERN.test(email)) return ConstantData.MESSAGE_ERROR_PLEASE_ENTER_VALID_EMAIL;
  return lengthFault(email, longest);
}

export function passwordFault(
  password: string,
  tooShort: string = ConstantData.MESSAGE_ERROR_PLEASE_ENTER_PASSWORD_SIX,
): string | undefined {
  return password.length < SHORTEST_PASSWORD ? tooShort : lengthFault(password, LONGEST_PASSWORD);
}

export function repeatedPasswordFault(repeated: string, password: string): string | undefined {
  if (repeated.length < SHORTEST_PASSWORD) {
    return ConstantData.MESSAGE_ERROR_PLEASE_ENTER_CON_PASSWORD_SIX;
  }
  if (password !== repeated) return ConstantData.MESSAGE_ERROR_PLEASE_ENTER_CONFIRM_PASSWORD;
  return undefined;
}

export function codeFault(code: string): string | undefined {
  return code.length === CODE_LENGTH ? undefined : ConstantData.MESSAGE_ERROR_PLEASE_ENTER_OTP;
}
