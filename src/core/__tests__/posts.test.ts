/*
 * Checks that the feed in the store, its copy on the device and the member's own presses stay
 * consistent when answers come late, in another order or not at all. `ask` is mocked, and each
 * request adds a function to `answers` that delivers its answer when called. An index is therefore
 * the place of a request in the order of sending, counted anew for each test. A change that sends
 * more or fewer requests shifts these numbers.
 */
import { waitFor } from '@testing-library/react-native';

import { ManageData } from '../connection/ManageData';
import { ask } from '../connection/request';
import { endLogin } from '../connection/session';
import { feed, posts } from '../data/posts';
import type { Switch } from '../data/switches';
import { storage } from '../device/storage';
import { type FeedPost, feedPost, postComment } from '../records/posts';
import { change, current, Store } from '../store/Store';
import { holdAnswers } from './heldAnswers';

jest.mock('../connection/request', () => ({ ask: jest.fn() }));

/**
 * `read` fills in the fields that aren't given, for example `you_like` with 0. It can also return
 * `null`, which the `!` rules out for the valid ids used here.
 */
const post = (id: number, more: Partial<FeedPost> = {}) => feedPost.read({ id, ...more })!;
const shown = () => current('DASHBOARD_POST_DATA_STATE_CHANGE');
const copy = async () => JSON.parse((await storage.read('postStoredData')) ?? 'null');

let answers: ReturnType<typeof holdAnswers>;

beforeEach(async () => {
  Store.dispatch({ type: 'RESET_APP', playload: null });
  await storage.remove(['postStoredData']);
  answers = holdAnswers();
});

const like: Switch<FeedPost> = {
  name: 'like',
  valueIn: ({ you_like }) => you_like === 1,
  // Returns the same record if the value is already right. Without this check, applying the change
  // twice would count one like twice: 5 would become 7 instead of 6.
  turned: (on) => (now) =>
    (now.you_like === 1) === on
      ? now
      : { ...now, you_like: on ? 1 : 0, like: now.like + (on ? 1 : -1) },
};
const press = () => {
  // Reads the post as it is shown at this moment, so a second press before any answer wants the
  // opposite of the first.
  const [now] = shown()!;
  return posts.turn(now, like, !like.valueIn(now), () => ask({ path: 'api/actionPost' }));
};
const likes = () => shown()!.map(({ you_like, like: count }) => [you_like, count]);

/**
 * Uses up `answers[0]`, so the first request of the test itself is `answers[1]`.
 */
async function openFeed() {
  void feed.renew();
  await answers[0]([post(1, { like: 5 })]);
}

test('the stored feed is shown until the answer comes', async () => {
  // Entries that can't be read as a post, here `null` and one without a valid id, are dropped from
  // the copy without losing the rest.
  await storage.write('postStoredData', '[{"id":1},null,{"id":null}]');
  await feed.showCopy();
  expect(shown()).toEqual([post(1)]);
  void feed.renew();
  await answers[0]([post(2)]);
  await feed.showCopy();
  expect(shown()).toEqual([post(2)]);
  expect(await copy()).toEqual([post(2)]);
});

test('a changed post is replaced by a new record in every list and in the stored copy', async () => {
  void feed.renew();
  await answers[0]([post(2), post(1)]);
  const before = shown()!;
  change('PROFILE_POST_DATA_STATE_CHANGE', [post(1)]);

  // The id is given as text although the post has the number 1, and the post must still be found.
  posts.change('1', (now) => ({ ...now, share: 3 }));
  expect(shown()).toEqual([post(2), post(1, { share: 3 })]);
  // `toBe` checks identity: the untouched post stays the same object. The next line checks that
  // the changed one was replaced and not altered in place.
  expect(shown()![0]).toBe(before[0]);
  expect(before[1]).toEqual(post(1));
  expect(current('PROFILE_POST_DATA_STATE_CHANGE')).toEqual([post(1, { share: 3 })]);
  // The copy on the device is written some time after the store has changed, so the test has to
  // wait for it.
  await waitFor(async () => expect(await copy()).toMatchObject([{ id: 2 }, { id: 1, share: 3 }]));
});

test('the stored feed has only the latest comments of each post, but still counts them all', async () => {
  const comment_list = Array.from({ length: 50 }, (_none, id) => postComment.read({ id })!);
  void feed.renew();
  await answers[0]([post(1, { comment: 80, comment_list })]);
  expect(shown()).toEqual([post(1, { comment: 80, comment_list })]);
  expect(await copy()).toEqual([post(1, { comment: 80, comment_list: comment_list.slice(0, 3) })]);
});

