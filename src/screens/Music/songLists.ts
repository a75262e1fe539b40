import { ApiList } from '@/core/connection/ApiList';
import {
  latestSongs,
  likedSongs,
  recentSongs,
  songsInLanguage,
  songsOfAlbum,
  songsOfArtist,
  songsOfPlaylist,
  trendingSongs,
} from '@/core/data/songs';
import type { StoredList } from '@/core/data/storedList';
import type { MusicTrack } from '@/core/records/music';
import type { Id } from '@/core/records/shape';

export interface Removal {
  title: string;
  path: string;
  /** The request field with the id of the list, such as a playlist. */
  idField?: string;
  /** Closes the list when its last song has been removed. */
  closesWhenEmpty?: boolean;
}

interface SongListKind {
  songs: (id: Id) => StoredList<MusicTrack>;
  /** Shows the cover of the first song at the top, and a button that plays all songs. */
  hasCover?: boolean;
  /** Adds a button that shuffles all songs. */
  shuffles?: boolean;
  /** The name of the list in the player, if it isn't the title. */
  playsAs?: string;
  /** Loads only the first page. */
  isShort?: boolean;
  emptyText?: string;
  endText?: string;
  removal?: Removal;
}

export const END = 'No more data at the moment';

const withCover = { hasCover: true, shuffles: true, emptyText: END, endText: END };
const historyRemoval = {
  title: 'Remove From History',
  path: ApiList.REMOVE_SONG_HISTORY,
  closesWhenEmpty: true,
};
const playlistRemoval = {
  title: 'Remove From Playlist',
  path: ApiList.REMOVE_SONG_PLAYLIST,
  idField: 'playlist_id',
};

/** All lists of songs, by the names under which the player stores what was played. */
export const songLists = {
  LatestViewAll: { songs: () => latestSongs, hasCover: true, endText: END },
  TrendingViewAll: { songs: () => trendingSongs, hasCover: true, isShort: true },
  YouLikeViewAll: { songs: () => likedSongs, hasCover: true },
  RecentList: {
    songs: () => recentSongs,
    emptyText: "You haven't played any song yet.",
    endText: END,
    removal: historyRemoval,
  },
  LanguageSongList: { songs: songsInLanguage, emptyText: END, endText: END },
  PlayListSong: { songs: songsOfPlaylist, hasCover: true, removal: playlistRemoval },
  AlbumSongs: { songs: songsOfAlbum, hasCover: true, isShort: true },
  'All Track': { songs: songsOfArtist, hasCover: true },

  // The lists of the older screens.
  TrendingSongsList: { songs: () => trendingSongs, ...withCover },
  LatestSongsList: { songs: () => latestSongs, ...withCover },
  LikesSongList: { songs: () => likedSongs, ...withCover },
  PlayListSongList: {
    songs: songsOfPlaylist,
    ...withCover,
    removal: { ...playlistRemoval, closesWhenEmpty: true },
  },
  RecentSongScreen: {
    songs: () => recentSongs,
    playsAs: 'Recent Played',
    emptyText: END,
    endText: END,
    removal: historyRemoval,
  },
  LanguageSongsList: { songs: songsInLanguage, emptyText: END, endText: END },
} satisfies Record<string, SongListKind>;

export type SongListName = keyof typeof songLists;

export const songListOf = (name: SongListName): SongListKind => songLists[name];
