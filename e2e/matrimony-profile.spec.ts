/*
 * Browser tests of the form in several steps that creates a matrimony profile, and of the family
 * details and hobbies that follow it. The helpers at the top fill in the steps, and answerAll
 * stops before the last one is sent, so that each test can first decide how the server answers.
 * Much of the checking concerns bad timing: refused, lost or late answers, a list that fails to
 * load, and a login that ends. In these cases the form must keep its answers, the member must stay
 * where they are, and no second profile may be created.
 */
import type { Page } from '@playwright/test';

import type { LocalServer } from '../server/client.ts';
import {
  atRest,
  button,
  chooseFiles,
  dialog,
  expect,
  expectRoute,
  field,
  fill,
  heading,
  openRoute,
  pick,
  radio,
  scene,
  signedIn,
  tapPush,
  test,
  text,
  toast,
} from './app';

/**
 * Three different pictures, so that the sizes of the uploaded files can tell them apart.
 */
const PHOTOS = [scene('sunrise-hills'), scene('olive-tree'), scene('kite')];

const goOn = (page: Page) => button(page, 'Continue').click();
/**
 * The name of such a button is its label, a colon and the current state, as in 'Community: Not
 * loaded. Try again'. Matching only the beginning finds it whatever is chosen.
 */
const box = (page: Page, label: string) => button(page, new RegExp(`^${label}: `));

/**
 * Makes the choices one after another in the order they are written. That order matters where one
 * list depends on another: State has to come before City.
 */
async function choose(page: Page, choices: Record<string, string>) {
  for (const [label, option] of Object.entries(choices)) {
    await box(page, label).click();
    // Looking only inside the dialog keeps radio buttons of the page itself out of the search.
    await radio(dialog(page), option).click();
  }
}

async function addPhotos(page: Page, photos: string[]) {
  await button(page, 'Add photos').click();
  await chooseFiles(button(page, 'Gallery'), photos);
  // The remove buttons are numbered, so the last number shows that all photos have arrived. This
  // holds only if the form had no photos before.
  await button(page, `Remove photo ${photos.length}`).waitFor();
}

/** Fills in the form up to its last step, the description. */
async function answerAll(page: Page, photos: string[]) {
  await radio(page, 'My Daughter').click();
  await goOn(page);
  await addPhotos(page, photos);
  await goOn(page);
  await fill(page, { 'First name': 'Rebecca', 'Last name': 'Lindqvist' });
  await pick(page, 'Date of Birth', { Year: '1999', Month: 'May', Day: '6' });
  await fill(page, { 'Phone Number': '9876543210', 'Email ID': 'rebecca@vellora.test' });
  await goOn(page);
  await choose(page, {
    Religion: 'Baptist',
    Community: 'Anglo-Indian',
    'Living In': 'India',
    'Mother Tongue': 'Amharic',
  });
  await goOn(page);
  await choose(page, { State: 'Kerala', City: 'Kochi' });
  await radio(page, 'Never Married').click();
  await choose(page, { Diet: 'Vegetarian', Height: '5 Feet 4 Inches - (163 Cm)' });
  await goOn(page);
  await choose(page, { 'Highest Qualification': 'Master of Arts' });
  await fill(page, { 'College/School attended': 'Hill College' });
  await radio(page, 'Unemployed').click();
  await goOn(page);
  // The description is filled in but not sent; the caller presses Continue.
  await fill(page, { 'Enter Description...': 'She likes long walks.' });
}

/**
 * Counts each attempt that reached the server, including those whose answer was lost.
 */
const creations = (server: LocalServer) => server.requests('api/AddUserMatrimonyDetails');

