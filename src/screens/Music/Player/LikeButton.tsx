/*
 * Shows a heart for the given song and toggles its like on a press. It keeps no state: label and
 * icon both follow what isLiked returns at render.
 */
import { StyleSheet } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { isLiked, toggleLike } from '@/core/data/songs';
import type { MusicTrack } from '@/core/records/music';

/** Likes the current song, or takes the like back. */
export function LikeButton({ song, size }: { song: MusicTrack; size: number }) {
  const liked = isLiked(song);
  return (
    <PressArea
      label={`${liked ? 'Unlike' : 'Like'} ${song.name}`}
      onPress={() => void toggleLike(song)}
      style={styles.button}
    >
      <Icon source={liked ? ImageAssets.heart : ImageAssets.favouriteIcon} size={size} />
    </PressArea>
  );
}

/**
 * The press area stays at least 44 wide around a smaller heart. SongPage's margin of -8 relies on
 * that: (44 - 28) / 2 = 8.
 */
const styles = StyleSheet.create({
  button: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
