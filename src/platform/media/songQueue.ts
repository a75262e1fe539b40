import type { AudioPlaylist, AudioPlaylistStatus } from 'expo-audio';
import { Platform } from 'react-native';

import { aloud, setAudioMode } from './audioMode';

/** A song as the player and the lock screen know it. */
export interface Song {
  url: string;
  title: string;
  artist: string;
  artworkUrl?: string;
}

/** A position in the queue. */
export interface Place {
  /** The index of the song. */
  index: number;
  seconds: number;
  /** The length of the song. It is 0 until it is known, and some files don't tell it. */
  length: number;
}

interface QueueState extends Place {
  /** The system plays the song. In a browser, it may still have to load more of it. */
  isOn: boolean;
  isHeard: boolean;
  /** By the app, a call, the lock screen, or a browser that refuses to start. */
  wasPaused: boolean;
}

/**
 * Why the song can't be played. "unreadable" can also mean that the server is out of order, or in a browser
 * that the connection was lost.
 */
export type Fault = 'damaged' | 'unreadable' | 'disconnected';

export interface Report {
  /** The last song has come to its end. */
  hasEnded: boolean;
  fault?: Fault;
}

/** Android's numbers. With any other, the file counts as damaged. */
const FAULTS: Record<number, Fault> = {
  2001: 'disconnected',
  2002: 'disconnected',
  2004: 'unreadable',
};
/** The numbers of browsers for a file that is damaged, and for one that can't even be opened. */
const [DAMAGED, UNOPENED] = [3, 4];
const CONTROLS = { showNextTrack: true, showPreviousTrack: true };

let library: typeof import('expo-audio') | undefined;

/**
 * Must be called before the first queue is made. Called ahead of time, it lets a song start as soon as it is
 * tapped. Returns false if that fails.
 */
export async function loadPlayer(): Promise<boolean> {
  library ??= await import('expo-audio').catch(() => undefined);
  return !!library;
}

type Status = AudioPlaylistStatus & { error?: { code: number } | null };

/**
 * On Android, a player can't play any more after an error, or after "stop" from a headset, car or assistant.
 */
const isIdle = ({ isLoaded, isBuffering }: AudioPlaylistStatus) =>
  Platform.OS === 'android' && !isLoaded && !isBuffering;

/** The browser's player of the current song, which knows more than the library reports. */
const elementOf = (player: AudioPlaylist) =>
  (player as { _currentMedia?: HTMLMediaElement | null })._currentMedia;

/** The library calls a song playing while it waits for its file, and doesn't tell its errors. */
const inBrowser = ({ paused, error, readyState, HAVE_FUTURE_DATA }: HTMLMediaElement) => ({
  isWaiting: !!error || readyState < HAVE_FUTURE_DATA,
  // A file that can't be opened can't be started either, and so it stays paused.
  isPaused: paused && error?.code !== UNOPENED,
});

const loopOf = (repeats: boolean) => (repeats ? 'single' : 'none');

interface QueueOptions {
  songs: Song[];
  /** Whether the current song starts again at its end. */
  repeats: boolean;
  /** The queue that this one replaces. */
  former?: SongQueue;
}

/**
 * A queue of the system. It also plays while the phone has paused the app's code. The lock screen, the
 * notification and headsets control it directly.
 */
export class SongQueue {
  readonly #player: AudioPlaylist;
  /**
   * The queue before this one. It is paused, but stays until this one is heard: newer Android versions let an
   * app in the background start sounds only while it has a queue on the lock screen.
   */
  #former: SongQueue | undefined;
  /** The song on the lock screen. */
  #shown: Song | undefined;
  /** True until the system has been told to play or to pause. */
  #isStarting = true;
  /** A song or the connection has failed. */
  #isBroken = false;
  /** The song jumps to this second as soon as it has loaded. */
  #jump: number | undefined;

