/*
 * Walks through the ways into the app: the introduction, a password, activation, an emailed code
 * and a reset password. Besides what the page shows, the tests count requests, to prove that
 * invalid input stays in the browser and that a double click logs in once. Answers are held back
 * where order matters, so that they arrive after a logout or while someone is typing. Several
 * tests reload the page at the end, because only then does it show what the app has stored.
 */
import type { Page, Route } from '@playwright/test';

import {
  atRest,
  button,
  expect,
  field,
  logOut,
  openLogin,
  signIn,
  signInAgain,
  test,
  toast,
} from './app';

/**
 * This tab stands for being signed in. Only the start of its name is matched, so whatever follows
 * "Friends" doesn't matter.
 */
const home = (page: Page) => page.getByRole('tab', { name: /^Friends/ });

async function enterEmail(page: Page, email: string) {
  await field(page, 'Email Address').fill(email);
  await button(page, 'Continue').click();
}

test('the introduction is shown once, page by page', async ({ page }) => {
  await page.goto('/');
  for (const words of [
    'Chat, connect and build a network together',
    'Positive & uplifiting music, videos & books.',
    'Share faith, love and Church Life',
  ]) {
    // The button also works while the pages are still turning.
    await expect(page.getByText(words)).toBeInViewport();
    await button(page, 'Next').click();
  }
  await expect(page.getByText('Please sign in to continue.')).toBeVisible();

  // The introduction must not come back after a reload, so the app has to remember that it was
  // seen.
  await page.reload();
  await expect(page.getByText('Please sign in to continue.')).toBeVisible();
});

test('a member signs in by password and stays signed in', async ({ page, server }) => {
  await openLogin(page);
  await button(page, 'Continue').click();
  await expect(toast(page)).toHaveText('Please enter your email.');
  await enterEmail(page, 'anna+choir@vellora.test');
  await expect(toast(page)).toHaveText('Please enter a valid email.');
  // The empty address and the one with a plus sign were both stopped by the form, before any
  // request.
  expect(await server.requests('api/usserTypecheck')).toEqual([]);

  await signIn(page, 'anna', 'guessed');
  await expect(page.getByText('The email address or the password is incorrect.')).toBeVisible();
  await field(page, 'Password').fill('blessed1');
  await button(page, 'Sign In').dblclick();
  await expect(home(page)).toBeVisible();
  // One request is for the wrong password and one for the double click. A third would mean that
  // the second click was sent as well.
  expect(await server.requests('api/user_login')).toHaveLength(2);

  await page.reload();
  await expect(home(page)).toBeVisible();
});

test('late answers for the last member don’t sign out the next one', async ({ page }) => {
  await openLogin(page);
  const held: Route[] = [];
  const hold = (route: Route) => void held.push(route);
  // With `times: 1` only Anna's first feed request is caught, and Daniel's goes through. The
  // handler stores the route without answering, so the request stays open until the loop below
  // fulfils it.
  await page.route('**/api/dashboard', hold, { times: 1 });
  await page.route('**/api/logout', hold);
  await signIn(page, 'anna');
  await expect(home(page)).toBeVisible();
  await logOut(page);
  await signInAgain(page, 'daniel');
  await expect(home(page)).toBeVisible();
  expect(held).toHaveLength(2);
  // Status 603 ends a login. Both answers belong to Anna's session, so Daniel's must survive them,
  // on the page and after a reload.
  for (const route of held) await route.fulfill({ json: { status: 603 } });
  await atRest(page);
  await expect(home(page)).toBeVisible();
  await page.reload();
  await expect(home(page)).toBeVisible();
});

test('a member with an inactive account activates it at the login', async ({ page }) => {
  await openLogin(page);
  await signIn(page, 'martha');
  await expect(page.getByRole('dialog', { name: 'Account Activation' })).toBeVisible();
  await button(page, 'Activate').click();
  await expect(page.getByText('Welcome back! Your account is active again.')).toBeVisible();
  await expect(home(page)).toBeVisible();
});

test('an announcement doesn’t appear while a person is typing', async ({ page, server }) => {
  const answer = await server.hold('api/banner');
  await page.goto('/');
  await button(page, 'Skip').click();
  await field(page, 'Email Address').fill('anna@');
  // The banner arrives while the field has the focus. It must wait, not get lost: it appears as
  // soon as the field is left.
  await answer.release();
  await atRest(page);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await field(page, 'Email Address').blur();
  await expect(page.getByRole('dialog', { name: 'Announcement' })).toBeVisible();
});

test('a visitor signs in with a code from an email', async ({ page, server }) => {
  await openLogin(page);
  await enterEmail(page, 'visitor@vellora.test');
  // Both minutes are accepted because the countdown may already have moved on, for example from
  // 02:00 to 01:59.
  await expect(page.getByText(/^Resend in 0[12]:/)).toBeVisible();

  const code = field(page, '6 digit code');
  await code.fill('65432');
  await button(page, 'Sign In').click();
  await expect(toast(page)).toHaveText('Please enter 6 digit OTP.');
  // Five digits are too few, and the form says so without asking the server.
  expect(await server.requests('api/guestUserLoginOtpVerify')).toEqual([]);

  await code.fill('654321');
  await button(page, 'Sign In').click();
  await expect(page.getByText('This code is incorrect.', { exact: false })).toBeVisible();
  await expect(code).toHaveValue('');

  // Arabic digits, as some phones type them.
  await code.fill('١٢٣٤٥٦');
  await button(page, 'Sign In').click();
  await expect(page.getByRole('heading', { name: 'Event Booking' })).toBeVisible();

  await atRest(page);
  // This ends the guest's token. The app drops it, and the sign-in form opens as usual.
  await server.reset();
  await page.reload();
  await expect(button(page, 'Close')).toBeVisible();
  // Two requests are expected: the first still carries the guest's token, and the second has an
  // empty one.
  const tokens = (await server.requests('api/banner')).map(({ headers }) => headers?.accesstoken);
  expect(tokens).toEqual([expect.stringMatching(/./), '']);
});

test('a member who has forgotten the password sets a new one with a code', async ({
  page,
  server,
}) => {
  await openLogin(page);
  await page.getByText('Forgot Password?').click();
  await field(page, 'Email Address').fill('anna@vellora.test');
  await button(page, 'Send OTP').click();

  const code = field(page, '6 digit code');
  // This unfinished code must be gone after a new one is requested, because it can't belong to the
  // new email.
  await code.fill('111');
  await button(page, 'Resend OTP').click();
  await expect(page.getByText(/^Resend in 0/)).toBeVisible();
  await expect(code).toHaveValue('');
  const [resent] = await server.forms('api/register_resend_otp', 1);
  expect(resent).toEqual({ email: 'anna@vellora.test', type: '2' });

  await code.fill('123456');
  await button(page, 'Verify').click();
  await field(page, 'Password').fill('rejoice2');
  // The two entries differ only in the capital letter, so the comparison must respect case.
  await field(page, 'Confirm Password').fill('Rejoice2');
  await button(page, 'Submit').click();
  await expect(toast(page)).toHaveText('Password and Confirm password must be same.');
  await field(page, 'Confirm Password').fill('rejoice2');
  await button(page, 'Submit').click();
  await expect(page.getByText('Your password has been changed.')).toBeVisible();

  // No password is passed, and the one that the helper uses must be refused now. Only then does
  // the new password prove that the change took effect.
  await signInAgain(page, 'anna');
  await expect(page.getByText('The email address or the password is incorrect.')).toBeVisible();
  await field(page, 'Password').fill('rejoice2');
  await button(page, 'Sign In').click();
  await expect(home(page)).toBeVisible();
});
