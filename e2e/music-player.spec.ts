/*
 * Checks how songs play, fail, repeat and queue up, and how the player shares the screen with the
 * rest of the app. Nearly all tests start with a tap on one of Anna's liked songs, which also
 * makes the liked songs the queue, so the order of the three song constants matters: the fifth
 * follows the fourth. Whether there is sound is judged by the position slider, which has to move
 * on. Broken, missing and slow files are imitated by intercepting the request for the song before
 * it is tapped.
 */
import type { Page } from '@playwright/test';

import { button, dialog, expect, heading, openRoute, signedIn, test, text, toast } from './app';

// Songs in the row of those that Anna likes, on the first page of the music.
const FIRST = 'The Ferryman’s Amen';
const FOURTH = 'Mañana Huele a Lluvia';
const FIFTH = 'Ein Stuhl bleibt frei';
/** A post with a sound. */
const HYMN = 15;

/** Taps a song among the liked ones, which are in the last row on the first page of the music. */
async function playLiked(page: Page, name: string) {
  // Opens the music anew on each call, so it can be used from any screen. The heading is awaited
  // first, because before the liked songs are there, the last button with this name could belong
  // to another row.
  await openRoute(page, 'MusicMain');
  await heading(page, 'Your Liked Songs').waitFor();
  // Only the start of the name is matched, so whatever follows the title in the button's label
  // doesn't matter.
  await button(page, new RegExp(`^${name}`))
    .last()
    .click();
}
const bar = (page: Page, name: string) => button(page, `Show player: ${name}`);
/**
 * Reads the position of the slider, so it needs a player on the screen with exactly one range
 * input.
 */
const seconds = async (page: Page) => Number(await page.locator('input[type=range]').inputValue());

async function expectSound(page: Page) {
  // Compares with the position at the time of the call instead of zero. A player that stands still
  // in the middle of a song therefore fails, and the check also works right after a change of
  // songs.
  const before = await seconds(page);
  await expect.poll(() => seconds(page)).toBeGreaterThan(before);
}

test('a song starts with a tap, and plays on when the member leaves the music', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  // The wait is set up before the tap and awaited after it, otherwise a quick request could be
  // over before anyone listens.
  const heard = page.waitForRequest(/\/media\/songs\/manana-huele-a-lluvia\.mp3$/);
  await playLiked(page, FOURTH);
  await heard;
  await expect(heading(page, FOURTH)).toBeVisible();
  await expect(heading(page, 'Liked Songs')).toBeVisible();
  await expectSound(page);
  await button(page, 'Next song').click();
  await expect(heading(page, FIFTH)).toBeVisible();
  await expectSound(page);

  // The first step back closes the player and leaves its bar, the second leaves the music, where
  // the bar isn't shown. The song itself goes on, as the Pause button shows on return.
  await page.goBack();
  await expect(bar(page, FIFTH)).toBeVisible();
  await page.goBack();
  await expect(bar(page, FIFTH)).toHaveCount(0);
  await openRoute(page, 'MusicMain');
  await expect(bar(page, FIFTH)).toBeVisible();
  await expect(button(page, 'Pause')).toBeVisible();
  // Two songs were heard, but only the tapped one is recorded. The one reached with "Next song"
  // isn't, which is also why the fourth song comes back after the reload.
  expect(await server.forms('api/addRecentPlay')).toEqual([{ track_id: '32' }]);

  // After a reload nothing plays, and the player shows the song that was tapped before.
  await page.reload();
  await openRoute(page, 'MusicMain');
  await expect(bar(page, FOURTH)).toBeVisible();
});