test('a member creates a matrimony profile, which then waits for approval', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'MatrimonyMain');
  await button(page, 'Create Profile').click();
  await answerAll(page, PHOTOS);
  await goOn(page);

  await expect(heading(page, 'Add family details')).toBeVisible();
  const [{ fields, files }] = await creations(server);
  // Some values are derived: nobody was asked for a gender, yet one is sent, and the picked 1999,
  // May and 6 become '1999-05-06'.
  expect(fields).toMatchObject({
    profile_for: '3',
    gender: '2',
    dob: '1999-05-06',
    children_status: '',
    work_with: '0',
    my_self_desc: 'She likes long walks.',
  });
  expect(files).toHaveLength(3);
  // Three different sizes show that no picture was sent twice in place of another.
  expect(new Set(files!.map(({ size }) => size)).size).toBe(3);
  expect(new Set(files!.map(({ name }) => name)).size).toBe(3);
  for (const file of files!) {
    expect(file).toMatchObject({ field: 'image[]', type: 'image/jpeg' });
    // Each name ends in _1, so the 13 digits before it have to differ for the names to be
    // distinct.
    expect(file.name).toMatch(/^\d{13}_1$/);
  }

  // There is no way back to the form that was sent.
  await page.goBack();
  // Going back opens a dialog instead, and Continue keeps the member at the family details.
  await button(dialog(page), 'Continue').click();
  await fill(page, { "Mother's name": 'Miriam', "Father's name": 'Amram' });
  await goOn(page);
  await radio(page, 'Middle').click();
  await server.rule({
    path: 'api/AddUserFamilyDetails',
    reply: { status: 400, message: 'Not now.' },
  });
  await goOn(page);
  await expect(toast(page)).toHaveText('Not now.');
  // The refusal leaves the answers in place, so pressing Continue again is enough to send them.
  await expect(radio(page, 'Middle')).toBeChecked();
  await goOn(page);

  for (const hobby of ['Choir', 'Cycling', 'Baking']) {
    await page.getByRole('checkbox', { name: hobby }).click();
  }
  await goOn(page);
  await expectRoute(page, 'MatrimonyMain');
  await expect(text(page, 'Not Approved')).toBeVisible();
  await expect(text(page, 'Rebecca Lindqvist')).toBeVisible();
  // The page must have finished loading, or the missing Connect buttons would prove nothing.
  await atRest(page);
  await expect(button(page, /^Connect/)).toHaveCount(0);
  // The last form is the accepted one, after the refused attempt. Questions left open are sent as
  // empty texts.
  expect((await server.forms('api/AddUserFamilyDetails')).at(-1)).toEqual({
    mother_name: 'Miriam',
    father_name: 'Amram',
    total_sisters: '',
    total_brothers: '',
    financial_status: 'Middle',
    birth_place: '',
    is_available_family_details: '1',
  });
  const [hobbies] = await server.forms('api/AddUserHobby', 1);
  // The hobbies travel as one text, a list of exactly three objects that each hold only a number.
  expect(hobbies!.interest).toMatch(/^\[(\{"interest_id":\d+\},?){3}\]$/);
});

test('if a list of options could not be loaded, the member can load it again', async ({
  page,
  server,
}) => {
  const path = 'api/getCommunity';
  // The count is far higher than the test needs, so the refusals last until endRules.
  await server.rule({ path, times: 1000, reply: { status: 400, message: 'Not now.' } });
  await signedIn(page, 'anna');
  await openRoute(page, 'Step4_UserDetails2');
  const again = button(page, 'Community: Not loaded. Try again');
  await expect(again).toBeVisible();
  await choose(page, { Religion: 'Baptist', 'Living In': 'India' });
  // The community is still missing, so Continue names it and doesn't leave the step.
  await goOn(page);
  await expect(toast(page)).toHaveText('Please select Community.');
  await again.click();
  await expect.poll(() => server.requests(path)).toHaveLength(2);
  await expect(again).toBeEnabled();
  // Trying again asks only for the list that failed; the religions aren't requested a second time.
  expect(await server.requests('api/getReligion')).toHaveLength(1);

  await server.endRules();
  await again.click();
  await expect(again).toBeHidden();
  await choose(page, { Community: 'Tamil' });
});

test('choosing another country or state clears the state and the city that belong to the old one', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'Step4_UserDetails2');
  await choose(page, {
    Religion: 'Baptist',
    Community: 'Tamil',
    'Living In': 'India',
    'Mother Tongue': 'Amharic',
  });
  await goOn(page);
  // The hold has to be in place before Kerala is chosen. Its cities then arrive only after Goa has
  // been chosen, and must not replace those of Goa.
  const ofKerala = await server.hold('api/getCity');
  await choose(page, { State: 'Kerala' });
  // Without this wait, Goa could be chosen before the request for Kerala had reached the server.
  await ofKerala.arrived();
  await choose(page, { State: 'Goa' });
  await ofKerala.release();
  await box(page, 'City').click();
  await expect(radio(dialog(page), 'Kochi')).toHaveCount(0);
  await radio(dialog(page), 'Panaji').click();
  // Choosing the same state again keeps the city.
  await choose(page, { State: 'Goa' });
  await expect(box(page, 'City')).toHaveText('Panaji');

  await button(page, 'Back').click();
  await expect(box(page, 'Religion')).toHaveText('Baptist');
  await choose(page, { 'Living In': 'Austria' });
  await goOn(page);
  // The new country has emptied the state, and the city is not offered again until a state is
  // chosen.
  await expect(box(page, 'State')).toHaveText('Select State');
  await expect(box(page, 'City')).toHaveCount(0);
  await choose(page, { State: 'Tyrol', City: 'Innsbruck' });
});

test('a matrimony profile isn’t created twice after a lost answer', async ({ page, server }) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'Step1_GetStarted');
  await answerAll(page, PHOTOS.slice(0, 1));
  // The answer is lost, and so is the answer to the request that checks whether the profile exists.
  await server.rule({ path: 'api/AddUserMatrimonyDetails', lose: true });
  // The rules are set after the form is filled in, so they can't use up their losses on requests
  // made by the earlier steps.
  await server.rule({ path: 'api/getUserDetails', lose: true, times: 2 });
  await goOn(page);
  await expect(toast(page)).toHaveText('Please check your internet connection');
  await expect(field(page, 'Enter Description...')).toHaveValue('She likes long walks.');
  // The profile already exists with 'long walks', so this change comes too late. The app finds the
  // profile, goes on and tells the member that the first version counts.
  await fill(page, { 'Enter Description...': 'She likes short walks.' });
  await goOn(page);
  await expect(heading(page, 'Add family details')).toBeVisible();
  await expect(toast(page)).toContainText('as you first sent it');
  expect(await creations(server)).toHaveLength(1);
});

