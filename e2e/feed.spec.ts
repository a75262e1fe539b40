/*
 * Checks the feed: likes, shared links, unread messages, stored data, loading further pages and
 * playing videos. Most tests sign in as anna, act on a post that they find by its text, and
 * compare what the page shows with the requests that the server has received. To make races
 * repeatable, they hold an answer back, act in the meantime and then release it. Rules make the
 * server refuse, drop or replace single answers. They must be set before the action that they are
 * meant for, and be ended if some of their uses could be left over.
 */
import type { Page, WebSocket } from '@playwright/test';

import {
  article,
  atRest,
  button,
  chooseFiles,
  expect,
  expectRoute,
  FIRE,
  HIP,
  openRoute,
  scrollTo,
  sendElsewhere,
  signedIn,
  signInAgain,
  test,
} from './app';

/** The text on a post that says who likes it. */
const likes = (page: Page, text: string) =>
  article(page, text).getByRole('button', { name: /^\w+: / });

test('a like is shown at once, and taken back if the server refuses it', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  const refusal = { status: 400, message: 'Not now, please.' };
  // The answer is held back, so the number that appears before its release can only come from the
  // app itself. The refusal then has to bring the number from "You and 4 Others" back to 4.
  const answer = await server.hold('api/actionPost', { reply: refusal });
  const like = button(article(page, FIRE), 'Like');
  await like.click();
  await expect(likes(page, FIRE)).toHaveText('You and 4 Others');
  await answer.release();
  await expect(page.getByText('Not now, please.')).toBeVisible();
  await expect(likes(page, FIRE)).toHaveText('4');

  // The browser itself repeats a lost request on each connection that it still has, so all of them must
  // fail.
  await server.rule({ path: 'api/actionPost', drop: true, times: 20 });
  await like.click();
  await expect(page.getByText('Please check your internet connection')).toBeVisible();
  await expect(likes(page, FIRE)).toHaveText('4');
});

test('after several quick presses on Like, the last one counts', async ({ page, server }) => {
  await signedIn(page, 'anna');
  // The clicks happen in one go inside the page, so no answer can arrive between them. The pattern
  // accepts both names, as the button is called Liked once the post is liked.
  const press = (times: number) =>
    article(page, FIRE)
      .getByRole('button', { name: /^Liked?$/ })
      .evaluate((like: HTMLElement, count) => {
        for (let i = 0; i < count; i++) like.click();
      }, times);

  const liked = await server.hold('api/actionPost');
  // Three presses switch the like on, off and on again. The result is the same as after one press,
  // so a single request is enough.
  await press(3);
  await expect(likes(page, FIRE)).toHaveText('You and 4 Others');
  await liked.release();
  await atRest(page);
  expect(await server.requests('api/actionPost', 1)).toHaveLength(1);

  // The first request removes the like, and the second one gives it again.
  const disliked = await server.hold('api/actionPost');
  await press(1);
  // The second press must wait until the server has the first request. Otherwise, the two presses
  // could cancel each other out before anything is sent. Together with the first like, this makes
  // three requests.
  await disliked.arrived();
  await press(1);
  await disliked.release();
  await expect.poll(() => server.requests('api/actionPost')).toHaveLength(3);
  await atRest(page);
  await expect(likes(page, FIRE)).toHaveText('You and 4 Others');
});

test('pressing Like on a second phone doesn’t take back the like that was given on the first one', async ({
  page,
  anotherPhone,
  server,
}) => {
  const phones = [page, await anotherPhone()];
  for (const phone of phones) {
    await signedIn(phone, 'anna');
    await expect(article(phone, FIRE)).toBeVisible();
  }
  // The phones take turns, and each waits for its answer, so the server has the first like before
  // the second phone sends its own. That phone still shows the post without a like.
  for (const phone of phones) {
    const answered = phone.waitForResponse('**/api/actionPost');
    await button(article(phone, FIRE), 'Like').click();
    await answered;
  }
  // The second press removes the like on the server, so the app sends a third request that restores it.
  await expect.poll(async () => (await server.requests('api/actionPost')).length).toBe(3);
  for (const phone of phones) {
    await button(phone, 'Refresh').press('Enter');
    await expect(article(phone, FIRE)).toContainText('You and 4 Others');
  }
});

