/*
 * Runs the hook for a playing video with and without a screen reader, and checks that `turn`
 * reverses whatever state the buttons are in after ten seconds.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import { useFading } from '../media/useFading';

test.each([false, true])(
  'with a screen reader (%s), the buttons on a video stay',
  async (isRead) => {
    jest.useFakeTimers();
    jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(isRead);
    const { result } = await renderHook(() => useFading(true));
    // The asynchronous variant also lets the answer about the screen reader arrive between timers.
    await act(() => jest.advanceTimersByTimeAsync(10_000));
    expect(result.current.isShown).toBe(isRead);
    await act(async () => result.current.turn());
    expect(result.current.isShown).toBe(!isRead);
  },
);
