import type { ReactNode } from 'react';

import { ScreenWrapper } from '@/components/page/ScreenWrapper';
import { clockText } from '@/components/text/playingTime';
import { open } from '@/navigation/open';

import { SongMenu } from '../components/SongMenu';
import { MusicPlayer } from '../Player/MusicPlayer';

/** The format of the times in the player on these screens. */
const clock = { written: clockText, showsLength: true };

interface MusicScreenProps {
  /** True if the screen itself is a player, and needs no second one. */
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
