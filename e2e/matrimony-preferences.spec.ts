/*
 * Browser tests of the partner preferences, where each row of a summary opens its own choices and
 * Apply sends the change. They follow a change from the form to the request and back to the row,
 * including one that the server refuses and that waits for the next request. The last test starts
 * with preferences that failed to load, whose id the request still needs. The forms received by
 * the server show which fields went together.
 */
import type { Page } from '@playwright/test';

import { button, expect, expectRoute, field, openRoute, signedIn, test, text, toast } from './app';

const UPDATE = 'api/UpdatePartnerPrefrences';
const OWN = 'api/getPartnerpreference';

/** A row of the summary, by its title and its value. */
const row = (page: Page, title: string, value = '') =>
  button(page, new RegExp(`^${title}.*${value}`));
/**
 * The match is exact because 'Vegetarian' would otherwise find 'Non-vegetarian' as well.
 */
const option = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true });

async function setAge(page: Page, from: string, upto: string) {
  await field(page, 'From').fill(from);
  await field(page, 'To').fill(upto);
  await button(page, 'Apply').click();
}

test('a preference that the server refuses can be changed, and is sent again with the next one', async ({
  page,
  server,
}) => {
  const refusal = { status: 400, message: 'Not now, please.' };
  // Two refusals cover both valid age ranges below, so the request with the religions is the first
  // to be accepted.
  await server.rule({ path: UPDATE, times: 2, reply: refusal });
  await signedIn(page, 'daniel');
  await openRoute(page, 'MatrimonyUserPreference');
  await row(page, 'Age Range').click();
  // A range from 30 to 25 is turned down without a request. The fields stay open, so the next call
  // can fill them again.
  await setAge(page, '30', '25');
  await expect(toast(page)).toContainText('Invalid age range.');
  await setAge(page, '25', '31');
  await expect(toast(page)).toHaveText(refusal.message);
  await expect(row(page, 'Age Range', '25 to 31 years')).toContainText('Not saved yet');

  await row(page, 'Age Range').click();
  // The form opens with the refused value, not with the one the server still has.
  await expect(field(page, 'To')).toHaveValue('31');
  await setAge(page, '25', '30');
  await expect(row(page, 'Age Range', '25 to 30 years')).toContainText('Not saved yet');

  await row(page, 'Religion').click();
  await expect(option(page, 'Open to all')).toBeChecked();
  await option(page, 'Catholic').click();
  await option(page, 'Baptist').click();
  // Choosing a single religion takes back 'Open to all'.
  await expect(option(page, 'Open to all')).not.toBeChecked();
  await button(page, 'Apply').click();
  await expect(toast(page)).toHaveText('Your preferences have been saved.');
  // The age went along with the religions, so its mark has to disappear too.
  await expect(row(page, 'Age Range', '25 to 30 years')).not.toContainText('Not saved yet');
  await expect(row(page, 'Religion', 'Catholic, Baptist')).toBeVisible();

  // The wait for the answer is listed first, so it is already listening when the reload begins.
  const [{ data }] = await Promise.all([
    page.waitForResponse(`**/${OWN}`).then((reply) => reply.json()),
    page.reload().then(() => openRoute(page, 'MatrimonyUserPreference')),
  ]);
  const sent = (await server.forms(UPDATE)).at(-1)!;
  // Comparing entries also checks the order of the fields, which toEqual ignores in plain objects.
  // The ages refused earlier are sent together with the religions.
  expect(Object.entries(sent)).toEqual([
    ['age_from', '25'],
    ['age_upto', '30'],
    [
      'religion',
      '[{"id":"","religion_id":7,"open_all":"0","type":1},{"id":"","religion_id":5,"open_all":"0","type":1}]',
    ],
    ['basic_id', String(data.basic[0].id)],
  ]);
  await expect(row(page, 'Religion', 'Catholic, Baptist')).toBeVisible();
  // The three are 25 to 31, 25 to 30, and the one that added the religions. The reload has sent
  // nothing.
  expect(await server.forms(UPDATE)).toHaveLength(3);
});

test('each preference is sent alone, and then shown as the member chose it', async ({
  page,
  server,
}) => {
  await signedIn(page, 'daniel');
  await openRoute(page, 'MatrimonySettings');
  await button(page, 'Partner Preference').click();

  await row(page, 'Height').click();
  await button(page, /^From: /).click();
  await page.getByRole('radio', { name: '5 feet 4 inches - (163 cm)' }).click();
  await button(page, 'Apply').click();
  // Only the lower end was chosen; the upper end is filled in without the member.
  await expect(row(page, 'Height')).toContainText(`5' 4" (163 cm) to 7' 0" (213 cm)`);

  await row(page, 'Annual Income').click();
  await button(page, 'Apply').click();
  await expect(toast(page)).toContainText('Please select at least one preferred range');
  await page.getByRole('radio', { name: 'Less than 1 LPA' }).click();
  await button(page, 'Apply').click();
  await expect(row(page, 'Annual Income', 'Less than 1 LPA')).toBeVisible();

  await row(page, 'Country Living In').click();
  await button(page, 'Apply').click();
  await expect(toast(page)).toContainText('Please select at least one country');
  // The search ignores case and accepts a part of the name, so 'GERM' finds Germany.
  await field(page, 'Search here..').fill('GERM');
  await option(page, 'Germany').click();
  await button(page, 'Apply').click();
  await expect(row(page, 'Country Living In', 'Germany')).toBeVisible();

  await row(page, 'Diet').click();
  await option(page, 'Vegetarian').click();
  await option(page, 'Non-vegetarian').click();
  // A chosen option can also be removed by its own button, and its checkbox has to follow.
  await button(page, 'Remove Vegetarian').click();
  await expect(option(page, 'Vegetarian')).not.toBeChecked();
  await button(page, 'Apply').click();
  await expect(row(page, 'Diet', 'Non-vegetarian')).toBeVisible();

  // Reduces each form to its field names, so that a field sent along from another preference would
  // be noticed.
  const names = async () => (await server.forms(UPDATE)).map((form) => Object.keys(form!));
  await expect
    .poll(names)
    .toEqual([['height_from_id', 'height_upto_id', 'basic_id'], ['income'], ['country'], ['diet']]);
});

test('if the preferences could not be loaded, the app loads them before it sends a change', async ({
  page,
  server,
}) => {
  // Only the first load fails. The id in the form at the end shows that the app has loaded the
  // preferences again before sending.
  await server.rule({ path: OWN, times: 1, reply: { status: 400, message: 'Not now, please.' } });
  await server.rule({ path: 'api/getReligion', times: 2, lose: true });
  await signedIn(page, 'daniel');
  await openRoute(page, 'MatrimonyUserPreference');
  await expect(text(page, 'Your preferences could not be loaded.')).toBeVisible();

  await row(page, 'Religion').click();
  // More than one such button can be present. The list that appears next shows that the last one
  // belongs to the religions.
  await button(page, 'Try again').last().click();
  await expect(option(page, 'Baptist')).toBeVisible();
  await button(page, 'Back').last().click();
  await expectRoute(page, 'MatrimonyUserPreference');

  await row(page, 'Age Range').click();
  await setAge(page, '40', '50');
  await expect(toast(page)).toHaveText('Your preferences have been saved.');
  await expect(row(page, 'Age Range', '40 to 50 years')).toBeVisible();
  const [sent] = await server.forms(UPDATE, 1);
  expect(sent).toEqual({
    age_from: '40',
    age_upto: '50',
    basic_id: expect.stringMatching(/^\d+$/),
  });
});
