/*
 * Runs the player against the simulated playlist of the system module and checks its queue, stored
 * list, network calls and toasts. A test usually picks a list with choose, waits in settled until
 * the playlist's delayed reports have arrived, and then compares strings: heard reads the playlist
 * itself, shown reads the state meant for the screens. Songs are single letters, so a whole queue
 * fits in one word. The player keeps its state between tests, so the login is ended before each
 * one to empty it.
 */
import { resetPlayer } from '@/platform/musicPlayer';
import { soundAlone } from '@/platform/soleSound';

import { ApiList } from '../../connection/ApiList';
import { ask } from '../../connection/request';
import { endLogin } from '../../connection/session';
import { songs as everySong } from '../../data/songs';
import { storage } from '../../device/storage';
import { showToast } from '../../device/toast';
import { musicTrack } from '../../records/music';
import { placeNow, player, playingNow } from '../player';
import { missing, setAudioModeAsync, system } from './system';

// Jest lifts this call above the imports, so the player already gets the simulated module when it
// loads. It is the same module instance that this file imports, which is why changes to missing
// and the result of system() concern the playlist that the player really uses.
jest.mock('expo-audio', () => jest.requireActual('./system'));
jest.mock('../../connection/request', () => ({ ask: jest.fn() }));
jest.mock('../../device/toast', () => ({ showToast: jest.fn() }));

/**
 * The one letter serves as id, name and path. Thus a fresh object for the same letter still counts
 * as the same song, and the letter can be read back from the end of the address.
 */
const song = (name: string) =>
  musicTrack.read({ id: name, name, path: name, image: '', artist: [{ name: 'Ada' }] })!;
/**
 * An empty string gives an empty list, which the test of the stored list relies on.
 */
const listOf = (names: string) => names.split('').map(song);
const choose = (names: string, index = 0) =>
  player.play({ songs: listOf(names), index, title: 'Liked Songs', listType: 'YouLike' });

/**
 * The playlist reports in a microtask, and a report may make the player act and cause further
 * reports. Twenty turns leave room for such chains. No timer is involved, so this also works while
 * the clock is faked.
 */
const settled = async () => {
  for (let turn = 0; turn < 20; turn++) await Promise.resolve();
};
const nameOf = (url = '') => url.split('/').at(-1);

/** The queue on the phone, such as "plays ab[c]d". The current song is in brackets. */
function heard() {
  // Without an unreleased playlist the defaults give "silent " with nothing after the space, the
  // outcome expected once the login has ended.
  const { sources = [], currentIndex, playing } = system() ?? {};
  const names = sources.map(nameOf).map((name, at) => (at === currentIndex ? `[${name}]` : name));
  return `${playing ? 'plays' : 'silent'} ${names.join('')}`;
}
/** The same for the queue that the screens show. */
function shown() {
  const { songs, index, sound } = playingNow();
  const names = songs.map(({ name }, at) => (at === index ? `[${name}]` : name));
  // Only "paused" counts as silent here. A song that is still loading therefore reads as "plays",
  // matching a playlist that was told to play.
  return `${sound === 'paused' ? 'silent' : 'plays'} ${names.join('')}`;
}
const recorded = () =>
  jest.mocked(ask).mock.calls.map(([{ path, fields }]) => `${path} ${fields?.track_id}`);

beforeEach(async () => {
  // The login ends before the mocks are cleared, so calls caused by the clean-up can't count in
  // the next test.
  await endLogin();
  jest.clearAllMocks();
  missing.clear();
});

/**
 * The methods are used without their object, so they must not depend on "this". The one called
 * pause here is a toggle: a second call plays again.
 */
const { playOrPause: pause, next, previous, goTo, setRepeat } = player;
/**
 * The playlist is looked up when the step runs, because an earlier step may have led to a new one.
 */
const ends = () => system()!.finish();
const queueing = (name: string) => () => player.add(song(name));
const removing = (name: string) => () => player.remove(song(name));
const repeating = (repeat: 'all' | 'one') => () => setRepeat(repeat);

