import { scenes, songs as sounds } from '../media/index.ts';
import { Table } from '../table.ts';
import {
  type AlbumKey,
  albumTexts,
  type ArtistKey,
  artistTexts,
  type Language,
  songTexts,
} from './texts.ts';

export interface Artist {
  id: number;
  name: string;
  image: string;
}

export interface Album {
  id: number;
  name: string;
  image: string;
  artists: Artist[];
}

export interface Song {
  id: number;
  name: string;
  image: string;
  /** Where it can be heard, relative to the server's root. */
  path: string;
  language: Language;
  artists: Artist[];
  album?: Album;
  /** How often it was played this week. */
  plays: number;
}

export const artists = new Table<Artist>();
export const albums = new Table<Album>();
export const songs = new Table<Song>();

export function seedLibrary() {
  const image = (index: number) => scenes[index % scenes.length].thumbnail;
  const artistOf = Object.fromEntries(
    Object.entries(artistTexts).map(([key, [name]]) => [key, artists.add({ name, image: '' })]),
  ) as Record<ArtistKey, Artist>;
  const albumOf = Object.fromEntries(
    Object.entries(albumTexts).map(([key, [name, by]], index) => [
      key,
      albums.add({ name, image: image(index), artists: by.map((one) => artistOf[one]) }),
    ]),
  ) as Record<AlbumKey, Album>;
  songTexts.forEach(({ name, language, artists: by, album }, index) =>
    songs.add({
      name,
      language,
      image: album ? albumOf[album].image : image(index + 12),
      path: `media/songs/${fileName(name)}.mp3`,
      artists: by.map((one) => artistOf[one]),
      album: album && albumOf[album],
      // Far enough apart that the charts don't change with every play.
      plays: 60 + ((index * 17) % songTexts.length) * 40,
    }),
  );
}

/** A text without the marks on its letters, so that "manana" finds "Mañana". */
const plain = (text: string) =>
  text.normalize('NFD').replace(/\p{M}/gu, '').replaceAll('’', "'").toLowerCase();

const fileName = (name: string) =>
  plain(name)
    .replace(/[^a-z]+/g, '-')
    .replace(/^-|-$/g, '');

/** Songs by their titles, those whose title or artist has what is looked for. */
export function songsWith({ search = '', language = '' }): Song[] {
  const wanted = plain(search).trim().replace(/\s+/g, ' ');
  return songs.rows
    .filter((song) => !language || song.language === language)
    .filter(({ name, artists: by }) =>
      [name, ...by.map((artist) => artist.name)].some((text) => plain(text).includes(wanted)),
    )
    .sort((a, b) => a.name.localeCompare(b.name));
}

export const trending = () => songs.newestFirst.sort((a, b) => b.plays - a.plays);
export const songsBy = (artist: Artist) =>
  songs.newestFirst.filter(({ artists: by }) => by.includes(artist));
export const songsOn = (album: Album) => songs.rows.filter((song) => song.album === album);

/** Each song has an address of its own, though a few files sound for all of them. */
export function soundOf(path: string): string | undefined {
  const song = songs.rows.find((one) => one.path === path);
  return song && sounds[song.id % sounds.length].file;
}
