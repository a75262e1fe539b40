/*
 * Browser tests of the page where a member picks several of their own posts and hides, unhides or
 * deletes them together. Each test signs in as anna, opens ManagePosts and chooses posts by their
 * checkboxes before confirming in a dialog. Hiding, unhiding and deleting share one endpoint and
 * differ by the type they send, so two of the tests also read what the server received. Rules set
 * just before a confirmation make the server refuse the request or lose its answer.
 */
import type { Page } from '@playwright/test';

import { article, button, expect, openRoute, signedIn, test } from './app';

/**
 * A string name matches as a substring, so the first words of a post are enough.
 */
const mark = (page: Page, text: string) => page.getByRole('checkbox', { name: `Choose ${text}` });

/** The first words of two of Anna's posts. */
const FIRST = 'We tried the new harmonies';
const SECOND = 'Class 2b';

test('a member hides two posts together and shows one again, which also returns to the feed', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await expect(article(page, FIRST)).toHaveCount(1);
  await openRoute(page, 'ManagePosts');
  await button(page, 'Hide').click();
  await expect(page.getByText('Please select atleast one Post.')).toBeVisible();
  await mark(page, SECOND).press('Space');
  // Pressing a picture selects its post.
  await button(page, 'file 1 of 2').first().click();
  await expect(page.getByText('2 selected')).toBeVisible();
  await button(page, 'Hide').click();
  const refusal = { status: 400, message: 'Not today.' };
  // The refusal applies to one request. The dialog stays open with the same posts, so the second
  // Confirm succeeds without choosing them again.
  await server.rule({ path: 'api/multiplePostDeleteHide', reply: refusal });
  await button(page, 'Confirm').click();
  await expect(page.getByText('Not today.')).toBeVisible();
  await button(page, 'Confirm').click();
  await expect(page.getByText('0 selected')).toBeVisible();
  await expect(mark(page, FIRST)).toHaveCount(0);

  // This choice must not follow the member to the hidden posts: the unhide request below carries a
  // single id.
  await mark(page, 'For the teachers').click();
  await button(page, 'Hidden posts').click();
  await mark(page, SECOND).waitFor();
  await mark(page, FIRST).click();
  await button(page, 'Unhide').click();
  await button(page, 'Confirm').click();
  await expect(mark(page, FIRST)).toHaveCount(0);
  await button(page, 'Back').click();
  await expect(mark(page, FIRST)).toBeVisible();
  await expect(mark(page, SECOND)).toHaveCount(0);
  await expect(page.getByText('0 selected')).toBeVisible();
  await button(page, 'Back').click();
  await expect(article(page, FIRST)).toHaveCount(1);

  const sent = await server.forms('api/multiplePostDeleteHide');
  // The ids follow each other in one text, with FIRST second. If '8,5' was hidden, unhiding FIRST
  // sends '5'.
  const ids = String(sent[0]!.post_id).split(',');
  expect(sent).toEqual([
    { post_id: ids.join(), type: '2' },
    { post_id: ids.join(), type: '2' },
    { post_id: ids[1], type: '3' },
  ]);
});

test('after posts are deleted, they and the dialog disappear, even if the answer is lost', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'ManagePosts');
  await mark(page, FIRST).click();
  await button(page, 'Delete').click();
  await server.rule({ path: 'api/multiplePostDeleteHide', lose: true });
  await button(page, 'Confirm').click();
  await expect(mark(page, FIRST)).toHaveCount(0);
  // A count of 1 rather than 2 shows that the deleted post has also left the selection.
  await mark(page, SECOND).click();
  await expect(page.getByText('1 selected')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a member deletes a hidden post', async ({ page, server }) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'ManagePosts');
  await mark(page, FIRST).click();
  await button(page, 'Hide').click();
  await button(page, 'Confirm').click();
  await expect(mark(page, FIRST)).toHaveCount(0);
  await button(page, 'Hidden posts').click();
  await mark(page, FIRST).click();
  await button(page, 'Delete').click();
  await expect(page.getByText('deleted permanently')).toBeVisible();
  await button(page, 'Confirm').click();
  await expect(mark(page, FIRST)).toHaveCount(0);
  await expect(page.getByText('No more post at the moment').last()).toBeVisible();
  const [, deletion] = await server.requests('api/multiplePostDeleteHide', 2);
  expect(deletion.fields).toMatchObject({ type: '1' });
  // Back does nothing while a request is running.
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await page.goBack();
  // The feed has to be there first, because a count of 0 would also pass on an empty page.
  await page.getByRole('article').first().waitFor();
  await expect(article(page, FIRST)).toHaveCount(0);
});
