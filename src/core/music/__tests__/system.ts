import type { AudioPlaylistStatus } from 'expo-audio';

/** The addresses of songs that can't be loaded. */
export const missing = new Set<string>();

type Report = Partial<AudioPlaylistStatus> & { error?: object };

/** Plays the part of the system's player. It moves on to the next song, and can't load missing songs. */
class Playlist {
  currentIndex = 0;
  currentTime = 0;
  playing = false;
  isBuffering = false;
  loop: string;
  released = false;
  sources: string[];
  private listener: (report: Report) => void = () => undefined;

  constructor({ sources, loop }: { sources: string[]; loop: string }) {
    [this.sources, this.loop] = [[...sources], loop];
  }
  get duration() {
    const song = this.sources[this.currentIndex];
    return !song || missing.has(song) ? 0 : 180;
  }
  get currentStatus() {
    const { currentIndex, currentTime, duration, playing, isBuffering } = this;
    return { currentIndex, currentTime, duration, playing, isBuffering, isLoaded: duration > 0 };
  }
  addListener(_event: string, listener: (report: Report) => void) {
    this.listener = listener;
  }
  /** Reports the state with a delay, as the real players do. The state may have changed again by then. */
  report(news: Report = {}) {
    const report = { didJustFinish: false, ...this.currentStatus, ...news };
    queueMicrotask(() => this.listener(report));
  }
  play() {
    this.playing = this.sources.length > 0;
    this.report();
  }
  pause() {
    this.playing = false;
    this.report();
  }
  /** Simulates that the song is buffering, as an iPhone reports it. */
  runDry() {
    [this.playing, this.isBuffering] = [false, true];
    this.report();
  }
  async seekTo(seconds: number) {
    this.currentTime = seconds;
  }
  skipTo(index: number) {
    if (index === this.currentIndex) return;
    [this.currentIndex, this.currentTime] = [index, 0];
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
    if (index < this.currentIndex) this.currentIndex -= 1;
    this.report();
  }
  clear() {
    [this.sources, this.playing] = [[], false];
    this.report();
  }
  release() {
    this.released = true;
  }
  setActiveForLockScreen = (_active: boolean, song: object) => void (this.onLockScreen = song);
  updateLockScreenMetadata = (song: object) => void (this.onLockScreen = song);
  clearLockScreenControls = () => void (this.onLockScreen = undefined);
  onLockScreen?: object;

  /** Simulates the end of the current song. */
  finish() {
    this.currentTime = 0;
    if (this.loop === 'single') return this.report();
    if (this.currentIndex < this.sources.length - 1) return this.next();
    this.playing = false;
    this.report({ didJustFinish: true });
  }
}

const made: Playlist[] = [];
/** The playlist that the app uses now. */
export const system = () => made.filter(({ released }) => !released).at(-1);

export const createAudioPlaylist = (options: ConstructorParameters<typeof Playlist>[0]) => {
  made.push(new Playlist(options));
  return made.at(-1);
};
export const setAudioModeAsync = jest.fn(async () => undefined);
