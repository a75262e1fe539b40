import { ApiList } from '@/core/connection/ApiList';
import { ask } from '@/core/connection/request';
import { likedSongs, songs } from '@/core/data/songs';
import { storedValue } from '@/core/data/stored';
import { onDevice } from '@/core/device/storage';
import {
  type ArtistSummary,
  artistSummary,
  type MusicAlbum,
  musicAlbum,
  musicHome,
  type MusicPlaylist,
  musicPlaylist,
} from '@/core/records/music';
import { type Id, isSame, list, number, record } from '@/core/records/shape';

/** Loads the data of the music home, except the albums and the liked songs. */
export const getMusicDashboardData = storedValue({
  path: ApiList.ORVO_DASHBOARD,
  urlencoded: true,
  reads: musicHome,
  kind: songs.within('latest_release', 'trending_of_week', 'banner'),
  emptySaysNothing: true,
  into: {
    latest_release: 'ORVO_MUSIC_LATEST_DATA_STATE_CHANGE',
    trending_of_week: 'ORVO_MUSIC_TRENDING_DATA_STATE_CHANGE',
    artists: 'ORVO_MUSIC_PREMIUM_ARTIST_DATA_STATE_CHANGE',
    banner: 'ORVO_MUSIC_BANNER_DATA_STATE_CHANGE',
    language: 'ORVO_MUSIC_LANGUAGE_STATE_CHANGE',
    component1: 'ORVO_MUSIC_COMPONENT1_STATE_CHANGE',
    component2: 'ORVO_MUSIC_COMPONENT2_STATE_CHANGE',
  },
  copy: 'ORVO_MUSIC_RENDER',
  // The Explore menu loads it just before the home opens.
  freshFor: 600_000,
});

export const getLikesSongsList = () => likedSongs.renew();

const ofPage = (page: number) => ({ page });

export const getAlbumList = storedValue({
  path: ApiList.GET_ALBUM_LIST,
  urlencoded: true,
  fields: ofPage,
  whole: true,
  reads: record({ status: number, data: list<MusicAlbum>(musicAlbum) }),
  into: 'GET_ORVO_ALBUM_LIST_FOR_DASHBOARD',
  freshFor: 600_000,
});

export const getArtistsOrvoMusic = storedValue({
  path: ApiList.GET_ORVO_ARTISTS_LIST,
  urlencoded: true,
  fields: ofPage,
  reads: list<ArtistSummary>(artistSummary),
  into: 'GET_ALL_ARTISTS_LIST',
});

/** The orders in which playlists can be listed. */
export const playlistOrders = { recent: 1, byName: 2 };
const keptOrder = onDevice('sortingtype', number);
export const playlistOrder = {
  read: async () => (await keptOrder.read()) ?? playlistOrders.recent,
  write: keptOrder.write,
};

/** Loads the member's playlists, and the number of liked songs. */
export const getPlaylistData = storedValue({
  path: ApiList.GET_PLAYLIST,
  urlencoded: true,
  fields: (ftype: number) => ({ ftype }),
  whole: true,
  reads: record({ data: list<MusicPlaylist>(musicPlaylist), likes: number }),
  emptySaysNothing: true,
  into: {
    data: 'ORVO_MUSIC_PLAYLIST_DATA_STATE_CHANGE',
    likes: 'ORVO_MUSIC_PLAYLIST_LIKES_DATA_STATE_CHANGE',
  },
});

const renewPlaylists = async () => getPlaylistData(await playlistOrder.read());

/** Loads the member's playlists. The `status` of each tells whether it contains the given song. */
export const getPlaylistByTrackData = storedValue({
  path: ApiList.GET_PLAYLIST_BY_TRACK,
  urlencoded: true,
  fields: (track_id: Id) => ({ track_id }),
  reads: list<MusicPlaylist>(musicPlaylist),
  emptySaysNothing: true,
  into: 'ORVO_MUSIC_PLAYLIST_BY_TRACK_DATA_STATE_CHANGE',
});

/** Creates an empty playlist, or renames the given one. Resolves to true if the server has done it. */
export async function savePlaylist(name: string, playlist?: MusicPlaylist): Promise<boolean> {
  const { kind } = await ask({
    path: playlist ? ApiList.UPDATE_PLAYLIST : ApiList.CREATE_PLAYLIST,
    fields: { playlist: name, playlist_id: playlist?.id },
  });
  if (kind === 'done') await renewPlaylists();
  return kind === 'done';
}

export async function deletePlaylist({ id }: MusicPlaylist) {
  const { kind } = await ask({ path: ApiList.DELETE_PLAYLIST, fields: { id } });
  if (kind === 'done') await renewPlaylists();
}

/** Adds a song to a playlist. Resolves to true if the server has done it. */
export async function addToPlaylist(track_id: Id, { id }: MusicPlaylist): Promise<boolean> {
  const { kind } = await ask({
    path: ApiList.ADD_TRACK_TO_PLAYLIST,
    fields: { track_id, playlist_id: id },
  });
  const playlists = getPlaylistByTrackData.known(track_id);
  if (kind !== 'done' || !playlists) return kind === 'done';
  const take = getPlaylistByTrackData.begin(track_id);
  take(playlists.map((other) => (isSame(other.id, id) ? { ...other, status: 1 } : other)));
  // The app now drops answers to earlier requests, for example about a new playlist. So it asks again.
  await getPlaylistByTrackData(track_id);
  return true;
}
