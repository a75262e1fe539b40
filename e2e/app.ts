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
import type { PushData } from '../src/platform/pushTaps';

export { expect };

type Role = Parameters<Page['getByRole']>[0];

const named = (role: Role) => (place: Page | Locator, name: string | RegExp) =>
  place.getByRole(role, { name, exact: true });

// What a person sees, by its whole name or a pattern of it.
export const button = named('button');
export const field = named('textbox');
export const heading = named('heading');
export const tab = named('tab');
export const radio = named('radio');
export const text = (place: Page | Locator, words: string) =>
  place.getByText(words, { exact: true });
/** A post, a card or a message, by words in it. */
export const article = (place: Page | Locator, words: string) =>
  place.getByRole('article').filter({ hasText: words });
export const dialog = (page: Page) => page.getByRole('dialog');
export const toast = (page: Page) => page.getByRole('status');

/** Writes into fields, by their names. */
export async function fill(page: Page, texts: Record<string, string>) {
  for (const [name, words] of Object.entries(texts)) await field(page, name).fill(words);
}

/** The file of one of the sample community's pictures. */
export const scene = (name: SceneName) => `server/${sceneImage(name)}`;

/** Presses what asks for files, and chooses these. */
export async function chooseFiles(opener: Locator, files: Parameters<FileChooser['setFiles']>[0]) {
  const chooser = opener.page().waitForEvent('filechooser');
  await opener.click();
  await (await chooser).setFiles(files);
}

/** Chooses a day or a time in the field with this title. */
export async function pick(page: Page, title: string, parts: Record<string, string>) {
  await button(page, new RegExp(`^${title}: `)).click();
  for (const [part, value] of Object.entries(parts)) {
    const wheel = page.getByRole('listbox', { name: part });
    await wheel.getByRole('option', { name: value, exact: true }).click();
  }
  await button(page, 'Confirm').click();
}

/**
 * What the browser reports when a test holds an answer back, takes the network away or cuts a socket, and
 * when a login ends while its socket is still polling.
 */
const PROVOKED = [
  /net::ERR_(INCOMPLETE_CHUNKED_ENCODING|INTERNET_DISCONNECTED|CONNECTION_REFUSED)/,
  /WebSocket is already in CLOSING/,
  /status of 400 .*\/socket\.io\//,
  // A while after the start, the chats' database fetches its program.
  /(Failed to fetch|falling back to ArrayBuffer|NetworkError).*\/worker-\w+\.js/,
];

/** For journeys in which somebody speaks: the browser has a microphone, which hears a made-up tone. */
export const speaking = {
  launchOptions: async (
    { launchOptions }: PlaywrightWorkerOptions,
    provide: (options: LaunchOptions) => Promise<void>,
  ) => {
    const args = ['--use-fake-ui-for-media-stream', '--use-fake-device-for-media-stream'];
    await provide({ ...launchOptions, args: [...(launchOptions.args ?? []), ...args] });
  },
};

/** The newest posts of the sample community, Daniel's and Grace's, by words in them. */
export const FIRE = 'Youth group tonight at seven!';
export const HIP = 'Mum goes into hospital tomorrow';

interface Traffic {
  begun: number;
  ended: number;
}
/** How many requests each phone has sent. */
const traffic = new WeakMap<BrowserContext, Traffic>();

