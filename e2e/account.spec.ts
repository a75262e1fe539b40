/*
 * Takes a signed-in member through contact details, password and deactivation in a browser. Each
 * test signs in as the sample member Anna, works through the screens, and checks both what they
 * show and which requests reached the local server. A rule or a hold is set on the server before
 * the press whose answer it changes, because it must be in place when the request arrives. The
 * tests can change the same member because the `server` fixture resets the server before each of
 * them.
 */
import type { Page } from '@playwright/test';

import {
  atRest,
  button,
  expect,
  expectRoute,
  field,
  openRoute,
  signedIn,
  signInAgain,
  tapPush,
  test,
  toast,
} from './app';

/**
 * Without `exact`, the name only has to occur in the button's name. So a row that also shows its
 * value, such as the phone number, is still found by its title.
 */
const row = (page: Page, name: string) => page.getByRole('button', { name });

test('a member changes the phone number, and confirms it with a code from an email', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'AccountSetting');
  await row(page, 'Personal & Account information').click();
  await row(page, 'Contact Info').click();
  await button(page, 'Edit').click();
  await expect(field(page, 'Email Addresss')).toBeFocused();
  await field(page, 'Phone Number').fill('+91 98');
  await button(page, 'Save').click();
  await expect(toast(page)).toHaveText('Please enter a valid phone number');
  await field(page, 'Phone Number').fill(' 9876543210 ');
  await button(page, 'Save').click();

  await expect(page.getByText(/^Resend in 0[12]:/)).toBeVisible();
  await field(page, '6 digit code').fill('123456');
  // The code is already verified when the answer to the update gets lost. The second press of
  // Verify must therefore repeat only the update: the lists below expect one `otpRandomVerify`,
  // but two equal updates.
  await server.rule({ path: 'api/updateUserEmailPhone', lose: true });
  await button(page, 'Verify').click();
  await expect(toast(page)).toHaveText('Please check your internet connection');
  await button(page, 'Verify').click();
  await expect(page.getByText('Contact information updated successfully.')).toBeVisible();
  await page.goBack();
  await expectRoute(page, 'PersonalInfo');
  await row(page, 'Contact Info').click();
  await expect(row(page, 'Phone Number')).toContainText('9876543210');

  const contacts = { email: 'anna@vellora.test', phone: '9876543210' };
  // Reduces the two tokens to whether they were sent, `accesstoken` first. So [false, true] means
  // that the request had only `tempaccesstoken`; a missing header counts as false.
  const sent = async (path: string) =>
    (await server.requests(path)).map(({ fields, headers }) => ({
      fields,
      tokens: [headers?.accesstoken, headers?.tempaccesstoken].map(Boolean),
    }));
  expect(await sent('api/sendRandomOtp')).toEqual([
    { fields: { email: contacts.email, type: '2', verifyEmailFor: '2' }, tokens: [false, false] },
  ]);
  expect(await sent('api/otpRandomVerify')).toEqual([
    { fields: { otp: '123456' }, tokens: [false, true] },
  ]);
  const update = { fields: contacts, tokens: [true, false] };
  expect(await sent('api/updateUserEmailPhone')).toEqual([update, update]);
});

test('saving the contacts without a change closes the form, and keeps the changes of another device', async ({
  page,
  anotherPhone,
  server,
}) => {
  await signedIn(page, 'anna');
  // This phone must show the member before the other one changes the number. Otherwise it could
  // start with the new data, and a form with outdated contacts would go unnoticed.
  await expect(page.getByText('Anna Berg').first()).toBeVisible();
  const other = await anotherPhone();
  await signedIn(other, 'anna');
  const updateData = { email: 'anna@vellora.test', phone: '9876543210' };
  await openRoute(other, 'VerifyEmailAddressToUpdate', { updateData });
  await field(other, '6 digit code').fill('123456');
  await button(other, 'Verify').click();
  await button(other, 'Dismiss').click();
  await expectRoute(other, 'PersonalInfo');

  await openRoute(page, 'ContactInfo');
  await button(page, 'Edit').dblclick();
  await expect(field(page, 'Phone Number')).toHaveValue('9876543210');
  await button(page, 'Save').click();
  await expect(button(page, 'Edit')).toBeVisible();
  // The server records the requests of both phones: the first is from the other phone, the second
  // from this Save. Polling allows for a form that closes before its request arrives.
  await expect.poll(() => server.requests('api/updateUserEmailPhone')).toHaveLength(2);
  const [, saved] = await server.forms('api/updateUserEmailPhone', 2);
  expect(saved).toEqual({ phone: '9876543210' });
});

