/*
 * Plays songs against a simulated browser and compares what is audible with what the player last
 * reported. Loading the fake replaces `Audio`, `fetch` and the media session, so the player is
 * used only after the imports. One player and one pair of callbacks serve all tests, which is why
 * everything is reset before each. Time passes only through `wait`.
 */
import {
  followMusic,
  moveTo,
  pause,
  play,
  playSongs,
  repeatSong,
  resetPlayer,
  seekTo,
  skipTo,
} from '../media/musicPlayer';
import {
  browser,
  damages,
  heard,
  keys,
  missing,
  reconnect,
  resetBrowser,
  tries,
} from './fakes/browserAudio';

const onPlayback = jest.fn();
const onFailure = jest.fn();
followMusic({ onPlayback, onFailure, onEnd: jest.fn(), onReset: jest.fn() });

const songs = ['a', 'b', 'c'].map((url) => ({ url, title: url, artist: 'Ada' }));
const wait = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

beforeEach(() => {
  // Sounds start their clocks when they are made, so the timers must be replaced first.
  // `queueMicrotask` stays real and needs no `wait`.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask'] });
  resetPlayer();
  resetBrowser();
  // Comes last, so that reports made during the reset don't count.
  jest.clearAllMocks();
});

/** What a person hears, and what the player shows. */
function state() {
  // Needs at least one report since the mock was last cleared.
  const { index, sound } = onPlayback.mock.lastCall![0];
  return `hears ${heard().join() || 'nothing'}, ${songs[index].url} is ${sound}`;
}

const [outage, endOfOutage] = [true, false].map((is) => () => void (browser.isServerOut = is));
const stuck = () => void (browser.line = 'stuck');
const offline = () => void (browser.line = 'offline');
/**
 * Unlike `reconnect`, this sends no `online` event, so the player has to notice by itself.
 */
const unstuck = () => void (browser.line = 'good');
/**
 * The handlers are looked up at the moment of the press.
 */
const [pauseKey, playKey] = [() => keys.pause(), () => keys.play()];

/** The first song has played for two seconds. Numbers are seconds to wait. */
test.each<[string, ((() => void) | number)[], string]>([
  ['the line stops for a moment', [stuck, 40], 'hears nothing, a is loading'],
  ['the line goes on', [stuck, 40, unstuck, 2], 'hears a, a is playing'],
  ['a tunnel', [offline, 60, reconnect, 2], 'hears a, a is playing'],
  ['a very long tunnel', [offline, 700, reconnect, 60], 'hears nothing, a is paused'],
  [
    'a tunnel, and the next song',
    [offline, () => skipTo(2), 4, reconnect, 1],
    'hears c, c is playing',
  ],
  ['the server is out of order', [outage, 6], 'hears nothing, a is loading'],
  ['it works again', [outage, 6, endOfOutage, 9], 'hears a, a is playing'],
  [
    'it works again, and Play is pressed',
    [outage, 6, pause, endOfOutage, play, 1],
    'hears a, a is playing',
  ],
  ['the same with the key', [outage, 6, pause, endOfOutage, playKey, 1], 'hears a, a is playing'],
  [
    'it works again, and another song is chosen',
    [outage, 6, endOfOutage, () => skipTo(1), 1],
    'hears b, b is playing',
  ],
  [
    'the key for Pause while the line is stuck',
    [stuck, 80, pauseKey, 1, unstuck, 60],
    'hears nothing, a is paused',
  ],
  [
    'the same during an outage',
    [outage, 6, pauseKey, 1, endOfOutage, 60],
    'hears nothing, a is paused',
  ],
  [
    'the key for Play while the line is stuck',
    [pause, stuck, () => moveTo(2), 1, playKey, 1],
    'hears nothing, c is loading',
  ],
])('%s', async (_case, steps, outcome) => {
  await playSongs(songs, 0);
  // By now the song is loaded to about second 31. On a stuck line it falls silent some 29 seconds
  // later, within the 40 of the first case. An outage ends it after 4 refused seconds, within the
  // 6 used above.
  await wait(2);
  for (const step of steps) {
    if (typeof step === 'number') await wait(step);
    else step();
  }
  expect(state()).toBe(outcome);
  expect(onFailure).not.toHaveBeenCalled();
});

test('the next song follows without a pause', async () => {
  await playSongs(songs, 0);
  await wait(2);
  seekTo(178);
  onPlayback.mockClear();
  await wait(8);
  expect(state()).toBe('hears b, b is playing');
  // The element itself fires `pause` before `ended`, but this must not show up in the reports.
  expect(onPlayback.mock.calls.filter(([{ sound }]) => sound === 'paused')).toEqual([]);
});

test('after an outage, a song goes on from the same second, and is still repeated', async () => {
  await playSongs(songs, 2);
  repeatSong(true);
  await wait(12);
  outage();
  await wait(6);
  onPlayback.mockClear();
  endOfOutage();
  await wait(10);
  const reports = onPlayback.mock.calls.map(([{ index, seconds }]) => [index, seconds]);
  // The song had played for about 12 seconds, so a report below 11 would mean that it began anew.
  expect(reports.filter(([index, seconds]) => index !== 2 || seconds < 11)).toEqual([]);
  seekTo(178);
  await wait(8);
  expect(state()).toBe('hears c, c is playing');
  repeatSong(false);
});

test.each([
  ['can’t be read', 0],
  ['is damaged in the middle', 5],
])('a song that %s is tried once more, and then reported', async (_case, second) => {
  damages.set('b', second);
  await playSongs(songs, 1);
  await wait(8);
  // Both attempts fit into 8 seconds, even if the first one plays for 5.
  expect([tries('b'), onFailure.mock.calls.length]).toEqual([2, 1]);
  skipTo(2);
  await wait(60);
  expect(state()).toBe('hears c, c is playing');
  // The minute of waiting would reveal a late attempt at the damaged song.
  expect(onFailure).toHaveBeenCalledTimes(1);
});

test('a song that is missing is reported', async () => {
  missing.add('b');
  await playSongs(songs, 1);
  await wait(1);
  expect(onFailure).toHaveBeenCalledTimes(1);
});

test.each([
  ['an outage', 4],
  ['an outage that is over when the app asks for the song', 0.05],
])('a song that can’t begin during %s is played after it, each time', async (_case, seconds) => {
  await playSongs(songs, 2);
  for (let time = 0; time < 2; time++) {
    await wait(5);
    outage();
    skipTo(0);
    // The song fails to open after 20 milliseconds. If the outage ends after 50, a request sent at
    // the failure takes 100 more and finds the server working.
    await wait(seconds);
    endOfOutage();
    await wait(12);
    expect(state()).toBe('hears a, a is playing');
    // Leaves the song, so that the second round has to start it again.
    skipTo(2);
  }
  expect(onFailure).not.toHaveBeenCalled();
});

test.each([true, false])(
  'if the browser doesn’t let the music start, it is only paused (loads ahead: %s)',
  async (loadsAhead) => {
    // Without loading ahead, a paused element gets no further than its metadata and never fires
    // `canplaythrough`.
    Object.assign(browser, { letsSoundsStart: false, loadsAhead });
    await playSongs(songs, 1);
    // Long enough to show that waiting doesn't turn the refusal into a failure.
    await wait(60);
    expect(state()).toBe('hears nothing, b is paused');
    expect(onFailure).not.toHaveBeenCalled();
  },
);
