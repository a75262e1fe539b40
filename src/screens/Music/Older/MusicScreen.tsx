import type { ReactNode } from 'react';

import { ScreenWrapper } from '@/components/page/ScreenWrapper';
import { clockText } from '@/components/text/playingTime';
import { open } from '@/navigation/open';

import { SongMenu } from '../components/SongMenu';
import { MusicPlayer } from '../Player/MusicPlayer';

/** How the players of these screens write the time. */
const clock = { written: clockText, showsLength: true };

interface MusicScreenProps {
  /** The screen itself shows what plays. */
  isPlayer?: boolean;
  children: ReactNode;
}

/** A screen with songs that stands by itself. The player lies above it, as on the music home. */
export const MusicScreen = ({ isPlayer = false, children }: MusicScreenProps) => (
  <ScreenWrapper>
    {children}
    {!isPlayer && <MusicPlayer progress={clock} queueTitle="UpComing Songs" />}
    <SongMenu onPick={({ id }) => open('AddSongPlayListScreen', { track_id: id })} />
  </ScreenWrapper>
);
