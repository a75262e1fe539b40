/*
 * Plays through finding, requesting, accepting, searching, removing and blocking friends in a
 * browser, against a server that records the requests it gets. A test signs in, opens a screen by
 * its route, acts on it by accessible names, and then compares the screen with what the server
 * received. Where timing matters, an answer is held back, so that the screen can be checked before
 * and after it. The tests rely on fixed starting data, so new sample members or friendships can
 * change the expected counts and ids.
 */
import type { Page } from '@playwright/test';

import {
  atRest,
  button,
  expect,
  expectRoute,
  heading,
  openRoute,
  scrollTo,
  signedIn,
  tab,
  tapPush,
  test,
} from './app';

/**
 * Several actions share this path and differ in the status they send. The tests below expect '1'
 * for accepting, '2' for rejecting, '3' for unfriending, '4' for blocking and '6' for reporting.
 */
const ACTIONS = 'api/acceptRejectBlockfriendRequest';

const field = (page: Page) => page.getByRole('textbox', { name: 'Search for friends' });
const friend = (page: Page, name: string) => button(page, `Options for ${name}`);

/**
 * Goes from the friend's options through the chosen action to its confirmation. The selector at
 * the end matches roles that end in "dialog", so an alertdialog counts too, and callers can press
 * something else right after this returns.
 */
async function chooseFor(page: Page, name: string, action: 'Unfriend' | 'Block' | 'Report') {
  await friend(page, name).click();
  await page.getByRole('button', { name: `${action} ${name}` }).click();
  await button(page, 'Confirm').click();
  // A closed dialog still covers the page for a moment, in case of a double press.
  await expect(page.locator('[role$=dialog]')).toHaveCount(0);
}

test('a member finds somebody by name and sends a request, and both are friends once it is accepted', async ({
  page: ruth,
  anotherPhone,
  server,
}) => {
  await signedIn(ruth, 'ruth');
  await openRoute(ruth, 'TabFriends');
  await expect(tab(ruth, 'Friend Requests (1)')).toBeVisible();

  const anna = await anotherPhone();
  await signedIn(anna, 'anna');
  await openRoute(anna, 'TabFriends');
  await button(anna, 'Search').click();
  // The text is typed key by key, yet the check further down expects a single search, for "ruth
  // k". A request for each key would make that list longer.
  await field(anna).pressSequentially('ruth k');
  await expect(button(anna, 'Add Matthias Brandt')).toHaveCount(0);
  await server.rule({ path: 'api/addfriend', lose: true });
  await button(anna, 'Add Ruth Keller').click();
  await expect(anna.getByText('Friend Requset Send To Ruth Keller')).toBeVisible();
  await expect(button(anna, 'Add Ruth Keller')).toHaveCount(0);
  expect(await server.values('api/getFriendRequestList', 'search')).toEqual(['ruth k']);
  expect(await server.values('api/addfriend', 'request_user_id')).toEqual(['3']);

  await tapPush(ruth, { type: '2' });
  await expect(tab(ruth, 'Friend Requests (2)')).toHaveAttribute('aria-selected', 'true');
  // After the first press, the next request moves to this place. The second press must not reject it.
  await button(ruth, 'Reject Grace Okafor').dblclick();
  await expect(ruth.getByText('Grace Okafor Request Removed.')).toBeVisible();
  await expect(tab(ruth, 'Friend Requests (1)')).toBeVisible();
  await expect(tab(ruth, 'Friends, 1 requests')).toBeVisible();
  await button(ruth, 'Accept Anna Berg').click();
  await expect(ruth.getByText('You are friends now.')).toBeVisible();
  await expect(tab(ruth, 'Friend Requests')).toBeVisible();
  await expect(heading(ruth, 'Invitations')).toHaveCount(0);
  // Exactly two entries, in order: the rejection and then the acceptance. A second entry from the
  // double press would show up here.
  expect(await server.values(ACTIONS, 'status')).toEqual(['2', '1']);

  await tab(ruth, 'Your Friends').click();
  await expect(friend(ruth, 'Anna Berg')).toBeVisible();
  await openRoute(anna, 'TabFriends');
  await expect(friend(anna, 'Ruth Keller')).toBeVisible();
});

