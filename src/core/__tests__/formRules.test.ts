import { emailFault, passwordFault, repeatedPasswordFault } from '../text/formRules';

it.each([
  ['blessed1', 'blessed1', undefined],
  ['sixsix', 'sixsix', undefined],
  ['a-password-of-20', '', 'Only 14 letters fit here.'],
  ['short', '', 'Password must contains at least 6 character.'],
  ['blessed1', 'bless', 'Confirm Password must contains at least 6 character.'],
  ['blessed1', 'Blessed1', 'Password and Confirm password must be same.'],
])('the passwords "%s" and "%s"', (password, repeated, fault) => {
  expect(passwordFault(password) ?? repeatedPasswordFault(repeated, password)).toBe(fault);
});

it.each([
  ['anna@b', 'Please enter a valid email.'],
  [`${'a'.repeat(43)}@b.test`, undefined],
  [`${'a'.repeat(44)}@b.test`, 'Only 50 letters fit here.'],
])('the address "%s"', (email, fault) => {
  expect(emailFault(email)).toBe(fault);
});
