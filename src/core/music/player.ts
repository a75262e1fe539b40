import * as queue from '@/platform/media/musicPlayer';
import { isConnected } from '@/platform/system/network';

import { ApiList } from '../connection/ApiList';
import { ask } from '../connection/request';
import { onLoginEnd, sameLogin } from '../connection/session';
import { artistsOf, songs as everySong } from '../data/songs';
import { onDevice } from '../device/storage';
import { showToast } from '../device/toast';
import { type MusicTrack, musicTrack } from '../records/music';
import { isSame, list, number, type Of, record, type Shape, text } from '../records/shape';
import { change, current } from '../store/Store';
import { checkinternet } from '../text/AppUtils';
import { ConstantData } from '../text/ConstantData';

export type Repeat = 'off' | 'all' | 'one';

interface Playing {
  /** The queue: the songs of the chosen list, and after them the songs that the member has added. */
  songs: MusicTrack[];
  /** The index of the current song in the queue. */
  index: number;
  /** The name of the chosen list. */
  title: string;
  sound: queue.Playback['sound'];
  repeat: Repeat;
  shuffle: boolean;
  /** True: the player covers the music home. False: it is a bar at the bottom. */
  isOpen: boolean;
}

interface Selection {
  songs: MusicTrack[];
  /** The index of the song to begin with; the first song if left out. */
  index?: number;
  /** The name of the list, which the player shows. */
  title: string;
  /** The kind of the list, such as "YouLike". It is stored with the last played list. */
  listType: string;
  shuffle?: boolean;
  /**
   * For the older screens: the server is told of each song that starts, and with `shuffle` a random song
   * also follows one that ends.
   */
  isOlder?: boolean;
}

const SILENCE: Playing = {
  songs: [],
  index: 0,
  title: '',
  sound: 'paused',
  repeat: 'off',
  shuffle: false,
  isOpen: false,
};
const START = { seconds: 0, length: 0 };

let playing = SILENCE;
/** The position in the current song. It changes each second, so it isn't part of `playing`. */
let place = START;
/** How many songs of the queue belong to the chosen list. Shuffling chooses only among them. */
let listed = 0;
/** The song that was started by the member. The server is told of it when it can be heard. */
let begun: MusicTrack | undefined;
/** The list was chosen on one of the older screens. */
let isOlder = false;

const followers = new Set<() => void>();
const tell = () => followers.forEach((follower) => follower());

function set(news: Partial<Playing>) {
  playing = { ...playing, ...news };
  tell();
}

const queued = (song: MusicTrack): queue.Song => ({
  url: ApiList.BASE_URL + song.path,
  title: song.name,
  artist: artistsOf(song),
  artworkUrl: song.image ? ApiList.BASE_URL + song.image : undefined,
});

const flag: Shape<boolean> = { read: (given) => given === true, empty: false };

const chosenList = record({
  songClickFinalIndex: number,
  shuffle: flag,
  dataType: text,
  index: number,
  componentName: text,
  sectionSongData: list<MusicTrack>(musicTrack),
});
type ChosenList = Of<typeof chosenList>;

/** The last chosen list. The music home plays it after the next start of the app. */
const lastPlayed = onDevice('lastPlayedOrvoMusic', chosenList);
let chosen: ChosenList | undefined;

function choose(next: ChosenList) {
  chosen = next;
  void lastPlayed.write(next);
}

/** Adds a song to the recently played ones on the server. */
const recordPlay = (song: MusicTrack) =>
  void ask({ path: ApiList.ADD_SONG_RECENT_PLAY, fields: { track_id: song.id }, quiet: true });

/** Takes the songs that were added while nothing was playing. They follow the first list that is played. */
function takeWaiting(): MusicTrack[] {
  const waiting = current('ADD_EXTRA_SONGS_IN_QUEUE');
  if (waiting.length > 0) change('ADD_EXTRA_SONGS_IN_QUEUE', []);
  return waiting;
}

