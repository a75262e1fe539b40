/*
 * Plays through writing, publishing and editing posts with files, and checks three sides: the
 * forms that reached the server, the author's screen, and in some tests the feed on another
 * member's phone. server.rule changes answers at once, while server.hold keeps an answer back
 * until release, so a test can leave the form in between. A test waits for arrived before it
 * leaves, since otherwise the form might not have been sent yet. The expected forms also count the
 * app's own repeats.
 */
import type { Page } from '@playwright/test';
import { readFileSync } from 'node:fs';

import type { LocalServer } from '../server/client.ts';
import { postTexts } from '../server/feed/texts.ts';
import { film, photo, TOLD } from '../src/platform/__tests__/fakes/taken';
import {
  article,
  button,
  chooseFiles,
  expect,
  expectRoute,
  openRoute,
  scene,
  scrollTo,
  sendElsewhere,
  signedIn,
  test,
  writePsalms,
} from './app';

const SUBMIT = 'api/submitUserPost';
const REMOVE = 'api/removePostImage';
const MORNING = 'server/media/video/morning_q_low.mp4';

const field = (page: Page) => page.getByRole('textbox', { name: 'Your post' });
const audience = (page: Page, name: string) => button(page, `Audience: ${name}`);
const listRows = (page: Page) =>
  page.getByRole('dialog', { name: 'Edit' }).getByRole('button', { name: /^Remove/ });

/**
 * The button's name contains the current audience, so from must be the one that is selected now;
 * otherwise the button isn't found. Escape closes the list, which stays open after a choice.
 */
async function chooseAudience(page: Page, from: string, to: string) {
  await audience(page, from).click();
  await page.getByRole('radio', { name: to }).click();
  await page.keyboard.press('Escape');
}

/** The forms that were sent to a path: their fields, and the names and types of their files. */
async function sent(server: LocalServer, path: string) {
  const requests = await server.requests(path);
  // Gives pairs such as [fields, ['files[] filename0.jpg image/jpeg']]. The second part is
  // undefined if a request had no files.
  return requests.map(({ fields, files }) => [
    fields,
    files?.map(({ field: name, ...file }) => `${name} ${file.name} ${file.type}`),
  ]);
}

test('a new post appears once at the top of the feed, even if the first answer is lost', async ({
  page,
  server,
  anotherPhone,
}) => {
  await signedIn(page, 'anna');
  await button(page, 'New post').click();
  await field(page).fill('  Between us  ');
  await chooseFiles(button(page, 'Add pictures'), [scene('kite'), scene('dove')]);
  await expect(button(page, 'Add music')).toHaveCount(0);
  await chooseAudience(page, 'Show to everyone', 'Only Me');

  // The server handles the first form but its answer gets lost, so the app sends the same form
  // again. The server therefore receives two equal forms, and the feed must still show one post.
  await server.rule({ path: SUBMIT, lose: true });
  // The second click must not send anything: the two forms expected below are the first attempt
  // and its repeat after the lost answer.
  await button(page, 'Publish').dblclick();
  await expectRoute(page, 'Dashboard');
  const newest = page.getByRole('article').first();
  await expect(newest).toContainText('Between us');
  await expect(newest.getByRole('button', { name: /file \d of 2/ })).toHaveCount(2);
  await expect(page.getByText('Between us')).toHaveCount(1);
  const form = [
    { description: 'Between us', share_with: '4' },
    ['files[] filename0.jpg image/jpeg', 'files[] filename1.jpg image/jpeg'],
  ];
  expect(await sent(server, SUBMIT)).toEqual([form, form]);

  const daniel = await anotherPhone();
  await signedIn(daniel, 'daniel');
  // Waits until the feed is there. On a screen that is still empty, the next check would pass
  // without proving anything.
  await expect(daniel.getByRole('article').first()).toBeVisible();
  await expect(daniel.getByText('Between us')).toHaveCount(0);
});

