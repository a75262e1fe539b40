import { useState } from 'react';

import { Pictures } from '@/components/picture/ImageAssets';
import { EmptyState } from '@/components/status/EmptyState';
import { artistsOf } from '@/core/data/songs';
import { useSearch } from '@/core/hooks/useSearch';
import type { MusicPlaylist, MusicTrack } from '@/core/records/music';
import type { Id } from '@/core/records/shape';
import { closeScreen } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { AddButton } from '../components/AddButton';
import { FindField } from '../components/FindField';
import { MusicRow } from '../components/MusicRow';
import { addToPlaylist } from '../data';
import { MusicPage } from '../Lists/MusicPage';
import { Found } from '../Lists/SongSearch';
import { END } from '../songLists';
import { MusicScreen } from './MusicScreen';

/** Finds songs by at least two letters, to play them or to add them to a playlist. */
export function SearchSong({ route }: ScreenProps<'SearchSong'>) {
  const { text, search, type } = useSearch({ asTyped: true });
  /** The last search with at least two letters. Its results stay until the next one, or until a clear. */
  const [found, find] = useState('');
  if (search.length > 1 && search !== found) find(search);
  const clear = () => {
    type('');
    find('');
  };
  const { playlist } = route.params ?? {};
  const rowOf = useAdding(playlist);
  return (
    <MusicScreen>
      <MusicPage
        title={playlist ? `Add to ${playlist.name}` : 'Search'}
        onClose={() => closeScreen(route)}
      >
        <FindField autoFocus placeholder="Search" text={text} onType={type} onClear={clear} />
        {found ? (
          <Found isOlder search={found} endText={END} rowOf={rowOf} />
        ) : (
          <EmptyState
            dark
            picture={Pictures.no_songs}
            text={'Play what you love\n\nSearch for artists, songs and Album.'}
          />
        )}
      </MusicPage>
    </MusicScreen>
  );
}

/** If a playlist is given, returns a function that renders a song with a button to add it. */
function useAdding(playlist?: MusicPlaylist) {
  const [added, setAdded] = useState<Id[]>([]);
  if (!playlist) return undefined;
  const add = async ({ id }: MusicTrack) => {
    if (await addToPlaylist(id, playlist)) setAdded((ids) => [...ids, id]);
  };
  const rowOf = (song: MusicTrack) => (
    <MusicRow image={song.image} title={song.name} detail={artistsOf(song)}>
      <AddButton name={song.name} isAdded={added.includes(song.id)} onAdd={() => add(song)} />
    </MusicRow>
  );
  return rowOf;
}
