import { untilLoaded } from '../untilLoaded';

test('a part that could not be fetched is asked for until it comes', async () => {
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
