/*
 * Checks what stays on the device and what still goes out when a member leaves the app: by logging
 * out, when the server ends the login, or when another member's token takes over. Several tests
 * cut the chat connection, so that what is written stays unsent, and then search the browser's
 * storage and the events that reached the server. Unsent work must go out when its author returns,
 * and must be gone once somebody else signs in.
 */
import type { Page } from '@playwright/test';

import type { LocalServer } from '../server/client.ts';
import {
  article,
  button,
  chooseFiles,
  dialog,
  expect,
  expectRoute,
  icon,
  logOut,
  openChat,
  openRoute,
  pressLong,
  scene,
  signedIn,
  signInAgain,
  test,
  writeComment,
  writeMessage,
} from './app';

async function deleteForAll(page: Page, text: string) {
  await pressLong(page, article(page, text), button(page, 'Delete'));
  await button(page, 'Delete').click();
  await button(page, 'Delete for All').click();
  await expect(article(page, text)).toHaveCount(0);
}

/**
 * Works only while the chat connection is cut, since it waits for the comment to be marked as not
 * sent.
 */
async function comment(page: Page, text: string) {
  await button(page, 'Comment').first().click();
  await writeComment(page, text);
  await expect(article(page, text)).toContainText('Not sent');
  await button(page, 'Close comments').click();
}

const CHAT_SERVER = '**/socket.io/**';

async function cutOff(page: Page, server: LocalServer) {
  // New connections are blocked before the open ones are cut. The other way round, the app could
  // connect again in between.
  await page.route(CHAT_SERVER, (route) => route.abort('connectionrefused'));
  await server.cutSockets();
}
const reconnect = (page: Page) => page.unroute(CHAT_SERVER);

async function askToLogOut(page: Page) {
  await openRoute(page, 'TabMore');
  await button(page, 'Logout').click();
}

/** Returns those of the texts that the browser still stores for the app, even in deleted parts of files. */
const stored = (page: Page, wanted: string[]) =>
  page.evaluate(async (all) => {
    // Two places are searched: the local storage, and the files in the browser's private file
    // system for this site, folder by folder.
    const texts = [JSON.stringify(localStorage)];
    // A file can be deleted before it is read. If it changes meanwhile, it has to be opened again.
    const textOf = (file: FileSystemFileHandle): Promise<string> =>
      file
        .getFile()
        .then((contents) => contents.text())
        .catch(({ name }: DOMException) => (name === 'NotFoundError' ? '' : textOf(file)));
    const read = async (folder: FileSystemDirectoryHandle) => {
      for await (const entry of folder.values()) {
        if (entry instanceof FileSystemDirectoryHandle) await read(entry);
        else texts.push(await textOf(entry as FileSystemFileHandle));
      }
    };
    await read(await navigator.storage.getDirectory());
    return all.filter((one) => texts.some((text) => text.includes(one)));
  }, wanted);

test('a logout first sends what was written offline, and then deletes it from the device', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openChat(page, 'daniel');
  await writeMessage(page, 'Not for you');
  await expect(icon(page, 'Sent')).toBeVisible();
  const texts = ['Not for you', 'On my way.', 'Is there a roof?', 'Bring the ladder'];
  // A check on the search itself: it finds the sent and the received message, and not the two
  // texts that haven't been written yet. Without it, the empty result at the end would prove
  // little.
  expect(await stored(page, texts)).toEqual(texts.slice(0, 2));
  await cutOff(page, server);
  await deleteForAll(page, 'Not for you');
  await writeMessage(page, 'Bring the ladder');
  await page.goBack();
  await comment(page, 'Is there a roof?');

  await askToLogOut(page);
  await expect(dialog(page)).toContainText(
    "1 deletion, 1 message and 1 comment haven't gone out and will be lost.",
  );
  // Cancelling keeps the unsent work. Once the connection is back, the deletion, the message and
  // the comment have to go out before the data is deleted.
  await button(page, 'Cancel').click();
  await reconnect(page);
  await button(page, 'Logout').click();
  await button(page, 'Confirm').click();
  await expectRoute(page, 'Login');
  for (const event of ['post_comment', 'msg_delete_for_everyone']) {
    expect(await server.sent(event)).toHaveLength(1);
  }
  // `toMatchObject` also compares the length of the list, so neither message may have gone out
  // twice.
  expect(await server.sent('sendMessage')).toMatchObject([
    { message: 'Not for you' },
    { message: 'Bring the ladder' },
  ]);
  await expect.poll(() => stored(page, texts)).toEqual([]);
});