const isIn = (songs: MusicTrack[], { id }: MusicTrack) =>
  songs.some((other) => isSame(other.id, id));

/** Plays a list. Returns false if there is no song to play. */
function begin(
  { songs, index = 0, title, shuffle = false, ...selection }: Omit<Selection, 'listType'>,
  isOpen: boolean,
) {
  if (!songs[index]) return false;
  listed = songs.length;
  isOlder = selection.isOlder ?? false;
  const all = [...songs, ...takeWaiting().filter((song) => !isIn(songs, song))];
  // `repeatSong` reports the state of the old list at once, so the new state is set after it.
  queue.repeatSong(false);
  place = START;
  set({ songs: all, index, title, shuffle, repeat: 'off', sound: 'loading', isOpen });
  void queue.playSongs(all.map(queued), index);
  begun = songs[index];
  return true;
}

/** Plays on from where the music was paused, or has ended. */
function resume() {
  const song = playing.songs[playing.index];
  if (!song) return;
  queue.play();
  if (!isOlder) begun = song;
}

/** Plays a song of the queue. With `isPaused` it only waits to be played. */
function goTo(index: number, isPaused = false) {
  const song = playing.songs[index];
  if (!song) return;
  place = START;
  begun = isOlder ? song : undefined;
  set({ index, sound: isPaused ? 'paused' : 'loading' });
  if (isPaused) queue.moveTo(index);
  else queue.skipTo(index);
}

/** The index of the next or previous song. It is outside of the queue if there is none. */
function neighbour(step: 1 | -1): number {
  const { songs, index, shuffle, repeat } = playing;
  if (shuffle) return Math.floor(Math.random() * listed);
  if (repeat === 'off') return index + step;
  return (index + step + songs.length) % songs.length;
}

function skip(step: 1 | -1) {
  void checkinternet();
  goTo(neighbour(step), playing.sound === 'paused');
}

/** On the older screens, shuffling also chooses the song that follows when one has ended. */
const shufflesOn = () => isOlder && playing.shuffle;

/** How close to its end a song counts as ended, in seconds. Its position is reported once a second. */
const NEAR_THE_END = 2;

queue.followMusic({
  onPlayback: ({ index, seconds, length, sound }) => {
    const hasMovedOn = index !== playing.index;
    const hasEnded = place.length > 0 && place.length - place.seconds < NEAR_THE_END;
    if (hasMovedOn && hasEnded && shufflesOn()) return goTo(neighbour(1));
    if (hasMovedOn && isOlder) begun = playing.songs[index];
    // After a lost connection, the song loads again, and its length is unknown for a moment.
    place = { seconds, length: length || (hasMovedOn ? 0 : place.length) };
    if (hasMovedOn || sound !== playing.sound) set({ index, sound });
    else tell();
    if (!begun || sound !== 'playing') return;
    recordPlay(begun);
    begun = undefined;
  },
  onEnd: () => {
    if (playing.repeat === 'all') goTo(0);
    else if (shufflesOn()) goTo(neighbour(1));
  },
  onFailure: async () => {
    const failed = playing.songs[playing.index];
    // Without a connection the next song would fail too, so the player stops.
    const isOffline = (await isConnected()) === false;
    const { songs, index, sound } = playing;
    if (sound === 'paused' || !isSame(songs[index]?.id, failed.id)) return;
    showToast(isOffline ? ConstantData.MESSAGE_NO_INTERNET : `${failed.name} can't be played.`);
    if (isOffline || !songs[index + 1]) queue.pause();
    else goTo(index + 1);
  },
  onReset: () => {
    place = START;
    begun = undefined;
    chosen = undefined;
    set(SILENCE);
  },
});

