import type { AudioMode } from 'expo-audio';
import { AppState, Platform } from 'react-native';

import { setAudioModeAsync as setMode } from './audioPlayer';

/** Plays the part of expo-audio's recorder, and of the phone that pauses it. */

const isIphone = Platform.OS === 'ios';

export const recorders: AudioRecorder[] = [];
let isInCall = false;
/** An iPhone closes its audio session for a call, and for an app in the background. */
let isSessionOpen = true;
/** An iPhone only records while the audio mode allows it. */
let isAllowed = !isIphone;

class AudioRecorder {
  uri = 'file:///voice.m4a';
  isReleased = false;
  private state: 'new' | 'prepared' | 'recording' | 'paused' | 'stopped' = 'new';
  private isPausedBySystem = false;
  /** When the microphone was turned on. Undefined while it is off. */
  private since: number | undefined;
  /** What was recorded before that, in milliseconds. */
  private before = 0;

  constructor(readonly settings: object) {
    recorders.push(this);
  }
  private get length() {
    return this.before + (this.since === undefined ? 0 : Date.now() - this.since);
  }
  private turnOff() {
    this.before = this.length;
    this.since = undefined;
  }

  get isRecording() {
    return this.since !== undefined;
  }
  /** An iPhone only knows it while it records. */
  get currentTime() {
    return isIphone && !this.isRecording ? 0 : this.length / 1000;
  }
  async prepareToRecordAsync() {
    this.state = 'prepared';
  }
  record() {
    this.isPausedBySystem = false;
    if (!isIphone && this.isRecording) throw new Error('It records already');
    if (!isAllowed) throw new Error('The audio mode allows no recording');
    if (this.state !== 'prepared' && this.state !== 'paused') return;
    // If an iPhone refuses, the library takes the recorder for running all the same.
    this.state = 'recording';
    if (!isIphone || isSessionOpen) this.since = Date.now();
  }
  pause() {
    this.isPausedBySystem = false;
    if (this.state !== 'recording') return;
    this.turnOff();
    this.state = 'paused';
  }
  /** Only Android answers. The answer lacks an address if nothing was recorded. */
  async stop(): Promise<object | undefined> {
    const hasSound = this.length > 0;
    this.turnOff();
    this.state = 'stopped';
    return isIphone ? undefined : hasSound ? { url: this.uri } : {};
  }
  /** Frees the microphone. */
  release() {
    this.turnOff();
    this.state = 'stopped';
    this.isReleased = true;
  }

  endForMode() {
    if (!this.isRecording) return;
    this.turnOff();
    this.state = 'stopped';
  }
  pauseForSystem() {
    if (this.state !== 'recording') return;
    this.pause();
    this.isPausedBySystem = true;
  }
  resumeAfterSystemPause() {
    if (this.isPausedBySystem && this.state === 'paused') this.record();
  }
}

export const AudioModule = { AudioRecorder };
export async function setAudioModeAsync(mode: Partial<AudioMode>) {
  await setMode(mode);
  if (!isIphone) return;
  isAllowed = !!mode.allowsRecording;
  if (!isAllowed) recorders.forEach((recorder) => recorder.endForMode());
}
export const requestRecordingPermissionsAsync = async () => ({ granted: true });
export async function setIsAudioActiveAsync() {
  if (isInCall) throw new Error('A call is more important');
  isSessionOpen = true;
}

/** What happens to the phone during a recording. */
export const phone = {
  leaveApp() {
    AppState.currentState = 'background';
    recorders.forEach((recorder) => recorder.pauseForSystem());
    isSessionOpen = false;
  },
  returnToApp() {
    recorders.forEach((recorder) => recorder.resumeAfterSystemPause());
    AppState.currentState = 'active';
  },
  /** Android doesn't pause a recording for a call, unless the call covers the app. */
  ring() {
    isInCall = true;
    if (isIphone) recorders.forEach((recorder) => recorder.pauseForSystem());
    isSessionOpen = false;
  },
  hangUp() {
    isInCall = false;
    isSessionOpen = true;
    if (isIphone) recorders.forEach((recorder) => recorder.resumeAfterSystemPause());
  },
};