test('a post doesn’t tell others where its photo and its video were taken', async ({
  page,
  anotherPhone,
}) => {
  const taken = [await photo('jpeg'), film(readFileSync(MORNING))];
  await signedIn(page, 'anna');
  await openRoute(page, 'CreatePost');
  const [buffer, video] = taken;
  const files = [
    ['Add pictures', { name: 'home.jpg', mimeType: 'image/jpeg', buffer }],
    ['Add a video', { name: 'home.mp4', mimeType: 'video/mp4', buffer: video }],
  ] as const;
  for (const [way, file] of files) await chooseFiles(button(page, way), file);
  await button(page, 'Publish').click();
  await expectRoute(page, 'Dashboard');

  const daniel = await anotherPhone();
  // Starts to listen before the sign-in, because the answer could otherwise arrive unnoticed.
  const feed = daniel.waitForResponse('**/api/dashboard');
  await signedIn(daniel, 'daniel');
  const paths = (await (await feed).text()).match(/uploads[\w./-]+/g) ?? [];
  const seen = await Promise.all(
    paths.map(async (path) => (await daniel.request.get(`/${path}`)).body()),
  );
  // Equal lengths show that both files arrived in order and that nothing was cut out of them: what
  // told the place must have been overwritten without moving the bytes after it.
  expect(seen.map(({ length }) => length)).toEqual(taken.map(({ length }) => length));
  // In latin1 each byte becomes one character, so a pattern can search binary data without any
  // byte being lost.
  expect(seen.map((file) => file.toString('latin1').match(TOLD))).toEqual([null, null]);
});

test('a post keeps its text if it can’t be sent, and its audience if the default one comes late', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  // Other parts of the app may load the settings too.
  const answer = await server.hold('api/getUserPrivacy', {
    times: 9,
    reply: { status: 200, data: { privacy: { my_posts: '4' } } },
  });
  await openRoute(page, 'CreatePost');
  await button(page, 'Publish').click();
  await expect(page.getByText('Please enter description.').first()).toBeVisible();
  await expect(field(page)).toBeFocused();

  // The audience is chosen while the answer with the default is still held back. After the release
  // the list marks Only Me as the default, but the member's own choice has to stay selected.
  await chooseAudience(page, 'Show to everyone', 'Show to your friends');
  await answer.arrived();
  await answer.release();
  await audience(page, 'Show to your friends').click();
  await expect(page.getByRole('radio', { name: 'Only Me (Default)' })).not.toBeChecked();
  await page.keyboard.press('Escape');

  await field(page).fill('Supper at eight');
  await chooseFiles(button(page, 'Add a video'), MORNING);
  // One tap on Publish uses up both drops, because the app repeats a failed request once before it
  // shows the error. The next tap then gets through.
  await server.rule({ path: SUBMIT, drop: true, times: 2 });
  await button(page, 'Publish').click();
  await expect(page.getByText('Please check your internet connection')).toBeVisible();
  await expect(field(page)).toHaveValue('Supper at eight');
  await button(page, 'Play video').click();
  await expect(page.getByRole('dialog', { name: 'Video' }).locator('video')).toBeVisible();
  await button(page, 'Close').click();
  await button(page, 'Publish').click();
  await expectRoute(page, 'Dashboard');
  expect((await sent(server, SUBMIT)).at(-1)).toEqual([
    { description: 'Supper at eight', share_with: '2' },
    ['files[] morning_q_low.mp4 video/mp4'],
  ]);
});

test('a post goes to the author’s default audience even if the app doesn’t know it yet', async ({
  page,
  server,
  anotherPhone,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'CreatePost');
  await audience(page, 'Show to everyone').click();
  await expect(page.getByRole('radio', { name: 'Show to everyone (Default)' })).toBeChecked();
  await page.keyboard.press('Escape');
  await button(page, 'Back').last().click();

  await sendElsewhere(page, server, 'api/privacySetting', { my_posts: 4 });
  // The app saw the old default on the first visit, and the default has since changed elsewhere.
  // As the settings can't be loaded now, no audience may be shown as selected, and the post still
  // has to follow the new default.
  await server.rule({ path: 'api/getUserPrivacy', drop: true, times: 9 });
  await openRoute(page, 'CreatePost');
  await audience(page, 'Show to everyone').click();
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(0);
  await page.keyboard.press('Escape');
  await field(page).fill('To my diary');
  await button(page, 'Publish').click();
  await expect(article(page, 'To my diary')).toBeVisible();

  const daniel = await anotherPhone();
  await signedIn(daniel, 'daniel');
  await expect(daniel.getByRole('article').first()).toBeVisible();
  await expect(article(daniel, 'To my diary')).toHaveCount(0);
});

