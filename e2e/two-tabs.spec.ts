/*
 * Runs the app in two tabs of one browser context, which share their storage, and checks that both
 * end up with the right account. One tab changes the login while the other is told by a storage
 * event, finds out through an answer, or has to be used first. The remaining tests make sure that
 * two tabs with the same login don't disturb each other and that two password resets stay apart.
 */
import type { Page } from '@playwright/test';

import {
  article,
  atRest,
  button,
  expect,
  field,
  FIRE,
  logOut,
  openRoute,
  signedIn,
  signInAgain,
  test,
} from './app';

/**
 * The name isn't part of the matched text itself, so the search goes up to the parent and filters
 * by the name there.
 */
const greeting = (page: Page, name: string) =>
  page.getByText('Praise the Lord,').locator('..').filter({ hasText: name });

/**
 * Simulates a tab that the browser has suspended: it learns nothing from the storage or the chat server.
 */
async function missAllNews(page: Page) {
  // Has to be called before the tab opens the app, since an init script runs on later page loads.
  // That also registers this listener ahead of the app's, so it can stop the event before they
  // hear it.
  await page.route('**/socket.io/**', (route) => route.abort('connectionrefused'));
  await page.addInitScript(() =>
    window.addEventListener('storage', (event) => event.stopImmediatePropagation()),
  );
}

const stored = (page: Page) => page.evaluate(() => JSON.stringify(localStorage));

for (const cause of ['a storage event', 'a late answer', 'the end of her login']) {
  test(`if another tab has changed from Anna to Daniel, her old tab follows after ${cause}`, async ({
    page,
    context,
    server,
  }) => {
    const tab = await context.newPage();
    // In the first case the tab must hear the storage event. In the others it would follow too
    // early and hide the cause under test.
    if (cause !== 'a storage event') await missAllNews(tab);
    await signedIn(page, 'anna');
    await tab.goto('/');
    await expect(greeting(tab, 'Anna Berg')).toBeVisible();
    // A later answer would change the tab before Daniel has signed in.
    await atRest(tab);
    // Keeps an answer to Anna's request on its way while the account changes in the other tab.
    const late = await server.hold('api/dashboard');
    await button(tab, 'Refresh').press('Enter');
    await late.arrived();

    await logOut(page);
    await signInAgain(page, 'daniel');
    await expect(greeting(page, 'Daniel Osei')).toBeVisible();
    if (cause === 'a late answer') await late.release();
    // Like sends a request from a tab that still shows Anna after her login has ended, so the tab
    // has to notice by itself.
    if (cause === 'the end of her login') await button(tab, 'Like').first().click();
    await expect(greeting(tab, 'Daniel Osei')).toBeVisible();
    // In the cases where the answer is still held, it arrives now, after the change. It must not
    // bring Anna's data back into the storage, which both tabs share, and the reload below checks
    // this from the other tab.
    await late.release();
    expect(await stored(tab)).not.toContain('anna@vellora.test');
    await page.reload();
    await expect(greeting(page, 'Daniel Osei')).toBeVisible();
  });
}

for (const isAsleep of [false, true]) {
  const old = isAsleep ? 'a suspended tab' : 'a tab';
  test(`${old} that shows the introduction opens the feed after a login in another tab`, async ({
    page,
    context,
  }) => {
    const tab = await context.newPage();
    if (isAsleep) await missAllNews(tab);
    await tab.goto('/');
    await expect(button(tab, 'Skip')).toBeVisible();
    await signedIn(page, 'anna');
    await expect(greeting(page, 'Anna Berg')).toBeVisible();
    // A suspended tab hears nothing of the login, so it takes a press on Skip to make it notice.
    // The other tab has to follow without one.
    if (isAsleep) await button(tab, 'Skip').click();
    await expect(greeting(tab, 'Anna Berg')).toBeVisible();
    await page.reload();
    await expect(greeting(page, 'Anna Berg')).toBeVisible();
  });
}

test('a member can use the app in two tabs at the same time', async ({ page, context }) => {
  const tab = await context.newPage();
  await signedIn(page, 'anna');
  await tab.goto('/');
  await expect(greeting(tab, 'Anna Berg')).toBeVisible();
  let restarts = 0;
  // Added after both tabs have loaded, so the first loads don't count. A tab that reloads because
  // of the other would raise the number above zero.
  [page, tab].forEach((open) => open.on('load', () => (restarts += 1)));

  const post = (open: Page) => article(open, FIRE);
  await button(page, 'Refresh').press('Enter');
  await button(post(page), 'Like').click();
  await expect(post(page)).toContainText('You and 4 Others');
  await button(tab, 'Refresh').press('Enter');
  await expect(post(tab)).toContainText('You and 4 Others');
  expect(restarts).toBe(0);
});

test('two members can set new passwords in two tabs at the same time', async ({
  page,
  context,
}) => {
  const tabs = { anna: page, daniel: await context.newPage() };
  // Works through the tabs one after the other. With two calls, both members have entered their
  // codes before either sets a password, so state kept in the shared storage could be mixed up.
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
  // Daniel's tab was the last to submit. If it had overwritten Anna's reset, her new password
  // might not work here.
  await signInAgain(page, 'anna', 'newofanna');
  await expect(greeting(page, 'Anna Berg')).toBeVisible();
});
