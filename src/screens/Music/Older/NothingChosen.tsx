import { Pictures } from '@/components/picture/ImageAssets';
import { EmptyState } from '@/components/status/EmptyState';

import { MusicPage } from '../Lists/MusicPage';
import { END } from '../songLists';

interface NothingChosenProps {
  title: string;
  onClose: () => void;
}

/** Shown on a screen that was opened without its playlist, language or songs. */
export const NothingChosen = ({ title, onClose }: NothingChosenProps) => (
  <MusicPage title={title} onClose={onClose}>
    <EmptyState dark text={END} picture={Pictures.no_songs} />
  </MusicPage>
);
