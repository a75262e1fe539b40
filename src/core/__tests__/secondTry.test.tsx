/*
 * Checks that three ways of loading data, for one screen, into the store and page by page, each
 * repeat a request that fails at once. Every way gets the same question and hands what has come to
 * `found`, so a single test covers them all.
 */
import { act, renderHook } from '@testing-library/react-native';

import { readPage } from '../data/pagedSource';
import { storedValue } from '../data/stored';
import { useLoad } from '../hooks/useLoad';
import { type Id, id, list, record } from '../records/shape';

// The real hook throws outside a navigator, and there is none here.
jest.mock('@react-navigation/native', () => ({ useFocusEffect: jest.fn() }));

const event = record({ id });
const question = { path: 'api/myEvent', urlencoded: true, reads: list(event) };
const pages = { ...question, reads: event, idOf: (row: { id: Id }) => row.id };
const getEvents = storedValue({
  ...question,
  into: 'CREATE_EVENT_INVITE_FRIEND_LIST_STATE_CHANGE',
});

/** The ways to load data. Each calls `found` with what has come. */
const ways: [name: string, load: (found: (came: unknown) => void) => Promise<unknown>][] = [
  ['for one screen', (found) => renderHook(() => found(useLoad(question).data))],
  ['into the store', async (found) => void getEvents().then(found)],
  [
    'page by page',
    async (found) =>
      void readPage(pages, 1).then((page) => found((page as { items?: unknown }).items)),
  ],
];

test.each(ways)(
  'data that is loaded %s is requested again if the connection is lost at once, as after unlocking an iPhone',
  async (_way, load) => {
    jest.useFakeTimers();
    globalThis.fetch = jest
      .fn()
      .mockRejectedValueOnce(new TypeError('Network request failed'))
      .mockResolvedValueOnce({ text: async () => '{"status":200,"data":[{"id":4}]}' });
    const found = jest.fn();
    await load(found);
    await act(() => jest.advanceTimersByTimeAsync(1000));
    // The hook calls `found` on every render, also before the data has come, so the last call is
    // what counts.
    expect(found).toHaveBeenLastCalledWith([{ id: 4 }]);
  },
);
