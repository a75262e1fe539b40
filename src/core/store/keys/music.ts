/*
 * Defines the music slice: lists of songs, artists, playlists and albums, the page numbers of the
 * longer lists, and the state of the player. Lists and page numbers are set by separate actions,
 * so whoever loads a page has to set both.
 */
import type {
  ArtistSummary,
  MusicAlbum,
  MusicLanguage,
  MusicPlaylist,
  MusicTrack,
} from '../../records/music';
import type { ApiReply } from '../../records/reply';
import { key } from './slice';

/**
 * Many rows can share this start value because null can't be changed in place; a shared empty
 * array would tie them together as soon as one was altered.
 */
const noSongs = null as MusicTrack[] | null;
/**
 * Serves both the premium artists and the list of all artists, which are set separately.
 */
const noArtists = null as ArtistSummary[] | null;
/**
 * The cast keeps the full type, so that the rows accept lists later and not just null.
 */
const noPlaylists = null as MusicPlaylist[] | null;

/**
 * `GetAlbumForDashboard` keeps the whole reply, so its albums lie one level deeper than the lists
 * in the other rows. `AlbumSongLastPage` and `AlbumSongPageNo` start as null where the other page
 * numbers start at 1, and need a check before they are compared. The `BottomSong` rows are
 * `unknown`, the index included, so it must be narrowed to a number before it can pick a song.
 * `YouLikeData` has no action type and therefore can't be reached through `change` or `current`.
 */
export const musicKeys = {
  LatestReleaseData: key('ORVO_MUSIC_LATEST_DATA_STATE_CHANGE', noSongs),
  TrendingData: key('ORVO_MUSIC_TRENDING_DATA_STATE_CHANGE', noSongs),
  ArtistData: key('ORVO_MUSIC_PREMIUM_ARTIST_DATA_STATE_CHANGE', noArtists),
  BannerData: key('ORVO_MUSIC_BANNER_DATA_STATE_CHANGE', noSongs),
  LanguageData: key('ORVO_MUSIC_LANGUAGE_STATE_CHANGE', null as MusicLanguage[] | null),
  YouLikeData: key<never, unknown>([], null),
  Component1Data: key('ORVO_MUSIC_COMPONENT1_STATE_CHANGE', null as string | null),
  Component2Data: key('ORVO_MUSIC_COMPONENT2_STATE_CHANGE', null as string | null),
  TrendingMusicData: key('ORVO_MUSIC_TRENDING_ALL_DATA_STATE_CHANGE', noSongs),
  ToLastPage: key('ORVO_MUSIC_TO_LAST_PAGE_STATE_CHANGE', 1),
  PageNo: key('ORVO_MUSIC_TO_PAGE_NO_STATE_CHANGE', 1),
  PlayListData: key('ORVO_MUSIC_PLAYLIST_DATA_STATE_CHANGE', noPlaylists),
  LikesCount: key('ORVO_MUSIC_PLAYLIST_LIKES_DATA_STATE_CHANGE', 0),
  PlayListByTrackData: key('ORVO_MUSIC_PLAYLIST_BY_TRACK_DATA_STATE_CHANGE', noPlaylists),
  LatestMusicData: key('ORVO_MUSIC_LATEST_ALL_DATA_STATE_CHANGE', noSongs),
  LatestToLastPage: key('ORVO_MUSIC_LATEST_TO_LAST_PAGE_STATE_CHANGE', 1),
  LatestPageNo: key('ORVO_MUSIC_LATEST_TO_PAGE_NO_STATE_CHANGE', 1),
  PlayListSongData: key('ORVO_MUSIC_PLAYLIST_SONG_ALL_DATA_STATE_CHANGE', noSongs),
  PlayListSongToLastPage: key('ORVO_MUSIC_PLAYLIST_SONG_TO_LAST_PAGE_STATE_CHANGE', 1),
  PlayListSongPageNo: key('ORVO_MUSIC_PLAYLIST_SONG_TO_PAGE_NO_STATE_CHANGE', 1),
  LikesSongListData: key('ORVO_MUSIC_LIKES_SONG_ALL_DATA_STATE_CHANGE', noSongs),
  LikesSongToLastPage: key('ORVO_MUSIC_LIKES_SONG_TO_LAST_PAGE_STATE_CHANGE', 1),
  LikesSongPageNo: key('ORVO_MUSIC_LIKES_SONG_TO_PAGE_NO_STATE_CHANGE', 1),
  RecentSongData: key('ORVO_MUSIC_RECENT_SONG_ALL_DATA_STATE_CHANGE', noSongs),
  RecentToLastPage: key('ORVO_MUSIC_RECENT_SONG_TO_LAST_PAGE_STATE_CHANGE', 1),
  RecentPageNo: key('ORVO_MUSIC_RECENT_SONG_TO_PAGE_NO_STATE_CHANGE', 1),
  LanguageSongData: key('ORVO_MUSIC_LANGUAGE_SONG_ALL_DATA_STATE_CHANGE', noSongs),
  LanguageToLastPage: key('ORVO_MUSIC_LANGUAGE_SONG_TO_LAST_PAGE_STATE_CHANGE', 1),
  LanguagePageNo: key('ORVO_MUSIC_LANGUAGE_SONG_TO_PAGE_NO_STATE_CHANGE', 1),
  BottomSongsData: key('ORVO_MUSIC_MODAL_SONGS_DATA_STATE_CHANGE', null as unknown),
  BottomSongViewDisplay: key('ORVO_MUSIC_MODAL_VISIBLE_HIDE_STATE_CHANGE', false as unknown),
  BottomSongIndex: key('ORVO_MUSIC_MODAL_SONGS_DATA_CURRENT_INDEX_STATE_CHANGE', 0 as unknown),
  BottomSongComponentName: key(
    'ORVO_MUSIC_MODAL_SONGS_DATA_COMPONENT_NAME_STATE_CHANGE',
    '' as unknown,
  ),
  MusicNaviagtion: key('ORVO_MUSIC_MODAL_NAVIGATION_STATE_CHANGE', null as unknown),
  isShuffle: key('ORVO_MUSIC_MODAL_ISHUFFLE_STATE_CHANGE', false as unknown),
  AllArtistsData: key('GET_ALL_ARTISTS_LIST', noArtists),
  GetTrackByArtist: key('GET_ORVO_TRACK_LIST_BY_ARTIST', noSongs),
  GetAlbumForDashboard: key(
    'GET_ORVO_ALBUM_LIST_FOR_DASHBOARD',
    null as ApiReply<MusicAlbum[]> | null,
  ),
  GetAlbumAllTrack: key('ORVO_MUSIC_ALL_TRACKS_BY_ALBUM', noSongs),
  AlbumSongLastPage: key('ORVO_MUSIC_ALBUM_TRACK_LAST_PAGE_STATE_CHANGE', null as number | null),
  AlbumSongPageNo: key('ORVO_MUSIC_ALBUM_TRACK_PAGE_NO_STATE_CHANGE', null as number | null),
  addExtraSongsInQueue: key('ADD_EXTRA_SONGS_IN_QUEUE', [] as MusicTrack[]),
};
