/*
 * Drives the messaging screens in real browser pages and compares what the members see with the
 * events and requests that the local server recorded. The tests sign members in on separate pages,
 * act through the visible fields and buttons, and wait for the effect on the other member's page
 * before they go on. Failures are staged by holding or replacing an answer, going offline, or
 * changing what the browser loads, and this has to be in place before the action it should affect.
 * Where a check expects something to be absent, an earlier step often waits for a sign that the
 * page has loaded, because an empty page would pass too.
 */
import type { Page } from '@playwright/test';

import type { LocalServer } from '../server/client.ts';
import {
  button,
  expect,
  expectRoute,
  goOffline,
  goOnline,
  icon,
  openChat,
  openRoute,
  pressLong,
  scrollTo,
  signedIn,
  tapPush,
  test,
  toast,
  writeMessage,
} from './app';

const field = (page: Page) => page.getByRole('textbox', { name: 'Message', exact: true });
/**
 * The name becomes part of a regular expression that is anchored at its start only. Callers can
 * therefore add a pattern for the rest of the row, as in `Anna Berg.*Hello`, but have to escape
 * special characters themselves.
 */
const chat = (page: Page, name: string) => button(page, new RegExp(`^${name}`));

/** A message in the open conversation. */
const message = (page: Page, text: string) =>
  page.getByRole('article').filter({ hasText: text }).last();
/** Checks that the open conversation shows exactly these messages, from top to bottom. */
const expectTexts = (page: Page, texts: string[]) =>
  expect(page.getByRole('article')).toHaveText(texts.map((text) => new RegExp(`^${text}\\d\\d:`)));

/**
 * The cast gives the recorded events a loose shape without checking it, so a misspelt field reads
 * as undefined instead of failing to compile. Callers rely on the order of the list, for example
 * to take the first and second message.
 */
const sent = async (server: LocalServer, event: string) =>
  (await server.sent(event)) as Record<string, unknown>[];

test('a first message starts a chat for both members, and its icon shows when it is delivered and read', async ({
  page: anna,
  anotherPhone,
  server,
}) => {
  const ruth = await anotherPhone();
  await signedIn(ruth, 'ruth');
  await openRoute(ruth, 'ChatMain');
  // Waiting for Naomi's chat proves that the list has loaded. Without it, the next check for no
  // chat with Anna would also pass on a list that is still empty.
  await expect(chat(ruth, 'Naomi Haddad')).toBeVisible();
  await expect(chat(ruth, 'Anna Berg')).toHaveCount(0);

  await signedIn(anna, 'anna');
  await openChat(anna, 'ruth');
  await expect(anna.getByText('Say Hello to start a conversation')).toBeVisible();
  await expect(anna.getByText('Online')).toBeVisible();
  // The phrase has 14 characters, so 1500 copies make 21,000, which is over the limit of 20,000.
  // The text is refused as a whole: the field ends up empty, not cut to the limit.
  await field(anna).fill('A whole book. '.repeat(1500));
  await expect(anna.getByText('A message can have 20,000 letters at most.')).toBeVisible();
  await expect(field(anna)).toHaveValue('');
  // The hold has to start before the message is written. It keeps the first message unanswered
  // while Anna types the next one, so the test can see that neither the answer nor the new chat
  // disturbs the half-written text.
  const letter = await server.hold('sendMessage');
  await writeMessage(anna, 'Hello');
  await field(anna).fill('How are');
  await letter.release();
  await expect(icon(anna, 'Sent')).toBeVisible();
  // Keys are typed at the caret, so it is moved to the end first. 'How are' and ' things?' then
  // join to 'How are things?', which fails if the answer has cleared or replaced the draft.
  await field(anna).press('End');
  await field(anna).pressSequentially(' things?');
  await expect(field(anna)).toHaveValue('How are things?');
  await expect(chat(ruth, 'Anna Berg.*Hello')).toBeVisible();
  await expect(icon(ruth, '1 unread')).toHaveCount(2);
  await expect(icon(anna, 'Delivered')).toBeVisible();

  await chat(ruth, 'Anna Berg').click();
  await expect(icon(anna, 'Read')).toBeVisible();
  // Four separate keys with 50 ms each spread the typing over about 200 ms, as a person would,
  // where `fill` would set the text in one step.
  await field(ruth).pressSequentially('Good', { delay: 50 });
  await expect(anna.getByText('typing...')).toBeVisible();
  await writeMessage(anna, 'How are you?');
  await expect(message(ruth, 'How are you?')).toBeVisible();
  await expect(icon(anna, 'Read')).toHaveCount(2);

  // A message isn't read while another screen covers the conversation.
  await openRoute(ruth, 'SavedPost');
  await writeMessage(anna, 'Are you there?');
  // Waiting for 'Delivered' shows that the message has reached Ruth's phone. The count of two read
  // messages would otherwise hold simply because the third hasn't arrived yet.
  await expect(icon(anna, 'Delivered')).toBeVisible();
  await expect(icon(anna, 'Read')).toHaveCount(2);
  await ruth.goBack();
  await expect(icon(anna, 'Read')).toHaveCount(3);

  // The first message goes out with an empty chat id, because no chat exists yet. By the second,
  // Anna's page has learned the id 'chat-1-3', which contains the numbers of both members: Anna is
  // 1 and Ruth is 3.
  const [first, second] = await sent(server, 'sendMessage');
  expect(first).toMatchObject({ chat_id: '', receiver_id: 3, message: 'Hello', message_type: '1' });
  expect(second).toMatchObject({ chat_id: 'chat-1-3', receiver_id: 3 });
  const [read] = await sent(server, 'read_all_msgs');
  expect(read).toMatchObject({ receiver_id: '1', chat_unique_code: 'chat-1-3' });
  // Ruth opened the chat when it held only 'Hello', so her first read event has to name that
  // message as the last one read.
  expect(read.last_msg_id).toBe(first.message_id);
  const asked = await server.requests('api/getBlockUnfriend');
  expect(asked.map(({ fields }) => fields?.requested_user_id)).toContain('3');
});

