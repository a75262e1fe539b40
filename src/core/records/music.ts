import { id, list, number, type Of, optional, record, text } from './shape';

export const artist = record({ name: text, image: text });
export interface Artist extends Of<typeof artist> {}

export const musicTrack = record({
  id,
  name: text,
  /** The cover; "" where there is none. */
  image: text,
  /** The sound. */
  path: text,
  artist: list<Artist>(artist),
  /** "1" once the member likes it. */
  likes: text,
  /** A whole address, for whoever gets it from a friend. */
  share_url: text,
});
export interface MusicTrack extends Of<typeof musicTrack> {}

export const musicPlaylist = record({
  id,
  name: text,
  image: text,
  /** How many songs it has. */
  count: number,
  /** Whether a song is in it, where that was asked: 0 means that it isn't. */
  status: optional(number),
});
export interface MusicPlaylist extends Of<typeof musicPlaylist> {}

export const artistSummary = record({ id, name: text, image: text, Track_Count: number });
export interface ArtistSummary extends Of<typeof artistSummary> {}

export const musicAlbum = record({ id, name: text, image: text, artist: list<Artist>(artist) });
export interface MusicAlbum extends Of<typeof musicAlbum> {}

/** A language to choose songs by its name, with the colours of the two halves of its sign. */
const musicLanguage = record({
  name: text,
  iso_639_1: text,
  head_bg: text,
  body_bg: text,
});
export interface MusicLanguage extends Of<typeof musicLanguage> {}

/** What the music home shows; the two components are the titles of its first rows. */
export const musicHome = record({
  latest_release: list<MusicTrack>(musicTrack),
  trending_of_week: list<MusicTrack>(musicTrack),
  artists: list<ArtistSummary>(artistSummary),
  banner: list<MusicTrack>(musicTrack),
  language: list<MusicLanguage>(musicLanguage),
  component1: text,
  component2: text,
});
