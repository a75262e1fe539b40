/*
 * Checks how loaded values and paged lists reach the store, and how hooks show them. Requests are
 * held back, and each test answers them by their index in the order in which they were asked, so
 * late and crossing answers can be played through. The main concern is that several lists use the
 * same keys of the store: rows must not appear under the wrong list, and deleted records must not
 * return.
 */
import { useFocusEffect } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';

import { recordKind } from '../data/recordKind';
import { storedValue } from '../data/stored';
import { storedLists } from '../data/storedList';
import { storage } from '../device/storage';
import { useStored } from '../hooks/useStored';
import { useStoredList } from '../hooks/useStoredList';
import { type HostedEvent, hostedEvent } from '../records/events';
import { type EventGuest, eventGuest } from '../records/people';
import { list, number, record } from '../records/shape';
import { current, Store } from '../store/Store';
import { holdAnswers } from './heldAnswers';

jest.mock('../connection/request', () => ({ ask: jest.fn() }));
// The mock doesn't run the callback it is given. `show` calls the latest one, so a test decides
// when a screen gets the focus.
jest.mock('@react-navigation/native', () => ({ useFocusEffect: jest.fn() }));

let answers: ReturnType<typeof holdAnswers>;

beforeEach(async () => {
  // The store and the stored copy outlive a test, so both are emptied before the next one.
  Store.dispatch({ type: 'RESET_APP', playload: null });
  await storage.remove(['invited']);
  answers = holdAnswers(act);
});

const person = (user_id: number) => eventGuest.read({ user_id })!;

/** The guests who are invited to an event. */
const guestsOf = storedLists<EventGuest>((event_id) => ({
  path: 'api/invitedEvent',
  fields: { event_id },
  reads: eventGuest,
  idOf: ({ user_id }) => user_id,
  into: [
    'CREATE_EVENT_INVITED_FRIEND_LIST_STATE_CHANGE',
    'CREATE_EVENT_INVITED_FRIEND_TO_PAGE_NO_LIST_STATE_CHANGE',
    'CREATE_EVENT_INVITED_FRIEND_TO_LAST_PAGE_LIST_STATE_CHANGE',
  ],
  copy: 'invited',
}));
/**
 * Puts the rows of events 1 and 2 side by side. Undefined means that the shared keys don't belong
 * to that list at the moment, which differs from an empty list.
 */
const shown = () =>
  [1, 2].map((event) =>
    guestsOf(event)
      .rows()
      ?.map(({ user_id }) => user_id),
  );

test('lists that share their keys in the store never show each other’s rows', async () => {
  void guestsOf(1).renew();
  await answers[0]([person(5), person(6)], { last_page: 3 });
  // The indexes are 0 for the first page of event 1, 1 for its next page and 2 for event 2. Event
  // 1 stays visible until answer 2 takes over the keys.
  void guestsOf(1).grow();
  void guestsOf(2).renew();
  expect(shown()).toEqual([[5, 6], undefined]);
  await answers[2]([person(8), person(9)]);
  // This page of event 1 arrives after event 2 has taken the keys. Its rows are dropped, and so is
  // its `last_page`, or event 2 would seem to have more pages.
  await answers[1]([person(7)], { last_page: 3 });
  expect(shown()).toEqual([undefined, [8, 9]]);
  expect(guestsOf(2).hasMore()).toBe(false);

  // The stored copy belongs to the last list.
  Store.dispatch({ type: 'RESET_APP', playload: null });
  // The copy was last written by event 2, so event 1 finds nothing of its own in it and shows
  // nothing.
  await guestsOf(1).showCopy();
  expect(shown()).toEqual([undefined, undefined]);
  await guestsOf(2).showCopy();
  expect(shown()).toEqual([undefined, [8, 9]]);
});

