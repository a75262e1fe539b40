import type { ReactNode } from 'react';

import { ScreenWrapper } from '@/components/page/ScreenWrapper';
import { clockText } from '@/components/text/playingTime';
import { open } from '@/navigation/open';

import { SongMenu } from '../components/SongMenu';
import { MusicPlayer } from '../Player/MusicPlayer';

/** How the player writes the time on these screens. */
const clock = { written: clockText, showsLength: true };

interface MusicScreenProps {
  /** The screen is a player itself. */
  isPlayer?: boolean;
  children: ReactNode;
}

/** A screen with songs outside of the music home, with the same player and menu. */
export const MusicScreen = ({ isPlayer = false, children }: MusicScreenProps) => (
  <ScreenWrapper>
    {children}
    {!isPlayer && <MusicPlayer progress={clock} queueTitle="UpComing Songs" />}
    <SongMenu onPick={({ id }) => open('AddSongPlayListScreen', { track_id: id })} />
  </ScreenWrapper>
);
