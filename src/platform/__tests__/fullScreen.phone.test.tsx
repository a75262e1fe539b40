/*
 * Turns the screen through the hook and checks the order in which orientations are locked. The
 * mocked `lockAsync` records each call, and the list grows throughout the test.
 */
import { act, renderHook } from '@testing-library/react-native';
import { lockAsync } from 'expo-screen-orientation';

import { useFullScreen } from '../screen/fullScreen';

jest.mock('expo-screen-orientation', () => ({
  OrientationLock: { LANDSCAPE: 'landscape', PORTRAIT_UP: 'portrait' },
  lockAsync: jest.fn(async () => undefined),
}));

const locks = () => jest.mocked(lockAsync).mock.calls.flat();

test('the screen is in landscape while a video fills it, and in portrait again when the page closes', async () => {
  const { result, unmount } = await renderHook(useFullScreen);
  expect(locks()).toEqual([]);
  await act(async () => result.current.turn());
  expect([result.current.isFull, ...locks()]).toEqual([true, 'landscape']);
  await act(async () => result.current.turn());
  expect([result.current.isFull, ...locks()]).toEqual([false, 'landscape', 'portrait']);
  await act(async () => result.current.turn());
  await unmount();
  // Lets work that unmounting has started finish before the locks are read.
  await act(async () => undefined);
  // Skips the two locks of the first round.
  expect(locks().slice(2)).toEqual(['landscape', 'portrait']);
});
