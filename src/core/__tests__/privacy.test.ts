/*
 * Checks that a changed privacy setting is shown at once, taken back if it fails, and kept in step
 * with the store, the device and the member's own profile. The mocked `ask` plays a small server:
 * `onServer` has its settings, `fate` decides how changes end, and `held` delays answers while it
 * is a list. All three are set anew before each test, as are the store and the stored copy.
 */
import { type Answer, ask, type Question } from '../connection/request';
import { getProfileData } from '../data/ownProfile';
import { getPrivacy, savePrivacy, setPrivacy, showsActivity, turnFlag } from '../data/privacy';
import { storage } from '../device/storage';
import { current, Store } from '../store/Store';

jest.mock('../connection/request', () => ({ ask: jest.fn() }));

const READ = 'api/getUserPrivacy';
const CHANGE = 'api/privacySetting';

/** The settings on the server, the outcome of the next changes, and the answers that are held back. */
let onServer: Record<string, number>;
let fate: 'done' | 'refused' | 'noAnswer';
let held: (() => void)[] | null;

beforeEach(async () => {
  Store.dispatch({ type: 'RESET_APP', playload: null });
  await storage.remove(['privacydetails']);
  onServer = { active_status: 1, my_posts: 3 };
  fate = 'done';
  held = null;
  jest.mocked(ask).mockReset();
  jest.mocked(ask).mockImplementation(async ({ path, fields, reads }: Question<unknown>) => {
    const kind = path === CHANGE ? fate : 'done';
    // Only a confirmed change reaches the server's settings. After `noAnswer` they also stay as
    // they were, so that case stands for a request that never arrived.
    if (path === CHANGE && kind === 'done') Object.assign(onServer, fields);
    // The answer is built before it is held back. A delayed answer therefore has the settings from
    // the time of its request, which makes it out of date after a later change.
    const data = reads?.read({ privacy: { ...onServer }, profile: { id: 1 } });
    if (held) await new Promise<void>((resolve) => held!.push(resolve));
    return { kind, data, reply: { status: 200 } } as Answer<never>;
  });
});

const shown = () => current('PROFILE_PRIVACY_DETAILS_STATE_CHANGE')?.privacy;
const sent = () =>
  jest
    .mocked(ask)
    .mock.calls.filter(([{ path }]) => path === CHANGE)
    .map(([{ fields }]) => fields);

test.each(['refused', 'noAnswer'] as const)(
  'a change is taken back after "%s"',
  async (outcome) => {
    await getPrivacy();
    fate = outcome;
    const change = turnFlag('active_status', false);
    // This line runs before the answer is awaited, so it proves that the new value is shown at
    // once. The flag is sent as 2 for off and 1 for on.
    expect(shown()).toMatchObject({ active_status: 2 });
    expect(await change).toBe(false);
    expect(shown()).toMatchObject({ active_status: 1, my_posts: 3 });
    expect(sent()).toEqual([{ active_status: 2 }]);
  },
);

test('a late answer undoes neither of two changes, and both are stored on the device', async () => {
  await getPrivacy();
  held = [];
  const reading = getPrivacy();
  const changes = [setPrivacy('my_posts', 4), turnFlag('comment_alert', true)];
  // The reading was asked first and stays at index 0, while `splice(1)` takes out and releases the
  // answers to the two changes. The reading then arrives last, with `my_posts` still 3, and must
  // not replace the 4.
  held.splice(1).forEach((answer) => answer());
  expect(await Promise.all(changes)).toEqual([true, true]);
  held.forEach((answer) => answer());
  await reading;
  expect(shown()).toMatchObject({ my_posts: 4, comment_alert: 1, active_status: 1 });
  expect(JSON.parse((await storage.read('privacydetails'))!).privacy).toMatchObject({
    my_posts: 4,
    comment_alert: 1,
  });
});

test('after a login, the privacy settings are loaded before others can see that the member is online', async () => {
  onServer = { active_status: 2 };
  // The store is empty here, so the answer can't come from an assumed value: the settings have to
  // be requested first, and 2 means off.
  expect(await showsActivity()).toBe(false);
  expect(jest.mocked(ask).mock.calls.map(([{ path }]) => path)).toEqual([READ]);
});

test('a change of who may see the birthday also changes the member’s profile', async () => {
  const both = () => [
    shown()?.birthday_visible,
    current('MY_PROFILE_DATA_STATE_CHANGE')?.birthday_visible,
  ];
  await Promise.all([getPrivacy(), getProfileData()]);
  await savePrivacy('birthday_visible', 3);
  expect(both()).toEqual([3, 3]);
  await setPrivacy('birthday_visible', 4);
  expect(both()).toEqual([4, 4]);
  // Both ways of changing the setting are tried with a refusal, and neither may leave the two
  // records with different values.
  fate = 'refused';
  await savePrivacy('birthday_visible', 1);
  await setPrivacy('birthday_visible', 2);
  expect(both()).toEqual([4, 4]);
});
