import type { AudioMode } from 'expo-audio';

import { platformName } from './device';

/** Lets a sound be heard even if the phone is silent, while other apps pause. */
export const aloud: Partial<AudioMode> = { playsInSilentMode: true, interruptionMode: 'doNotMix' };

/** Beside a recording, other apps may go on to play. */
const besideRecording: Partial<AudioMode> = { playsInSilentMode: true };

/** After this many milliseconds, a video that has started or paused has changed an iPhone's mode. */
const VIDEO_RESTS = 500;

let mode = besideRecording;
let isRecording = false;
let again: ReturnType<typeof setTimeout> | undefined;

async function apply() {
  const { setAudioModeAsync } = await import('expo-audio');
  await setAudioModeAsync({ ...mode, allowsRecording: isRecording });
}

const tryToApply = () => apply().catch(() => undefined);

/**
 * Says how the next sound is played. The mode belongs to the whole app, so it has to be set before each start.
 * If the phone refuses, for example during a call, sounds play as they did before.
 */
export async function setAudioMode(next: Partial<AudioMode>) {
  mode = next;
  await tryToApply();
  // A video may have paused for this sound.
  restoreAudioMode();
}

/**
 * Call this when a video changes beside another sound. On an iPhone, the video library then lets other apps play
 * too, which also takes music off the lock screen.
 */
export function restoreAudioMode() {
  if (platformName !== 'ios') return;
  clearTimeout(again);
  again = setTimeout(tryToApply, VIDEO_RESTS);
}

/**
 * An iPhone records only while the mode allows it, but then plays all sounds as in a call. A sound that starts
 * meanwhile keeps its own mode when the recording ends.
 */
export async function allowRecording(allowed: boolean) {
  isRecording = allowed;
  if (allowed) mode = besideRecording;
  await apply();
}