// Each row starts from "abc[d]e". With repeat all, two calls of next go from d to e and then round
// to a. In the row with two quick skips, both calls share one step, so no report arrives between
// them: d becomes c, then b.
test.each<[string, (() => void)[], string]>([
  ['a song of a list is chosen', [], 'plays abc[d]e'],
  ['next', [next], 'plays abcd[e]'],
  ['next at the last song does nothing', [next, next], 'plays abcd[e]'],
  ['previous', [previous], 'plays ab[c]de'],
  ['previous at the first song does nothing', [() => goTo(0), previous], 'plays [a]bcde'],
  ['two quick skips both count', [() => (previous(), previous())], 'plays a[b]cde'],
  ['pause', [pause], 'silent abc[d]e'],
  ['pause and play', [pause, pause], 'plays abc[d]e'],
  ['the song ends', [ends], 'plays abcd[e]'],
  ['the last song ends', [next, ends], 'silent abcd[e]'],
  ['play after the last song has ended', [next, ends, pause], 'plays abcd[e]'],

  ['repeat all: next at the last song', [repeating('all'), next, next], 'plays [a]bcde'],
  [
    'repeat all: previous at the first song',
    [repeating('all'), () => goTo(0), previous],
    'plays abcd[e]',
  ],
  ['repeat all: the last song ends', [repeating('all'), next, ends], 'plays [a]bcde'],
  ['repeat one: the song ends', [repeating('one'), ends], 'plays abc[d]e'],
  ['repeat one: next', [repeating('one'), next], 'plays abcd[e]'],
  [
    'repeat one is off again for the next list',
    [repeating('one'), () => choose('xy'), ends],
    'plays x[y]',
  ],

  ['a song is added', [queueing('x')], 'plays abc[d]ex'],
  ['a song is added while paused', [pause, queueing('x')], 'silent abc[d]ex'],
  ['songs are added twice', [queueing('x'), queueing('x'), queueing('a')], 'plays abc[d]ex'],
  ['an earlier song is removed', [removing('b')], 'plays ac[d]e'],
  ['an earlier song is removed while paused', [pause, removing('b')], 'silent ac[d]e'],
  ['a later song is removed, then next', [removing('e'), queueing('x'), next], 'plays abcd[x]'],
  ['the current song can’t be removed', [removing('d')], 'plays abc[d]e'],

  ['another list is chosen', [() => choose('xyz', 2)], 'plays xy[z]'],
  ['next on the lock screen', [() => system()!.next()], 'plays abcd[e]'],
  ['play on the lock screen', [pause, () => system()!.play()], 'plays abc[d]e'],
  ['play on the lock screen at the end', [next, ends, () => system()!.play()], 'plays abcd[e]'],
  ['another sound begins', [() => soundAlone({ pause: jest.fn() })], 'silent abc[d]e'],
  ['the login ends', [() => void endLogin()], 'silent '],
  [
    'the login ends, and a list is chosen',
    [() => void endLogin(), () => choose('xy')],
    'plays [x]y',
  ],
])('%s', async (_case, steps, outcome) => {
  // Index 3 of five leaves songs on both sides, with the end just one skip away.
  choose('abcde', 3);
  await settled();
  for (const step of steps) {
    step();
    await settled();
  }
  // One outcome is checked against both views, so a row also fails if the screens and the playlist
  // disagree.
  expect([heard(), shown()]).toEqual([outcome, outcome]);
});

test.each<[string, (() => void)[], string]>([
  ['next twice', [next, next], 'plays abc[d]e'],
  ['next, and an earlier song is removed', [next, removing('a')], 'plays b[c]de'],
  ['pause', [pause], 'silent a[b]cde'],
  ['pause and play', [pause, pause], 'plays a[b]cde'],
  ['another sound begins', [() => soundAlone({ pause: jest.fn() })], 'silent a[b]cde'],
])('before the system’s player has loaded: %s', async (_case, steps, outcome) => {
  choose('abcde', 1);
  // Nothing is awaited between choosing and the steps, so no report has arrived yet. The player
  // must count from its own position: next moves from b to c, and removing a then has to leave c
  // current, as "b[c]de".
  steps.forEach((step) => step());
  await settled();
  expect([heard(), shown()]).toEqual([outcome, outcome]);
});

test('a song that is buffering isn’t shown as paused', async () => {
  choose('abc');
  await settled();
  // The playlist now says it isn't playing, yet it is buffering. Only the second fact tells this
  // state from a pause.
  system()!.runDry();
  await settled();
  expect([heard(), playingNow().sound]).toEqual(['silent [a]bc', 'loading']);
});

