import { followMusic, play, playSongs, resetPlayer, skipTo } from '../musicPlayer';

const NETWORK = 2;
const UNREADABLE = 4;
/** While nothing arrives, the browser still believes that it is online. */
const browser = { isOnline: true, arrives: true, letsSoundsStart: true };
const unreadable = new Set<string>();
let sounds: Sound[] = [];

/** The browser's audio element, as the player library uses it. */
class Sound {
  currentTime = 0;
  duration = NaN;
  readyState = 0;
  HAVE_FUTURE_DATA = 3;
  error: { code: number } | null = null;
  isPlaying = false;
  onloadedmetadata?: () => void;
  onloadeddata?: () => void;
  onplay?: () => void;
  onwaiting?: () => void;
  ontimeupdate?: () => void;
  onerror?: () => void;

  constructor(readonly src: string) {
    sounds.push(this);
    queueMicrotask(() => {
      if (!browser.isOnline || !browser.arrives || unreadable.has(src))
        return this.fail(UNREADABLE);
      [this.duration, this.readyState] = [180, 4];
      this.onloadedmetadata?.();
      this.onloadeddata?.();
    });
  }
  fail(code: number) {
    [this.error, this.isPlaying] = [{ code }, false];
    this.onerror?.();
  }
  async play() {
    if (!browser.letsSoundsStart) throw new DOMException('Not allowed', 'NotAllowedError');
    // After an error, the browser neither plays nor refuses.
    if (this.error) return new Promise(() => undefined);
    this.isPlaying = true;
    this.onplay?.();
  }
  pause() {
    this.isPlaying = false;
  }
  removeAttribute() {}
  load() {}
}
async function answer() {
  if (!browser.arrives) throw new TypeError('Failed to fetch');
  return { status: 206 };
}
Object.assign(globalThis, { Audio: Sound, fetch: answer });
Object.defineProperty(navigator, 'onLine', { get: () => browser.isOnline });

const heard = () =>
  sounds.filter(({ isPlaying }) => isPlaying).map(({ src, currentTime }) => [src, currentTime]);

const onPlayback = jest.fn();
const onFailure = jest.fn();
followMusic({ onPlayback, onFailure, onEnd: jest.fn(), onReset: jest.fn() });

const songs = ['a', 'b', 'c'].map((url) => ({ url, title: url, artist: 'Ada' }));
const wait = (seconds = 0) => jest.advanceTimersByTimeAsync(seconds * 1000);
beforeEach(async () => {
  jest.useFakeTimers({ doNotFake: ['queueMicrotask'] });
  jest.clearAllMocks();
  resetPlayer();
  sounds = [];
  Object.assign(browser, { isOnline: true, arrives: true, letsSoundsStart: true });
  unreadable.clear();
});

test.each([
  ['Play goes on from the same second', play, ['a', 42]],
  ['the next song can be played', () => skipTo(1), ['b', 0]],
])('after a lost connection, %s', async (_case, press, expected) => {
  await playSongs(songs, 0);
  await wait();
  expect(heard()).toEqual([['a', 0]]);
  sounds.find(({ isPlaying }) => isPlaying)!.currentTime = 42;
  browser.isOnline = false;
  sounds.forEach((sound) => sound.fail(NETWORK));
  await wait();
  browser.isOnline = true;
  press();
  await wait();
  expect(heard()).toEqual([expected]);
});

test('a song that waits for more of its file is shown as loading', async () => {
  await playSongs(songs, 0);
  await wait();
  const sound = sounds.find(({ isPlaying }) => isPlaying)!;
  sound.readyState = 2;
  sound.onwaiting!();
  expect(onPlayback.mock.lastCall).toMatchObject([{ index: 0, sound: 'loading' }]);
  Object.assign(sound, { readyState: 4, currentTime: 1 });
  sound.ontimeupdate!();
  expect(onPlayback.mock.lastCall).toMatchObject([{ index: 0, sound: 'playing' }]);
});

test('a song that the browser can’t read is tried twice, and then reported', async () => {
  unreadable.add('b');
  await playSongs(songs, 1);
  await wait();
  expect(onFailure).toHaveBeenCalledTimes(1);
  expect(sounds.filter(({ src }) => src === 'b')).toHaveLength(2);
});

test('a song that is damaged in the middle is heard once more from there, and then reported', async () => {
  await playSongs(songs, 0);
  await wait();
  for (const second of [42, 43]) {
    expect(onFailure).not.toHaveBeenCalled();
    const sound = sounds.find(({ isPlaying }) => isPlaying)!;
    sound.currentTime = second;
    sound.ontimeupdate!();
    sound.fail(UNREADABLE);
    // The browser reports the error twice.
    sound.onerror!();
    await wait();
  }
  expect(onFailure).toHaveBeenCalledTimes(1);
  skipTo(1);
  await wait(20);
  expect(heard()).toEqual([['b', 0]]);
  expect(onFailure).toHaveBeenCalledTimes(1);
});

test('a song that was loading while nothing arrived is played each time that the connection is back', async () => {
  for (const outage of [1, 2]) {
    browser.arrives = false;
    if (outage === 1) void playSongs(songs, 0);
    else skipTo(0);
    await wait(4);
    browser.arrives = true;
    await wait(8);
    expect(heard()).toEqual([['a', 0]]);
    skipTo(1);
    await wait();
  }
  expect(onFailure).not.toHaveBeenCalled();
});

test('a song that begins during a short break of the connection is played after it', async () => {
  browser.isOnline = false;
  await playSongs(songs, 0);
  await wait(4);
  browser.isOnline = true;
  dispatchEvent(new Event('online'));
  await wait();
  expect(heard()).toEqual([['a', 0]]);
  expect(onFailure).not.toHaveBeenCalled();
});

test('if the browser doesn’t let the music start, it is only paused', async () => {
  browser.letsSoundsStart = false;
  await playSongs(songs, 1);
  await wait(60);
  expect(onPlayback.mock.lastCall).toMatchObject([{ index: 1, sound: 'paused' }]);
  expect(onFailure).not.toHaveBeenCalled();
});
