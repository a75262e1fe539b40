/*
 * Checks that `CallLogoutApi` ends the login at once, sends one request with the old token, and
 * shows a failure only if nobody has signed in since. The app's own modules talk to a local
 * server, while the native toast and the network state are mocked. Each case sets the server's
 * answer, logs out, may sign in another member, and then compares toasts and requests.
 */
import '@/core/__tests__/network';
import { server } from '@/core/__tests__/localServer';

/**
 * The prefix `mock` is needed: Jest moves `jest.mock` above the other code and refuses outer
 * variables with other names in its factory.
 */
const mockToast = jest.fn();
jest.mock('@/platform/screen/nativeToast', () => ({
  showNativeToast: (text: string) => {
    mockToast(text);
    return true;
  },
}));
jest.mock('@/platform/system/network', () => ({
  isConnected: () => Promise.resolve(true),
  onConnected: () => Promise.resolve(),
}));

async function load() {
  return { ...(await import('../logout')), ...(await import('@/core/connection/session')) };
}

let app: Awaited<ReturnType<typeof load>>;
beforeAll(async () => {
  await server.start();
  app = await load();
}, 60_000);
beforeEach(() => mockToast.mockClear());
afterEach(async () => {
  await app.endLogin();
  await server.reset();
});
afterAll(() => server.stop());

const refusal = { status: 400, message: 'That login is unknown.' };

test.each([
  ['is refused', { reply: refusal }, null, ['That login is unknown.']],
  ['gets no answer', { drop: true }, null, [expect.stringContaining("server didn't answer")]],
  ['finds the login ended', { reply: { status: 603 } }, null, []],
  ['is refused after another member has signed in', { reply: refusal }, 'of Daniel', []],
  ['gets no answer after another member has signed in', { drop: true }, 'of Daniel', []],
  [
    'finds the login ended after another member has signed in',
    { reply: { status: 603 } },
    'of Daniel',
    [],
  ],
])('a logout that %s', async (_case, answer, next, said) => {
  await app.beginLogin('of Anna');
  // The delay holds the answer back, so that the next login can begin while the logout is still
  // waiting.
  await server.rule({ path: 'api/logout', delay: 100, ...answer });
  // The second call finds the login already ended and returns, which is why a single request is
  // expected at the end.
  const answered = Promise.all([app.CallLogoutApi(), app.CallLogoutApi()]);
  expect(app.isSignedIn()).toBe(false);
  if (next) await app.beginLogin(next);
  await answered;

  expect(app.isSignedIn()).toBe(next !== null);
  expect(mockToast.mock.calls.flat()).toEqual(said);
  const sent = await server.requests('api/logout');
  expect(sent.map(({ headers }) => headers?.accesstoken)).toEqual(['of Anna']);
});
