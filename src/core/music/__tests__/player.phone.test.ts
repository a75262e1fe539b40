/*
 * Drives the music player through a fake of the system's audio player and a fake server, and
 * checks the queue, the sound and the position that come out. A test chooses a list, lets the
 * pending promises run with `settled`, acts, and then compares two texts: `heard` for what the
 * phone holds and `shown` for what the screens get. The player, the fakes and `server` are shared
 * by the tests, so `beforeEach` must bring them back to their starting state. Songs are named by
 * single letters, which makes a whole queue readable as one string. The songs that don't start
 * have their own group with fake timers, because the player's patience is measured in seconds and
 * minutes there.
 */
import { Platform } from 'react-native';

import {
  endless,
  kept,
  connection,
  missing,
  phone,
  setAudioModeAsync,
  system,
} from '@/platform/__tests__/fakes/audioPlaylist';
import { resetPlayer } from '@/platform/media/musicPlayer';
import { soundAlone } from '@/platform/media/soleSound';
import { onConnected } from '@/platform/system/network';

import { ApiList } from '../../connection/ApiList';
import { ask } from '../../connection/request';
import { endLogin } from '../../connection/session';
import { songs as everySong } from '../../data/songs';
import { storage } from '../../device/storage';
import { showToast } from '../../device/toast';
import { musicTrack } from '../../records/music';
import { ConstantData } from '../../text/ConstantData';
import { placeNow, player, playingNow } from '../player';

// Jest lifts these mocks above the imports, so the player gets the fake as well. `requireActual`
// returns the same module instance that is imported above, and that is why changes to
// `connection`, `missing` or `phone` in a test reach the player.
jest.mock('expo-audio', () => jest.requireActual('@/platform/__tests__/fakes/audioPlaylist'));
jest.mock('@/platform/system/network', () => ({
  ...jest.requireActual<object>('@/platform/system/network'),
  // Reads `server` at the time of the call, so a test can cut the connection in the middle.
  isConnected: async () => server.isConnected,
  onConnected: jest.fn(async () => undefined),
}));
/**
 * The player's modules register with `onConnected` while they are imported. The callbacks have to
 * be collected here, at load time, because `clearAllMocks` in `beforeEach` wipes the recorded
 * calls before the first test.
 */
const followers = jest.mocked(onConnected).mock.calls.map(([follower]) => follower);
jest.mock('../../connection/request', () => ({ ask: jest.fn() }));
jest.mock('../../device/toast', () => ({ showToast: jest.fn() }));

/**
 * Goes through `musicTrack.read` so that the song has the shape of a parsed server answer. The
 * path equals the name, so the file's address ends in that name: `missing` and `endless` are
 * filled with the base address plus the letter, and `nameOf` gets the letter back.
 */
const song = (name: string) =>
  musicTrack.read({ id: name, name, path: name, image: '', artist: [{ name: 'Ada' }] })!;
/**
 * One song per character, so names can't be longer than one letter. An empty text gives an empty
 * list.
 */
const listOf = (names: string) => names.split('').map(song);
/**
 * The index counts from 0: `choose('abcde', 3)` starts with d.
 */
const choose = (names: string, index = 0) =>
  player.play({ songs: listOf(names), index, title: 'Liked Songs', listType: 'YouLike' });

/**
 * Lets promise chains of up to about 20 steps finish without any time passing, so it also works
 * under fake timers. A longer chain in the player would need more turns here.
 */
const settled = async () => {
  for (let turn = 0; turn < 20; turn++) await Promise.resolve();
};
/** Without a connection, the server doesn't answer. It can be out of order for only one song. */
const server = { isUp: true, isConnected: true, isOutOfOrder: false, brokenSong: '' };
// Gives the player three kinds of trouble to tell apart: a thrown error when nothing answers, 503
// when the server is out of order, and 404 when the file is gone. The order matters, as a server
// that is down can't report a missing file.
global.fetch = jest.fn(async (url) => {
  if (!server.isUp) throw new TypeError('Network request failed');
  if (server.isOutOfOrder || server.brokenSong === nameOf(String(url)))
    return { status: 503 } as Response;
  return { status: missing.has(String(url)) ? 404 : 206 } as Response;
});