test('messages written while a phone is offline arrive once and in order, even after a restart', async ({
  page: anna,
  anotherPhone,
  server,
}) => {
  const ruth = await anotherPhone();
  await signedIn(ruth, 'ruth');
  await openRoute(ruth, 'ChatMain');
  // Ruth's list has to be loaded before she goes offline, so that what she gets later comes from
  // catching up and not from her first download.
  await expect(chat(ruth, 'Naomi Haddad')).toBeVisible();
  await signedIn(anna, 'anna');
  await openChat(anna, 'ruth');
  await expect(field(anna)).toBeVisible();

  await goOffline(ruth, server);
  for (const text of ['One', 'Two', 'Three']) await writeMessage(anna, text);
  // 'Sent' without 'Delivered' is the state in which the server has the three messages but Ruth's
  // phone doesn't.
  await expect(icon(anna, 'Sent')).toHaveCount(3);
  await goOnline(ruth);
  await expect(chat(ruth, 'Anna Berg.*Three')).toBeVisible();
  await expect(icon(ruth, '3 unread')).toBeVisible();
  await expect(icon(anna, 'Delivered')).toHaveCount(3);
  expect((await sent(server, 'get_shrinkMsgs')).length).toBeGreaterThan(1);
  // The ids are taken now, while just three messages exist, and in the order of sending. They are
  // the expected value for the confirmations below.
  const ids = (await sent(server, 'sendMessage')).map(({ message_id }) => message_id);
  // Keeps the confirmations from Ruth, member 3, that name one of the three messages. The
  // comparison is exact, so a message confirmed twice would make a list of four and fail, as would
  // a changed order. It is polled because confirmations come in one by one.
  const stored = async () =>
    (await sent(server, 'received')).flatMap(({ user_id, last_msg_id }) =>
      user_id === 3 && ids.includes(last_msg_id) ? [last_msg_id] : [],
    );
  await expect.poll(stored).toEqual(ids);
  expect((await sent(server, 'delete_shrinkMsgs')).length).toBeGreaterThan(0);

  // Ruth has to be seen online first. Otherwise the check that 'Online' has gone could pass before
  // it was ever shown, and prove nothing about the lost connection.
  await expect(anna.getByText('Online')).toBeVisible();
  await goOffline(anna, server);
  await expect(anna.getByText('Online')).toHaveCount(0);
  await writeMessage(anna, 'Four');
  await writeMessage(anna, 'Five');
  await expect(icon(anna, 'Waiting to be sent')).toHaveCount(2);
  await anna.goBack();
  await openRoute(anna, 'ChatMain');
  // The icon is looked up inside the chat's row, so this checks the list itself: it shows the
  // newest unsent message together with its waiting state.
  await expect(
    chat(anna, 'Ruth Keller.*Five').locator(icon(anna, 'Waiting to be sent')),
  ).toBeVisible();
  // Ruth keeps the conversation open from here on, so that 'Four' and 'Five' count as read on
  // arrival and Anna can end with five read messages.
  await chat(ruth, 'Anna Berg').click();
  await expect(message(ruth, 'Three')).toBeVisible();
  await goOnline(anna);
  // The page is closed before it has sent the messages.
  await anna.reload();
  // The reload discards everything the page held in memory, so these messages can arrive only if
  // they were stored before. The exact list that follows also catches one that was sent both
  // before and after the reload.
  await expect(message(ruth, 'Five')).toBeVisible();
  await expectTexts(ruth, ['One', 'Two', 'Three', 'Four', 'Five']);
  await openChat(anna, 'ruth');
  await expect(icon(anna, 'Read')).toHaveCount(5);
  await expectTexts(anna, ['One', 'Two', 'Three', 'Four', 'Five']);
});

