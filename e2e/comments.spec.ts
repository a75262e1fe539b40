/*
 * Plays through commenting, liking and opening posts in a browser, with one or two signed-in
 * phones, and compares what members see with the messages that reached the local server. A test
 * sets up special answers with server.rule before the action that needs them, and counts messages
 * with server.sent afterwards. connectionOf stands between a page and the chat server: its
 * functions disturb the connection, and the app itself has to reconnect, resend and avoid
 * duplicates.
 */
import type { Page, WebSocketRoute } from '@playwright/test';

import { appToken } from '../server/settings.ts';
import {
  article,
  blockFriend,
  button,
  expect,
  expectRoute,
  FIRE,
  openRoute,
  signedIn,
  tapPush,
  test,
  toast,
  writeComment,
} from './app';

const field = (page: Page) => page.getByRole('textbox', { name: 'Write a Comment' });

/** Messages of the socket's protocol. */
const UPGRADE = '5';
const DISCONNECT = '41';

/** Returns functions that break and restore the page's connection to the chat server. */
async function connectionOf(page: Page) {
  // The page's newest socket. A reload or a reconnection replaces it, so dismiss and cut act on
  // the current one. Until the first socket opens it is undefined, and cut then just blocks
  // requests.
  let present: WebSocketRoute | undefined;
  let isDeaf = false;
  let isUpgraded = false;
  // Playwright routes only sockets that are opened after this call, so it has to run before the
  // page connects.
  await page.routeWebSocket(/socket\.io/, (socket) => {
    present = socket;
    isDeaf = false;
    const server = socket.connectToServer();
    // With message handlers on both sides, Playwright no longer forwards anything by itself, so a
    // message that isn't passed on here is lost. While isDeaf is true, the || skips the sending.
    server.onMessage((message) => isDeaf || socket.send(message));
    socket.onMessage((message) => {
      isUpgraded ||= message === UPGRADE;
      server.send(message);
    });
  });
  return {
    /** From now on, the server gets what the page sends, but its answers are lost. */
    deafen: () => void (isDeaf = true),
    /** Ends the connection as the server itself can end it. */
    async dismiss() {
      // The page sends UPGRADE when it moves from HTTP polling to the WebSocket. Until then the
      // socket carries just a probe and not the session, so a disconnect sent earlier would not
      // end the connection.
      await expect.poll(() => isUpgraded).toBe(true);
      present?.send(DISCONNECT);
    },
    async cut() {
      // Requests are blocked before the socket is closed; in the other order the page could
      // reconnect in between. The block also outlasts a reload of the page.
      await page.route('**/socket.io/**', (route) => route.abort('connectionrefused'));
      await present?.close();
    },
    // Without a handler, unroute removes every route with this pattern, so one call is enough even
    // after cut has run twice.
    restore: () => page.unroute('**/socket.io/**'),
  };
}

test('a comment that a member is writing is kept when a push message opens the same post', async ({
  page,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'PostDetail', { post_id: 3 });
  await button(page, 'Comment').click();
  await field(page).fill('We bring');
  await tapPush(page, { type: '4', postId: '3' });
  // Shows that the push message closed the first field. Otherwise the last check could read that
  // old field, which still has its text.
  await expect(field(page)).toHaveCount(0);
  await button(page, 'Comment').click();
  await expect(field(page)).toHaveValue('We bring');
});

