/*
 * Tests how a link that opens the app reaches the screen that is shown. A local server plays the
 * service for short links and redirects the paths in `targets`, while `start` loads the module
 * afresh and feeds it links through mocked functions of `Linking`. The tests register mock screens
 * with `followLinks`, then check the queries these got, the paths the server was asked for and the
 * toasts.
 */
import { once } from 'node:events';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { runInThisContext } from 'node:vm';
import type { Linking } from 'react-native';

import { until } from './until';

const mockToast = jest.fn((_text: string) => true);
jest.mock('@/platform/screen/nativeToast', () => ({
  showNativeToast: (text: string) => mockToast(text),
}));

/** The pages to which short links lead. */
const targets: Record<string, string> = {
  '/s/post': '/activity-link?type=post&post_id=30',
  '/s/friend': '/activity-link?type=refer&referid=ANNA12',
  '/s/foreign': '/elsewhere?type=post&post_id=30',
};
const asked: string[] = [];
let server: Server;
let root: string;

beforeAll(async () => {
  server = createServer(({ url }, response) => {
    asked.push(url!);
    // `url` holds the path with its query, so the page behind a redirect isn't found in `targets`
    // and gets an empty answer with status 200.
    const target = targets[url!];
    response.writeHead(target ? 302 : 200, target ? { Location: target } : {}).end();
  }).listen(0, '127.0.0.1');
  // Port 0 lets the system choose a free port, which can be read once the server listens.
  await once(server, 'listening');
  root = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  process.env.EXPO_PUBLIC_SERVER_ROOT = `${root}/`;
  process.env.EXPO_PUBLIC_SHORT_LINK_DOMAIN = `${root}/s`;
});
afterAll(() => void server.close());

/** A new run of the app, opened by a link. `open` passes it another link while it runs. */
async function start(opening: string | null) {
  // Drops the state of the modules from the test before, such as a link that was followed already.
  // It has to come before `requireActual`, so that the mocked `Linking` is the one that the module
  // imports below.
  jest.resetModules();
  asked.length = 0;
  mockToast.mockClear();
  const { Linking: fresh } = jest.requireActual<{ Linking: typeof Linking }>('react-native');
  const listeners = new Set<(event: { url: string }) => void>();
  jest.spyOn(fresh, 'getInitialURL').mockResolvedValue(opening);
  jest.spyOn(fresh, 'addEventListener').mockImplementation((_type, listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) } as never;
  });
  const { followLinks } = await import('../device/openingLinks');
  // The modules of the phone bring their own one.
  globalThis.fetch = runInThisContext('fetch') as typeof fetch;
  const open = (url: string) => listeners.forEach((listener) => listener({ url }));
  return { followLinks, open };
}

/** What Login and the home do with a link: one wants only those of friends, the other takes all. */
const screens = () => {
  const login = jest.fn((query: URLSearchParams) => query.has('referid'));
  const home = jest.fn((_query: URLSearchParams) => true);
  const seen = (screen: jest.Mock) => screen.mock.calls.map(([query]) => String(query));
  return { login, home, seen };
};
const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

test('a short link that starts the app waits for the login, is followed once and opens once', async () => {
  const { followLinks } = await start(`${root}/s/post`);
  const { login, home, seen } = screens();
  const leaveLogin = followLinks(login);
  await until(() => login.mock.calls.length > 0);
  leaveLogin();
  // This screen leaves as soon as it has come. It shares its mock with the next one, so the test
  // counts one delivery whichever of the two gets the link.
  followLinks(home)();
  followLinks(home);
  await until(() => home.mock.calls.length > 0);
  followLinks(home);
  await wait(100);
  expect(seen(login)).toEqual(['type=post&post_id=30']);
  expect(seen(home)).toEqual(['type=post&post_id=30']);
  // Following a short link takes two requests, one for the link and one for its target. Two
  // entries thus show that it was followed once for both screens.
  expect(asked).toEqual(['/s/post', targets['/s/post']]);
});

test('short and full links that are opened while the app runs reach the open screen', async () => {
  const { followLinks, open } = await start(null);
  const { login, seen } = screens();
  followLinks(login);
  open(`${root}/s/friend`);
  await until(() => login.mock.calls.length === 1);
  // A full link needs no redirect, and its part after `#` isn't in the query. Login answers false
  // to this query, but is still asked.
  open(`${root}/activity-link?type=news&newsId=5#top`);
  await until(() => login.mock.calls.length === 2);
  expect(seen(login)).toEqual(['type=refer&referid=ANNA12', 'type=news&newsId=5']);
});

test('a short link that leads elsewhere opens nothing, and a toast says so', async () => {
  const { followLinks } = await start(`${root}/s/foreign`);
  const { home } = screens();
  followLinks(home);
  await until(() => mockToast.mock.calls.length > 0);
  expect(mockToast).toHaveBeenCalledWith('This link could not be opened.');
  expect(home).not.toHaveBeenCalled();
});

test('without a connection a toast says so, and the short link can be opened again', async () => {
  const { followLinks, open } = await start(`${root}/s/post`);
  const { home, seen } = screens();
  // `start` sets `fetch` itself, so the spy has to come after it.
  const offline = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('failed'));
  followLinks(home);
  await until(() => mockToast.mock.calls.length > 0);
  expect(mockToast).toHaveBeenCalledWith('Please check your internet connection');
  offline.mockRestore();
  open(`${root}/s/post`);
  await until(() => home.mock.calls.length > 0);
  expect(seen(home)).toEqual(['type=post&post_id=30']);
});
