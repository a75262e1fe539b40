/*
 * Works with the options of posts in the feed: saving into collections, hiding and reporting.
 * Every test signs in as anna and most of them open the sheet of one known post, found by its
 * text. Screens that are covered by others stay in the page, so the helpers pick the first or the
 * visible match. Several tests hold or change an answer of the server to see what the app shows in
 * between, and then check the feed again, as it must agree with what was done in the sheet or in a
 * collection.
 */
import type { Page } from '@playwright/test';

import type { FeedPost } from '../src/core/records/posts';
import {
  article,
  dialog,
  expect,
  expectRoute,
  FIRE,
  heading,
  HIP,
  openRoute,
  signedIn,
  test,
} from './app';

/**
 * Takes the first match, because the same button can occur in many posts. Code that needs the
 * button of a certain post has to search inside its article, as openOptions does.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first();
/** The number of posts in the open collection. The covered screen below contains similar texts. */
const count = (page: Page, posts: number) =>
  page.getByText(`${posts} posts`, { exact: true }).filter({ visible: true });

/**
 * Waits until the feed has posts, and then presses the button inside the post with this text.
 */
async function openOptions(page: Page, text: string) {
  await button(page, 'Post options').waitFor();
  await article(page, text).getByRole('button', { name: 'Post options' }).click();
}

test('a member saves a post in a new collection, and renames and deletes the collection', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  const name = page.getByRole('textbox', { name: 'Collection name' });
  // Opens the form for a new collection from the sheet of a post. The checked radio button shows
  // that the existing collections have been loaded.
  const beginCollection = async (post = FIRE) => {
    await openOptions(page, post);
    await button(page, 'Save Post').click();
    await expect(page.getByRole('radio', { name: 'Good ideas' })).toBeChecked();
    await button(page, 'New Collection').click();
  };
  await beginCollection();
  await button(page, 'Save name').click();
  await expect(page.getByText('Enter collection name.')).toBeVisible();
  await name.fill('Hymns');
  const reply = { status: 400, message: 'Not now, please.' };
  // The refusal is held back, so that the member can open the same form for another post while the
  // first request is still waiting.
  const refusal = await server.hold('api/createcollection', { reply });
  await button(page, 'Save name').click();
  await beginCollection(HIP);
  // The typed name belongs to the first post, so the form for the second one must start empty.
  await expect(name).toHaveValue('');
  await page.goBack();
  await refusal.release();
  await expect(page.getByText('Not now, please.')).toBeVisible();
  // The late refusal shows its message, but it must not open the form again over whatever the
  // member is doing now.
  await expect(name).toHaveCount(0);
  await beginCollection(HIP);
  await expect(name).toHaveValue('');
  await page.goBack();
  await beginCollection();
  // The refused name comes back for the post it was typed for, and can be sent again without
  // typing.
  await expect(name).toHaveValue('Hymns');
  await button(page, 'Save name').click();
  await expect(page.getByText('Post saved successfully')).toBeVisible();
  await openOptions(page, FIRE);
  await expect(button(page, 'Unsave Post')).toBeVisible();
  await page.goBack();

  await openRoute(page, 'SavedPost');
  await expect(button(page, FIRE)).toBeVisible();
  await button(page, /^Hymns/).click();
  await expect(count(page, 1)).toBeVisible();
  await button(page, 'Manage Collection').click();
  await button(page, 'Edit Name').click();
  await expect(name).toHaveValue('Hymns');
  // The spaces around the name must be gone in the heading and in the request. Here the Enter key
  // saves the name, where the earlier steps used the button.
  await name.fill(' Songs of praise ');
  await page.keyboard.press('Enter');
  await expect(heading(page, 'Songs of praise')).toBeVisible();
  const [renamed] = await server.forms('api/updateCollection', 1);
  expect(renamed).toMatchObject({ collection: 'Songs of praise' });

  await button(page, 'Manage Collection').click();
  await button(page, 'Delete Collection').click();
  await expect(page.getByText('delete "Songs of praise" collection?')).toBeVisible();
  await button(page, 'Confirm').click();
  await expectRoute(page, 'SavedPost');
  // Waits for another collection first. In a list that is still loading, the deleted one would be
  // absent too, and the next check would prove nothing.
  await expect(button(page, /^Music/)).toBeVisible();
  await expect(button(page, /^Songs of praise/)).toHaveCount(0);
});

test('a member removes a post from its collection, and the feed no longer shows it as saved', async ({
  page,
}) => {
  await signedIn(page, 'anna');
  await openOptions(page, FIRE);
  await button(page, 'Save Post').click();
  // Choosing a collection saves the post at once, without a further button.
  await page.getByRole('radio', { name: 'Music' }).click();
  await expect(page.getByText('Post saved successfully.')).toBeVisible();

  await openRoute(page, 'SavedPost');
  // The collection has five posts with the new one. The new post stands first, so the first
  // options button below belongs to it, and four posts are left after it is removed.
  await button(page, /^Music 5 posts/).click();
  await expect(count(page, 5)).toBeVisible();
  await button(page, 'Post options').click();
  await button(page, 'Unsave').click();
  await expect(count(page, 4)).toBeVisible();
  await expect(button(page, FIRE)).toHaveCount(0);
  // Until the server has answered, a spinner covers the page, and Back does nothing.
  await expect(dialog(page)).toHaveCount(0);
  await page.goBack();
  await expect(button(page, /^Music 4 posts/)).toBeVisible();
  await page.goBack();
  // The feed must have learned of the removal, which happened on another screen, and offer to save
  // the post again.
  await openOptions(page, FIRE);
  await expect(button(page, 'Save Post')).toBeVisible();
});

