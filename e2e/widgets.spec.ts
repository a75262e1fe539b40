/*
 * Checks how toasts, icons, loading screens, fields and tabs behave in the running app, with anna
 * signed in. `withoutFiles` takes files away and gives them back on demand, so that a test can
 * lead a screen from failure to recovery, and `meet` compares places on the screen. Scripts are
 * blocked only after the screen to return to has loaded, whereas the icons have to be missing from
 * the start.
 */
import type { Locator, Page } from '@playwright/test';

import type { RouteName } from '../src/navigation/routes';
import {
  button,
  expect,
  expectRoute,
  field,
  heading,
  openRoute,
  signedIn,
  tab,
  test,
  toast,
} from './app';

async function meet(one: Locator, other: Locator) {
  // A hidden element has no box, so both must be visible before this is called. The comparisons
  // are strict: boxes that only touch don't meet, such as one from x 0 to 100 beside one that
  // starts at 100, since 100 < 100 is false.
  const [a, b] = [(await one.boundingBox())!, (await other.boundingBox())!];
  return a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;
}

const forms: [RouteName, send: string, faulty: string][] = [
  ['ForgotPassword', 'Send OTP', 'Email Address'],
  ['Register', 'Continue', 'Full Name'],
  ['CreateEvent', 'Create', 'Event Name'],
  ['ChangePassword', 'Update Password', 'Current password'],
];

test('a toast about a mistake in a form covers neither the field nor the button', async ({
  page,
}) => {
  await signedIn(page, 'anna');
  for (const [route, send, faulty] of forms) {
    await openRoute(page, route);
    await button(page, send).click();
    await expect(toast(page)).toBeVisible();
    expect(await meet(toast(page), button(page, send)), `${route}: ${send}`).toBe(false);
    // The page may still be scrolling to the field.
    await expect.poll(() => meet(toast(page), field(page, faulty)), route).toBe(false);
  }
});

test('a toast disappears with its screen, unless it says why the next screen has opened', async ({
  page,
}) => {
  await page.clock.install();
  await signedIn(page, 'anna');
  await openRoute(page, 'ReportPost', { post_id: 2 });
  await button(page, 'Submit Report').click();
  await expect(toast(page)).toHaveText('Please select problem.');
  // Without the press on Back, the toast would still be visible at this time.
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1200);
  // The clock stands still during this step, so the toast can't run out by itself, and only
  // leaving the screen can hide it.
  await button(page, 'Back').click();
  await expect(toast(page)).toBeHidden();
  await page.clock.resume();

  await openRoute(page, 'ForgotPassword');
  await field(page, 'Email Address').fill('anna@vellora.test');
  await button(page, 'Send OTP').click();
  await expectRoute(page, 'VerifyEmail');
  await expect(toast(page)).toContainText('code');
});

/** Makes some files of the app fail to load. Returns a function that makes them available again. */
async function withoutFiles(page: Page, files: RegExp) {
  // The route stays in place and reads this flag at each request. The returned function only
  // changes the flag, so nothing loads until the app asks again.
  let isAway = true;
  await page.route(files, (route) =>
    isAway ? route.abort('internetdisconnected') : route.continue(),
  );
  return () => (isAway = false);
}

test('icons that could not be loaded appear when the connection is back', async ({
  page,
  context,
}) => {
  const bringBack = await withoutFiles(page, /images\/.*\.png$/);
  await signedIn(page, 'anna');
  await openRoute(page, 'BookEvent', { ITEMDATA: 12 });
  const icons = [button(page, 'Back'), button(page, 'One seat more')];
  await expect(icons[1]).toBeVisible();
  const pictures = () => Promise.all(icons.map((icon) => icon.screenshot()));
  const before = await pictures();
  await context.setOffline(true);
  // The files come back while the page is offline, so they are there as soon as the browser
  // reports the connection.
  bringBack();
  await context.setOffline(false);
  // Compares each button's picture with the one taken without its icon. Both must have changed, so
  // one icon alone is not enough.
  const areDrawn = async () => (await pictures()).map((now, index) => !now.equals(before[index]));
  await expect.poll(areDrawn).toEqual([true, true]);
});

test('a member can go back while a form is still being downloaded', async ({ page }) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'SavedPost');
  await expect(heading(page, "Saved Post's")).toBeVisible();
  // A promise that never settles leaves the request open, so the form keeps loading and doesn't
  // fail as it would with `withoutFiles`.
  await page.route(/_expo\/static\/js/, () => new Promise(() => {}));
  await openRoute(page, 'PrayerRequest');
  await button(page, 'Back').click();
  await expectRoute(page, 'SavedPost');
});

test('a screen that could not be loaded says so, and opens when the connection is back', async ({
  page,
}) => {
  // The arrow back is loaded at the start, so that it is there even without a connection. It is a CSS mask,
  // which the browser requests with an origin.
  const arrow = page.waitForRequest(
    (request) => /images\/back\.\w+\.png$/.test(request.url()) && 'origin' in request.headers(),
  );
  await signedIn(page, 'anna');
  await arrow;
  await openRoute(page, 'SavedPost');
  await expect(heading(page, "Saved Post's")).toBeVisible();
  const bringBack = await withoutFiles(page, /_expo\/static\/js/);
  await openRoute(page, 'ReadReference');
  await expect(heading(page, 'No connection')).toBeVisible();
  bringBack();
  await button(page, 'Try again').click();
  await expect(heading(page, 'No connection')).toBeHidden();
  await button(page, 'Back').click();
  await expectRoute(page, 'SavedPost');
});

test('the cursor stays in its place if a field changes what is typed', async ({ page }) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'AddEditAddress');
  const phone = field(page, 'Phone Number');
  await phone.fill('98765');
  await phone.press('ArrowLeft');
  await phone.press('ArrowLeft');
  // Arabic digits, as some phones type them.
  for (const digit of '١٢٣') await page.keyboard.insertText(digit);
  // Two steps to the left put the cursor between 987 and 65, so 123 lands there. If it jumped to
  // the end after the first digit, the value would be 98716523.
  await expect(phone).toHaveValue('98712365');
});

test('a member can drag to the next page with the mouse', async ({ page }) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'Referrals');
  await expect(tab(page, 'How It Works')).toHaveAttribute('aria-selected', 'true');
  await page.mouse.move(300, 500);
  await page.mouse.down();
  // Four steps give moves at 275, 250, 225 and 200, so the page sees a drag and not one jump.
  await page.mouse.move(200, 500, { steps: 4 });
  await page.mouse.up();
  await expect(tab(page, 'My Referrals')).toHaveAttribute('aria-selected', 'true');
});
