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

jest.mock('expo-audio', () => jest.requireActual('./system'));
jest.mock('../../connection/request', () => ({ ask: jest.fn() }));
jest.mock('../../device/toast', () => ({ showToast: jest.fn() }));

const song = (name: string) =>
  musicTrack.read({ id: name, name, path: name, image: '', artist: [{ name: 'Ada' }] })!;
const listOf = (names: string) => names.split('').map(song);
const choose = (names: string, index = 0) =>
  player.play({ songs: listOf(names), index, title: 'Liked Songs', listType: 'YouLike' });

const settled = async () => {
  for (let turn = 0; turn < 20; turn++) await Promise.resolve();
};
const nameOf = (url = '') => url.split('/').at(-1);

/** What the phone plays, with the queue around it, such as "ab[c]d". */
function heard() {
  const { sources = [], currentIndex, playing } = system() ?? {};
  const names = sources.map(nameOf).map((name, at) => (at === currentIndex ? `[${name}]` : name));
  return `${playing ? 'plays' : 'silent'} ${names.join('')}`;
}
/** The same, as the screens show it. */
function shown() {
  const { songs, index, sound } = playingNow();
  const names = songs.map(({ name }, at) => (at === index ? `[${name}]` : name));
  return `${sound === 'paused' ? 'silent' : 'plays'} ${names.join('')}`;
}
const recorded = () =>
  jest.mocked(ask).mock.calls.map(([{ path, fields }]) => `${path} ${fields?.track_id}`);

beforeEach(async () => {
  await endLogin();
  jest.clearAllMocks();
  missing.clear();
});

const { playOrPause: pause, next, previous, goTo, setRepeat } = player;
const ends = () => system()!.finish();
const queueing = (name: string) => () => player.add(song(name));
const removing = (name: string) => () => player.remove(song(name));
const repeating = (repeat: 'all' | 'one') => () => setRepeat(repeat);

test.each<[string, (() => void)[], string]>([
  ['a chosen song plays within its list', [], 'plays abc[d]e'],
  ['next', [next], 'plays abcd[e]'],
  ['next at the end stays', [next, next], 'plays abcd[e]'],
  ['previous', [previous], 'plays ab[c]de'],
  ['previous at the start stays', [() => goTo(0), previous], 'plays [a]bcde'],
  ['two quick skips both count', [() => (previous(), previous())], 'plays a[b]cde'],
  ['paused', [pause], 'silent abc[d]e'],
  ['paused and played again', [pause, pause], 'plays abc[d]e'],
  ['the song ends', [ends], 'plays abcd[e]'],
  ['the last song ends', [next, ends], 'silent abcd[e]'],
  ['played again after the end', [next, ends, pause], 'plays abcd[e]'],

  ['all repeat: next goes round', [repeating('all'), next, next], 'plays [a]bcde'],
  ['all repeat: previous goes round', [repeating('all'), () => goTo(0), previous], 'plays abcd[e]'],
  ['all repeat: the last song ends', [repeating('all'), next, ends], 'plays [a]bcde'],
  ['one repeats: it ends', [repeating('one'), ends], 'plays abc[d]e'],
  ['one repeats: next goes on', [repeating('one'), next], 'plays abcd[e]'],
  [
    'one repeats: the next list plays on',
    [repeating('one'), () => choose('xy'), ends],
    'plays x[y]',
  ],

  ['queued while it plays', [queueing('x')], 'plays abc[d]ex'],
  ['queued while paused', [pause, queueing('x')], 'silent abc[d]ex'],
  ['queued twice', [queueing('x'), queueing('x'), queueing('a')], 'plays abc[d]ex'],
  ['an earlier one removed', [removing('b')], 'plays ac[d]e'],
  ['an earlier one removed while paused', [pause, removing('b')], 'silent ac[d]e'],
  ['a later one removed, then next', [removing('e'), queueing('x'), next], 'plays abcd[x]'],
  ['the current one is not removed', [removing('d')], 'plays abc[d]e'],

  ['another list at once', [() => choose('xyz', 2)], 'plays xy[z]'],
  ['the lock screen skips', [() => system()!.next()], 'plays abcd[e]'],
  ['the lock screen plays', [pause, () => system()!.play()], 'plays abc[d]e'],
  ['the lock screen plays after the end', [next, ends, () => system()!.play()], 'plays abcd[e]'],
  ['a clip begins', [() => soundAlone({ pause: jest.fn() })], 'silent abc[d]e'],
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
    await settled();
  }
  expect([heard(), shown()]).toEqual([outcome, outcome]);
});

test.each<[string, (() => void)[], string]>([
  ['skipped', [next, next], 'plays abc[d]e'],
  ['skipped, and an earlier one removed', [next, removing('a')], 'plays b[c]de'],
  ['paused', [pause], 'silent a[b]cde'],
  ['paused and played again', [pause, pause], 'plays a[b]cde'],
  ['silenced by a clip', [() => soundAlone({ pause: jest.fn() })], 'silent a[b]cde'],
])('%s before the player is there', async (_case, steps, outcome) => {
  choose('abcde', 1);
  steps.forEach((step) => step());
  await settled();
  expect([heard(), shown()]).toEqual([outcome, outcome]);
});

test('a song that waits for more of it is not shown as paused', async () => {
  choose('abc');
  await settled();
  system()!.runDry();
  await settled();
  expect([heard(), playingNow().sound]).toEqual(['silent [a]bc', 'loading']);
});

