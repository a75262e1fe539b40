import type { AudioPlaylist, AudioPlaylistStatus } from 'expo-audio';
import { Platform } from 'react-native';

import { aloud, restoreAudioMode, setAudioMode } from './audioMode';
import { needSession } from './audioSession';
import { canLoad } from './canLoad';
import { isConnected, onConnected } from './network';
import { forgetSound, soundAlone } from './soleSound';

/** A song as the player and the lock screen know it. */
export interface Song {
  url: string;
  title: string;
  artist: string;
  artworkUrl?: string;
}

/** The playback state of the music. */
export interface Playback {
  /** The index of the song in the queue. */
  index: number;
  seconds: number;
  /** 0 until it is known. */
  length: number;
  sound: 'paused' | 'loading' | 'playing';
}

interface Listener {
  onPlayback(playback: Playback): void;
  /** The last song has come to its end. */
  onEnd(): void;
  /** The current song is missing or broken, or there is no connection. */
  onFailure(): void;
  /** The music was stopped, and the queue is empty. */
  onReset(): void;
}

/**
 * If a song isn't heard after this many milliseconds, the app asks the server whether the song exists.
 * iPhones and browsers report no error for a missing song. On a slow connection, an existing one can take
 * longer.
 */
const PATIENCE = 8000;
/** After this many silent milliseconds, the music no longer starts by itself, as nobody expects it. */
const LONGEST_SILENCE = 10 * 60_000;
/** Android's numbers for a connection that breaks or takes too long. */
const CONNECTION_ERRORS = [2001, 2002];
/** Android's number for a song that the server refuses, perhaps only because it is out of order. */
const REFUSAL = 2004;
const CONTROLS = { showNextTrack: true, showPreviousTrack: true };

/**
 * The queue of the system. It also plays while the phone has paused the app's code. The lock screen, the
 * notification and headsets control it directly.
 */
let queue: AudioPlaylist | undefined;
/**
 * The queue before this one. It is paused, but stays until the new one is heard: newer Android versions let
 * an app in the background start sounds only while it has a queue on the lock screen.
 */
let former: AudioPlaylist | undefined;
/** The songs in the queue. If there is no queue yet, they are for the next one. */
let songs: Song[] = [];
/** The song with which the next queue begins. */
let first = 0;
let repeats = false;
let listener: Listener | undefined;

/** The song on the lock screen. */
let shown: Song | undefined;
/** True from the press on Play until the music is paused. */
let wanted = false;
/** True when `play` of the queue has been called since then. */
let begun = false;
/** A song or the connection has failed: the queue has to be replaced before it can play again. */
let broken = false;
/** The song jumps to this second as soon as it has loaded. */
let awaitedPlace: number | undefined;
/**
 * Counts the calls of `playSongs` and `resetPlayer`. A `playSongs` that is still loading stops if another
 * call has followed.
 */
let lists = 0;
/** The song that should play but isn't heard yet, and the timer after which the app looks for the reason. */
let awaited: Song | undefined;
/** Since when, by `Date.now()`, as `performance.now()` stands still while an Android phone sleeps. */
let awaitedSince = 0;
/** The song that a browser couldn't read, so that it was tried once more with a new queue. */
let retried: Song | undefined;
let patience: ReturnType<typeof setTimeout> | undefined;

export function followMusic(next: Listener) {
  listener = next;
}

type Library = typeof import('expo-audio');
let library: Library | undefined;

/**
 * Loads the player ahead of time, so that a song starts as soon as it is tapped. Undefined if that fails.
 */
export const loadPlayer = async (): Promise<Library | undefined> =>
  (library ??= await import('expo-audio').catch(() => undefined));

/** Replaces the queue with a new one that contains `songs`. */
function makeQueue({ createAudioPlaylist }: Library): AudioPlaylist {
  const made = createAudioPlaylist({
    sources: songs.map(({ url }) => url),
    loop: repeats ? 'single' : 'none',
    updateInterval: 1000,
  });
  made.addListener('playlistStatusUpdate', (report) => made === queue && hear(made, report));
  replaceQueue(made);
  broken = false;
  return made;
}

function replaceQueue(next?: AudioPlaylist) {
  releaseFormer();
  former = queue;
  queue = next;
  former?.pause();
  shown = undefined;
}

/** Without `destroy`, the library would keep the queue in memory and on the lock screen. */
function releaseFormer() {
  former?.clear();
  former?.destroy();
  former?.release();
  former = undefined;
}

