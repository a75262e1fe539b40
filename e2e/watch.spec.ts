/*
 * Plays, downloads and deletes videos in a browser, and checks what the player and the list of
 * downloads show. `watch` searches for a title and opens it, after which `plays` and `waits` poll
 * the video element itself, since playback moves on without the test. To imitate slow or failing
 * connections, tests answer requests with `page.route`, some held back by promises that the test
 * resolves when the next state is due. Such routes, the request listeners and the fake clock must
 * be set up before the step that they are meant to affect.
 */
import type { Page, Request } from '@playwright/test';
import { readFile } from 'node:fs/promises';

import {
  button,
  dialog,
  expect,
  expectRoute,
  heading,
  logOut,
  openRoute,
  signedIn,
  signInAgain,
  tab,
  test,
  text,
  toast,
} from './app';

const video = (page: Page) => page.locator('video').last();
/**
 * Both conditions are needed: a video that was told to play but has no data yet is already not
 * paused, while its time is still 0.
 */
const plays = (page: Page) =>
  expect
    .poll(() =>
      video(page).evaluate(
        ({ paused, currentTime }: HTMLVideoElement) => !paused && currentTime > 0,
      ),
    )
    .toBe(true);
/** Waits until the video has played all of its file that has arrived. */
const waits = (page: Page) =>
  expect
    .poll(() =>
      video(page).evaluate(
        ({ currentTime, readyState }: HTMLVideoElement) => currentTime > 1 && readyState === 2,
      ),
    )
    .toBe(true);
/** A video in a row, or an episode below the player. */
const card = (page: Page, title: string) => button(page, new RegExp(title)).first();
const download = (page: Page, title: string) => button(page, `Download: ${title}`);

/** Opens a film or the first episode of a series by its name. */
async function watch(page: Page, title: string) {
  await openRoute(page, 'WatchSearch');
  await page.getByRole('textbox', { name: 'Search' }).fill(title);
  await card(page, title).click();
  await expectRoute(page, 'WatchVideo');
}

test('a member opens a series on the first page, and watches one episode after the other', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await tab(page, 'Explore').click();
  await button(page, 'Watch').click();
  await expect(heading(page, 'Trending')).toBeVisible();
  await expect(heading(page, 'Latest Uploaded')).toBeAttached();
  await card(page, 'Keepers of the Light Watch Now').click();

  await expect(text(page, 'The Lamp Goes Out (Keepers of the Light)')).toBeVisible();
  await plays(page);
  await expect(card(page, 'Forty Days of Fog')).toBeVisible();
  // The episode that is playing is left out of the list below. The caret limits the match to names
  // that begin with the title.
  await expect(card(page, '^The Lamp Goes Out')).toHaveCount(0);
  // Kept to prove below that the player has switched files. Without that check, `plays` could
  // succeed on the first episode while it is still running.
  const first = (await video(page).getAttribute('src'))!;

  await card(page, '^Forty Days of Fog').click();
  await expect(text(page, 'Forty Days of Fog (Keepers of the Light)')).toBeVisible();
  await expect(video(page)).not.toHaveAttribute('src', first);
  await plays(page);
  await expect(card(page, '^Forty Days of Fog')).toHaveCount(0);
  await expect(card(page, '^The Lamp Goes Out')).toBeVisible();

  expect((await server.forms('api/ottDashboard'))[0]).toEqual({});
  expect((await server.forms('api/getOttEpisode'))[0]).toEqual({ content_id: '1' });
});

test('a downloaded video plays without a connection, until it is deleted', async ({
  page,
  context,
}) => {
  const fetched: Request[] = [];
  // The listener is added before the video is opened, so that a request for the file at any later
  // point is in the list checked at the end.
  page.on('request', (request) => request.url().endsWith('/orignal.mp4') && fetched.push(request));
  await signedIn(page, 'anna');
  await watch(page, 'Bread for the Night Shift');
  await button(page, 'Download').click();
  await expect(button(page, 'Download Succesfully')).toBeDisabled();
  await expect(toast(page)).toHaveText('Movie downloaded successfully.');

  await context.setOffline(true);
  await openRoute(page, 'WatchMyDownloads');
  await card(page, '^Bread for the Night Shift').click();
  await expectRoute(page, 'WatchLocalVideo');
  await expect(heading(page, 'Bread for the Night Shift')).toBeVisible();
  await plays(page);
  await button(page, 'Back').click();

  await button(page, 'Delete Bread for the Night Shift').click();
  await button(dialog(page), 'Cancel').click();
  await button(page, 'Delete Bread for the Night Shift').click();
  await button(dialog(page), 'OK').click();
  await expect(page.getByText('Explore and download your')).toBeVisible();
  // One entry means that the file was fetched once, for the download. Playing it offline sent no
  // second request.
  expect(fetched.map((request) => request.method())).toEqual(['GET']);
  expect(fetched[0].headers()).not.toHaveProperty('accesstoken');
});

