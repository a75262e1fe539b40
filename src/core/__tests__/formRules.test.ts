/*
 * Checks the form rules at their limits: what counts as an email address, a number or a password,
 * and which error is shown first. It also measures that long invalid texts are refused quickly,
 * since a pattern that backtracks can take very long on them.
 */
import {
  EMAIL_PATTERN,
  emailFault,
  passwordFault,
  repeatedPasswordFault,
  validate_email,
  validate_number,
  validateNumber,
} from '../text/formRules';

const many = (text: string) => text.repeat(100_000);

test.each([
  ['anna@vellora.test', true],
  ['anna.maria-berg_1@mail.vellora.test', true],
  ['anna..berg@vellora.test', false],
  ['anna.@vellora.test', false],
  ['anna@vellora', false],
  ['anna@vellora.t', false],
  ['anna@vellora.test ', false],
  [`${'a'.repeat(37)}@vellora.test`, true],
  [`${'a'.repeat(38)}@vellora.test`, false],
])('whether "%s" is a valid email address: %s', (text, valid) => {
  expect(validate_email(text)).toBe(valid);
});

test.each([
  ['', false],
  ['0123456789', true],
  ['12a', false],
  ['1'.repeat(100), true],
  ['1'.repeat(101), false],
])('whether "%s" contains only digits: %s', (text, valid) => {
  expect(validateNumber(text)).toBe(valid);
});

// An empty field counts as valid here, unlike in `validateNumber`. A point may end the number but
// not begin it.
test.each([
  [null, true],
  ['', true],
  ['-12.5', true],
  ['12.', true],
  ['1.2.3', false],
  ['.5', false],
])('whether "%s" is a valid number: %s', (text, valid) => {
  expect(validate_number(text)).toBe(valid);
});

test.each([
  ['letters', () => EMAIL_PATTERN.test(many('a'))],
  ['points', () => EMAIL_PATTERN.test(many('a.'))],
  ['a long domain', () => EMAIL_PATTERN.test(`a@${many('a.')}!`)],
  ['letters behind an @', () => EMAIL_PATTERN.test(`a@${many('a')}!`)],
  ['digits', () => validate_number(`${many('1')}!`)],
])('an invalid text with 100,000 %s is refused quickly', (_name, check) => {
  // The limit is generous for slow machines, yet far below what repeated backtracking over 100,000
  // characters would need.
  const start = performance.now();
  expect(check()).toBe(false);
  expect(performance.now() - start).toBeLessThan(1000);
});

// The first password has 16 characters, more than the 14 allowed, and its error comes before any
// about the empty repetition. Six characters are just enough.
test.each([
  ['blessed1', 'blessed1', undefined],
  ['sixsix', 'sixsix', undefined],
  ['a-password-of-20', '', 'Only 14 letters fit here.'],
  ['short', '', 'Password must contains at least 6 character.'],
  ['blessed1', 'bless', 'Confirm Password must contains at least 6 character.'],
  ['blessed1', 'Blessed1', 'Password and Confirm password must be same.'],
])('the error for the password "%s" and its repetition "%s"', (password, repeated, fault) => {
  expect(passwordFault(password) ?? repeatedPasswordFault(repeated, password)).toBe(fault);
});

test.each([
  ['anna@b', 'Please enter a valid email.'],
  [`${'a'.repeat(43)}@b.test`, undefined],
  [`${'a'.repeat(44)}@b.test`, 'Only 50 letters fit here.'],
])('the error for the email address "%s"', (email, fault) => {
  expect(emailFault(email)).toBe(fault);
});
