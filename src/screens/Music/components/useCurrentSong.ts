import { usePlayer } from '@/core/music/usePlayer';
import type { MusicTrack } from '@/core/records/music';
import { isSame } from '@/core/records/shape';

/** Gives a function that says whether a song is the player's current one. */
export function useCurrentSong() {
  const { songs, index } = usePlayer();
  return ({ id }: MusicTrack) => isSame(id, songs[index]?.id);
}
