/*
 * Follows what a login leaves on the device, from its begin to its end and the next start. The
 * tests sign in, leave traces in both key stores and in the chat database, end or resume the
 * login, and compare all that is left. The stores are shared by the tests, and several failures
 * are simulated to show that a login ends anyway and that a token isn't lost.
 */
import { AppState } from 'react-native';

import { openDatabase } from '@/platform/storage/database';
import { plainStore, secretStore } from '@/platform/storage/storage';

import { beginLogin, endLogin, finishLogout, resumeLogin } from '../connection/session';
import { secretKeys, storage, onDevice } from '../device/storage';
import { list, number } from '../records/shape';

// Beginning and ending a login also opens and closes the socket, which these tests don't need.
jest.mock('../connection/socket', () => ({
  openSocket: async () => undefined,
  closeSocket: () => undefined,
}));

afterEach(() => jest.restoreAllMocks());

async function everything(): Promise<Record<string, string | null>> {
  // Some tests start logins without waiting for them, and the stores are read directly below. This
  // read goes through `storage` first, so that the changes waiting there are finished before the
  // snapshot is taken.
  await storage.read('is_login');
  const texts: Record<string, string | null> = {};
  for (const key of await plainStore.keys()) texts[key] = await plainStore.get(key);
  for (const key of secretKeys) {
    // A secret key must not turn up in the plain store, whatever the test did before.
    expect(texts).not.toHaveProperty(key);
    const secret = await secretStore.get(key);
    if (secret !== null) texts[key] = secret;
  }
  return texts;
}

async function chatTables() {
  const chats = await openDatabase('vellora_chat');
  return chats.all("SELECT name FROM sqlite_master WHERE type = 'table'");
}

async function signInWithTraces() {
  await beginLogin('token of Anna');
  await storage.write('ISFIRSTTIMEVIST', 'true');
  await storage.write('postStoredData', '[]');
  await storage.write('guestAccessToken', 'from a booking');
  const chats = await openDatabase('vellora_chat');
  await chats.run('CREATE TABLE IF NOT EXISTS chat_list (message TEXT)');
  await chats.run('CREATE TABLE IF NOT EXISTS chat_list_meta (message TEXT)');
}

/**
 * The end of a login writes these values instead of removing the keys. The token of a guest isn't
 * part of the login and survives it.
 */
const signedOut = { is_login: 'false', access_Token: '', ISFIRSTTIMEVIST: 'false' };
const visitor = { guestAccessToken: 'from a booking' };

test('the end of a login deletes everything that the next start doesn’t need', async () => {
  await signInWithTraces();
  await endLogin();
  expect(await everything()).toEqual({ ...signedOut, ...visitor });
  expect(await chatTables()).toEqual([]);
});

test('a login that begins while the old one is being deleted isn’t deleted', async () => {
  await signInWithTraces();
  // Neither call is awaited, so the deletion is still running when the next login begins. The
  // order of the calls decides the result: Daniel stays signed in here, and below Ruth is signed
  // out again.
  void endLogin();
  void beginLogin('token of Daniel');
  const isLeft = { ISFIRSTTIMEVIST: 'false', ...visitor };
  const token = 'token of Daniel';
  const ofDaniel = { is_login: 'true', access_Token: token, stored_Token: token };
  expect(await everything()).toEqual({ ...ofDaniel, ...isLeft });

  void beginLogin('token of Ruth');
  void endLogin();
  expect(await everything()).toEqual({ ...signedOut, ...visitor });
});

// If nothing can be written, the keys are removed altogether, so `is_login` is missing instead of
// 'false'. If the keys can't be listed, those known by name are still reset, but `postStoredData`
// stays behind.
test.each([
  ['can’t write', 'set', visitor],
  ['can’t list its keys', 'keys', { ...signedOut, ...visitor, postStoredData: '[]' }],
] as const)('a login ends even if the storage %s', async (_name, step, left) => {
  await signInWithTraces();
  jest.spyOn(plainStore, step).mockRejectedValue(new Error('The disk is full'));
  if (step === 'set')
    jest.spyOn(secretStore, step).mockRejectedValue(new Error('The disk is full'));
  await endLogin();
  // The stores must work again before the check, because `everything` lists the keys itself.
  jest.restoreAllMocks();
  expect(await everything()).toEqual(left);
  expect(await resumeLogin()).toBe(false);
});

test('data that was stored with another token is deleted', async () => {
  await signInWithTraces();
  expect(await resumeLogin()).toBe(true);
  expect(await storage.read('postStoredData')).toBe('[]');
  // This changes `access_Token` but not `stored_Token`, which still names Anna. The difference
  // tells the next start that the other data belongs to someone else; the new token itself is
  // kept.
  await storage.write('access_Token', 'token of Daniel');
  expect(await resumeLogin()).toBe(true);
  expect(await storage.read('postStoredData')).toBeNull();
  expect(await storage.read('access_Token')).toBe('token of Daniel');
});

test('without a token nobody is signed in, even if `is_login` is true', async () => {
  await storage.write('is_login', 'true');
  await storage.write('access_Token', '');
  expect(await resumeLogin()).toBe(false);
});

test('a token that can’t be read is read again, and never deleted', async () => {
  await endLogin();
  await storage.write('access_Token', 'token of Anna');
  await storage.write('is_login', 'true');
  AppState.currentState = 'active';
  const reading = jest.spyOn(secretStore, 'get').mockRejectedValue(new Error('locked'));
  expect(await resumeLogin()).toBe(false);
  // The token is still unreadable at this moment. If an unreadable token counted as a missing one,
  // this step would delete it, and the last check would fail.
  await finishLogout();
  reading.mockRestore();

  // Just the first read fails, so `resumeLogin` has to try again within the same call to return
  // true.
  jest.spyOn(secretStore, 'get').mockRejectedValueOnce(new Error('locked'));
  expect(await resumeLogin()).toBe(true);
});

test.each([
  ['no text', null, null],
  ['invalid JSON', '[1,', null],
  ['a value of another type', '{"a":1}', null],
  ['a list with an invalid row', '[1,null,"2"]', [1, 2]],
])('a stored list is read and updated if its key contains %s', async (_what, text, value) => {
  const numbers = onDevice('POST_USER_DATA', list(number));
  if (text === null) await storage.remove(['POST_USER_DATA']);
  else await storage.write('POST_USER_DATA', text);
  expect(await numbers.read()).toEqual(value);
  // An update starts from what can be read: null gives [3], and `[1,null,"2"]` is read as [1, 2]
  // and becomes [1, 2, 3].
  expect(await numbers.update((now) => [...(now ?? []), 3])).toEqual([...(value ?? []), 3]);
});
