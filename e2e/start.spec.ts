/*
 * Checks what happens between opening the app and its first screen, which depends on the answer to
 * the version request. The tests refuse, delay or withhold that answer, and let the feed arrive
 * before it. Where time matters, the page runs on a fake clock that the test moves by hand.
 */
import { type Page } from '@playwright/test';

import { DAY } from '../server/times.ts';
import { article, atRest, expect, expectRoute, FIRE, signedIn, test } from './app';

const onboarding = (page: Page) => page.getByRole('heading', { name: /^Chat, connect and build/ });

test('the first start shows the introduction', async ({ page, server }) => {
  await page.goto('/');
  await expect(onboarding(page)).toBeVisible();
  const [asked, ...more] = await server.requests();
  expect(asked).toMatchObject({ path: 'api/appversion', fields: { device_type: '1' } });
  // Before anyone signs in, the version check is the only request.
  expect(more).toEqual([]);
});

test('a version that is too old only shows that an update is needed, and sends no more requests', async ({
  page,
  server,
}) => {
  // In this reply, '0' is the value that brings up the update notice.
  await server.rule({ path: 'api/appversion', reply: { status: 200, data: { isUpdate: '0' } } });
  await page.clock.install();
  await page.goto('/');
  await expect(page.getByText('Time to update!')).toBeVisible();
  // Running the clock fires all timers due in these 30 seconds, so a repeated request would show
  // up in the count below.
  await page.clock.runFor(30_000);
  await expect(page.getByText('Time to update!')).toBeVisible();
  expect(await server.requests()).toHaveLength(1);
});

test('if the server doesn’t answer, the app opens after 2.5 seconds', async ({ page, server }) => {
  const answer = await server.hold('api/appversion');
  await page.clock.install();
  // Once paused, the clock moves only through `runFor`. It can only be paused at a later time,
  // hence the day ahead. The limit of 2500 ms then lies between the two checks, at 2400 and 2600
  // ms.
  await page.clock.pauseAt(Date.now() + DAY);
  await page.goto('/');
  await answer.arrived();
  await page.clock.runFor(2400);
  await expect(onboarding(page)).toHaveCount(0);
  await page.clock.runFor(200);
  await expect(onboarding(page)).toBeVisible();
});

test('a login that ends before the first screen is drawn leads to the login form', async ({
  page,
  server,
}) => {
  await server.rule({ path: 'api/dashboard', reply: { status: 603, message: 'Signed out.' } });
  const version = await server.hold('api/appversion');
  // This isn't awaited yet, because the version answer is still held and the first screen can't
  // appear until its release.
  const opened = signedIn(page, 'anna');
  await page.waitForResponse('**/api/dashboard');
  await version.release();
  await opened;
  await expectRoute(page, 'Login');
});

test('the feed is loaded once, even if it comes before the first screen is drawn', async ({
  page,
  server,
}) => {
  const version = await server.hold('api/appversion');
  const opened = signedIn(page, 'anna');
  // Waits for the whole body, so that the feed is complete before the version answer is released.
  await (await page.waitForResponse('**/api/dashboard')).finished();
  await version.release();
  await opened;
  await expect(article(page, FIRE)).toBeVisible();
  await atRest(page);
  expect(await server.requests('api/dashboard')).toHaveLength(1);
});
