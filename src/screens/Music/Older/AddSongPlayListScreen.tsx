/*
 * Opens the playlist picker for the song named in the route, or an empty page if there is none;
 * both close the screen.
 */
import { ScreenWrapper } from '@/components/page/ScreenWrapper';
import { closeScreen } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { PlaylistPicker } from '../components/PlaylistPicker';
import { NothingChosen } from './NothingChosen';

/** Adds a song to the member's playlists. */
export function AddSongPlayListScreen({ route }: ScreenProps<'AddSongPlayListScreen'>) {
  // The params may be missing altogether, and the empty object then leaves `id` undefined.
  const { track_id: id } = route.params ?? {};
  const close = () => closeScreen(route);
  return (
    <ScreenWrapper>
      {id === undefined ? (
        <NothingChosen title="Add to playlist" onClose={close} />
      ) : (
        <PlaylistPicker isScreen id={id} onClose={close} />
      )}
    </ScreenWrapper>
  );
}
