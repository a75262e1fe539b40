import { PermissionsAndroid, Platform } from 'react-native';

import { createClip } from '../clipPlayer';
import { playSongs, resetPlayer } from '../musicPlayer';
import { startRecording } from '../recorder';
import { phone } from './fakes/audioPlayer';

const mockMade = jest.fn();
const mockPrepare = jest.fn(async () => undefined);
const mockRecord = jest.fn();
/** Frees the microphone. */
const mockRelease = jest.fn();
/** Only Android answers. The answer lacks an address if nothing was recorded. */
const mockStop = jest.fn(async (): Promise<object | undefined> =>
  Platform.OS === 'android' ? { url: 'file:///voice.m4a' } : undefined,
);

jest.mock('expo-audio', () => ({
  ...jest.requireActual('expo-audio/src/RecordingConstants'),
  ...jest.requireActual('./fakes/audioPlaylist'),
  ...jest.requireActual('./fakes/audioPlayer'),
  requestRecordingPermissionsAsync: async () => ({ granted: true }),
  AudioModule: {
    AudioRecorder: class {
      uri = 'file:///voice.m4a';
      prepareToRecordAsync = () => mockPrepare();
      record = () => mockRecord();
      stop = () => mockStop();
      release = () => mockRelease();
      constructor(settings: object) {
        mockMade(settings);
      }
    },
  },
}));

beforeEach(() => {
  mockRelease.mockClear();
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('granted');
});

test('a voice is recorded in a format that every phone can play', async () => {
  const recording = await startRecording();
  expect(mockMade).toHaveBeenCalledWith(
    expect.objectContaining({
      extension: '.m4a',
      sampleRate: 44100,
      numberOfChannels: 2,
      bitRate: 128000,
      ...(Platform.OS === 'ios'
        ? { outputFormat: 'aac ', audioQuality: 0 }
        : { outputFormat: 'mpeg4', audioEncoder: 'aac' }),
    }),
  );
  expect(await recording?.stop()).toMatchObject({ uri: 'file:///voice.m4a', type: 'audio/m4a' });
  expect(mockRelease).toHaveBeenCalledTimes(1);
});

test('if a recording can’t start, it frees the microphone, and other sounds play as before', async () => {
  mockPrepare.mockRejectedValueOnce(new Error('In a phone call'));
  await expect(startRecording()).rejects.toThrow('In a phone call');
  mockRecord.mockImplementationOnce(() => {
    throw new Error('Another app records');
  });
  await expect(startRecording()).rejects.toThrow('Another app records');
  expect(mockRelease).toHaveBeenCalledTimes(2);
  expect(phone.mode).toMatchObject({ allowsRecording: false, playsInSilentMode: true });
});

test('a sound that is played meanwhile doesn’t end a recording', async () => {
  const recording = await startRecording();
  const clip = createClip('https://vellora.test/voice.m4a');
  clip.play();
  await new Promise(setImmediate);
  expect(phone.mode).toMatchObject({ allowsRecording: true, interruptionMode: 'doNotMix' });
  await recording?.stop();
  expect(phone.mode).toMatchObject({ allowsRecording: false });
  clip.release();
});

test('music that is started meanwhile doesn’t end a recording either, and plays on in the background', async () => {
  const recording = await startRecording();
  await playSongs([{ url: 'https://vellora.test/song.mp3', title: 'Dawn', artist: 'Ada' }], 0);
  await new Promise(setImmediate);
  expect(phone.mode).toMatchObject({ allowsRecording: true, shouldPlayInBackground: true });
  await recording?.stop();
  expect(phone.mode).toMatchObject({ allowsRecording: false, shouldPlayInBackground: true });
  resetPlayer();
});

const testOnAndroid = Platform.OS === 'android' ? test : test.skip;
testOnAndroid('a recording that ends as soon as it has begun gives no broken file', async () => {
  const recording = await startRecording();
  mockStop.mockResolvedValueOnce({});
  await expect(recording?.stop()).rejects.toThrow('Nothing was recorded');
});
