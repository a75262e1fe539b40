/*
 * Plays through the news section in a browser as a signed-in member, and compares what the page
 * shows with the form fields that reached the server. Each test signs in, goes to the news by its
 * buttons or straight by its route, and acts on buttons and tabs found by the names that a member
 * would read. Where timing or a failure matters, the test first arranges for an answer to be held,
 * refused or lost, and only then presses the button that causes the request.
 */
import {
  atRest,
  button,
  expect,
  expectRoute,
  heading,
  openClipboard,
  openRoute,
  sendElsewhere,
  signedIn,
  tab,
  test,
  text,
  toast,
} from './app';

const NOT_NOW = { status: 400, message: 'Not now.' };

test('a member opens another section of the news, and saves a story', async ({ page, server }) => {
  const story = 'An unknown hymn turns up in a cookery book';
  await signedIn(page, 'daniel');
  await tab(page, 'Explore').click();
  await button(page, 'News').click();
  await expect(tab(page, 'Close to Home')).toHaveAttribute('aria-selected', 'true');
  await expect(button(page, /The ferry that waits/)).toBeVisible();

  await tab(page, 'Music & Arts').click();
  await button(page, `Save: ${story}`).click();
  await expect(toast(page)).toContainText('Saved');
  await expect(button(page, `Saved: ${story}`)).toBeVisible();
  // Category 1 is the section that is open at first, and 4 is Music & Arts. The second 4 is the
  // shown section being loaded again after the save. It may come later than the new name of the
  // button, so the list is polled for.
  await expect
    .poll(() => server.forms('api/newsDashboard'))
    .toEqual([{ category_id: '1' }, { category_id: '4' }, { category_id: '4' }]);
  expect(await server.forms('api/newsSaveComment', 1)).toEqual([{ type: '1', news_id: '38' }]);
  // The sections themselves are asked for without any field. A search uses the same request, but
  // with the field search.
  expect((await server.forms('api/newsCategory'))[0]).toEqual({});

  // The request is a toggle, so it must not be repeated after a lost answer.
  await server.rule({ path: 'api/newsSaveComment', lose: true });
  await button(page, `Saved: ${story}`).click();
  await expect.poll(() => server.forms('api/newsDetails')).toHaveLength(2);
  await expect(button(page, `Save: ${story}`)).toBeVisible();
  // One request for the save and one for the removal. A third would have saved the story again,
  // and the button would be wrong.
  expect(await server.forms('api/newsSaveComment', 2)).toHaveLength(2);
});

test('a story that the member saves stays saved, even if another phone had already saved it', async ({
  page,
  server,
}) => {
  const story = 'The bench for people who would like to be spoken to';
  await signedIn(page, 'daniel');
  await openRoute(page, 'NewsMain');
  await expect(button(page, `Save: ${story}`)).toBeVisible();
  // The page hears nothing of this, so its button still offers to save a story that the server
  // already has.
  await sendElsewhere(page, server, 'api/newsSaveComment', { type: 1, news_id: 24 });
  // The server counts three requests in the end: the one from the other phone, this press, and the
  // repeat by which the app saves the story again.
  await button(page, `Save: ${story}`).click();
  // As another phone had saved it before, the first request removed it again.
  await expect.poll(() => server.forms('api/newsSaveComment')).toHaveLength(3);
  // The second load follows the save. Waiting for it here keeps its answer from arriving in the
  // middle of the next steps.
  await expect.poll(() => server.forms('api/newsDashboard')).toHaveLength(2);
  await expect(button(page, `Saved: ${story}`)).toBeVisible();

  // A category that is opened again shows at once what was removed in the meantime.
  await tab(page, 'Music & Arts').click();
  await expect(button(page, /Choir wanted/)).toBeVisible();
  await button(page, 'Saved news').click();
  await button(page, `Remove: ${story}`).click();
  await expect(text(page, 'No News Saved.')).toBeVisible();
  await button(page, 'Back').click();
  // While the answer is held, the section can only be drawn from what the app already has. So the
  // name Save, checked before the release, proves that the removal reached the kept section too.
  const answer = await server.hold('api/newsDashboard', { times: 2 });
  await tab(page, 'Close to Home').click();
  await answer.arrived();
  await expect(button(page, `Save: ${story}`)).toBeVisible();
  await answer.release();
});

