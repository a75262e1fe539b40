import { act, renderHook } from '@testing-library/react-native';

import { startRecording } from '@/platform/recorder';

import { useRecorder } from '../media/useRecorder';

jest.mock('@/platform/recorder', () => ({ startRecording: jest.fn() }));

const file = { uri: 'file:///voice.m4a', type: 'audio/m4a', name: 'voice.m4a' };

test('a recording that starts after the component was unmounted is stopped at once', async () => {
  const stop = jest.fn(async () => file);
  let allow = (_recording: { stop: typeof stop }) => {};
  jest.mocked(startRecording).mockReturnValue(new Promise((begin) => (allow = begin)));

  const { result, unmount } = await renderHook(useRecorder);
  await act(async () => void result.current.start());
  await unmount();
  expect(stop).not.toHaveBeenCalled();
  await act(async () => allow({ stop }));
  expect(stop).toHaveBeenCalledTimes(1);
});

test('`stop` returns the recording, and `start` can then be called again', async () => {
  const begin = jest.mocked(startRecording).mockResolvedValue({ stop: async () => file });
  begin.mockClear();
  const { result } = await renderHook(useRecorder);
  await act(() => Promise.all([result.current.start(), result.current.start()]));
  expect(begin).toHaveBeenCalledTimes(1);
  expect(result.current.seconds).toBe(0);
  await act(async () => expect(await result.current.stop()).toEqual(file));
  expect(result.current.seconds).toBeUndefined();
  await act(() => result.current.start());
  expect(begin).toHaveBeenCalledTimes(2);
});
