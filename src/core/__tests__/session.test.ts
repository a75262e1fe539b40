/*
 * Checks that a login begins and ends as a whole, in memory, in the store, on the device and at
 * the socket, and that nothing from an ended login reaches the next member. The real code talks to
 * a local server, whose rules can delay, replace or drop answers. The server has to start before
 * the core is loaded, and each test ends its login before the server is reset.
 */
import './network';
import { server } from './localServer';
import { until } from './until';

const mockToast = jest.fn((_text: string) => true);
jest.mock('@/platform/screen/nativeToast', () => ({
  // The wrapper looks up `mockToast` when a toast is shown. Jest moves the mock above the imports,
  // so using the constant directly could fail before it has a value.
  showNativeToast: (text: string) => mockToast(text),
}));

async function loadCore() {
  const { ManageData } = await import('../connection/ManageData');
  const { Store } = await import('../store/Store');
  const { storage } = await import('../device/storage');
  const { feed } = await import('../data/posts');
  return {
    ManageData,
    Store,
    storage,
    feed,
    ...(await import('../connection/session')),
    ...(await import('../connection/request')),
  };
}

let core: Awaited<ReturnType<typeof loadCore>>;
beforeAll(async () => {
  await server.start();
  core = await loadCore();
});
// The order matters: the login is ended while the server still has the state of this test, and the
// next test then starts with fresh records of requests and sockets.
afterEach(async () => {
  await core.endLogin();
  await server.reset();
});
afterAll(() => server.stop());

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/**
 * Signs in as the app does, by a request without a token followed by `beginLogin`. It doesn't wait
 * for the socket, so tests that need an open one use `until(socketIsOpen)` afterwards.
 */
async function signIn(name: string): Promise<string> {
  const fields = { email: `${name}@vellora.test`, password: 'blessed1' };
  const outcome = await core.ask({ path: 'api/user_login', token: 'none', fields });
  if (outcome.kind !== 'done') throw new Error(`${name} can't sign in`);
  const token = String(outcome.reply.access_token);
  await core.beginLogin(token);
  return token;
}

const socketIsOpen = () => core.ManageData.Socket?.connected;

/** Checks that the member with this token is signed in, in memory and on the device. */
async function expectLogin(token: string) {
  expect(core.ManageData.LoginUserAccessToken).toBe(token);
  expect(core.Store.getState().dashboardReducer.loginAccessToken).toBe(token);
  expect(await core.storage.read('access_Token')).toBe(token);
  expect(await core.storage.read('is_login')).toBe('true');
}

test('a late answer to a logout doesn’t sign out the next member', async () => {
  await signIn('anna');
  await until(socketIsOpen);
  const socketOfAnna = core.ManageData.Socket;

  const late = await server.hold('api/logout');
  const logout = core.ask({ path: 'api/logout', outlivesLogin: true });
  // Not awaited on purpose: the next lines check that the socket is gone from memory and from the
  // store at once, not after the work on the device.
  void core.endLogin();
  expect(core.ManageData.Socket).toBeNull();
  expect(core.Store.getState().globalReducer.socketConnection).toBeNull();

  const token = await signIn('daniel');
  await until(socketIsOpen);
  await late.release();
  // With `outlivesLogin` the request still gets its answer after the login has ended, instead of
  // being dropped, yet the new login must stay untouched.
  expect((await logout).kind).toBe('done');

  await expectLogin(token);
  expect(socketOfAnna?.connected).toBe(false);
  expect(core.Store.getState().globalReducer.socketConnection).toBe(core.ManageData.Socket);
  // Sorted because the first socket's end and the second one's start can reach the server in
  // either order.
  expect((await server.sockets()).sort()).toEqual(['connect 1', 'connect 2', 'disconnect 1']);
});

test('late answers for an ended login change nothing for the next member', async () => {
  await signIn('anna');
  const posts = [{ id: 1, user_id: 3, description: 'For the friends of Anna' }];
  const late = [
    await server.hold('api/dashboard', { reply: { status: 200, data: posts } }),
    await server.hold('api/getFriendList', { reply: { status: 603 }, times: 2 }),
  ];
  // One late answer brings posts and two say that the login is over. The friend list is requested
  // both as a URL-encoded form and in the other way, so both kinds of sending are covered.
  const answers = [
    core.feed.renew(),
    core.ask({ path: 'api/getFriendList', urlencoded: true }),
    core.ask({ path: 'api/getFriendList' }),
  ];
  // Both requests must have reached the server before the login ends, or there might be no late
  // answer to test.
  await until(async () => (await server.requests('api/getFriendList')).length === 2);

  void core.endLogin();
  const token = await signIn('daniel');
  await Promise.all(late.map(({ release }) => release()));
  await Promise.all(answers);

  await expectLogin(token);
  expect(core.Store.getState().dashboardReducer.dashboardPostData).toBeNull();
  expect(await core.storage.read('postStoredData')).toBeNull();
});