test('removing an earlier song keeps the time, also where the system starts the current one anew', async () => {
  choose('abc', 1);
  await settled();
  const phone = system()!;
  const remove = phone.remove.bind(phone);
  phone.remove = (index) => {
    remove(index);
    phone.currentTime = 0;
  };
  phone.currentTime = 42;
  player.remove(song('a'));
  expect([heard(), phone.currentTime]).toEqual(['plays [b]c', 42]);
});

test('shuffling stays within the chosen list, also after songs of it went', async () => {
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

test('shuffling and repeating exclude each other', () => {
  const modes = () => [playingNow().repeat, playingNow().shuffle];
  player.setRepeat('one');
  player.setShuffle(true);
  expect(modes()).toEqual(['off', true]);
  player.setRepeat('all');
  expect(modes()).toEqual(['all', false]);
});

test('songs queued before any list plays join behind the first one, once', async () => {
  player.add(song('x'));
  player.add(song('b'));
  player.add(song('x'));
  expect(jest.mocked(showToast).mock.calls).toEqual([
    ['x added to Queue.'],
    ['b added to Queue.'],
    ['Song already exists in Queue.'],
  ]);
  choose('abc', 1);
  await settled();
  expect(heard()).toBe('plays a[b]cx');
  choose('yz');
  await settled();
  expect(heard()).toBe('plays [y]z');
});

test('a play is recorded when the first song is heard and after a pause, not when skipping', async () => {
  missing.add(ApiList.BASE_URL + 'a');
  choose('abc');
  await settled();
  choose('abc', 1);
  await settled();
  player.next();
  await settled();
  expect(recorded()).toEqual(['api/addRecentPlay b']);
  player.playOrPause();
  player.playOrPause();
  await settled();
  expect(recorded()).toEqual(['api/addRecentPlay b', 'api/addRecentPlay c']);
});

describe('the music home opens again', () => {
  const reopen = async () => {
    await player.takeUp();
    await settled();
  };

  test('while the ninth song plays, which goes on', async () => {
    choose('abcdefghi', 3);
    await settled();
    player.goTo(8);
    await settled();
    system()!.currentTime = 50;
    await reopen();
    expect([heard(), system()!.currentTime]).toEqual(['plays abcdefgh[i]', 50]);
    expect(playingNow().isOpen).toBe(false);
  });

  test('while nothing plays, and the chosen song begins', async () => {
    choose('abcde', 3);
    await settled();
    player.next();
    player.stop();
    await reopen();
    expect(heard()).toBe('plays abc[d]e');
    expect(playingNow()).toMatchObject({ title: 'Liked Songs', isOpen: false });
  });

  test('and a song is tapped before the stored one is read', async () => {
    choose('abc');
    player.stop();
    const opening = reopen();
    choose('xyz', 1);
    await opening;
    expect(heard()).toBe('plays x[y]z');
  });

  test('after nothing was there to play, which leaves what was chosen before', async () => {
    choose('abc', 1);
    choose('');
    player.stop();
    await reopen();
    expect(heard()).toBe('plays a[b]c');
  });

  test.each([null, '{', '{"sectionSongData":[]}'])('with %s stored', async (text) => {
    if (text) await storage.write('lastPlayedOrvoMusic', text);
    await reopen();
    expect(system()).toBeUndefined();
  });
});

describe('a song that is missing', () => {
  beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask'] }));
  afterEach(() => jest.useRealTimers());
  const wait = async (seconds: number) => {
    await settled();
    await jest.advanceTimersByTimeAsync(seconds * 1000);
    await settled();
  };
  const address = (name: string) => ApiList.BASE_URL + name;

  test('is named and passed over after 8 seconds', async () => {
    missing.add(address('b'));
    choose('abc', 1);
    await wait(7.9);
    expect([heard(), playingNow().sound]).toEqual(['plays a[b]c', 'loading']);
    await wait(0.2);
    expect(heard()).toBe('plays ab[c]');
    expect(showToast).toHaveBeenCalledWith("b can't be played.");
  });

  test('keeps nobody waiting who has paused, and is tried again at the next press', async () => {
    missing.add(address('c'));
    choose('abc', 2);
    await settled();
    player.playOrPause();
    await wait(10);
    expect(showToast).not.toHaveBeenCalled();
    player.playOrPause();
    await wait(10);
    expect(playingNow().sound).toBe('paused');
    missing.clear();
    player.playOrPause();
    await wait(0);
    expect([heard(), playingNow().sound]).toEqual(['plays ab[c]', 'playing']);
  });
});

test('a browser that refuses to begin leaves it paused, and a press plays it', async () => {
  choose('abc');
  await settled();
  system()!.pause();
  await settled();
  expect(shown()).toBe('silent [a]bc');
  player.playOrPause();
  await settled();
  expect(shown()).toBe('plays [a]bc');
});

test('the lock screen follows, and the sound is set for music each time', async () => {
  choose('ab');
  await settled();
  expect(system()!.onLockScreen).toMatchObject({ title: 'a', artist: 'Ada' });
  system()!.finish();
  await settled();
  expect(system()!.onLockScreen).toMatchObject({ title: 'b' });
  player.playOrPause();
  player.playOrPause();
  await settled();
  expect(setAudioModeAsync).toHaveBeenCalledTimes(2);
});

test('a like reaches the queue, and what leaves another list stays in it', async () => {
  choose('ab');
  everySong.change('a', (liked) => ({ ...liked, likes: '1' }));
  everySong.change('b', () => null);
  expect(playingNow().songs).toMatchObject([{ likes: '1' }, { name: 'b' }]);
});

test('the time shows where the finger has put it', async () => {
  choose('a');
  await settled();
  player.seekTo(70);
  expect(placeNow()).toEqual({ seconds: 70, length: 180 });
});
