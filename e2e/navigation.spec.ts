/*
 * Checks how screens are opened, left and returned to: by route name, by a tap on a push message,
 * by tabs, by the Back button and by the keyboard. Long sequences are given as steps to `walk`,
 * which drives the app from inside the page and returns the steps that went wrong, so an empty
 * list means success. Shorter tests use the page itself and look at what must survive a change of
 * screens, such as a text being written, the keyboard focus or the number of steps back. Several
 * of them count steps back to find out whether a screen was opened twice.
 */
import type { Page } from '@playwright/test';

import { type RouteName, routesOf } from '../src/navigation/routes';
import type { PushData } from '../src/platform/system/pushTaps';
import {
  type AppConsole,
  article,
  atRest,
  button,
  expect,
  expectRoute,
  field,
  openLogin,
  openRoute,
  signedIn,
  tapPush,
  test,
  toast,
} from './app';

/** Opens a route, taps a push message or goes back. Then the route `to` must be open. */
type Step = ({ open: string; params?: object } | { push: object } | { back: true }) & {
  to: string;
};

/** Takes the steps in order, and returns those that opened a wrong route. */
const walk = (page: Page, steps: Step[]) =>
  page.evaluate(async (all) => {
    // Everything in this function runs in the browser, so it can use only its argument and what
    // the page itself offers. The steps are copied into the page, which is why they are plain
    // data.
    const vellora = (globalThis as unknown as AppConsole).vellora!;
    const astray: object[] = [];
    for (const step of all) {
      if ('open' in step) vellora.open(step.open, step.params);
      else if ('push' in step) vellora.push(step.push);
      else history.back();
      // Each step has up to 20 seconds and is checked every 10 milliseconds. If the wanted route
      // is already open, the loop ends at once.
      const patience = Date.now() + 20_000;
      while (vellora.route() !== step.to && Date.now() < patience) {
        await new Promise((resolve) => setTimeout(resolve, 10));
      }
      // A wrong step doesn't stop the walk. It is noted together with the route it led to, and the
      // next step starts from there, so one mistake can bring others after it. The first entry is
      // the one to look at.
      if (vellora.route() !== step.to) astray.push({ ...step, led: vellora.route() });
    }
    return astray;
  }, steps);

/** The route that a push message of each type opens. */
const targets: [type: number, route: RouteName][] = [
  [1, 'MessageScreen'],
  [2, 'Friends'],
  [3, 'Friends'],
  [4, 'PostDetail'],
  [5, 'PostDetail'],
  [6, 'Event'],
  [7, 'BookEvent'],
  [8, 'Notification'],
  [9, 'PostDetail'],
  [10, 'InviteAllList'],
  [11, 'EventDetailsScreen'],
  [12, 'QuizResult'],
  [13, 'YourOrders'],
  [14, 'MatrimonyRequests'],
  [15, 'MatrimonyProfilelDetail'],
  [16, 'MatrimonyMain'],
  [17, 'NgoMain'],
];

test('a tap on a push message opens its screen once, whatever is open', async ({
  page,
  server,
}) => {
  // Back would first close a dialog. The events offer the trending one, and matrimony a profile to those without.
  const none = { status: 200, data: '' };
  await server.rule({ path: 'api/trendevent', times: 9, reply: none });
  await signedIn(page, 'daniel');
  // Gives five steps for each of the 17 types, 85 in all. Three different screens are opened
  // before each message. A single step back must then lead to SavedPost: if the target had been
  // opened twice, the target would still be there. The message carries a post and a chat, so the
  // same shape serves all types.
  const steps = targets.flatMap(([type, target]): Step[] => [
    { open: 'Dashboard', to: 'Dashboard' },
    { open: 'ChatMain', to: 'ChatMain' },
    { open: 'SavedPost', to: 'SavedPost' },
    { push: { type: String(type), postId: '3', chat_unique_code: '3' }, to: target },
    { back: true, to: 'SavedPost' },
  ]);
  expect(await walk(page, steps)).toEqual([]);
});

test('after a push message has opened another tab, Back returns to the same screen of the first tab', async ({
  page,
}) => {
  await signedIn(page, 'anna');
  // The message switches to the Friends tab. The first step back has to return to the saved posts,
  // not to the start of the tab they belong to, and the second goes on from there as if nothing
  // had come between.
  const steps: Step[] = [
    { open: 'TabMore', to: 'More' },
    { open: 'SavedPost', to: 'SavedPost' },
    { push: { type: '2' }, to: 'Friends' },
    { back: true, to: 'SavedPost' },
    { back: true, to: 'More' },
  ];
  expect(await walk(page, steps)).toEqual([]);
});