test('the list on the open screen isn’t replaced by another one that shares its keys', async () => {
  void guestsOf(1).renew();
  // While event 2 holds the claim, answers for event 1 are dropped, whether they were asked before
  // the claim (index 0) or after it (index 2). Without the claim, the later request for event 1
  // would win over index 1.
  const leave = guestsOf(2).claim();
  void guestsOf(2).renew();
  await answers[0]([person(5)]);
  void guestsOf(1).renew();
  await answers[2]([person(6)]);
  await answers[1]([person(8)]);
  expect(shown()).toEqual([undefined, [8]]);
  // Once the claim is given up, the list that is loaded next may take the keys again.
  leave();
  void guestsOf(1).renew();
  await answers[3]([person(6)]);
  expect(shown()).toEqual([[6], undefined]);
});

const keys = {
  upcoming: 'CREATE_EVENT_UPCOMING_EVENT_DATA_STATE_CHANGE',
  past: 'CREATE_EVENT_PAST_EVENTS_DATA_STATE_CHANGE',
} as const;
/**
 * Names how a record is identified and which keys of the store hold such records, so that one
 * change reaches both lists.
 */
const events = recordKind<HostedEvent>(({ id }) => id, Object.values(keys));
const rows = list<HostedEvent>(hostedEvent);
const hub = {
  path: 'api/eventGDashboard',
  reads: record({ upcoming: rows, past: rows }),
  into: keys,
  kind: events.within('upcoming', 'past'),
};

test('an answer that a screen holds follows the changes of the records in its lists', () => {
  let held = hub.reads.read({ upcoming: [{ id: 4 }, { id: 3 }], past: [{ id: 3 }] })!;
  // Both references are kept to compare identity later, since an unneeded copy would make a screen
  // render again.
  const [before, { past }] = [held, held];
  const leave = hub.kind.follow<typeof held>((next) => (held = next(held)));
  // A change that returns null deletes the record. No list holds 5, so the answer stays the same
  // object. Deleting 4 replaces `upcoming` but leaves the `past` array untouched, and 3 stays
  // because the screen has stopped following by then.
  events.change(5, () => null);
  expect(held).toBe(before);
  events.change(4, () => null);
  leave();
  events.change(3, () => null);
  expect(held).toMatchObject({ upcoming: [{ id: 3 }], past: [{ id: 3 }] });
  expect(held.past).toBe(past);
});

test('an answer that fills several keys doesn’t bring back a record that was deleted meanwhile', async () => {
  const getHub = storedValue({ ...hub, emptySaysNothing: true });
  const names = () => Object.values(keys).map((type) => current(type)?.map(({ id }) => id));
  void getHub();
  // Record 3 is deleted between the question and the answer, so the server still lists it under
  // both keys. It has to be removed from the answer before the answer is stored, which leaves [4]
  // and [2].
  events.change(3, () => null);
  await answers[0]({ upcoming: [{ id: 4 }, { id: 3 }], past: [{ id: 3 }, { id: 2 }] });
  expect(names()).toEqual([[4], [2]]);
  void getHub();
  await answers[1]('');
  expect(names()).toEqual([[4], [2]]);
});

test('a list stays as it is if there is no answer, or an answer without data', async () => {
  const getPast = storedValue({
    path: 'api/myEvent',
    reads: rows,
    into: keys.past,
    kind: events,
    emptySaysNothing: true,
  });
  void getPast();
  await answers[0]('', { kind: 'noAnswer' });
  // A failed first load leaves the value unknown instead of storing an empty list, so a screen can
  // tell the two apart.
  expect(getPast.known()).toBeNull();
  void getPast();
  await answers[1]([{ id: 4 }]);
  void getPast();
  await answers[2]('', { kind: 'noAnswer' });
  void getPast();
  await answers[3]('');
  expect(getPast.known()).toMatchObject([{ id: 4 }]);
});

