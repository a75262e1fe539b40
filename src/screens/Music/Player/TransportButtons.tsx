/*
 * Lays out the three transport buttons as a fragment, so that the parent's row spaces them, as in
 * Controls and MiniBar.
 */
import { Pictures } from '@/components/picture/ImageAssets';
import { player } from '@/core/music/player';

import { PlayButton } from './PlayButton';
import { PlayerButton } from './PlayerButton';

interface TransportButtonsProps {
  playSize: number;
  /**
   * Sizes only the pictures; PlayerButton keeps each press area at least 44 wide and high.
   */
  skipSize: number;
}

/** Previous song, play or pause, next song. */
export const TransportButtons = ({ playSize, skipSize }: TransportButtonsProps) => (
  <>
    <PlayerButton
      picture={Pictures.previous_song}
      label="Previous song"
      size={skipSize}
      onPress={player.previous}
    />
    <PlayButton size={playSize} />
    <PlayerButton
      picture={Pictures.next_song}
      label="Next song"
      size={skipSize}
      onPress={player.next}
    />
  </>
);
