import * as queue from '@/platform/musicPlayer';
import { isConnected } from '@/platform/network';

import { ApiList } from '../connection/ApiList';
import { ask } from '../connection/request';
import { onLoginEnd, sameLogin } from '../connection/session';
import { artistsOf, songs as everySong } from '../data/songs';
import { onDevice } from '../device/storage';
import { showToast } from '../device/toast';
import { type MusicTrack, musicTrack } from '../records/music';
import { isSame, list, number, record, type Shape, text } from '../records/shape';
import { change, current, Store } from '../store/Store';
import { checkinternet } from '../text/AppUtils';
import { ConstantData } from '../text/ConstantData';

export type Repeat = 'off' | 'all' | 'one';

interface Playing {
  /** The queue: the chosen list, and behind it what was queued. Empty until something is chosen. */
  songs: MusicTrack[];
  /** The place of the current song in it. */
  index: number;
  /** The name of the chosen list. */
  title: string;
  sound: queue.Playback['sound'];
  repeat: Repeat;
  shuffle: boolean;
  /** Fills the music home, instead of lying at its foot as a bar. */
  isOpen: boolean;
}

interface Selection {
  songs: MusicTrack[];
  /** The song to begin with; the first where left out. */
  index?: number;
  /** The name of the list, which the player shows. */
  title: string;
  /** Says in the stored record which list it was, such as "YouLike". */
  listType: string;
  shuffle?: boolean;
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
/** Changes each second, which most of the screen needn't hear. */
let place = START;
/** How many songs of the queue belong to the chosen list: among these shuffling chooses. */
let listed = 0;
/** Was told to play, and is recorded as played once it is heard. */
let begun: MusicTrack | undefined;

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

/** What was chosen last, for the next visit to the music home. */
const lastPlayed = onDevice(
  'lastPlayedOrvoMusic',
  record({
    songClickFinalIndex: number,
    shuffle: flag,
    dataType: text,
    index: number,
    componentName: text,
    sectionSongData: list<MusicTrack>(musicTrack),
  }),
);

/** Tells the server which song was played. Skipping through songs says nothing. */
const recordPlay = (song: MusicTrack) =>
  void ask({ path: ApiList.ADD_SONG_RECENT_PLAY, fields: { track_id: song.id }, quiet: true });

/** Songs that were queued before there was a queue join it behind the chosen list. */
function takeWaiting(): MusicTrack[] {
  const waiting = current('ADD_EXTRA_SONGS_IN_QUEUE');
  if (waiting.length > 0) Store.dispatch(change('ADD_EXTRA_SONGS_IN_QUEUE', []));
  return waiting;
}

const isIn = (songs: MusicTrack[], { id }: MusicTrack) =>
  songs.some((other) => isSame(other.id, id));

/** Says whether there was anything to play. */
function begin(
  { songs, index = 0, title, shuffle = false }: Omit<Selection, 'listType'>,
  isOpen: boolean,
) {
  if (!songs[index]) return false;
  listed = songs.length;
  const all = [...songs, ...takeWaiting().filter((song) => !isIn(songs, song))];
  // The queue tells at once how it is, which is still about the former list.
  queue.repeatSong(false);
  place = START;
  set({ songs: all, index, title, shuffle, repeat: 'off', sound: 'loading', isOpen });
  void queue.playSongs(all.map(queued), index);
  begun = songs[index];
  return true;
}

function goTo(index: number) {
  if (!playing.songs[index]) return;
  place = START;
  begun = undefined;
  set({ index, sound: 'loading' });
  queue.skipTo(index);
}

/** Where "next" and "previous" lead; the queue has no such place where they lead nowhere. */
function neighbour(step: 1 | -1): number {
  const { songs, index, shuffle, repeat } = playing;
  if (shuffle) return Math.floor(Math.random() * listed);
  if (repeat === 'off') return index + step;
  return (index + step + songs.length) % songs.length;
}

function skip(step: 1 | -1) {
  void checkinternet();
  goTo(neighbour(step));
}

queue.followMusic({
  onPlayback: ({ index, seconds, length, sound }) => {
    place = { seconds, length };
    if (index !== playing.index || sound !== playing.sound) set({ index, sound });
    else tell();
    if (!begun || sound !== 'playing') return;
    recordPlay(begun);
    begun = undefined;
  },
  onEnd: () => {
    if (playing.repeat === 'all') goTo(0);
  },
  onFailure: async () => {
    const failed = playing.songs[playing.index];
    // Without a connection the next song would fail too.
    const isOffline = (await isConnected()) === false;
    const { songs, index, sound } = playing;
    if (sound === 'paused' || !isSame(songs[index]?.id, failed.id)) return;
    showToast(isOffline ? ConstantData.MESSAGE_NO_INTERNET : `${failed.name} can't be played.`);
    if (isOffline || !songs[index + 1]) queue.pause();
    else goTo(index + 1);
  },
});

// A like reaches the queue as it reaches every list. What leaves another list stays in this one.
everySong.follow((next) => {
  const songs = playing.songs.map((song) => next([song])[0] ?? song);
  if (songs.some((song, at) => song !== playing.songs[at])) set({ songs });
});

/**
 * The one player of the app. What it plays goes on when the music home is left; screens, sheets and the
 * lock screen only tell it what the member wants.
 */
export const player = {
  /** Plays a list from one of its songs and fills the music home. */
  play: (selection: Selection) => {
    if (!begin(selection, true)) return;
    const { songs, index = 0, title, listType, shuffle = false } = selection;
    void lastPlayed.write({
      songClickFinalIndex: 0,
      shuffle,
      dataType: listType,
      index,
      componentName: title,
      sectionSongData: songs,
    });
  },

  /** For the music home as it opens: what plays goes on, else the list that was chosen last begins. */
  takeUp: async () => {
    void queue.loadPlayer();
    set({ isOpen: false });
    if (playing.sound !== 'paused') return;
    const isOurs = sameLogin();
    const before = playing;
    const last = await lastPlayed.read();
    // What the member has done meanwhile stands.
    if (!last || !isOurs() || playing !== before) return;
    const { sectionSongData: songs, index, componentName: title, shuffle } = last;
    begin({ songs, index, title, shuffle }, false);
  },

  playOrPause: () => {
    const { songs, index, sound } = playing;
    void checkinternet();
    if (sound !== 'paused') return queue.pause();
    if (!songs[index]) return;
    queue.play();
    begun = songs[index];
  },

  /** Gives a function that lets the music go on, where there was any. */
  pause: () => {
    if (playing.sound === 'paused') return () => undefined;
    queue.pause();
    return queue.play;
  },

  next: () => skip(1),
  previous: () => skip(-1),
  goTo,

  seekTo: (seconds: number) => {
    place = { ...place, seconds };
    tell();
    queue.seekTo(seconds);
  },

  /** Repeating and shuffling exclude each other. */
  setRepeat: (repeat: Repeat) => {
    set({ repeat, shuffle: playing.shuffle && repeat === 'off' });
    queue.repeatSong(repeat === 'one');
  },
  setShuffle: (shuffle: boolean) => {
    set({ shuffle });
    if (shuffle) player.setRepeat('off');
  },

  /** Puts a song behind all others. It changes nothing of what is heard. */
  add: (song: MusicTrack) => {
    const { songs } = playing;
    const waiting = current('ADD_EXTRA_SONGS_IN_QUEUE');
    if (isIn([...songs, ...waiting], song)) return showToast('Song already exists in Queue.');
    if (songs.length > 0) {
      set({ songs: [...songs, song] });
      queue.add(queued(song));
    } else {
      Store.dispatch(change('ADD_EXTRA_SONGS_IN_QUEUE', [...waiting, song]));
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

  /** Shows the whole player, or only its bar. */
  open: (isOpen: boolean) => set({ isOpen }),

  stop: () => {
    queue.resetPlayer();
    place = START;
    begun = undefined;
    set(SILENCE);
  },
};

onLoginEnd(player.stop);

export const playingNow = () => playing;
export const placeNow = () => place;
export function follow(follower: () => void) {
  followers.add(follower);
  return () => void followers.delete(follower);
}