test('if two requests find out that the login has ended, it ends once and with one toast', async () => {
  await signIn('anna');
  mockToast.mockClear();
  const ended = jest.fn();
  const stopListening = core.onLoginEnd(ended);
  const reply = { status: 603, message: 'Please sign in again.' };
  // The delay keeps both requests under way together, so the second answer arrives for a login
  // that the first has already ended.
  await server.rule({ path: 'api/getFriendList', delay: 100, reply, times: 2 });
  const request = { path: 'api/getFriendList' };
  await Promise.all([core.ask(request), core.ask(request)]);
  stopListening();

  expect(ended).toHaveBeenCalledTimes(1);
  expect(mockToast.mock.calls).toEqual([[reply.message]]);
  // Nothing may be left on the device from which the login could be resumed.
  expect(await core.resumeLogin()).toBe(false);
});

// The same answer has two meanings. For some paths a status of `false` ends the login, and for
// others it just refuses the request, after which the member must still be signed in.
test.each([
  ['api/getFriendList', { urlencoded: true }, 'loginOver'],
  ['shop/api/dashboard', { urlencoded: true }, 'loginOver'],
  ['api/submitQuiz', {}, 'loginOver'],
  ['shop/api/placeOrder', { urlencoded: true }, 'refused'],
  ['api/country_list', {}, 'refused'],
  ['api/submitUserPost', {}, 'refused'],
])('an answer with the status false to %s %j is taken as %s', async (path, how, kind) => {
  await signIn('anna');
  await server.rule({ path, reply: { status: false, message: 'Not now.' } });
  expect((await core.ask({ path, ...how })).kind).toBe(kind);
  expect(core.isSignedIn()).toBe(kind === 'refused');
});

test('while the socket can’t connect, the store contains no socket', async () => {
  await signIn('anna');
  await until(socketIsOpen);
  // Makes the next attempts to connect fail, so the closed socket can't recover during the test.
  // `ManageData` still has the socket object then, while the store has `null`.
  await server.rule({ path: 'connect', drop: true, times: 9 });
  core.ManageData.Socket?.io.engine.close();
  await until(() => core.Store.getState().globalReducer.socketConnection === null);
  expect(core.ManageData.Socket?.connected).toBe(false);
});

test('after the end of a login, no request is repeated and the socket doesn’t connect again', async () => {
  await signIn('anna');
  await until(socketIsOpen);
  await server.rule({ path: 'api/submitUserPost', drop: true });
  const fields = { description: 'Good morning' };
  void core.ask({ path: 'api/submitUserPost', fields, retry: true });
  // The first sending has to arrive before the login ends. Otherwise the count of 1 below could
  // come from a late first sending instead of a missing repeat.
  await until(async () => (await server.requests('api/submitUserPost')).length === 1);
  // The socket now waits for about a second before it connects again.
  core.ManageData.Socket?.io.engine.close();

  void core.endLogin();
  await signIn('daniel');
  // Longer than the wait of about a second before the socket connects again, so a reconnection of
  // the old socket would show up as a further entry.
  await wait(2000);
  expect(await server.requests('api/submitUserPost')).toHaveLength(1);
  expect((await server.sockets()).sort()).toEqual(['connect 1', 'connect 2', 'disconnect 1']);
});

test('an expired guest doesn’t end the login of a member, but an expired login ends both', async () => {
  const token = await signIn('anna');
  const over = { reply: { status: 603 } };
  const { saveGuestUser } = await import('../connection/GuestLoginActions');
  saveGuestUser('of a visitor');
  await server.rule({ path: 'api/banner', ...over, times: 2 });
  // The first 603 ends the guest's access and empties the guest in the store. With no guest left,
  // the second one is a mere refusal, and the member stays signed in both times.
  expect((await core.ask({ path: 'api/banner', token: 'guest' })).kind).toBe('loginOver');
  expect(core.Store.getState().guestLoginReducer.guestLoginInfo).toBeNull();
  expect((await core.ask({ path: 'api/banner', token: 'guest' })).kind).toBe('refused');
  await expectLogin(token);

  saveGuestUser('of another');
  await server.rule({ path: 'api/getFriendList', ...over });
  expect((await core.ask({ path: 'api/getFriendList' })).kind).toBe('loginOver');
  expect(core.isSignedIn()).toBe(false);
  // The other direction: when the member's login expires, the guest token saved just before must
  // also be gone from the device.
  expect(await core.storage.read('guestAccessToken')).toBeNull();
});