test('a notification about a friend request loads the requests once, wherever the member is', async ({
  page,
  server,
}) => {
  const loaded = async () => (await server.requests('api/getFriendRequestList')).length;
  await signedIn(page, 'ruth');
  // The first two rounds start from another screen, the third from the requests themselves.
  // `times` counts from 0, so the expected totals are 1, 2 and 3.
  for (const [times, elsewhere] of [true, true, false].entries()) {
    if (elsewhere) await openRoute(page, 'TabMore');
    await tapPush(page, { type: '2' });
    await expect(tab(page, 'Friend Requests (1)')).toHaveAttribute('aria-selected', 'true');
    await expect.poll(loaded).toBe(times + 1);
    // The poll above ends as soon as the number is right. A second load could still follow, so the
    // count is read again once the page has settled.
    await atRest(page);
    expect(await loaded()).toBe(times + 1);
  }
});

test('after a request has been accepted by keyboard, the next row has the focus', async ({
  page,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'TabFriends');
  await tab(page, 'Friend Requests (3)').press('Enter');
  const buttons = button(page, /^(Accept|Add) /);
  // The names are read before the first press, because an accepted row loses its button. For the
  // third request the next name is `names[3]`, so at least one more row has to follow the three.
  const names = await buttons.evaluateAll((all) => all.map((one) => one.ariaLabel!));
  for (const [index, name] of names.slice(0, 3).entries()) {
    const next = names[index + 1].replace(/^\w+ /, '');
    await button(page, name).focus();
    // Without a release in between, Playwright marks the second `down` as a repeat, as a held key
    // does.
    await page.keyboard.down('Enter');
    await expect(button(page, name)).toHaveCount(0);
    // Some people hold the key for a while. That must not press the next row.
    await page.keyboard.down('Enter');
    await page.keyboard.up('Enter');
    await expect(page.locator(':focus')).toContainText(next);
  }
});

test('a removed friend disappears from the list, and comes back if the server refuses it', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'TabFriends');
  await expect(heading(page, '61 Friends')).toBeVisible();
  await expect(friend(page, 'Helena Haldane')).toHaveCount(0);
  await scrollTo(page, friend(page, 'Helena Haldane'));

  await chooseFor(page, 'Helena Haldane', 'Unfriend');
  await expect(page.getByText('Helena Haldane unfriend successfully!')).toBeVisible();
  await expect(friend(page, 'Helena Haldane')).toHaveCount(0);

  const refusal = { status: 400, message: 'Not today.' };
  // The refusal waits until it is released. So the test can see that the friend goes at once,
  // before any answer, and returns with the server's message.
  const answer = await server.hold('api/acceptRejectBlockfriendRequest', { reply: refusal });
  await chooseFor(page, 'Adam Fisher', 'Block');
  await answer.arrived();
  await expect(friend(page, 'Adam Fisher')).toHaveCount(0);
  await answer.release();
  await expect(page.getByText('Not today.')).toBeVisible();
  await expect(friend(page, 'Adam Fisher')).toBeVisible();
  await expect(page.getByText('blocked successfully!')).toHaveCount(0);

  await page.mouse.wheel(0, -9000);
  // 61 less the one unfriended. The refused block must not lower the number again.
  await expect(heading(page, '60 Friends')).toBeVisible();
  expect(await server.values('api/getFriendList', 'page')).toContain('2');
  expect(await server.values(ACTIONS, 'status')).toEqual(['3', '4']);
  expect(await server.values(ACTIONS, 'request_user_id')).toEqual(['47', '48']);
});

