/*
 * Checks that a failed load is repeated without the caller noticing: the first attempt fails, and
 * the second delivers within ten seconds of the test's clock.
 */
import { untilLoaded } from '../system/untilLoaded';

test('a part of the app that could not be loaded is requested again until it arrives', async () => {
  jest.useFakeTimers();
  const load = jest
    .fn()
    .mockRejectedValueOnce(new Error('Offline'))
    .mockResolvedValue('the player');
  const loaded = untilLoaded(load);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await loaded).toBe('the player');
  expect(load).toHaveBeenCalledTimes(2);
});
