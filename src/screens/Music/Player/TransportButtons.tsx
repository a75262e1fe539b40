import { ImageAssets } from '@/components/picture/ImageAssets';
import { player } from '@/core/music/player';

import { PlayButton } from './PlayButton';
import { PlayerButton } from './PlayerButton';

interface TransportButtonsProps {
  playSize: number;
  skipSize: number;
}

/** Previous song, play or pause, next song. */
export const TransportButtons = ({ playSize, skipSize }: TransportButtonsProps) => (
  <>
    <PlayerButton
      picture={ImageAssets.previousSong}
      label="Previous song"
      size={skipSize}
      onPress={player.previous}
    />
    <PlayButton size={playSize} />
    <PlayerButton
      picture={ImageAssets.nextSong}
      label="Next song"
      size={skipSize}
      onPress={player.next}
    />
  </>
);
