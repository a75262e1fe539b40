import { type Answer, ask, type Question } from '../connection/request';
import { getProfileData, saveOwnProfile, saveProfileFields } from '../data/ownProfile';
import { storage } from '../device/storage';
import { current, Store } from '../store/Store';

jest.mock('../connection/request', () => ({ ask: jest.fn() }));

const SAVE = 'api/updateUserBasicInfo';
const settled = () => new Promise((resolve) => setTimeout(resolve));

/** The profile on the server, and the answers that are still on their way, by the order of the questions. */
let onServer: Record<string, unknown>;
let onTheWay: ((kind?: Answer['kind']) => Promise<void>)[];

/** Takes a question at once; the test says when its answer arrives, or that it was refused or lost. */
function serve({ path, fields, reads }: Question<unknown>) {
  const before = onServer;
  if (path === SAVE) onServer = { ...onServer, ...fields };
  const data = reads!.read({ profile: onServer });
  return new Promise<Answer<never>>((resolve) => {
    onTheWay.push(async (kind = 'done') => {
      if (kind === 'refused') onServer = before;
      resolve({ kind, data, reply: { status: 200 } } as Answer<never>);
      await settled();
    });
  });
}

beforeEach(async () => {
  Store.dispatch({ type: 'RESET_APP', playload: null });
  await storage.remove(['profileData', 'logindetails', 'postlist']);
  onServer = { id: 1, bio: 'Sings', faith: 'Deep', address: 'Larkmere' };
  onTheWay = [];
  jest.mocked(ask).mockReset();
  jest.mocked(ask).mockImplementation(serve);
  void getProfileData();
  await onTheWay.shift()!();
});

const shown = () => current('MY_PROFILE_DATA_STATE_CHANGE')!.profile;
const kept = async () => JSON.parse((await storage.read('logindetails'))!).profile;
const save = (fields: object) => saveOwnProfile({ path: SAVE, fields: { ...fields } });
const set = (fields: object) => saveProfileFields(SAVE, { ...fields }, fields);

test('a profile that was asked for before a save doesn’t undo it, in the store or on the phone', async () => {
  void getProfileData();
  void save({ bio: 'Bakes' });
  const [load, saved] = onTheWay;
  await saved();
  await load();
  expect(shown()).toMatchObject({ bio: 'Bakes', faith: 'Deep' });
  expect(current('DASHBOARD_PROFILE_DATA_STATE_CHANGE')!.data.profile.bio).toBe('Bakes');
  expect(await kept()).toMatchObject({ bio: 'Bakes' });
});

test('two saves whose answers come in the wrong order both stand', async () => {
  void save({ bio: 'Bakes' });
  void save({ faith: 'Deeper' });
  const [first, second] = onTheWay;
  await second();
  await first();
  // Neither answer is sure to know of both: the profile is asked for anew.
  await onTheWay[2]();
  expect(shown()).toMatchObject({ bio: 'Bakes', faith: 'Deeper' });
});

test('fields show at once, and go back when they are refused, but nothing else does', async () => {
  const outcome = set({ bio: 'Bakes' });
  expect(shown()).toMatchObject({ bio: 'Bakes', faith: 'Deep' });
  void save({ address: 'Saltmere' });
  const [fields, other] = onTheWay;
  await other();
  await fields('refused');
  expect(await outcome).toBe(false);
  expect(shown()).toMatchObject({ bio: 'Sings', address: 'Saltmere' });
  expect(await kept()).toMatchObject({ bio: 'Sings' });
});

test('a save waits for the fields of its own that are still on their way, and so stands', async () => {
  void set({ bio: 'Bakes' });
  void save({ bio: 'Cooks', faith: 'Deeper' });
  void save({ address: 'Saltmere' });
  expect(onTheWay).toHaveLength(2);
  await onTheWay[0]();
  await onTheWay[2]();
  expect([onServer.bio, shown()]).toMatchObject(['Cooks', { bio: 'Cooks', faith: 'Deeper' }]);
});

test.each([
  ['has them', {}, true, 'Bakes'],
  ['doesn’t', { bio: 'Sings' }, false, 'Sings'],
])('after a lost answer the server is asked, which %s', async (_name, now, isSaved, bio) => {
  const outcome = set({ bio: 'Bakes' });
  Object.assign(onServer, now);
  await onTheWay[0]('noAnswer');
  await onTheWay[1]();
  expect([await outcome, shown().bio]).toEqual([isSaved, bio]);
});

test('fields that are the same as before are sent all the same: another phone may have changed them', async () => {
  onServer = { ...onServer, bio: 'Cooks' };
  const outcome = set({ bio: 'Sings' });
  await onTheWay[0]();
  expect([await outcome, onServer.bio, shown().bio]).toEqual([true, 'Sings', 'Sings']);
});