test('a member who skips the family details goes on even if the server refuses that', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'Step7_FamilyDetails');
  const reply = { status: 400, message: 'Not now.' };
  await server.rule({ path: 'api/AddUserFamilyDetails', reply });
  // Skipping sends a request as well. Its refusal is shown, but the next step opens all the same.
  await button(page, 'Skip').click();
  await expect(toast(page)).toHaveText('Not now.');
  await expectRoute(page, 'Step9_Hobbies');
});

test('a late answer doesn’t take a member away from what they have opened meanwhile', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'Step7_FamilyDetails');
  // The first round ends on the hobbies, which is where the second one starts.
  for (const [path, next] of [
    ['api/AddUserFamilyDetails', 'Step9_Hobbies'],
    ['api/AddUserHobby', 'MatrimonyMain'],
  ] as const) {
    const late = await server.hold(path, { reply: { status: 200 } });
    await button(page, 'Skip').click();
    await late.arrived();
    // Opens the orders while the answer to Skip is still held back.
    await tapPush(page, { type: '13' });
    await expectRoute(page, 'YourOrders');
    // Listening starts before the release, so that the answer can't slip by. The app then gets
    // time to react before the route is checked again.
    const answered = page.waitForResponse(`**/${path}`);
    await late.release();
    await answered;
    await atRest(page);
    await expectRoute(page, 'YourOrders');
    // The next step has replaced the form.
    await page.goBack();
    await expectRoute(page, next);
  }
});

test('a photo that is removed while others are being chosen doesn’t come back', async ({
  page,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'Step2_UploadProfile');
  await addPhotos(page, PHOTOS.slice(0, 2));
  const chooser = page.waitForEvent('filechooser');
  await button(page, '+ Add More').click();
  await button(page, 'Gallery').click();
  const gallery = await chooser;
  await button(page, 'Remove photo 1').click();
  // The choice ends only after photo 1 is gone: two photos less one plus the new one make 2, while
  // 3 would mean that the removed photo had returned.
  await gallery.setFiles(PHOTOS.slice(2));
  await expect(page.getByRole('button', { name: /^Remove photo/ })).toHaveCount(2);
});

test('no second profile is created if the first can’t be loaded, or if the login has ended', async ({
  page,
  server,
}) => {
  const path = 'api/AddUserMatrimonyDetails';
  await signedIn(page, 'anna');
  await openRoute(page, 'MatrimonyMain');
  // The app has learned here that no profile exists, before the rules below make loading fail.
  await expect(button(page, 'Create Profile')).toBeVisible();

  // The home page doesn't ask for a new profile just because the created one can't be loaded yet.
  await server.rule({ path, reply: { status: 200 } });
  await server.rule({ path: 'api/getUserDetails', times: 1000, lose: true });
  // Opening single steps directly keeps the form short, since this test needs just two answers.
  await openRoute(page, 'Step6_StudyWorkExp');
  await choose(page, { 'Highest Qualification': 'Master of Arts' });
  await openRoute(page, 'Step7_UserDescription');
  await fill(page, { 'Enter Description...': 'She likes long walks.' });
  await goOn(page);
  await expect(heading(page, 'Add family details')).toBeVisible();
  await page.goBack();
  await button(dialog(page), 'Exit').click();
  await expectRoute(page, 'MatrimonyMain');
  await expect(text(page, 'Not Approved')).toBeVisible();
  await expect(button(page, 'Create Profile')).toHaveCount(0);
  await openRoute(page, 'MatrimonyMyProfile');
  // The details still can't be loaded, so the qualification must come from what the app kept of
  // the form. It only has to be in the page, not in view.
  await expect(text(page, 'Master of Arts')).toBeAttached();

  // Nothing more is sent once the login has ended.
  await openRoute(page, 'Step7_UserDescription');
  await fill(page, { 'Enter Description...': 'She likes long walks.' });
  await server.rule({ path, lose: true });
  await goOn(page);
  await expect(toast(page)).toHaveText('Please check your internet connection');
  // By now the app has tried to find out whether the profile exists.
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  // Ends the long series of lost answers, so that the next rule can answer the same path.
  await server.endRules();
  await server.rule({ path: 'api/getUserDetails', reply: { status: 603, message: 'Signed out.' } });
  // Before sending again, the app checks whether the profile exists. The answer 603 ends the
  // login, so the form isn't sent.
  await goOn(page);
  await expectRoute(page, 'Login');
  await expect(toast(page)).toHaveText('Signed out.');
  // The two are the accepted creation and the one whose answer was lost.
  expect(await creations(server)).toHaveLength(2);
});
