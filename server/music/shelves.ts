import { type Member, sampleNamed } from '../members.ts';
import { untilReset } from '../table.ts';
import { type Song, songs } from './library.ts';

/** Returns a function that returns a set of songs for each member, with the last added song last. */
function shelf(): (member: Member) => Set<Song> {
  const shelves = untilReset(new Map<number, Set<Song>>());
  return ({ id }) => {
    const own = shelves.get(id) ?? new Set();
    shelves.set(id, own);
    return own;
  };
}

export const likedBy = shelf();
export const playedBy = shelf();

export const latestFirst = (own: Set<Song>) => [...own].reverse();

/**
 * Adds a song to the recently played ones. The app also reports resumed songs, which don't count as another
 * play.
 */
export function play(member: Member, song: Song) {
  const played = playedBy(member);
  if (latestFirst(played)[0] === song) return;
  played.delete(song);
  played.add(song);
  song.plays++;
}

/** Adds songs for two sample members. All others have none yet. */
export function seedShelves() {
  const all = songs.rows;
  for (const member of ['anna', 'daniel'].map(sampleNamed)) {
    // The steps have no common factor with the number of songs, so no song is chosen twice.
    for (let i = 0; i < 14; i++) {
      likedBy(member).add(all[(member.id * 5 + i * 7) % all.length]);
      playedBy(member).add(all[(member.id * 3 + i * 5) % all.length]);
    }
  }
}
