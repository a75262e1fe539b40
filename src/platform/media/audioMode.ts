import type { AudioMode } from 'expo-audio';

import { platformName } from '../system/device';
import { needSession } from './audioSession';

/** Sounds are heard even if the phone is set to silent, and other apps pause. */
export const aloud: Partial<AudioMode> = { playsInSilentMode: true, interruptionMode: 'doNotMix' };

/** During a recording, other apps may continue to play. */
const besideRecording: Partial<AudioMode> = { playsInSilentMode: true };

/** At most this many milliseconds after its start or pause, a video changes the audio mode of an iPhone. */
const VIDEO_RESTS = 500;

let mode = besideRecording;
/** How many recordings run. A discarded one may end only after the next one has started. */
let recordings = 0;
let again: ReturnType<typeof setTimeout> | undefined;

async function apply() {
  const { setAudioModeAsync } = await import('expo-audio');
  await setAudioModeAsync({
    ...mode,
    allowsRecording: recordings > 0,
    // Otherwise an iPhone would start the music again when the member opens the app, if it was ever paused by
    // pulling out the headphones. Other sounds pause by themselves in the background.
    shouldPlayInBackground: true,
  });
}

const tryToApply = () => apply().catch(() => undefined);

/**
 * Sets how sounds are played. The mode applies to the whole app, so it has to be set before each sound. If
 * the phone refuses, for example during a call, the previous mode stays.
 */
export async function setAudioMode(next: Partial<AudioMode>) {
  mode = next;
  await tryToApply();
  // A video may have paused for this sound.
  restoreAudioMode();
}

/**
 * Call this when a video starts or pauses while another sound plays. On an iPhone, the video library then
 * lets other apps play too. That also removes the music from the lock screen, so the mode is set again.
 */
export function restoreAudioMode() {
  if (platformName !== 'ios') return;
  clearTimeout(again);
  again = setTimeout(tryToApply, VIDEO_RESTS);
}

/**
 * Must be called once before each recording, and once after it. An iPhone records only if the mode allows it,
 * but then all sounds play as in a call. If a sound starts during the recording, its mode stays when the
 * recording ends.
 */
export async function allowRecording(allowed: boolean) {
  recordings += allowed ? 1 : -1;
  needSession('recording', recordings > 0);
  if (allowed) mode = besideRecording;
  await apply();
}
