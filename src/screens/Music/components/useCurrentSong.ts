import { usePlayer } from '@/core/music/usePlayer';
import type { MusicTrack } from '@/core/records/music';
import { isSame } from '@/core/records/shape';

/** Returns a function that tells whether a song is the player's current one. */
export function useCurrentSong() {
  const { songs, index } = usePlayer();
  return ({ id }: MusicTrack) => isSame(id, songs[index]?.id);
}