function watch(context: BrowserContext, errors: string[]) {
  const requests = { begun: 0, ended: 0 };
  traffic.set(context, requests);
  const count = (event: keyof Traffic) => (request: Request) => {
    // Sounds and videos come for as long as they play.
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
  /** Opens a browser of its own, for another member or another device. */
  anotherPhone: () => Promise<Page>;
  /** What the pages report as errors; a test that ends with any fails. */
  errors: string[];
}

interface WorkerFixtures {
  /** The server's settings, on top of the environment's. */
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
      // An answer may still be on its way as a test ends.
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

/** As soon as the app is open. */
interface Console {
  vellora?: {
    open: (name: string, params?: object) => void;
    push: (data: object) => void;
    route: () => string | undefined;
  };
}

const appIsOpen = (page: Page) => page.waitForFunction(() => 'vellora' in globalThis);

/** The sample members as whom journeys are made, as a chat is opened with them. */
export const samples = {
  anna: { user_id: 1, full_name: 'Anna Berg', profile_image: '' },
  daniel: { user_id: 2, full_name: 'Daniel Osei', profile_image: '' },
  ruth: { user_id: 3, full_name: 'Ruth Keller', profile_image: '' },
};
type Sample = keyof typeof samples;

/** Opens the app with a sample member signed in already. */
export async function signedIn(page: Page, name: Sample) {
  await openSignedIn(page, name);
  await appIsOpen(page);
}

/** Signs in by the form, as it stands once the announcement is closed. */
export async function signIn(page: Page, name: string, password = 'blessed1') {
  await fill(page, { 'Email Address': `${name}@vellora.test` });
  await button(page, 'Continue').click();
  await fill(page, { Password: password });
  await button(page, 'Sign In').click();
}

/** Sends a form for whoever has signed in last, as another device of theirs would. */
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

/** Writes the posts "Psalm 1", "Psalm 2" and so on for whoever has signed in last. */
export async function writePsalms(page: Page, server: LocalServer, count: number) {
  for (let number = 1; number <= count; number++) {
    const form = { description: `Psalm ${number}`, share_with: 3 };
    await sendElsewhere(page, server, 'api/submitUserPost', form);
  }
}

/** The route in which a name ends: that of a tab means the screen in it. */
const endOf = (name: RouteName) =>
  name === 'BottomTabNavigation' ? 'Dashboard' : name in tabs ? tabs[name as TabName] : name;

/** Opens a route by its name, as a push message or another screen would. */
export async function openRoute(page: Page, name: RouteName, params?: object) {
  await appIsOpen(page);
  const opened = await page.evaluate(
    ([route, given]) => {
      const { vellora } = globalThis as unknown as Console;
      vellora!.open(route, given);
      return vellora!.route();
    },
    [name, params] as const,
  );
  // Right after the start it may still be on its way.
  if (opened !== endOf(name)) await expectRoute(page, endOf(name));
}

/** Waits until the route of this name is the open one. */
export async function expectRoute(page: Page, name: RouteName) {
  const open = () => page.evaluate(() => (globalThis as unknown as Console).vellora?.route());
  await expect.poll(open, { message: 'the open route' }).toBe(name);
}

/** Opens the conversation with a sample member. */
export const openChat = (page: Page, name: Sample) =>
  openRoute(page, 'MessageScreen', { openNewChat: samples[name] });

/** Taps a push message with this data. */
export async function tapPush(page: Page, data: PushData) {
  await appIsOpen(page);
  await page.evaluate((given) => (globalThis as unknown as Console).vellora!.push(given), data);
}

/** Keeps something pressed until a sign shows that this was understood. */
export async function pressLong(page: Page, target: Locator, sign: Locator) {
  await expect(async () => {
    await target.hover();
    await page.mouse.down();
    // What is drawn anew beneath the finger may end the press.
    await expect(sign)
      .toBeVisible({ timeout: 2000 })
      .finally(() => page.mouse.up());
  }).toPass();
}

/** Turns the wheel, by so much at a time, until something of a long list is drawn, and shows it. */
export async function scrollTo(page: Page, target: Locator, step = 500) {
  await page.mouse.move(195, 500);
  await expect(async () => {
    await page.mouse.wheel(0, step);
    await expect(target).toBeAttached({ timeout: 200 });
  }).toPass({ intervals: [0] });
  await target.scrollIntoViewIfNeeded();
}

interface Rest {
  /** One of these has to be in sight. */
  parts: string;
  /** For so many frames nothing changes. They come late where the page is slow. */
  frames: number;
}

/** Resolves once the page is at rest and nothing in it is waited for. */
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

/** Lists draw their rows one after the other. */
const STILL = { parts: 'button, a, input', frames: 10 };

/** Waits until nothing in the page loads or moves any more. */
export async function atRest(page: Page, rest: Rest = STILL) {
  const requests = traffic.get(page.context())!;
  let before: number;
  do {
    before = requests.ended;
    await page.waitForFunction(comeToRest, rest, { timeout: 20_000 });
    // The page may not have drawn yet what has just come.
  } while (requests.ended > before || requests.begun > requests.ended);
}
