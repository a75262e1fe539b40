/*
 * Works through Anna's notifications with presses, drags and the keyboard, and checks that the
 * list and the server agree on what was read or deleted. Most tests begin with openList, which
 * changes the texts on their way from the server so that each entry carries its id. The lookups by
 * id, entry and checkbox, depend on this and find nothing without it. The tests that don't use
 * openList find their rows by other words. Held answers show what the page does before the server
 * has replied.
 */
import type { Locator, Page } from '@playwright/test';

import type { Rule } from '../server/local.ts';
import type { NotificationEntry } from '../src/core/records/notifications';
import {
  atRest,
  button,
  expect,
  expectRoute,
  heading,
  openRoute,
  pullDown,
  pressLong,
  scrollTo,
  signedIn,
  tapPush,
  test,
} from './app';

/**
 * The colon ends the number, so a search for 3 doesn't match "No. 31:". The same holds for the
 * checkboxes.
 */
const entry = (page: Page, id: number) =>
  page.getByRole('button', { name: new RegExp(`^No. ${id}:`) });
const checkbox = (page: Page, id: number) => page.getByRole('checkbox', { name: `No. ${id}:` });

/** Opens Anna's notifications, and adds the id to each text, so that the journey can find it. */
async function openList(page: Page) {
  // Set up before signing in, so that the very first load of the list is changed too.
  await page.route('**/api/EventNotification', async (route) => {
    const response = await route.fetch();
    const reply = (await response.json()) as { data?: NotificationEntry[] };
    // A reply without data stays without it, so a refusal reaches the app as the server sent it.
    const data = reply.data?.map((row) => ({ ...row, subject: `No. ${row.id}: ${row.subject}` }));
    await route.fulfill({ response, json: { ...reply, data } });
  });
  await signedIn(page, 'anna');
  await page.getByRole('tab', { name: 'Notification' }).click();
  await expect(heading(page, 'Notifications')).toBeVisible();
}

/** Drags an entry sideways between two x positions, and returns its y position. */
async function drag(page: Page, row: Locator, from: number, to: number) {
  const box = (await row.boundingBox())!;
  const y = box.y + box.height / 2;
  await page.mouse.move(from, y);
  await page.mouse.down();
  // Moves in eight steps, so that the page sees a movement as from a finger and not a single jump.
  await page.mouse.move(to, y, { steps: 8 });
  await page.mouse.up();
  return y;
}

/** Drags an entry to the left, and presses the button to delete it that appears there. */
async function swipeAndDelete(page: Page, row: Locator) {
  const y = await drag(page, row, 300, 180);
  // The entry has to slide aside before the button at x 350 is free. An earlier press could hit
  // the entry itself.
  await expect.poll(async () => (await row.boundingBox())!.x).toBeLessThan(-50);
  await page.mouse.click(350, y);
}

test('a member opens the post of an unread notification, which is then shown as read', async ({
  page,
  server,
}) => {
  await openList(page);
  await expect(heading(page, 'Today')).toBeVisible();
  // However many entries are from yesterday, their heading may appear only once.
  await expect(heading(page, 'Yesterday')).toHaveCount(1);

  const unread = page.getByRole('img', { name: 'Unread' });
  await expect(entry(page, 31).locator(unread)).toBeVisible();
  // Dragging an entry to the right doesn't open it.
  await drag(page, entry(page, 31), 100, 220);
  await expectRoute(page, 'Notification');
  await entry(page, 31).click();
  await expectRoute(page, 'PostDetail');
  await page.goBack();
  await expect(entry(page, 31)).toBeVisible();
  await expect(entry(page, 31).locator(unread)).toHaveCount(0);
  const [read] = await server.forms('api/updateNotification', 1);
  expect(read).toEqual({ notification_id: '31', type: '1' });
});

test('a member selects notifications far apart in the list, and deletes them together', async ({
  page,
  server,
}) => {
  await openList(page);
  await pressLong(page, entry(page, 31), checkbox(page, 31));
  // The long press only brings up the checkboxes. Number 31 is therefore tapped as well: had it
  // been chosen already, this tap would clear it.
  for (const id of [31, 17, 25]) {
    await scrollTo(page, entry(page, id));
    await entry(page, id).click();
    await expect(checkbox(page, id)).toBeChecked();
  }
  // Scrolls back up, because the choice has to survive while its entry is far out of view.
  await scrollTo(page, entry(page, 31), -500);
  await expect(checkbox(page, 31)).toBeChecked();

  await button(page, 'Delete the chosen').click();
  await button(page, 'Confirm').click();
  await expect(entry(page, 31)).toHaveCount(0);
  await expect(page.getByRole('checkbox')).toHaveCount(0);
  // The ids go out in one request, in the order in which they were chosen and not in that of the
  // list.
  expect(await server.forms('api/deleteMultipleNotification', 1)).toEqual([
    { notification_id: '31,17,25' },
  ]);

  await page.getByRole('tab', { name: 'Vellora' }).click();
  await page.getByRole('tab', { name: 'Notification' }).click();
  // Wait for an entry that must be there first. Otherwise the next check could pass on a list that
  // is still empty.
  await expect(entry(page, 14)).toBeVisible();
  await expect(entry(page, 31)).toHaveCount(0);
});

