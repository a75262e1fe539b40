import { act, renderHook } from '@testing-library/react-native';

import { NOT_LOADED } from '../media/playback';
import { useVideo } from '../media/useVideo';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

async function open() {
  jest.useFakeTimers();
  const { result } = await renderHook(useVideo);
  const steering = { play: jest.fn(), pause: jest.fn(), seekTo: jest.fn() };
  result.current.player.steering.current = steering;
  const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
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
  expect(steering.seekTo).toHaveBeenCalledWith(13);
  // It waits for more of its file.
  await report({ seconds: 13 });
  await wait(9);
  expect(result.current).toMatchObject({ failed: false, isLoading: true });
  await act(async () => result.current.playOrPause());
  expect(steering.pause).toHaveBeenCalledTimes(1);
});

test('a video of which nothing has loaded after 8 seconds counts as failed, until it plays after all', async () => {
  const { result, wait, report } = await open();
  await wait(7.9);
  expect(result.current.failed).toBe(false);
  await wait(0.2);
  expect(result.current.failed).toBe(true);
  await report({ loaded: true, playing: true });
  expect(result.current.failed).toBe(false);
});