/**
 * Takes what follows the last slash.
 */
const nameOf = (url = '') => url.split('/').at(-1);

/** The queue on the phone, such as "plays ab[c]d". The current song is in brackets. */
function heard() {
  // Without a system player the result is "silent " with nothing behind it, the same text that
  // `shown` gives for an empty, paused queue. A song that is buffering counts as silent here,
  // since nothing sounds.
  const { sources = [], currentIndex, playing } = system() ?? {};
  const names = sources.map(nameOf).map((name, at) => (at === currentIndex ? `[${name}]` : name));
  return `${playing ? 'plays' : 'silent'} ${names.join('')}`;
}
/** The same for the queue that the screens show. */
function shown() {
  // Loading counts as playing here, because the member has asked for music. During buffering the
  // two texts therefore differ: `heard` says "silent [a]bc" and `shown` says "plays [a]bc".
  const { songs, index, sound } = playingNow();
  const names = songs.map(({ name }, at) => (at === index ? `[${name}]` : name));
  return `${sound === 'paused' ? 'silent' : 'plays'} ${names.join('')}`;
}
/**
 * The songs that were reported to the server, in order, each with the path of its request.
 */
const recorded = () =>
  jest.mocked(ask).mock.calls.map(([{ path, fields }]) => `${path} ${fields?.track_id}`);

// The player's state outlives a test, and the end of the login empties it. That comes before
// `clearAllMocks`, so that calls made while emptying aren't counted in the next test. Clearing
// removes recorded calls but keeps the mocks' implementations, such as the fake `fetch`.
beforeEach(async () => {
  await endLogin();
  jest.clearAllMocks();
  missing.clear();
  endless.clear();
  connection.isSlow = false;
  phone.isInPocket = false;
  // Changes the object in place, since the mocks above hold on to this one.
  Object.assign(server, { isUp: true, isConnected: true, isOutOfOrder: false, brokenSong: '' });
});

/**
 * Taken off the object, these are called without `this`, so the player's functions must not depend
 * on it.
 */
const { playOrPause: pause, next, previous, goTo, setRepeat } = player;
/**
 * Asks for `system()` at the moment of the step, because the player may have replaced the system's
 * player since the table was built.
 */
const ends = () => system()!.finish();
const playRemotely = () => system()!.playRemotely();
/**
 * This and the next two return a step for the tables below instead of acting at once.
 */
const queueing = (name: string) => () => player.add(song(name));
const removing = (name: string) => () => player.remove(song(name));
const repeating = (repeat: 'all' | 'one') => () => setRepeat(repeat);

// Each row starts from "plays abc[d]e" and names the steps and the queue that must result. For
// example, two quick calls of `previous` go from index 3 to 1, which gives a[b]cde. Adding x, x
// and a appends a single x, because songs that are in the queue already are refused.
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
  ['play on the lock screen', [pause, playRemotely], 'plays abc[d]e'],
  ['play on the lock screen at the end', [next, ends, playRemotely], 'plays abcd[e]'],
  ['next while paused', [pause, next], 'silent abcd[e]'],
  ['next while paused, then play', [pause, next, pause], 'plays abcd[e]'],
  ['previous after the last song has ended', [next, ends, previous], 'silent abc[d]e'],
  ['a song of the queue is chosen while paused', [pause, () => goTo(0)], 'plays [a]bcde'],
  ['another sound begins', [() => soundAlone({ pause: jest.fn() })], 'silent abc[d]e'],
  ['the login ends', [() => void endLogin()], 'silent '],
  [
    'the login ends, and a list is chosen',
    [() => void endLogin(), () => choose('xy')],
    'plays [x]y',
  ],
])('%s', async (_case, steps, outcome) => {
  choose('abcde', 3);
  await settled();
  for (const step of steps) {
    step();
    // Steps get time to finish one by one. What has to happen without a pause in between, such as
    // the two quick skips, is written as one step.
    await settled();
  }
  // The phone and the screens must agree. Comparing both at once shows in a failure which of them
  // is off.
  expect([heard(), shown()]).toEqual([outcome, outcome]);
});

