/** Takes the place of a browser's audio element, and behaves as Chromium's does. */

/** How long each song is, and how much of it the browser loads ahead, in seconds. */
const [LENGTH, AHEAD] = [180, 30];
/** After this many seconds, the browser no longer asks a server that refuses the rest of a song. */
const LONGEST_REFUSAL = 4;
/** How many milliseconds a request takes, and after how many it fails if there is no answer. */
const [REQUEST, LONGEST_REQUEST] = [100, 30_000];
/** The numbers of errors. */
export const [NETWORK, DECODE, UNOPENED] = [2, 3, 4];

const usual = {
  /** While the line is "stuck", nothing arrives, but the browser believes that it is online. */
  line: 'good' as 'good' | 'stuck' | 'offline',
  isServerOut: false,
  letsSoundsStart: true,
  /** Some browsers load only the beginning of a song until it plays. */
  loadsAhead: true,
};
export const browser = { ...usual };
/** The songs that the server doesn't have. */
export const missing = new Set<string>();
/** The seconds at which the files of songs are damaged. */
export const damages = new Map<string, number>();
/** What happens if the person presses the keys for music. */
export const keys: Record<string, () => void> = {};
const sounds = new Set<Sound>();

/** The songs that a person hears now. */
export const heard = () => [...sounds].filter(({ isHeard }) => isHeard).map(({ src }) => src);
/** How many elements have tried to load a song since the last reset. */
export const tries = (song: string) => loaded.filter((src) => src === song).length;
const loaded: string[] = [];

export function resetBrowser() {
  Object.assign(browser, usual);
  [missing, damages, sounds].forEach((all) => all.clear());
  loaded.length = 0;
}

export function reconnect() {
  browser.line = 'good';
  dispatchEvent(new Event('online'));
}

const isRefused = (src: string) => browser.isServerOut || missing.has(src);

class Sound {
  readonly HAVE_FUTURE_DATA = 3;
  paused = true;
  ended = false;
  readyState = 0;
  duration = NaN;
  error: { code: number } | null = null;
  private time = 0;
  private loadedTo = 0;
  private refusedFor = 0;
  private clock = setInterval(() => this.pass(1), 1000);
  private waiting: ((error: Error) => void)[] = [];
  [handler: `on${string}`]: (() => void) | null;

  constructor(public src: string) {
    sounds.add(this);
    loaded.push(src);
    setTimeout(() => this.pass(0), 20);
  }
  get isHeard() {
    return !this.paused && !this.error && this.readyState > 2;
  }

  /** Calls a handler a moment later, unless the element has been emptied by then. */
  private fire(event: string) {
    setTimeout(() => sounds.has(this) && this[`on${event}`]?.(), 0);
  }
  private refuse(name: string) {
    this.waiting.splice(0).forEach((reject) => reject(new DOMException('', name)));
  }
  private fail(code: number) {
    this.error = { code };
    this.fire('error');
    if (code === UNOPENED) this.refuse('NotSupportedError');
  }

  private pass(seconds: number) {
    if (this.error || !sounds.has(this)) return;
    const flows = browser.line === 'good' && !isRefused(this.src);
    if (this.readyState === 0) {
      if (browser.line === 'stuck') return;
      if (!flows) return this.fail(UNOPENED);
      [this.duration, this.readyState] = [LENGTH, 1];
      this.fire('loadedmetadata');
    }
    if (flows && (browser.loadsAhead || !this.paused)) this.loadMore();
    // Without a connection, the element waits for it. It gives up only if the server refuses.
    this.refusedFor = flows || browser.line !== 'good' ? 0 : this.refusedFor + seconds;
    if (this.refusedFor >= LONGEST_REFUSAL && !this.paused) return this.fail(NETWORK);
    if (this.isHeard) this.playOn(seconds);
  }
  private loadMore() {
    this.loadedTo = Math.min(this.time + AHEAD, LENGTH);
    if (this.readyState === 1) this.fire('loadeddata');
    if (this.readyState < 4) this.fire('canplaythrough');
    this.readyState = 4;
  }
  private playOn(seconds: number) {
    this.time = Math.min(this.time + seconds, this.loadedTo);
    // If a song begins again in its damaged part, it is heard for a moment.
    const isDamaged = this.time >= (damages.get(this.src) ?? Infinity);
    if (isDamaged && (seconds > 0 || this.time === 0)) return this.fail(DECODE);
    if (this.time === LENGTH) {
      this.ended = this.paused = true;
      this.fire('pause');
      this.fire('ended');
    } else if (this.time === this.loadedTo) {
      this.readyState = 2;
      this.fire('waiting');
    }
    if (seconds > 0) this.fire('timeupdate');
  }

  get currentTime() {
    return this.time;
  }
  set currentTime(seconds: number) {
    [this.time, this.ended] = [seconds, false];
    if (this.readyState === 0 || this.error) return;
    if (seconds > this.loadedTo) [this.readyState, this.loadedTo] = [1, 0];
    this.fire('seeked');
  }
  async play() {
    if (!browser.letsSoundsStart && this.paused) throw new DOMException('', 'NotAllowedError');
    if (this.error?.code === UNOPENED) throw new DOMException('', 'NotSupportedError');
    if (this.ended) this.currentTime = 0;
    if (this.paused) this.fire('play');
    this.paused = false;
    if (!this.isHeard) await new Promise((_resolve, reject) => this.waiting.push(reject));
  }
  pause() {
    if (this.paused) return;
    this.paused = true;
    this.fire('pause');
    this.refuse('AbortError');
  }
  /** The library empties an element by removing its address, and loading it again. */
  removeAttribute() {}
  load() {
    clearInterval(this.clock);
    sounds.delete(this);
    this.refuse('AbortError');
  }
}

async function answer(song: string) {
  const time = browser.line === 'stuck' ? LONGEST_REQUEST : REQUEST;
  await new Promise((go) => setTimeout(go, time));
  if (browser.line !== 'good') throw new TypeError('Failed to fetch');
  if (missing.has(song)) return { status: 404 };
  return { status: browser.isServerOut ? 503 : 206 };
}

Object.assign(globalThis, { Audio: Sound, MediaMetadata: Object, fetch: answer });
Object.defineProperty(navigator, 'onLine', { get: () => browser.line !== 'offline' });
Object.defineProperty(navigator, 'mediaSession', {
  value: {
    setActionHandler: (name: string, press: () => void) => (keys[name] = press),
    setPositionState() {},
  },
});
