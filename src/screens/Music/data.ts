import { ApiList } from '@/core/connection/ApiList';
import { likedSongs, songs } from '@/core/data/songs';
import { storedValue } from '@/core/data/stored';
import { musicHome } from '@/core/records/music';

/** Reads what the music home shows first. */
export const getMusicDashboardData = storedValue({
  path: ApiList.ORVO_DASHBOARD,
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
});

export const getLikesSongsList = () => likedSongs.renew();