// The steps run in the same turn as `choose`, before any promise can go on. The player must count
// from the song that was asked for last, not from what the system reports: two calls of `next`
// from b have to end at d.
test.each<[string, (() => void)[], string]>([
  ['next twice', [next, next], 'plays abc[d]e'],
  ['next, and an earlier song is removed', [next, removing('a')], 'plays b[c]de'],
  ['pause', [pause], 'silent a[b]cde'],
  ['pause and play', [pause, pause], 'plays a[b]cde'],
  ['another sound begins', [() => soundAlone({ pause: jest.fn() })], 'silent a[b]cde'],
])('before the system’s player has loaded: %s', async (_case, steps, outcome) => {
  choose('abcde', 1);
  steps.forEach((step) => step());
  await settled();
  expect([heard(), shown()]).toEqual([outcome, outcome]);
});

// Running dry stops the sound without anybody having paused, so the screens must say "loading".
test('a song that is buffering isn’t shown as paused', async () => {
  choose('abc');
  await settled();
  system()!.runDry();
  await settled();
  expect([heard(), playingNow().sound]).toEqual(['silent [a]bc', 'loading']);
});

test('a jump within a song that is still loading doesn’t move the next one', async () => {
  connection.isSlow = true;
  choose('abc');
  await settled();
  // Song a hasn't loaded yet, so this jump is still waiting to be carried out. It has to be
  // forgotten with the song, or b would begin at 50 instead of 0.
  player.seekTo(50);
  connection.isSlow = false;
  player.next();
  await settled();
  expect([heard(), system()!.currentTime]).toEqual(['plays a[b]c', 0]);
});

test('the old list is silent while a new one loads', async () => {
  choose('abc');
  await settled();
  connection.isSlow = true;
  for (const names of ['uvw', 'xyz']) {
    choose(names);
    await settled();
  }
  // The two entries say two things: neither player sounds, and no third one has piled up although
  // three lists were chosen.
  expect([...kept].map(({ playing }) => playing)).toEqual([false, false]);
});

// Removing a and b moves the current song from index 2 to 0. It must go on at 42 seconds, both on
// the phone and in what the screens read.
test('removing earlier songs keeps the position', async () => {
  choose('abcd', 2);
  await settled();
  system()!.currentTime = 42;
  player.remove(song('a'));
  player.remove(song('b'));
  await settled();
  expect([heard(), system()!.currentTime, placeNow().seconds]).toEqual(['plays [c]d', 42, 42]);
});

/**
 * Also used as `testOnAndroid.each`, which works because `test.skip` has `each`, too.
 */
const testOnAndroid = Platform.OS === 'android' ? test : test.skip;
testOnAndroid('"stop" from a car also holds for a song whose length is unknown', async () => {
  // `queueMicrotask` stays real so that promise work isn't held up by the fake clock.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask'] });
  connection.isSlow = true;
  choose('abc');
  await settled();
  system()!.stopRemotely();
  await settled();
  // The song could load from here on. The stop must still hold 20 seconds later, rather than the
  // music starting late.
  connection.isSlow = false;
  await jest.advanceTimersByTimeAsync(20_000);
  expect([heard(), shown()]).toEqual(['silent [a]bc', 'silent [a]bc']);
  jest.useRealTimers();
});

