import type { Page, WebSocketRoute } from '@playwright/test';

import { appToken } from '../server/settings.ts';
import {
  article,
  button,
  expect,
  expectRoute,
  FIRE,
  openRoute,
  signedIn,
  test,
  toast,
} from './app';

const field = (page: Page) => page.getByRole('textbox', { name: 'Write a Comment' });

async function write(page: Page, text: string) {
  await field(page).fill(text);
  await button(page, 'Send').click();
}

/** Words of the socket's protocol. */
const UPGRADE = '5';
const DISCONNECT = '41';

/** Takes the page's connection to the chat server away, and gives it back. */
async function connectionOf(page: Page) {
  let present: WebSocketRoute | undefined;
  let isDeaf = false;
  let isUpgraded = false;
  await page.routeWebSocket(/socket\.io/, (socket) => {
    present = socket;
    isDeaf = false;
    const server = socket.connectToServer();
    server.onMessage((message) => isDeaf || socket.send(message));
    socket.onMessage((message) => {
      isUpgraded ||= message === UPGRADE;
      server.send(message);
    });
  });
  return {
    /** From now on the server hears the page, but no answer of its arrives. */
    deafen: () => void (isDeaf = true),
    /** Does what a server does that wants to be rid of the page. */
    async dismiss() {
      await expect.poll(() => isUpgraded).toBe(true);
      present?.send(DISCONNECT);
    },
    async cut() {
      await page.route('**/socket.io/**', (route) => route.abort('connectionrefused'));
      await present?.close();
    },
    restore: () => page.unroute('**/socket.io/**'),
  };
}

test('two members talk about a post', async ({ page, anotherPhone }) => {
  const daniel = await anotherPhone();
  await Promise.all([signedIn(page, 'anna'), signedIn(daniel, 'daniel')]);
  await article(page, FIRE).getByRole('button', { name: 'Comment', exact: true }).click();
  await article(daniel, FIRE).getByRole('button', { name: '0 Comments' }).click();
  await expect(field(page)).toBeFocused();
  await expect(daniel.getByText('No comments yet.', { exact: false })).toBeVisible();

  const pasted = 'Amen. '.repeat(40);
  await field(page).fill(pasted);
  await button(page, 'Send').click();
  await expect(toast(page)).toHaveText('Only 200 letters fit here.');
  await expect(field(page)).toHaveValue(pasted);
  await write(page, 'We bring marshmallows');
  await write(page, 'And a guitar');
  await expect(daniel.getByRole('article').first()).toContainText('And a guitar');
  await article(daniel, 'marshmallows').getByRole('button', { name: 'Reply' }).click();
  await expect(daniel.getByText('Replying to Anna Berg')).toBeVisible();
  await write(daniel, 'I have the sticks');
  await button(page, 'View more replies').click();
  await expect(article(page, 'I have the sticks')).toContainText('Daniel Osei');

  for (const phone of [page, daniel]) {
    await button(phone, 'Close comments').click();
    await expect(article(phone, FIRE).getByRole('button', { name: '2 Comments' })).toBeVisible();
  }
});

test('a comment waits for the connection, through a reload, and arrives once', async ({
  page,
  server,
}) => {
  const connection = await connectionOf(page);
  await signedIn(page, 'anna');
  const openComments = () =>
    article(page, FIRE).getByRole('button', { name: '0 Comments' }).click();
  const comment = article(page, 'Is there a roof?');
  await openComments();
  await expect.poll(() => server.sent('joinPost')).toHaveLength(1);
  await connection.cut();
  await write(page, 'Is there a roof?');
  await expect(page.getByText('Your comment is waiting to be sent.')).toBeVisible();
  await expect(comment).toContainText('Not sent');
  await page.reload();
  await openComments();
  await expect(comment).toContainText('Not sent');

  await connection.restore();
  await expect(comment.getByRole('button', { name: 'Reply' })).toBeEnabled();
  await expect(comment).toHaveCount(1);
  expect(await server.sent('post_comment')).toHaveLength(1);
});