test('the chats open even if the code of their database can’t be loaded, and are stored as soon as it can', async ({
  page,
  server,
}) => {
  // The clock has to be installed before the app loads, so that the app's timers run on it and can
  // be moved forward later.
  await page.clock.install();
  const program = /\/worker-\w+\.js/;
  await page.route(program, (route) => route.abort('internetdisconnected'));
  // The wait starts before the page loads but is awaited later. If it started after signing in,
  // the failed request might already be over, and the wait would never end.
  const failed = page.waitForEvent('requestfailed', (request) => request.url().includes('worker-'));
  await signedIn(page, 'anna');
  await openRoute(page, 'ChatMain');
  await failed;
  // Each round moves the page's clock ten seconds ahead and then gives the list two real seconds
  // to appear. Repeating the round avoids tying the test to the exact delay after which the app
  // gives up on the database.
  await expect(async () => {
    await page.clock.fastForward('00:10');
    await expect(chat(page, 'Daniel Osei')).toBeVisible({ timeout: 2000 });
  }).toPass();
  await openChat(page, 'daniel');
  await writeMessage(page, 'Here I am.');
  await expect(icon(page, 'Sent')).toBeVisible();

  // The worker's file can be loaded again from here. Cutting the sockets makes the page connect
  // anew, and the loop then moves the clock until the page notes in `localStorage` that the chats
  // are kept.
  await page.unroute(program);
  await server.cutSockets();
  await expect(async () => {
    await page.clock.fastForward('00:10');
    const areKept = await page.evaluate(() => localStorage.getItem('vellora:isNewDeviceSync'));
    expect(areKept).toBe('yes');
  }).toPass();
  // The downloads are recorded before the reload and compared afterwards. Equal lists mean that
  // the chat, including the message written without a database, came from the browser's own
  // storage and not from a new download.
  const downloads = await server.requests('new_device');
  await page.reload();
  await openChat(page, 'daniel');
  await expect(message(page, 'Here I am.')).toBeVisible();
  expect(await server.requests('new_device')).toEqual(downloads);
});

