import { StyleSheet } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { artistsOf, isLiked, toggleLike } from '@/core/data/songs';
import type { MusicTrack } from '@/core/records/music';

import { MusicRow } from './MusicRow';
import { openSongMenu, type SongOptions } from './SongMenu';

interface SongRowProps {
  song: MusicTrack;
  /** Shown below the name. By default these are the artists. */
  detail?: string;
  /** Marks the player's current song. */
  isCurrent?: boolean;
  onPress: () => void;
  options?: SongOptions;
}

/** A song in a list. If the member likes it, it has a heart, and a press on that removes the like. */
export function SongRow({ song, detail = artistsOf(song), options, ...row }: SongRowProps) {
  return (
    <MusicRow
      {...row}
      image={song.image}
      title={song.name}
      detail={detail}
      onOptions={() => openSongMenu(song, options)}
    >
      {isLiked(song) && (
        <PressArea
          label={`Unlike ${song.name}`}
          onPress={() => void toggleLike(song)}
          style={styles.heart}
        >
          <Icon source={ImageAssets.heart} size={20} />
        </PressArea>
      )}
    </MusicRow>
  );
}

const styles = StyleSheet.create({
  heart: { width: 44, height: 48, alignItems: 'center', justifyContent: 'center' },
});
