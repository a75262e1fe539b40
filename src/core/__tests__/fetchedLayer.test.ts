/*
 * Tests the hook that opens a layer once its data has loaded. Each `open` hands back control of
 * its own promise, so that data can arrive out of order, after the screen was left, or not at all.
 */
import { useFocusEffect } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';

import { showToast } from '../device/toast';
import { useFetchedLayer } from '../hooks/useFetchedLayer';

jest.mock('@react-navigation/native', () => ({ useFocusEffect: jest.fn() }));
jest.mock('../device/toast', () => ({ showToast: jest.fn() }));

test('a layer opens only if it is still wanted when its data arrives, and a toast tells if loading fails', async () => {
  let leaveScreen: void | (() => void);
  jest.mocked(useFocusEffect).mockImplementation((focus) => {
    // Runs the focus callback while rendering and keeps the cleanup it returns. Calling that later
    // stands for leaving the screen.
    leaveScreen = focus();
  });
  const { result } = await renderHook(() => useFetchedLayer<{ name: string }>());
  /** Opens a layer. Returns functions that let its data arrive or fail. */
  const open = async () => {
    const fetching = Promise.withResolvers<{ name: string }>();
    await act(async () => void result.current.open(fetching.promise));
    return {
      arrive: (name: string) => act(async () => fetching.resolve({ name })),
      fail: () => act(async () => fetching.reject(new Error())),
    };
  };

  const first = await open();
  const second = await open();
  // The first request ends last, and mustn't replace the layer that was asked for after it.
  await second.arrive('second');
  await first.arrive('first');
  expect(result.current.layer).toEqual({ name: 'second' });

  const late = await open();
  await act(async () => leaveScreen!());
  await late.arrive('late');
  expect(result.current.layer).toBeNull();
  // Data that is no longer wanted is dropped silently; it isn't a failure.
  expect(showToast).not.toHaveBeenCalled();

  await (await open()).fail();
  expect(showToast).toHaveBeenCalledWith('This could not be opened. Please try again.');
});