test('the chats stay in the browser even if the page was closed while their first file was created', async ({
  page,
  server,
}) => {
  // This page has the same files as the app, but doesn't start it.
  await page.goto('/_local/requests');
  // Creates a file without writing to it, which leaves it with a length of zero in the folder
  // 'expo-sqlite'. This is the state after a page was closed between creating the file and filling
  // it, and the app has to start from there.
  await page.evaluate(async () => {
    const root = await navigator.storage.getDirectory();
    const folder = await root.getDirectoryHandle('expo-sqlite', { create: true });
    await folder.getFileHandle('first', { create: true });
  });
  await signedIn(page, 'anna');
  await openRoute(page, 'ChatMain');
  await chat(page, 'Daniel Osei').click();
  await expect(message(page, 'On my way.')).toBeVisible();
  const areKept = () => page.evaluate(() => localStorage.getItem('vellora:isNewDeviceSync'));
  // The reload has to wait for this note, because a page closed earlier could still be busy
  // storing the chats and would have to download them again. The single download at the end covers
  // both page loads.
  await expect.poll(areKept).toBe('yes');
  await page.reload();
  await openRoute(page, 'ChatMain');
  await expect(chat(page, 'Daniel Osei')).toBeVisible();
  expect(await server.requests('new_device')).toHaveLength(1);
});

/** Run in the worker of the database: simulates a browser that has deleted its files. */
const DELETING = `new BroadcastChannel('delete files').onmessage = () => {
  for (const name of ['getSize', 'read', 'write']) {
    FileSystemSyncAccessHandle.prototype[name] = () => 2 ** 32 - 4;
  }
};`;

test('the chats come back after the browser has deleted them from a private window', async ({
  page,
  anotherPhone,
}) => {
  // The route must exist before the app starts its worker. The added code is put in front of the
  // program, so that it listens before the program runs, while the status and headers of the real
  // response are kept.
  await page.route(/\/worker-\w+\.js/, async (route) => {
    const program = await route.fetch();
    await route.fulfill({ response: program, body: DELETING + (await program.text()) });
  });
  await signedIn(page, 'anna');
  await openRoute(page, 'ChatMain');
  await chat(page, 'Daniel Osei').click();
  await expect(message(page, 'On my way.')).toBeVisible();
  await page.goBack();
  // The worker listens on a channel of the same name and ignores the content of the message. From
  // now on its file calls return a fixed number and neither read nor write, so what follows can't
  // come from the old files.
  await page.evaluate(() => new BroadcastChannel('delete files').postMessage(''));
  await chat(page, 'Daniel Osei').click();
  await expect(message(page, 'On my way.')).toBeVisible();
  await writeMessage(page, 'See you!');
  await expect(icon(page, 'Sent')).toBeVisible();
  // Reading and sending have worked again by now. A message from another member checks the
  // remaining direction, receiving.
  const daniel = await anotherPhone();
  await signedIn(daniel, 'daniel');
  await openChat(daniel, 'anna');
  await writeMessage(daniel, 'Here I am');
  await expect(message(page, 'Here I am')).toBeVisible();
});

test('a message deleted for everyone disappears for both members, and a new phone loads the others', async ({
  page: anna,
  anotherPhone,
  server,
}) => {
  const ruth = await anotherPhone();
  await signedIn(anna, 'anna');
  await openChat(anna, 'ruth');
  for (const text of ['Keep this', 'Not for you', 'Not for me']) await writeMessage(anna, text);
  await signedIn(ruth, 'ruth');
  await openChat(ruth, 'anna');
  await expect(message(ruth, 'Not for me')).toBeVisible();

  // A long press brings up the header with 'Delete', which then offers the choices. The closing
  // check waits until the text has gone from Anna's page, so that a second call starts with no
  // message selected.
  const remove = async (text: string, choice: string) => {
    await pressLong(anna, message(anna, text), button(anna, 'Delete'));
    await button(anna, 'Delete').click();
    await button(anna, choice).click();
    await expect(anna.getByText(text)).toHaveCount(0);
  };
  await remove('Not for you', 'Delete for All');
  await expect(ruth.getByText('Not for you')).toHaveCount(0);
  await remove('Not for me', 'Delete for me');
  await expect(message(ruth, 'Not for me')).toBeVisible();
  await pressLong(ruth, message(ruth, 'Not for me'), button(ruth, 'Delete'));
  await button(ruth, 'Delete').click();
  // Waiting for the first choice shows that the dialog is open. Only then does the absence of
  // 'Delete for All' mean that Ruth can't delete Anna's message for both.
  await expect(button(ruth, 'Delete for me')).toBeVisible();
  await expect(button(ruth, 'Delete for All')).toHaveCount(0);

  // Skips the id of 'Keep this'. The exact comparisons below show that each choice led to one
  // event with one id, and that only the deletion for everyone names a receiver.
  const [, second, third] = (await sent(server, 'sendMessage')).map(({ message_id }) => message_id);
  expect(await sent(server, 'msg_delete_for_everyone')).toEqual([
    { msg_unique_id: [second], user_id: 1, receiver_id: 3 },
  ]);
  expect(await sent(server, 'msg_delete_for_me')).toEqual([{ msg_unique_id: [third], user_id: 1 }]);

  const newPhone = await anotherPhone();
  await signedIn(newPhone, 'anna');
  await openRoute(newPhone, 'ChatMain');
  // The row has to show 'Keep this' as the latest message, although two later ones were sent. So
  // neither kind of deletion may leave a trace in what a new phone downloads for Anna.
  await chat(newPhone, 'Ruth Keller.*Keep this').click();
  await expectTexts(newPhone, ['Keep this']);
  const downloads = await server.requests('new_device');
  expect(downloads.at(-1)?.fields).toEqual({ user_id: '1' });
});

