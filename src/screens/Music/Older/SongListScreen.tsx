import { closeScreen } from '@/navigation/open';
import type { RouteParams } from '@/navigation/params';

import { SongList } from '../Lists/SongList';
import type { SongListName } from '../songLists';
import { MusicScreen } from './MusicScreen';
import { NothingChosen } from './NothingChosen';

interface SongListScreenProps {
  route: {
    key: string;
    name: SongListName;
    params?: Partial<RouteParams['PlayListSongList'] & RouteParams['LanguageSongsList']>;
  };
}

/** Lists that need a parameter, such as the id of the playlist. */
const OF_SOMETHING: SongListName[] = ['PlayListSongList', 'LanguageSongsList'];

/** Any list of songs as a screen. `songLists` has a row for each of these routes. */
export function SongListScreen({ route }: SongListScreenProps) {
  const { componentname = '', languagegename, playlist_id } = route.params ?? {};
  const id = playlist_id ?? languagegename;
  const isRecent = route.name === 'RecentSongScreen';
  const title = isRecent ? 'Recently Played' : (languagegename ?? componentname);
  const close = () => closeScreen(route);
  return (
    <MusicScreen>
      {id === undefined && OF_SOMETHING.includes(route.name) ? (
        <NothingChosen title={title} onClose={close} />
      ) : (
        <SongList isOlder list={route.name} id={id} title={title} onClose={close} />
      )}
    </MusicScreen>
  );
}
