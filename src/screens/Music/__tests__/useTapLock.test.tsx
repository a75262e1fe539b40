/*
 * Checks with fake timers that useTapLock drops taps during its lock time.
 */
import { renderHook } from '@testing-library/react-native';

import { useTapLock } from '../components/useTapLock';

test('taps that follow another do nothing until its time is over', async () => {
  jest.useFakeTimers();
  const play = jest.fn();
  const { result } = await renderHook(() => useTapLock(5000));
  const tapAfter = (time: number, song: string) => {
    jest.advanceTimersByTime(time);
    result.current(() => play(song));
  };

  tapAfter(1000, 'first');
  tapAfter(200, 'first');
  // 200 + 4799 = 4999 ms after the first tap, still locked. The ignored tap at 200 didn't restart
  // the time.
  tapAfter(4799, 'second');
  expect(play.mock.calls).toEqual([['first']]);
  tapAfter(1, 'second');
  expect(play.mock.calls).toEqual([['first'], ['second']]);
});
