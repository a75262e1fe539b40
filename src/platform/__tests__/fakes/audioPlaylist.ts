import type { AudioPlaylistStatus } from 'expo-audio';
import { Platform } from 'react-native';

/** Takes the place of expo-audio in tests, and plays lists as Android or an iPhone does. */

const isIphone = Platform.OS === 'ios';

/** The addresses of songs that the server doesn't have. */
export const missing = new Set<string>();
/** The addresses of songs that don't say how long they are. */
export const endless = new Set<string>();
/** On a slow connection, songs load only when `arrive` is called. */
export const connection = { isSlow: false };
/** The lists that the library keeps until they are destroyed. */
export const kept = new Set<AudioPlaylist>();
/** In the background, newer Android versions start sounds only for an app with a list on the lock screen. */
export const phone = { isInPocket: false };
/** Only one list at a time can be on the lock screen. */
let onLockScreen: { owner: AudioPlaylist; song: object } | undefined;
const mayBegin = () => !phone.isInPocket || !!onLockScreen;

type Report = Partial<AudioPlaylistStatus> & { error?: { code: number } };

class AudioPlaylist {
  currentIndex = 0;
  currentTime = 0;
  loop: string;
  sources: string[];
  private state: 'idle' | 'loading' | 'ready' | 'ended' = 'loading';
  /** The beginning of the current song has loaded. */
  private hasBegun = false;
  private isOn = false;
  /** What Android's status calls playing while a song is loading. */
  private wasPlaying = false;
  private isReleased = false;
  private listener: (report: Report) => void = () => undefined;

  constructor({ sources, loop }: { sources: string[]; loop: string }) {
    [this.sources, this.loop] = [[...sources], loop];
    kept.add(this);
    this.load();
  }

  get song() {
    return this.sources[this.currentIndex]!;
  }
  get playing() {
    return this.isOn && this.state === 'ready';
  }
  get isLoaded() {
    return isIphone ? this.hasBegun : this.state === 'ready';
  }
  get duration() {
    return this.hasBegun && !endless.has(this.song) ? 180 : 0;
  }
  get isBuffering() {
    return this.state === 'loading' || (isIphone && this.state !== 'ready');
  }
  get currentStatus() {
    const { currentIndex, currentTime, duration, isBuffering, isLoaded, state } = this;
    return {
      currentIndex,
      currentTime,
      duration,
      isBuffering,
      isLoaded: isLoaded || state === 'ended',
      playing: !isIphone && isBuffering ? this.wasPlaying : this.playing,
    };
  }

  addListener(_event: string, listener: (report: Report) => void) {
    this.listener = listener;
  }
  /** Reports come with a delay. The state may have changed again by then. */
  report(news: Report = {}) {
    if (this.isReleased) throw new Error('The list has been released');
    if (this.state !== 'loading') this.wasPlaying = this.playing;
    const report = { didJustFinish: false, ...this.currentStatus, ...news };
    queueMicrotask(() => this.listener(report));
  }

  private load() {
    [this.state, this.hasBegun] = ['loading', false];
    const { song } = this;
    queueMicrotask(() => song === this.song && !connection.isSlow && this.arrive());
  }
  /** The current song has loaded, or can't be. */
  arrive() {
    if (this.isReleased || this.state !== 'loading') return;
    if (!missing.has(this.song)) {
      [this.state, this.hasBegun] = ['ready', true];
      this.report();
    } else if (!isIphone) {
      this.fail(2004);
    }
  }
  /** The phone gives up the song, but an iPhone doesn't say so. */
  fail(code: number) {
    this.state = 'idle';
    if (isIphone) this.hasBegun = false;
    else this.report({ error: { code } });
  }
  /** The connection has become too slow for the current song. */
  runDry() {
    this.state = 'loading';
    this.report();
  }

  play() {
    if (!mayBegin()) return;
    this.isOn = true;
    this.report();
  }
  pause() {
    this.isOn = false;
    this.report();
  }
  seekTo(seconds: number) {
    if (!this.isLoaded && isIphone) throw new Error('An iPhone would end the app here');
    this.currentTime = seconds;
    return Promise.resolve();
  }
  skipTo(index: number) {
    [this.currentIndex, this.currentTime] = [index, 0];
    if (isIphone || this.state !== 'idle') this.load();
    this.report();
  }
  next() {
    if (this.currentIndex < this.sources.length - 1) this.skipTo(this.currentIndex + 1);
  }
  add(source: string) {
    this.sources.push(source);
    this.report();
  }
  remove(index: number) {
    this.sources.splice(index, 1);
    if (index < this.currentIndex) {
      this.currentIndex -= 1;
      // An iPhone begins the current song again.
      if (isIphone) this.skipTo(this.currentIndex);
    }
    this.report();
  }
  clear() {
    this.isOn = false;
    this.report();
    this.sources = [];
  }
  destroy() {
    this.clearLockScreenControls();
    kept.delete(this);
  }
  release() {
    this.isReleased = true;
  }

  get onLockScreen() {
    return onLockScreen?.owner === this ? onLockScreen.song : undefined;
  }
  setActiveForLockScreen(_active: boolean, song: object) {
    if (!mayBegin()) throw new Error('Android starts no service for an app in the background');
    // The service of the lock screen answers a moment later.
    queueMicrotask(() => {
      if (mayBegin() && !this.isReleased) onLockScreen = { owner: this, song };
    });
  }
  updateLockScreenMetadata(song: object) {
    if (this.onLockScreen) onLockScreen = { owner: this, song };
  }
  clearLockScreenControls() {
    if (this.onLockScreen) onLockScreen = undefined;
  }

  /** The current song ends. */
  finish() {
    if (this.loop === 'single') return this.report();
    if (this.currentIndex < this.sources.length - 1) return this.next();
    this.state = 'ended';
    this.report({ didJustFinish: true, playing: false });
  }
  /** Somebody presses Play on the lock screen. */
  playRemotely() {
    if (this.state === 'ended' && !isIphone) this.skipTo(this.currentIndex);
    if (this.state === 'idle') this.load();
    this.play();
  }
  /** A headset, a car or an assistant sends "stop", which only Android knows. */
  stopRemotely() {
    this.state = 'idle';
    this.report();
  }
}

/** The list that the app uses now. */
export const system = () => [...kept].at(-1);

export const createAudioPlaylist = (options: ConstructorParameters<typeof AudioPlaylist>[0]) =>
  new AudioPlaylist(options);
export const setAudioModeAsync = jest.fn(async () => undefined);