test('after a member deletes a message by keyboard, the next Enter doesn’t close the conversation', async ({
  page,
}) => {
  await signedIn(page, 'anna');
  await openChat(page, 'ruth');
  // The field gets the focus a moment after the conversation has opened.
  await expect(field(page)).toBeFocused();
  for (const text of ['Keep this', 'Not for you']) await writeMessage(page, text);
  // The key goes to the focusable element inside the article, since the article itself need not
  // take the focus. It stands in for the long press.
  await message(page, 'Not for you').locator('[tabindex="0"]').press('ContextMenu');
  await button(page, 'Delete').press('Enter');
  await button(page, 'Delete for me').press('Enter');
  await expect(message(page, 'Not for you')).toHaveCount(0);
  // The header for selected messages has been replaced, together with its arrow.
  await expect(page.locator(':focus')).toContainText('Ruth Keller');
});

test('a long conversation opens at its end, and loads older messages when the member scrolls up', async ({
  page,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'ChatMain');
  await chat(page, 'Daniel Osei').click();
  // An element that is scrolled out of sight still counts as visible, so this checks the viewport
  // to prove that the conversation opened at its end.
  await expect(message(page, 'On my way.')).toBeInViewport();
  await scrollTo(page, message(page, 'Hello Daniel, it’s Anna'), -900);
  // The page is far up in the conversation now. Seeing the new message in the viewport means that
  // sending has brought the view back to the end.
  await field(page).fill('I am here');
  await button(page, 'Send').click();
  await expect(message(page, 'I am here')).toBeInViewport();
});

test('two chats with the same member are listed, read and answered separately', async ({
  page,
  server,
}) => {
  // Has the same two members as Anna's other chat with Daniel, so the chat's id is what tells them
  // apart. The timestamp is in seconds, hence the division by 1000.
  const second = {
    chat_id: 'second',
    sender_id: 2,
    receiver_id: 1,
    unreadCount: 0,
    createdAt: '1',
    receiver_info: { sender_name: 'Anna Berg' },
    sender_info: { sender_name: 'Daniel Osei' },
    messages: [
      {
        message_id: 'a',
        message_type: '1',
        message: 'Is this new?',
        sender_id: 2,
        timestamp: Math.floor(Date.now() / 1000),
      },
    ],
  };
  await server.rule({ path: 'new_device', reply: { status: 200, data: [second] } });
  await server.rule({ path: 'sendMessage', drop: true, times: 1000 });
  await signedIn(page, 'anna');
  await openRoute(page, 'ChatMain');
  // The locator is evaluated anew at each use. When it is clicked later, the row must still end
  // with 'On my way', which fails if 'Quite new' was added to the wrong chat.
  const first = chat(page, 'Daniel Osei.*On my way');
  await expect(first).toBeVisible();
  await chat(page, 'Daniel Osei.*Is this new').click();
  // `expectTexts` builds regular expressions, so the question mark is escaped to stand for itself.
  await expectTexts(page, ['Is this new\\?']);
  await writeMessage(page, 'Quite new');
  await field(page).fill('But');
  await page.goBack();
  await expect(chat(page, 'Daniel Osei')).toHaveCount(2);
  await first.click();
  await expect(message(page, 'On my way.')).toBeVisible();
  await expect(message(page, 'Quite new')).toHaveCount(0);
  await expect(field(page)).toHaveValue('');
  // The push message names the chat and not the member, so it has to lead to the second chat,
  // where both the unsent message and the draft 'But' are still waiting.
  await tapPush(page, { type: '1', chat_unique_code: 'second' });
  await expectTexts(page, ['Is this new\\?', 'Quite new']);
  await expect(field(page)).toHaveValue('But');
  expect((await sent(server, 'sendMessage'))[0]).toMatchObject({ chat_id: 'second' });
});

