import {
  type BrowserContext,
  expect,
  type FileChooser,
  type LaunchOptions,
  type Locator,
  type Page,
  type PlaywrightWorkerOptions,
  type Request,
  test as base,
} from '@playwright/test';

import { openSignedIn } from '../scripts/signedIn.mts';
import { LocalServer } from '../server/client.ts';
import { sceneImage, type SceneName } from '../server/media/index.ts';
import type { RouteName } from '../src/navigation/routes';
import { type TabName, tabs } from '../src/navigation/tabs';
import type { PushData } from '../src/platform/system/pushTaps';

export { expect };

type Role = Parameters<Page['getByRole']>[0];

const named = (role: Role) => (place: Page | Locator, name: string | RegExp) =>
  place.getByRole(role, { name, exact: true });

// These find elements as a person sees them, by their whole name or a pattern.
export const button = named('button');
export const field = named('textbox');
export const heading = named('heading');
export const tab = named('tab');
export const radio = named('radio');
export const icon = named('img');
/** Only where it is visible, because the screens below the open one stay in the page. */
export const text = (place: Page | Locator, words: string) =>
  place.getByText(words, { exact: true }).filter({ visible: true });
/** A post, a comment or a message that contains these words. */
export const article = (place: Page | Locator, words: string) =>
  place.getByRole('article').filter({ hasText: words });
export const dialog = (page: Page) => page.getByRole('dialog');
export const toast = (page: Page) => page.getByRole('status');

/** Fills in fields. `texts` contains the text for the name of each field. */
export async function fill(page: Page, texts: Record<string, string>) {
  for (const [name, words] of Object.entries(texts)) await field(page, name).fill(words);
}

/** The path of a sample picture, for example to upload it. */
export const scene = (name: SceneName) => `server/${sceneImage(name)}`;

/** Presses a button that asks for files, and chooses these. */
export async function chooseFiles(opener: Locator, files: Parameters<FileChooser['setFiles']>[0]) {
  const chooser = opener.page().waitForEvent('filechooser');
  await opener.click();
  await (await chooser).setFiles(files);
}

/** Chooses a date or a time in the field with this title, for example `{ Year: '2019' }`. */
export async function pick(page: Page, title: string, parts: Record<string, string>) {
  await button(page, new RegExp(`^${title}: `)).click();
  for (const [part, value] of Object.entries(parts)) {
    // Before a click, the browser may scroll, which turns the wheel to another option.
    await page.getByRole('listbox', { name: part }).pressSequentially(value);
  }
  await button(page, 'Confirm').click();
}

/**
 * Errors in the browser's console that are expected: journeys cause them when they delay answers or break
 * connections, and a login can end while its socket still sends a request.
 */
const PROVOKED = [
  /net::ERR_(INCOMPLETE_CHUNKED_ENCODING|INTERNET_DISCONNECTED|CONNECTION_REFUSED)/,
  /WebSocket is already in CLOSING/,
  /status of 400 .*\/socket\.io\//,
  // The chat database loads its program a moment after the start.
  /(Failed to fetch|falling back to ArrayBuffer|NetworkError).*\/worker-\w+\.js/,
];

/** Gives the browser a simulated microphone, which hears a tone. Use it with `test.use(speaking)`. */
export const speaking = {
  launchOptions: async (
    { launchOptions }: PlaywrightWorkerOptions,
    provide: (options: LaunchOptions) => Promise<void>,
  ) => {
    const args = ['--use-fake-ui-for-media-stream', '--use-fake-device-for-media-stream'];
    await provide({ ...launchOptions, args: [...(launchOptions.args ?? []), ...args] });
  },
};

/** Words in the two newest posts of the feed. Daniel wrote the first one, and Grace the second one. */
export const FIRE = 'Youth group tonight at seven!';
export const HIP = 'Mum goes into hospital tomorrow';