test('a download goes on when its page closes, and only the member who started it finds it', async ({
  page,
}) => {
  await signedIn(page, 'anna');
  const openOwn = async () => {
    await openRoute(page, 'WatchMyUploadedVideos');
    await card(page, '^A Song at the Bus Stop').click();
  };
  await openOwn();
  // Holds back the file until the test has left the page, so that the download is certain to
  // finish after its page has closed.
  const file = Promise.withResolvers<void>();
  await page.route('**/orignal.mp4', (route) => file.promise.then(() => route.continue()));
  await button(page, 'Download').click();
  await expect(page.getByText('Downloading')).toBeVisible();
  await button(page, 'Back').click();
  file.resolve();
  await expect(toast(page)).toHaveText('Movie downloaded successfully.');
  await openOwn();
  await expect(button(page, 'Download Succesfully')).toBeVisible();

  const own = button(page, 'Delete A Song at the Bus Stop');
  await logOut(page);
  await signInAgain(page, 'daniel');
  await expectRoute(page, 'Dashboard');
  await openRoute(page, 'WatchMyDownloads');
  // Waiting for the text of the empty list comes first, because a count of 0 would also hold
  // before the list is drawn.
  await expect(page.getByText('Explore and download your')).toBeVisible();
  await expect(own).toHaveCount(0);
  await logOut(page);
  await signInAgain(page, 'anna');
  await expectRoute(page, 'Dashboard');
  await openRoute(page, 'WatchMyDownloads');
  await expect(own).toBeVisible();
});

test('a failed download leaves nothing behind, and each downloaded episode has a name of its own', async ({
  page,
  errors,
}) => {
  await signedIn(page, 'anna');
  await watch(page, 'Second Harvest');
  const original = '**/orignal.mp4';
  await page.route(original, (route) => route.fulfill({ status: 500, body: 'Out of order' }));
  await button(page, 'Download').click();
  await expect(toast(page)).toHaveText('Somthing went wrong please try again.');
  await page.unroute(original);
  // `splice(0)` returns the collected errors and empties the array, so the expected one doesn't
  // remain in it.
  expect(errors.splice(0)).toEqual([expect.stringContaining('500')]);
  await button(page, 'Download').click();
  await expect(button(page, 'Download Succesfully')).toBeVisible();
  await download(page, 'Episode 2').click();
  await expect(button(page, 'Downloaded: Episode 2')).toBeVisible();

  // The button shows the state of the open video, not of the one before.
  await card(page, '^Episode 2').click();
  await expect(button(page, 'Download Succesfully')).toBeVisible();
  await expect(button(page, 'Downloaded: Episode 1')).toBeVisible();
  await card(page, '^Episode 3').click();
  await expect(button(page, 'Download')).toBeEnabled();

  await watch(page, 'The Long Way on Foot');
  await button(page, 'Download').click();
  await expect(button(page, 'Download Succesfully')).toBeVisible();
  await watch(page, 'Second Harvest');
  await button(page, 'Download').click();
  await expect(toast(page)).toHaveText('Already downloaded');
  await expect(button(page, 'Download')).toBeEnabled();

  await openRoute(page, 'WatchMyDownloads');
  // Both series have an Episode 1. The first one stored keeps its plain name, and the later one
  // gets its series in brackets.
  const names = ['Episode 1', 'Episode 2', 'Episode 1 (The Long Way on Foot)'];
  // Three rows after five presses on a download button: the failed attempt and the repeated one
  // have added none.
  await expect(page.getByRole('button', { name: /^Delete / })).toHaveCount(names.length);
  for (const name of names) await expect(button(page, `Delete ${name}`)).toBeVisible();
});

test('a video fills the screen until the member goes back, and can be played again at its end', async ({
  page,
}) => {
  await signedIn(page, 'anna');
  await watch(page, 'What the Flood Left');
  await plays(page);
  await button(page, 'Full screen').focus();
  await page.keyboard.press('Enter');
  const isFull = () => page.evaluate(() => document.fullscreenElement !== null);
  await expect.poll(isFull).toBe(true);
  await expect(button(page, 'More')).toHaveCount(0);
  await page.goBack();
  await expect.poll(isFull).toBe(false);
  await expectRoute(page, 'WatchVideo');
  await expect(button(page, 'More')).toBeVisible();

  // When a push message opens another screen, the video no longer fills the screen.
  await button(page, 'Full screen').click();
  await expect.poll(isFull).toBe(true);
  await openRoute(page, 'WatchMyDownloads');
  await expect.poll(isFull).toBe(false);
  await page.goBack();
  await expectRoute(page, 'WatchVideo');

  await button(page, 'Play again').click();
  await plays(page);
});