test('the Tab key moves to the tab bar, to a notification and to its Delete button, in this order', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  // Opens the list from a push message. A press on the tab bar would move the focus there, and the
  // first Tab key would start from the wrong place.
  await tapPush(page, { type: '8' });
  const row = page.getByRole('button', { name: /Unread/ }).first();
  await expect(row).toBeVisible();
  const focused = page.locator(':focus');
  for (const name of ['Vellora', 'Friends', 'Event', 'Notification', 'Explore']) {
    await page.keyboard.press('Tab');
    await expect(page.getByRole('tab', { name })).toBeFocused();
  }
  await page.keyboard.press('Tab');
  await expect(button(page, 'Refresh')).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(row).toBeFocused();
  const words = await row.textContent();
  await page.keyboard.press('Tab');
  // The label is "Delete" followed by the subject of its entry. If it has another form, subject is
  // undefined and the next check fails.
  const [, subject] = /^Delete (.+)/.exec((await focused.getAttribute('aria-label')) ?? '') ?? [];
  expect(words).toContain(subject);
  await page.keyboard.press('Enter');
  await expect.poll(() => server.requests('api/deleteNotification')).toHaveLength(1);
});

test('the button to refresh the list keeps the keyboard focus', async ({ page, server }) => {
  await openList(page);
  await atRest(page);
  // Held only after the page has come to rest, so the answer that waits is that of the button and
  // not of the first load.
  const answer = await server.hold('api/EventNotification');
  const refresh = button(page, 'Refresh');
  await refresh.press('Enter');
  await answer.arrived();
  await expect(refresh.getByRole('progressbar')).toBeVisible();
  // The spinner appears inside the button. If it took the button's place instead, the focus would
  // be lost.
  await expect(refresh).toBeFocused();
  await answer.release();
  await expect(refresh.getByRole('progressbar')).toHaveCount(0);
  await expect(refresh).toBeFocused();
});

test('a member can scroll to the end of the list while its first page is being loaded again', async ({
  page,
  server,
}) => {
  await openList(page);
  await expect(entry(page, 31)).toBeVisible();
  await page.getByRole('tab', { name: 'Vellora' }).click();
  const top = await server.hold('api/EventNotification');
  await page.getByRole('tab', { name: 'Notification' }).click();
  await top.arrived();
  // The member is already further down when the new first page arrives. It must not cut off the
  // later entries, or the end could not be reached.
  await scrollTo(page, entry(page, 14));
  await top.release();
  await scrollTo(page, page.getByText('No more data at the moment'));
});

test('a member deletes a notification by swiping it', async ({ page, server }) => {
  await openList(page);
  await swipeAndDelete(page, entry(page, 31));
  await expect(entry(page, 31)).toHaveCount(0);
  // Listens before the pull, so that the request can't be missed.
  const asked = page.waitForRequest('**/api/EventNotification');
  await pullDown(page);
  await asked;
  await expect(entry(page, 14)).toBeVisible();
  await expect(entry(page, 31)).toHaveCount(0);
  expect(await server.forms('api/deleteNotification', 1)).toEqual([{ notification_id: '31' }]);
  // Swiping and deleting an entry must not mark it as read.
  expect(await server.requests('api/updateNotification')).toEqual([]);
});

/**
 * Each row holds the words for the title, the way the deletion fails, and the message that the
 * member has to see.
 */
const failures: [what: string, rule: Partial<Rule>, message: string][] = [
  ['refused', { reply: { status: 400, message: 'Not today.' } }, 'Not today.'],
  // With a reply, the server doesn't delete the entry, which could then be missing in a list that loads meanwhile.
  // The browser itself repeats a request if an open connection closes, so several must fail.
  ['not answered', { reply: {}, lose: true, times: 5 }, 'Please check your internet connection'],
];
for (const [what, rule, message] of failures) {
  test(`a deleted notification comes back if the request is ${what}`, async ({ page, server }) => {
    await openList(page);
    const answer = await server.hold('api/deleteNotification', rule);
    await swipeAndDelete(page, entry(page, 31));
    // The entry disappears before the answer is there. Only the failure brings it back.
    await expect(entry(page, 31)).toHaveCount(0);
    await answer.release();
    await expect(page.getByText(message)).toBeVisible();
    await expect(entry(page, 31)).toBeVisible();
  });
}

test('deleting a notification after the login has expired opens the login form', async ({
  page,
  server,
}) => {
  await openList(page);
  // The app takes this status as an expired login, so it leaves the list instead of just showing a
  // message.
  await server.rule({ path: 'api/deleteNotification', reply: { status: 603 } });
  await swipeAndDelete(page, entry(page, 31));
  await expectRoute(page, 'Login');
});

test('a double tap deletes only one booking notification', async ({ page, server }) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'BookingNotification');
  // Several entries have the same label, so the test counts them instead of naming one.
  const deletions = button(page, 'Delete New comment');
  await expect(deletions.first()).toBeVisible();
  await atRest(page);
  const late = await server.hold('api/deleteNotification');
  await deletions.first().dblclick();
  await late.arrived();
  // Counted while the deletion is still waiting. This list drops an entry only after the answer,
  // so one less at the end means that one was deleted.
  const before = await deletions.count();
  await late.release();
  await expect(deletions).toHaveCount(before - 1);
  expect(await server.requests('api/deleteNotification', 1)).toHaveLength(1);
});
