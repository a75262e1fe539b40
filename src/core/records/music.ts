import { id, list, number, type Of, optional, record, text } from './shape';

export const artist = record({ name: text, image: text });
export interface Artist extends Of<typeof artist> {}

export const musicTrack = record({
  id,
  name: text,
  /** The path of the cover; "" if there is none. */
  image: text,
  /** The path of the sound file. */
  path: text,
  artist: list<Artist>(artist),
  /** "1" if the member likes the song. */
  likes: text,
  /** A complete web address that the member can share. */
  share_url: text,
});
export interface MusicTrack extends Of<typeof musicTrack> {}

export const musicPlaylist = record({
  id,
  name: text,
  image: text,
  /** The number of songs. */
  count: number,
  /** Sent when the request names a song: 0 if the playlist doesn't contain that song. */
  status: optional(number),
});
export interface MusicPlaylist extends Of<typeof musicPlaylist> {}

export const artistSummary = record({ id, name: text, image: text, Track_Count: number });
export interface ArtistSummary extends Of<typeof artistSummary> {}

export const musicAlbum = record({ id, name: text, image: text, artist: list<Artist>(artist) });
export interface MusicAlbum extends Of<typeof musicAlbum> {}

/** A language by which songs can be filtered, with the two colours of its tile. */
const musicLanguage = record({
  name: text,
  iso_639_1: text,
  head_bg: text,
  body_bg: text,
});
export interface MusicLanguage extends Of<typeof musicLanguage> {}

/** The data of the music home. The two components are the titles of its first rows. */
export const musicHome = record({
  latest_release: list<MusicTrack>(musicTrack),
  trending_of_week: list<MusicTrack>(musicTrack),
  artists: list<ArtistSummary>(artistSummary),
  banner: list<MusicTrack>(musicTrack),
  language: list<MusicLanguage>(musicLanguage),
  component1: text,
  component2: text,
});
