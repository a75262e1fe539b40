/*
 * Browser tests of how members of the matrimony pages find each other, connect and part again.
 * Where two members are needed, each has a page of their own, so that one can act while the other
 * still looks at older data. The tests check what each page shows after such a change, above all
 * that contact details appear only during a connection. They also compare the forms that reached
 * the server.
 */
import {
  atRest,
  button,
  expect,
  expectRoute,
  field,
  heading,
  openRoute,
  sendElsewhere,
  signedIn,
  tab,
  test,
  text,
} from './app';

const DANIEL = 2;
const RUTH = 3;
const RUTHS_NUMBER = '9000000002';

test('two members connect and see each other’s contacts, until one ends the connection', async ({
  page: daniel,
  anotherPhone,
  server,
}) => {
  const ruth = await anotherPhone();
  await signedIn(daniel, 'daniel');
  await signedIn(ruth, 'ruth');

  await openRoute(daniel, 'MatrimonyViewAll', { viewType: 1 });
  // The card is the parent of the button with Ruth's name. A locator is looked up anew at each
  // use, so it still works after the list has changed.
  const card = button(daniel, 'Ruth Keller').locator('..');
  await button(card, 'Connect with Ruth').click();
  await expect(text(card, 'Pending')).toBeVisible();
  // Form values arrive as text, so the id 3 is compared as '3'.
  expect(await server.forms('api/addConnection')).toEqual([{ request_user_id: `${RUTH}` }]);

  // The answer must not contain the phone number, which Daniel may not see yet.
  const answer = daniel.waitForResponse('**/api/getUserDetails');
  await button(card, 'Ruth Keller').click();
  expect(await (await answer).text()).not.toContain(RUTHS_NUMBER);
  await expect(button(daniel, 'Request Sent')).toBeDisabled();
  await expect(text(daniel, 'Born on **/**/***')).toBeVisible();

  await openRoute(ruth, 'MatrimonyMain');
  await button(ruth, 'Connection requests').click();
  await button(ruth, 'Accept Daniel Osei').click();
  await expect(heading(ruth, 'All request (0)')).toBeVisible();
  expect(await server.forms('api/acceptRejectConnectionRequest')).toEqual([
    { request_user_id: `${DANIEL}`, status: '1' },
  ]);

  // Daniel's page was loaded before Ruth accepted, so it is refreshed before her contacts are
  // expected.
  await button(daniel, 'Refresh').press('Enter');
  await expect(text(daniel, RUTHS_NUMBER)).toBeVisible();
  await expect(text(daniel, 'ruth@vellora.test')).toBeVisible();
  await button(daniel, 'Chat').click();
  await expectRoute(daniel, 'MessageScreen');
  // This message gives the two a conversation, which is opened from ChatMain at the end.
  await field(daniel, 'Message on matri').fill('Good morning, Ruth!');
  await button(daniel, 'Send').click();

  // Ruth ends the connection on Daniel's profile, which also removes him from the list below that page.
  await tab(ruth, 'Accepted').click();
  await button(ruth, /^Daniel Osei/).click();
  await button(ruth, 'Remove Connection').click();
  await expect(button(ruth, 'Connect Now')).toBeVisible();
  await expect(text(ruth, 'Born on **/**/***')).toBeVisible();
  await button(ruth, 'Back').click();
  await expect(heading(ruth, 'All request (0)')).toBeVisible();

  // Nothing is refreshed by hand here: on the way back from the chat, the profile and then the
  // list must show that the connection has ended.
  await button(daniel, 'Back').click();
  await expect(button(daniel, 'Connect Now')).toBeVisible();
  await expect(text(daniel, RUTHS_NUMBER)).toBeHidden();
  await button(daniel, 'Back').click();
  await expect(button(card, 'Connect with Ruth')).toBeVisible();

  await openRoute(daniel, 'ChatMain');
  await button(daniel, /Ruth Keller/).click();
  const reason = "This user account Ruth Keller doesn't appear to be in your friend list anymore.";
  await expect(text(daniel, reason)).toBeVisible();
});

