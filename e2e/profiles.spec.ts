/*
 * Visits the member's own profile and those of others, and acts on posts and friendships there.
 * The journeys find posts by their text and people by their names, then compare the page with the
 * requests recorded by the local server. Held answers separate what the app shows from its own
 * data from what it has just received. Many steps depend on earlier ones in the same test, because
 * a like, a refusal or a block changes what the next menu offers.
 */
import type { Page } from '@playwright/test';

import {
  article,
  button,
  expect,
  expectRoute,
  FIRE,
  heading,
  openClipboard,
  openRoute,
  scrollTo,
  signedIn,
  test,
  writePsalms,
} from './app';

/**
 * Unfriending, blocking and unblocking share this path, and the status tells them apart.
 */
const ACTIONS = 'api/acceptRejectBlockfriendRequest';

/**
 * Matches a part of the name, so 'See more About' without a person finds such a link for anybody.
 */
const link = (page: Page, name: string) => page.getByRole('link', { name });

/**
 * Looks inside one article, because the other posts have a button with the same name.
 */
const options = (page: Page, text: string) => button(article(page, text), 'Post options');

/**
 * These texts pick out three posts on Anna's own profile. The prayer follows the school post
 * there, and the keyboard journey relies on that order.
 */
const CHOIR = 'We tried the new harmonies';
const SCHOOL = 'Class 2b asked me today';
const PRAYER = 'For the teachers at our school';

test('a member likes an own post and saves it in a new collection, and deletes another one', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await expect(article(page, FIRE)).toBeVisible();
  const reads = async () => (await server.requests('api/getProfile')).length;
  // Signing in may already have read the profile, so the test counts from here instead of from
  // zero.
  const before = await reads();
  await button(page, 'My profile').click();
  await scrollTo(page, article(page, CHOIR));
  // One more read, even after scrolling, means that the posts came with the profile and not by a
  // request of their own.
  expect(await reads(), 'the profile comes with its posts').toBe(before + 1);
  await button(article(page, CHOIR), 'Like').click();
  await expect(article(page, CHOIR)).toContainText('You and 14 Others');
  await options(page, CHOIR).click();
  await button(page, 'Save Post Add this to your collection.').click();
  await button(page, 'New Collection').click();
  // The spaces are cut off before the name is sent, as the check for 'Choir' at the end shows.
  await page.getByRole('textbox', { name: 'Collection name' }).fill(' Choir ');
  await button(page, 'Save name').click();
  await expect(page.getByText('Post saved successfully')).toBeVisible();
  await options(page, CHOIR).click();
  await expect(page.getByText('Unsave Post')).toBeVisible();
  await button(page, 'Close').click();

  await scrollTo(page, article(page, PRAYER));
  await options(page, PRAYER).click();
  await expect(page.getByText('Delete Post')).toBeVisible();
  // This post can be deleted but not edited. The check for 'Delete Post' before it makes sure that
  // the menu is open.
  await expect(page.getByText('Edit Post')).toHaveCount(0);
  await button(page, 'Close').click();

  await scrollTo(page, article(page, SCHOOL), -300);
  await options(page, SCHOOL).click();
  await page.getByText('Delete Post').click();
  // The first attempt is refused, and the post has to stay in the list.
  await server.rule({ path: 'api/deletePosts', reply: { status: 400, message: 'Not now.' } });
  await button(page, 'Confirm').click();
  await expect(page.getByText('Not now.')).toBeVisible();
  await expect(article(page, SCHOOL)).toHaveCount(1);
  await options(page, SCHOOL).click();
  await page.getByText('Delete Post').click();
  // A double click must not delete twice. The list of requests at the end has room for the refused
  // attempt and a single further one.
  await button(page, 'Confirm').dblclick();
  await expect(article(page, SCHOOL)).toHaveCount(0);

  await button(page, 'Back').click();
  await button(page, 'My profile').click();
  // Waits for a post that stood below the deleted one, so that the list is loaded before the
  // school post is found missing.
  await scrollTo(page, article(page, PRAYER));
  await expect(article(page, SCHOOL)).toHaveCount(0);
  expect(await server.values('api/createcollection', 'collection')).toEqual(['Choir']);
  const deleted = await server.forms('api/deletePosts');
  // The first form is compared with itself, so this checks that there are exactly two and what the
  // second contains. The id must have four digits and begin with 10.
  expect(deleted).toEqual([deleted[0], { ref_id: expect.stringMatching(/^10\d\d$/), type: '4' }]);
});

