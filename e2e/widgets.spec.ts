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
  const [a, b] = [(await one.boundingBox())!, (await other.boundingBox())!];
  return a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;
}

const forms: [RouteName, send: string, faulty: string][] = [
  ['ForgotPassword', 'Send OTP', 'Email Address'],
  ['Register', 'Continue', 'Full Name'],
  ['CreateEvent', 'Create', 'Event Name'],
  ['ChangePassword', 'Update Password', 'Current password'],
];

test('what is said about a form hides neither its fields nor its buttons', async ({ page }) => {
  await signedIn(page, 'anna');
  for (const [route, send, faulty] of forms) {
    await openRoute(page, route);
    await button(page, send).click();
    await expect(toast(page)).toBeVisible();
    expect(await meet(toast(page), button(page, send)), `${route}: ${send}`).toBe(false);
    // The page may still be on its way to the field.
    await expect.poll(() => meet(toast(page), field(page, faulty)), route).toBe(false);
  }
});

test('what is said goes with its screen, and tells on the next one what has led there', async ({
  page,
}) => {
  await page.clock.install();
  await signedIn(page, 'anna');
  await openRoute(page, 'ReportPost', { post_id: 2 });
  await button(page, 'Submit Report').click();
  await expect(toast(page)).toHaveText('Please select problem.');
  // By itself it would still be there.
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1200);
  await button(page, 'Back').click();
  await expect(toast(page)).toBeHidden();
  await page.clock.resume();

  await openRoute(page, 'ForgotPassword');
  await field(page, 'Email Address').fill('anna@vellora.test');
  await button(page, 'Send OTP').click();
  await expectRoute(page, 'VerifyEmail');
  await expect(toast(page)).toContainText('code');
});

/** As a phone without a connection has them, while the app itself is there. */
async function withoutFiles(page: Page, files: RegExp) {
  let isAway = true;
  await page.route(files, (route) =>
    isAway ? route.abort('internetdisconnected') : route.continue(),
  );
  return () => (isAway = false);
}

test('icons that could not be fetched come with the connection', async ({ page, context }) => {
  const bringBack = await withoutFiles(page, /images\/.*\.png$/);
  await signedIn(page, 'anna');
  await openRoute(page, 'BookEvent', { ITEMDATA: 12 });
  const icons = [button(page, 'Back'), button(page, 'One seat more')];
  await expect(icons[1]).toBeVisible();
  const pictures = () => Promise.all(icons.map((icon) => icon.screenshot()));
  const before = await pictures();
  await context.setOffline(true);
  bringBack();
  await context.setOffline(false);
  const areDrawn = async () => (await pictures()).map((now, index) => !now.equals(before[index]));
  await expect.poll(areDrawn).toEqual([true, true]);
});

test('a page that could not be fetched says so, and comes with the connection', async ({
  page,
}) => {
  await signedIn(page, 'anna');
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

test('a mouse drags pages to the next one', async ({ page }) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'Referrals');
  await expect(tab(page, 'How It Works')).toHaveAttribute('aria-selected', 'true');
  await page.mouse.move(300, 500);
  await page.mouse.down();
  await page.mouse.move(200, 500, { steps: 4 });
  await page.mouse.up();
  await expect(tab(page, 'My Referrals')).toHaveAttribute('aria-selected', 'true');
});