testOnAndroid(
  'after a car has sent "stop", the song can go on from the same position',
  async () => {
    choose('abc', 1);
    await settled();
    system()!.currentTime = 42;
    system()!.stopRemotely();
    await settled();
    expect(shown()).toBe('silent a[b]c');
    player.playOrPause();
    await settled();
    expect([heard(), system()!.currentTime]).toEqual(['plays a[b]c', 42]);
  },
);

// A random value of 0.99 picks the end of the range. Among a, b and c that is c; a range that
// included the added x would give x. After a is removed the range is b and c, so c is right again,
// while a range that still counted three songs would reach x.
test('shuffling chooses only songs of the chosen list, even after some were removed', async () => {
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
  chance.mockRestore();
});

// The modes change synchronously and need no list, so nothing is awaited.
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
  // Song b was waiting in the queue but is part of this list, so it isn't doubled; only x is put
  // at the end. The next list starts without these leftovers.
  choose('abc', 1);
  await settled();
  expect(heard()).toBe('plays a[b]cx');
  choose('yz');
  await settled();
  expect(heard()).toBe('plays [y]z');
});

test('the server is told of the first song and of a song after a pause, but not of skipped ones', async () => {
  // Song a never starts, so choosing it must not be recorded.
  missing.add(ApiList.BASE_URL + 'a');
  choose('abc');
  await settled();
  choose('abc', 1);
  await settled();
  player.next();
  await settled();
  expect(recorded()).toEqual(['api/addRecentPlay b']);
  // Skipping to c wasn't recorded. Playing it again after a pause is, even when both presses come
  // in the same turn.
  player.playOrPause();
  player.playOrPause();
  await settled();
  expect(recorded()).toEqual(['api/addRecentPlay b', 'api/addRecentPlay c']);
});

describe('when the music home opens again', () => {
  // `takeUp` restores or continues the music. The extra turns let the system's player follow.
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
    expect([heard(), system()!.currentTime]).toEqual(['plays abcdefgh[i]', 50]);
    expect(playingNow().isOpen).toBe(false);
  });

  test('paused music plays on, with the songs that were added', async () => {
    choose('abc');
    await settled();
    player.next();
    player.add(song('x'));
    player.playOrPause();
    await reopen();
    expect([heard(), shown()]).toEqual(['plays a[b]cx', 'plays a[b]cx']);
  });

  // What is stored is the song that was chosen, d, and not e, which `next` had reached before the
  // stop.
  test('the last chosen song begins if there is no music', async () => {
    choose('abcde', 3);
    await settled();
    player.next();
    player.stop();
    await reopen();
    expect(heard()).toBe('plays abc[d]e');
    expect(playingNow()).toMatchObject({ title: 'Liked Songs', isOpen: false });
  });

  // The reset empties the queue in memory, so the list can only come from storage.
  test('the last list begins again if the player was reset, as after Android has ended the activity', async () => {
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
    // Deliberately not awaited: `takeUp` is still under way when the member chooses. The later
    // choice must win over the stored list that arrives after it.
    const opening = reopen();
    choose('xyz', 1);
    await opening;
    expect(heard()).toBe('plays x[y]z');
  });

  test('an empty list doesn’t replace the stored one', async () => {
    choose('abc', 1);
    choose('');
    player.stop();
    await reopen();
    expect(heard()).toBe('plays a[b]c');
  });

  // The rows stand for nothing stored, broken JSON, and a valid record without songs. For null
  // nothing is written, so that row also relies on no list being left over from an earlier test.
  test.each([null, '{', '{"sectionSongData":[]}'])(
    'nothing plays if %s is stored',
    async (text) => {
      if (text) await storage.write('lastPlayedOrvoMusic', text);
      await reopen();
      expect(system()).toBeUndefined();
    },
  );
});

