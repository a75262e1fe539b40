import { coverFile, coverNames, portraitOf, songs as sounds } from '../media/index.ts';
import { Table } from '../table.ts';
import { fileName, searchFor } from '../text.ts';
import {
  albumTexts,
  type ArtistKey,
  artistTexts,
  type Language,
  pictureless,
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
  /** The path of the sound file, relative to the server's root. */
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

function coverOf(name?: string): string {
  const cover = coverNames.find((one) => one === name);
  return cover ? coverFile(cover) : '';
}

export function seedLibrary() {
  const artist = new Map(
    Object.entries(artistTexts).map(([key, name]) => [
      key,
      artists.add({ name, image: key === pictureless ? '' : portraitOf(name) }),
    ]),
  );
  const artistsIn = (keys: ArtistKey[]) => keys.map((key) => artist.get(key)!);
  const album = new Map(
    Object.entries(albumTexts).map(([key, [name, by]]) => [
      key,
      albums.add({ name, image: coverOf(key), artists: artistsIn(by) }),
    ]),
  );
  songTexts.forEach(({ name, language, cover, ...text }, index) =>
    songs.add({
      name,
      language,
      image: coverOf(cover ?? text.album),
      path: `media/songs/${fileName(name)}.mp3`,
      artists: artistsIn(text.artists),
      album: text.album && album.get(text.album),
      // The differences are large, so that a few plays don't change the order of the trending songs.
      plays: 60 + ((index * 17) % songTexts.length) * 40,
    }),
  );
}

/** The songs whose title or artist matches a search, in the order of their titles. */
export function songsWith({ search = '', language = '' }): Song[] {
  const fits = searchFor(search);
  return songs.rows
    .filter((song) => !language || song.language === language)
    .filter((song) => fits(song.name) || song.artists.some(({ name }) => fits(name)))
    .sort((a, b) => a.name.localeCompare(b.name));
}

export const trending = () => songs.newestFirst.sort((a, b) => b.plays - a.plays);
export const songsBy = (artist: Artist) =>
  songs.newestFirst.filter(({ artists: by }) => by.includes(artist));
export const songsOn = (album: Album) => songs.rows.filter((song) => song.album === album);

/** Finds the sound file for a path. Each song has its own path, but many of them share a few files. */
export function soundOf(path: string): string | undefined {
  const song = songs.rows.find((one) => one.path === path);
  return song && sounds[song.id % sounds.length].file;
}
