/*
 * Checks the Explore menu and what can be reached from it: the screens behind its entries, the
 * requests that these send, the pages from the server and the logout. The tests sign in as anna,
 * whose name is itself an entry of the menu. They open the menu through its tab at first, and
 * later return to it by its route, which is called More. Where the order of answers matters, a
 * test delays or holds back a request itself instead of relying on the speed of the server.
 */
import type { Page } from '@playwright/test';

import type { RouteName } from '../src/navigation/routes';
import {
  atRest,
  button,
  expect,
  expectRoute,
  heading,
  logOut,
  openRoute,
  signedIn,
  signInAgain,
  tabsAreLoaded,
  test,
} from './app';

async function openMenu(page: Page) {
  await page.getByRole('tab', { name: 'Explore' }).click();
  await expect(heading(page, 'Explore')).toBeVisible();
}

/**
 * The first text is the name of the button, which can differ a lot from the route. The first entry
 * is the member's own name, so the list fits only when anna is signed in.
 */
const destinations: [entry: string, route: RouteName][] = [
  ['Anna Berg', 'ProfileMain'],
  ['Create Post', 'CreatePost'],
  ['Write Testimony', 'MyTestimony'],
  ['Help Request', 'HelpRequest'],
  ['Prayer Request', 'PrayerRequest'],
  ['Book Live Events', 'EventMain'],
  ['Orvo Music', 'MusicMain'],
  ['Events', 'CreateEventMain'],
  ['Quiz', 'QuizMain'],
  ['Nearby Church', 'NearbyChurchMain'],
  ['Store', 'StoreMain'],
  ['News', 'NewsMain'],
  ["Ngo's", 'NgoMain'],
  ['Watch', 'WatchMain'],
  ['Explore Talent', 'TalentMain'],
  ['Matrimony', 'MatrimonyMain'],
  ['Referrals', 'Referrals'],
];

test('each entry of the menu opens its screen, and the menu hides the tab bar', async ({
  page,
}) => {
  test.slow();
  await signedIn(page, 'anna');
  await openMenu(page);
  for (const [entry, route] of destinations) {
    await button(page, entry).click();
    await expectRoute(page, route);
    await openRoute(page, 'More');
  }
  await expect(page.getByRole('tab')).toHaveCount(0);
  await button(page, 'Back').click();
  await expect(page.getByRole('tab')).toHaveCount(5);
});

test('a mini-app that is opened again sends its request only once', async ({ page, server }) => {
  const paths: [entry: string, path: string][] = [
    ['Quiz', 'api/getQuiz'],
    ['Store', 'shop/api/dashboard'],
    ['Matrimony', 'api/matrimonyDashboard'],
  ];
  await signedIn(page, 'anna');
  await openMenu(page);
  for (const [entry, path] of paths) {
    await button(page, entry).click();
    await atRest(page);
    await openRoute(page, 'More');
    // Counted after the first visit, so that only the requests of the second one make the
    // difference.
    const before = await server.forms(path);
    // An answer usually takes longer than opening a screen.
    await server.rule({ path, delay: 500, times: 2 });
    await button(page, entry).click();
    await atRest(page);
    expect(await server.forms(path), entry).toHaveLength(before.length + 1);
    await openRoute(page, 'More');
  }
});

test('pages from the server, such as the help, open in the app, and can be loaded again after a lost connection', async ({
  page,
  context,
  server,
}) => {
  // A frame locator is resolved anew at each use, so this one fits every page that is opened
  // below.
  const content = page.frameLocator('iframe');
  await signedIn(page, 'anna');
  await openMenu(page);
  for (const title of ['Help & Support', 'Settings & Privacy']) {
    await button(page, title).click();
    await expect(heading(page, title)).toBeVisible();
    await expect(content.getByRole('heading', { name: title })).toBeVisible();
    await page.goBack();
    await expectRoute(page, 'More');
  }

  await tabsAreLoaded(page, server);
  await context.setOffline(true);
  await openRoute(page, 'AboutChristanity');
  await expect(page.getByText('No Internet connection, please connect')).toBeVisible();
  await context.setOffline(false);
  await button(page, 'Try again').click();
  await expect(content.getByText('Who is Jesus?')).toBeVisible();
  await button(page, 'Back').click();
  await expectRoute(page, 'More');
});

test('a late answer to a logout doesn’t sign out the next member', async ({ page }) => {
  // The request is held back in the browser until release is called, so the server learns of the
  // logout only after daniel has signed in.
  const { promise: released, resolve: release } = Promise.withResolvers<void>();
  await page.route('**/api/logout', async (route) => {
    await released;
    await route.continue();
  });
  await signedIn(page, 'anna');
  await logOut(page);
  await signInAgain(page, 'daniel');
  await expect(page.getByRole('tab')).toHaveCount(5);

  // Starts to wait before the request is let go, as the answer could otherwise arrive unnoticed.
  const answered = page.waitForResponse('**/api/logout');
  release();
  await answered;
  // After loading the page anew, the app has to rely on the login that it has stored, so this
  // shows that the late answer has not removed it.
  await page.reload();
  await openMenu(page);
  await expect(button(page, 'Daniel Osei')).toBeVisible();
});
