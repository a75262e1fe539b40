/*
 * Checks the recording hook in two ways. The first tests replace `startRecording`, so that they
 * can decide when a recording begins. The group for phones uses the real one on top of fake audio
 * and keep-awake modules, and its `phone` plays the part of calls and of leaving the app. There,
 * fake time moves the recording forward.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState, PermissionsAndroid } from 'react-native';

import { phone } from '@/platform/__tests__/fakes/audioRecorder';
import { screen } from '@/platform/__tests__/fakes/keepAwake';
import { startRecording } from '@/platform/media/recorder';
import { showNativeToast } from '@/platform/screen/nativeToast';

import { useRecorder } from '../media/useRecorder';

jest.mock('@/platform/screen/nativeToast', () => ({ showNativeToast: jest.fn(() => true) }));
jest.mock('@/platform/media/recorder', () => ({ startRecording: jest.fn() }));
jest.mock('expo-audio', () => ({
  ...jest.requireActual('expo-audio/src/RecordingConstants'),
  ...jest.requireActual('@/platform/__tests__/fakes/audioPlayer'),
  ...jest.requireActual('@/platform/__tests__/fakes/audioRecorder'),
}));
jest.mock('expo-keep-awake', () => jest.requireActual('@/platform/__tests__/fakes/keepAwake'));

const file = { uri: 'file:///voice.m4a', type: 'audio/m4a', name: 'voice.m4a' };

test('a recording that starts after the component was unmounted is stopped at once', async () => {
  const stop = jest.fn(async () => file);
  let allow = (_recording: { stop: typeof stop }) => {};
  // The start stays pending until `allow` is called, as if the question for permission were still
  // open.
  jest.mocked(startRecording).mockReturnValue(new Promise((begin) => (allow = begin)));

  const { result, unmount } = await renderHook(useRecorder);
  await act(async () => void result.current.start());
  await unmount();
  // Nothing has been recorded so far, so there is nothing to stop. The hook has to remember the
  // unmounting until the recording arrives.
  expect(stop).not.toHaveBeenCalled();
  await act(async () => allow({ stop }));
  expect(stop).toHaveBeenCalledTimes(1);
});

test('`stop` returns the recording, and `start` can then be called again', async () => {
  const begin = jest.mocked(startRecording).mockResolvedValue({ stop: async () => file });
  begin.mockClear();
  const { result } = await renderHook(useRecorder);
  // Both calls happen before the first has finished, and only one recording may begin.
  await act(() => Promise.all([result.current.start(), result.current.start()]));
  expect(begin).toHaveBeenCalledTimes(1);
  // Zero means that a recording has begun, while undefined means that there is none.
  expect(result.current.seconds).toBe(0);
  await act(async () => expect(await result.current.stop()).toEqual(file));
  expect(result.current.seconds).toBeUndefined();
  await act(() => result.current.start());
  expect(begin).toHaveBeenCalledTimes(2);
});

describe('on a phone', () => {
  const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

  beforeEach(() => {
    jest.useFakeTimers();
    AppState.currentState = 'active';
    jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('granted');
    // `requireActual` gets round the mock above, so the real function runs on the fake phone.
    const { startRecording: start } = jest.requireActual('@/platform/media/recorder');
    jest.mocked(startRecording).mockImplementation(start);
  });
  afterEach(() => jest.useRealTimers());

  test('the screen stays on during a recording, and its length is shown if the phone is locked by hand', async () => {
    const { result } = await renderHook(useRecorder);
    await act(() => result.current.start());
    await pass(60);
    expect([result.current.seconds, screen.staysOn]).toEqual([60, true]);
    phone.leaveApp();
    await pass(600);
    // The ten minutes outside the app don't count. After the return, 60 and 5.9 seconds make 65.9,
    // which is shown as 65.
    expect(result.current.seconds).toBe(60);
    phone.returnToApp();
    await pass(5.9);
    expect(result.current.seconds).toBe(65);
    await act(() => result.current.stop());
    // The screen is checked only after a further second, not at the very moment of stopping.
    await pass(1);
    expect(screen.staysOn).toBe(false);
  });

  test('a recording goes on after a call, also if the member has returned to the app during the call', async () => {
    const { result } = await renderHook(useRecorder);
    await act(() => result.current.start());
    await pass(10);
    phone.ring();
    phone.leaveApp();
    await pass(60);
    phone.returnToApp();
    await pass(1);
    phone.hangUp();
    await pass(20);
    // Ten seconds before the call and twenty after it make 30, with one second of tolerance. The
    // 61 seconds of the call are left out.
    expect(result.current.seconds).toBeGreaterThanOrEqual(29);
    expect(result.current.seconds).toBeLessThanOrEqual(31);
    await act(() => result.current.stop());
  });

  test('a recording that is discarded while it starts is gone without a word, and the next one works', async () => {
    const { result } = await renderHook(useRecorder);
    // The three calls follow each other without waiting, so `stop` comes while the first start is
    // still under way.
    await act(async () => {
      void result.current.start();
      void result.current.stop();
      void result.current.start();
    });
    await pass(5);
    expect(showNativeToast).not.toHaveBeenCalled();
    // The count belongs to the second recording alone, which `stop` then returns as a file.
    expect(result.current.seconds).toBe(5);
    await act(async () => expect(await result.current.stop()).toMatchObject({ type: 'audio/m4a' }));
  });
});