test('the numbers of likes stay right if the feed is refreshed while a like is being sent', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await expect(likes(page, HIP)).toHaveText('9');
  const answer = await server.hold('api/actionPost');
  await button(article(page, HIP), 'Amen').click();
  await expect(likes(page, HIP)).toHaveText('You and 9 Others');

  // Another device of the member hides the post above, so every post moves up by one place.
  const [{ fields }] = await server.requests('api/actionPost', 1);
  const hide = { post_id: Number(fields!.post_id) + 1, action: 6 };
  await sendElsewhere(page, server, 'api/actionPost', hide);
  await button(page, 'Refresh').press('Enter');
  await expect(article(page, FIRE)).toHaveCount(0);
  // The answer arrives when the post is already in another place. It must be applied to the post
  // itself and not to the place where it was, so the number of another post is checked as well.
  await answer.release();
  await atRest(page);
  await expect(likes(page, HIP)).toHaveText('You and 9 Others');
  await expect(likes(page, 'We tried the new harmonies')).toHaveText('14');
});

test('a shared link opens its post once', async ({ page, server }) => {
  await signedIn(page, 'anna');
  await expect(article(page, HIP)).toBeVisible();
  const link = '/activity-link?type=post&post_id=30&post_userId=1';
  await page.goto(link);
  await expectRoute(page, 'PostDetail');
  await expect.poll(() => server.requests('api/getSinglepost')).toHaveLength(1);
  // The id comes from the address, so it is sent as text.
  expect(await server.forms('api/getSinglepost')).toEqual([{ post_id: '30' }]);

  await button(page, 'Back').click();
  await expect(article(page, FIRE)).toBeVisible();
  await openRoute(page, 'TabFriends');
  await openRoute(page, 'Dashboard');
  await atRest(page);
  await expect(article(page, FIRE)).toBeInViewport();
  // The link must be gone from the address by now, because loading the page again further down
  // would otherwise open the post once more.
  await expect(page).toHaveURL('/');
  // The browser's own Back button opens an older entry of its history, which must not open the post again.
  await page.goBack();
  await expect(page).toHaveURL('/');
  await page.reload();
  await expect(article(page, FIRE)).toBeVisible();
  await atRest(page);
  await expectRoute(page, 'Dashboard');
  // Counts over the whole test: going back, changing tabs and loading the page again have added no
  // request to the first one.
  expect(await server.requests('api/getSinglepost')).toHaveLength(1);
});

test('refreshing the feed also updates the number of unread messages', async ({
  page,
  server,
  anotherPhone,
}) => {
  await signedIn(page, 'anna');
  await expect(button(page, 'Chats, 4 unread messages')).toBeVisible();
  const other = await anotherPhone();
  await signedIn(other, 'anna');
  await openRoute(other, 'ChatMain');
  const unread = other.getByRole('img', { name: / unread$/ });
  await expect(unread).toHaveCount(2);
  await atRest(other);
  await unread.first().click();
  await expectRoute(other, 'MessageScreen');
  // The server must know that the messages are read before the first phone asks for the number
  // again.
  await expect.poll(() => server.sent('read_all_msgs')).toHaveLength(1);
  await button(page, 'Refresh').press('Enter');
  // The 4 unread messages belong to two chats, and only one of these was opened. At least one
  // message is read and at least one is left, so the number is between 1 and 3.
  await expect(button(page, /^Chats, [123] unread/)).toBeVisible();
});

test('after a login has expired, the next member sees no data of the last one', async ({
  page,
  server,
}) => {
  const sockets: WebSocket[] = [];
  // Must be set up before the login, as the event isn't repeated for sockets that are already
  // open.
  page.on('websocket', (socket) => sockets.push(socket));
  await signedIn(page, 'anna');
  await expect(button(page, 'Chats, 4 unread messages')).toBeVisible();
  // Without this, the later check that the sockets are closed would also pass with an empty list.
  await expect.poll(() => sockets.length).toBeGreaterThan(0);
  // The token is taken from a request that the app has really sent, so that the stored data can be
  // searched for it after the login has expired.
  const [{ headers }] = await server.requests('api/dashboard', 1);
  await server.rule({ path: 'api/actionPost', reply: { status: 603 } });
  await button(article(page, FIRE), 'Like').click();

  await expect(page.getByText('Please sign in to continue.')).toBeVisible();
  const stored = await page.evaluate(() => JSON.stringify(localStorage));
  expect(stored).not.toContain(headers!.accesstoken);
  expect(stored).not.toContain('Anna');
  expect(stored).not.toContain(FIRE);
  await expect.poll(() => sockets.every((socket) => socket.isClosed())).toBe(true);

  await signInAgain(page, 'daniel');
  await expect(page.getByText('Daniel Osei').first()).toBeVisible();
  await expect(button(page, 'Chats, 2 unread messages')).toBeVisible();
  await expect(page.getByText('Anna Berg', { exact: true })).toHaveCount(1);
});

