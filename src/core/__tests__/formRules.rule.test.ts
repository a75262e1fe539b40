/*
 * Checks the password rules in the order a form applies them: the repetition is looked at only if
 * the password itself has no fault.
 */
import { passwordFault, repeatedPasswordFault } from '../text/formRules';

it.each([
  ['blessed1', 'blessed1', undefined],
  ['sixsix', 'sixsix', undefined],
  ['short', '', 'Password must contains at least 6 character.'],
  ['blessed1', 'bless', 'Confirm Password must contains at least 6 character.'],
  ['blessed1', 'Blessed1', 'Password and Confirm password must be same.'],
])('the passwords "%s" and "%s"', (password, repeated, fault) => {
  expect(passwordFault(password) ?? repeatedPasswordFault(repeated, password)).toBe(fault);
});