test('two members write comments and replies below a post', async ({ page, anotherPhone }) => {
  const daniel = await anotherPhone();
  await Promise.all([signedIn(page, 'anna'), signedIn(daniel, 'daniel')]);
  await button(article(page, FIRE), 'Comment').click();
  await article(daniel, FIRE).getByRole('button', { name: '0 Comments' }).click();
  await expect(field(page)).toBeFocused();
  await expect(daniel.getByText('No comments yet.', { exact: false })).toBeVisible();

  const pasted = 'Amen. '.repeat(40);
  await field(page).fill(pasted);
  await button(page, 'Send').click();
  await expect(toast(page)).toHaveText('Only 200 letters fit here.');
  await expect(field(page)).toHaveValue(pasted);
  await writeComment(page, 'We bring marshmallows');
  await writeComment(page, 'And a guitar');
  await expect(daniel.getByRole('article').first()).toContainText('And a guitar');
  await article(daniel, 'marshmallows').getByRole('button', { name: 'Reply' }).click();
  await expect(daniel.getByText('Replying to Anna Berg')).toBeVisible();
  await writeComment(daniel, 'I have the sticks');
  await button(page, 'View more replies').click();
  await expect(article(page, 'I have the sticks')).toContainText('Daniel Osei');

  // The count covers comments but not replies: two comments and one reply give 2 on both phones.
  for (const phone of [page, daniel]) {
    await button(phone, 'Close comments').click();
    await expect(article(phone, FIRE).getByRole('button', { name: '2 Comments' })).toBeVisible();
  }
});