test('a post is sent in the background while another screen is open', async ({ page, server }) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'CreatePost');
  await field(page).fill('On my way');
  const answer = await server.hold(SUBMIT);
  await button(page, 'Publish').click();
  await answer.arrived();
  await openRoute(page, 'SavedPost');
  // Listens before the release, since the feed is loaded again as soon as the post has been
  // accepted.
  const renewed = page.waitForResponse('**/api/dashboard');
  await answer.release();
  await renewed;
  await expectRoute(page, 'SavedPost');
  // One step back leads to the dashboard and not to the form, so the sent form must have left the
  // history.
  await page.goBack();
  await expectRoute(page, 'Dashboard');
  await expect(page.getByRole('article').first()).toContainText('On my way');
});

test('if a post is refused after its form has closed, the next form contains its text', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'CreatePost');
  await field(page).fill('On my way');
  const reply = { status: 400, message: 'Not now.' };
  const answer = await server.hold(SUBMIT, { reply });
  await button(page, 'Publish').click();
  await answer.arrived();
  await openRoute(page, 'TabNotification');
  await answer.release();
  await expect(page.getByText('Not now.')).toBeVisible();
  await openRoute(page, 'CreatePost');
  await expect(field(page)).toHaveValue('On my way');
  // Leaving the form gives up the restored text: it is offered once, and the form after that
  // starts empty.
  await page.goBack();
  await openRoute(page, 'CreatePost');
  await expect(field(page)).toHaveValue('');
});

test('a post with a picture is sent again after a lost answer, even if its form has closed', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'CreatePost');
  await chooseFiles(button(page, 'Add pictures'), scene('kite'));
  await field(page).fill('On my way');
  // The form closes while the answer is held back, and then the answer is lost. The app needs the
  // text and the picture once more for the repeat, so it has to keep them longer than the form.
  const answer = await server.hold(SUBMIT, { lose: true });
  await button(page, 'Publish').click();
  await answer.arrived();
  await openRoute(page, 'TabNotification');
  await answer.release();
  const form = [
    { description: 'On my way', share_with: '3' },
    ['files[] filename0.jpg image/jpeg'],
  ];
  await expect.poll(() => sent(server, SUBMIT)).toEqual([form, form]);
  await openRoute(page, 'Dashboard');
  await expect(article(page, 'On my way')).toBeVisible();
});

test('a picture that other devices can’t show is converted, or left out', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'CreatePost');
  const head = [0x42, 0x4d, 58, 0, 0, 0, 0, 0, 0, 0, 54, 0, 0, 0, 40, 0, 0, 0, 1, 0, 0, 0, 1];
  const bitmap = Buffer.alloc(58);
  Buffer.from([...head, 0, 0, 0, 1, 0, 24]).copy(bitmap);
  // The last two files contain plain text instead of image data, so they can't be converted and
  // are left out. Just the bitmap remains.
  await chooseFiles(button(page, 'Add pictures'), [
    { name: 'one.bmp', mimeType: 'image/bmp', buffer: bitmap },
    { name: 'two.heic', mimeType: 'image/heic', buffer: Buffer.from('of a camera') },
    { name: 'three.jpg', mimeType: 'image/jpeg', buffer: Buffer.from('a letter') },
  ]);
  await expect(page.getByText('Files that others could not open are left out.')).toBeVisible();
  await chooseFiles(button(page, 'Take a photo'), scene('harbour'));
  await button(page, 'Save and Upload').click();
  await button(page, 'Publish').click();
  await expectRoute(page, 'Dashboard');
  const [[, files]] = await sent(server, SUBMIT);
  // Two files remain, the converted bitmap and the photo. Both are called filename0.jpg because
  // the numbers start again with each choice of files.
  expect(files).toEqual(Array(2).fill('files[] filename0.jpg image/jpeg'));
  const picture = page.getByRole('article').first().getByRole('button', { name: 'file 1 of 2' });
  const address = await picture.locator('img').last().getAttribute('src');
  const content = await (await page.request.get(address!)).body();
  // JPEG data starts with the bytes ff d8, so the bitmap was really converted and not just
  // renamed.
  expect(content.subarray(0, 2).toString('hex')).toBe('ffd8');
});

