/*
 * Keeps the playlists of all members in one table and answers the requests to list, create,
 * rename, fill and delete them. A playlist holds the song objects of the library themselves, not
 * their ids, so the library and the sample members have to be seeded before. Requests that open or
 * change a playlist find it through `ownPlaylist`, except for deleting, which has its own check of
 * the owner. New names pass through `faultIn`, both for creating and for renaming.
 */
import { type Area, done, forMember, type MemberCall, refused } from '../frame.ts';
import { type Member, sampleNamed } from '../members.ts';
import { Table } from '../table.ts';
import { forgetLastForm, writeOnce } from '../writeOnce.ts';
import { type Song, songs } from './library.ts';
import { likedBy } from './shelves.ts';
import { aboutSong, songPage } from './songs.ts';
import { playlistTexts } from './texts.ts';

/**
 * Compared with `length`, so that many emoji count as two characters.
 */
const LONGEST_NAME = 28;
const NO_PLAYLIST = 'This playlist is no longer there.';

interface Playlist {
  id: number;
  owner: number;
  name: string;
  /**
   * A set keeps each song once, in the order in which the songs were added. The app gets them in
   * this order.
   */
  songs: Set<Song>;
}

const playlists = new Table<Playlist>();

const playlistsOf = (member: Member) =>
  playlists.newestFirst.filter(({ owner }) => owner === member.id);

export function seedPlaylists() {
  // Each title in `playlistTexts` has to match the name of a song exactly, since `!` only silences
  // the type check.
  const songNamed = (name: string) => songs.rows.find((song) => song.name === name)!;
  for (const [owner, lists] of Object.entries(playlistTexts)) {
    for (const [name, titles] of Object.entries(lists)) {
      playlists.add({ owner: sampleNamed(owner).id, name, songs: new Set(titles.map(songNamed)) });
    }
  }
}

/**
 * The picture is that of the first song that has one, so it can change when a song is removed. An
 * empty playlist has "".
 */
const playlistRecord = ({ id, name, songs: own }: Playlist) => ({
  id,
  name,
  image: [...own].find(({ image }) => image)?.image ?? '',
  count: own.size,
});

/**
 * A playlist of somebody else gives the same result as a missing one, so callers answer both
 * alike.
 */
function ownPlaylist({ member, fields }: MemberCall): Playlist | undefined {
  const playlist = playlists.get(fields.playlist_id);
  return playlist?.owner === member.id ? playlist : undefined;
}

/** Checks the name of a playlist, and returns the fault if there is one. */
function faultIn(name: string, member: Member, playlist?: Playlist): string | undefined {
  if (!name) return 'Please enter your playlist name.';
  if (name.length > LONGEST_NAME) return `A name has at most ${LONGEST_NAME} characters.`;
  // Upper and lower case don't matter: "Morning" and "morning" clash. Leaving out the playlist
  // itself allows a member to change only the case of its name.
  const isTaken = playlistsOf(member).some(
    (other) => other !== playlist && other.name.toLowerCase() === name.toLowerCase(),
  );
  return isTaken ? `You already have a playlist "${name}".` : undefined;
}

export const playlistPaths: Area['paths'] = {
  /** The newest playlists first. With `ftype` "2", they are sorted by name. */
  'api/getPlaylist': forMember(({ member, fields }) => {
    const own = playlistsOf(member);
    // `filter` in `playlistsOf` has made a new array, so sorting it doesn't touch the table.
    if (fields.ftype === '2') own.sort((a, b) => a.name.localeCompare(b.name));
    return done(own.map(playlistRecord), { likes: likedBy(member).size });
  }),
  /** The same list, with a `status` that tells whether a song is in the playlist. */
  'api/getPlaylistByTrackId': aboutSong(({ member, song }) =>
    done(
      playlistsOf(member).map((playlist) => ({
        ...playlistRecord(playlist),
        status: playlist.songs.has(song) ? 1 : 0,
      })),
    ),
  ),
  'api/getPlaylistTrack': songPage((call) => {
    const playlist = ownPlaylist(call);
    return playlist ? [...playlist.songs] : NO_PLAYLIST;
  }),

  'api/createPlaylist': forMember((call) =>
    writeOnce(call, call.member.id, playlists, () => {
      const name = (call.fields.playlist ?? '').trim();
      const owner = call.member.id;
      // `faultIn` returns `undefined` for a good name, and only then does `??` go on to add the
      // playlist.
      return faultIn(name, call.member) ?? playlists.add({ owner, name, songs: new Set() });
    }),
  ),
  'api/updatePlaylist': forMember((call) => {
    const playlist = ownPlaylist(call);
    if (!playlist) return refused(NO_PLAYLIST);
    const name = (call.fields.playlist ?? '').trim();
    const fault = faultIn(name, call.member, playlist);
    if (fault) return refused(fault);
    playlist.name = name;
    // Another playlist can now get the old name.
    forgetLastForm(call.member.id);
    return done();
  }),
  'api/deletePlaylist': forMember(({ member, fields }) => {
    // Doesn't use `ownPlaylist`, because here a missing playlist counts as success and somebody
    // else's is refused.
    const playlist = playlists.get(fields.id);
    if (playlist && playlist.owner !== member.id) return refused(NO_PLAYLIST);
    // If it is missing, the request is repeated after a lost answer.
    if (playlist) playlists.remove(playlist);
    return done();
  }),

  'api/addTrackPlaylist': aboutSong((call) => {
    const playlist = ownPlaylist(call);
    // Adding a song that is already there changes nothing and still succeeds.
    playlist?.songs.add(call.song);
    return playlist ? done() : refused(NO_PLAYLIST);
  }),
  'api/removeTrackFromPlaylist': aboutSong((call) => {
    const playlist = ownPlaylist(call);
    playlist?.songs.delete(call.song);
    return playlist ? done() : refused(NO_PLAYLIST);
  }),
};
