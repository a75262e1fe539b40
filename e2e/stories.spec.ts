/*
 * Covers stories from choosing files to watching, pausing, deleting and failed sharing. A story's
 * files go to the server by upload first, and a socket message then announces them, so the tests
 * check both and can break either step. Playback runs on its own timers, which the fake clock
 * moves, while real videos are checked through their `paused` property. A second signed-in phone
 * shows what other members see without reloading.
 */
import type { Page } from '@playwright/test';

import { button, chooseFiles, expect, expectRoute, openRoute, scene, signedIn, test } from './app';

const storyOf = (page: Page, name: string) => button(page, `Story of ${name}`);
/** Checks which part of a story is shown, such as "Daniel Osei: 2 of 3". */
const watched = (page: Page, what: string) =>
  expect(page.getByRole('img', { name: what, exact: true })).toBeVisible();

const FILES = [scene('lighthouse'), scene('kite')];
const VIDEO = 'server/media/video/morning_q_low.mp4';

/**
 * Leaves the chosen files on the upload screen. Nothing is shared until the test presses the
 * button there.
 */
async function pick(page: Page, files: string[]) {
  await chooseFiles(button(page, 'Add Story'), files);
  await expectRoute(page, 'StoryUploadScreen');
}

test('others see a new story at once, and a part that its author deletes disappears for them', async ({
  page,
  anotherPhone,
  server,
}) => {
  const daniels = await anotherPhone();
  await signedIn(daniels, 'daniel');
  // Daniel's list must be loaded before Anna shares, or her story could come with the first load
  // instead of reaching him live.
  await expect(storyOf(daniels, 'Luke Mensah')).toBeAttached();
  await signedIn(page, 'anna');
  await pick(page, [...FILES, VIDEO]);
  await button(page, 'Share story').click();
  await expect(page.getByText('Your story is shared.')).toBeVisible();
  await expectRoute(page, 'Dashboard');

  const [{ files }] = await server.requests('api/statusUpload', 1);
  const types = ['image/jpeg', 'image/jpeg', 'video/mp4'];
  // Pictures and videos share one form field, so the order and the type are what tell them apart.
  expect(files!.map(({ field, type }) => [field, type])).toEqual(
    types.map((type) => ['image[]', type]),
  );
  const [sent] = (await server.sent('post_stoty')) as { user_id: number; file: string }[];
  const shared = JSON.parse(sent.file) as { id: string; type: string }[];
  expect(shared.map(({ type }) => type)).toEqual(types);
  // The index keeps the IDs of one story distinct. The third part's ID ends in `_1_2`, where 1 is
  // Anna's user ID.
  shared.forEach(({ id }, index) => expect(id).toMatch(new RegExp(`^\\d{13}_1_${index}$`)));

  await storyOf(daniels, 'Anna Berg').click();
  await watched(daniels, 'Anna Berg: 1 of 3');
  // Daniel moves on to the second part before Anna deletes the first. The same picture then has to
  // become 1 of 2, without a jump to another part.
  await daniels.keyboard.press('ArrowRight');
  await watched(daniels, 'Anna Berg: 2 of 3');

  await button(page, 'Your story').click();
  await button(page, 'Delete').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.getByText('Your story is deleted.')).toBeVisible();
  // The story's ID isn't known to the test, so it is split off and only checked for being there.
  const [{ storyId, ...deleted }] = (await server.sent('delete_story')) as { storyId: string }[];
  expect(deleted).toEqual({ UserId: 1, fileId: shared[0].id });
  expect(storyId).toBeTruthy();
  // Daniel still sees the same picture.
  await watched(daniels, 'Anna Berg: 1 of 2');
});

/** Drags with the mouse, as a finger would swipe. */
async function swipe(page: Page, { x = 0, y = 0 }) {
  await page.mouse.move(195, 400);
  await page.mouse.down();
  // The steps produce moves in between, as a real drag does, instead of one jump to the end.
  await page.mouse.move(195 + x, 400 + y, { steps: 8 });
  await page.mouse.up();
}