test('a post with a sound takes no other files, and the sound stops when the member removes it or leaves', async ({
  page,
}) => {
  // Runs before the app's own scripts on each page load. Wrapping play also catches players that
  // were never added to the document, which no locator could find.
  await page.addInitScript(() => {
    const { play } = HTMLMediaElement.prototype;
    const players = new Set<HTMLMediaElement>();
    // Has to be a function with its own this, since that is the element being played.
    HTMLMediaElement.prototype.play = function (this: HTMLMediaElement) {
      players.add(this);
      return play.call(this);
    };
    // every is true for an empty set, so silence alone proves little. That is why start first
    // checks that something is playing.
    Object.assign(globalThis, { isSilent: () => [...players].every(({ paused }) => paused) });
  });
  const isSilent = () =>
    page.evaluate(() => (globalThis as unknown as { isSilent: () => boolean }).isSilent());
  const start = async () => {
    await button(page, 'Play sound').click();
    await expect(button(page, 'Pause sound')).toBeVisible();
    expect(await isSilent()).toBe(false);
  };

  await signedIn(page, 'anna');
  await openRoute(page, 'CreatePost');
  await chooseFiles(button(page, 'Add music'), 'server/media/audio/first-light.mp3');
  await expect(page.getByRole('toolbar')).toHaveCount(0);
  await start();
  await openRoute(page, 'SavedPost');
  await expect.poll(isSilent).toBe(true);
  await page.goBack();
  // Play sound is offered again after the return, so leaving paused the sound but kept it in the
  // form.
  await start();
  await button(page, 'Remove sound').click();
  await expect.poll(isSilent).toBe(true);
  await expect(button(page, 'Add music')).toBeVisible();
});

test('a member edits a post far down in the profile, removes a picture and adds a video', async ({
  page,
  server,
}) => {
  const place = postTexts.findIndex(({ text }) => text.startsWith('We tried the new harmonies'));
  // Numbers run from the end of the list: among 20 texts, the first belongs to post 20 and the
  // last to post 1.
  const post_id = postTexts.length - place;
  const { text } = postTexts[place];
  await signedIn(page, 'anna');
  await writePsalms(page, server, 12);
  await server.rule({ path: 'api/getMySinglepost', drop: true, times: 2 });
  await openRoute(page, 'ProfileMain');
  const post = article(page, 'We tried the new harmonies');
  await scrollTo(page, post);
  await post.getByRole('button', { name: 'Post options' }).click();
  await page.getByRole('button', { name: 'Edit Post' }).click();
  // Nothing can be saved before the post has been loaded, so an empty form can't replace its
  // content.
  await expect(button(page, 'Save')).toHaveCount(0);
  await button(page, 'Try again').click();
  await expect(field(page)).toHaveValue(text);
  await field(page).press('Control+End');
  await field(page).pressSequentially('!');

  await server.rule({ path: REMOVE, reply: { status: 400, message: 'Not today.' } });
  await button(page, 'Edit pictures and videos').click();
  await button(page, 'Remove picture 1').click();
  await expect(page.getByText('Not today.')).toBeVisible();
  await expect(listRows(page)).toHaveCount(2);
  // After the first click the remaining picture may become picture 1. The second click must not
  // remove that one too.
  await button(page, 'Remove picture 1').dblclick();
  await expect(listRows(page)).toHaveCount(1);
  await page.keyboard.press('Escape');
  await chooseFiles(button(page, 'Add a video'), MORNING);
  await openRoute(page, 'SavedPost');
  await page.goBack();
  await button(page, 'Edit pictures and videos').click();
  await expect(listRows(page)).toHaveCount(2);
  await page.keyboard.press('Escape');
  await chooseAudience(page, 'Show to everyone', 'Show to friends of friends');
  await button(page, 'Save').click();

  await expectRoute(page, 'ProfileMain');
  const ref_id = String(1000 + post_id);
  // Skips the first form, which was refused, and takes the fields of the second.
  const [, [removed]] = await sent(server, REMOVE);
  expect(removed).toEqual({ id: expect.any(String), ref_id });
  // Contains just the new video: the picture that stays isn't uploaded again.
  expect(await sent(server, 'api/updateUserPost')).toEqual([
    [
      { description: `${text}!`, share_with: '1', post_id: String(post_id), ref_id },
      ['files[] morning_q_low.mp4 video/mp4'],
    ],
  ]);
  // The profile has to return to the place it was scrolled to before the editing.
  await expect(post).toBeInViewport();
  await expect(post.getByRole('button', { name: /file \d of 2/ })).toHaveCount(2);
  await expect(button(page, 'Play file 2 of 2')).toBeVisible();
});
