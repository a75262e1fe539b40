/*
 * Drives the settings for privacy, notifications, activity, locking and blocking in a real
 * browser, against a local server that records what it receives. The journeys sign in, open a
 * screen by its route, act as a member would, and then compare what the page shows; several also
 * compare the recorded forms. Where an answer has to be slow, lost or refused, the hold or rule is
 * set before the press that sends the request. Journeys about what others see use a second phone,
 * whose page has its own login.
 */
import type { Page } from '@playwright/test';

import type { LocalServer } from '../server/client.ts';
import {
  article,
  blockFriend,
  button,
  expect,
  field,
  openChat,
  openRoute,
  radio,
  signedIn,
  test,
  writeMessage,
} from './app';

/**
 * Several kinds of settings go to this one path and differ only in the field they send, so holds,
 * rules and recorded forms all use it.
 */
const SET = 'api/privacySetting';

/**
 * A string matches any part of the accessible name, so 'Show when you' finds a switch with a
 * longer label. It must fit one switch only, because a click on several matches fails.
 */
const flag = (page: Page, name: string) => page.getByRole('switch', { name });

/**
 * Gives the recorded forms in the order in which they came. The values are texts, so a comparison
 * needs '4' and not 4.
 */
const decisions = (server: LocalServer) => server.forms(SET);

test('members decide who sees their posts and who may send them requests', async ({
  page: daniel,
  anotherPhone,
  server,
}) => {
  const anna = await anotherPhone();
  await signedIn(anna, 'anna');
  // Shows that the posts are in the feed beforehand. Without this, their absence at the end would
  // prove nothing.
  await expect(article(anna, 'Daniel Osei')).not.toHaveCount(0);

  await signedIn(daniel, 'daniel');
  await openRoute(daniel, 'PostProfileSetting');
  await button(daniel, 'Who can see your posts? Public').click();
  await expect(radio(daniel, 'Public')).toBeChecked();
  await radio(daniel, 'Only me').click();
  await button(daniel, 'Save').click();
  await expect(button(daniel, 'Who can see your posts? Only me')).toBeVisible();
  await button(daniel, /^Who can send you friend request/).click();
  await radio(daniel, 'None').click();
  await button(daniel, 'Save').click();
  await expect(button(daniel, 'Who can send you friend request? None')).toBeVisible();
  // Each Save sends just the field of its own question. 'Only me' and 'None' both travel as '4'.
  expect(await decisions(server)).toEqual([{ my_posts: '4' }, { friend_request: '4' }]);
  await openRoute(daniel, 'CreatePost');
  // The choice for existing posts is also the audience that a new post starts with.
  await expect(button(daniel, 'Audience: Only Me')).toBeVisible();

  await anna.reload();
  // Right after a reload the feed is still empty, and a count of zero would pass too early.
  // Waiting for some article first makes the next check meaningful.
  await expect(anna.getByRole('article')).not.toHaveCount(0);
  await expect(article(anna, 'Daniel Osei')).toHaveCount(0);
});

test('a member chooses an audience by keyboard, and the focus returns to its question', async ({
  page,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'PostProfileSetting');
  // Matches only the start of the name, because the chosen answer is a part of the name and
  // changes during the test.
  const question = button(page, /^Who can see your posts/);
  await question.press('Enter');
  await radio(page, 'Only me').press('Space');
  await button(page, 'Save').press('Enter');
  await expect(question).toContainText('Only me');
  await expect(question).toBeFocused();
});

test('switches that are pressed quickly are all saved, and a refused one is turned back', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'ProfileNotification');
  // Must come before the presses, so that all four are made while no answer has arrived.
  const answer = await server.hold(SET);
  // 'Videos' is pressed twice and so ends where it began, which is on. 'Comments' and 'Events' are
  // pressed once and end off.
  for (const name of ['Comments', 'Videos', 'Events', 'Videos']) await flag(page, name).click();
  const expectTurned = async () => {
    // 'Articles' is not pressed at all, and shows that the other switches leave it alone.
    for (const name of ['Comments', 'Events']) await expect(flag(page, name)).not.toBeChecked();
    for (const name of ['Videos', 'Articles']) await expect(flag(page, name)).toBeChecked();
  };
  await expectTurned();
  await answer.release();
  // Merges the forms in order, so a later value replaces an earlier one. The result is the same
  // whether the two presses of 'Videos' arrive as '2' and then '1' or are combined into one form.
  const last = async () => Object.assign({}, ...(await decisions(server))) as object;
  await expect.poll(last).toEqual({ comment_alert: '2', video: '1', events: '2' });
  await page.reload();
  await openRoute(page, 'ProfileNotification');
  await expectTurned();

  await openRoute(page, 'ActiveStatus');
  const refusal = await server.hold(SET, { reply: { status: 400, message: 'Not today.' } });
  await flag(page, 'Show when you').click();
  // The request is at the server but unanswered here, so the next line sees the switch as the
  // press left it, before the refusal turns it back.
  await refusal.arrived();
  await expect(flag(page, 'Show when you')).not.toBeChecked();
  await refusal.release();
  await expect(page.getByText('Not today.')).toBeVisible();
  await expect(flag(page, 'Show when you')).toBeChecked();
});

