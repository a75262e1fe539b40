/*
 * Tests rating, uploading and searching for talents, mainly when answers arrive late or in the
 * wrong order. Opening a video sends a request to the same path as a rating, so the counts and the
 * lists of requests include both. A held answer is released only after the member has moved on,
 * and the checks then make sure that it changes nothing on the newer screen. Totals are read at
 * the start and compared with later ones, so the tests don't depend on the sample numbers.
 */
import type { Locator, Page } from '@playwright/test';

import {
  atRest,
  button,
  chooseFiles,
  expect,
  expectRoute,
  field,
  heading,
  openRoute,
  radio,
  signedIn,
  tab,
  test,
  text,
  toast,
} from './app';

const SCORE = 'api/AddFeadback';
const OTHERS = 'api/getTalentTypeData';

/**
 * The title is used as a pattern and may match anywhere in a button's name, so the first match is
 * taken.
 */
const card = (page: Page, title: string) => button(page, new RegExp(title)).first();
/**
 * A name given as text matches in part, so this finds the total whatever number follows the colon.
 */
const total = (page: Page, name: string) => page.getByRole('img', { name: `${name}: ` });
const totalOf = async (page: Page, name: string) => Number(await total(page, name).textContent());

/** Opens a talent from the search. */
async function watch(page: Page, title: string) {
  await openRoute(page, 'TalentSearch');
  await field(page, 'Search').fill(title);
  await card(page, title).click();
  await expect(heading(page, title).last()).toBeVisible();
}

const isOwn = (score: Locator) => expect(score).toHaveAttribute('aria-pressed', 'true');
const isNotOwn = (score: Locator) => expect(score).toHaveAttribute('aria-pressed', 'false');

test('a member rates a dancer and takes the rating back, and others see the new total', async ({
  page,
  server,
  anotherPhone,
}) => {
  await signedIn(page, 'anna');
  await tab(page, 'Explore').click();
  await button(page, 'Explore Talent').click();
  await card(page, 'Psalm 150, Barefoot').click();
  await expectRoute(page, 'TalentPlayListNew');
  await expect(card(page, 'Feet Like Rain')).toBeVisible();
  await expect(card(page, 'Psalm 150')).toHaveCount(0);

  const good = button(page, 'Good');
  const before = await totalOf(page, 'Good');
  const given = await server.hold(SCORE);
  await good.dblclick();
  // The rating has reached the server but has no answer yet. The button must not look pressed
  // until the answer is there.
  await given.arrived();
  await isNotOwn(good);
  await given.release();
  await isOwn(good);
  await expect(total(page, 'Good')).toHaveText(String(before + 1));

  const phone = await anotherPhone();
  await signedIn(phone, 'daniel');
  await watch(phone, 'Psalm 150, Barefoot');
  // Daniel sees the total that includes Anna's rating, but the button isn't pressed for him,
  // because the rating isn't his own.
  await isNotOwn(button(phone, 'Good'));
  await button(phone, 'Good').click();
  await expect(total(phone, 'Good')).toHaveText(String(before + 2));

  await good.click();
  await isNotOwn(good);
  // Anna's page first showed one more than before. Daniel's rating makes it two more, and taking
  // hers back leaves one, so her page must have received his rating as well.
  await expect(total(page, 'Good')).toHaveText(String(before + 1));
  await expect.poll(async () => (await server.forms(OTHERS)).length).toBe(5);

  const asked = (await server.requests()).map(({ path }) => path);
  // The opening of the video is reported before the list of other videos is requested.
  expect(asked.indexOf(SCORE)).toBeLessThan(asked.indexOf(OTHERS));
  const about = { media_id: '15' };
  // In order: Anna opens the video and rates it, Daniel does the same, and Anna takes her rating
  // back, which is sent with type '0'. The double click has left a single entry.
  expect(await server.forms(SCORE)).toEqual([
    { type: '1', ...about, feadback_type: '4' },
    { type: '1', ...about, feadback_type: '2' },
    { type: '1', ...about, feadback_type: '4' },
    { type: '1', ...about, feadback_type: '2' },
    { type: '0', ...about, feadback_type: '2' },
  ]);
});

test('a rating stays with its video, even if the answer comes after another video was opened', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await watch(page, 'Feet Like Rain');
  const good = button(page, 'Good');
  const late = await server.hold(SCORE);
  await good.click();
  await late.arrived();
  await card(page, 'Three Lanterns').click();
  await expect(heading(page, 'Three Lanterns').last()).toBeVisible();
  const before = await totalOf(page, 'Good');
  // The late answer makes the app load the list again. Waiting for a higher count therefore shows
  // that the answer has been handled before the buttons are checked.
  const listed = (await server.forms(OTHERS)).length;
  await late.release();
  await expect.poll(async () => (await server.forms(OTHERS)).length).toBeGreaterThan(listed);
  await isNotOwn(good);
  await expect(total(page, 'Good')).toHaveText(String(before));

  // The late rating wasn't lost: it shows on the video it was given to.
  await card(page, 'Feet Like Rain').click();
  await isOwn(good);
  // A member has one rating per video, so a new one replaces the old one.
  await button(page, 'Bad').click();
  await isOwn(button(page, 'Bad'));
  await isNotOwn(good);
});