/** Push messages that come while a member edits the event 2, and the way back to the form. */
const interruptions: [about: string, push: PushData, route: RouteName, back: string | RegExp][] = [
  ['the event itself', { type: '11', postId: '2' }, 'EventDetailsScreen', 'Edit this event'],
  ['another area', { type: '16' }, 'MatrimonyMain', 'Cancel'],
  ['a post', { type: '4', postId: '3' }, 'PostDetail', 'Back'],
];
// Makes one test of each entry. The button that leads back to the form differs: the event's own
// screen offers the editing again, the matrimony area shows Anna its prompt with Cancel, and a
// post has an ordinary Back button.
for (const [about, push, route, back] of interruptions) {
  test(`a text that a member is writing is kept when a push message about ${about} opens a screen`, async ({
    page,
  }) => {
    await signedIn(page, 'anna');
    await openRoute(page, 'EventDetailsScreen', { eventid: 2, yourevent: true });
    await button(page, 'Edit this event').click();
    await field(page, 'Description').fill('Bring a spoon.');
    await tapPush(page, push);
    await expectRoute(page, route);
    await button(page, back).click();
    await expect(field(page, 'Description')).toHaveValue('Bring a spoon.');
    // Leaves the form and then the event. Arriving at the Dashboard after just these two steps
    // shows that the message has left no extra screen behind.
    await page.goBack();
    await expectRoute(page, 'EventDetailsScreen');
    await page.goBack();
    await expectRoute(page, 'Dashboard');
  });
}

test('an unfinished post is kept when push messages open other tabs', async ({ page }) => {
  await signedIn(page, 'anna');
  await button(page, 'New post').click();
  const words = field(page, 'Your post');
  await words.fill('He is risen!');
  for (const [type, tab] of [
    ['2', 'Friends'],
    ['8', 'Notification'],
  ]) {
    await tapPush(page, { type });
    // Only the start of the tab's name is compared, since a number can follow it. The tab must
    // also be the selected one, which proves that the message has really switched to it.
    const inBar = page.getByRole('tab', { name: new RegExp(`^${tab}`), selected: true });
    await expect(inBar.last()).toBeVisible();
  }
  await page.getByRole('tab', { name: 'Vellora' }).click();
  await button(page, 'New post').click();
  // The form was opened with the button once more, so the words come from what was kept and not
  // from a screen that had stayed open.
  await expect(words).toHaveValue('He is risen!');
  await button(page, 'Publish').click();
  await expect(article(page, 'He is risen!')).toBeVisible();
  // After publishing, the form has to be gone along with its text.
  await expect(words).toHaveCount(0);
});

test('what a member has changed in a post is kept while they edit another post', async ({
  page,
}) => {
  await signedIn(page, 'anna');
  const words = field(page, 'Your post');
  await openRoute(page, 'EditPost', { post_id: 1 });
  await words.fill('He is risen!');
  await tapPush(page, { type: '3' });
  await expectRoute(page, 'Friends');
  await openRoute(page, 'EditPost', { post_id: 9 });
  // Waits until the other post's text has been loaded. An empty field would satisfy the next line
  // as well and prove nothing.
  await expect(words).toHaveValue(/./);
  await expect(words).not.toHaveValue('He is risen!');
  // The way back goes from the second post to Friends, and from there to the first post, whose
  // changed text has to be there still.
  await page.goBack();
  await expectRoute(page, 'Friends');
  await page.goBack();
  await expect(words).toHaveValue('He is risen!');
});

test('a push message about the post that is open loads it again', async ({ page, server }) => {
  await signedIn(page, 'anna');
  const push = { type: '4', postId: '3' };
  // The first tap opens the post and the second finds it open. Each must cause one more request,
  // so the count goes from 1 to 2, yet a single step back leads to the Dashboard because no second
  // screen was added.
  for (const times of [1, 2]) {
    await tapPush(page, push);
    await expectRoute(page, 'PostDetail');
    await expect.poll(() => server.requests('api/getSinglepost')).toHaveLength(times);
  }
  await page.goBack();
  await expectRoute(page, 'Dashboard');
});