test('removing an earlier song keeps the position, even if the system starts the current song again', async () => {
  choose('abc', 1);
  await settled();
  const phone = system()!;
  const remove = phone.remove.bind(phone);
  // Replaces the method on this one playlist, so that removing a song also sets the time back to
  // 0. The 42 seconds can only return if the player seeks after the removal, and it must do so
  // before remove returns, as nothing is awaited before the check.
  phone.remove = (index) => {
    remove(index);
    phone.currentTime = 0;
  };
  phone.currentTime = 42;
  player.remove(song('a'));
  expect([heard(), phone.currentTime]).toEqual(['plays [b]c', 42]);
});

test('shuffling chooses only songs of the chosen list, even after some were removed', async () => {
  // A number this high points to the end of a range. Over the four queued songs, 0.99 × 4 rounds
  // down to 3, the place of x; over the three chosen ones it gives 2, the place of c. After a is
  // removed, two chosen songs remain and 1 is again c.
  const chance = jest.spyOn(Math, 'random').mockReturnValue(0.99);
  choose('abc');
  await settled();
  player.add(song('x'));
  player.setShuffle(true);
  player.next();
  await settled();
  expect(heard()).toBe('plays ab[c]x');
  player.remove(song('a'));
  player.previous();
  await settled();
  expect(heard()).toBe('plays b[c]x');
  // Clearing mocks before each test doesn't undo a fixed return value, so the real function has to
  // be put back here.
  chance.mockRestore();
});

test('shuffling turns repeating off, and the other way round', () => {
  const modes = () => [playingNow().repeat, playingNow().shuffle];
  player.setRepeat('one');
  player.setShuffle(true);
  expect(modes()).toEqual(['off', true]);
  player.setRepeat('all');
  expect(modes()).toEqual(['all', false]);
});

test('songs that are added before any list plays follow the first list, but not the second', async () => {
  player.add(song('x'));
  player.add(song('b'));
  player.add(song('x'));
  expect(jest.mocked(showToast).mock.calls).toEqual([
    ['x added to Queue.'],
    ['b added to Queue.'],
    ['Song already exists in Queue.'],
  ]);
  // The list already contains b, so only x is appended from the songs that were waiting.
  choose('abc', 1);
  await settled();
  expect(heard()).toBe('plays a[b]cx');
  choose('yz');
  await settled();
  expect(heard()).toBe('plays [y]z');
});

test('the server is told of the first song and of a song after a pause, but not of skipped ones', async () => {
  // The song a never loads, so choosing it must not be recorded. The first entry is b.
  missing.add(ApiList.BASE_URL + 'a');
  choose('abc');
  await settled();
  choose('abc', 1);
  await settled();
  player.next();
  await settled();
  expect(recorded()).toEqual(['api/addRecentPlay b']);
  // Reaching c by a skip recorded nothing; pausing and playing it again does.
  player.playOrPause();
  player.playOrPause();
  await settled();
  expect(recorded()).toEqual(['api/addRecentPlay b', 'api/addRecentPlay c']);
});

describe('when the music home opens again', () => {
  const reopen = async () => {
    await player.takeUp();
    await settled();
  };

  test('the current song goes on', async () => {
    choose('abcdefghi', 3);
    await settled();
    player.goTo(8);
    await settled();
    system()!.currentTime = 50;
    await reopen();
    // The stored choice was d. That i goes on at 50 seconds shows that a playing queue isn't
    // replaced by the stored one.
    expect([heard(), system()!.currentTime]).toEqual(['plays abcdefgh[i]', 50]);
    expect(playingNow().isOpen).toBe(false);
  });

  test('the last chosen song begins if nothing is playing', async () => {
    choose('abcde', 3);
    await settled();
    // Skipping to e doesn't change what is stored: the list later begins at d, the song that was
    // chosen.
    player.next();
    player.stop();
    await reopen();
    expect(heard()).toBe('plays abc[d]e');
    expect(playingNow()).toMatchObject({ title: 'Liked Songs', isOpen: false });
  });

  test('the last list begins anew after the app’s player was reset, as when Android ends the activity', async () => {
    choose('abcde', 3);
    await settled();
    resetPlayer();
    expect(playingNow().songs).toEqual([]);
    await reopen();
    expect(heard()).toBe('plays abc[d]e');
  });

  test('a song that is chosen at once isn’t replaced by the stored one', async () => {
    choose('abc');
    player.stop();
    // Not awaited yet, so the new choice falls between the start of the reading and its end.
    const opening = reopen();
    choose('xyz', 1);
    await opening;
    expect(heard()).toBe('plays x[y]z');
  });

  test('an empty list hasn’t replaced the stored one', async () => {
    choose('abc', 1);
    choose('');
    player.stop();
    await reopen();
    expect(heard()).toBe('plays a[b]c');
  });

  test.each([null, '{', '{"sectionSongData":[]}'])(
    'nothing plays if %s is stored',
    async (text) => {
      // For null nothing is written, which covers an empty storage. The other two values are
      // broken JSON and a valid record without songs.
      if (text) await storage.write('lastPlayedOrvoMusic', text);
      await reopen();
      expect(system()).toBeUndefined();
    },
  );
});