test('a refused comment stays with its reason', async ({ page, server }) => {
  await signedIn(page, 'anna');
  await article(page, FIRE).getByRole('button', { name: 'Comment', exact: true }).click();
  await expect.poll(() => server.sent('joinPost')).toHaveLength(1);
  await page.evaluate(() => (Math.random = () => 0.5));
  const refusal = { unique_ref_number: 50_001, message: 'Comments are closed.' };
  await server.rule({ path: 'post_comment', reply: refusal });
  await write(page, 'Hello');
  const comment = article(page, 'Hello');
  await expect(comment).toContainText('Comments are closed.');
  await comment.getByRole('button', { name: 'Send again' }).click();
  await expect(comment.getByRole('button', { name: 'Reply' })).toBeEnabled();
});

test('the socket reconnects, whatever ended it', async ({ page, server, errors }) => {
  const connection = await connectionOf(page);
  const connections = async () => (await server.sent('connect')).length;
  let failed = 0;
  await page.route('**/*.js', async (route) => {
    const response = await route.fetch();
    const isLibrary = (await response.text()).includes('io server disconnect');
    if (isLibrary && failed++ === 0) await route.abort('connectionrefused');
    else await route.fulfill({ response });
  });
  await signedIn(page, 'anna');
  await expect.poll(connections).toBe(1);
  expect(failed).toBe(2);

  let refused = 0;
  await page.route(
    '**/socket.io/**',
    async (route) => {
      refused += 1;
      const headers = { ...route.request().headers(), accesstoken: 'unknown' };
      await route.continue({ headers });
    },
    { times: 1 },
  );
  await connection.dismiss();
  await expect.poll(connections).toBe(2);
  expect(refused).toBe(1);
  // The library may ask once more for the session that was refused.
  const others = errors.filter((text) => !text.includes('/socket.io/'));
  errors.splice(0, errors.length, ...others);
});

test('a comment that waits in two tabs is sent by only one of them', async ({
  page,
  context,
  server,
}) => {
  await signedIn(page, 'anna');
  const tabs = [page, await context.newPage()];
  const connections = [];
  for (const tab of tabs) {
    const connection = await connectionOf(tab);
    connections.push(connection);
    await connection.cut();
    await tab.goto('/');
    await article(tab, FIRE).getByRole('button', { name: 'Comment', exact: true }).click();
    if (tab === page) await write(page, 'Only once');
    await expect(article(tab, 'Only once')).toContainText('Not sent');
  }
  await Promise.all(connections.map(({ restore }) => restore()));
  for (const tab of tabs) {
    await expect(article(tab, 'Only once').getByRole('button', { name: 'Reply' })).toBeEnabled();
    await expect(article(tab, 'Only once')).toHaveCount(1);
  }
  expect(await server.sent('post_comment')).toHaveLength(1);
});

/** The long form takes some minutes: `LONG=1 npm test -- journeys comments`. */
const [COMMENTS, CUTS, RELOADS] = process.env.LONG ? [300, 30, 15] : [60, 8, 4];

test('nothing that two members write is lost or doubled', async ({
  page,
  anotherPhone,
  server,
}) => {
  test.setTimeout(COMMENTS * 5000);
  const daniels = await anotherPhone();
  const open = (phone: Page) =>
    article(phone, FIRE)
      .getByRole('button', { name: /^\d+ Comments?$/ })
      .click();
  const members = await Promise.all(
    (['anna', 'daniel'] as const).map(async (name) => {
      const phone = name === 'anna' ? page : daniels;
      const connection = await connectionOf(phone);
      await signedIn(phone, name);
      await open(phone);
      return { phone, connection };
    }),
  );
  const written: string[] = [];
  const isTurn = (index: number, times: number) =>
    Math.floor((index * times) / COMMENTS) !== Math.floor(((index + 1) * times) / COMMENTS);

  for (let index = 0; index < COMMENTS; index++) {
    const { phone, connection } = members[index % 2];
    const isCut = isTurn(index, CUTS);
    // Of the cuts, some take away the answer, others the question.
    if (isCut && index % 4 < 2) connection.deafen();
    else if (isCut) await connection.cut();
    // Some texts are equal.
    written.push(`Amen ${index % 50}`);
    await write(phone, written.at(-1)!);
    if (isCut) await connection.cut();
    if (isTurn(index, RELOADS)) {
      await phone.reload();
      await open(phone);
    }
    if (isCut) await connection.restore();
  }

  const [{ post_id }] = (await server.sent('joinPost')) as { post_id: number }[];
  const stored = async () => {
    const accesstoken = await page.evaluate(
      () => localStorage.getItem('vellora-secret:access_Token') ?? '',
    );
    const reply = await page.request.post('/api/getLikeCommentSharecountlist', {
      headers: { token: appToken, accesstoken },
      form: { post_id, action: '3' },
    });
    const { data } = (await reply.json()) as { data: { comment: string }[] };
    return data.map(({ comment }) => comment).sort();
  };
  await expect.poll(stored, { timeout: 60_000 }).toEqual(written.sort());
  for (const { phone } of members) {
    await expect(phone.getByText('Not sent')).toHaveCount(0);
  }
  // Whoever adds a comment counts those in the list.
  await write(page, 'The end');
  for (const { phone } of members) {
    await expect(phone.getByRole('article').first()).toContainText('The end');
    await button(phone, 'Close comments').click();
    await expect(button(phone, `${COMMENTS + 1} Comments`)).toBeVisible();
  }
});

