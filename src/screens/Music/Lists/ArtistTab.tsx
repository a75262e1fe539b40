/*
 * Lists the stored artists and opens the songs of the one pressed. The artists go through
 * `Loaded`, which also gets the text and picture for an empty list. A press leads to `openSongs`,
 * which either shows a toast or hands a layer to `onOpen`.
 */
import { FlatList } from 'react-native';

import { Pictures } from '@/components/picture/ImageAssets';
import { Loaded } from '@/components/status/Loaded';
import { showToast } from '@/core/device/toast';
import { useStored } from '@/core/hooks/useStored';
import type { ArtistSummary } from '@/core/records/music';

import { MusicRow } from '../components/MusicRow';
import { getArtistsOrvoMusic } from '../data';
import type { OpenLayer } from '../layers';
import { PLAYER_SPACE } from '../Player/MusicPlayer';
import { countText } from '../texts';

/** All artists. A press on one opens their songs. */
export function ArtistTab({ onOpen }: { onOpen: OpenLayer }) {
  const { value, failed, reload } = useStored(getArtistsOrvoMusic, 1);
  const openSongs = ({ id, name, Track_Count: count }: ArtistSummary) => {
    // Only a count of exactly 0 ends here, so that no empty page opens.
    if (count === 0) return showToast(`No song available by ${name}`);
    // An artist "Ada" with 12 songs opens a page titled "Ada Playlist", and `SongList` passes
    // `by`, here "Ada", to its rows as their detail.
    onOpen({ kind: 'songs', list: 'All Track', id, title: `${name} Playlist`, by: name });
  };
  return (
    <Loaded
      dark
      value={value}
      failed={failed}
      onRetry={reload}
      emptyText="There are no artists yet."
      emptyPicture={Pictures.no_songs}
    >
      {(artists) => (
        <FlatList
          data={artists}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item: artist }) => (
            <MusicRow
              round
              image={artist.image}
              title={artist.name}
              detail={countText(artist.Track_Count)}
              onPress={() => openSongs(artist)}
            />
          )}
          contentContainerStyle={{ paddingBottom: PLAYER_SPACE }}
        />
      )}
    </Loaded>
  );
}