test('without a connection to the server, the stored feed is shown with a single message', async ({
  page,
}) => {
  await signedIn(page, 'anna');
  await expect(article(page, FIRE)).toBeVisible();
  // Both the post and the name must have been loaded before the connection is cut, as afterwards
  // they can only come from what the app has stored.
  await expect(page.getByText('Anna Berg', { exact: true }).first()).toBeVisible();
  // The page itself can still be loaded.
  await page.route(/\/(api|media|socket\.io)\//, (route) => route.abort('connectionrefused'));
  await page.reload();
  await expect(article(page, FIRE)).toBeVisible();
  // Several requests fail when the page loads, but together they may show only one message.
  await expect(page.getByRole('status')).toHaveCount(1);
  await expect(page.getByRole('status')).toHaveText('Please check your internet connection');
});

test('refreshing the feed also loads the member’s own profile if it is missing', async ({
  page,
  server,
}) => {
  // The app requests the profile again when the socket connects.
  await server.rule({ path: 'api/getProfile', times: 9, reply: { status: 400 } });
  await signedIn(page, 'anna');
  await expect(article(page, FIRE)).toBeVisible();
  await expect.poll(() => server.sockets()).toContain('connect 1');
  // The missing button proves something only after the app has asked for the profile and was
  // refused.
  await expect.poll(() => server.requests('api/getProfile')).not.toHaveLength(0);
  await expect(button(page, 'My profile')).toHaveCount(0);
  // Some of the nine uses may be left, and one of them would refuse the request that the refresh
  // sends.
  await server.endRules();
  await button(page, 'Refresh').press('Enter');
  await expect(button(page, 'My profile')).toBeVisible();
});

test('if the feed fails or is empty, a message says so, and the member can try again', async ({
  page,
  server,
}) => {
  // The app already asks at its start, and perhaps once more when the feed opens.
  await server.rule({ path: 'api/dashboard', times: 2, reply: { status: 400 } });
  await signedIn(page, 'anna');
  await expect(page.getByText('The feed could not be loaded.')).toBeVisible();
  // If the app has asked only once, the second refusal is still waiting and would hit the next try
  // instead of the empty feed.
  await server.endRules();
  await server.rule({ path: 'api/dashboard', reply: { status: 200, data: [] } });
  await button(page, 'Try again').click();
  await expect(page.getByText('No posts yet.')).toBeVisible();
  await button(page, 'Refresh').press('Enter');
  await expect(article(page, FIRE)).toBeVisible();
});

test('the round button covers no text when the feed opens', async ({ page }) => {
  for (const height of [950, 1030]) {
    await page.setViewportSize({ width: 400, height });
    await signedIn(page, 'anna');
    const shares = page
      .getByRole('article')
      .first()
      .getByText(/Shares$/);
    // Looks at a point 2 pixels inside the right end of the words, at half their height. If the
    // words end at 380 and go from 900 to 920, this is the point 378, 910. Anything that lies
    // above the words there is returned instead of them.
    const isFree = () =>
      shares.evaluate((words) => {
        const { right, y, height: size } = words.getBoundingClientRect();
        return words === document.elementFromPoint(right - 2, y + size / 2);
      });
    await expect.poll(isFree, { message: `in a window ${height} high` }).toBe(true);
  }
});

test('a member scrolls through the feed to its end, even if a page fails to load', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await expect(article(page, FIRE)).toBeVisible();
  // Set when the first page is already there, so the refusal hits the second one.
  await server.rule({ path: 'api/dashboard', reply: { status: 400 } });
  const end = page.getByText('No more post at the moment');
  const again = page.getByText('More could not be loaded. Try again');
  // The wheel scrolls what is under the mouse, so the mouse must be over the feed.
  await page.mouse.move(195, 500);
  // Repeats the whole block without a pause until the end is visible. The short limit of 100
  // milliseconds keeps each round brief, and the button to try again is pressed whenever it shows
  // up.
  await expect(async () => {
    if (await again.isVisible()) await again.click();
    await page.mouse.wheel(0, 4000);
    await expect(end).toBeInViewport({ timeout: 100 });
  }).toPass({ intervals: [0] });
  const pages = (await server.requests('api/dashboard')).map(({ fields }) => Number(fields?.page));
  // Page 2 appears twice because its first request was refused. The list also shows that no page
  // is skipped or loaded twice without need.
  expect(pages).toEqual([1, 2, 2, 3, 4, 5, 6, 7]);
});

