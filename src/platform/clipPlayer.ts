import type { AudioPlayer } from 'expo-audio';

import type { FilePart } from './files';
import { forgetSound, soundAlone } from './soleSound';

/** Where a sound or a video stands. */
export interface Playback {
  seconds: number;
  length: number;
  playing: boolean;
  /** True in the report in which the end was reached. */
  finished: boolean;
  loaded: boolean;
  /** It can't be loaded or played; to play it tries once more. */
  failed: boolean;
}

export interface Clip {
  /** Only one sound of the app plays at a time: the one that played before pauses, and is told so. */
  play(onSilenced?: () => void): void;
  pause(): void;
  /** Pauses and returns to the start. */
  stop(): void;
  seekTo(seconds: number): void;
  setMuted(muted: boolean): void;
  /** Ends the clip for good; it must be called, or the sound stays in memory. */
  release(): void;
  onStatus(listener: (status: Playback) => void): () => void;
}

/** Lets sounds play at the ear, on a silent phone and behind other apps, whose own sounds get quieter. */
export async function playAtTheEar(shouldPlayInBackground = true) {
  const { setAudioModeAsync } = await import('expo-audio');
  await setAudioModeAsync({
    allowsRecording: false,
    playsInSilentMode: true,
    interruptionMode: 'duckOthers',
    shouldRouteThroughEarpiece: true,
    shouldPlayInBackground,
  });
}

/** Loads a sound from its address, streaming, without starting it. */
export function createClip(url: string): Clip {
  const listeners = new Set<(status: Playback) => void>();
  let released = false;
  let failed = false;
  const loading = import('expo-audio').then(({ createAudioPlayer }) => {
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

  let tell: (() => void) | undefined;
  const sound = {
    pause: () => {
      pause();
      tell?.();
    },
  };

  return {
    play: (onSilenced) =>
      change((player) => {
        tell = onSilenced;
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

/** How long a broken file may keep the person waiting who chose it. */
const PATIENCE = 3000;

/** The length in seconds of a sound or a video; undefined of others, and where it can't be told. */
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
