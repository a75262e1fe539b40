/*
 * Tests voice recording together with the clip and music players, because all of them set the one
 * audio mode of the phone. The replaced audio module keeps that mode in `phone.mode` and each
 * recorder in `recorders`, where the tests look up what was set and released.
 */
import { PermissionsAndroid, Platform } from 'react-native';

import { createClip } from '../media/clipPlayer';
import { playSongs, resetPlayer } from '../media/musicPlayer';
import { startRecording } from '../media/recorder';
import { phone } from './fakes/audioPlayer';
import { AudioModule, recorders } from './fakes/audioRecorder';

jest.mock('expo-audio', () => ({
  ...jest.requireActual('expo-audio/src/RecordingConstants'),
  ...jest.requireActual('./fakes/audioPlaylist'),
  ...jest.requireActual('./fakes/audioPlayer'),
  ...jest.requireActual('./fakes/audioRecorder'),
}));

const start = () => startRecording(() => undefined);

beforeEach(() => {
  // The clock stands still until a test moves it, but `setImmediate` stays real, so that tests can
  // wait for pending promises.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('granted');
});

test('a voice is recorded in a format that every phone can play', async () => {
  const recording = await start();
  // Some time has to pass before the end. On Android, a recording that is stopped at once is
  // rejected, as the last test shows.
  jest.advanceTimersByTime(1000);
  expect(await recording?.stop()).toMatchObject({ uri: 'file:///voice.m4a', type: 'audio/m4a' });
  // The list is shared by the tests of this file, and exactly one recorder is expected, so no test
  // that records may come before this one.
  expect(recorders).toEqual([expect.objectContaining({ isReleased: true })]);
  expect(recorders[0]?.settings).toMatchObject({
    extension: '.m4a',
    sampleRate: 44100,
    numberOfChannels: 2,
    bitRate: 128000,
    ...(Platform.OS === 'ios'
      ? { outputFormat: 'aac ', audioQuality: 0 }
      : { outputFormat: 'mpeg4', audioEncoder: 'aac' }),
  });
});

// The start fails first while preparing, as a rejected promise, and then at `record`, as a thrown
// error. Both ways have to release the recorder and take back the recording mode.
test('if a recording can’t start, it frees the microphone, and other sounds play as before', async () => {
  const { prototype } = AudioModule.AudioRecorder;
  const refusal = new Error('In a phone call');
  jest.spyOn(prototype, 'prepareToRecordAsync').mockRejectedValueOnce(refusal);
  await expect(start()).rejects.toThrow(refusal);
  jest.spyOn(prototype, 'record').mockImplementationOnce(() => {
    throw refusal;
  });
  await expect(start()).rejects.toThrow(refusal);
  expect(recorders.slice(-2).map(({ isReleased }) => isReleased)).toEqual([true, true]);
  expect(phone.mode).toMatchObject({ allowsRecording: false, playsInSilentMode: true });
});

test('a sound that is played meanwhile doesn’t end a recording', async () => {
  const recording = await start();
  const clip = createClip('https://vellora.test/voice.m4a');
  clip.play();
  // Lets the promises behind `play` settle. Otherwise the mode would be checked before the clip
  // could have changed it.
  await new Promise(setImmediate);
  expect(phone.mode).toMatchObject({ allowsRecording: true, interruptionMode: 'doNotMix' });
  jest.advanceTimersByTime(1000);
  await recording?.stop();
  expect(phone.mode).toMatchObject({ allowsRecording: false });
  clip.release();
});

test('music that is started meanwhile doesn’t end a recording either, and plays on in the background', async () => {
  const recording = await start();
  await playSongs([{ url: 'https://vellora.test/song.mp3', title: 'Dawn', artist: 'Ada' }], 0);
  await new Promise(setImmediate);
  expect(phone.mode).toMatchObject({ allowsRecording: true, shouldPlayInBackground: true });
  jest.advanceTimersByTime(1000);
  await recording?.stop();
  // Ending the recording takes back only its own part of the mode. The music still needs the
  // background.
  expect(phone.mode).toMatchObject({ allowsRecording: false, shouldPlayInBackground: true });
  resetPlayer();
});

const testOnAndroid = Platform.OS === 'android' ? test : test.skip;
// The clock isn't moved between start and stop, so the recording has no length.
testOnAndroid('a recording that ends as soon as it has begun gives no broken file', async () => {
  const recording = await start();
  await expect(recording?.stop()).rejects.toThrow('Nothing was recorded');
});