// Request 1 is a feed from before the press, 2 is the like and 3 is a feed from before its
// confirmation. Both feeds still say 5 likes and arrive around the confirmation, yet 6 must stay.
// Request 4 is sent after the confirmation, so its 9 likes without the member's own replace
// everything.
test('a feed that was requested before a like was confirmed doesn’t undo the like', async () => {
  await openFeed();
  void feed.renew();
  void press();
  void feed.renew();
  expect(likes()).toEqual([[1, 6]]);
  await answers[3]([post(1, { like: 5 })]);
  expect(likes()).toEqual([[1, 6]]);
  await answers[2]();
  await answers[1]([post(1, { like: 5 })]);
  expect(likes()).toEqual([[1, 6]]);

  // An answer to a newer request counts again.
  void feed.renew();
  await answers[4]([post(1, { like: 9 })]);
  expect(likes()).toEqual([[0, 9]]);
});

test('a hidden post doesn’t come back with an older answer', async () => {
  await openFeed();
  void feed.renew();
  // A change that returns `null` removes the post, and the feed requested earlier must not bring
  // it back.
  posts.change(1, () => null);
  await answers[1]([post(2), post(1)]);
  expect(shown()).toEqual([post(2)]);
});

// While a request is under way, later presses change just the wanted value. After two presses the
// confirmed "on" differs from the wanted "off", so a second request follows. After three presses
// both are "on", and one request is enough.
test.each([
  ['two quick presses send two requests', 2, ['done', 'done'], [0, 5]],
  ['three quick presses send one request', 3, ['done'], [1, 6]],
  ['a refused press is taken back', 1, ['refused'], [0, 5]],
] as const)('%s', async (_what, times, given, end) => {
  await openFeed();
  const asked = answers.length;
  for (let count = 0; count < times; count++) void press();
  // An answer can trigger the next request, so the newest function is looked up again in each
  // round.
  for (const kind of given) await answers.at(-1)!(undefined, { kind });
  expect(likes()).toEqual([end]);
  expect(answers).toHaveLength(asked + given.length);
});

test.each([
  ['a second time', 1],
  ['no third time', 0],
])('a like that the server has set to the wrong value is sent %s', async (_often, end) => {
  await openFeed();
  // `saidIn` reads the resulting value from the answer. A first answer of 0 contradicts the wanted
  // "on", so the like is sent once more. After a second 0 the server's value is shown, 0 and 5
  // likes.
  const saidIn = (data: unknown) => data === 1;
  const [now] = shown()!;
  const done = posts.turn(now, { ...like, saidIn }, true, () => ask({ path: 'api/actionPost' }));
  await answers[1](0);
  await answers[2](end);
  expect(await done).toBe(end === 1);
  expect(answers).toHaveLength(3);
  expect(likes()).toEqual([[end, 5 + end]]);
});

test('after a lost answer, `look` asks the server for the value', async () => {
  await openFeed();
  const look = jest.fn(async (): Promise<boolean | null> => true);
  const pressOnce = () => {
    const [now] = shown()!;
    const send = () => ask({ path: 'api/actionPost' });
    return posts.turn(now, { ...like, look }, !like.valueIn(now), send);
  };
  const first = pressOnce();
  await answers[1](undefined, { kind: 'noAnswer' });
  expect(await first).toBe(true);
  expect(likes()).toEqual([[1, 6]]);

  // `null` means that `look` couldn't find out the value either. The press then counts as failed,
  // and the last known value is shown again.
  look.mockResolvedValueOnce(null);
  const second = pressOnce();
  await answers[2](undefined, { kind: 'noAnswer' });
  expect(await second).toBe(false);
  expect(likes()).toEqual([[1, 6]]);

  // The lost request had arrived, so the server has the wanted value, and nothing more is sent.
  look.mockResolvedValueOnce(false);
  expect(await pressOnce()).toBe(true);
  expect(answers).toHaveLength(3);
});

test('after a lost answer and without `look`, a further press is sent in any case', async () => {
  await openFeed();
  void press();
  void press();
  await answers[1](undefined, { kind: 'noAnswer' });
  // The first request may have arrived, so the second one has to be sent.
  await answers[2](undefined, { kind: 'noAnswer' });
  // Both requests were lost and nothing can be looked up, so the value from before the presses is
  // shown. The next press is sent although the server's value is unknown.
  expect(likes()).toEqual([[0, 5]]);
  void press();
  await answers[3]();
  expect(likes()).toEqual([[1, 6]]);
});

test('authors with missing profiles aren’t stored if the login ends meanwhile', async () => {
  ManageData.LoginUserAccessToken = 'token of Anna';
  // Ends the login in the middle of the work, while the stored authors are being read. What is
  // found after that belongs to no current login and must not reach the store.
  const reading = jest.spyOn(storage, 'find').mockImplementation(async (key) => {
    if (key === 'POST_USER_DATA') void endLogin();
    return null;
  });
  void feed.renew();
  await answers[0]([post(1, { user_id: 5 })]);
  reading.mockRestore();
  expect(current('DASHBOARD_POST_PROFILES_IDS_STATE_CHANGE')).toBeNull();
});