test('a search finds every friend, including those who haven’t been loaded yet', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'MyFriendsList');
  await expect(friend(page, 'Daniel Osei')).toBeVisible();
  // Held from before the typing, so the first count comes from friends that are already loaded: 4
  // match. The server's answer then raises it to 6.
  const answer = await server.hold('api/getFriendList');
  await field(page).fill('lind');
  await expect(friend(page, 'Daniel Osei')).toHaveCount(0);
  await answer.arrived();
  await expect(heading(page, '4 Friends')).toBeVisible();
  await answer.release();
  await expect(friend(page, 'Emil Lindahl')).toBeVisible();
  await expect(heading(page, '6 Friends')).toBeVisible();

  await field(page).fill('haldane');
  await expect(friend(page, 'Helena Haldane')).toBeVisible();
  expect(await server.values('api/getFriendList', 'search')).toEqual(['lind', 'haldane']);
  await chooseFor(page, 'Helena Haldane', 'Unfriend');
  await expect(page.getByText('Helena Haldane Unfriend Successfully.')).toBeVisible();
  await expect(page.getByText('No friends to show')).toBeVisible();
  await button(page, 'Clear search').click();
  await expect(heading(page, '60 Friends')).toBeVisible();
});

test('a late answer to an older search changes nothing, and the latest searches are kept', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'SearchFriends');
  await expect(page.getByText('No Recent Searches')).toBeVisible();
  await expect(button(page, 'Add Ruth Keller')).toBeVisible();
  const older = await server.hold('api/getFriendRequestList');
  await field(page).fill('ruth');
  await older.arrived();
  await field(page).fill('salome ');
  await expect(button(page, 'Add Salome Abebe')).toBeVisible();
  await older.release();
  await atRest(page);
  await expect(button(page, 'Add Ruth Keller')).toHaveCount(0);

  await field(page).press('Enter');
  await page.getByRole('button', { name: /^Salome Abebe/ }).click();
  await expectRoute(page, 'FriendsProfileMain');
  await page.goBack();
  await button(page, 'Clear search').click();
  // Two entries are kept, the text searched for and the member opened from it. Their buttons show
  // no text, so the two empty strings check the number as well.
  await expect(page.getByRole('button', { name: /^Forget/ })).toHaveText(['', '']);
  await button(page, 'Forget Salome Abebe').click();
  await button(page, 'salome').click();
  await expect(field(page)).toHaveValue('salome ');
  await expect(button(page, 'Add Ruth Keller')).toHaveCount(0);
  await expect(button(page, 'Add Salome Abebe')).toBeVisible();
});

test('more people are loaded if the first page doesn’t fill the screen', async ({
  page,
  server,
}) => {
  await signedIn(page, 'daniel');
  await openRoute(page, 'SearchFriends');
  await expect
    .poll(() => server.values('api/getFriendRequestList', 'page'))
    .toEqual(expect.arrayContaining(['1', '2']));
});

test('a blocked member also disappears from the list of a friend’s friends', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'FriendsList', { user_id: 2 });
  await expect(heading(page, '21 Friends')).toBeVisible();
  await expect(friend(page, 'Anna Berg')).toHaveCount(0);
  await chooseFor(page, 'Samuel Lindqvist', 'Report');
  await expect(page.getByText('Thank you. We will look at this profile.')).toBeVisible();
  await chooseFor(page, 'Samuel Lindqvist', 'Block');
  await expect(page.getByText('Samuel Lindqvist Blocked Successfully.')).toBeVisible();
  // Reporting leaves the list as it is; only the block takes one from 21. The blocked member was
  // also Anna's own friend, so her list drops from 61 to 60 below.
  await expect(heading(page, '20 Friends')).toBeVisible();
  await expect(friend(page, 'Samuel Lindqvist')).toHaveCount(0);
  expect(await server.values(ACTIONS, 'status')).toEqual(['6', '4']);
  await openRoute(page, 'TabFriends');
  await expect(heading(page, '60 Friends')).toBeVisible();
});
