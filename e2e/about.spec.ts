/*
 * Drives the About page of a profile in a browser, as a member would, and then checks both the
 * screen and the forms that reached `server`. Each test signs a member in, opens the page and
 * finds things by their labels. To make a save fail, a test sets a `rule` or a `hold` for the path
 * before it presses the button, since the answer has to be arranged by the time the request
 * arrives.
 */
import type { Page } from '@playwright/test';

import {
  button,
  expect,
  expectRoute,
  field,
  fill,
  openRoute,
  pick,
  radio,
  signedIn,
  test,
} from './app';

/**
 * Used both to steer the answers and to read the forms, so it has to be the very path that the app
 * posts to.
 */
const ADD = 'api/addprofileEmit';
const CHANGE = 'api/updateprofileEmit';

/**
 * `exact` keeps a longer title that contains `name` from matching.
 */
const sheet = (page: Page, name: string) => page.getByRole('dialog', { name, exact: true });

test('a member adds a job to the profile, and chooses who can see it', async ({ page, server }) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'ProfileAbout');
  await button(page, 'Add work Experience').click();
  await fill(page, { Office: 'Five Loaves' });
  // Saved without a designation on purpose, to bring up the complaint.
  await button(page, 'Add Work Experience').click();
  await expect(field(page, 'Designation')).toBeFocused();
  await expect(page.getByText('Please enter your Designation')).toHaveCount(2);
  // Goes to whatever has the focus, so it relies on the check above that the field was given it.
  await page.keyboard.type('Baker');
  await pick(page, 'Since', { Year: '2019' });
  await fill(page, { Country: 'Ghana', City: 'Accra' });
  // A double tap must not add the job twice; `more` being empty below shows that one form was
  // sent.
  await button(page, 'Add Work Experience').dblclick();
  // Put together from what was typed. It ends in `Present` because no end was given, and both
  // privacy buttons carry it in their names.
  const row = 'Baker at Five Loaves 2019 - Present';
  await button(page, `Add privacy: who can see ${row}`).click();

  await expect(button(page, 'Done')).toHaveCount(0);
  await radio(page, 'Public').click();
  await button(page, 'Done').click();
  await expect(button(page, `Public: who can see ${row}`)).toBeVisible();

  const [work, ...more] = await server.forms(ADD, 1);
  expect(more).toEqual([]);
  // `toEqual` also fails on a field too many. Only the year was picked, so the month and day are
  // left open.
  expect(work).toEqual({
    meta_type: '4',
    office: 'Five Loaves',
    desination: 'Baker',
    present: '1',
    start_date: expect.stringMatching(/^2019-\d\d-\d\d$/),
    country: 'Ghana',
    city: 'Accra',
  });
  expect(await server.forms('api/privacySettingMultiple')).toEqual([
    { work_visible: '3', id: expect.any(String) },
  ]);
});

test('the typed text stays in the form if saving is refused or gets no answer', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'ProfileAbout');
  await button(page, /^Edit Studied Education at/).click();
  await page.getByRole('switch', { name: 'Graduated' }).click();
  await fill(page, { Degree: 'Music' });
  // Each rule is used up by one save: the third press of the button goes through though nothing
  // lifts them.
  await server.rule({ path: CHANGE, reply: { status: 400, message: 'Not today.' } });
  await button(page, 'Save').click();
  await expect(page.getByText('Not today.')).toBeVisible();
  await server.rule({ path: CHANGE, drop: true });
  await button(page, 'Save').click();
  await expect(page.getByText('Please check your internet connection')).toBeVisible();
  await expect(field(page, 'Degree')).toHaveValue('Music');
  await button(page, 'Save').click();
  await expect(sheet(page, 'College/University Details')).toHaveCount(0);
  await expect(page.getByText('Since 2005')).toBeVisible();
  // The last form is the one that counts, as earlier attempts may be in the list too. The switch
  // was turned off above, hence `0`.
  expect((await server.forms(CHANGE)).at(-1)).toMatchObject({ graduated: '0', year: '2005' });

  await button(page, 'Edit About').click();
  await fill(page, { 'Enter Faith': '  Moravian ' });
  await field(page, 'Enter Bio').press('End');
  await page.keyboard.press('Enter');
  await page.keyboard.type('And whistles.');
  // Closes the sheet without saving. The next steps open it again and save without typing, so the
  // text can only come from what was kept.
  await page.keyboard.press('Escape');
  await button(page, 'Edit About').click();
  await button(page, 'Save').click();
  await expect(page.locator('textarea')).toHaveCount(0);
  await expect(page.getByText(/everyone\.\nAnd whistles/)).toBeVisible();
  await expect(page.getByText('Moravian', { exact: true })).toBeVisible();
});

