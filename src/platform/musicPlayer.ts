import type { AudioPlaylist, AudioPlaylistStatus } from 'expo-audio';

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
  /** The current song can't be loaded. */
  onFailure(): void;
  /** The music was stopped, and the queue is empty. */
  onReset(): void;
}

/**
 * After this many milliseconds without a length a song counts as missing. iPhones and browsers report no
 * error for one.
 */
const PATIENCE = 8000;
/** Set before each start, since voice messages and recordings change it for the whole app. */
const MODE = {
  playsInSilentMode: true,
  shouldPlayInBackground: true,
  interruptionMode: 'doNotMix',
} as const;
const CONTROLS = { showNextTrack: true, showPreviousTrack: true };

/**
 * The system's own queue. It plays on while the app's code sleeps, and the lock screen, the notification
 * and a headset control it directly.
 */
let queue: AudioPlaylist | undefined;
/** The songs in the queue, or in the one that is to be made. */
let songs: Song[] = [];
/** The song with which the next queue begins. */
let first = 0;
let repeats = false;
let listener: Listener | undefined;

/** The song on the lock screen. */
let shown: Song | undefined;
/** True from the moment when the person starts the music until it is paused. */
let wanted = false;
/** True when `play` of the queue has been called since then. */
let begun = false;
/** The last song has played to its end. */
let ended = false;
/** Something has failed: the queue has to be replaced before it can play again. */
let broken = false;
/**
 * Counts the calls of `playSongs` and `resetPlayer`, so that a `playSongs` that is still loading can be given
 * up.
 */
let lists = 0;
/** The song whose length isn't known yet, and the timer that reports it as missing. */
let awaited: Song | undefined;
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

/** Replaces the queue with one that holds the present songs. */
function makeQueue({ createAudioPlaylist }: Library): AudioPlaylist {
  const made = createAudioPlaylist({
    sources: songs.map(({ url }) => url),
    loop: repeats ? 'single' : 'none',
    updateInterval: 1000,
  });
  made.addListener('playlistStatusUpdate', (report) => made === queue && hear(made, report));
  const before = queue;
  queue = made;
  shown = undefined;
  broken = false;
  before?.clear();
  before?.release();
  return made;
}

/** The queue. If it has failed, it is replaced by a new one with the same songs. */
function workingQueue(): AudioPlaylist | undefined {
  if (!broken || !queue || !library) return queue;
  const { currentIndex } = queue;
  const made = makeQueue(library);
  made.skipTo(currentIndex);
  return made;
}

function hear(player: AudioPlaylist, report: AudioPlaylistStatus & { error?: object | null }) {
  if (report.error) return fail();
  const isOver = report.didJustFinish && player.currentIndex === songs.length - 1;
  if (isOver) {
    ended = true;
    wanted = false;
  } else if (player.playing && player.duration > 0) {
    ended = false;
  }
  tell(player);
  if (isOver) listener?.onEnd();
}

/**
 * Reports the present state to the listener. The state is read anew, since a report can be older than the
 * last command.
 */
function tell(player: AudioPlaylist) {
  const status = player.currentStatus;
  const { currentIndex: index, currentTime: seconds, duration: length, playing } = status;
  const song = songs[index];
  if (!song) return;
  // Somebody has pressed Play on the lock screen.
  if (playing && !wanted && !ended) play();
  // An iPhone that waits for more of the song doesn't report it as playing.
  const isStuck = status.isBuffering && status.isLoaded;
  // The browser has refused to start, or a phone call or the lock screen has paused it.
  if (!playing && !isStuck && begun && length > 0) wanted = false;
  if (playing) showOnLockScreen(player, song);
  awaitLengthOf(wanted && length === 0 ? song : undefined);
  listener?.onPlayback({ index, seconds, length, sound: soundNow(playing && length > 0) });
}

function soundNow(isHeard: boolean): Playback['sound'] {
  if (!wanted) return 'paused';
  return isHeard ? 'playing' : 'loading';
}

/** Starts the timer for a song whose length isn't known yet. Without a song, it stops the timer. */
function awaitLengthOf(song?: Song) {
  if (song === awaited) return;
  clearTimeout(patience);
  awaited = song;
  if (song) patience = setTimeout(fail, PATIENCE);
}

function fail() {
  awaitLengthOf(undefined);
  broken = true;
  listener?.onFailure();
}

function showOnLockScreen(player: AudioPlaylist, song: Song) {
  if (song === shown) return;
  if (shown) player.updateLockScreenMetadata(song);
  else player.setActiveForLockScreen(true, song, CONTROLS);
  shown = song;
}

/** Plays a list from one of its songs, instead of what played before. */
export async function playSongs(list: Song[], index: number) {
  songs = list;
  first = index;
  wanted = true;
  soundAlone(music);
  lists += 1;
  const own = lists;
  const loaded = await loadPlayer();
  // Another list has been chosen meanwhile, or the login has ended.
  if (own !== lists) return;
  if (!loaded) return pause();
  makeQueue(loaded).skipTo(first);
  ended = false;
  if (wanted) play();
}

export function play() {
  if (!queue) return void playSongs(songs, first);
  const player = workingQueue();
  if (!player || !library) return;
  // After the end an iPhone has no current song.
  if (ended) player.skipTo(player.currentIndex);
  wanted = true;
  begun = false;
  ended = false;
  soundAlone(music);
  const start = () => {
    if (!wanted || player !== queue) return;
    begun = true;
    player.play();
  };
  library.setAudioModeAsync(MODE).then(start, start);
}

export function pause() {
  wanted = false;
  queue?.pause();
  if (queue) tell(queue);
  else listener?.onPlayback({ index: first, seconds: 0, length: 0, sound: 'paused' });
}

const music = { pause };

/** Plays the song at a place of the queue from its start. */
export function skipTo(index: number) {
  if (!queue) return void playSongs(songs, index);
  const player = workingQueue();
  // A browser ignores a skip to the current song.
  if (player?.currentIndex === index) void player.seekTo(0);
  player?.skipTo(index);
  ended = false;
  play();
}

export const seekTo = (seconds: number) => void queue?.seekTo(seconds);

export function add(song: Song) {
  songs = [...songs, song];
  queue?.add(song.url);
}

/** Takes a song out of the queue, but never the current one, which plays on. */
export function remove(index: number) {
  songs = songs.filter((_song, at) => at !== index);
  if (index < first) first -= 1;
  if (!queue) return;
  const { currentIndex, currentTime } = queue;
  queue.remove(index);
  // An iPhone starts the current song again when one before it is removed.
  if (index < currentIndex && queue.currentTime < currentTime) void queue.seekTo(currentTime);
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
  awaitLengthOf(undefined);
  forgetSound(music);
  queue?.clearLockScreenControls();
  queue?.clear();
  queue?.release();
  queue = undefined;
  listener?.onReset();
}