test('on a slow connection, the player waits for the song, and skips only a missing one', async ({
  page,
  errors,
}) => {
  await signedIn(page, 'anna');
  // Keeps the song's file waiting until the test calls `line.resolve()`. The one-byte request
  // passes at once, so the app learns that the file exists while the song still can't start.
  const line = Promise.withResolvers<void>();
  await page.route(/manana-huele-a-lluvia/, async (route) => {
    // If a song hasn't started after a while, the app requests one byte, to find out whether the file exists.
    if (route.request().headers().range !== 'bytes=0-0') await line.promise;
    await route.continue();
  });
  await page.route(/ein-stuhl-bleibt-frei/, (route) => route.fulfill({ status: 404 }));
  const asked = page.waitForResponse((reply) => reply.request().headers().range === 'bytes=0-0');
  await playLiked(page, FOURTH);
  await asked;
  await expect(heading(page, FOURTH)).toBeVisible();
  await expect(button(dialog(page), 'Pause')).toHaveAttribute('aria-busy', 'true');
  line.resolve();
  await expectSound(page);

  await button(dialog(page), 'Next song').click();
  // This file is answered with 404, so the player names it and moves on to the song after it.
  await expect(toast(page)).toHaveText(`${FIFTH} can't be played.`);
  await expect(heading(page, FIFTH)).toHaveCount(0);
  await expectSound(page);
  // The missing file leaves errors that belong to this test. The array is changed in place because
  // it comes from the fixture: assigning a new one here would leave the fixture's own list as it
  // was.
  const others = errors.filter((text) => !text.includes('ein-stuhl-bleibt-frei'));
  errors.splice(0, errors.length, ...others);
});

test('a song with a broken file is named, and the next one plays', async ({ page }) => {
  await signedIn(page, 'anna');
  // Unlike a missing file, this one arrives with a successful status and an audio type, but its
  // content can't be decoded.
  await page.route(/manana-huele-a-lluvia/, (route) =>
    route.fulfill({ contentType: 'audio/mpeg', body: 'No song' }),
  );
  await playLiked(page, FOURTH);
  await expect(toast(page)).toHaveText(`${FOURTH} can't be played.`);
  await expect(heading(page, FIFTH)).toBeVisible();
  await expectSound(page);
});

test('a member adds songs to the queue, plays one and removes another while the music goes on', async ({
  page,
}) => {
  await signedIn(page, 'anna');
  await playLiked(page, FOURTH);
  await expect(heading(page, FOURTH)).toBeVisible();
  await page.goBack();
  await button(page, 'View all: New Releases').click();
  const added = ['Siete Panes', 'Leave the Porch Light On'];
  for (const name of added) {
    await button(page, `Options for ${name}`).click();
    await button(page, 'Add to Queue').click();
    await expect(toast(page)).toHaveText(`${name} added to Queue.`);
  }

  await bar(page, FOURTH).click();
  await button(page, 'Upcoming songs').click();
  const queue = page.getByRole('dialog', { name: 'Upcoming Songs' });
  const current = queue.locator('[aria-current]');
  await expect(current).toContainText(FOURTH);
  const options = queue.getByRole('button', { name: /^Options for/ });
  // Added songs go to the end of the queue, so only the last two entries are compared, in the
  // order in which they were added.
  const last = async () =>
    (await options.evaluateAll((all) => all.map(({ ariaLabel }) => ariaLabel))).slice(-2);
  await expect.poll(last).toEqual(added.map((name) => `Options for ${name}`));

  await button(queue, /^Siete Panes/).click();
  await expect(current).toContainText('Siete Panes');
  // Lets the song get past two seconds, so that a restart caused by the removal would show as a
  // smaller position in the check below.
  await expect.poll(() => seconds(page)).toBeGreaterThan(2);
  await button(queue, `Options for ${FIRST}`).click();
  await button(page, 'Remove from Queue').click();
  await expect(text(queue, FIRST)).toHaveCount(0);
  expect(await seconds(page)).toBeGreaterThan(2);
  await expect(current).toContainText('Siete Panes');
  await expect(button(queue, 'Pause')).toBeVisible();
});