describe('a song that can’t be loaded', () => {
  // Microtasks stay real because the playlist reports through them; faked ones would wait for the
  // clock to be advanced.
  beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask'] }));
  afterEach(() => jest.useRealTimers());
  const wait = async (seconds: number) => {
    // Lets the player react to the latest reports and start its timers before the clock moves.
    await settled();
    await jest.advanceTimersByTimeAsync(seconds * 1000);
    await settled();
  };
  const address = (name: string) => ApiList.BASE_URL + name;

  test('is skipped after 8 seconds, and a toast says so', async () => {
    missing.add(address('b'));
    choose('abc', 1);
    await wait(7.9);
    expect([heard(), playingNow().sound]).toEqual(['plays a[b]c', 'loading']);
    // Brings the total to 8.1 seconds, just past the limit.
    await wait(0.2);
    expect(heard()).toBe('plays ab[c]');
    expect(showToast).toHaveBeenCalledWith("b can't be played.");
  });

  test('isn’t skipped after a pause, and is loaded again by the next press', async () => {
    missing.add(address('c'));
    choose('abc', 2);
    await settled();
    player.playOrPause();
    await wait(10);
    expect(showToast).not.toHaveBeenCalled();
    player.playOrPause();
    // The limit passes again, but c is the last song, so there is nothing to skip to and the
    // player ends up paused.
    await wait(10);
    expect(playingNow().sound).toBe('paused');
    missing.clear();
    player.playOrPause();
    await wait(0);
    expect([heard(), playingNow().sound]).toEqual(['plays ab[c]', 'playing']);
  });
});

test('if the browser doesn’t allow the music to start, it is shown as paused and a press plays it', async () => {
  choose('abc');
  await settled();
  // Pauses the playlist behind the player's back, so the player can learn of it only from the
  // report.
  system()!.pause();
  await settled();
  expect(shown()).toBe('silent [a]bc');
  player.playOrPause();
  await settled();
  expect(shown()).toBe('plays [a]bc');
});

test('the lock screen shows the current song, and each start sets the audio mode for music', async () => {
  choose('ab');
  await settled();
  expect(system()!.onLockScreen).toMatchObject({ title: 'a', artist: 'Ada' });
  system()!.finish();
  await settled();
  expect(system()!.onLockScreen).toMatchObject({ title: 'b' });
  player.playOrPause();
  player.playOrPause();
  await settled();
  // The two starts are the choice of the list and the play after the pause. Moving on to b by
  // itself doesn't count.
  expect(setAudioModeAsync).toHaveBeenCalledTimes(2);
});

test('a like changes the song in the queue, and a song that is removed from a list stays in the queue', async () => {
  choose('ab');
  everySong.change('a', (liked) => ({ ...liked, likes: '1' }));
  // Returning null removes the song from the lists, while the queue keeps its own entry.
  everySong.change('b', () => null);
  expect(playingNow().songs).toMatchObject([{ likes: '1' }, { name: 'b' }]);
});

test('the new position shows at once after seeking', async () => {
  choose('a');
  await settled();
  player.seekTo(70);
  // Read without waiting, so the position can't depend on a later report. The length is the 180
  // seconds that the playlist gives every song it can load.
  expect(placeNow()).toEqual({ seconds: 70, length: 180 });
});
