import type { AudioPlayer } from 'expo-audio';

import { platformName } from '../system/device';

/** How long nothing must have played before other apps go on, in milliseconds. */
const SILENCE = 1000;

/** The sounds, videos and recordings that need the session now. */
const users = new Set<unknown>();
let keeper: AudioPlayer | undefined;
let closing: ReturnType<typeof setTimeout> | undefined;

/**
 * An iPhone has one audio session for the whole app. The sound library closes it when a sound pauses, which
 * would also stop a video that has just started. The video library never closes it, so other apps would stay
 * silent after a video. An empty player keeps the session open, until nothing needs it any more.
 *
 * Call this when a sound or a video is heard, after `needSession`.
 */
export async function openSession() {
  if (platformName !== 'ios') return;
  const { createAudioPlayer } = await import('expo-audio');
  if (keeper || users.size === 0) return;
  keeper = createAudioPlayer(null, { keepAudioSessionActive: true });
  keeper.play();
}

/**
 * Must be called when a sound, a video or a recording starts and when it ends. After the last one, the session is
 * closed, as the music of other apps goes on only then.
 */
export function needSession(user: unknown, isNeeded: boolean) {
  if (isNeeded) users.add(user);
  else users.delete(user);
  clearTimeout(closing);
  if (users.size === 0) closing = setTimeout(close, SILENCE);
}

function close() {
  keeper?.release();
  keeper = undefined;
}
