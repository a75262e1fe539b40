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
  /** Below its name; who sings it unless told otherwise. */
  detail?: string;
  /** It is the one that plays. */
  isCurrent?: boolean;
  onPress: () => void;
  /** What its menu offers here. */
  options?: SongOptions;
}

/** A song in any list. Its heart shows only once the member has given one, and takes it back. */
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