test('the collections appear only when the posts above them are loaded, so that they don’t move', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  const latest = await server.hold('api/getsavedlatest3Posts');
  await openRoute(page, 'SavedPost');
  await latest.arrived();
  // The heading shows that the page is there, so the absence of the collections is due to the held
  // answer and not to an empty screen.
  await expect(heading(page, 'Most Recent')).toBeVisible();
  await expect(button(page, /^Music/)).toHaveCount(0);
  await latest.release();
  await expect(button(page, /^Music/)).toBeVisible();
  await expect(button(page, 'View All')).toBeVisible();
});

test('if the server refuses to save a post, only its reason is shown', async ({ page, server }) => {
  await signedIn(page, 'anna');
  const refusal = { status: 400, message: 'Not today.' };
  await server.rule({ path: 'api/actionPost', reply: refusal });
  await openOptions(page, FIRE);
  await button(page, 'Save Post').click();
  await page.getByRole('radio', { name: 'Music' }).click();
  await expect(page.getByText('Not today.')).toBeVisible();
  await expect(page.getByText('Post saved successfully.')).toHaveCount(0);
  await openOptions(page, FIRE);
  // After a refusal the post must not count as saved, so its sheet offers Save Post and not Unsave
  // Post.
  await expect(button(page, 'Save Post')).toBeVisible();
});

test('the options of a post can still be used after a refresh has removed the post from the feed', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  // The first feed must be loaded before the route below is set up, so that the refresh is what
  // gets the changed answer.
  await article(page, HIP).waitFor();
  const answer = Promise.withResolvers<void>();
  let id: unknown;
  // Fetches the real feed, notes the id of the post, and waits for the test before it answers
  // without that post. Status and headers stay those of the real response.
  await page.route('**/api/dashboard', async (route) => {
    const response = await route.fetch();
    const reply = (await response.json()) as { data: FeedPost[] };
    const isHip = ({ description }: FeedPost) => description.startsWith(HIP);
    id = reply.data.find(isHip)?.id;
    await answer.promise;
    const data = reply.data.filter((post) => !isHip(post));
    await route.fulfill({ response, json: { ...reply, data } });
  });

  await button(page, 'Refresh').press('Enter');
  // The sheet is opened while the refresh is still waiting. Only then is the answer let through,
  // so the post vanishes from the feed beneath an open sheet.
  await openOptions(page, HIP);
  await expect(button(page, 'Save Post')).toBeVisible();
  answer.resolve();
  await expect(article(page, HIP)).toHaveCount(0);
  await button(page, 'Save Post').click();
  await page.getByRole('radio', { name: 'Music' }).click();
  await expect(page.getByText('Post saved successfully.')).toBeVisible();
  const [sent] = await server.forms('api/actionPost', 1);
  // The id comes from the server's own feed, as a string because form fields are text. It proves
  // that the sheet still knew which post it was for.
  expect(sent).toEqual({ post_id: String(id), action: '1', collection_id: '1' });
});

test('a member hides a post, and it disappears from the feed', async ({ page }) => {
  await signedIn(page, 'anna');
  await openOptions(page, HIP);
  await button(page, 'Hide Post').click();
  await button(page, 'Cancel').click();
  // Cancel leads back to the options, so Hide Post can be pressed again without opening the sheet
  // anew.
  await button(page, 'Hide Post').click();
  await button(page, 'Confirm').click();
  await expect(article(page, HIP)).toHaveCount(0);
  await page.reload();
  // The other post shows that the feed has been loaded again. Without this, the hidden post would
  // also be absent from a page that is still empty.
  await expect(article(page, FIRE)).toBeVisible();
  await expect(article(page, HIP)).toHaveCount(0);
});

test('a member reports a post with a reason', async ({ page, server }) => {
  await signedIn(page, 'anna');
  await openOptions(page, HIP);
  await button(page, 'Report Post').click();
  await button(page, 'Submit Report').click();
  await expect(page.getByText('Please select problem.')).toBeVisible();
  await page.getByRole('radio', { name: 'It is not true' }).click();
  // The second choice replaces the first, and the report carries just this reason, with the id 3.
  // The attempt without a reason has sent nothing, as there is a single request in the list.
  await page.getByRole('radio', { name: 'It is advertising' }).click();
  await button(page, 'Submit Report').click();
  await expect(page.getByText('We will look at this post.')).toBeVisible();
  await expectRoute(page, 'Dashboard');
  expect(await server.forms('api/actionPost')).toEqual([
    { post_id: expect.any(String), action: '5', report_comment_id: '3' },
  ]);
});

test('a double press in a sheet counts only once', async ({ page, server }) => {
  await signedIn(page, 'anna');
  const first = page.getByRole('article').first();
  const options = first.getByRole('button', { name: 'Post options' });
  await options.click();
  // The second press can land on what the sheet shows next. It must not confirm the hiding, so
  // Cancel still has to be there afterwards.
  await page.getByRole('button', { name: /^Hide Post/ }).dblclick();
  await page.getByRole('button', { name: 'Cancel', exact: true }).click();
  await page.getByRole('button', { name: /^Save Post/ }).click();
  // A choice is sent at once, so a second press that counted would show up as a second request
  // below.
  await page.getByRole('radio').first().dblclick();
  await expect(page.getByText('Post saved successfully.')).toBeVisible();
  expect(await server.requests('api/actionPost', 1)).toHaveLength(1);

  // Names are otherwise matched by a part of the text, so the exact name keeps out other buttons
  // that contain this word.
  await first.getByRole('button', { name: 'Comment', exact: true }).click();
  await expect(page.getByRole('textbox', { name: 'Write a Comment' })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
});
