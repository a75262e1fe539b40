/*
 * Changes a member's pictures, basic details and languages through the forms of the app, and
 * checks the page together with the requests that reach the local server. Rules and holds make the
 * server drop, refuse or delay answers, to see what the page shows meanwhile and what the form
 * keeps afterwards. The details and the languages are saved through the same path with different
 * fields. The last journey needs a strict order between two phones, since one must save while the
 * other still has older data.
 */
import type { Page } from '@playwright/test';

import {
  atRest,
  chooseFiles,
  expect,
  expectRoute,
  field,
  openRoute,
  pick,
  signedIn,
  test,
} from './app';

/**
 * Takes the first match, so a name that fits several buttons doesn't stop the test. With no match
 * the count is still zero, so checks for absence work.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first();

/** A picture 300 wide and 300 high. */
const PHOTO = 'assets/images/icon.png';

/**
 * Opens the editor for 'Cover Picture' or 'Profile Picture' and returns when the upload button is
 * there, so a caller can press it at once. Nothing has been uploaded by then.
 */
async function choosePhoto(page: Page, picture: string) {
  await button(page, `Edit ${picture}`).click();
  await chooseFiles(button(page, 'Gallery'), PHOTO);
  await button(page, 'Save and Upload').waitFor();
}

test('a member crops a cover picture, uploads it, and removes it again', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'ProfileEdit');
  await expect(button(page, 'Remove Cover Picture')).toHaveCount(0);
  await choosePhoto(page, 'Cover Picture');
  await button(page, 'Save and Upload').click();
  await expect(button(page, 'Save and Upload')).toHaveCount(0);
  const [upload] = await server.requests('api/updateProfileImage', 1);
  // The '2' stands for the cover picture, here and in the removal at the end of the test.
  expect(upload.fields).toEqual({ type: '2' });
  // Compares only the named properties, but the length of the list must agree, so exactly one file
  // is sent.
  expect(upload.files).toMatchObject([
    { field: 'image', name: 'filename0.jpg', type: 'image/jpeg' },
  ]);
  const cover = page.locator('img[src*="uploads/"]');
  // The chosen photo is square with a ratio of 1, so about 1.78 proves that it was cropped. The
  // precision of 1 allows a difference below 0.05. Until the picture has loaded, its sizes are 0
  // and the ratio is NaN, which is why this polls.
  await expect.poll(() => cover.evaluate(shapeOf)).toBeCloseTo(16 / 9, 1);

  await button(page, 'Remove Cover Picture').click();
  await expect(page.getByText('remove cover photo?')).toBeVisible();
  await button(page, 'Confirm').click();
  await expect(button(page, 'Remove Cover Picture')).toHaveCount(0);
  await expect(cover).toHaveCount(0);
  expect(await server.forms('api/removeProfileImage')).toEqual([{ type: '2' }]);
});

/**
 * Playwright runs this function inside the page, so it can't use other variables of this module.
 * It may stand below the test that uses it, because tests run after the whole module has loaded.
 */
const shapeOf = (picture: HTMLImageElement) => picture.naturalWidth / picture.naturalHeight;

test('an upload without an answer is tried again, and the photo stays for another try', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'ProfileEdit');
  await choosePhoto(page, 'Profile Picture');
  // Two drops use up the first press, since the app repeats the upload once by itself before it
  // shows the message. The next press then gets through.
  await server.rule({ path: 'api/updateProfileImage', times: 2, drop: true });
  await button(page, 'Save and Upload').click();
  await expect(page.getByText('Please check your internet connection')).toBeVisible();
  expect(await server.requests('api/updateProfileImage')).toHaveLength(2);
  // No photo is chosen again here, so this works only if the editor has kept it.
  await button(page, 'Save and Upload').click();
  await expect(button(page, 'Save and Upload')).toHaveCount(0);
  await expect(page.locator('img[src*="uploads/"]').last()).toBeVisible();
});

