import { isConnected, onConnected } from '../system/network';
import { restoreAudioMode } from './audioMode';
import { needSession } from './audioSession';
import { canLoad } from './canLoad';
import { forgetSound, soundAlone } from './soleSound';
import { loadPlayer, type Fault, type Place, type Report, type Song, SongQueue } from './songQueue';

export { loadPlayer, type Song };

/** The playback state of the music. */
export interface Playback extends Place {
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
 * If a song isn't heard after this many milliseconds, the app asks the server whether the song exists. An
 * iPhone reports no error for a missing song. On a slow connection, an existing one can take longer.
 */
const PATIENCE = 8000;
/** A song is given up if the server has been out of order only for this song for so many milliseconds. */
const LONGEST_OUTAGE = 60_000;
/** After this many silent milliseconds, the music no longer starts by itself, as nobody expects it. */
const LONGEST_SILENCE = 10 * 60_000;
/** After each new try, a damaged song can be heard for this many seconds. */
const MOMENT = 3;

/**
 * A song that should play but isn't heard yet. Its times are those of `Date.now()`, as `performance.now()`
 * stands still while an Android phone sleeps.
 */
interface Wait {
  song: Song;
  since: number;
  /** Since when the server has been out of order, perhaps only for this song. */
  outSince?: number;
  /** When it ends, the app looks for the reason. */
  timer?: ReturnType<typeof setTimeout>;
}

let listener: Listener | undefined;
/** The chosen songs. `first` is the index of the one with which the next queue begins. */
let list: { songs: Song[]; first: number } = { songs: [], first: 0 };
let repeats = false;
/** True from the press on Play until the music is paused. */
let wanted = false;
/** Undefined until the player has loaded, and after a reset. */
let queue: SongQueue | undefined;
let wait: Wait | undefined;
/** Where a song has failed, although the server has it. If it fails there again, its file is damaged. */
let failure: { song: Song; seconds: number } | undefined;

export function followMusic(next: Listener) {
  listener = next;
}

/** Plays a list, beginning with one of its songs. Replaces the current queue. */
export async function playSongs(songs: Song[], first: number) {
  const own = { songs, first };
  list = own;
  wanted = true;
  soundAlone(music);
  const hasLoaded = await loadPlayer();
  // Meanwhile the person has chosen another list, or has logged out.
  if (own !== list) return;
  if (!hasLoaded) return pause();
  queue = makeQueue({ index: own.first, seconds: 0 });
  if (wanted) play();
}

export function play() {
  if (!queue) return void playSongs(list.songs, list.first);
  if (!queue.isUsable) queue = makeQueue(queue.state);
  wanted = true;
  soundAlone(music);
  void queue.play();
}

export function pause() {
  wanted = false;
  if (!queue) {
    listener?.onPlayback({ index: list.first, seconds: 0, length: 0, sound: 'paused' });
    return;
  }
  queue.noticeSilentFailure();
  queue.pause();
  compare(queue);
}

/** Lets other sounds pause the music, see `soundAlone`. */
const music = { pause };

/** Goes to the start of a song of the queue. If the music is paused, it stays so. */
export function moveTo(index: number) {
  list.first = index;
  // A queue at its end isn't paused. It would play the song.
  if (!wanted) queue?.pause();
  queue?.moveTo(index);
}

/** Plays a song of the queue from its start. */
export function skipTo(index: number) {
  moveTo(index);
  play();
}

/** Jumps within the current song. */
export function seekTo(seconds: number) {
  queue?.seekTo(seconds);
}

export function add(song: Song) {
  list.songs = [...list.songs, song];
  queue?.add(song);
}

/** Removes a song from the queue. Must not be called for the current song. */
export function remove(index: number) {
  list.songs = list.songs.filter((_song, at) => at !== index);
  if (index < list.first) list.first -= 1;
  queue?.remove(index);
}

/** Whether the current song starts again at its end. */
export function repeatSong(on: boolean) {
  repeats = on;
  queue?.repeatSong(on);
}

/** Stops the music and empties the queue. */
export function resetPlayer() {
  list = { songs: [], first: 0 };
  wanted = false;
  waitFor(undefined);
  forgetSound(music);
  const old = queue;
  queue = undefined;
  old?.release();
  listener?.onReset();
}

/** Call this when a silent video starts or pauses, because the music may be playing. */
export function keepOnLockScreen() {
  if (wanted) restoreAudioMode();
}

/** Makes a queue that replaces the current one. What it reports meanwhile doesn't count. */
function makeQueue({ index, seconds }: { index: number; seconds: number }): SongQueue {
  const made = new SongQueue({ songs: list.songs, repeats, former: queue }, (report) => {
    if (made === queue) hear(made, report);
  });
  made.moveTo(index);
  if (seconds > 0) made.seekTo(seconds);
  return made;
}

function hear(from: SongQueue, { hasEnded, fault }: Report) {
  if (fault === 'damaged') return fail();
  if (hasEnded) end(from.state.index);
  compare(from);
  if (fault) void recover(fault);
}

/** Called at the end of the queue. Songs may have been added since. */
function end(index: number) {
  if (index < list.songs.length - 1) return;
  wanted = false;
  listener?.onEnd();
  // On an iPhone, a queue at its end has no current song, so Play on the lock screen would do nothing.
  if (!wanted) moveTo(index);
}

/** Compares what the queue does with what the member wants, and tells the listener. */
function compare(from: SongQueue) {
  const { index, seconds, length, isOn, isHeard, wasPaused } = from.state;
  const song = list.songs[index];
  if (!song) return;
  // Somebody has pressed Play on the lock screen.
  if (isOn && !wanted) play();
  // A song without a length may only be loading, unless somebody has stopped the whole queue.
  if (wasPaused && (length > 0 || !from.isUsable)) wanted = false;
  // Also while it is loading, so that it can start when the phone is already in a pocket.
  if (wanted || from.isOnLockScreen) from.showOnLockScreen(song);
  waitFor(wanted && !isHeard ? song : undefined);
  if (isHeard && isPastFailure(song, seconds)) failure = undefined;
  const sound = isHeard ? 'playing' : 'loading';
  listener?.onPlayback({ index, seconds, length, sound: wanted ? sound : 'paused' });
}

/** Begins to wait until a song is heard. Without a song, there is nothing to wait for. */
function waitFor(song?: Song) {
  if (song === wait?.song) return;
  // An iPhone's player keeps the session open itself, but only while the song is heard.
  needSession(music, !!song);
  clearTimeout(wait?.timer);
  wait = song && { song, since: Date.now() };
  if (wait) checkLater(wait);
}

function checkLater(begun: Wait) {
  clearTimeout(begun.timer);
  begun.timer = setTimeout(lookInto, PATIENCE, begun);
}

const isOverdue = ({ since }: Wait) => Date.now() - since > LONGEST_SILENCE;

/** Acts at once, as an Android phone in a pocket stops timers. Without a connection, the music waits for it. */
async function recover(fault: Fault) {
  const begun = wait;
  if (!begun || !(await isConnected()) || begun !== wait) return;
  // The connection may already be back, or the phone may not have noticed that it was gone.
  if (fault === 'disconnected') playOn();
  else void lookInto(begun, true);
}

/** Plays on after a lost connection. */
function playOn() {
  queue?.noticeSilentFailure();
  if (!wait) return;
  if (isOverdue(wait)) pause();
  else if (!queue?.isUsable) play();
}
onConnected(playOn).catch(() => undefined);

/**
 * Finds out why a song isn't heard. If it may still be loading, this checks again later. `isUnreadable` tells
 * that the queue has just failed to read its file.
 */
async function lookInto(begun: Wait, isUnreadable = false) {
  clearTimeout(begun.timer);
  const isInReach = isRunDry() || (await canLoad(begun.song.url));
  const isRefused = isInReach === undefined && (await isOnlyOneOut(begun));
  if (begun !== wait || !queue) return;
  if (isOverdue(begun)) return pause();
  if (isInReach === false || isRefused) return fail();
  if (isInReach === undefined) {
    // Once the server answers, the song loads again.
    queue.giveUp();
  } else if (!queue.isUsable) {
    if (isUnreadable && failsAgain(begun.song, queue.state.seconds)) return fail();
    // The connection is back.
    play();
  } else if (queue.state.wasPaused) {
    // This happened before the length of the song was known.
    pause();
    return queue.giveUp();
  }
  if (isInReach) begun.outSince = undefined;
  checkLater(begun);
}

/** Whether a browser waits for more of a song that has begun. It plays on by itself, even after a long time. */
function isRunDry(): boolean {
  if (!queue?.isUsable) return false;
  const { isOn, length } = queue.state;
  return isOn && length > 0;
}

/** Whether the server has been out of order for a while, but only for this song. */
async function isOnlyOneOut(begun: Wait): Promise<boolean> {
  begun.outSince ??= Date.now();
  if (Date.now() - begun.outSince < LONGEST_OUTAGE) return false;
  const index = list.songs.indexOf(begun.song);
  const neighbour = list.songs[index + 1] ?? list.songs[index - 1];
  if (!neighbour || !(await canLoad(neighbour.url))) return false;
  // The connection may have come back in between.
  return (await canLoad(begun.song.url)) === undefined;
}

const isPastFailure = (song: Song, seconds: number) =>
  song !== failure?.song || seconds > failure.seconds + MOMENT;

/** Notes where a song has failed. Returns true if it has failed there before. */
function failsAgain(song: Song, seconds: number): boolean {
  const before = failure;
  failure = { song, seconds };
  return song === before?.song && Math.abs(seconds - before.seconds) < MOMENT;
}

function fail() {
  waitFor(undefined);
  queue?.giveUp();
  listener?.onFailure();
}