test('a comment written without a connection is sent once later, even after a reload', async ({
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
  await writeComment(page, 'Is there a roof?');
  await expect(page.getByText('Your comment is waiting to be sent.')).toBeVisible();
  await expect(comment).toContainText('Not sent');
  // The block on the chat server stays in place, so the comment that appears afterwards has to
  // come from what the page stored.
  await page.reload();
  await openComments();
  await expect(comment).toContainText('Not sent');

  await connection.restore();
  // Reply becomes usable when the server has accepted the comment, so the counts below are read
  // after the sending and would include a duplicate.
  await expect(comment.getByRole('button', { name: 'Reply' })).toBeEnabled();
  await expect(comment).toHaveCount(1);
  expect(await server.sent('post_comment')).toHaveLength(1);
});

test('a refused comment stays with the reason, and can be sent again', async ({ page, server }) => {
  await signedIn(page, 'anna');
  await button(article(page, FIRE), 'Comment').click();
  await expect.poll(() => server.sent('joinPost')).toHaveLength(1);
  // A constant random number lets the refusal below carry a reference number that is known in
  // advance. This has to run after the page has loaded, as another load would bring back the real
  // function, and before the comment is written.
  await page.evaluate(() => (Math.random = () => 0.5));
  const refusal = { unique_ref_number: 50_001, message: 'Comments are closed.' };
  await server.rule({ path: 'post_comment', reply: refusal });
  await writeComment(page, 'Hello');
  const comment = article(page, 'Hello');
  await expect(comment).toContainText('Comments are closed.');
  await comment.getByRole('button', { name: 'Send again' }).click();
  await expect(comment.getByRole('button', { name: 'Reply' })).toBeEnabled();
});

test('the app connects to the chat server again after different errors', async ({
  page,
  server,
  errors,
}) => {
  const connection = await connectionOf(page);
  const connections = async () => (await server.sent('connect')).length;
  let failed = 0;
  await page.route('**/*.js', async (route) => {
    const response = await route.fetch();
    const isLibrary = (await response.text()).includes('io server disconnect');
    // The && keeps other scripts from being counted. The library's first load finds failed at 0
    // and is aborted; the second finds 1 and is fulfilled, which leaves failed at 2.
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
  // Socket.IO doesn't reconnect by itself after a disconnect that the server sent. The app has to
  // start the second connection, and to try again when the changed token is refused.
  await connection.dismiss();
  await expect.poll(connections).toBe(2);
  expect(refused).toBe(1);
  // The socket library may try the refused session once more, which causes an error in the console.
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
    // In the first tab this comes after the sign-in, so a socket that is already open isn't routed
    // and cut can't close it. The goto below ends it, and the newly loaded app meets the block.
    const connection = await connectionOf(tab);
    connections.push(connection);
    await connection.cut();
    await tab.goto('/');
    await button(article(tab, FIRE), 'Comment').click();
    if (tab === page) await writeComment(page, 'Only once');
    await expect(article(tab, 'Only once')).toContainText('Not sent');
  }
  await Promise.all(connections.map(({ restore }) => restore()));
  for (const tab of tabs) {
    await expect(article(tab, 'Only once').getByRole('button', { name: 'Reply' })).toBeEnabled();
    await expect(article(tab, 'Only once')).toHaveCount(1);
  }
  expect(await server.sent('post_comment')).toHaveLength(1);
});

/** With `LONG=1 npm test -- journeys comments`, the test writes more comments. This takes some minutes. */
const [COMMENTS, CUTS, RELOADS] = process.env.LONG ? [300, 30, 15] : [60, 8, 4];

test('no comment of two members is lost or sent twice while their connections break', async ({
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
  // The expected texts, duplicates included. Texts repeat after 50 comments, so with 60 of them
  // Amen 0 to Amen 9 occur twice, each pair from the same member. Such a pair must not be taken
  // for one comment sent twice.
  const written: string[] = [];
  // True for as many indexes as times says, spread evenly. With 60 comments and 8 cuts, index 7 is
  // the first turn, because 7 * 8 / 60 is below 1 and 8 * 8 / 60 is above it; 14, 22, 29, 37, 44,
  // 52 and 59 follow. The 4 reloads fall on 14, 29, 44 and 59, so they happen during cuts.
  const isTurn = (index: number, times: number) =>
    Math.floor((index * times) / COMMENTS) !== Math.floor(((index + 1) * times) / COMMENTS);

  for (let index = 0; index < COMMENTS; index++) {
    const { phone, connection } = members[index % 2];
    const isCut = isTurn(index, CUTS);
    // Half of the interruptions lose the server's answer, and the others lose the comment.
    if (isCut && index % 4 < 2) connection.deafen();
    else if (isCut) await connection.cut();
    // Some comments have the same text.
    written.push(`Amen ${index % 50}`);
    await writeComment(phone, written.at(-1)!);
    // After deafen, this leaves a comment that was sent but not confirmed, which the app may send
    // again without creating a second one. The reload below comes before restore, so waiting
    // comments have to survive it.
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
  // Polls because comments from the last cut may still be on their way. A lost comment makes the
  // list shorter and a duplicate makes it longer, so equality rules out both.
  await expect.poll(stored, { timeout: 60_000 }).toEqual(written.sort());
  for (const { phone } of members) {
    await expect(phone.getByText('Not sent')).toHaveCount(0);
  }
  // A new comment also corrects the number of comments on the post.
  await writeComment(page, 'The end');
  for (const { phone } of members) {
    await expect(phone.getByRole('article').first()).toContainText('The end');
    await button(phone, 'Close comments').click();
    await expect(button(phone, `${COMMENTS + 1} Comments`)).toBeVisible();
  }
});

test('a like on a comment is taken back if the server refuses it', async ({ page, server }) => {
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

test('a post that could not be loaded can be loaded again, and one that doesn’t exist closes', async ({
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

  // No post has this number. The refusal above keeps the screen open for another try, but a
  // missing post has to close it.
  await openRoute(page, 'PostDetail', { post_id: 100_000 });
  await expectRoute(page, 'Dashboard');
});

test('an open post closes when the member blocks its author on another screen', async ({
  page,
}) => {
  await signedIn(page, 'anna');
  await article(page, FIRE).getByRole('button', { name: 'file 1 of 1' }).click();
  await expectRoute(page, 'PostDetail');
  await blockFriend(page, 'Daniel Osei');
  await page.goBack();
  await expectRoute(page, 'Dashboard');
});

test('a member opens a post, likes it, and searches the list of people who like it', async ({
  page,
}) => {
  await signedIn(page, 'anna');
  await article(page, FIRE).getByRole('button', { name: 'file 1 of 1' }).click();
  await expectRoute(page, 'PostDetail');
  await button(page, 'Like').click();
  await page.getByRole('button', { name: 'Like: You and 4 Others' }).click();

  // Matches names of exactly two capitalised words, which leaves out buttons such as Search. You
  // and 4 Others make the five people expected.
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