// Likes also change the songs of the queue and of the stored list. A removed song stays in them.
everySong.follow((next) => {
  const renewed = (songs: MusicTrack[]) => {
    const all = songs.map((song) => next([song])[0] ?? song);
    return all.some((song, at) => song !== songs[at]) ? all : songs;
  };
  const songs = renewed(playing.songs);
  if (songs !== playing.songs) set({ songs });
  if (!chosen) return;
  const sectionSongData = renewed(chosen.sectionSongData);
  if (sectionSongData !== chosen.sectionSongData) choose({ ...chosen, sectionSongData });
});

/** The music player. The music goes on when the member leaves the music home. */
export const player = {
  /** Plays a list from one of its songs on, and opens the whole player. */
  play: (selection: Selection) => {
    if (!begin(selection, true)) return;
    void checkinternet();
    const { songs, index = 0, title, listType, shuffle = false } = selection;
    choose({
      songClickFinalIndex: 0,
      shuffle,
      dataType: listType,
      index,
      componentName: title,
      sectionSongData: songs,
    });
  },

  /** Called when the music home opens. Resumes paused music, or else plays the last chosen list. */
  takeUp: async () => {
    void queue.loadPlayer();
    set({ isOpen: false });
    if (playing.sound !== 'paused') return;
    if (playing.songs.length > 0) return resume();
    const isSameLogin = sameLogin();
    const before = playing;
    const last = await lastPlayed.read();
    // The member may have started another song meanwhile.
    if (!last || !isSameLogin() || playing !== before) return;
    chosen = last;
    const { sectionSongData: songs, index, componentName: title, shuffle } = last;
    begin({ songs, index, title, shuffle }, false);
  },

  playOrPause: () => {
    void checkinternet();
    if (playing.sound === 'paused') resume();
    else queue.pause();
  },

  /** Pauses the music. Returns a function that resumes it, or does nothing if no music was playing. */
  pause: () => {
    if (playing.sound === 'paused') return () => undefined;
    queue.pause();
    return queue.play;
  },

  next: () => skip(1),
  previous: () => skip(-1),
  goTo: (index: number) => goTo(index),

  seekTo: (seconds: number) => {
    place = { ...place, seconds };
    tell();
    queue.seekTo(seconds);
  },

  /** Turns shuffling off, as both can't be on together. */
  setRepeat: (repeat: Repeat) => {
    set({ repeat, shuffle: playing.shuffle && repeat === 'off' });
    queue.repeatSong(repeat === 'one');
  },
  setShuffle: (shuffle: boolean) => {
    set({ shuffle });
    if (shuffle) player.setRepeat('off');
  },

  /** Adds a song to the end of the queue. */
  add: (song: MusicTrack) => {
    const { songs } = playing;
    const waiting = current('ADD_EXTRA_SONGS_IN_QUEUE');
    if (isIn([...songs, ...waiting], song)) return showToast('Song already exists in Queue.');
    if (songs.length > 0) {
      set({ songs: [...songs, song] });
      queue.add(queued(song));
    } else {
      change('ADD_EXTRA_SONGS_IN_QUEUE', [...waiting, song]);
    }
    showToast(`${song.name} added to Queue.`);
  },

  remove: (song: MusicTrack) => {
    const { songs, index } = playing;
    const at = songs.findIndex(({ id }) => isSame(id, song.id));
    if (at < 0) return;
    if (at === index) return showToast('This track is currently playing.');
    if (at < listed) listed -= 1;
    set({
      songs: songs.filter((_song, other) => other !== at),
      index: at < index ? index - 1 : index,
    });
    queue.remove(at);
    showToast(`${song.name} removed from Queue.`);
  },

  /** Shows the whole player, or with false only its bar. */
  open: (isOpen: boolean) => {
    if (isOpen) void checkinternet();
    set({ isOpen });
  },

  stop: queue.resetPlayer,
};

onLoginEnd(player.stop);

export const playingNow = () => playing;
export const placeNow = () => place;
export function follow(follower: () => void) {
  followers.add(follower);
  return () => void followers.delete(follower);
}
