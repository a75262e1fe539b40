/*
 * Tests how the feed is loaded, cached and changed, with the real store and storage and only
 * `fetchurl` replaced. `ask` starts a load and hands the test control of its answer, so that
 * requests can overlap and finish in any order. What the member would see is read from the store,
 * and what the next start would find from storage. Both outlive a single test, so the feed is
 * reset before each one.
 */
import { plainStore } from '@/platform/storage';

import { getDashboardPostData, showStoredFeed } from '../data/DashboardActions';
import { changeCachedList, withCache } from '../data/load';
import { changePost } from '../data/posts';
import type { FeedPost } from '../data/records';
import { fetchurl } from '../request';
import { storage } from '../storage';
import { change, Store } from '../store/Store';

jest.mock('../request', () => ({ fetchurl: jest.fn() }));

const { dispatch, getState } = Store;
const shown = () => getState().dashboardReducer.dashboardPostData?.map(({ id }) => id);
const cached = async () => JSON.parse((await storage.read('postStoredData')) ?? 'null');

const post = (id: number) => ({ id, user_id: 1, last_page: 3 }) as FeedPost;
/**
 * A timer runs after the promise callbacks that are already waiting, so a stored copy has been
 * read by then.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve));

/** Asks for a page; the test says when the server answers, and with which posts. */
function ask(page: number) {
  let answer: (reply: unknown) => void = () => undefined;
  let fail: (failure: Error) => void = () => undefined;
  // One reply is queued for each call, so two open requests get separate promises. The promise
  // runs its function at once, which sets `answer` and `fail` before `ask` returns.
  jest.mocked(fetchurl).mockReturnValueOnce(
    new Promise((resolve, reject) => {
      answer = resolve as typeof answer;
      fail = reject;
    }),
  );
  const done = dispatch(getDashboardPostData('token', page));
  return {
    answer: (...ids: number[]) => {
      // Both ways of finishing return the promise of the dispatch, so awaiting them means that the
      // store has taken the reply in.
      answer({ status: 200, page_no: page, data: ids.map(post) });
      return done;
    },
    fail: () => {
      fail(new Error('offline'));
      return done;
    },
  };
}

beforeEach(async () => {
  dispatch({ type: 'RESET_APP', playload: null });
  await storage.remove(['postStoredData']);
});

test('a later page follows the first, without posts that moved down meanwhile', async () => {
  await ask(1).answer(3, 2);
  // Post 2 comes again, as if a new post had pushed it onto page 2. It must be listed once, so 3,
  // 2 and 2, 1 become 3, 2, 1.
  await ask(2).answer(2, 1);
  expect(shown()).toEqual([3, 2, 1]);
  expect(await cached()).toHaveLength(3);
  expect(getState().dashboardReducer).toMatchObject({ postPageNo: 2, postToLastPage: 3 });

  // An empty page changes neither the list nor the page number, which stays 2. The last page, 3,
  // comes from the posts themselves.
  await ask(3).answer();
  expect(shown()).toEqual([3, 2, 1]);
  expect(getState().dashboardReducer).toMatchObject({ postPageNo: 2, postToLastPage: 3 });
});

test('a page of the old list isn’t put behind one that was begun anew', async () => {
  await ask(1).answer(3, 2);
  const later = ask(2);
  await ask(1).answer(5, 4);
  // Page 2 was requested for the list 3, 2, which has since been replaced by 5, 4. Adding its post
  // 1 would mix two lists, so the reply is dropped and the page number stays 1.
  await later.answer(1);
  expect(shown()).toEqual([5, 4]);
  expect(getState().dashboardReducer.postPageNo).toBe(1);
});

test('a refresh that fails takes nothing from the load before it', async () => {
  const first = ask(1);
  // The refresh starts later but brings nothing, so the earlier request must still count when its
  // answer arrives.
  await ask(1).fail();
  await first.answer(2, 1);
  expect(shown()).toEqual([2, 1]);
});

test('the copy of last time shows until the answer comes, and not on a refresh', async () => {
  await storage.write('postStoredData', JSON.stringify([post(1)]));
  const first = ask(1);
  await settled();
  expect(shown()).toEqual([1]);
  await first.answer(2);
  expect(shown()).toEqual([2]);

  // Storage now differs from the feed on purpose: if the refresh showed the copy, post 1 would
  // replace post 2.
  await storage.write('postStoredData', JSON.stringify([post(1)]));
  const refresh = ask(1);
  await settled();
  expect(shown()).toEqual([2]);
  await refresh.answer(3);
  expect(await cached()).toEqual([post(3)]);
});

test('a copy that is read late never replaces the answer', async () => {
  let finishReading: (text: string) => void = () => undefined;
  const reading = new Promise<string>((resolve) => (finishReading = resolve));
  // Holds back the next read from storage until `finishReading` is called, which is after the
  // answer has been returned.
  jest.spyOn(plainStore, 'get').mockReturnValueOnce(reading);
  const show = jest.fn();
  expect(await withCache('profileData', show, Promise.resolve('answer'))).toBe('answer');
  finishReading('"copy"');
  await settled();
  expect(show).not.toHaveBeenCalled();
});

test('a stored feed that can’t be read is left out', async () => {
  // The JSON breaks off in the middle. The dispatch must still resolve, and the list stays
  // undefined instead of empty.
  await storage.write('postStoredData', '[{"id":1},');
  await dispatch(showStoredFeed);
  expect(shown()).toBeUndefined();
});

test('two changes of one cached list keep each other’s entries, and the newest of many', async () => {
  const add = (...ids: number[]) =>
    changeCachedList<number>('POST_USER_DATA', (known) => [...known, ...ids]);
  // Both changes start before either has finished. If each read the old list and wrote its own,
  // one would lose the other's entries.
  await Promise.all([add(1), add(2, 3)]);
  // Adding nothing returns the list as it is stored.
  expect(await add()).toEqual([1, 2, 3]);

  // With the three entries from before, 1003 would be stored. The list is limited, and drops the
  // old ones at its front.
  const many = await add(...Array.from({ length: 1000 }, (_one, index) => index));
  expect(many.length).toBeLessThan(1000);
  expect(many.at(-1)).toBe(999);
});

test('a changed post changes in every list, as a new record, and in the cache', async () => {
  await ask(1).answer(2, 1);
  const before = getState().dashboardReducer.dashboardPostData!;
  dispatch(change('PROFILE_POST_DATA_STATE_CHANGE', [post(1)]));
  dispatch(
    change('DASHBOARD_USER_POSTS_INFORMATION_STATE_CHANGE', { post: [post(1)], totalpost: 1 }),
  );

  // The id is given as text, and still has to match the number 1 in the records.
  dispatch(changePost('1', (now) => ({ ...now, you_like: 1 })));

  const { dashboardPostData, usersPostsInfo } = getState().dashboardReducer;
  const liked = { ...post(1), you_like: 1 };
  expect(dashboardPostData).toEqual([post(2), liked]);
  // The untouched post stays the same object, while the changed one is a copy: the old list still
  // holds post 1 without the like.
  expect(dashboardPostData![0]).toBe(before[0]);
  expect(before[1]).toEqual(post(1));
  expect(usersPostsInfo).toEqual({ post: [liked], totalpost: 1 });
  expect(getState().globalReducer.ProfilePostData).toEqual([liked]);
  // Leaves time for the cache to be written, which needn't have happened when the dispatch
  // returns.
  await new Promise((resolve) => setTimeout(resolve, 150));
  expect(await cached()).toEqual([post(2), liked]);
});
