import { Pictures } from '@/components/picture/ImageAssets';
import { EmptyState } from '@/components/status/EmptyState';

import { MusicPage } from '../Lists/MusicPage';
import { END } from '../songLists';

interface NothingChosenProps {
  title: string;
  onClose: () => void;
}

/** For a screen that was opened without the playlist, language or song that it is about. */
export const NothingChosen = ({ title, onClose }: NothingChosenProps) => (
  <MusicPage title={title} onClose={onClose}>
    <EmptyState dark text={END} picture={Pictures.no_songs} />
  </MusicPage>
);