test('a save in one section doesn’t delay the next save in another', async ({ page, server }) => {
  await signedIn(page, 'daniel');
  await openRoute(page, 'NewsMain');
  const first = await server.hold('api/newsSaveComment');
  // The colon in the pattern matters: the same button is later called "Saved: …", which must not
  // match.
  await button(page, /^Save: The bench/).click();
  await first.arrived();
  await tab(page, 'Music & Arts').click();
  await expect(button(page, /^Save: An unknown hymn/)).toBeVisible();
  // Now the first section is loaded again, although the second one is shown.
  await first.release();
  // The three loads are the first section, the second section, and the first one again after its
  // save.
  await expect.poll(() => server.forms('api/newsDashboard')).toHaveLength(3);
  await atRest(page);

  // This answer is held as well, so the button has to change to Saved before the server has
  // replied.
  const second = await server.hold('api/newsSaveComment');
  await button(page, /^Save: An unknown hymn/).click();
  await expect(button(page, /^Saved: An unknown hymn/)).toBeVisible();
  await second.release();
});

test('a member opens a section from the search, and it stays selected until another one is chosen', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'NewsMain');
  await button(page, 'Search').click();
  await page.getByRole('textbox').pressSequentially('ch');
  await expect.poll(() => server.forms('api/newsCategory')).toContainEqual({ search: 'ch' });
  // Two results have the same name. A click needs exactly one element, hence first() in the next
  // step.
  await expect(button(page, 'Churches')).toHaveCount(2);
  await button(page, 'Churches').first().click();
  await expect(tab(page, 'Churches')).toHaveAttribute('aria-selected', 'true');
  await expect(button(page, /the organ breathes again/)).toBeVisible();

  await tab(page, 'Far and Wide').click();
  await button(page, /The library that comes by boat/).click();
  await expect(page.getByText('There are nine islands')).toBeVisible();
  await button(page, 'Back').click();
  // Opens the search and leaves it without a choice. Neither this nor the story read before may
  // bring back Churches, which an earlier search had selected.
  await button(page, 'Search').click();
  await button(page, 'Back').click();
  await expectRoute(page, 'NewsMain');
  await expect(tab(page, 'Far and Wide')).toHaveAttribute('aria-selected', 'true');
});

test('a member saves a story while reading it, and removes saved stories', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'NewsMain');
  await button(page, /^Merrowfield ?The bench/).click();
  // The story is already saved when it is opened. The first press removes it and the second saves
  // it again, which makes two requests.
  await button(page, 'Saved').click();
  await button(page, 'Save').click();
  await expect(button(page, 'Saved')).toBeVisible();
  await expect.poll(() => server.forms('api/newsSaveComment')).toHaveLength(2);
  await button(page, 'Back').click();
  await button(page, 'Saved news').click();

  const remove = button(page, /^Remove: /);
  await expect(remove).toHaveCount(3);
  await server.rule({ path: 'api/deleteSavedNews', reply: NOT_NOW });
  await remove.first().click();
  await expect(toast(page)).toHaveText('Not now.');
  await expect(remove).toHaveCount(3);
  // The second half of a double press must not remove the next story.
  await remove.first().dblclick();
  await expect(remove).toHaveCount(2);
  await button(page, 'Clear All').click();
  await expect(text(page, 'No News Saved.')).toBeVisible();
  await expect(button(page, 'Clear All')).toHaveCount(0);
  // The refused removal and the accepted one both name entry 4, and the second half of the double
  // press adds nothing. Clear All sends type 1 without an id.
  const one = { type: '2', saved_id: '4' };
  expect(await server.forms('api/deleteSavedNews', 3)).toEqual([one, one, { type: '1' }]);

  // The front page shows that the story is no longer saved.
  await button(page, 'Back').click();
  await expect(button(page, /^Save: The bench/)).toBeVisible();
});

test('if the news can’t be loaded, the member can go back and try again', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await tab(page, 'Explore').click();
  // The two refusals are used up by the two openings, so Try again is the first request that gets
  // the news.
  await server.rule({ path: 'api/newsDashboard', times: 2, reply: NOT_NOW });
  await button(page, 'News').click();
  await expect(text(page, 'The news could not be loaded.')).toBeVisible();
  await button(page, 'Back').click();
  await button(page, 'News').click();
  await button(page, 'Try again').click();
  await expect(button(page, /The ferry that waits/)).toBeVisible();
});

test('a member shares the link to a story, and the link opens the story', async ({
  page,
  server,
}) => {
  const copied = await openClipboard(page);
  await signedIn(page, 'anna');
  await openRoute(page, 'NewsMain');
  await tab(page, 'Young & Old').click();
  await button(page, /^Share: The cake/).click();
  await expect(toast(page)).toHaveText('Link copied');
  // Without a request, the default leaves link undefined, and the next line fails with a readable
  // message instead of an error from the destructuring.
  const [{ link } = {}] = await server.forms('shortLinks', 1);
  expect(link).toBe(`${server.address}/activity-link?type=news&newsId=43`);
  const shared = await copied();
  expect(shared).toMatch(new RegExp(`^${server.address}/l/[\\w-]+$`));

  await page.goto(shared);
  await expectRoute(page, 'TopStoryDetail');
  await expect(heading(page, 'The cake for those whose birthday nobody knows')).toBeVisible();
});