test('members who hide their activity never appear online, even after a new login', async ({
  page: anna,
  anotherPhone,
  server,
}) => {
  // Covers both forms of the presence line, so a count of zero means that neither is shown.
  const presence = anna.getByText(/^(Online|last seen .*)$/);

  const daniel = await anotherPhone();
  await signedIn(daniel, 'daniel');
  await signedIn(anna, 'anna');
  await openChat(anna, 'daniel');
  await expect(presence).toHaveText('Online');
  await openRoute(daniel, 'ActiveStatus');
  await flag(daniel, 'Show when you').click();
  // The choice has to be stored before the new phone signs in, or that login could still see the
  // old setting.
  await expect.poll(() => decisions(server)).toEqual([{ active_status: '2' }]);
  await anna.goBack();

  const newPhone = await anotherPhone();
  await signedIn(newPhone, 'daniel');
  await openChat(newPhone, 'anna');
  await openChat(anna, 'daniel');
  await expect(field(anna, 'Message')).toBeVisible();
  // A message that gets through proves that the new phone is connected to Anna's. Only then does
  // the missing presence say something.
  await writeMessage(newPhone, 'Good evening');
  await expect(anna.getByText('Good evening')).toBeVisible();
  await expect(presence).toHaveCount(0);
  const asked = (await server.sent('onlineStatus')) as { sender_id: number }[];
  // Daniel is member 2 in the other journeys, so a 2 in this list would mean that one of his
  // phones had announced him.
  expect(asked.map(({ sender_id }) => sender_id)).toEqual([1, 1]);
});

test('a double tap locks the profile and doesn’t unlock it, even if the answer is lost', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'ProfileLocking');
  await expect(button(page, 'Lock Profile')).toBeVisible();
  await server.rule({ path: SET, lose: true });
  await button(page, 'Lock Profile').dblclick();
  await expect(button(page, 'Unlock Profile')).toBeVisible();
  await expect(page.getByRole('img', { name: 'Locked' })).toBeVisible();
  // Exactly one form with '1' means that the second tap sent nothing, although the first request
  // got no answer.
  expect(await decisions(server)).toEqual([{ profile_lock: '1' }]);
});

test('a member sees the devices on which they are signed in', async ({ page, anotherPhone }) => {
  // The second login of the same account, which makes two rows in the list of devices.
  await signedIn(await anotherPhone(), 'anna');
  await signedIn(page, 'anna');
  await openRoute(page, 'ControlAlert');
  await expect(page.getByText('Web browser')).toHaveCount(2);
  await expect(flag(page, 'Send login notification')).not.toBeChecked();
});

test('the posts of a blocked member return to the feed when the member is unblocked', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await expect(article(page, 'Daniel Osei')).not.toHaveCount(0);
  await blockFriend(page, 'Daniel Osei');
  await openRoute(page, 'TabDashboard');
  await expect(article(page, 'Daniel Osei')).toHaveCount(0);

  await openRoute(page, 'Blocking');
  await expect(button(page, 'Unblock Dora Kovacs')).toBeVisible();
  await button(page, 'Unblock Daniel Osei').click();
  const dialog = page.getByRole('dialog', { name: 'Unblock Daniel Osei' });
  const path = 'api/acceptRejectBlockfriendRequest';
  // Refuses one request only, so the second press in the same dialog succeeds.
  await server.rule({ path, times: 1, reply: { status: 400, message: 'Not today.' } });
  // Searched inside the dialog, because the list behind it has buttons whose names also begin with
  // 'Unblock'.
  await dialog.getByRole('button', { name: 'Unblock' }).click();
  await expect(page.getByText('Not today.')).toBeVisible();
  await dialog.getByRole('button', { name: 'Unblock' }).click();
  await expect(button(page, 'Unblock Daniel Osei')).toHaveCount(0);
  await expect(button(page, 'Unblock Dora Kovacs')).toBeVisible();
  const sent = await server.forms(path);
  const unblock = { request_user_id: '2', status: '5' };
  // Status '4' blocks and '5' unblocks. The unblocking appears twice, once refused and once
  // accepted.
  expect(sent).toEqual([{ request_user_id: '2', status: '4' }, unblock, unblock]);
  await openRoute(page, 'TabDashboard');
  await expect(article(page, 'Daniel Osei')).not.toHaveCount(0);
});
