import { usePlayer } from '@/core/music/usePlayer';
import type { MusicTrack } from '@/core/records/music';
import { isSame } from '@/core/records/shape';

/** Tells which song the player is at. */
export function useCurrentSong() {
  const { songs, index } = usePlayer();
  return ({ id }: MusicTrack) => isSame(id, songs[index]?.id);
}