test('a story plays, pauses, and leads to the next and the previous one', async ({ page }) => {
  await page.clock.install();
  await signedIn(page, 'anna');
  await page.evaluate(() => {
    const look = ({ target }: Event) =>
      (target as Element).scrollTop > 0 && console.error('The feed jumps as a story opens.');
    // Scroll events of elements don't bubble. The capture phase lets one listener on the document
    // notice them all.
    document.addEventListener('scroll', look, true);
  });
  await storyOf(page, 'Daniel Osei').click();
  await watched(page, 'Daniel Osei: 1 of 3');
  // Ten seconds must be enough for one part, but not for two.
  await page.clock.runFor(10_000);
  await watched(page, 'Daniel Osei: 2 of 3');

  await page.mouse.move(195, 400);
  await page.mouse.down();
  // A phone's browser takes a long press for the wish to open a context menu.
  await page.getByRole('img', { name: 'Picture of Daniel Osei' }).dispatchEvent('contextmenu');
  // This is twice the time that changed the part before, so only the pause keeps it in place.
  // Letting go after a long press must not count as a tap either.
  await page.clock.runFor(20_000);
  await page.mouse.up();
  await watched(page, 'Daniel Osei: 2 of 3');

  // A tap near the right edge leads forward, and one near the left edge leads back.
  await page.mouse.click(370, 400);
  await watched(page, 'Daniel Osei: 3 of 3');
  await page.mouse.click(20, 400);
  await watched(page, 'Daniel Osei: 2 of 3');
  // A swipe goes to the next person, skipping the third part of Daniel's story.
  await swipe(page, { x: -150 });
  await watched(page, 'Joy Adeyemi: 1 of 1');
  await page.clock.runFor(10_000);
  await watched(page, 'Luke Mensah: 1 of 2');
  const isStill = () =>
    page
      .getByRole('img', { name: 'Video of Luke Mensah' })
      .locator('video')
      .evaluate((video: HTMLVideoElement) => video.paused);
  // A video starts and stops a little later than the input, so its state is polled.
  await expect.poll(isStill).toBe(false);
  await page.mouse.move(195, 400);
  await page.mouse.down();
  await expect.poll(isStill).toBe(true);
  await page.mouse.up();
  await expect.poll(isStill).toBe(false);
  // The first press leads from Luke to Joy, whose story has a single part, and the second to
  // Daniel. His story starts at its first part, not at the second, where it was left.
  await page.keyboard.press('ArrowLeft');
  await page.keyboard.press('ArrowLeft');
  await watched(page, 'Daniel Osei: 1 of 3');
  await swipe(page, { y: 200 });
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('when the member comes back to the app, a story stays paused until they do something', async ({
  page,
}) => {
  await page.clock.install();
  await signedIn(page, 'anna');
  const leaveAndReturn = async () => {
    for (const state of ['hidden', 'visible']) {
      await page.evaluate((value) => {
        // The browser's own property can't be assigned, so one on the document covers it. It must
        // be configurable, because the loop defines it twice. Defining it fires no event, so the
        // event is sent by hand.
        Object.defineProperty(document, 'visibilityState', { value, configurable: true });
        document.dispatchEvent(new Event('visibilitychange'));
      }, state);
    }
  };
  await storyOf(page, 'Joy Adeyemi').click();
  await watched(page, 'Joy Adeyemi: 1 of 1');
  await leaveAndReturn();
  // The page is visible again, but 20 seconds must not move the story on. The space key starts it
  // again.
  await page.clock.runFor(20_000);
  await watched(page, 'Joy Adeyemi: 1 of 1');
  await page.keyboard.press(' ');
  await page.clock.runFor(10_000);
  await watched(page, 'Luke Mensah: 1 of 2');
  const video = page.getByRole('img', { name: 'Video of Luke Mensah' }).locator('video');
  await expect(video).toHaveJSProperty('paused', false);
  await leaveAndReturn();
  await expect(video).toHaveJSProperty('paused', true);
  await page.mouse.click(195, 400);
  await expect(video).toHaveJSProperty('paused', false);
});

test('the video of the member’s own story moves on its card, but not out of sight or while music plays', async ({
  page,
}) => {
  await signedIn(page, 'anna');
  await pick(page, [VIDEO]);
  await button(page, 'Share story').click();
  const video = button(page, 'Your story').locator('video');
  await expect(video).toHaveJSProperty('paused', false);
  // The wheel scrolls whatever is under the mouse, so the mouse has to be over the feed.
  await page.mouse.move(195, 500);
  for (const distance of [900, -900]) {
    // Just after another page has closed, the feed doesn't scroll yet.
    await expect(async () => {
      await page.mouse.wheel(0, distance);
      // Scrolling down by 900 takes the card out of sight and pauses the video, and scrolling back
      // starts it. The short timeout makes a failed try end soon, so that the wheel is turned
      // again.
      await expect(video).toHaveJSProperty('paused', distance > 0, { timeout: 1000 });
    }).toPass();
  }
  await openRoute(page, 'MusicMain');
  await button(page, /^Siete Panes/)
    .first()
    .click();
  await expect(button(page, 'Pause').first()).toBeVisible();
  await page.goBack();
  await page.goBack();
  await expectRoute(page, 'Dashboard');
  await expect(button(page, 'Your story')).toBeVisible();
  // While music plays, the card has no video element at all, not just a paused one.
  await expect(video).toHaveCount(0);
});

test('a story that can’t be shared is kept, and its files aren’t uploaded again', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await pick(page, FILES);
  const share = async (message: string) => {
    await button(page, 'Share story').click();
    await expect(page.getByText(message)).toBeVisible();
    await expect(page.getByRole('progressbar', { name: 'Please wait' })).toHaveCount(0);
  };

  const path = 'api/statusUpload';
  await server.rule({ path, reply: { status: 0, message: 'Too large.' } });
  await share('Too large.');
  // The status reports success, but no uploaded files are listed. As after the refusal, nothing
  // may be announced to others.
  await server.rule({ path, reply: { status: 200, data: [] } });
  await share("Server isn't responding");
  expect(await server.sent('post_stoty')).toEqual([]);

  // The upload succeeds this time and only the announcement is refused. From here on, trying again
  // must use the files that are already on the server.
  await server.rule({ path: 'post_stoty', reply: { message: 'Not at night.' } });
  await share('Not at night.');
  // The rule has to be set before the sockets are cut, because the app may connect again at once.
  // Two failed attempts leave time for a share without a connection.
  await server.rule({ path: 'connect', drop: true, times: 2 });
  await server.cutSockets();
  await share('You are not connected at the moment.');
  await expectRoute(page, 'StoryUploadScreen');

  const connections = async () => (await server.sockets()).filter((line) => line === 'connect 1');
  // Waits for the second connection of user 1. Sharing earlier could still meet the lost one.
  await expect.poll(connections).toHaveLength(2);
  await share('Your story is shared.');
  await expect(button(page, 'Your story')).toBeVisible();
  // The three uploads are the refused one, the one without files and the successful one. The last
  // three shares added none.
  expect(await server.requests(path)).toHaveLength(3);
});