test('the player repeats one song, or all songs of the list', async ({ page }) => {
  await signedIn(page, 'anna');
  await playLiked(page, FIRST);
  const player = dialog(page);
  // Waits for sound, jumps to the end of the song and then expects a position below three seconds.
  // That only proves that something started again. Which song it is, the heading has to tell
  // afterwards.
  const toTheEnd = async () => {
    await expectSound(page);
    await page.getByRole('slider', { name: 'Position' }).press('End');
    await expect.poll(() => seconds(page)).toBeLessThan(3);
  };
  // One button goes through three states, and its label names what the next press does: all songs,
  // this song, nothing.
  await button(player, 'Repeat all songs').click();
  await button(player, 'Repeat this song').click();
  await toTheEnd();
  await expect(heading(player, FIRST)).toBeVisible();

  await button(player, 'Repeat nothing').click();
  // Without repetition, there is nothing before the first song, so it stays. With "Repeat all
  // songs", the same press wraps round to the last song, whose end then leads back to the first.
  await button(player, 'Previous song').click();
  await expect(heading(player, FIRST)).toBeVisible();
  await button(player, 'Repeat all songs').click();
  await button(player, 'Previous song').click();
  await expect(heading(player, FIRST)).toHaveCount(0);
  await toTheEnd();
  await expect(heading(player, FIRST)).toBeVisible();
});

test('when a list or the player closes, the keyboard focus returns to the button that opened it', async ({
  page,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'MusicMain');
  await button(page, 'View all: New Releases').press('Enter');
  await button(page, 'Play All').press('Enter');
  await expect(dialog(page)).toBeVisible();
  // The player lies on top of the list, so the first Escape closes the player and the second the
  // list. Each returns the focus one level.
  await page.keyboard.press('Escape');
  await expect(button(page, 'Play All')).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(button(page, 'View all: New Releases')).toBeFocused();

  // If a song leaves the queue, the focus moves on to the next one.
  await button(page, /^Show player/).press('Enter');
  await button(page, 'Upcoming songs').press('Enter');
  const options = button(page.getByRole('dialog', { name: 'Upcoming Songs' }), /^Options for/);
  // Leaves out the first entry, removes the second and remembers the third, which should receive
  // the focus.
  const [, removed, next] = await options.evaluateAll((all) =>
    all.map(({ ariaLabel }) => ariaLabel!.replace('Options for ', '')),
  );
  await button(page, `Options for ${removed}`).press('Enter');
  await button(page, 'Remove from Queue').press('Enter');
  await expect(page.locator(':focus')).toContainText(next!);
});

test('a song pauses the sound of a post, and the post shows that', async ({ page }) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'PostDetail', { post_id: HYMN });
  await button(page, 'Play audio').click();
  await expect(button(page, 'Pause audio')).toBeVisible();
  await playLiked(page, FIRST);
  await expectSound(page);
  // The first step closes the player, the second returns to the post.
  await page.goBack();
  await page.goBack();
  await expect(button(page, 'Play audio')).toBeVisible();
});

test('a double click opens a list of songs, but doesn’t play any', async ({ page }) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'MusicMain');
  // The second click comes when the list may already be open under the pointer, and must not start
  // a song there.
  await button(page, 'View all: New Releases').dblclick();
  await button(page, 'Play All').waitFor();
  await expect(button(page, 'Pause')).toHaveCount(0);
});

test('a song ignores taps for a moment after it was started, and then opens its player again', async ({
  page,
}) => {
  await signedIn(page, 'anna');
  await playLiked(page, FIRST);
  await button(dialog(page), 'Back').click();
  await playLiked(page, FIRST);
  await expect(bar(page, FIRST)).toBeVisible();
  await expect(dialog(page)).toHaveCount(0);
  // How long taps are ignored isn't known here, so the tap is repeated until the player opens. The
  // short timeout keeps a failed attempt from using up the time for the next.
  await expect(async () => {
    await playLiked(page, FIRST);
    await expect(heading(dialog(page), FIRST)).toBeVisible({ timeout: 500 });
  }).toPass();
});
