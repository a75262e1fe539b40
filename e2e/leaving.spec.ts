import type { Page } from '@playwright/test';

import type { LocalServer } from '../server/client.ts';
import {
  article,
  button,
  chooseFiles,
  dialog,
  expect,
  expectRoute,
  field,
  openChat,
  openRoute,
  pressLong,
  scene,
  signedIn,
  signIn,
  test,
} from './app';

async function write(page: Page, text: string) {
  await field(page, 'Message').fill(text);
  await button(page, 'Send').click();
  await expect(article(page, text)).toBeVisible();
}

async function deleteForAll(page: Page, text: string) {
  await pressLong(page, article(page, text), button(page, 'Delete'));
  await button(page, 'Delete').click();
  await button(page, 'Delete for All').click();
  await expect(article(page, text)).toHaveCount(0);
}

async function comment(page: Page, text: string) {
  await button(page, 'Comment').first().click();
  await field(page, 'Write a Comment').fill(text);
  await button(page, 'Send').click();
  await expect(article(page, text)).toContainText('Not sent');
  await button(page, 'Close comments').click();
}

const CHAT_SERVER = '**/socket.io/**';

async function cutOff(page: Page, server: LocalServer) {
  await page.route(CHAT_SERVER, (route) => route.abort('connectionrefused'));
  await server.cutSockets();
}
const reconnect = (page: Page) => page.unroute(CHAT_SERVER);

async function askToLogOut(page: Page) {
  await openRoute(page, 'TabMore');
  await button(page, 'Logout').click();
}

/** Those of the texts that lie in what the browser keeps for the app, deleted parts of files included. */
const stored = (page: Page, wanted: string[]) =>
  page.evaluate(async (all) => {
    const texts = [JSON.stringify(localStorage)];
    const read = async (folder: FileSystemDirectoryHandle) => {
      for await (const entry of folder.values()) {
        if (entry instanceof FileSystemDirectoryHandle) await read(entry);
        else texts.push(await (await (entry as FileSystemFileHandle).getFile()).text());
      }
    };
    await read(await navigator.storage.getDirectory());
    return all.filter((one) => texts.some((text) => text.includes(one)));
  }, wanted);

test('what was written offline goes out before a logout, and nothing of it stays behind', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openChat(page, 'daniel');
  await write(page, 'Not for you');
  await expect(page.getByRole('img', { name: 'Sent', exact: true })).toBeVisible();
  const texts = ['Not for you', 'On my way.', 'Is there a roof?', 'Bring the ladder'];
  expect(await stored(page, texts)).toEqual(texts.slice(0, 2));
  await cutOff(page, server);
  await deleteForAll(page, 'Not for you');
  await write(page, 'Bring the ladder');
  await page.goBack();
  await comment(page, 'Is there a roof?');

  await askToLogOut(page);
  await expect(dialog(page)).toContainText(
    "1 deletion, 1 message and 1 comment haven't gone out and will be lost.",
  );
  await button(page, 'Cancel').click();
  await reconnect(page);
  await button(page, 'Logout').click();
  await button(page, 'Confirm').click();
  await expectRoute(page, 'Login');
  for (const event of ['post_comment', 'msg_delete_for_everyone']) {
    expect(await server.sent(event)).toHaveLength(1);
  }
  expect(await server.sent('sendMessage')).toMatchObject([
    { message: 'Not for you' },
    { message: 'Bring the ladder' },
  ]);
  await expect.poll(() => stored(page, texts)).toEqual([]);
});

const LADDER = 'Bring the ladder';

/** Anna has written something that hasn't gone out. */
async function writeInVain(page: Page, server: LocalServer) {
  await signedIn(page, 'anna');
  await openChat(page, 'daniel');
  await expect(article(page, 'On my way.')).toBeVisible();
  await cutOff(page, server);
  await write(page, LADDER);
  await page.goBack();
}

async function endElsewhere(page: Page, server: LocalServer) {
  await server.rule({ path: 'api/dashboard', reply: { status: 603, message: 'Signed out.' } });
  await openRoute(page, 'Dashboard');
  await button(page, 'Refresh').click();
  await expectRoute(page, 'Login');
}

const messages = async (server: LocalServer) =>
  ((await server.sent('sendMessage')) as { message: string }[]).map(({ message }) => message);

for (const [next, outcome, left] of [
  ['anna', 'goes out when she is back', [LADDER]],
  ['daniel', 'is gone when Daniel signs in', []],
] as const) {
  test(`what Anna wrote before her login ended elsewhere ${outcome}`, async ({ page, server }) => {
    await writeInVain(page, server);
    await endElsewhere(page, server);
    await expect.poll(() => stored(page, ['On my way.', LADDER])).toEqual([LADDER]);

    await reconnect(page);
    await button(page, 'Close').click();
    await signIn(page, next);
    await expectRoute(page, 'Dashboard');
    await expect.poll(() => stored(page, [LADDER])).toEqual(left);
    await expect.poll(() => messages(server)).toEqual(left);
  });
}

test('nothing of Anna’s goes out or shows with the token of Daniel', async ({ page, server }) => {
  await writeInVain(page, server);
  await reconnect(page);
  await signedIn(page, 'daniel');
  await expect(page.getByText('Praise the Lord,').locator('..')).toContainText('Daniel Osei');
  await expect.poll(() => stored(page, [LADDER, 'anna@vellora.test'])).toEqual([]);
  expect(await messages(server)).toEqual([]);
});

test('a second tab leaves nothing behind either, once the first is closed', async ({
  page,
  context,
}) => {
  await signedIn(page, 'anna');
  await openChat(page, 'daniel');
  await expect(article(page, 'On my way.')).toBeVisible();
  const tab = await context.newPage();
  await tab.goto('/');
  await openChat(tab, 'daniel');
  await expect(article(tab, 'On my way.')).toBeVisible();
  await page.close();
  await askToLogOut(tab);
  await button(tab, 'Confirm').click();
  await expect.poll(() => stored(tab, ['On my way.'])).toEqual([]);
});

test('pictures that are still going up are named, and wait for their author too', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openChat(page, 'daniel');
  const answer = await server.hold('api/chatImage');
  await chooseFiles(button(page, 'Gallery'), [scene('kite'), scene('dove')]);
  await button(page, 'Send').click();
  await answer.arrived();
  await page.goBack();
  await askToLogOut(page);
  await expect(dialog(page)).toContainText("2 pictures haven't gone out and will be lost.");
  await button(page, 'Cancel').click();

  await endElsewhere(page, server);
  await button(page, 'Close').click();
  await signIn(page, 'anna');
  await expectRoute(page, 'Dashboard');
  await expect(button(page, 'Add Story')).toBeVisible();
  // What the ended login hears of them is no answer to the new one.
  await answer.release();
  await expect.poll(() => server.sent('sendMessage')).toHaveLength(2);
});