test('with `whole`, fields beside the data of a reply are read too', async () => {
  const getGuests = storedValue({
    path: 'api/invitedEvent',
    whole: true,
    reads: record({ data: list<EventGuest>(eventGuest), last_page: number }),
    into: {
      data: 'CREATE_EVENT_INVITED_FRIEND_LIST_STATE_CHANGE',
      last_page: 'CREATE_EVENT_INVITED_FRIEND_TO_LAST_PAGE_LIST_STATE_CHANGE',
    },
  });
  void getGuests();
  // The second argument adds `last_page` beside `data` in the reply. Without `whole`, `reads`
  // would be given the data alone.
  await answers[0]([person(5)], { last_page: 3 });
  expect(getGuests.known()).toEqual({ data: [person(5)], last_page: 3 });
  expect(current('CREATE_EVENT_INVITED_FRIEND_LIST_STATE_CHANGE')).toEqual([person(5)]);
});

/** Simulates that the screen of a hook comes to the front. */
const show = () => act(() => void jest.mocked(useFocusEffect).mock.lastCall![0]());

const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={Store}>{children}</Provider>
);

// The numbers are the requests made so far after each of the four times the screen is shown. The
// first is 1 in every case, so mounting and the first focus together ask once.
test.each([
  ['when its screen opens', {}, [1, 1, 1, 1]],
  ['each time its screen is shown', { onFocus: true }, [1, 2, 3, 4]],
  [
    'when it is a minute old, or the clock was set back',
    { onFocus: true, freshFor: 60_000 },
    [1, 1, 2, 3],
  ],
  ['only if it is missing', { onFocus: true, freshFor: Infinity }, [1, 1, 1, 1]],
])('a value is loaded %s', async (_when, how, asked) => {
  AppState.currentState = 'active';
  const now = jest.spyOn(Date, 'now').mockReturnValue(0);
  const getHub = storedValue({ ...hub, ...how });
  await renderHook(() => useStored(getHub), { wrapper });
  const counts = [];
  // With `freshFor` at 60 seconds, the value is still fresh after 1 second and too old after 70.
  // At -600 seconds its age is negative, which counts as old too, or a clock that was set back
  // would keep it for a long time.
  for (const time of [0, 1_000, 70_000, -600_000]) {
    now.mockReturnValue(time);
    await show();
    counts.push(answers.length);
    await answers.at(-1)!({ upcoming: [], past: [] });
  }
  // The clock is restored before the check, so that a failure doesn't leave it frozen for later
  // tests.
  now.mockRestore();
  expect(counts).toEqual(asked);
});

test('after a change of ids, the value of the old ids is never rendered', async () => {
  const getEvent = storedValue({
    path: 'api/myEvent',
    fields: (id: number) => ({ id }),
    reads: rows,
    into: keys.past,
  });
  void getEvent(1);
  await answers[0]([{ id: 1 }]);
  // Records every render, not just the last, because a stale value could be visible for a single
  // one.
  const drawn: [asked: number, shown?: unknown][] = [];
  const { rerender } = await renderHook(
    ({ id }: { id: number }) => drawn.push([id, useStored(getEvent, id).value?.[0]?.id]),
    { wrapper, initialProps: { id: 1 } },
  );
  await rerender({ id: 2 });
  // An undefined value becomes an empty text, so '2,' means id 2 without a value. A stale render
  // would add '2,1'. The set ignores how often each pair was drawn.
  expect(new Set(drawn.map(String))).toEqual(new Set(['1,1', '2,']));
});

test('a screen that is shown again loads its list only if another list has replaced it', async () => {
  const { result } = await renderHook(() => useStoredList(guestsOf(1)), { wrapper });
  await show();
  await answers[0]([person(5)]);
  await show();
  expect(answers).toHaveLength(1);
  // Event 2 takes over the shared keys, so the items of event 1 become null. The next focus has to
  // ask again, as index 2, while the focus before it asked for nothing.
  void guestsOf(2).renew();
  await answers[1]([person(8)]);
  expect(result.current.items).toBeNull();
  await show();
  await answers[2]([person(5)]);
  expect(result.current.items).toEqual([person(5)]);
});