/** The queue, or a new one at the same place if it can't play any more. */
function workingQueue(old: AudioPlaylist): AudioPlaylist {
  if (!library || !(broken || isIdle(old.currentStatus))) return old;
  const { currentIndex } = old;
  const place = awaitedPlace ?? old.currentTime;
  const made = makeQueue(library);
  made.skipTo(currentIndex);
  if (place > 0) seekTo(place);
  return made;
}

/**
 * On Android, a queue can't play any more after an error, or after "stop" from a headset, car or assistant.
 */
const isIdle = ({ isLoaded, isBuffering }: AudioPlaylistStatus) =>
  Platform.OS === 'android' && !isLoaded && !isBuffering;

/** Whether the player has stopped by itself. In browsers, `isBuffering` can be true for loaded songs. */
const hasStopped = ({ playing, isBuffering }: AudioPlaylistStatus) =>
  begun && !broken && !playing && (Platform.OS === 'web' || !isBuffering);

/**
 * The current state. A report can be older than the last command. Also, on Android the status says "playing"
 * for a song that is still loading, even after a pause.
 */
const stateOf = (player: AudioPlaylist): AudioPlaylistStatus => ({
  ...player.currentStatus,
  playing: player.playing,
});

type Report = AudioPlaylistStatus & { error?: { code: number } | null };

/** The browser's player of the current song, which knows more than the library reports. */
const elementOf = (player: AudioPlaylist) =>
  (player as { _currentMedia?: HTMLMediaElement | null })._currentMedia;

/** Whether the song waits for more of its file in a browser. The library calls that playing, too. */
function isWaiting(player: AudioPlaylist) {
  const element = elementOf(player);
  return !!element && element.readyState < element.HAVE_FUTURE_DATA;
}

/** Whether a browser can't read the file of the song. The number 2 means that the connection was lost. */
const isUnreadable = (player: AudioPlaylist) => (elementOf(player)?.error?.code ?? 0) > 2;

function hear(player: AudioPlaylist, { error, didJustFinish }: Report) {
  if (error && ![...CONNECTION_ERRORS, REFUSAL].includes(error.code)) return fail();
  const wasBroken = broken;
  broken ||= !!(error ?? elementOf(player)?.error);
  if (didJustFinish) end(player.currentIndex);
  tell(player);
  if (error?.code === REFUSAL || (!wasBroken && isUnreadable(player))) void recover(lookInto);
  // The connection may already be back, or the phone may not have noticed that it was gone.
  else if (error) void recover(playOn);
}

/** Without a connection, the music waits for it. */
async function recover(how: (song: Song) => void) {
  if ((await isConnected()) && awaited) how(awaited);
}

/** Called at the end of the queue. Songs may have been added since. */
function end(index: number) {
  if (index < songs.length - 1) return;
  wanted = false;
  listener?.onEnd();
  // On an iPhone, a queue at its end has no current song, so Play on the lock screen would do nothing.
  if (!wanted) moveTo(index);
}

/** Reports the current state to the listener. */
function tell(player: AudioPlaylist) {
  const state = stateOf(player);
  const { currentIndex: index, duration: length, playing } = state;
  const song = songs[index];
  if (!song) return;
  const seconds = awaitedPlace ?? state.currentTime;
  if (awaitedPlace !== undefined) seekTo(awaitedPlace);
  // Some files don't say how long they are.
  const isHeard = playing && (length > 0 || (state.currentTime > 0 && !isWaiting(player)));
  if (isHeard) {
    broken = false;
    releaseFormer();
  }
  // Somebody has pressed Play on the lock screen.
  if (playing && !wanted) play();
  // The browser has refused to start, or a phone call or the lock screen has paused it.
  if (length > 0 && hasStopped(state)) wanted = false;
  // Also while it is loading, so that it can start when the phone is already in a pocket.
  if (wanted || shown) showOnLockScreen(player, song);
  awaitSoundOf(wanted && !isHeard ? song : undefined);
  listener?.onPlayback({ index, seconds, length, sound: soundNow(isHeard && !isWaiting(player)) });
}

function soundNow(isHeard: boolean): Playback['sound'] {
  if (!wanted) return 'paused';
  return isHeard ? 'playing' : 'loading';
}

/** Starts the timer for a song that isn't heard yet. Without a song, it stops the timer. */
function awaitSoundOf(song?: Song) {
  if (song === awaited) return;
  needSession(music, !!song);
  clearTimeout(patience);
  awaited = song;
  awaitedSince = Date.now();
  if (song) patience = setTimeout(lookInto, PATIENCE, song);
}

const isOverdue = () => Date.now() - awaitedSince > LONGEST_SILENCE;