test('a member changes the password despite a lost answer, and other devices are signed out', async ({
  page,
  anotherPhone,
  server,
}) => {
  const idle = await anotherPhone();
  await signedIn(idle, 'anna');
  await atRest(idle);
  await signedIn(page, 'anna');
  await openRoute(page, 'Passwordsecurity');
  await row(page, 'Change Password').click();
  const update = button(page, 'Update Password');
  // Each entry has the name of a field, the message while it is still empty, and the text to fill
  // in then. The order is the one in which the form checks the fields. `rejoice 2` and `rejoice2`
  // must count as the same password: the form drops the space, and the server gets `rejoice2`
  // twice.
  const entries = [
    ['Current password', 'Please enter your current password', 'guessed'],
    ['New password', 'New Password must contains at least 6 character.', 'rejoice 2'],
    ['Confirm new password', 'Password and Confirm password must be same.', 'rejoice2'],
  ];
  for (const [name, fault, text] of entries) {
    await update.click();
    await expect(toast(page)).toHaveText(fault);
    await expect(field(page, name)).toBeFocused();
    await field(page, name).fill(text);
  }
  await update.click();
  await expect(toast(page)).toHaveText('Your current password is incorrect.');

  await field(page, 'Current password').fill('blessed1');
  await server.rule({ path: 'api/changePasswordAfterLogin', lose: true });
  await update.click();
  await expect(toast(page)).toContainText("it isn't known whether your password has changed");
  await update.dblclick();
  await expect(toast(page)).toHaveText('Your password has been changed.');
  await expectRoute(page, 'Passwordsecurity');
  await expectRoute(idle, 'Login');
  // Seven presses of the button lead to three requests: the three presses with an empty field send
  // nothing, and the double press sends the form once.
  expect(await server.forms('api/changePasswordAfterLogin')).toEqual(
    ['guessed', 'blessed1', 'blessed1'].map((old_password) => ({
      old_password,
      new_password: 'rejoice2',
      confirm_password: 'rejoice2',
    })),
  );
});

test('a signed-in member who has forgotten the password sets a new one with a code', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'ChangePassword');
  await page.getByRole('link', { name: 'Forgot Password?' }).click();
  await button(page, 'Resend OTP').click();
  await expect(page.getByText(/^Resend in 0[12]:/)).toBeVisible();
  await field(page, '6 digit code').fill('654321');
  await button(page, 'Verify').click();
  await expect(toast(page)).toContainText('This code is incorrect.');
  await field(page, '6 digit code').click();
  // Typing adds to what a field contains, while `fill` would replace it. So the right code only
  // arrives if the wrong one is gone or selected after the click.
  await page.keyboard.type('123456');
  const answer = await server.hold('api/forgot_otp_verify');
  await button(page, 'Verify').click();
  await answer.arrived();
  // The answer must not close the screen that a push message opens in the meantime.
  await tapPush(page, { type: '4', postId: '1' });
  await expectRoute(page, 'PostDetail');
  // The wait has to begin before the release, or the response could pass unnoticed. It also makes
  // sure that the late answer arrives while the post is still open.
  const verified = page.waitForResponse('**/api/forgot_otp_verify');
  await answer.release();
  await verified;
  await page.goBack();
  await field(page, 'Password').fill('rejoice2');
  await field(page, 'Confirm Password').fill('rejoice2');
  await button(page, 'Submit').click();
  await expect(toast(page)).toHaveText('Your password has been changed.');
  await expectRoute(page, 'ChangePassword');
  expect(await server.forms('api/forgot_password')).toEqual([{}, {}]);

  await openRoute(page, 'AccountSetting');
  await button(page, 'Logout').click();
  await button(page, 'Confirm').click();
  await signInAgain(page, 'anna');
  await expect(page.getByText('The email address or the password is incorrect.')).toBeVisible();
  await field(page, 'Password').fill('rejoice2');
  await button(page, 'Sign In').click();
  await expect(page.getByRole('tab', { name: /^Friends/ })).toBeVisible();
});

test('a member deactivates the account, and activates it again at the next login', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  const guest = 'vellora-secret:guestAccessToken';
  await page.evaluate((key) => localStorage.setItem(key, 'of a booking'), guest);
  await openRoute(page, 'DeactivateAcc');
  await page.getByRole('radio', { name: 'Delete Account' }).click();
  await expect(button(page, 'Delete Account')).toBeVisible();
  await page.getByRole('radio', { name: 'Deactivate Account' }).click();
  await button(page, 'Deactivate Account').click();
  const refusal = { status: 400, message: 'Not now, please.' };
  // The refusal applies to one request. The dialog must stay open after it, so that Confirm can be
  // pressed again.
  await server.rule({ path: 'api/accountDeleteOrDeactiveByUser', reply: refusal });
  await button(page, 'Confirm').click();
  await expect(toast(page)).toHaveText('Not now, please.');
  const answer = await server.hold('api/accountDeleteOrDeactiveByUser');
  await button(page, 'Confirm').click();
  // The answer is still held back here, so the app has to open the login form without waiting for
  // it.
  await expectRoute(page, 'Login');
  await answer.release();
  await expect(toast(page)).toContainText('Your account is deactivated.');
  await expect.poll(() => page.evaluate((key) => key in localStorage, guest)).toBe(false);
  // Choosing Delete Account and then Deactivate Account again must leave status `0`, both in the
  // refused request and in the repeated one.
  expect(await server.forms('api/accountDeleteOrDeactiveByUser')).toEqual([
    { status: '0' },
    { status: '0' },
  ]);

  await signInAgain(page, 'anna');
  await button(page, 'Activate').click();
  await expect(page.getByRole('tab', { name: /^Friends/ })).toBeVisible();
});
