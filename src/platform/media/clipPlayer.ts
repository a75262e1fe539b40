import type { AudioMode, AudioPlayer } from 'expo-audio';

import type { FilePart } from '../files/files';
import { stayAwake } from '../screen/awake';
import { platformName } from '../system/device';
import { isAppLeft, onAppLeft } from '../system/foreground';
import { untilLoaded } from '../system/untilLoaded';
import { aloud, setAudioMode } from './audioMode';
import { needSession, openSession } from './audioSession';
import { forgetSound, soundAlone } from './soleSound';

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
  /** Must be called when the clip is no longer needed. Otherwise it stays in memory, and can play on. */
  release(): void;
  onStatus(listener: (status: Playback) => void): () => void;
}

/** On an iPhone, only calls and recordings can use the earpiece. */
const atTheEarpiece: Partial<AudioMode> =
  platformName === 'ios'
    ? aloud
    : { ...aloud, interruptionMode: 'duckOthers', shouldRouteThroughEarpiece: true };

let library: typeof import('expo-audio') | undefined;
const loadLibrary = async () => (library ??= await untilLoaded(() => import('expo-audio')));

export interface ClipOptions {
  /** Plays through the earpiece, on phones that can. Other apps only become quieter meanwhile. */
  atTheEar?: boolean;
}

/** Starts to load a sound, without playing it. */
export function createClip(url: string, { atTheEar = false }: ClipOptions = {}): Clip {
  const listeners = new Set<(status: Playback) => void>();
  /** Undefined before it has loaded, and after its release, because a released player throws errors. */
  let player: AudioPlayer | undefined;
  let released = false;
  let failed = false;
  /** True from the press on Play until the sound is paused. */
  let wanted = false;
  let tellSilenced: (() => void) | undefined;
  let sleep: (() => void) | undefined;
  /** The phone pauses the sound when the screen goes dark. */
  const keepScreenOn = (isHeard: boolean) => {
    if (isHeard) sleep ??= stayAwake();
    else {
      sleep?.();
      sleep = undefined;
    }
  };

  const loading = loadLibrary().then(({ createAudioPlayer }) => {
    if (released) return;
    player = createAudioPlayer(url, { updateInterval: 250 });
    player.addListener('playbackStatusUpdate', (status) => {
      // After a failure, Android would report that the sound is still loading.
      if (failed) return;
      const { currentTime, duration, playing, didJustFinish, isLoaded, error } = status;
      failed = !!error;
      if (failed) rest();
      else keepScreenOn(wanted && playing);
      // After a call, an iPhone plays on, even if the sound was paused during the call.
      if (platformName === 'ios' && playing && !wanted) player?.pause();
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
  });
  const change = (work: (player: AudioPlayer) => void) => {
    if (player) work(player);
    else void loading.then(() => player && work(player));
  };
  const seekTo = (seconds: number) =>
    change((player) => {
      // On an iPhone, the app would crash if the sound hasn't loaded yet.
      const canJump = platformName !== 'ios' || player.isLoaded;
      if (canJump) player.seekTo(seconds).catch(() => undefined);
    });

  const begin = async () => {
    await loading;
    if (wanted) await setAudioMode(atTheEar ? atTheEarpiece : aloud);
    if (!wanted || !player) return;
    void openSession();
    if (failed) player.replace(url);
    failed = false;
    player.play();
  };
  const rest = () => {
    // Otherwise the next video would play through the earpiece too.
    if (wanted && atTheEar) void setAudioMode(aloud);
    wanted = false;
    keepScreenOn(false);
    forgetSound(sound);
    needSession(sound, false);
  };
  const pause = () => {
    change((player) => player.pause());
    rest();
  };
  const sound = {
    pause: () => {
      pause();
      tellSilenced?.();
    },
  };

  const stopWatching = onAppLeft(() => wanted && sound.pause());

  return {
    play: (onSilenced) => {
      // The page that plays the sound has only just loaded.
      if (isAppLeft()) return;
      tellSilenced = onSilenced;
      wanted = true;
      soundAlone(sound);
      needSession(sound, true);
      void begin();
    },
    pause,
    stop: () => {
      pause();
      seekTo(0);
    },
    seekTo,
    setMuted: (muted) =>
      change((player) => {
        player.muted = muted;
      }),
    release: () => {
      released = true;
      stopWatching();
      listeners.clear();
      rest();
      player?.release();
      player = undefined;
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
