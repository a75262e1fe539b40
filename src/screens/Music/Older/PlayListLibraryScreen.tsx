/*
 * Shows the library without artists as a route of its own and turns its callbacks into navigation:
 * a songs layer opens a list, and adding songs opens the search for that playlist.
 */
import { useIsFocused } from '@react-navigation/native';

import { closeScreen, open } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import type { Layer } from '../layers';
import { Library } from '../Lists/Library';
import { MusicScreen } from './MusicScreen';

function openSongs(layer: Layer) {
  if (layer.kind !== 'songs') return;
  const { id, title: componentname } = layer;
  // Without an id the layer goes to the liked songs, because PlayListSongList needs one and would
  // show NothingChosen.
  if (id === undefined) open('LikesSongList', { componentname });
  else open('PlayListSongList', { componentname, playlist_id: id });
}

/** The member's playlists as a screen of their own. */
export const PlayListLibraryScreen = ({ route }: ScreenProps<'PlayListLibraryScreen'>) => (
  <MusicScreen>
    <Library
      isOnTop={useIsFocused()}
      hasArtists={false}
      onOpen={openSongs}
      onAddSongs={(playlist) => open('SearchSong', { playlist })}
      onClose={() => closeScreen(route)}
    />
  </MusicScreen>
);