/** An iPhone doesn't report that it has given up a song, so each one that isn't loaded gets a new queue. */
function noteUnloaded() {
  if (Platform.OS === 'ios' && queue && !queue.isLoaded) broken = true;
}

/** Plays on after a lost connection. Called without a timer, as an Android phone in a pocket stops those. */
function playOn() {
  noteUnloaded();
  if (!awaited) return;
  if (isOverdue()) pause();
  else if (broken) play();
}
onConnected(playOn).catch(() => undefined);

/** Finds out why a song isn't heard. If it may still be loading, this checks again later. */
async function lookInto(song: Song) {
  clearTimeout(patience);
  const isInReach = await canLoad(song.url);
  if (song !== awaited || !queue) return;
  if (isOverdue()) return pause();
  if (isInReach === false) return fail();
  if (isInReach === undefined) {
    broken = true;
  } else if (broken) {
    if (isUnreadable(queue)) {
      if (song === retried) return fail();
      retried = song;
    }
    // The connection is back.
    play();
  } else if (hasStopped(stateOf(queue))) {
    pause();
    broken = true;
    return;
  }
  patience = setTimeout(lookInto, PATIENCE, song);
}

function fail() {
  awaitSoundOf(undefined);
  broken = true;
  listener?.onFailure();
}

function showOnLockScreen(player: AudioPlaylist, song: Song) {
  if (song === shown) return;
  try {
    if (shown) player.updateLockScreenMetadata(song);
    else player.setActiveForLockScreen(true, song, CONTROLS);
    shown = song;
  } catch {
    // Android refuses this if the app has been in the background for a while. The next report tries again.
  }
}

/** Call this when a silent video starts or pauses, because the music may be playing. */
export function keepOnLockScreen() {
  if (wanted) restoreAudioMode();
}

/** Plays a list, beginning with one of its songs. Replaces the current queue. */
export async function playSongs(list: Song[], index: number) {
  songs = list;
  first = index;
  wanted = true;
  soundAlone(music);
  lists += 1;
  const own = lists;
  const loaded = await loadPlayer();
  // Meanwhile the person has chosen another list, or has logged out.
  if (own !== lists) return;
  if (!loaded) return pause();
  makeQueue(loaded);
  moveTo(first);
  if (wanted) play();
}

export function play() {
  if (!queue) return void playSongs(songs, first);
  const player = workingQueue(queue);
  wanted = true;
  begun = false;
  soundAlone(music);
  const begin = () => {
    if (!wanted || player !== queue) return;
    begun = true;
    player.play();
  };
  void setAudioMode(aloud).then(begin);
}

export function pause() {
  wanted = false;
  noteUnloaded();
  queue?.pause();
  if (queue) tell(queue);
  else listener?.onPlayback({ index: first, seconds: 0, length: 0, sound: 'paused' });
}

const music = { pause };

/** Goes to the start of a song of the queue. If the music is paused, it stays so. */
export function moveTo(index: number) {
  first = index;
  awaitedPlace = undefined;
  if (!queue) return;
  // A queue at its end isn't paused. It would play the song.
  if (!wanted) queue.pause();
  queue.skipTo(index);
  // A browser ignores a skip to the current song.
  if (queue.currentTime > 0) seekTo(0);
}

/** Plays a song of the queue from its start. */
export function skipTo(index: number) {
  moveTo(index);
  play();
}

/** Jumps within the current song. On an iPhone, the jump waits until the song has loaded. */
export function seekTo(seconds: number) {
  if (!queue) return;
  const canJump = Platform.OS !== 'ios' || queue.isLoaded;
  awaitedPlace = canJump ? undefined : seconds;
  if (canJump) queue.seekTo(seconds).catch(() => undefined);
}

export function add(song: Song) {
  songs = [...songs, song];
  queue?.add(song.url);
}

/** Removes a song from the queue. Must not be called for the current song. */
export function remove(index: number) {
  songs = songs.filter((_song, at) => at !== index);
  if (index < first) first -= 1;
  if (!queue) return;
  const { currentIndex, currentTime } = queue;
  queue.remove(index);
  // An iPhone starts the current song again when one before it is removed.
  if (index < currentIndex && queue.currentTime < currentTime) seekTo(currentTime);
}

/** Whether the current song starts again at its end. */
export function repeatSong(on: boolean) {
  repeats = on;
  if (queue) queue.loop = on ? 'single' : 'none';
}

/** Stops the music and empties the queue. */
export function resetPlayer() {
  songs = [];
  lists += 1;
  wanted = false;
  awaitSoundOf(undefined);
  forgetSound(music);
  replaceQueue();
  releaseFormer();
  listener?.onReset();
}