test('a dialog disappears with its screen when a push message opens another screen', async ({
  page,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'More');
  await page.getByRole('button', { name: 'Logout' }).click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await tapPush(page, { type: '17' });
  await expectRoute(page, 'NgoMain');
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a push message that is tapped before the login opens no screen after the login', async ({
  page,
}) => {
  await openLogin(page);
  await tapPush(page, { type: '13' });
  await page.getByLabel('Email Address').fill('anna@vellora.test');
  await button(page, 'Continue').click();
  await page.getByLabel('Password', { exact: true }).fill('blessed1');
  await expectRoute(page, 'Login');
  await button(page, 'Sign In').click();
  await expectRoute(page, 'Dashboard');
  // The route is checked a second time after `atRest`, because a screen that opens a little late
  // would escape the first check.
  await atRest(page);
  await expectRoute(page, 'Dashboard');
});

test('the keyboard focus can’t reach the pages of tabs that aren’t selected', async ({ page }) => {
  await signedIn(page, 'anna');
  const ofTheFeed = page.getByLabel('New post', { exact: true });
  // Shows first that the button can take the focus while its tab is selected. Without this, the
  // refusal at the end could have any other cause.
  await ofTheFeed.focus();
  await expect(ofTheFeed).toBeFocused();
  await page.getByRole('tab', { name: 'Notification' }).click();
  await expect(page.getByRole('heading', { name: 'Notifications' })).toBeVisible();
  await ofTheFeed.focus();
  await expect(ofTheFeed).not.toBeFocused();
});

test('the Tab key moves from the header to the tab bar and to the feed, and Back restores the focus', async ({
  page,
}) => {
  await signedIn(page, 'anna');
  await expect(page.getByRole('article').first()).toBeVisible();
  const bar = page.getByRole('tablist');
  // The upper edge of the tab bar, which is the limit for what gets the focus further down.
  const { y: top } = (await bar.boundingBox())!;
  const focused = page.locator(':focus');
  // Starts at the last button of the header, so that the next Tab has to reach the first tab.
  await page.getByRole('banner').getByRole('button').last().focus();
  for (const name of ['Vellora', 'Friends', 'Event', 'Notification', 'Explore']) {
    await page.keyboard.press('Tab');
    await expect(page.getByRole('tab', { name })).toBeFocused();
  }
  // Goes 30 stops into the feed. The focus must not return to the bar on the way, and what has it
  // must not be hidden behind the bar.
  for (let stops = 0; stops < 30; stops++) {
    await page.keyboard.press('Tab');
    await expect(bar.locator(focused)).toHaveCount(0);
    const box = (await focused.boundingBox())!;
    // With the bar at 700, a button from 640 with a height of 48 ends at 688 and passes, while one
    // from 670 ends at 718 and fails. Elements of 200 pixels or more are left out, as they needn't
    // fit above the bar.
    if (box.height < 200) expect(box.y + box.height).toBeLessThanOrEqual(top);
  }

  const likers = page
    .getByRole('article')
    .getByRole('button', { name: /Others$/ })
    .first();
  await likers.focus();
  await page.keyboard.press('Enter');
  await expectRoute(page, 'WhoLikeList');
  await page.goBack();
  await expect(likers).toBeFocused();

  // Puts the focus somewhere else in another tab before going back, so it has to be restored and
  // can't simply have stayed where it was.
  await page.getByRole('tab', { name: 'Notification' }).click();
  await button(page, /New comment/)
    .first()
    .focus();
  await page.goBack();
  await expect(likers).toBeFocused();
});

test('if a press removes its own button, the keyboard focus moves to what replaces it', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  const path = 'api/getLikeCommentSharecountlist';
  const reply = { status: 400, message: 'Not now.' };
  // Refuses the first request, so that the list opens with "Try again" instead of names.
  await server.rule({ path, reply });
  await openRoute(page, 'WhoLikeList', { post_id: 1, totalLike: 3, type: 1 });
  const again = button(page, 'Try again');
  await expect(again).toBeVisible();
  // Holds the second request, also a refusal, until `release`. This gives the test time to look at
  // the moment between the press and the answer.
  const answer = await server.hold(path, { reply });
  // Pressed with the keyboard, so the button has the focus when it disappears. With a mouse click,
  // the case under test might not arise.
  await again.press('Enter');
  await answer.arrived();
  await expect(again).toHaveCount(0);
  // The next Enter must not press anything else meanwhile.
  await expect(page.locator(':focus')).toHaveCount(0);
  await answer.release();
  await expect(again).toBeFocused();
  // The third request isn't refused. The list replaces the button, and the focus has to be on the
  // first name in it.
  await page.keyboard.press('Enter');
  await expect(button(page, /^[A-Z][a-z]+ [A-Z][a-z]+$/).first()).toBeFocused();

  await button(page, 'Search').press('Enter');
  await expect(field(page, 'Search People')).toBeFocused();
  // Opening and closing the search replace each other's button in the same way, so the focus has
  // to move to the field and back again.
  await button(page, 'Close search').press('Enter');
  await expect(button(page, 'Search')).toBeFocused();
});