describe('a song that doesn’t start', () => {
  // The clock is faked as well, which `loseConnection` uses to let minutes pass.
  beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask'] }));
  afterEach(() => jest.useRealTimers());
  // Promise work has to run before the time moves, so that the player has set its timers, and
  // again afterwards, so that what the timers began can finish.
  const wait = async (seconds: number) => {
    await settled();
    await jest.advanceTimersByTimeAsync(seconds * 1000);
    await settled();
  };
  const state = () => [heard(), playingNow().sound];

  test('is skipped if its file is missing', async () => {
    missing.add(ApiList.BASE_URL + 'b');
    choose('abc', 1);
    await wait(8.1);
    expect(heard()).toBe('plays ab[c]');
    expect(showToast).toHaveBeenCalledWith("b can't be played.");
  });

  // There is no later song to skip to, so the queue stays at c and pauses. Play must load the file
  // anew instead of resuming a player that has nothing to play.
  test('is loaded again when Play is pressed, if it is the last one', async () => {
    missing.add(ApiList.BASE_URL + 'c');
    choose('abc', 2);
    await wait(8.1);
    expect(state()).toEqual(['silent ab[c]', 'paused']);
    missing.clear();
    player.playOrPause();
    await wait(0);
    expect(state()).toEqual(['plays ab[c]', 'playing']);
  });

  test('is shown as loading on a slow connection, and can be paused', async () => {
    choose('abc');
    await wait(1);
    connection.isSlow = true;
    player.next();
    // The server still answers `fetch`, so a minute of waiting is put down to the slow line and
    // the song isn't skipped.
    await wait(60);
    expect(state()).toEqual(['silent a[b]c', 'loading']);
    const list = system();
    player.playOrPause();
    expect(state()).toEqual(['silent a[b]c', 'paused']);
    player.playOrPause();
    await wait(1);
    // Android keeps what it has loaded. An iPhone may have given up the song, and doesn't say so.
    expect(system() === list).toBe(Platform.OS === 'android');
    system()!.arrive();
    await wait(0);
    expect(state()).toEqual(['plays a[b]c', 'playing']);
    expect(showToast).not.toHaveBeenCalled();
  });

  test('is paused if there is no connection, and a toast says so', async () => {
    connection.isSlow = true;
    Object.assign(server, { isUp: false, isConnected: false });
    choose('abc');
    await wait(0);
    expect(showToast).toHaveBeenCalledWith(ConstantData.MESSAGE_NO_INTERNET);
    await wait(8.1);
    expect(state()).toEqual(['silent [a]bc', 'paused']);
  });

  // The test compares the player object itself: the lock screen's Play has to revive the existing
  // one, even after an error.
  test('goes on in the same list when Play is pressed on the lock screen, as Android starts no other one there', async () => {
    choose('abc', 1);
    await settled();
    const list = system()!;
    connection.isSlow = true;
    list.runDry();
    if (Platform.OS === 'android') list.fail(2001);
    Object.assign(server, { isUp: false, isConnected: false });
    await wait(8.1);
    expect(state()).toEqual(['silent a[b]c', 'paused']);
    connection.isSlow = false;
    Object.assign(server, { isUp: true, isConnected: true });
    list.playRemotely();
    list.arrive();
    await wait(0);
    expect(state()).toEqual(['plays a[b]c', 'playing']);
    expect(system()).toBe(list);
  });

  test('goes on from the same position when the connection is back', async () => {
    choose('abc', 1);
    await settled();
    system()!.currentTime = 42;
    connection.isSlow = true;
    system()!.runDry();
    // `isConnected` stays true, so the phone believes that it is online while requests fail. The
    // player then keeps waiting and shows "loading". With `isConnected` false as well, the tests
    // above expect it to pause.
    server.isUp = false;
    await wait(20);
    // By now, Android has stopped loading the song and reports an error.
    if (Platform.OS === 'android') system()!.fail(2001);
    expect(playingNow().sound).toBe('loading');
    connection.isSlow = false;
    server.isUp = true;
    await wait(8.1);
    expect([...state(), system()!.currentTime]).toEqual(['plays a[b]c', 'playing', 42]);
    expect(showToast).not.toHaveBeenCalled();
  });

  test('goes on when a server that was out of order works again', async () => {
    choose('abc', 1);
    await settled();
    system()!.currentTime = 42;
    connection.isSlow = true;
    // This affects all songs, so even after 100 seconds the song isn't blamed. The next table has
    // the opposite case, where the server fails for one song.
    server.isOutOfOrder = true;
    system()!.runDry();
    await settled();
    if (Platform.OS === 'android') system()!.fail(2004);
    await wait(100);
    expect(playingNow().sound).toBe('loading');
    connection.isSlow = false;
    server.isOutOfOrder = false;
    await wait(8.1);
    expect([...state(), system()!.currentTime]).toEqual(['plays a[b]c', 'playing', 42]);
    expect(showToast).not.toHaveBeenCalled();
  });

  test.each([
    ['abc', 0, 'plays a[b]c'],
    ['abc', 2, 'silent ab[c]'],
  ])(
    'is given up after a minute if the server is out of order only for this song: %s, %i',
    async (names, index, outcome) => {
      const name = names[index]!;
      server.brokenSong = name;
      connection.isSlow = true;
      choose(names, index);
      await wait(0);
      if (Platform.OS === 'android') system()!.fail(2004);
      // In between, the server has the song, but the line is too slow for it.
      for (const brokenSong of [name, '', name]) {
        server.brokenSong = brokenSong;
        // The minute starts anew when the server has the song in between. The stretches are 50
        // seconds broken, 50 fine and 50 broken, so neither broken one reaches a minute. The 30
        // seconds further down bring the last one to 80, and the song is given up.
        await wait(50);
      }
      expect(playingNow().sound).toBe('loading');
      expect(showToast).not.toHaveBeenCalled();
      connection.isSlow = false;
      await wait(30);
      expect(showToast).toHaveBeenCalledWith(`${name} can't be played.`);
      expect(heard()).toBe(outcome);
    },
  );

  test('isn’t given up if the connection is back while the app asks for it', async () => {
    choose('abc', 1);
    await settled();
    server.isUp = false;
    connection.isSlow = true;
    system()!.runDry();
    await wait(70);
    // The request for the song still fails, and that for the next one arrives.
    const request = jest.mocked(fetch);
    // The trap is that this song has failed for over a minute and the next one can suddenly be
    // reached, which looks like a fault of this song alone. The server comes up inside the first
    // request, so exactly that one fails.
    request.mockImplementationOnce(async () => {
      Object.assign(server, { isUp: true });
      throw new TypeError('Network request failed');
    });
    await wait(8);
    expect(showToast).not.toHaveBeenCalled();
    connection.isSlow = false;
    await wait(8.1);
    expect(state()).toEqual(['plays a[b]c', 'playing']);
  });

  // Three errors in a row while the server has the file: the song is loaded again after each,
  // without a toast.
  testOnAndroid('isn’t blamed for a connection that is lost again and again', async () => {
    choose('abc', 1);
    for (let time = 0; time < 3; time++) {
      await settled();
      system()!.fail(2001);
    }
    await settled();
    expect(state()).toEqual(['plays a[b]c', 'playing']);
    expect(showToast).not.toHaveBeenCalled();
  });

  testOnAndroid('goes on if Android has given it up before it reports the error', async () => {
    choose('abc', 1);
    await settled();
    system()!.currentTime = 42;
    // The system first reports its state without an error, and the error follows. The position of
    // 42 seconds must survive that order.
    system()!.report();
    system()!.fail(2001);
    await settled();
    expect([...state(), system()!.currentTime]).toEqual(['plays a[b]c', 'playing', 42]);
  });

  // Does what the phone does when it notices a connection: it calls the callbacks collected at
  // load time.
  const connect = () => followers.forEach((follower) => follower());
  // The columns are the end of the test's name, the steps before the break and those after it.
  // Paused music needs a press besides the connection. Where the phone hasn't noticed the
  // connection, the first press pauses the loading song and the second one plays it.
  test.each([
    ['', [], [connect]],
    [' while the music was paused', [pause], [connect, pause]],
    [' that the phone hasn’t noticed', [], [pause, pause]],
  ])('can be played after a short break of the connection%s', async (_case, before, after) => {
    choose('abc');
    await settled();
    before.forEach((step) => step());
    connection.isSlow = true;
    Object.assign(server, { isUp: false, isConnected: false });
    next();
    await wait(2);
    system()!.fail(2001);
    await wait(2);
    connection.isSlow = false;
    Object.assign(server, { isUp: true, isConnected: true });
    after.forEach((step) => step());
    await wait(0);
    expect(state()).toEqual(['plays a[b]c', 'playing']);
  });

  /** The phone is in a pocket, where timers stand still, and the connection is lost for some minutes. */
  async function loseConnection(minutes: number) {
    choose('abc', 1);
    await settled();
    system()!.currentTime = 42;
    phone.isInPocket = true;
    connection.isSlow = true;
    Object.assign(server, { isUp: false, isConnected: false });
    system()!.runDry();
    await settled();
    system()!.fail(2001);
    await settled();
    expect(state()).toEqual(['silent a[b]c', 'loading']);
    // Moves the clock without firing timers, as in a pocket. The connection is back afterwards,
    // but the player hasn't been told: the caller decides whether it learns so from `connect` or
    // from `openApp`.
    jest.setSystemTime(Date.now() + minutes * 60_000);
    connection.isSlow = false;
    Object.assign(server, { isUp: true, isConnected: true });
  }
  // Out of the pocket timers run again, and the wait gives them time to act.
  const openApp = () => {
    phone.isInPocket = false;
    return wait(8.1);
  };

  testOnAndroid('goes on in a pocket when the connection is back', async () => {
    // Nine minutes are short enough for the music to go on by itself; the eleven in the table
    // below are too long.
    await loseConnection(9);
    connect();
    await settled();
    expect([...state(), system()!.currentTime]).toEqual(['plays a[b]c', 'playing', 42]);
    expect(system()!.onLockScreen).toMatchObject({ title: 'b' });
    // A player that was made to revive the song must have replaced the old one, not joined it.
    expect(kept.size).toBe(1);
  });

  testOnAndroid(
    'goes on in a pocket if the connection was back before Android gave up',
    async () => {
      choose('abc', 1);
      await settled();
      phone.isInPocket = true;
      system()!.runDry();
      await settled();
      system()!.fail(2001);
      await settled();
      expect(state()).toEqual(['plays a[b]c', 'playing']);
    },
  );

  testOnAndroid.each([
    ['the connection is back', connect],
    ['the app is opened', openApp],
  ])('stays paused after a long silence when %s', async (_case, happen) => {
    await loseConnection(11);
    await happen();
    await settled();
    expect(state()).toEqual(['silent a[b]c', 'paused']);
    // Opening the app once more must not start the music either. It takes a press, which still
    // finds the position of 42 seconds.
    await openApp();
    expect(state()).toEqual(['silent a[b]c', 'paused']);
    player.playOrPause();
    await wait(0);
    expect([...state(), system()!.currentTime]).toEqual(['plays a[b]c', 'playing', 42]);
  });

  test('is not confused with a song that plays, but has no known length', async () => {
    endless.add(ApiList.BASE_URL + 'a');
    choose('abc');
    await settled();
    // The moving position is the sign that the song plays, since its length never becomes known.
    // The player then has no reason to ask the server for the file.
    system()!.currentTime = 1;
    system()!.report();
    await wait(60);
    expect(state()).toEqual(['plays [a]bc', 'playing']);
    expect(fetch).not.toHaveBeenCalled();
  });
});