test('after a member deletes a post by keyboard, the focus is on the next one', async ({
  page,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'ProfileMain');
  // The list renders its posts one after the other.
  await expect(options(page, PRAYER)).toBeAttached();
  // Pressing a key first puts the focus on the button, as a keyboard user would have it.
  await options(page, SCHOOL).press('Enter');
  await page.getByRole('button', { name: /^Delete Post/ }).press('Enter');
  await button(page, 'Confirm').press('Enter');
  await expect(article(page, SCHOOL)).toHaveCount(0);
  // The button that opened the menu has gone with its post, so the focus needs a new place near
  // the old one.
  await expect(options(page, PRAYER)).toBeFocused();
});

test('a member opens one profile from another and goes back, and each page shows the right person', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  // Held before the tap, so the heading checked next can't come from this answer.
  const late = await server.hold('api/getmultipleProfile');
  await article(page, FIRE).getByText('Daniel Osei').click();
  // The name and the picture show before any answer has come.
  await expect(heading(page, 'Daniel Osei')).toBeVisible();
  await late.release();
  await expect(link(page, 'See more About Daniel Osei')).toBeVisible();
  await expect(page.getByText('21 (20 Mutual)')).toBeVisible();
  await expect(article(page, FIRE)).toBeAttached();

  const slow = await server.hold('api/getSingleUserPost');
  // A double click must open one page only. Otherwise the single 'Back' below would lead to Samuel
  // again and not to Daniel.
  await button(page, 'Samuel Lindqvist').dblclick();
  await expect(link(page, 'See more About Samuel Lindqvist')).toBeVisible();
  // Samuel's posts must be requested before the page is left. Their answer then arrives while
  // Daniel's profile is open, and must not end up in it.
  await slow.arrived();
  await button(page, 'Back').click();
  await slow.release();
  await expect(link(page, 'See more About Daniel Osei')).toBeVisible();
  await expect(article(page, FIRE)).toBeAttached();
  // Given a list, this looks through all articles, and the negation means that none of them
  // contains the name.
  await expect(page.getByRole('article')).not.toContainText(['Samuel Lindqvist']);

  // The next visit shows what this one has loaded, even without an answer.
  await button(page, 'Back').click();
  const answers = ['api/getSingleUserPost', 'api/getmultipleProfile'];
  // Both answers are held, so the link and the posts below can only be what the app has kept.
  const held = await Promise.all(answers.map((path) => server.hold(path)));
  await article(page, FIRE).getByText('Daniel Osei').click();
  // The app still asks for fresh data, even though it has something to show.
  await Promise.all(held.map(({ arrived }) => arrived()));
  await expect(link(page, 'See more About Daniel Osei')).toBeVisible();
  await expect(page.getByRole('article').last()).toContainText('Daniel Osei');
  await Promise.all(held.map(({ release }) => release()));
});

test('the posts of a profile are loaded page by page, up to the last one', async ({
  page,
  anotherPhone,
  server,
}) => {
  await signedIn(await anotherPhone(), 'daniel');
  // Enough posts to need more than one page.
  await writePsalms(page, server, 20);
  await signedIn(page, 'anna');
  await openRoute(page, 'FriendsProfileMain', { user_id: 2 });
  // The psalm written last is there before any scrolling, while the closing text appears only
  // after the older pages have loaded.
  await expect(article(page, 'Psalm 20')).toBeAttached();
  await scrollTo(page, page.getByText('No more post at the moment'), 1500);
  // Each page is asked for once and in order, and there is no fourth request after the end.
  expect(await server.values('api/getSingleUserPost', 'page')).toEqual(['1', '2', '3']);
});

