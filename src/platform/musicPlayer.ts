import type { AudioPlaylist } from 'expo-audio';

let serve: (queue: AudioPlaylist) => void = () => undefined;
let player: Promise<AudioPlaylist> | undefined;

/**
 * Lets the lock screen, the notification and a headset steer the music, from the moment that a queue
 * plays: play, pause, next and previous.
 */
export function registerPlaybackService() {
  serve = (queue) => {
    let shown = false;
    queue.addListener('playlistStatusUpdate', ({ playing, trackCount }) => {
      if (playing && !shown) {
        shown = true;
        queue.setActiveForLockScreen(true, {}, { showNextTrack: true, showPreviousTrack: true });
      } else if (trackCount === 0 && shown) {
        shown = false;
        queue.clearLockScreenControls();
      }
    });
  };
}

async function createPlayer(): Promise<AudioPlaylist> {
  const { createAudioPlaylist, setAudioModeAsync } = await import('expo-audio');
  await setAudioModeAsync({
    playsInSilentMode: true,
    shouldPlayInBackground: true,
    interruptionMode: 'doNotMix',
  });
  const queue = createAudioPlaylist({ updateInterval: 1000 });
  serve(queue);
  return queue;
}

/** The one background player, made on the first call. A set-up that failed can be tried again. */
export function setUpPlayer(): Promise<AudioPlaylist> {
  player ??= createPlayer().catch((failure) => {
    player = undefined;
    throw failure;
  });
  return player;
}

/** Stops the music and empties the queue. */
export async function resetPlayer(): Promise<void> {
  const queue = await player;
  queue?.pause();
  queue?.clear();
}
