export { AddSongPlayListScreen } from './AddSongPlayListScreen';
export { PlayListLibraryScreen } from './PlayListLibraryScreen';
export { SearchSong } from './SearchSong';
export {
  SongListScreen as LanguageSongsList,
  SongListScreen as LatestSongsList,
  SongListScreen as LikesSongList,
  SongListScreen as PlayListSongList,
  SongListScreen as RecentSongScreen,
  SongListScreen as TrendingSongsList,
} from './SongListScreen';
export { SongPlayer2Screen } from './SongPlayer2Screen';
export { SongPlayerScreen } from './SongPlayerScreen';