test('two members who ask each other are connected, until one blocks the other', async ({
  page: daniel,
  anotherPhone,
  server,
}) => {
  await signedIn(daniel, 'daniel');
  // The main page is opened first, so that Back leads to it and its cards of Ruth can be checked
  // too.
  await openRoute(daniel, 'MatrimonyMain');
  await openRoute(daniel, 'MatrimonyViewAll', { viewType: 1 });
  await expect(button(daniel, 'Connect with Ruth')).toBeVisible();
  const ruth = await anotherPhone();
  await signedIn(ruth, 'ruth');
  // Daniel's list is already loaded, so it still offers to connect although Ruth has just asked
  // him. His own request then completes the pair.
  await sendElsewhere(ruth, server, 'api/addConnection', { request_user_id: DANIEL });

  await button(daniel, 'Connect with Ruth').click();
  const cards = button(daniel, /^Ruth Keller/).locator('..');
  // An array of one text also demands that exactly one card matches.
  await expect(cards).toContainText(['Connected']);
  await button(daniel, 'Back').click();
  await expectRoute(daniel, 'MatrimonyMain');
  // Unlike an expectation, all() doesn't wait but takes the cards present at that moment, so the
  // page has to be at rest.
  await atRest(daniel);
  for (const card of await cards.all()) await expect(card).toContainText('Connected');

  await cards.getByRole('button').first().click();
  await expect(text(daniel, RUTHS_NUMBER)).toBeVisible();
  const block = { request_user_id: DANIEL, status: 4 };
  await sendElsewhere(ruth, server, 'api/acceptRejectBlockfriendRequest', block);
  // The block reaches Daniel's open page with the refresh, which must also remove the number that
  // was visible until then.
  await button(daniel, 'Refresh').press('Enter');
  await expect(text(daniel, 'This page could not be loaded.')).toBeVisible();
  await expect(text(daniel, RUTHS_NUMBER)).toBeHidden();
});

test('a member searches the matches nearby by a part of the name', async ({ page, server }) => {
  await signedIn(page, 'daniel');
  await openRoute(page, 'MatrimonyMain');
  await button(page, 'Search matches').click();
  await tab(page, 'Near me').click();
  await atRest(page);
  const cards = button(page, /^Connect with /);
  expect(await cards.count()).toBeGreaterThan(1);
  const pages = () => server.forms('api/getNearMeMatches');
  // The search ignores case and spans both names: 'TH KEL' is found in 'Ruth Keller'.
  await field(page, 'Search').fill('TH KEL');
  await expect(cards).toHaveCount(1);
  // Searching works on the cards already loaded, so there is still only the first request.
  expect(await pages()).toEqual([{ page: '1' }]);

  await button(page, 'Connect with Ruth').click();
  await expect(text(button(page, 'Ruth Keller').locator('..'), 'Pending')).toBeVisible();
  expect(await server.forms('api/addConnection')).toEqual([{ request_user_id: `${RUTH}` }]);
  // Connecting has loaded the first page once more.
  expect(await pages()).toEqual([{ page: '1' }, { page: '1' }]);

  await field(page, 'Search').fill('nobody');
  await expect(text(page, 'No Data Found')).toBeVisible();

  // After a lost answer, the list is loaded again and shows the request.
  await server.rule({ path: 'api/addConnection', lose: true });
  await field(page, 'Search').fill('');
  // The name is read before the click, because first() would mean another card once this one is
  // gone.
  const name = (await cards.first().getAttribute('aria-label'))!;
  await cards.first().click();
  await expect(button(page, name)).toBeHidden();
});

test('a member whose profile isn’t approved can read other profiles, but not connect', async ({
  page,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'MatrimonyProfilelDetail', { id: DANIEL });
  await expect(heading(page, 'About Daniel')).toBeVisible();
  // A hidden button would also be reported while the page is still loading, so the test waits
  // first.
  await atRest(page);
  await expect(button(page, 'Connect Now')).toBeHidden();
});