test('an entry is added only once if the member saves it again after a lost answer', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'ProfileAbout');
  await button(page, 'Add Town/City').click();
  await fill(page, { Country: 'Ghana', State: 'Ashanti', City: 'Kumasi' });
  await server.rule({ path: ADD, lose: true });
  await button(page, 'Add Location').click();
  await expect(page.getByText('Please check your internet connection')).toBeVisible();
  await button(page, 'Add Location').click();
  await expect(sheet(page, 'Location Details')).toHaveCount(0);
  await expect(page.getByText('Kumasi (Ashanti), Ghana')).toHaveCount(1);
  // The button was pressed twice, yet the server holds one form and the page shows one row.
  expect(await server.forms(ADD)).toHaveLength(1);
});

test('a new relationship status is shown at once, and taken back if the server refuses it', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'ProfileAbout');
  const refusal = { status: 400, message: 'Not today.' };
  // Keeps the refusal back until `release`, which leaves time to look at the page while the
  // request is still open.
  const answer = await server.hold('api/updateUserRelationship', { reply: refusal });
  await button(page, 'Edit Relationship').click();
  await radio(page, 'In Relationship').click();
  await button(page, 'Save').click();
  // Only after this is it certain that the new status is shown before any answer has come.
  await answer.arrived();
  await expect(page.getByText('In a Relationship')).toBeVisible();
  await answer.release();
  await expect(page.getByText('Not today.')).toBeVisible();
  // The sheet contains the same word, and may still be closing.
  await expect(page.getByText('Married').first()).toBeVisible();
  expect(await server.forms('api/updateUserRelationship')).toEqual([
    { looking_for: '5', relationship: '2' },
  ]);
});

test('other members see only the parts of a profile that its owner shows them', async ({
  page: daniel,
  anotherPhone,
}) => {
  await signedIn(daniel, 'daniel');
  await openRoute(daniel, 'ProfileAbout');
  // `as const` keeps each pair a tuple, so `row` stays a pattern and `title` a string.
  for (const [row, title] of [
    [/who can see Carpenter at/, 'Work Visibility'],
    [/who can see Date of Birth/, 'Date of Birth Visibility'],
  ] as const) {
    await button(daniel, row).click();
    await radio(daniel, 'Only me').click();
    await button(daniel, 'Done').click();
    // The next round must not begin while this sheet is still open over the page.
    await expect(sheet(daniel, title)).toHaveCount(0);
  }
  await expect(button(daniel, 'Only me: who can see Date of Birth')).toBeVisible();

  const anna = await anotherPhone();
  await signedIn(anna, 'anna');
  await openRoute(anna, 'FriendsProfileMain', { user_id: 2 });
  await anna.getByRole('link', { name: 'See more About Daniel Osei' }).click();
  await expectRoute(anna, 'FriendsProfileAbout');
  // Has to come before the checks for absence, which would also pass on a page that hasn't loaded
  // its entries yet.
  await expect(anna.getByText(/^Shipwright at/)).toBeVisible();
  await expect(anna.getByText(/^Carpenter at/)).toHaveCount(0);
  await expect(anna.getByText('Date of Birth')).toHaveCount(0);
  // Matches names that begin with Add or Edit, and those with `who can see` anywhere in them.
  await expect(button(anna, /^(Add|Edit)|who can see/)).toHaveCount(0);
});
