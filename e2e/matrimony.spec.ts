/*
 * Plays the matrimony area in a browser as two members: Anna, who has no profile and meets a
 * prompt, and Daniel, who is shown matches. The outcome is checked both on the screen and in the
 * requests that the server fixture has recorded. A rule for a path has to be set before the app
 * makes the request, because it decides the answer that is still to come.
 */
import {
  atRest,
  button,
  dialog,
  expect,
  expectRoute,
  openRoute,
  signedIn,
  tab,
  test,
  text,
  toast,
} from './app';

test('a member without a matrimony profile is asked to create one', async ({ page }) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'MatrimonyMain');
  const prompt = dialog(page);
  await expect(prompt).toContainText('kindly create your matrimony profile below.');
  // Escape must not close this prompt: Cancel is still there to be clicked on the next line.
  await page.keyboard.press('Escape');
  await button(prompt, 'Cancel').click();
  await expectRoute(page, 'More');
  await expect(prompt).toBeHidden();

  await openRoute(page, 'MatrimonyMain');
  await button(prompt, 'Create Profile').click();
  await expectRoute(page, 'Step1_GetStarted');
  await expect(prompt).toBeHidden();
});

test('a member with an approved profile asks for a connection', async ({ page, server }) => {
  await signedIn(page, 'daniel');
  await openRoute(page, 'MatrimonyMain');
  // Which match comes first isn't fixed here, so the label is read from the button and then used
  // to find the same person's button wherever it is shown.
  const name = (await button(page, /^Connect with /)
    .first()
    .getAttribute('aria-label'))!;
  await button(page, name).first().click();
  // The button is gone both on the card and in the list of matches.
  await expect(button(page, name)).toHaveCount(0);
  await expect(text(page, 'Pending').first()).toBeVisible();
  const [sent] = await server.requests('api/addConnection', 1);
  expect(Object.keys(sent.fields!)).toEqual(['request_user_id']);
});

test('a refused list of matches is only requested again by its button', async ({
  page,
  server,
}) => {
  const asked = () => server.forms('api/getNewMatches');
  const refusal = { status: 400, message: 'Not now.' };
  // As many as 50 refusals are prepared, so that a request repeated by the app itself would be
  // refused and counted too, instead of succeeding.
  await server.rule({ path: 'api/getNewMatches', times: 50, reply: refusal });
  await signedIn(page, 'daniel');
  await openRoute(page, 'MatrimonyMain');
  await expect(button(page, 'Try again')).toBeVisible();
  await page.mouse.move(195, 600);
  await page.mouse.wheel(0, 9000);
  await atRest(page);
  expect(await asked()).toHaveLength(1);
  await button(page, 'Try again').click();
  await expect.poll(asked).toHaveLength(2);
  await atRest(page);
  expect(await asked()).toHaveLength(2);
});

test('at the end of a page of matches, the next page replaces it and starts at its first row', async ({
  page,
  server,
}) => {
  const asked = async () =>
    (await server.requests('api/getNewMatches')).map(({ fields }) => fields!.page);
  const row = page.getByText(/^[A-Z][a-z]+ \S+, \d+$/);
  await signedIn(page, 'daniel');
  await openRoute(page, 'MatrimonyMain');
  const first = await row.first().textContent();
  // Set only after page 1 has been read, so the refusal meets page 2. The next request for page 2
  // succeeds, which makes the pages 1, 2, 2.
  await server.rule({ path: 'api/getNewMatches', reply: { status: 400, message: 'Not now.' } });
  await page.mouse.move(195, 600);
  await page.mouse.wheel(0, 9000);
  await expect(toast(page)).toHaveText('Not now.');
  // The end has to be left and reached again, as this is what requests the refused page once more.
  await page.mouse.wheel(0, -2000);
  await page.mouse.wheel(0, 9000);
  await expect.poll(asked).toEqual(['1', '2', '2']);
  await expect(row.first()).not.toHaveText(first!);
  await expect(row.first()).toBeInViewport();
  await expect(tab(page, 'New')).toBeInViewport();

  // Another list starts with its own first page.
  await tab(page, 'Daily').click();
  await expect(row.first()).toBeInViewport();
  const [daily] = await server.forms('api/getDailyMatches', 1);
  expect(daily).toEqual({ page: '1' });
});
