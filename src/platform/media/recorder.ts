import type { AudioRecorder } from 'expo-audio';
import { PermissionsAndroid } from 'react-native';

import type { FilePart } from '../files/files';
import { stayAwake } from '../screen/awake';
import { platformName } from '../system/device';
import { isInForeground } from '../system/foreground';
import { allowRecording } from './audioMode';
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
 * Pauses all other sounds and starts to record. The screen stays on meanwhile, because a phone pauses the
 * recording when the app leaves the foreground. `onLength` is called twice a second with the length of what was
 * recorded, in seconds. Returns null if the app isn't allowed to use the microphone.
 */
export async function startRecording(
  onLength: (seconds: number) => void,
): Promise<Recording | null> {
  if (!(await mayRecord())) return null;
  soundAlone();
  const audio = await import('expo-audio');
  const { ios, android, ...settings } = audio.RecordingPresets.HIGH_QUALITY;
  // The recorder expects the settings of its platform among the general ones.
  const own = platformName === 'ios' ? { ...ios, audioQuality: audio.AudioQuality.MIN } : android;
  const sleep = stayAwake();
  let recorder: AudioRecorder | undefined;
  const free = () => {
    sleep();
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
    const endWatch = watch(made, onLength);
    return {
      stop: () => {
        endWatch();
        return end(made).finally(free);
      },
    };
  } catch (failure) {
    await free();
    throw failure;
  }
}

/**
 * Reports the length of a recording until the returned function is called.
 *
 * The library pauses a recording while the app is in the background, on an iPhone also during a call, and
 * resumes it afterwards. An iPhone can refuse that, for example if the member returns to the app during the
 * call. The library doesn't notice this, and would ignore `record` without a pause before it.
 */
function watch(recorder: AudioRecorder, onLength: (seconds: number) => void): () => void {
  let isOver = false;
  const resume = async () => {
    const { setIsAudioActiveAsync } = await import('expo-audio');
    await setIsAudioActiveAsync(true);
    if (isOver || recorder.isRecording) return;
    recorder.pause();
    recorder.record();
  };
  const timer = setInterval(() => {
    // An iPhone knows the length only while it records.
    if (recorder.isRecording) onLength(recorder.currentTime);
    else if (platformName === 'ios' && isInForeground()) resume().catch(() => undefined);
  }, 500);
  return () => {
    isOver = true;
    clearInterval(timer);
  };
}

async function end(recorder: AudioRecorder): Promise<FilePart> {
  // Android leaves a broken file, and tells so only here, if the recording ends as soon as it has begun.
  const ended = (await recorder.stop()) as { url?: string } | undefined;
  if (!recorder.uri || (platformName === 'android' && !ended?.url)) {
    throw new Error('Nothing was recorded');
  }
  return { uri: recorder.uri, type: 'audio/m4a', name: 'recording.m4a' };
}