const LADDER = 'Bring the ladder';

/** Anna writes a message that can't be sent. */
async function writeInVain(page: Page, server: LocalServer) {
  await signedIn(page, 'anna');
  await openChat(page, 'daniel');
  await expect(article(page, 'On my way.')).toBeVisible();
  await cutOff(page, server);
  await writeMessage(page, LADDER);
  await page.goBack();
}

async function endElsewhere(page: Page, server: LocalServer) {
  // The refresh below gets this status 603, upon which the app goes to the login screen.
  await server.rule({ path: 'api/dashboard', reply: { status: 603, message: 'Signed out.' } });
  await openRoute(page, 'Dashboard');
  await button(page, 'Refresh').press('Enter');
  await expectRoute(page, 'Login');
}

const messages = async (server: LocalServer) =>
  ((await server.sent('sendMessage')) as { message: string }[]).map(({ message }) => message);

// `left` is used twice: for what the device still stores after the next sign-in, and for the
// messages that reached the server. For Anna both hold the one message, for Daniel neither.
for (const [next, outcome, left] of [
  ['anna', 'is sent when she signs in again', [LADDER]],
  ['daniel', 'is deleted when Daniel signs in', []],
] as const) {
  test(`after the server has ended Anna’s login, her unsent message ${outcome}`, async ({
    page,
    server,
  }) => {
    await writeInVain(page, server);
    await endElsewhere(page, server);
    // The end of the login deletes the message that came from the server but keeps the unsent one,
    // which the server doesn't have yet.
    await expect.poll(() => stored(page, ['On my way.', LADDER])).toEqual([LADDER]);

    await reconnect(page);
    await signInAgain(page, next);
    await expectRoute(page, 'Dashboard');
    await expect.poll(() => stored(page, [LADDER])).toEqual(left);
    await expect.poll(() => messages(server)).toEqual(left);
  });
}

test('Anna’s unsent message and profile are deleted when the app starts with Daniel’s token', async ({
  page,
  server,
}) => {
  await writeInVain(page, server);
  await reconnect(page);
  // No logout comes first. The app itself has to notice that the stored data belongs to another
  // member.
  await signedIn(page, 'daniel');
  await expect(page.getByText('Praise the Lord,').locator('..')).toContainText('Daniel Osei');
  await expect.poll(() => stored(page, [LADDER, 'anna@vellora.test'])).toEqual([]);
  expect(await messages(server)).toEqual([]);
});

test('a logout in a second tab also deletes all data after the first tab was closed', async ({
  page,
  context,
}) => {
  await signedIn(page, 'anna');
  await openChat(page, 'daniel');
  await expect(article(page, 'On my way.')).toBeVisible();
  const tab = await context.newPage();
  // No sign-in is needed here, because both tabs share the storage of one browser context.
  await tab.goto('/');
  await openChat(tab, 'daniel');
  await expect(article(tab, 'On my way.')).toBeVisible();
  await page.close();
  await logOut(tab);
  await expect.poll(() => stored(tab, ['On my way.'])).toEqual([]);
});

test('a logout warns about unsent pictures, which are sent when their author signs in again', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openChat(page, 'daniel');
  const answer = await server.hold('api/chatImage');
  await chooseFiles(button(page, 'Gallery'), [scene('kite'), scene('dove')]);
  await button(page, 'Send').click();
  // With the upload unanswered, both pictures still count as unsent.
  await answer.arrived();
  await page.goBack();
  await askToLogOut(page);
  await expect(dialog(page)).toContainText("2 pictures haven't gone out and will be lost.");
  await button(page, 'Cancel').click();

  await endElsewhere(page, server);
  await signInAgain(page, 'anna');
  await expectRoute(page, 'Dashboard');
  await expect(button(page, 'Add Story')).toBeVisible();
  // The app ignores this answer, because it belongs to the login that has ended.
  await answer.release();
  await expect.poll(() => server.sent('sendMessage')).toHaveLength(2);
});