/** Answers the request for a film after `begun`, with its first two seconds. The rest follows after `rest`. */
async function sendInParts(page: Page, begun: Promise<void>, rest: Promise<void>) {
  const film = await readFile('server/media/video/films/fog.mp4');
  await page.route('**/stream.mp4', async (route) => {
    const { range = '' } = route.request().headers();
    // The app asks whether the film exists.
    if (range === 'bytes=0-0') return route.continue();
    // The first number in the header is the first byte wanted: `bytes=50000-` gives 50000. Without
    // a header, the match is null and `Number(null)` is 0, so the film is sent from its beginning.
    const start = Number(/\d+/.exec(range));
    await (start === 0 ? begun : rest);
    // `end` is the byte after the last one sent, while `Content-Range` names the last one itself,
    // so the first part is `bytes 0-49999` of the full length. The end that the browser asked for
    // is not considered.
    const end = start === 0 ? 50_000 : film.length;
    const part = `bytes ${start}-${end - 1}/${film.length}`;
    const headers = { 'Content-Type': 'video/mp4', 'Content-Range': part };
    await route.fulfill({ status: 206, headers, body: film.subarray(start, end) });
  });
}

test('the loading indicator of a video is shown whenever it waits, and otherwise unused buttons disappear', async ({
  page,
}) => {
  // Installed before the app loads, so that its timers follow this clock, which `runFor` can move
  // ahead.
  await page.clock.install();
  await signedIn(page, 'anna');
  const begun = Promise.withResolvers<void>();
  const rest = Promise.withResolvers<void>();
  await sendInParts(page, begun.promise, rest.promise);
  // The same five seconds hide the buttons further down, once the film has its data. While it
  // waits, they must stay, and the Pause button must be marked as busy.
  const isWaiting = async () => {
    await page.clock.runFor(5000);
    await expect(button(page, 'Pause')).toHaveAttribute('aria-busy', 'true');
    await expect(button(page, 'Hide buttons')).toBeVisible();
  };
  await watch(page, 'Second Harvest');
  await isWaiting();
  begun.resolve();
  await waits(page);
  await isWaiting();
  rest.resolve();
  await expect(button(page, 'Pause')).toHaveAttribute('aria-busy', 'false');
  await page.clock.runFor(5000);
  await expect(button(page, 'Show buttons')).toBeVisible();

  // The touch doesn't press the hidden button in the middle.
  const { x, y, width, height } = (await video(page).boundingBox())!;
  await page.touchscreen.tap(x + width / 2, y + height / 2);
  await expect(button(page, 'Hide buttons')).toBeVisible();
  const back = button(page, 'Back 10 seconds');
  const tap = () => back.tap();
  const press = () => back.press('Enter');
  // The four uses take eight seconds in all, longer than the five that hid the buttons, but only
  // two pass after each. So the buttons stay only if using one starts the countdown again.
  for (const use of [tap, tap, press, press]) {
    await use();
    await page.clock.runFor(2000);
  }
  await expect(button(page, 'Hide buttons')).toBeVisible();
  await expect(button(page, 'Pause')).toBeVisible();
});

test('a film over a slow connection is awaited, and after a lost one it goes on from where it was', async ({
  page,
}) => {
  await page.clock.install();
  await signedIn(page, 'anna');
  const rest = Promise.withResolvers<void>();
  await sendInParts(page, Promise.resolve(), rest.promise);
  const parts: Request[] = [];
  page.on('request', (request) => request.url().endsWith('/stream.mp4') && parts.push(request));
  await watch(page, 'Second Harvest');
  await waits(page);
  expect(parts).toHaveLength(2);
  // A minute on the page's clock without new data must not count as a failure, as the connection
  // is still there.
  await page.clock.runFor(60_000);
  await expect(button(page, 'Pause')).toHaveAttribute('aria-busy', 'true');

  await page.context().setOffline(true);
  // Each attempt moves the clock eight seconds ahead and looks for the message for only 100 ms, so
  // the test needn't know when the player gives up.
  await expect(async () => {
    await page.clock.runFor(8000);
    await expect(text(page, 'This video could not be played.')).toBeVisible({ timeout: 100 });
  }).toPass();
  await page.context().setOffline(false);
  await button(page, 'Try again').click();
  // Read right after the press and before the rest arrives, so a time above 1 second is the one
  // reached before the connection was lost.
  const begun = await video(page).evaluate((film: HTMLVideoElement) => film.currentTime);
  expect(begun).toBeGreaterThan(1);
  rest.resolve();
  await expect(button(page, 'Pause')).toHaveAttribute('aria-busy', 'false');
});

test('starting the music with the button of a headset pauses the film', async ({ page }) => {
  // Runs before the app's own scripts, so the handler is caught when the music registers it. The
  // original method is still called with the same `this`, so the browser gets the handler too.
  await page.addInitScript(() => {
    const { setActionHandler } = MediaSession.prototype;
    MediaSession.prototype.setActionHandler = function set(action, handler) {
      if (action === 'play') Object.assign(globalThis, { pressHeadset: handler });
      setActionHandler.call(this, action, handler);
    };
  });
  await signedIn(page, 'anna');
  await openRoute(page, 'MusicMain');
  await card(page, '^Siete Panes').click();
  await page.waitForFunction(() => 'pressHeadset' in globalThis);
  await watch(page, 'Second Harvest');
  await plays(page);
  await page.evaluate('pressHeadset({ action: "play" })');
  await expect(button(page, 'Play')).toBeVisible();
  await button(page, 'Play').click();
  await plays(page);
});