test('a like that the server refuses is taken back', async ({ page, server }) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'PostDetail', { post_id: 3 });
  await button(page, 'Comment').click();
  const comment = page.getByRole('article').first();
  const likes = comment.getByRole('img', { name: /likes$/ });
  const before = Number(await likes.textContent());

  await server.rule({ path: 'api/replyOnComment', reply: { status: 400, message: 'Not now.' } });
  await comment.getByRole('button', { name: 'Like' }).click();
  await expect(page.getByText('Not now.')).toBeVisible();
  await expect(likes).toHaveText(`${before}`);
  await comment.getByRole('button', { name: 'Like' }).click();
  await expect(comment.getByRole('button', { name: 'Liked' })).toBeVisible();
  await expect(likes).toHaveText(`${before + 1}`);
});

test('an opened post can be asked for again, and closes if there is none', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await server.rule({ path: 'api/getSinglepost', reply: { status: 400, message: 'Too busy.' } });
  await openRoute(page, 'PostDetail', { post_id: 3 });
  await expect(page.getByText('Too busy.')).toBeVisible();
  await button(page, 'Try again').click();
  await expect(page.getByText('For everyone on night duty')).toBeVisible();
  await button(page, 'Back').click();
  await expectRoute(page, 'Dashboard');

  await openRoute(page, 'PostDetail', { post_id: 100_000 });
  await expectRoute(page, 'Dashboard');
});

test('an opened post closes when its author is blocked on a screen above it', async ({ page }) => {
  await signedIn(page, 'anna');
  await article(page, FIRE).getByRole('button', { name: 'file 1 of 1' }).click();
  await expectRoute(page, 'PostDetail');
  await openRoute(page, 'MyFriendsList');
  await button(page, 'Options for Daniel Osei').click();
  await page.getByRole('button', { name: 'Block Daniel Osei' }).click();
  await button(page, 'Confirm').click();
  await expect(page.getByText('Daniel Osei Blocked Successfully.')).toBeVisible();
  await page.goBack();
  await expectRoute(page, 'Dashboard');
});

test('a post is opened, liked and left, and who liked it can be found by name', async ({
  page,
}) => {
  await signedIn(page, 'anna');
  await article(page, FIRE).getByRole('button', { name: 'file 1 of 1' }).click();
  await expectRoute(page, 'PostDetail');
  await button(page, 'Like').click();
  await page.getByRole('button', { name: 'Like: You and 4 Others' }).click();

  const people = page.getByRole('button', { name: /^[A-Z][a-z]+ [A-Z][a-z]+$/ });
  await expect(people).toHaveCount(5);
  await button(page, 'Search').click();
  const search = page.getByRole('textbox', { name: 'Search People' });
  await search.pressSequentially('anna b');
  await expect(people).toHaveText(['Anna Berg']);
  await page.goBack();
  await expect(search).toHaveCount(0);
  await expect(people).toHaveCount(5);
  await people.filter({ hasText: 'Anna Berg' }).click();
  await expectRoute(page, 'ProfileMain');

  await openRoute(page, 'Dashboard');
  await expect(article(page, FIRE).getByText('You and 4 Others')).toBeVisible();
});
