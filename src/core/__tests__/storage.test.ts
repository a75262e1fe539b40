import { openDatabase } from '@/platform/database';
import { plainStore, secretStore } from '@/platform/storage';

import { beginLogin, ClearDataApiKeys, ClearDataApiKeysLogout, resumeLogin } from '../session';
import { KeyValueStore, secretKeys, storage, Storeddata, StorageHelpers } from '../storage';

jest.mock('../socket', () => ({ openSocket: async () => undefined, closeSocket: () => undefined }));

afterEach(() => jest.restoreAllMocks());

async function stored(): Promise<Record<string, string | null>> {
  await storage.read('is_login');
  const texts: Record<string, string | null> = {};
  for (const key of await plainStore.keys()) texts[key] = await plainStore.get(key);
  for (const key of secretKeys) {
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
  await storage.write('temp_access_Token', 'from the registration');
  await storage.write('guestAccessToken', 'from a booking');
  const chats = await openDatabase('vellora_chat');
  await chats.run('CREATE TABLE IF NOT EXISTS chat_list (message TEXT)');
  await chats.run('CREATE TABLE IF NOT EXISTS chat_list_meta (message TEXT)');
}

const signedOut = { is_login: 'false', access_Token: '' };

test.each([
  [
    'a logout',
    ClearDataApiKeysLogout,
    { ...signedOut, ISFIRSTTIMEVIST: 'false', guestAccessToken: 'from a booking' },
  ],
  ['an ended login', ClearDataApiKeys, signedOut],
])('%s leaves only what the next start needs', async (_name, clear, left) => {
  await signInWithTraces();
  await clear();
  expect(await stored()).toEqual(left);
  expect(await chatTables()).toEqual([]);
});

test('a login begun while the old one is being cleared stays', async () => {
  await signInWithTraces();
  void ClearDataApiKeys();
  void beginLogin('token of Daniel');
  expect(await stored()).toEqual({ is_login: 'true', access_Token: 'token of Daniel' });

  void beginLogin('token of Ruth');
  void ClearDataApiKeys();
  expect(await stored()).toEqual(signedOut);
});

test.each([
  ['takes no new texts', 'set', {}],
  ['can’t list its keys', 'keys', { ...signedOut, ISFIRSTTIMEVIST: 'true', postStoredData: '[]' }],
] as const)('a login ends even when the store %s', async (_name, step, left) => {
  await signInWithTraces();
  jest.spyOn(plainStore, step).mockRejectedValue(new Error('The disk is full'));
  if (step === 'set')
    jest.spyOn(secretStore, step).mockRejectedValue(new Error('The disk is full'));
  await ClearDataApiKeys();
  jest.restoreAllMocks();
  expect(await stored()).toEqual(left);
  expect(await resumeLogin()).toBe(false);
});

test('a login flag without a token signs nobody in', async () => {
  await storage.write('is_login', 'true');
  await storage.write('access_Token', '');
  expect(await resumeLogin()).toBe(false);
});

test('each reader tells an absent text, an unreadable one and a failing store in its own way', async () => {
  const read = async () => [
    await KeyValueStore.get('logindetails'),
    await Storeddata.getData('logindetails'),
    await Storeddata.retrieveLoginData(),
    await StorageHelpers.getObjectFromStorage('logindetails'),
  ];
  await storage.remove(['logindetails']);
  expect(await read()).toEqual([null, null, null, null]);
  await storage.write('logindetails', '{');
  expect(await read()).toEqual(['{', '{', undefined, null]);
  jest.spyOn(plainStore, 'get').mockRejectedValue(new Error('closed'));
  expect(await read()).toEqual(['NA', undefined, undefined, null]);
});
