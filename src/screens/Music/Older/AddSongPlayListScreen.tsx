import { ScreenWrapper } from '@/components/page/ScreenWrapper';
import { closeScreen } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { PlaylistPicker } from '../components/PlaylistPicker';

/** Adds a song to the member's playlists. */
export const AddSongPlayListScreen = ({ route }: ScreenProps<'AddSongPlayListScreen'>) => (
  <ScreenWrapper>
    <PlaylistPicker isScreen id={route.params.track_id} onClose={() => closeScreen(route)} />
  </ScreenWrapper>
);