test('if the browser doesn’t allow the music to start, it is shown as paused and a press plays it', async () => {
  choose('abc');
  await settled();
  // Pauses the system's player from outside, past `player`, as a browser does that refuses to
  // start sound.
  system()!.pause();
  await settled();
  expect(shown()).toBe('silent [a]bc');
  player.playOrPause();
  await settled();
  expect(shown()).toBe('plays [a]bc');
});

test('the lock screen shows the current song, also while paused', async () => {
  choose('abc');
  await settled();
  expect(system()!.onLockScreen).toMatchObject({ title: 'a', artist: 'Ada' });
  system()!.finish();
  await settled();
  expect(system()!.onLockScreen).toMatchObject({ title: 'b' });
  player.playOrPause();
  system()!.next();
  await settled();
  expect(system()!.onLockScreen).toMatchObject({ title: 'c' });
  expect(shown()).toBe('silent ab[c]');
});

test('each start sets the audio mode for music', async () => {
  choose('ab');
  await settled();
  player.playOrPause();
  player.playOrPause();
  await settled();
  // One call for the first start and one for the start after the pause; pausing itself sets
  // nothing.
  expect(setAudioModeAsync).toHaveBeenCalledTimes(2);
});

test('a new list leaves nothing of the former one on the phone', async () => {
  for (const names of ['ab', 'cd', 'ef']) {
    choose(names);
    await settled();
  }
  expect(kept.size).toBe(1);
  expect(system()!.onLockScreen).toMatchObject({ title: 'e' });
  await endLogin();
  expect(kept.size).toBe(0);
});

