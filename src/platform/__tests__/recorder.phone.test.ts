import { PermissionsAndroid, Platform } from 'react-native';

import { createClip } from '../clipPlayer';
import { startRecording } from '../recorder';
import { phone } from './fakes/audioPlayer';

const mockMade = jest.fn();
const mockPrepare = jest.fn(async () => undefined);

jest.mock('expo-audio', () => ({
  ...jest.requireActual('expo-audio/src/RecordingConstants'),
  ...jest.requireActual('./fakes/audioPlayer'),
  requestRecordingPermissionsAsync: async () => ({ granted: true }),
  AudioModule: {
    AudioRecorder: class {
      uri = 'file:///voice.m4a';
      prepareToRecordAsync = () => mockPrepare();
      record = () => undefined;
      stop = async () => undefined;
      constructor(settings: object) {
        mockMade(settings);
      }
    },
  },
}));

beforeEach(() => void jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('granted'));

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
});

test('if a recording can’t start, the audio mode is reset, so that other sounds play as before', async () => {
  mockPrepare.mockRejectedValueOnce(new Error('In a phone call'));
  await expect(startRecording()).rejects.toThrow('In a phone call');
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