test('the feed doesn’t scroll back to a post that had the keyboard’s focus', async ({ page }) => {
  await signedIn(page, 'anna');
  await scrollTo(page, page.getByRole('article').nth(5));
  await button(page.getByRole('article').nth(5), 'Comment').focus();
  // Moves the focus with the keyboard from Comment to Share, so it is still inside the sixth post
  // when the feed is scrolled far away from it.
  await page.keyboard.press('Tab');
  await expect(page.locator(':focus')).toHaveText('Share');
  const end = page.getByText('No more post at the moment');
  await scrollTo(page, end, 1500);
  await atRest(page);
  // The last posts may still have grown, but the old place is much farther away.
  expect((await end.boundingBox())?.y).toBeLessThan(3000);
});

test('the times on the posts stay up to date while the feed is open', async ({ page }) => {
  // The clock must be replaced before the app loads, so that the app takes its time and its timers
  // from it.
  await page.clock.install();
  await signedIn(page, 'anna');
  await expect(article(page, FIRE)).toContainText('minutes ago');
  // Moves the clock by one hour without waiting. The page isn't refreshed, so the app itself has
  // to renew the text.
  await page.clock.fastForward('01:00:00');
  await expect(article(page, FIRE)).toContainText('an hour ago');
});

test('the videos of a post can play together, and can be played again after an error or a story', async ({
  page,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'CreatePost');
  for (const name of ['morning', 'evening-sea']) {
    await chooseFiles(button(page, 'Add a video'), `server/media/video/${name}_q_low.mp4`);
  }
  await expect(button(page, 'Edit pictures and videos')).toBeVisible();
  await page.getByRole('textbox').fill('Two seas');
  await button(page, 'Publish').click();
  await expectRoute(page, 'Dashboard');

  const videos = article(page, 'Two seas');
  // Counts the videos that aren't paused, and so tells whether they play together, alone or not at
  // all.
  const playing = () =>
    videos.locator('video').evaluateAll((players: HTMLVideoElement[]) => {
      return players.filter(({ paused }) => !paused).length;
    });
  const playFirst = async () => {
    // Scrolling pauses the videos. It must end before the click, which would otherwise scroll by itself.
    await videos.scrollIntoViewIfNeeded();
    await atRest(page);
    await button(videos, 'Play file 1 of 2').click();
  };
  // Without a connection, the first try fails. If that were too fast, the next press would be a double tap.
  await page.route('**/*.mp4', async (route) => {
    await page.waitForTimeout(500);
    await route.abort('internetdisconnected');
  });
  // Starts to wait before the press, as the failure could otherwise be missed.
  const failure = page.waitForEvent('requestfailed', (request) => request.url().endsWith('.mp4'));
  await playFirst();
  await failure;
  await expect(button(videos, 'Play file 1 of 2')).toBeVisible();
  // From here on, the videos can be loaded, so the same button must work after its failure.
  await page.unroute('**/*.mp4');
  await playFirst();
  await expect.poll(playing).toBe(1);
  await button(videos, 'Play file 2 of 2').click();
  await expect(button(videos, 'Mute')).toHaveCount(2);
  await expect.poll(playing).toBe(2);

  // Keeps this very element and not just a way to find it. If the player were built anew when the
  // video starts over, the element would no longer be part of the page.
  const mute = await button(videos, 'Mute').first().elementHandle();
  await videos
    .locator('video')
    .first()
    .evaluate(async (player: HTMLVideoElement) => {
      // At eight times the speed, the end of the video comes soon. When it starts over, the
      // browser jumps to its beginning and reports this as seeked. After that, both videos must
      // still be playing.
      player.playbackRate = 8;
      await new Promise((begin) => player.addEventListener('seeked', begin, { once: true }));
      player.playbackRate = 1;
    });
  await expect.poll(playing).toBe(2);
  expect(await mute?.evaluate((element) => element.isConnected)).toBe(true);

  await button(page, 'Story of Luke Mensah').click();
  // The story stops both videos. Afterwards, a press on the first one starts only that one, and
  // the second one offers its play button again.
  await expect.poll(playing).toBe(0);
  await button(page, 'Close').click();
  await playFirst();
  await expect.poll(playing).toBe(1);
  await expect(button(videos, 'Play file 2 of 2')).toBeVisible();

  // After an error in the middle, the video goes on from there.
  const player = videos.locator('video').first();
  const seconds = () => player.evaluate((video: HTMLVideoElement) => video.currentTime);
  // Jumps to second 3 and waits until the video has passed second 4, so it is really playing when
  // the error comes.
  await player.evaluate((video: HTMLVideoElement) => (video.currentTime = 3));
  await expect.poll(seconds).toBeGreaterThan(4);
  await player.dispatchEvent('error');
  await playFirst();
  // The limit of 2 seconds makes the difference: a video that starts from 0 would need 3 seconds
  // to get this far, while one that goes on from its old place is there at once.
  await expect.poll(seconds, { timeout: 2000 }).toBeGreaterThan(3);
});
