import type { AudioPlaylist, AudioPlaylistStatus } from 'expo-audio';

import { forgetSound, soundAlone } from './soleSound';

/** A song as the player and the lock screen know it. */
export interface Song {
  url: string;
  title: string;
  artist: string;
  artworkUrl?: string;
}

/** Where the music stands. */
export interface Playback {
  /** The song's place in the queue. */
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
}

/** iPhones and browsers don't say that a song is missing: it never gets a length. */
const PATIENCE = 8000;
/** Voice messages and recordings change this for the whole app. */
const MODE = {
  playsInSilentMode: true,
  shouldPlayInBackground: true,
  interruptionMode: 'doNotMix',
} as const;
const CONTROLS = { showNextTrack: true, showPreviousTrack: true };

/**
 * The system's own queue. It plays on while the app's code sleeps, and the lock screen, the notification
 * and a headset steer it by themselves.
 */
let queue: AudioPlaylist | undefined;
let songs: Song[] = [];
/** The place of the song with which a queue begins that isn't made yet. */
let first = 0;
let repeats = false;
let listener: Listener | undefined;

/** What the lock screen shows. */
let shown: Song | undefined;
/** Music is to be heard: it was asked for, and hasn't been paused since. */
let wanted = false;
/** The queue has been told so. */
let begun = false;
let ended = false;
/** A queue with a fault plays no more, and a song that failed isn't loaded again. */
let broken = false;
/** Goes up with each list that is played, and when none is any more. */
let lists = 0;
let awaited: Song | undefined;
let patience: ReturnType<typeof setTimeout> | undefined;

export function followMusic(next: Listener) {
  listener = next;
}

type Library = typeof import('expo-audio');
let library: Library | undefined;

/** Loaded ahead, the player begins with the tap on a song. A browser may have to fetch it, and fail. */
export const loadPlayer = async (): Promise<Library | undefined> =>
  (library ??= await import('expo-audio').catch(() => undefined));

function make({ createAudioPlaylist }: Library): AudioPlaylist {
  const made = createAudioPlaylist({
    sources: songs.map(({ url }) => url),
    loop: repeats ? 'single' : 'none',
    updateInterval: 1000,
  });
  made.addListener('playlistStatusUpdate', (report) => made === queue && follow(made, report));
  const before = queue;
  queue = made;
  shown = undefined;
  broken = false;
  before?.clear();
  before?.release();
  return made;
}

/** The queue, made anew where it has a fault. */
function mended(): AudioPlaylist | undefined {
  if (!broken || !queue || !library) return queue;
  const { currentIndex } = queue;
  const made = make(library);
  made.skipTo(currentIndex);
  return made;
}

function follow(player: AudioPlaylist, report: AudioPlaylistStatus & { error?: object | null }) {
  if (report.error) return fail();
  const isOver = report.didJustFinish && player.currentIndex === songs.length - 1;
  if (isOver) [ended, wanted] = [true, false];
  else if (player.playing && player.duration > 0) ended = false;
  look(player);
  if (isOver) listener?.onEnd();
}

/** Tells how things are now: a report can be older than the last command. */
function look(player: AudioPlaylist) {
  const status = player.currentStatus;
  const { currentIndex: index, currentTime, duration, playing } = status;
  const song = songs[index];
  if (!song) return;
  // The lock screen has started it, which asks nobody.
  if (playing && !wanted && !ended) play();
  // An iPhone doesn't call it playing while it waits for more of the song.
  const isStuck = status.isBuffering && status.isLoaded;
  // The browser has refused it, or a call or the lock screen has paused it.
  if (!playing && !isStuck && begun && duration > 0) wanted = false;
  if (playing) show(player, song);
  waitFor(wanted && duration === 0 ? song : undefined);
  const sound = !wanted ? 'paused' : playing && duration > 0 ? 'playing' : 'loading';
  listener?.onPlayback({ index, seconds: currentTime, length: duration, sound });
}

function waitFor(song?: Song) {
  if (song === awaited) return;
  clearTimeout(patience);
  awaited = song;
  if (song) patience = setTimeout(fail, PATIENCE);
}

function fail() {
  waitFor();
  broken = true;
  listener?.onFailure();
}

function show(player: AudioPlaylist, song: Song) {
  if (song === shown) return;
  if (shown) player.updateLockScreenMetadata(song);
  else player.setActiveForLockScreen(true, song, CONTROLS);
  shown = song;
}

/** Plays a list from one of its songs, in place of what played before. */
export async function playSongs(list: Song[], index: number) {
  songs = list;
  first = index;
  wanted = true;
  soundAlone(music);
  const own = ++lists;
  const loaded = await loadPlayer();
  // The next list was faster, or the login has ended.
  if (own !== lists) return;
  if (!loaded) return pause();
  make(loaded).skipTo(first);
  ended = false;
  if (wanted) play();
}

export function play() {
  if (!queue) return void playSongs(songs, first);
  const player = mended();
  if (!player || !library) return;
  // An iPhone has no song after the end.
  if (ended) player.skipTo(player.currentIndex);
  [wanted, begun, ended] = [true, false, false];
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
  if (queue) look(queue);
  else listener?.onPlayback({ index: first, seconds: 0, length: 0, sound: 'paused' });
}

const music = { pause };

/** Plays the song at a place of the queue from its start. */
export function skipTo(index: number) {
  if (!queue) return void playSongs(songs, index);
  const player = mended();
  // Browsers don't skip to where they are.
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

/** Takes a song out of the queue that isn't the current one; that one plays on. */
export function remove(index: number) {
  songs = songs.filter((_song, at) => at !== index);
  if (index < first) first -= 1;
  if (!queue) return;
  const { currentIndex, currentTime } = queue;
  queue.remove(index);
  // An iPhone starts the current song anew when one before it goes.
  if (index < currentIndex && queue.currentTime < currentTime) void queue.seekTo(currentTime);
}

/** Whether the current song begins again at its end. */
export function repeatSong(on: boolean) {
  repeats = on;
  if (queue) queue.loop = on ? 'single' : 'none';
}

/** Stops the music and empties the queue. */
export function resetPlayer() {
  songs = [];
  lists += 1;
  wanted = false;
  waitFor();
  forgetSound(music);
  queue?.clearLockScreenControls();
  queue?.clear();
  queue?.release();
  queue = undefined;
}