  /** In a browser, some of the methods below call `onReport` before they return. */
  constructor({ songs, repeats, former }: QueueOptions, onReport: (report: Report) => void) {
    this.#player = library!.createAudioPlaylist({
      sources: songs.map(({ url }) => url),
      loop: loopOf(repeats),
      updateInterval: 1000,
    });
    this.#player.addListener('playlistStatusUpdate', (status) => this.#hear(status, onReport));
    if (!former) return;
    former.#releaseFormer();
    former.pause();
    this.#former = former;
  }

  #hear(status: Status, onReport: (report: Report) => void) {
    // The next report tells why the player has just become idle.
    if (!isIdle(status) && isIdle(this.#player.currentStatus)) return;
    const fault = this.#faultIn(status);
    if (this.state.isHeard) {
      this.#isBroken = false;
      this.#releaseFormer();
    }
    onReport({ hasEnded: status.didJustFinish, fault });
    if (this.#jump !== undefined) this.seekTo(this.#jump);
  }

  #faultIn({ error }: Status): Fault | undefined {
    const wasBroken = this.#isBroken;
    const browserError = elementOf(this.#player)?.error;
    if (error || browserError) this.#isBroken = true;
    if (error) return FAULTS[error.code] ?? 'damaged';
    // Browsers report an error several times. A lost connection isn't urgent there, as they don't stop timers.
    const isNews = browserError && !wasBroken && browserError.code >= DAMAGED;
    return isNews ? 'unreadable' : undefined;
  }

  /** What the queue does now. A report can be older than the last command. */
  get state(): QueueState {
    const { currentIndex, currentTime, duration, isBuffering } = this.#player.currentStatus;
    // On Android, the status says "playing" for a song that is still loading, even after a pause.
    const { playing } = this.#player;
    const element = elementOf(this.#player);
    const { isWaiting, isPaused } = element
      ? inBrowser(element)
      : { isWaiting: isBuffering, isPaused: !isBuffering && !this.#isBroken };
    return {
      index: currentIndex,
      seconds: this.#jump ?? currentTime,
      length: duration,
      isOn: playing,
      isHeard: playing && !isWaiting && (duration > 0 || currentTime > 0),
      // Browsers pause each song at its end, but the library still calls it playing, and goes on with the next.
      wasPaused: !playing && isPaused && !this.#isStarting,
    };
  }

  /** Whether the queue can play on. Otherwise, it has to be replaced. */
  get isUsable() {
    return !this.#isBroken && !isIdle(this.#player.currentStatus);
  }

  /** Lets the queue be replaced before it plays again. */
  giveUp() {
    this.#isBroken = true;
  }

  /** An iPhone doesn't report that it has given up a song, so one that isn't loaded counts as given up. */
  noticeSilentFailure() {
    if (Platform.OS === 'ios' && !this.#player.isLoaded) this.giveUp();
  }

  /** Plays as soon as the phone is ready for it, unless the queue is paused before. */
  async play() {
    this.#isStarting = true;
    await setAudioMode(aloud);
    if (!this.#isStarting) return;
    this.#isStarting = false;
    this.#player.play();
  }

  pause() {
    this.#isStarting = false;
    this.#player.pause();
  }

  /** Goes to the start of a song. */
  moveTo(index: number) {
    this.#jump = undefined;
    this.#player.skipTo(index);
    // A browser ignores a skip to the current song.
    if (this.#player.currentTime > 0) this.seekTo(0);
  }

  /** Jumps within the song. An iPhone would end the app if the song hasn't loaded yet, so the jump waits. */
  seekTo(seconds: number) {
    const canJump = Platform.OS !== 'ios' || this.#player.isLoaded;
    this.#jump = canJump ? undefined : seconds;
    if (canJump) this.#player.seekTo(seconds).catch(() => undefined);
  }

  add({ url }: Song) {
    this.#player.add(url);
  }

  remove(index: number) {
    const { currentIndex, currentTime } = this.#player;
    this.#player.remove(index);
    // An iPhone starts the current song again when one before it is removed.
    if (index < currentIndex && this.#player.currentTime < currentTime) this.seekTo(currentTime);
  }

  /** Whether the current song starts again at its end. */
  repeatSong(on: boolean) {
    this.#player.loop = loopOf(on);
  }

  get isOnLockScreen() {
    return !!this.#shown;
  }

  showOnLockScreen(song: Song) {
    if (song === this.#shown) return;
    try {
      if (this.#shown) this.#player.updateLockScreenMetadata(song);
      else this.#player.setActiveForLockScreen(true, song, CONTROLS);
      this.#shown = song;
    } catch {
      // Android refuses this if the app has been in the background for a while. The next report tries again.
    }
  }

  #releaseFormer() {
    this.#former?.release();
    this.#former = undefined;
  }

  release() {
    this.#releaseFormer();
    // Also ends a `play` that still waits for the phone.
    this.pause();
    // Without `destroy`, the library would keep the queue in memory and on the lock screen.
    this.#player.clear();
    this.#player.destroy();
    this.#player.release();
  }
}