test('the last rating counts and the last screen stays open, even if an older answer comes late', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await watch(page, 'Feet Like Rain');
  const good = button(page, 'Good');
  await good.click();
  await isOwn(good);
  const late = await server.hold(SCORE);
  await button(page, 'Excellent').click();
  await late.arrived();
  await good.click();
  await late.release();
  // The four requests are for opening the video, Good, Excellent and Good again. The answer for
  // Excellent is released after the last click and must not win.
  await expect.poll(async () => (await server.forms(SCORE)).length).toBe(4);
  await atRest(page);
  await isOwn(good);

  await openRoute(page, 'TalentMain');
  // This holds the request that is sent as the video opens. The member is on the upload form when
  // its answer comes, and must stay there.
  const view = await server.hold(SCORE);
  await card(page, 'Psalm 150, Barefoot').click();
  await view.arrived();
  await button(page, 'Upload').click();
  await view.release();
  await atRest(page);
  await expectRoute(page, 'TalentContentUpload');
});

test('a member uploads a song, and playing it pauses the music', async ({ page, server }) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'TalentMain');
  await button(page, '+ Upload Talent').click();
  await field(page, 'Title *').fill('Dawn Chorus');
  // The form names one problem at a time: first the missing talent, then the missing file.
  await button(page, 'Submit').click();
  await expect(toast(page)).toContainText('Please choose Talent.');
  await radio(page, 'Singer').click();
  await button(page, 'Submit').click();
  await expect(toast(page)).toContainText('Please upload Music.');
  await chooseFiles(button(page, 'Upload Music'), 'server/media/audio/first-light.mp3');
  await expect(text(page, 'first-light.mp3')).toBeVisible();

  await server.rule({ path: 'api/AddTalent', reply: { status: 400, message: 'Not now.' } });
  await button(page, 'Submit').click();
  await expect(toast(page)).toContainText('Not now.');
  // A refusal must not clear the form, so that the member can submit again without choosing the
  // file once more.
  await expect(text(page, 'first-light.mp3')).toBeVisible();
  // The server accepts it now, but the answer is lost.
  await server.rule({ path: 'api/AddTalent', lose: true });
  // The wait starts before the click, so that a message that is shown only briefly isn't missed.
  const success = text(page, 'Talent uploaded successfully').waitFor();
  await button(page, 'Submit').click();
  await success;
  await expectRoute(page, 'TalentMain');

  // The first request is the refused one. There is no third, so the app reported success after the
  // lost answer without uploading the song again.
  const [, sent, ...others] = await server.requests('api/AddTalent', 2);
  expect(others).toEqual([]);
  expect(sent.fields).toEqual({ title: 'Dawn Chorus', talent_type: '1', media_id: '0' });
  expect(sent.files).toMatchObject([{ field: 'audio', name: 'first-light.mp3' }]);

  // Only one sound of the app plays at a time.
  await openRoute(page, 'MusicMain');
  await card(page, 'Leave the Porch Light On').click();
  await expect(button(page, 'Pause')).toBeVisible();
  await watch(page, 'Dawn Chorus');
  // Seconds from 1 to 9 prove that the song is really playing: "0:01 / 0:25" matches, but "0:00 /
  // 0:25" doesn't.
  await expect(page.getByText(/^0:0[1-9] \/ 0:25$/)).toBeVisible();
  await openRoute(page, 'MusicMain');
  await expect(button(page, 'Play')).toBeVisible();
});

test('a search shows the results for the whole text, even if the answer for its first letter comes last', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  for (const [route, path, title, other] of [
    ['TalentSearch', 'api/getSearchData', 'Kettle Blues', 'Feet Like Rain'],
    ['WatchSearch', 'api/getOttSearch', 'Letters from Room 7', 'The Last Ferry Home'],
  ] as const) {
    await openRoute(page, route);
    const first = await server.hold(path);
    const typed = title.slice(0, 3);
    // The text is typed key by key, so "Ket" causes searches for "K", "Ke" and "Ket". The hold
    // catches the first of them, and the others are answered at once.
    await field(page, 'Search').last().pressSequentially(typed);
    await first.arrived();
    await expect(card(page, title)).toBeVisible();
    // This title matches only the first letter.
    await expect(card(page, other)).toHaveCount(0);
    // The oldest answer now comes last. It must not replace the results for the whole text.
    await first.release();
    await atRest(page);
    await expect(card(page, title)).toBeVisible();
    await expect(card(page, other)).toHaveCount(0);
    expect(await server.forms(path)).toEqual(
      [1, 2, 3].map((letters) => ({ search: typed.slice(0, letters) })),
    );
  }
});

test('a member can also upload a talent or a story if the lists can’t be loaded', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  for (const [route, path, name, form, cardsWhileLoading] of [
    ['TalentMain', 'api/talentDashboard', '+ Upload Talent', 'TalentContentUpload', 1],
    // The lists of stories don't push the card down under a finger.
    ['WatchMain', 'api/ottDashboard', 'Upload testimonial', 'WatchSelectTestmonial', 0],
  ] as const) {
    // The refusal is prepared but held, so that the page can be checked while it is loading and
    // again after the failure.
    const refusal = await server.hold(path, { reply: { status: 400, message: 'Not now.' } });
    await openRoute(page, route);
    await refusal.arrived();
    // The talent page shows its upload button from the start, and the other page only once loading
    // has ended. After the failure, both must offer it.
    await expect(button(page, name)).toHaveCount(cardsWhileLoading);
    await refusal.release();
    await expect(text(page, 'This page could not be loaded.')).toBeVisible();
    await button(page, name).click();
    await expectRoute(page, form);
  }
});
