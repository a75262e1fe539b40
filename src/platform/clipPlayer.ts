import type { AudioPlayer } from 'expo-audio';

import type { FilePart } from './files';
import { forgetSound, soundAlone } from './soleSound';
import { untilLoaded } from './untilLoaded';

/** The playback state of a sound or a video. */
export interface Playback {
  seconds: number;
  length: number;
  playing: boolean;
  /** True only in the report in which the end was reached. */
  finished: boolean;
  loaded: boolean;
  /** The file couldn't be loaded or played. `play` tries again. */
  failed: boolean;
}

export interface Clip {
  /**
   * Plays the sound, and pauses any other sound of the app. `onSilenced` is called when this sound is paused
   * in the same way.
   */
  play(onSilenced?: () => void): void;
  pause(): void;
  /** Pauses and returns to the start. */
  stop(): void;
  seekTo(seconds: number): void;
  setMuted(muted: boolean): void;
  /** Must be called when the clip is no longer needed. Otherwise it stays in memory. */
  release(): void;
  onStatus(listener: (status: Playback) => void): () => void;
}

/**
 * Plays sounds through the earpiece, even if the phone is silent or another app is open. Other apps become
 * quieter meanwhile.
 */
export async function playAtTheEar(shouldPlayInBackground = true) {
  try {
    const { setAudioModeAsync } = await import('expo-audio');
    await setAudioModeAsync({
      allowsRecording: false,
      playsInSilentMode: true,
      interruptionMode: 'duckOthers',
      shouldRouteThroughEarpiece: true,
      shouldPlayInBackground,
    });
  } catch {
    // Sounds then play as they did before.
  }
}

let library: Promise<typeof import('expo-audio')> | undefined;
const loadLibrary = () => (library ??= untilLoaded(() => import('expo-audio')));

/** Starts to load a sound, without playing it. */
export function createClip(url: string): Clip {
  const listeners = new Set<(status: Playback) => void>();
  let released = false;
  let failed = false;
  const loading = loadLibrary().then(({ createAudioPlayer }) => {
    const player = createAudioPlayer(url, { updateInterval: 250 });
    player.addListener('playbackStatusUpdate', (status) => {
      const { currentTime, duration, playing, didJustFinish, isLoaded, error } = status;
      failed = !!error;
      listeners.forEach((listener) =>
        listener({
          seconds: currentTime,
          length: duration,
          playing,
          finished: didJustFinish,
          loaded: isLoaded,
          failed,
        }),
      );
    });
    return player;
  });
  const change = (work: (player: AudioPlayer) => void) =>
    void loading.then((player) => !released && work(player));
  const pause = () => change((player) => player.pause());

  let tellSilenced: (() => void) | undefined;
  const sound = {
    pause: () => {
      pause();
      tellSilenced?.();
    },
  };

  return {
    play: (onSilenced) =>
      change((player) => {
        tellSilenced = onSilenced;
        soundAlone(sound);
        if (failed) player.replace(url);
        player.play();
      }),
    pause,
    stop: () =>
      change((player) => {
        player.pause();
        void player.seekTo(0);
      }),
    seekTo: (seconds) => change((player) => void player.seekTo(seconds)),
    setMuted: (muted) =>
      change((player) => {
        player.muted = muted;
      }),
    release: () => {
      released = true;
      listeners.clear();
      forgetSound(sound);
      void loading.then((player) => player.remove());
    },
    onStatus: (listener) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

/** How long to wait for the length of a file, in milliseconds. A broken file never reports one. */
const PATIENCE = 3000;

/** The length of a sound or a video in seconds. Undefined for other files, and if it can't be read. */
export async function lengthOf({ uri, type }: FilePart): Promise<number | undefined> {
  if (!/^(audio|video)\//.test(type)) return undefined;
  const clip = createClip(uri);
  const length = new Promise<number | undefined>((done) => {
    clip.onStatus(({ loaded, failed, length: found }) => {
      if (loaded && found > 0) done(found);
      else if (failed) done(undefined);
    });
    setTimeout(done, PATIENCE);
  });
  return length.finally(clip.release);
}