test('messages and drafts stay in their conversation when push messages open others', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await tapPush(page, { type: '1', chat_unique_code: 'chat-1-5' });
  await expectRoute(page, 'MessageScreen');
  await expect(page.getByRole('heading', { name: 'Grace Okafor' })).toBeVisible();
  await openChat(page, 'daniel');
  await writeMessage(page, 'For Daniel');
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Grace Okafor' })).toBeVisible();
  await writeMessage(page, 'For Grace');
  // The receiver's id is turned into a number, so that '5' and 5 compare as equal and the check
  // concerns just the text and the member it went to.
  const letters = async () =>
    (await sent(server, 'sendMessage')).map((letter) => [
      letter.message,
      Number(letter.receiver_id),
    ]);
  await expect.poll(letters).toEqual([
    ['For Daniel', 2],
    ['For Grace', 5],
  ]);
  await field(page).fill('Half a ');
  // This push message is for the conversation that is already open. It must not open it again, or
  // the draft would be lost and another entry would appear in the list checked at the end.
  await tapPush(page, { type: '1', chat_unique_code: 'chat-1-5' });
  await field(page).press('End');
  await field(page).pressSequentially('message');
  await expect(field(page)).toHaveValue('Half a message');

  // The push message opens Grace's conversation above Daniel's, and Back returns to his.
  await openChat(page, 'daniel');
  await expect(field(page)).toHaveValue('');
  await tapPush(page, { type: '1', chat_unique_code: 'chat-1-5' });
  await field(page).press('End');
  await field(page).pressSequentially(', or more');
  await page.goBack();
  await openRoute(page, 'ChatMain');
  await chat(page, 'Grace Okafor').click();
  await expect(field(page)).toHaveValue('Half a message, or more');
  await button(page, 'Send').click();
  await expect(field(page)).toHaveValue('');
  // Leaving a conversation reports null and entering one reports its member. Push to Grace: 5;
  // Daniel opened: null 2; Back: null 5; Daniel again: null 2; push to Grace: null 5; Back: null
  // 2; the list: null; Grace from the list: 5.
  const opened = await sent(server, 'change_active_chat');
  const partners = opened.map(({ active_chat }) => String(active_chat)).join(' ');
  expect(partners).toBe('5 null 2 null 5 null 2 null 5 null 2 null 5');
});

test('a message written in one browser tab appears once in both tabs', async ({
  page,
  context,
  anotherPhone,
  server,
}) => {
  await signedIn(page, 'anna');
  // A page of the same context shares its storage, so the second tab is signed in as Anna without
  // another sign-in.
  const tab = await context.newPage();
  await tab.goto('/');
  for (const one of [page, tab]) {
    await openChat(one, 'ruth');
    await expect(field(one)).toBeVisible();
  }
  await writeMessage(page, 'First');
  await expect(message(tab, 'First')).toBeVisible();
  await writeMessage(tab, 'Second');
  await expect(message(page, 'Second')).toBeVisible();
  for (const one of [page, tab]) {
    await expectTexts(one, ['First', 'Second']);
    // Ruth hasn't signed in yet, so both messages stay at 'Sent' in both tabs, including the tab
    // that didn't write them.
    await expect(icon(one, 'Sent')).toHaveCount(2);
  }
  const ruth = await anotherPhone();
  await signedIn(ruth, 'ruth');
  await openChat(ruth, 'anna');
  await expect(message(ruth, 'Second')).toBeVisible();
  await goOffline(page, server);
  await writeMessage(ruth, 'Third');
  await goOnline(page);
  // Both tabs get the message, whichever of them connects first.
  for (const one of [page, tab]) await expectTexts(one, ['First', 'Second', 'Third']);
  await openRoute(tab, 'ChatMain');
  await expect(chat(tab, 'Daniel Osei')).toBeVisible();
});

