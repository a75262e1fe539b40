import { PermissionsAndroid } from 'react-native';

import { platformName } from './device';
import type { FilePart } from './files';
import { soundAlone } from './soleSound';

export interface Recording {
  /** Ends it; the file holds what was said. */
  stop(): Promise<FilePart>;
}

/** What an Android phone says to somebody who has refused before. */
const WHY = {
  title: 'Permissions for record audio',
  message: 'Give permission to your device to record audio',
  buttonPositive: 'ok',
};

async function mayRecord(): Promise<boolean> {
  if (platformName === 'android') {
    const { PERMISSIONS, RESULTS } = PermissionsAndroid;
    return (await PermissionsAndroid.request(PERMISSIONS.RECORD_AUDIO, WHY)) === RESULTS.GRANTED;
  }
  const { requestRecordingPermissionsAsync } = await import('expo-audio');
  return (await requestRecordingPermissionsAsync()).granted;
}

/** Begins at once, with every other sound paused. Null where the app may not use the microphone. */
export async function startRecording(): Promise<Recording | null> {
  if (!(await mayRecord())) return null;
  soundAlone();
  const audio = await import('expo-audio');
  await audio.setAudioModeAsync({ allowsRecording: true, playsInSilentMode: true });
  const { ios, android, ...settings } = audio.RecordingPresets.HIGH_QUALITY;
  // The recorder itself reads the phone's own settings only beside the others.
  const own = platformName === 'ios' ? { ...ios, audioQuality: audio.AudioQuality.MIN } : android;
  const recorder = new audio.AudioModule.AudioRecorder({ ...settings, ...own });
  await recorder.prepareToRecordAsync();
  recorder.record();
  return {
    async stop() {
      await recorder.stop();
      // An iPhone would play on through the small speaker at the ear.
      await audio.setAudioModeAsync({ allowsRecording: false });
      if (!recorder.uri) throw new Error('Nothing was recorded');
      return { uri: recorder.uri, type: 'audio/m4a', name: 'recording.m4a' };
    },
  };
}