interface Traffic {
  begun: number;
  ended: number;
}
/** How many requests each browser has sent, and how many of them have ended. */
const traffic = new WeakMap<BrowserContext, Traffic>();

function watch(context: BrowserContext, errors: string[]) {
  const requests = { begun: 0, ended: 0 };
  traffic.set(context, requests);
  const count = (event: keyof Traffic) => (request: Request) => {
    // A sound or a video can load for as long as it plays.
    if (request.resourceType() !== 'media') requests[event] += 1;
  };
  context.on('request', count('begun'));
  context.on('requestfinished', count('ended'));
  context.on('requestfailed', count('ended'));
  context.on('console', (message) => {
    const text = `${message.text()} (${message.location().url})`;
    if (message.type() === 'error' && !PROVOKED.some((one) => one.test(text))) errors.push(text);
  });
  context.on('weberror', (error) => errors.push(String(error.error().stack)));
}

interface Fixtures {
  server: LocalServer;
  /** Opens a separate browser, for another member or another device. */
  anotherPhone: () => Promise<Page>;
  /** The errors that the pages have reported. If there are any at the end, the test fails. */
  errors: string[];
}

interface WorkerFixtures {
  /** Settings of the local server, in addition to the environment. */
  settings: Record<string, string>;
  workersServer: LocalServer;
}

export const test = base.extend<Fixtures, WorkerFixtures>({
  settings: [{}, { option: true, scope: 'worker' }],

  workersServer: [
    async ({ settings }, provide) => {
      const server = await new LocalServer().start(settings);
      await provide(server);
      await server.stop();
    },
    { scope: 'worker' },
  ],

  server: async ({ workersServer }, provide) => {
    await workersServer.reset();
    await provide(workersServer);
  },

  baseURL: ({ server }, provide) => provide(server.address),

  errors: [
    async ({ context }, provide) => {
      const errors: string[] = [];
      watch(context, errors);
      await provide(errors);
      // Some answers may still arrive when the test ends.
      const routes = context.pages().map((page) => page.unrouteAll({ behavior: 'ignoreErrors' }));
      await Promise.all(routes);
      expect(errors, 'errors in the page').toEqual([]);
    },
    { auto: true },
  ],

  anotherPhone: async ({ browser, errors }, provide) => {
    const contexts: BrowserContext[] = [];
    await provide(async () => {
      const context = await browser.newContext();
      contexts.push(context);
      watch(context, errors);
      return context.newPage();
    });
    await Promise.all(contexts.map((context) => context.close()));
  },
});

/** What the app offers in the browser's console as soon as it is open. */
export interface AppConsole {
  vellora?: {
    open: (name: string, params?: object) => void;
    push: (data: object) => void;
    route: () => string | undefined;
  };
}

const appIsOpen = (page: Page) => page.waitForFunction(() => 'vellora' in globalThis);

/** The sample members who can sign in, in the form in which a chat with them is opened. */
export const samples = {
  anna: { user_id: 1, full_name: 'Anna Berg', profile_image: '' },
  daniel: { user_id: 2, full_name: 'Daniel Osei', profile_image: '' },
  ruth: { user_id: 3, full_name: 'Ruth Keller', profile_image: '' },
};
type Sample = keyof typeof samples;

/** Opens the app as a sample member who is already signed in. */
export async function signedIn(page: Page, name: Sample) {
  await openSignedIn(page, name);
  await appIsOpen(page);
}

/**
 * Waits until the home has loaded the data of the other tabs, which it does a moment after its start. Use it
 * before going offline: otherwise the home reports the lost connection too, and its toast replaces others.
 */
export async function tabsAreLoaded(page: Page, server: LocalServer) {
  await server.requests('api/EventNotification', 1);
  await atRest(page);
}

/** Opens the app for the first time, and goes on to the login form. */
export async function openLogin(page: Page) {
  await page.goto('/');
  await button(page, 'Skip').click();
  await closeAnnouncement(page);
}

