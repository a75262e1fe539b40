import { ApiList } from '../connection/ApiList';
import { ask } from '../connection/request';
import { type MusicTrack, musicTrack } from '../records/music';
import type { Id } from '../records/shape';
import { recordKind } from './recordKind';
import { storedList, storedLists } from './storedList';
import type { Switch } from './switches';

const idOf = ({ id }: MusicTrack) => id;

/** All songs that the app shows: on the music home, in lists and in the player. */
export const songs = recordKind<MusicTrack>(
  idOf,
  [
    'ORVO_MUSIC_LATEST_DATA_STATE_CHANGE',
    'ORVO_MUSIC_TRENDING_DATA_STATE_CHANGE',
    'ORVO_MUSIC_BANNER_DATA_STATE_CHANGE',
    'ORVO_MUSIC_TRENDING_ALL_DATA_STATE_CHANGE',
    'ORVO_MUSIC_LATEST_ALL_DATA_STATE_CHANGE',
    'ORVO_MUSIC_PLAYLIST_SONG_ALL_DATA_STATE_CHANGE',
    'ORVO_MUSIC_LIKES_SONG_ALL_DATA_STATE_CHANGE',
    'ORVO_MUSIC_RECENT_SONG_ALL_DATA_STATE_CHANGE',
    'ORVO_MUSIC_LANGUAGE_SONG_ALL_DATA_STATE_CHANGE',
    'GET_ORVO_TRACK_LIST_BY_ARTIST',
    'ORVO_MUSIC_ALL_TRACKS_BY_ALBUM',
  ],
  undefined,
  (held, { likes }) => (held.likes === likes ? held : { ...held, likes }),
);

const ofSongs = { urlencoded: true, reads: musicTrack, idOf, kind: songs };

export const latestSongs = storedList<MusicTrack>({
  ...ofSongs,
  path: ApiList.ORVO_LATEST,
  into: [
    'ORVO_MUSIC_LATEST_ALL_DATA_STATE_CHANGE',
    'ORVO_MUSIC_LATEST_TO_PAGE_NO_STATE_CHANGE',
    'ORVO_MUSIC_LATEST_TO_LAST_PAGE_STATE_CHANGE',
  ],
  copy: 'LatestDataStoredData',
});

export const trendingSongs = storedList<MusicTrack>({
  ...ofSongs,
  path: ApiList.ORVO_TRENDING,
  into: [
    'ORVO_MUSIC_TRENDING_ALL_DATA_STATE_CHANGE',
    'ORVO_MUSIC_TO_PAGE_NO_STATE_CHANGE',
    'ORVO_MUSIC_TO_LAST_PAGE_STATE_CHANGE',
  ],
  copy: 'TrendingDataStoredData',
});

export const likedSongs = storedList<MusicTrack>({
  ...ofSongs,
  path: ApiList.LIKED_SONGS,
  refusedWhenEmpty: true,
  into: [
    'ORVO_MUSIC_LIKES_SONG_ALL_DATA_STATE_CHANGE',
    'ORVO_MUSIC_LIKES_SONG_TO_PAGE_NO_STATE_CHANGE',
    'ORVO_MUSIC_LIKES_SONG_TO_LAST_PAGE_STATE_CHANGE',
  ],
  copy: 'LikesSongDataStoredData',
});

export const recentSongs = storedList<MusicTrack>({
  ...ofSongs,
  path: ApiList.RECENT_PLAY_SONGS,
  into: [
    'ORVO_MUSIC_RECENT_SONG_ALL_DATA_STATE_CHANGE',
    'ORVO_MUSIC_RECENT_SONG_TO_PAGE_NO_STATE_CHANGE',
    'ORVO_MUSIC_RECENT_SONG_TO_LAST_PAGE_STATE_CHANGE',
  ],
  copy: 'RecentSongStoredData',
});

/** The songs of a language, by its name. */
export const songsInLanguage = storedLists<MusicTrack>((language) => ({
  ...ofSongs,
  path: ApiList.GET_SEARCH_TRACK,
  fields: { language },
  into: [
    'ORVO_MUSIC_LANGUAGE_SONG_ALL_DATA_STATE_CHANGE',
    'ORVO_MUSIC_LANGUAGE_SONG_TO_PAGE_NO_STATE_CHANGE',
    'ORVO_MUSIC_LANGUAGE_SONG_TO_LAST_PAGE_STATE_CHANGE',
  ],
  copy: 'LanguageSongStoredData',
}));

export const songsOfPlaylist = storedLists<MusicTrack>((playlist_id) => ({
  ...ofSongs,
  path: ApiList.PLAYLIST_SONGS,
  fields: { playlist_id },
  into: [
    'ORVO_MUSIC_PLAYLIST_SONG_ALL_DATA_STATE_CHANGE',
    'ORVO_MUSIC_PLAYLIST_SONG_TO_PAGE_NO_STATE_CHANGE',
    'ORVO_MUSIC_PLAYLIST_SONG_TO_LAST_PAGE_STATE_CHANGE',
  ],
  copy: 'PlayListSongDataStoredData',
}));

export const songsOfAlbum = storedLists<MusicTrack>((album_id) => ({
  ...ofSongs,
  path: ApiList.GET_TRACK_BY_ALBUM,
  fields: { album_id },
  into: [
    'ORVO_MUSIC_ALL_TRACKS_BY_ALBUM',
    'ORVO_MUSIC_ALBUM_TRACK_PAGE_NO_STATE_CHANGE',
    'ORVO_MUSIC_ALBUM_TRACK_LAST_PAGE_STATE_CHANGE',
  ],
  copy: 'albumSongList',
}));

/** The songs of an artist. The server sends all of them on one page. */
export const songsOfArtist = storedLists<MusicTrack>((artist_id) => ({
  ...ofSongs,
  path: ApiList.GET_ORVO_TRACK_LIST_BY_ARTIST,
  // The server expects the fields in this order.
  fields: { page: 1, artist_id },
  into: ['GET_ORVO_TRACK_LIST_BY_ARTIST'],
}));

/** The names of a song's artists in one line. */
export const artistsOf = ({ artist }: Pick<MusicTrack, 'artist'>) =>
  artist.map(({ name }) => name).join(', ');

export const isLiked = ({ likes }: Pick<MusicTrack, 'likes'>) => likes === '1';

const like: Switch<MusicTrack> = {
  name: 'like',
  valueIn: isLiked,
  turned: (on) => (song) => (on === isLiked(song) ? song : { ...song, likes: on ? '1' : '0' }),
};

const sendLike = (id: Id, on: boolean) =>
  ask({
    path: ApiList.LIKE_SONGS,
    fields: { id, status: on ? '1' : '0', type: 'track' },
  });

/**
 * Likes a song, or takes the like back. Every list shows it at once. A song without a like stays in the list
 * of liked songs until that list is loaded again, so that the member can undo a wrong tap.
 */
export async function toggleLike(song: MusicTrack) {
  const on = !isLiked(song);
  await songs.turn(song, like, on, () => sendLike(song.id, on));
  if (on) void likedSongs.renew({ all: true });
}
