import type { AudioRecorder } from 'expo-audio';
import { PermissionsAndroid } from 'react-native';

import { allowRecording } from './audioMode';
import { platformName } from './device';
import type { FilePart } from './files';
import { soundAlone } from './soleSound';

export interface Recording {
  /** Ends the recording and returns its file. */
  stop(): Promise<FilePart>;
}

/** Android shows this text to people who have refused the permission before. */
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

/**
 * Pauses all other sounds and starts to record. Returns null if the app isn't allowed to use the microphone.
 */
export async function startRecording(): Promise<Recording | null> {
  if (!(await mayRecord())) return null;
  soundAlone();
  const audio = await import('expo-audio');
  const { ios, android, ...settings } = audio.RecordingPresets.HIGH_QUALITY;
  // The recorder expects the settings of its platform among the general ones.
  const own = platformName === 'ios' ? { ...ios, audioQuality: audio.AudioQuality.MIN } : android;
  let recorder: AudioRecorder | undefined;
  const free = () => {
    // Otherwise it could keep the microphone until the next garbage collection.
    recorder?.release();
    return allowRecording(false).catch(() => undefined);
  };
  try {
    await allowRecording(true);
    const made = new audio.AudioModule.AudioRecorder({ ...settings, ...own });
    recorder = made;
    await made.prepareToRecordAsync();
    made.record();
    return { stop: () => end(made).finally(free) };
  } catch (failure) {
    await free();
    throw failure;
  }
}

async function end(recorder: AudioRecorder): Promise<FilePart> {
  // Android leaves a broken file, and tells so only here, if the recording ends as soon as it has begun.
  const ended = (await recorder.stop()) as { url?: string } | undefined;
  if (!recorder.uri || (platformName === 'android' && !ended?.url)) {
    throw new Error('Nothing was recorded');
  }
  return { uri: recorder.uri, type: 'audio/m4a', name: 'recording.m4a' };
}
