import { PermissionsAndroid, Platform } from 'react-native';

import { startRecording } from '../recorder';

const mockMade = jest.fn();

jest.mock('expo-audio', () => ({
  ...jest.requireActual('expo-audio/src/RecordingConstants'),
  requestRecordingPermissionsAsync: async () => ({ granted: true }),
  setAudioModeAsync: async () => undefined,
  AudioModule: {
    AudioRecorder: class {
      uri = 'file:///voice.m4a';
      prepareToRecordAsync = async () => undefined;
      record = () => undefined;
      stop = async () => undefined;
      constructor(settings: object) {
        mockMade(settings);
      }
    },
  },
}));

test('a voice is recorded as every phone can play it', async () => {
  jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('granted');
  const recording = await startRecording();
  expect(mockMade).toHaveBeenCalledWith(
    expect.objectContaining({
      ...{ extension: '.m4a', sampleRate: 44100, numberOfChannels: 2, bitRate: 128000 },
      ...(Platform.OS === 'ios'
        ? { outputFormat: 'aac ', audioQuality: 0 }
        : { outputFormat: 'mpeg4', audioEncoder: 'aac' }),
    }),
  );
  expect(await recording?.stop()).toMatchObject({ uri: 'file:///voice.m4a', type: 'audio/m4a' });
});
