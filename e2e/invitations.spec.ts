/*
 * Follows invitations to events from both sides: one member invites, and another accepts or
 * declines, in one test on two phones at once. The tests act through the screens and then compare
 * the forms that reached the server, which also shows that a double press sends only one. Held
 * answers let them check what the app shows before the server has replied, and what remains once
 * it has accepted or refused.
 */
import {
  button,
  dialog,
  expect,
  expectRoute,
  field,
  heading,
  openRoute,
  signedIn,
  tab,
  tapPush,
  test,
} from './app';

/** Anna's event to which nobody is invited yet. */
const event_id = '4';
/**
 * Both forms that Anna sends share these fields and differ in `type`: '1' for the first
 * invitation, '3' for the repeated one. The key is spelled as the server receives it.
 */
const DANIEL = { event_id, reciver_user_id: '2' };
const SENT = /^Sent to Daniel Osei/;

test('a member invites a friend, who declines with a reason and is invited again', async ({
  page,
  server,
  anotherPhone,
}) => {
  // Two members open several screens each, which takes long.
  test.slow();
  await signedIn(page, 'anna');
  await openRoute(page, 'SentInvitepeopleList', { id: event_id });
  await expect(button(page, /^Invite Samuel/)).toBeVisible();
  await field(page, 'Search For Friends').fill('osei');
  await expect(button(page, /^Invite Samuel/)).toHaveCount(0);
  await button(page, 'Invite Daniel Osei').dblclick();
  await expect(button(page, SENT)).toBeVisible();

  const daniel = await anotherPhone();
  await signedIn(daniel, 'daniel');
  await tab(daniel, 'Notification').click();
  await button(daniel, /Anna Berg invites you: Board Games and Soup/).click();
  await button(daniel, /^Reject Board Games/).click();
  const reason = field(daniel, 'Give your reason');
  // This reason is turned down with a message and isn't sent. The list of forms below holds just
  // the longer one, with its leading space kept.
  await reason.fill('Work');
  await button(daniel, 'Send').click();
  await expect(daniel.getByText('Reject Reason must be filled')).toBeVisible();
  await reason.fill(' Night shift.');
  await button(daniel, 'Send').click();
  await expectRoute(daniel, 'Notification');
  expect(await server.forms('api/acceptRejectInvite')).toEqual([
    { event_id, type: '2', reason: ' Night shift.' },
  ]);

  await openRoute(page, 'TabNotification');
  await button(page, /Daniel Osei can’t come/).click();
  await expectRoute(page, 'InvitedpeopleList');
  await expect(page.getByText('Rejected')).toBeVisible();
  await button(page, /Tap to view reject reason$/).click();
  await expect(dialog(page)).toContainText('Night shift.');
  await page.keyboard.press('Escape');
  await expect(dialog(page)).toHaveCount(0);
  await page.goBack();
  await button(page, 'Invite friends').click();
  await button(page, 'Re-invite Daniel Osei').click();
  await expect(button(page, SENT)).toBeVisible();
  await button(page, 'Back').click();
  await expectRoute(page, 'CreateEventMain');
  expect(await server.forms('api/sendInvite')).toEqual([
    { ...DANIEL, type: '1' },
    { ...DANIEL, type: '3' },
  ]);
});

test('an invitation that the server refuses is not shown as sent', async ({ page, server }) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'SentInvitepeopleList', { id: event_id });
  const refusal = { status: 400, message: 'Not today.' };
  const answer = await server.hold('api/sendInvite', { reply: refusal });
  await button(page, 'Invite Daniel Osei').click();
  await answer.arrived();
  // While the refusal is held, the invitation already counts as sent. Only the answer turns the
  // button back to "Invite".
  await expect(button(page, SENT)).toBeVisible();
  await answer.release();
  await expect(page.getByText('Not today.')).toBeVisible();
  await expect(button(page, 'Invite Daniel Osei')).toBeVisible();
});

test('a member opens the invitations from a push message, and accepts some of them', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'CreateEventMain');
  await tapPush(page, { type: '10' });
  const open = button(page, /^Confirm /);
  await expect(open).toHaveCount(3);
  // The second press must not accept the next invitation as well: one row of three disappears, and
  // event 7 appears once in the forms below.
  await button(page, 'Confirm Blessing of the Babies').dblclick();
  await expect(dialog(page)).toContainText('Request accepted');
  await button(page, 'Close').click();
  await expect(open).toHaveCount(2);

  await button(page, 'Confirm Raising the Barn Roof').click();
  await dialog(page).getByRole('link', { name: 'Details' }).click();
  await expectRoute(page, 'EventDetailsScreen');
  await expect(heading(page, 'Raising the Barn Roof')).toBeVisible();
  await expect(button(page, 'Already accepted, Tap to reject')).toBeVisible();
  expect(await server.forms('api/acceptRejectInvite')).toEqual([
    { event_id: '7', type: '1', reason: '' },
    { event_id: '6', type: '1', reason: '' },
  ]);
  expect(await server.forms('api/getSingleEvent')).toEqual([{ id: '6' }]);

  // The accepted event is among the coming ones even before the answer has arrived.
  await openRoute(page, 'InviteAllList');
  // The hold has to be in place before the press, or the answer could arrive before the other
  // screen is checked.
  const answer = await server.hold('api/acceptRejectInvite');
  await button(page, /^Confirm Night Bus/).click();
  await answer.arrived();
  await openRoute(page, 'CreateEventMain');
  const coming = button(page, /^\d+ Days Left Night Bus/);
  await expect(coming).toBeVisible();
  const reads = async () => (await server.requests('api/eventGDashboard')).length;
  // The number is taken while the answer is still held. A higher one after the release means that
  // the dashboard was read again, and the event has to survive that new list.
  const before = await reads();
  await answer.release();
  await expect.poll(reads).toBeGreaterThan(before);
  await expect(coming).toBeVisible();
});
