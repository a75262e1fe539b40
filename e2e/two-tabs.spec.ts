import type { Page } from '@playwright/test';

import { article, button, expect, field, FIRE, openRoute, signedIn, signIn, test } from './app';

const greeting = (page: Page, name: string) =>
  page.getByText('Praise the Lord,').locator('..').filter({ hasText: name });

async function logOut(page: Page) {
  await openRoute(page, 'TabMore');
  await button(page, 'Logout').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click();
}

/** A browser lets tabs sleep: such a one hears nothing of the storage, nor from the chat server. */
async function sleepThroughNews(page: Page) {
  await page.route('**/socket.io/**', (route) => route.abort('connectionrefused'));
  await page.addInitScript(() =>
    window.addEventListener('storage', (event) => event.stopImmediatePropagation()),
  );
}

const stored = (page: Page) => page.evaluate(() => JSON.stringify(localStorage));

for (const wokenBy of ['news', 'a late answer', 'the end of her login']) {
  test(`${wokenBy} leads Anna's old tab to Daniel, who has signed in beside it`, async ({
    page,
    context,
    server,
  }) => {
    const tab = await context.newPage();
    if (wokenBy !== 'news') await sleepThroughNews(tab);
    await signedIn(page, 'anna');
    await tab.goto('/');
    await expect(greeting(tab, 'Anna Berg')).toBeVisible();
    // Any answer that is still to come would wake the tab before Daniel is there.
    await tab.waitForLoadState('networkidle');
    const late = await server.hold('api/dashboard');
    await button(tab, 'Refresh').click();
    await late.arrived();

    await logOut(page);
    await button(page, 'Close').click();
    await signIn(page, 'daniel');
    await expect(greeting(page, 'Daniel Osei')).toBeVisible();
    if (wokenBy === 'a late answer') await late.release();
    if (wokenBy === 'the end of her login') await button(tab, 'Like').first().click();
    await expect(greeting(tab, 'Daniel Osei')).toBeVisible();
    await late.release();
    expect(await stored(tab)).not.toContain('anna@vellora.test');
    await page.reload();
    await expect(greeting(page, 'Daniel Osei')).toBeVisible();
  });
}

for (const isAsleep of [false, true]) {
  const old = isAsleep ? 'a sleeping tab' : 'a tab';
  test(`${old} in the introduction leaves a login beside it alone`, async ({ page, context }) => {
    const tab = await context.newPage();
    if (isAsleep) await sleepThroughNews(tab);
    await tab.goto('/');
    await expect(button(tab, 'Skip')).toBeVisible();
    await signedIn(page, 'anna');
    await expect(greeting(page, 'Anna Berg')).toBeVisible();
    if (isAsleep) await button(tab, 'Skip').click();
    await expect(greeting(tab, 'Anna Berg')).toBeVisible();
    await page.reload();
    await expect(greeting(page, 'Anna Berg')).toBeVisible();
  });
}

test('two tabs of one member live beside each other', async ({ page, context }) => {
  const tab = await context.newPage();
  await signedIn(page, 'anna');
  await tab.goto('/');
  await expect(greeting(tab, 'Anna Berg')).toBeVisible();
  let restarts = 0;
  [page, tab].forEach((open) => open.on('load', () => (restarts += 1)));

  const post = (open: Page) => article(open, FIRE);
  await button(page, 'Refresh').click();
  await post(page).getByRole('button', { name: 'Like', exact: true }).click();
  await expect(post(page)).toContainText('You and 4 Others');
  await button(tab, 'Refresh').click();
  await expect(post(tab)).toContainText('You and 4 Others');
  expect(restarts).toBe(0);
});

test('two forgotten passwords are replaced beside each other, each with its own', async ({
  page,
  context,
}) => {
  const tabs = { anna: page, daniel: await context.newPage() };
  const inBoth = async (work: (tab: Page, name: string) => Promise<void>) => {
    for (const [name, tab] of Object.entries(tabs)) await work(tab, name);
  };

  await inBoth(async (tab, name) => {
    await tab.goto('/');
    await openRoute(tab, 'ForgotPassword');
    await field(tab, 'Email Address').fill(`${name}@vellora.test`);
    await button(tab, 'Send OTP').click();
    await field(tab, '6 digit code').fill('123456');
    await button(tab, 'Verify').click();
  });
  await inBoth(async (tab, name) => {
    await field(tab, 'Password').fill(`newof${name}`);
    await field(tab, 'Confirm Password').fill(`newof${name}`);
    await button(tab, 'Submit').click();
    await expect(tab.getByText('Your password has been changed.')).toBeVisible();
  });
  await button(page, 'Close').click();
  await signIn(page, 'anna', 'newofanna');
  await expect(greeting(page, 'Anna Berg')).toBeVisible();
});
