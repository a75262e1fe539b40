import { closeScreen } from '@/navigation/open';
import type { RouteParams } from '@/navigation/params';

import { SongList } from '../Lists/SongList';
import type { SongListName } from '../songLists';
import { MusicScreen } from './MusicScreen';

interface SongListScreenProps {
  route: {
    key: string;
    name: SongListName;
    params?: Partial<RouteParams['PlayListSongList'] & RouteParams['LanguageSongsList']>;
  };
}

/** Any list of songs as a screen. `songLists` has a row for each of these routes. */
export function SongListScreen({ route }: SongListScreenProps) {
  const { componentname, languagegename, playlist_id } = route.params ?? {};
  return (
    <MusicScreen>
      <SongList
        isOlder
        list={route.name}
        id={playlist_id ?? languagegename}
        title={componentname ?? languagegename ?? 'Recently Played'}
        onClose={() => closeScreen(route)}
      />
    </MusicScreen>
  );
}