test('the Friends tab shows the number of open friend requests', async ({ page, server }) => {
  const friends = page.getByRole('tab', { name: 'Friends' });
  await signedIn(page, 'anna');
  await expect(friends).toHaveText('3');
  const none = { status: 200, data: [], friend: 0, friend_request: 0 };
  await server.rule({ path: 'api/getFriendList', reply: none });
  await page.reload();
  // Waits for the request after the reload, the second in all. The tab has no number before an
  // answer either, so looking at it too early would prove nothing.
  await expect.poll(() => server.requests('api/getFriendList')).toHaveLength(2);
  await expect(friends).toHaveText('');
});

/** Parameters with which all routes can be opened. */
const subjects = {
  post_id: 1,
  page: 'Terms',
  email: 'anna@vellora.test',
  route_chat_unique_code: '1',
  ITEMDATA: 1,
  eventid: 1,
  quiz_id: 1,
  id: 1,
};

/** Returns the buttons and fields of the page's header that the toast covers. */
const coveredByToast = (page: Page) =>
  toast(page).evaluate((text) => {
    // The located element is only the text, so the box of its parent is measured, which is the
    // visible area of the toast.
    const box = text.parentElement!.getBoundingClientRect();
    const targets = [...document.querySelectorAll('header :is(button, input)')];
    return targets
      .filter((target) => {
        const { left, right, top, bottom } = target.getBoundingClientRect();
        // Allows one pixel of overlap at the sides. If the toast ends at 300, a button from 299.5
        // counts as beside it, while one from 290 is covered if their heights overlap as well.
        const isBeside = left > box.right - 1 || right < box.left + 1;
        // Elements hidden by `visibility` still have a place on the page, but can't be covered for
        // anyone, so they are left out.
        const isShown = target.checkVisibility({ visibilityProperty: true });
        // Touching edges don't count: a button that ends at 60 isn't covered by a toast that
        // begins at 60.
        return isShown && !isBeside && top < box.bottom && bottom > box.top;
      })
      .map((target) => target.getAttribute('aria-label'));
  });

test('a toast covers no button and no field of the header', async ({ page }) => {
  await signedIn(page, 'anna');
  // Set up after the login, which needs the server. From here on, requests to these paths fail as
  // if there were no connection, and that is what brings up the toast.
  await page.route(/\/(api|shop)\//, (route) => route.abort('connectionrefused'));
  // One header has a title and three icons, the other a search field.
  for (const name of ['StoreMain', 'SearchFriends'] as const) {
    await openRoute(page, name);
    // A toast that is already shown moves after the layout of the page.
    await expect.poll(() => coveredByToast(page), { message: name }).toEqual([]);
  }
});

test('every route opens by its name', async ({ page }) => {
  const names = [...Object.values(routesOf).flat(), 'BottomTabNavigation'];
  // A lower limit for the number of different names. If the list of routes were empty or cut
  // short, the walk below would succeed without having tested them.
  expect(new Set(names).size).toBeGreaterThanOrEqual(211);
  await signedIn(page, 'anna');
  const steps = names.map((name): Step => {
    // This name stands for the tabs as a whole, and opening it leads to the Dashboard. The other
    // names have to lead to themselves.
    const to = name === 'BottomTabNavigation' ? 'Dashboard' : name;
    // Every route receives all parameters, whether it uses them or not, so no table of needs has
    // to be kept for each route. A new route that requires another parameter needs an entry in
    // `subjects`.
    return { open: name, params: subjects, to };
  });
  expect(await walk(page, steps)).toEqual([]);
});

test('a double tap on a tab opens nothing on its screen', async ({ page }) => {
  await signedIn(page, 'anna');
  const explore = page.getByRole('tab', { name: 'Explore' });
  // Opens the screen once before, so that it is ready when the second tap comes.
  await explore.click();
  await button(page, 'Back').click();
  // The first tap opens the screen and the second falls on whatever now lies under the pointer.
  // The route must still be More after everything has settled.
  await explore.dblclick();
  await atRest(page);
  await expectRoute(page, 'More');
});
