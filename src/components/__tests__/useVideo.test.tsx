/*
 * Drives `useVideo` without a real player: the test plays the part of the video view, which
 * reports its status and receives commands. `open` starts the hook and returns the tools for this:
 * `report` sends a status, `wait` lets time pass, and `steering` records the commands. The
 * connection is described by `mockLine`, which the fake network functions read at each request.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { NOT_LOADED } from '../media/playback';
import { useVideo } from '../media/useVideo';

/** The status is undefined if no answer comes. */
const mockLine = { status: 206 as number | undefined, isConnected: true };
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.mock('@react-native-community/netinfo', () => ({ fetch: async () => mockLine }));
// A real `fetch` also throws a TypeError if no answer comes, whereas a refusal such as 404 is an
// ordinary answer.
globalThis.fetch = async () => {
  if (mockLine.status === undefined) throw new TypeError('Network request failed');
  return { status: mockLine.status } as Response;
};

async function open() {
  jest.useFakeTimers();
  // `mockLine` is shared by all tests, so what an earlier one has changed must be set back.
  Object.assign(mockLine, { status: 206, isConnected: true });
  AppState.currentState = 'active';
  const { result } = await renderHook(() => useVideo('https://vellora.test/film.mp4'));
  const steering = { play: jest.fn(), pause: jest.fn(), seekTo: jest.fn() };
  result.current.player.steering.current = steering;
  const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
  // Each report starts from `NOT_LOADED`, not from the one before. What isn't named, such as
  // `playing`, therefore falls back to its value there.
  const report = (news: object) =>
    act(async () => result.current.player.onStatus({ ...NOT_LOADED, ...news }));
  return { result, steering, wait, report };
}

test('a video that doesn’t say how long it is can be paused and skipped', async () => {
  const { result, steering, wait, report } = await open();
  await report({ loaded: true, playing: true, seconds: 3 });
  await wait(9);
  expect(result.current).toMatchObject({ failed: false, playing: true });
  await act(async () => result.current.seekTo(result.current.seconds + 10));
  // The target is 3 + 10 = 13, and it isn't limited although the length is unknown.
  expect(steering.seekTo).toHaveBeenCalledWith(13);
  // It waits for more of its file.
  await report({ seconds: 13 });
  await wait(9);
  expect(result.current).toMatchObject({ failed: false, isLoading: true });
  // The video stands still while it waits, yet the button must pause it and not start it again.
  await act(async () => result.current.playOrPause());
  expect(steering.pause).toHaveBeenCalledTimes(1);
});

test('a video that still loads when the member leaves the app doesn’t start in the background', async () => {
  // The spy has to be in place before `open`, or the listener that the hook adds would be missed.
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { result } = await open();
  AppState.currentState = 'background';
  await act(async () => listen.mock.calls.forEach(([, listener]) => listener('background')));
  expect(result.current).toMatchObject({ isLoading: false, player: { playing: false } });
});

test.each([
  ['over a slow connection', {}, false],
  ['while the server can’t be reached', { status: undefined }, false],
  ['without a connection', { status: undefined, isConnected: false }, true],
  ['after the server has refused it', { status: 404 }, true],
])('a video that doesn’t load %s', async (_reason, line, failed) => {
  const { result, wait, report } = await open();
  await wait(20);
  // After 20 seconds nothing has been decided yet. The line changes only now, and 40 seconds later
  // the video has failed if there is no connection or the server has refused it, but not if it is
  // merely slow or can't be reached.
  expect(result.current).toMatchObject({ failed: false, isLoading: true });
  Object.assign(mockLine, line);
  await wait(40);
  expect(result.current).toMatchObject({ failed, isLoading: true });
  // A video that plays after all takes back the failure.
  await report({ loaded: true, playing: true });
  expect(result.current).toMatchObject({ failed: false, isLoading: false });
});

test('a film goes on from where it was, however often it has to be tried again', async () => {
  const { result, report } = await open();
  await report({ loaded: true, playing: true, seconds: 61 });
  for (const round of [1, 2, 3]) {
    // The report of the failure doesn't name the 61 seconds, so the hook must have kept them by
    // itself for the next start.
    await report({ failed: true });
    await act(async () => result.current.tryAgain());
    expect(result.current).toMatchObject({ round, seconds: 61, player: { start: 61 } });
  }
});

test('a video that has ended can be played again, and shows that it loads once more', async () => {
  const { result, steering, report } = await open();
  await report({ loaded: true, playing: true, seconds: 61 });
  // One function is kept for all three reports, so they arrive within the same render.
  const { onStatus } = result.current.player;
  await act(async () => {
    // Android sends these reports in a row, before the button can change.
    onStatus({ ...NOT_LOADED, playing: true, finished: true });
    onStatus({ ...NOT_LOADED, playing: true });
    onStatus(NOT_LOADED);
  });
  // The last two reports no longer say `finished`, but the end must not be forgotten because of
  // them.
  expect(result.current).toMatchObject({ hasEnded: true, isLoading: false });
  await act(async () => result.current.playOrPause());
  expect(steering.seekTo).toHaveBeenCalledWith(0);
  // The same empty report that changed nothing at the end now means loading, because the button
  // was pressed in between.
  await report({});
  expect(result.current).toMatchObject({ hasEnded: false, isLoading: true });
});
