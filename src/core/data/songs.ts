import { ApiList } from '../connection/ApiList';
import { ask } from '../connection/request';
import { type MusicTrack, musicTrack } from '../records/music';
import type { Id } from '../records/shape';
import { recordKind } from './recordKind';
import { storedList, storedLists } from './storedList';
import type { Switch } from './switches';

const idOf = ({ id }: MusicTrack) => id;

/** Songs, wherever they stand: on the music home, in lists, and where screens and the player hold them. */
export const songs = recordKind<MusicTrack>(idOf, [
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
]);

const ofSongs = { reads: musicTrack, idOf, kind: songs };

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

/** The songs of an artist, who has one page of them. */
export const songsOfArtist = storedLists<MusicTrack>((artist_id) => ({
  ...ofSongs,
  path: ApiList.GET_ORVO_TRACK_LIST_BY_ARTIST,
  // The server wants the page first.
  fields: { page: 1, artist_id },
  into: ['GET_ORVO_TRACK_LIST_BY_ARTIST'],
}));

/** Who sings a song, as it stands below its name. */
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
    plain: false,
  });

/**
 * Likes a song, or no longer. It shows at once in every list. In that of the liked songs one stays that has
 * lost its heart, until the list is read anew: it may have been a slip of the finger.
 */
export async function toggleLike(song: MusicTrack) {
  const on = !isLiked(song);
  await songs.turn(song, like, on, () => sendLike(song.id, on));
  if (on) void likedSongs.renew({ all: true });
}
