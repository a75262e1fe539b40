/*
 * Checks form entries one rule at a time and stops at the first one broken, so each call yields at
 * most one message.
 */
import { ConstantData } from './ConstantData';
import { EMAIL_PATTERN } from './FormValidators';

/**
 * `emailFault` doesn't test this limit: 41 characters pass if they match the pattern.
 */
export const LONGEST_EMAIL = 40;
const SHORTEST_PASSWORD = 6;
export const LONGEST_PASSWORD = 14;
export const CODE_LENGTH = 6;

// Each rule gives what is wrong, in words for the person, or nothing.

export function emailFault(email: string): string | undefined {
  if (email === '') return ConstantData.MESSAGE_ERROR_PLEASE_ENTER_EMAIL;
  if (!EMAIL_PATTERN.test(email)) return ConstantData.MESSAGE_ERROR_PLEASE_ENTER_VALID_EMAIL;
  return undefined;
}

export function passwordFault(password: string): string | undefined {
  return password.length < SHORTEST_PASSWORD
    ? ConstantData.MESSAGE_ERROR_PLEASE_ENTER_PASSWORD_SIX
    : undefined;
}

export function repeatedPasswordFault(repeated: string, password: string): string | undefined {
  // Length comes before equality: "abc" in both fields gives the length message, although they
  // match.
  if (repeated.length < SHORTEST_PASSWORD) {
    return ConstantData.MESSAGE_ERROR_PLEASE_ENTER_CON_PASSWORD_SIX;
  }
  if (password !== repeated) return ConstantData.MESSAGE_ERROR_PLEASE_ENTER_CONFIRM_PASSWORD;
  return undefined;
}

export function codeFault(code: string): string | undefined {
  // Only the length counts, so "12ab56" passes like "123456".
  return code.length === CODE_LENGTH ? undefined : ConstantData.MESSAGE_ERROR_PLEASE_ENTER_OTP;
}