test('a member sends and cancels a friend request, and blocks and unblocks a friend', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'FriendsProfileMain', { user_id: 3 });
  await button(page, 'Options').click();
  await button(page, 'Add Friend').click();
  await expect(button(page, 'Add Friend')).toHaveCount(0);
  await button(page, 'Options').click();
  // Waits until the menu is open. Before that, 'Add Friend' would be missing anyway.
  await expect(button(page, 'Block')).toBeVisible();
  await expect(button(page, 'Add Friend')).toHaveCount(0);
  await button(page, 'Cancel request').click();
  await expect(page.getByText('The request has been removed.')).toBeVisible();
  await button(page, 'Options').click();
  await expect(button(page, 'Add Friend')).toBeVisible();
  await button(page, 'Close').click();

  await openRoute(page, 'FriendsProfileMain', { user_id: 2 });
  await button(page, 'Options').click();
  await button(page, 'Unfriend').click();
  // Refuses the unfriending, so Daniel is still a friend when he is blocked afterwards.
  await server.rule({ path: ACTIONS, reply: { status: 400, message: 'Not now, please.' } });
  await button(page, 'Confirm').click();
  await expect(page.getByText('Not now, please.')).toBeVisible();
  await expect(button(page, 'Unfriend')).toBeVisible();

  await button(page, 'Block').click();
  await expect(page.getByText('Are you sure you want to Block Daniel Osei?')).toBeVisible();
  // The title and the question also contain the word, so the press needs the exact text inside
  // this dialog.
  await page
    .getByRole('dialog', { name: 'Block Daniel Osei' })
    .getByText('Block', { exact: true })
    .click();
  await expectRoute(page, 'ProfileMain');
  await expect(page.getByText('60 Friends')).toBeVisible();
  await expect(button(page, 'Daniel Osei')).toHaveCount(0);

  // Returns to the profile that was blocked, which now shows a notice in place of its posts.
  await button(page, 'Back').click();
  await expect(page.getByText('You have blocked Daniel Osei', { exact: true })).toBeVisible();
  await expect(page.getByRole('article')).toHaveCount(0);
  await button(page, 'Unblock').click();
  await expect(link(page, 'See more About Daniel Osei')).toBeVisible();
  await expect(page.getByRole('article').first()).toContainText('Daniel Osei');
  // The '3' is the refused unfriending, '4' the block and '5' the unblocking. The friend request
  // before them adds just one entry, the '2'.
  expect(await server.values(ACTIONS, 'status')).toEqual(['2', '3', '4', '5']);
});

test('a member copies the link to a profile, and the link opens the profile', async ({ page }) => {
  const copied = await openClipboard(page);
  await signedIn(page, 'anna');
  await openRoute(page, 'FriendsProfileMain', { user_id: 4 });
  await button(page, 'Options').click();
  await button(page, 'Copy profile URL').click();
  await expect(page.getByText('Link to profile copied')).toBeVisible();
  // Loads the app anew at the copied address, so the link has to work without the page that made
  // it.
  await page.goto(await copied());
  await expect(link(page, 'See more About Samuel Lindqvist')).toBeVisible();
});

test('a profile only shows what the viewer may see', async ({ page }) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'FriendsProfileMain', { user_id: 73 });
  await expect(page.getByText('Profile Locked')).toBeVisible();
  // No person is named, so this rules out the link for any member.
  await expect(link(page, 'See more About')).toHaveCount(0);
  await button(page, 'Learn More').click();
  await expectRoute(page, 'ProfileLocking');
  // Members who have blocked the viewer can't be found.
  await openRoute(page, 'FriendsProfileMain', { user_id: 76 });
  await expect(page.getByText('This profile is not available.')).toBeVisible();
});