/** The announcement covers the login form each time it opens. */
const closeAnnouncement = (page: Page) => button(page, 'Close').click();

/** Signs in with the login form. */
export async function signIn(page: Page, name: string, password = 'blessed1') {
  await fill(page, { 'Email Address': `${name}@vellora.test` });
  await button(page, 'Continue').click();
  await fill(page, { Password: password });
  await button(page, 'Sign In').click();
}

/** Signs in with the login form after another login has ended. */
export async function signInAgain(page: Page, name: string, password?: string) {
  await closeAnnouncement(page);
  await signIn(page, name, password);
}

export async function logOut(page: Page) {
  await openRoute(page, 'TabMore');
  await button(page, 'Logout').click();
  await button(page, 'Confirm').click();
}

/** Disconnects a browser from the network, and ends its connection to the chat server. */
export async function goOffline(page: Page, server: LocalServer) {
  await page.context().setOffline(true);
  await server.cutSockets();
}
export const goOnline = (page: Page) => page.context().setOffline(false);

/** Sends a form in the name of the member who has signed in last, as another device would. */
export async function sendElsewhere(
  page: Page,
  server: LocalServer,
  path: string,
  form: Record<string, string | number>,
) {
  const loaded = () => server.requests('api/dashboard');
  await expect.poll(loaded).not.toHaveLength(0);
  const { token, accesstoken } = (await loaded()).at(-1)!.headers!;
  await page.request.post(`/${path}`, { headers: { token, accesstoken }, form });
}

/** Writes the posts "Psalm 1", "Psalm 2" and so on, in the name of the member who has signed in last. */
export async function writePsalms(page: Page, server: LocalServer, count: number) {
  for (let number = 1; number <= count; number++) {
    const form = { description: `Psalm ${number}`, share_with: 3 };
    await sendElsewhere(page, server, 'api/submitUserPost', form);
  }
}

/** The route that is open after a route was opened by this name. For a tab, it is the screen inside. */
const endOf = (name: RouteName) =>
  name === 'BottomTabNavigation' ? 'Dashboard' : name in tabs ? tabs[name as TabName] : name;

/** Opens a route by its name, and waits until it is open. */
export async function openRoute(page: Page, name: RouteName, params?: object) {
  await appIsOpen(page);
  const opened = await page.evaluate(
    ([route, given]) => {
      const { vellora } = globalThis as unknown as AppConsole;
      vellora!.open(route, given);
      return vellora!.route();
    },
    [name, params] as const,
  );
  // Right after the start, opening a route may take a moment.
  if (opened !== endOf(name)) await expectRoute(page, endOf(name));
}

/** Waits until the route with this name is open. */
export async function expectRoute(page: Page, name: RouteName) {
  const open = () => page.evaluate(() => (globalThis as unknown as AppConsole).vellora?.route());
  await expect.poll(open, { message: 'the open route' }).toBe(name);
}

/** Opens the conversation with a sample member. */
export const openChat = (page: Page, name: Sample) =>
  openRoute(page, 'MessageScreen', { openNewChat: samples[name] });

/** Writes a message in the open conversation. */
export async function writeMessage(page: Page, words: string) {
  await field(page, 'Message').fill(words);
  await button(page, 'Send').click();
  await expect(article(page, words).last()).toBeVisible();
}

/** Writes a comment on the post whose comments are open. */
export async function writeComment(page: Page, words: string) {
  await field(page, 'Write a Comment').fill(words);
  await button(page, 'Send').click();
}

export async function blockFriend(page: Page, name: string) {
  await openRoute(page, 'MyFriendsList');
  await button(page, `Options for ${name}`).click();
  await page.getByRole('button', { name: `Block ${name}` }).click();
  await button(page, 'Confirm').click();
  await expect(text(page, `${name} Blocked Successfully.`)).toBeVisible();
}