test('changes of the profile are shown at once, and if they are refused, they stay in the form', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'ProfileEdit');
  await button(page, 'Edit Basic Info').click();
  // The spaces around the name must be gone in the saved form below.
  await field(page, 'Your Current location').fill('  Saltmere ');
  // Only the year changes. Day and month stay, which gives '1931-01-05' in the request and
  // 05-01-1931 on the button.
  await pick(page, 'Your Birthday', { Year: '1931' });
  await button(page, 'Save').click();
  await expectRoute(page, 'ProfileEdit');
  await expect(page.getByText('Saltmere')).toBeVisible();
  const [save] = await server.forms('api/updateUserBasicInfo', 1);
  // The whole form is sent, including fields that were not touched. For faith and bio it matters
  // only that they are texts.
  expect(save).toEqual({
    full_name: 'Anna Berg',
    address: 'Saltmere',
    faith: expect.any(String),
    bio: expect.any(String),
    dob: '1931-01-05',
    gender: '2',
  });

  await button(page, 'Edit Basic Info').click();
  await expect(button(page, 'Your Birthday: 05-01-1931')).toBeVisible();
  await field(page, 'Your Current location').fill('Wrenford');
  const reply = { status: 400, message: 'Not today.' };
  // Holds the refusal back, so that 'Wrenford' can be seen on the profile before 'Saltmere'
  // returns.
  const answer = await server.hold('api/updateUserBasicInfo', { reply });
  await button(page, 'Save').dblclick();
  await expect(page.getByText('Wrenford')).toBeVisible();
  await answer.release();
  await expect(page.getByText('Not today.')).toBeVisible();
  await expect(page.getByText('Saltmere')).toBeVisible();
  await expectRoute(page, 'ProfileEdit');
  // One request for 'Saltmere' and one for 'Wrenford', so the double click has saved only once.
  expect(await server.requests('api/updateUserBasicInfo')).toHaveLength(2);

  await button(page, 'Edit Basic Info').click();
  // The profile is back at 'Saltmere', but the form still has the refused text.
  await expect(field(page, 'Your Current location')).toHaveValue('Wrenford');
  await server.rule({ path: 'api/updateUserBasicInfo', drop: true });
  await button(page, 'Save').click();
  await expect(page.getByText('Saltmere')).toBeVisible();
  await button(page, 'Edit Basic Info').click();
  // Saved without typing again, so the request can carry 'Wrenford' only if the form kept it after
  // the lost connection too.
  await button(page, 'Save').click();
  await expect(page.getByText('Wrenford')).toBeVisible();
  // The four forms are the accepted one, the refused one, the dropped one and this last one.
  expect((await server.forms('api/updateUserBasicInfo', 4)).at(-1)).toMatchObject({
    address: 'Wrenford',
  });
});

test('a member chooses languages in several searches, and saves them together', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'EditprofileLanguage');
  // The two are English and Swedish. Bengali makes three, the press on Swedish takes it away, and
  // Swahili makes three again.
  await expect(page.getByText('2 Selected')).toBeVisible();
  await page.getByRole('checkbox', { name: 'Bengali' }).click();
  await button(page, 'Search').click();
  const search = page.getByRole('textbox');
  // Finds both Swedish and Swahili, so one search removes a language and adds another.
  await search.fill('sw');
  await page.getByRole('checkbox', { name: 'Swedish' }).click();
  await page.getByRole('checkbox', { name: 'Swahili' }).click();
  // A search without results must not clear what was selected before.
  await search.fill('nothing like it');
  await expect(page.getByText('No Language Found')).toBeVisible();
  await button(page, 'Close search').click();
  await expect(page.getByText('3 Selected')).toBeVisible();
  await button(page, 'Save').click();
  await expectRoute(page, 'Dashboard');
  const [save] = await server.forms('api/updateUserBasicInfo', 1);
  // Nothing but the languages is sent, although the path is the one for the basic details.
  expect(save).toEqual({ language: 'English,Bengali,Swahili' });
});

test('a form shows what another device has saved, except in fields where the member has typed', async ({
  page,
  anotherPhone,
  server,
}) => {
  await signedIn(page, 'anna');
  await atRest(page);
  const phone = await anotherPhone();
  await signedIn(phone, 'anna');
  await openRoute(phone, 'EditBasicInfo');
  await field(phone, 'Your Bio').fill('Sings louder');
  await button(phone, 'Save').click();
  await expectRoute(phone, 'Dashboard');

  // Set after the phone has saved, so the new bio can reach this page only with the answer that is
  // held.
  const profile = await server.hold('api/getProfile');
  await openRoute(page, 'ProfileMain');
  await profile.arrived();
  await openRoute(page, 'EditBasicInfo');
  // Typed while the answer is on its way. When it arrives, it may fill in the bio but must leave
  // this field alone.
  await field(page, 'Your Faith').fill('Moravian');
  await profile.release();
  await expect(field(page, 'Your Bio')).toHaveValue('Sings louder');
  await expect(field(page, 'Your Faith')).toHaveValue('Moravian');
});
