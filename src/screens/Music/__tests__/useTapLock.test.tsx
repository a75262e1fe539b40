import { renderHook } from '@testing-library/react-native';

import { useTapLock } from '../components/useTapLock';

test('taps that follow another do nothing until its time is over', async () => {
  jest.useFakeTimers({ now: 0 });
  const play = jest.fn();
  const { result } = await renderHook(() => useTapLock(5000));
  const tapAt = (time: number, song: string) => {
    jest.setSystemTime(time);
    result.current(() => play(song));
  };

  tapAt(1000, 'first');
  tapAt(1200, 'first');
  tapAt(5999, 'second');
  expect(play.mock.calls).toEqual([['first']]);
  tapAt(6000, 'second');
  expect(play.mock.calls).toEqual([['first'], ['second']]);
});