/** Opens the page that shows all widgets. */
export async function openKit(page: Page) {
  // The page contains a picture that is missing on purpose.
  await page.route('**/missing.png', (route) => route.fulfill());
  await openRoute(page, 'KitPage');
}

/** Lets a page use the clipboard, and returns a function that reads it. */
export async function openClipboard(page: Page) {
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  return () => page.evaluate(() => navigator.clipboard.readText());
}

/** Simulates a tap on a push message with this data. */
export async function tapPush(page: Page, data: PushData) {
  await appIsOpen(page);
  await page.evaluate((given) => (globalThis as unknown as AppConsole).vellora!.push(given), data);
}

/** Presses an element until `sign` appears, as the result of the long press. */
export async function pressLong(page: Page, target: Locator, sign: Locator) {
  await expect(async () => {
    await target.hover();
    await page.mouse.down();
    // If the element is rendered again during the press, the press may end. Then it is repeated.
    await expect(sign)
      .toBeVisible({ timeout: 2000 })
      .finally(() => page.mouse.up());
  }).toPass();
}

/**
 * Scrolls a long list until the target is rendered, and shows it. With a negative `step`, it scrolls up.
 */
export async function scrollTo(page: Page, target: Locator, step = 500) {
  await page.mouse.move(195, 500);
  await expect(async () => {
    await page.mouse.wheel(0, step);
    await expect(target).toBeAttached({ timeout: 200 });
    // When the scrolling ends, a list can remove the last of its rows again.
    await target.scrollIntoViewIfNeeded();
  }).toPass({ intervals: [0] });
}

/** Pulls the open list down with a finger, to load it again. */
export async function pullDown(page: Page) {
  const phone = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...places: number[]) =>
    phone.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: places.map((y) => ({ x: 195, y })),
    });
  await touch('touchStart', 300);
  for (let y = 320; y <= 500; y += 20) await touch('touchMove', y);
  await touch('touchEnd');
  await phone.detach();
}

interface Rest {
  /** A selector. At least one of these elements must be visible. */
  parts: string;
  /** For how many frames the page must not change. On a slow page, frames take longer. */
  frames: number;
}

/** Runs in the page. Resolves when the page no longer changes and shows no loading indicator. */
function comeToRest({ parts, frames }: Rest) {
  const isInSight = (element: Element) => {
    const { top, bottom } = element.getBoundingClientRect();
    const isShown = element.checkVisibility({ visibilityProperty: true }) && bottom > 0;
    return isShown && top < innerHeight && !element.closest('[inert]');
  };
  const find = (selector: string) => [...document.querySelectorAll(selector)].filter(isInSight);
  const isThere = () => find(parts).some((part) => part.textContent?.trim() || part.ariaLabel);
  const isWaiting = () => find('[role=progressbar]:not([aria-valuenow])').length > 0;

  return new Promise<true>((rest) => {
    let still = 0;
    const begin = () => void (still = 0);
    const changes = new MutationObserver(begin);
    const all = { subtree: true, childList: true, attributes: true, characterData: true };
    changes.observe(document, all);
    document.addEventListener('scroll', begin, true);
    const look = () => {
      if (!isThere() || isWaiting()) begin();
      if (still++ < frames) return requestAnimationFrame(look);
      changes.disconnect();
      document.removeEventListener('scroll', begin, true);
      rest(true);
    };
    look();
  });
}

/** Several frames, because lists render their rows one after the other. */
const STILL = { parts: 'button, a, input', frames: 10 };

/** Waits until all requests have ended and the page no longer changes. */
export async function atRest(page: Page, rest: Rest = STILL) {
  const requests = traffic.get(page.context())!;
  let before: number;
  do {
    before = requests.ended;
    await page.waitForFunction(comeToRest, rest, { timeout: 20_000 });
    // If an answer has arrived in the meantime, the page may not have rendered it yet.
  } while (requests.ended > before || requests.begun > requests.ended);
}
