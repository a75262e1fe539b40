import type { Page, WebSocketRoute } from '@playwright/test';

import { expect, expectRoute, openRoute, signedIn, test } from './app';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const field = (page: Page) => page.getByRole('textbox', { name: 'Write a Comment' });
/** A post in the feed, or a comment or reply in its sheet, by words in it. */
const entry = (page: Page, text: string) => page.getByRole('article').filter({ hasText: text });

const FIRE = 'Youth group tonight at seven!';

async function write(page: Page, text: string) {
  await field(page).fill(text);
  await button(page, 'Send').click();
}

/** Takes the page's connection to the chat server away, and gives it back. */
async function connectionOf(page: Page) {
  const sockets: WebSocketRoute[] = [];
  await page.routeWebSocket(/socket\.io/, (socket) => {
    socket.connectToServer();
    sockets.push(socket);
  });
  return {
    async cut() {
      await page.route('**/socket.io/**', (route) => route.abort('connectionrefused'));
      await Promise.all(sockets.map((socket) => socket.close()));
    },
    restore: () => page.unroute('**/socket.io/**'),
  };
}

test('two members talk about a post', async ({ page, anotherPhone }) => {
  const daniel = await anotherPhone();
  await Promise.all([signedIn(page, 'anna'), signedIn(daniel, 'daniel')]);
  await entry(page, FIRE).getByRole('button', { name: 'Comment', exact: true }).click();
  await entry(daniel, FIRE).getByRole('button', { name: '0 Comments' }).click();
  await expect(field(page)).toBeFocused();
  await expect(daniel.getByText('No comments yet.', { exact: false })).toBeVisible();

  await write(page, 'We bring marshmallows');
  await write(page, 'And a guitar');
  await expect(daniel.getByRole('article').first()).toContainText('And a guitar');
  await entry(daniel, 'marshmallows').getByRole('button', { name: 'Reply' }).click();
  await expect(daniel.getByText('Replying to Anna Berg')).toBeVisible();
  await write(daniel, 'I have the sticks');
  await button(page, 'View more replies').click();
  await expect(entry(page, 'I have the sticks')).toContainText('Daniel Osei');

  for (const phone of [page, daniel]) {
    await button(phone, 'Close comments').click();
    await expect(entry(phone, FIRE).getByRole('button', { name: '2 Comments' })).toBeVisible();
  }
});

test('a comment that was not sent waits, and arrives once', async ({ page, server }) => {
  const connection = await connectionOf(page);
  await signedIn(page, 'anna');
  const openComments = () => entry(page, FIRE).getByRole('button', { name: '0 Comments' }).click();
  const comment = entry(page, 'Is there a roof?');
  await openComments();
  await expect.poll(() => server.sent('joinPost')).toHaveLength(1);
  await connection.cut();
  await write(page, 'Is there a roof?');
  await expect(page.getByText('Your comment was not sent.')).toBeVisible();
  await button(page, 'Close comments').click();
  await openComments();
  await expect(comment).toContainText('Not sent');

  await connection.restore();
  await expect.poll(() => server.sent('joinPost')).toHaveLength(2);
  await button(page, 'Send again').click();
  await expect(comment.getByRole('button', { name: 'Reply' })).toBeEnabled();
  await expect(comment).toHaveCount(1);
  expect(await server.sent('post_comment')).toHaveLength(1);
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

test('an opened post is asked for, and can be left whatever comes', async ({ page, server }) => {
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

test('a post is opened, liked and left, and who liked it can be found by name', async ({
  page,
}) => {
  await signedIn(page, 'anna');
  await entry(page, FIRE).getByRole('button', { name: 'file 1 of 1' }).click();
  await expectRoute(page, 'PostDetail');
  await button(page, 'Like').click();
  await page.getByRole('button', { name: 'Like: You and 4 Others' }).click();

  const people = page.getByRole('button', { name: /^[A-Z][a-z]+ [A-Z][a-z]+$/ });
  await expect(people).toHaveCount(5);
  await button(page, 'Search').click();
  const search = page.getByRole('textbox', { name: 'Search People' });
  await search.pressSequentially('anna b');
  await expect(people).toHaveText(['Anna Berg']);
  await button(page, 'Close search').click();
  await expect(people).toHaveCount(5);
  await people.filter({ hasText: 'Anna Berg' }).click();
  await expectRoute(page, 'ProfileMain');

  await openRoute(page, 'Dashboard');
  await expect(entry(page, FIRE).getByText('You and 4 Others')).toBeVisible();
});