test('the queue and the stored list follow the likes of their songs, and keep removed ones', async () => {
  choose('abc');
  everySong.change('a', (liked) => ({ ...liked, likes: '1' }));
  // Null removes the song from the shared records. The queue keeps its own copy with the last
  // known likes, which is why b is still expected in the middle.
  everySong.change('b', () => null);
  // A new answer of the server says that the member likes this one, too.
  everySong.reading()([{ ...song('c'), likes: '1' }]);
  const likes = [{ likes: '1' }, { likes: '' }, { likes: '1' }];
  expect(playingNow().songs).toMatchObject(likes);
  // After the stop the songs come from storage, so the same expectation now tests the stored list.
  player.stop();
  await player.takeUp();
  expect(playingNow().songs).toMatchObject(likes);
});

// With four songs, 0.9 leads to index 3, which is d, and 0.3 to index 1, which is b. With
// shuffling off, c follows b.
test('on the older screens each song that starts is recorded, and shuffling goes on after its end', async () => {
  const chance = jest.spyOn(Math, 'random').mockReturnValue(0.9);
  player.play({ songs: listOf('abcd'), title: '', listType: '', isOlder: true, shuffle: true });
  await settled();
  const end = async () => {
    // Reports a position just before the end of the 180 seconds, so that the player has seen the
    // song play through before it finishes.
    system()!.currentTime = 179;
    system()!.report();
    await settled();
    ends();
    await settled();
  };
  await end();
  expect(heard()).toBe('plays abc[d]');
  chance.mockReturnValue(0.3);
  await end();
  expect(heard()).toBe('plays a[b]cd');
  player.setShuffle(false);
  await end();
  // Song c was recorded when it started, so pausing and playing must not record it a second time.
  player.playOrPause();
  player.playOrPause();
  await settled();
  expect(heard()).toBe('plays ab[c]d');
  expect(recorded()).toEqual(['a', 'd', 'b', 'c'].map((name) => `api/addRecentPlay ${name}`));
  chance.mockRestore();
});

test('the new position shows at once after seeking', async () => {
  choose('a');
  await settled();
  // Nothing is awaited before the check: the position must come from the request itself, not from
  // a later report of the system.
  player.seekTo(70);
  expect(placeNow()).toEqual({ seconds: 70, length: 180 });
});