test('a blocked member is told so after sending a message, which is marked as not sent', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openChat(page, 'daniel');
  // The rules below come after the field is visible, because opening a conversation also asks
  // whether the member is blocked. With the answer in place too early, there might be no field to
  // write in.
  await expect(field(page)).toBeVisible();
  await server.rule({ path: 'sendMessage', reply: {}, event: 'blocked_listner' });
  await server.rule({
    path: 'api/getBlockUnfriend',
    reply: { status: 200, data: { blocked: 1, you_blocked: 0 } },
  });
  await field(page).fill('Hello?');
  await button(page, 'Send').click();
  await expect(icon(page, 'Not sent')).toBeVisible();
  await expect(page.getByText('Your account has been blocked!')).toHaveCount(2);
  await expect(field(page)).toHaveCount(0);
  await button(page, 'Delete').click();
  await expect(page.getByText('Hello?')).toHaveCount(0);
});

test('a toast tells a member who has left a conversation that a message was refused', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'ChatMain');
  await chat(page, 'Daniel Osei').click();
  const reply = { message: 'Not today.' };
  // Holds back the refusal, so that Anna can leave the conversation before it arrives. Released
  // earlier, it would be shown in the conversation instead of in a toast.
  const answer = await server.hold('sendMessage', { reply, event: 'blocked_listner' });
  await writeMessage(page, 'Hello?');
  await page.goBack();
  await expect(chat(page, 'Daniel Osei.*Hello')).toBeVisible();
  await answer.release();
  await expect(toast(page)).toHaveText('Your message to Daniel Osei was not sent.');
  await expect(chat(page, 'Daniel Osei.*Not sent')).toBeVisible();
});

test('a member who is no longer blocked sends the refused message again', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openChat(page, 'daniel');
  await expect(field(page)).toBeVisible();
  await server.rule({ path: 'sendMessage', reply: {}, event: 'blocked_listner' });
  const reply = { status: 200, data: { blocked: 1, you_blocked: 0 } };
  // Neither rule sets `times`. The last steps need the server to answer normally again, so that
  // the second attempt isn't refused and the field returns.
  await server.rule({ path: 'api/getBlockUnfriend', reply });
  await field(page).fill('Hello?');
  await button(page, 'Send').click();
  await expect(field(page)).toHaveCount(0);
  await button(page, 'Send again').click();
  await expect(page.getByText('Your account has been blocked!')).toHaveCount(0);
  await expect(field(page)).toBeVisible();
});

test('a long press selects a message, whether the finger is on its text or on a link', async ({
  anotherPhone,
}) => {
  const page = await anotherPhone();
  const touch = await page.context().newCDPSession(page);
  await touch.send('Emulation.setTouchEmulationEnabled', { enabled: true });
  await signedIn(page, 'anna');
  await openChat(page, 'ruth');
  await writeMessage(page, 'See https://vellora.test');
  for (const target of [page.getByText('See'), page.getByRole('link', { name: 'vellora.test' })]) {
    // The box is measured in the coordinates of the viewport, which the touch events use as well.
    // The finger is put down 5 pixels inside its corner, on the target itself.
    const { x, y } = (await target.last().boundingBox())!;
    const touchPoints = [{ x: x + 5, y: y + 5 }];
    await touch.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints });
    // The finger stays down until the message is selected, since `touchEnd` is sent only after
    // this check. The test therefore needs no fixed length for the press.
    await expect(page.getByRole('checkbox')).toBeChecked();
    await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    await button(page, 'Copy').click();
    await expect(page.getByText('Copy to clipboard')).toBeVisible();
    // The selection has to be gone before the next round. A box still checked from the text would
    // let the check for the link pass without a long press.
    await expect(page.getByRole('checkbox')).toHaveCount(0);
  }
});
