/*
 * Tests that loads and saves of the member's own profile end in the right state when answers are
 * late, out of order, refused or lost. `serve` takes the place of `ask`: it changes `onServer` at
 * once, but leaves the answer in `onTheWay` until the test calls it. The results are read from the
 * store with `shown` and from the device with `kept`.
 */
import { type Answer, ask, type Question } from '../connection/request';
import { getProfileData, saveOwnProfile, saveProfileFields } from '../data/ownProfile';
import { storage } from '../device/storage';
import { current, Store } from '../store/Store';

jest.mock('../connection/request', () => ({ ask: jest.fn() }));

const SAVE = 'api/updateUserBasicInfo';
const settled = () => new Promise((resolve) => setTimeout(resolve));

/** The profile on the server, and functions that let the open requests be answered, in their order. */
let onServer: Record<string, unknown>;
let onTheWay: ((kind?: Answer['kind']) => Promise<void>)[];

/** Acts as the server. It handles a request at once, but the test decides when and how it is answered. */
function serve({ path, fields, reads }: Question<unknown>) {
  const before = onServer;
  if (path === SAVE) onServer = { ...onServer, ...fields };
  // The answer is fixed at the time of the request. A load that was requested before a save
  // therefore carries the old fields, however late it arrives.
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
  // Takes the first load off the list, so that index 0 is the first request of the test itself.
  await onTheWay.shift()!();
});

const shown = () => current('MY_PROFILE_DATA_STATE_CHANGE')!.profile;
const kept = async () => JSON.parse((await storage.read('logindetails'))!).profile;
const save = (fields: object) => saveOwnProfile({ path: SAVE, fields: { ...fields } });
/**
 * The fields are passed twice, once for the request and once as what the store shows before the
 * answer.
 */
const set = (fields: object) => saveProfileFields(SAVE, { ...fields }, fields);

test('a profile that was requested before a save doesn’t undo the save, in the store or on the device', async () => {
  void getProfileData();
  void save({ bio: 'Bakes' });
  const [load, saved] = onTheWay;
  await saved();
  // This answer still says 'Sings', because it was requested before the save.
  await load();
  expect(shown()).toMatchObject({ bio: 'Bakes', faith: 'Deep' });
  expect(current('DASHBOARD_PROFILE_DATA_STATE_CHANGE')!.data.profile.bio).toBe('Bakes');
  expect(await kept()).toMatchObject({ bio: 'Bakes' });
});

test('two saves both count if their answers come in the wrong order', async () => {
  void save({ bio: 'Bakes' });
  void save({ faith: 'Deeper' });
  const [first, second] = onTheWay;
  // The second answer holds both changes, but the first was made before the second save and still
  // has the faith 'Deep'. Taking it as it is would undo that save.
  await second();
  await first();
  // Perhaps neither answer includes both saves, so the profile is requested again.
  await onTheWay[2]();
  expect(shown()).toMatchObject({ bio: 'Bakes', faith: 'Deeper' });
});

test('saved fields show at once, and only they go back if the server refuses them', async () => {
  const outcome = set({ bio: 'Bakes' });
  expect(shown()).toMatchObject({ bio: 'Bakes', faith: 'Deep' });
  void save({ address: 'Saltmere' });
  const [fields, other] = onTheWay;
  await other();
  await fields('refused');
  expect(await outcome).toBe(false);
  // The bio returns to its old value, while the address from the other save stays.
  expect(shown()).toMatchObject({ bio: 'Sings', address: 'Saltmere' });
  expect(await kept()).toMatchObject({ bio: 'Sings' });
});

test('a save waits for an earlier save of the same field, but not for other saves', async () => {
  void set({ bio: 'Bakes' });
  void save({ bio: 'Cooks', faith: 'Deeper' });
  void save({ address: 'Saltmere' });
  // Three saves, but two requests: the second save shares `bio` with the first and is held back,
  // while the address goes out. Once the first is answered, the held save becomes request 2.
  expect(onTheWay).toHaveLength(2);
  await onTheWay[0]();
  await onTheWay[2]();
  expect([onServer.bio, shown()]).toMatchObject(['Cooks', { bio: 'Cooks', faith: 'Deeper' }]);
});

test.each([
  ['has saved', {}, true, 'Bakes'],
  ['hasn’t saved', { bio: 'Sings' }, false, 'Sings'],
])(
  'after a lost answer, the app finds out that the server %s',
  async (_name, now, isSaved, bio) => {
    const outcome = set({ bio: 'Bakes' });
    // In the second case this puts the old bio back on the server, as if the save had not arrived.
    // The empty object of the first case leaves the save in place.
    Object.assign(onServer, now);
    await onTheWay[0]('noAnswer');
    // The lost answer leads to a new load, and the bio in it decides whether the save counts as
    // done.
    await onTheWay[1]();
    expect([await outcome, shown().bio]).toEqual([isSaved, bio]);
  },
);

test('unchanged fields are sent too, because another phone may have changed them', async () => {
  // The store still shows 'Sings', so the save below changes nothing from this phone's view, but
  // does on the server.
  onServer = { ...onServer, bio: 'Cooks' };
  const outcome = set({ bio: 'Sings' });
  await onTheWay[0]();
  expect([await outcome, onServer.bio, shown().bio]).toEqual([true, 'Sings', 'Sings']);
});
