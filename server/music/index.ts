import { type Area, type Call, done, forMember, paged, refused, type Reply } from '../frame.ts';
import type { Member } from '../members.ts';
import { writeOnce } from '../writeOnce.ts';
import {
  type Album,
  albums,
  type Artist,
  artists,
  seedLibrary,
  type Song,
  songs,
  songsBy,
  songsOn,
  songsWith,
  trending,
} from './library.ts';
import {
  latestFirst,
  likedBy,
  play,
  playedBy,
  type Playlist,
  playlists,
  playlistsOf,
  seedShelves,
} from './shelves.ts';
import { languages } from './texts.ts';

/** The app asks only for the first page of these: artists, albums, and the songs of one. */
const WHOLE = 50;
const ON_THE_HOME = 12;
const LONGEST_NAME = 28;

type MemberCall = Call & { member: Member };

const artistRecord = (artist: Artist) => ({ ...artist, Track_Count: songsBy(artist).length });

const albumRecord = ({ id, name, image, artists: by }: Album) => ({ id, name, image, artist: by });

/** A song as a member sees it. Its link leads to where the server was asked. */
function songRecord(song: Song, { member, headers }: MemberCall) {
  const { id, name, image, path, artists: artist } = song;
  const likes = likedBy(member).has(song) ? '1' : '0';
  return {
    id,
    name,
    image,
    path,
    artist,
    likes,
    share_url: `http://${headers.host}/song?id=${id}`,
  };
}

const playlistRecord = ({ id, name, songs: own }: Playlist) => ({
  id,
  name,
  image: [...own].find(({ image }) => image)?.image ?? '',
  count: own.size,
});

/** A path that answers with a page of songs. */
const songPage = (find: (call: MemberCall) => Song[] | string, size?: number) =>
  forMember((call) => {
    const found = find(call);
    if (typeof found === 'string') return refused(found);
    const { items, ...pages } = paged(found, call.fields.page, size);
    return done(
      items.map((song) => songRecord(song, call)),
      pages,
    );
  });

/** A path about one song. */
const aboutSong = (answer: (call: MemberCall & { song: Song }) => Reply, field = 'track_id') =>
  forMember((call) => {
    const song = songs.get(call.fields[field]);
    return song ? answer({ ...call, song }) : refused('This song is no longer there.');
  });

const NO_PLAYLIST = 'This playlist is no longer there.';

function ownPlaylist({ member, fields }: MemberCall): Playlist | undefined {
  const playlist = playlists.get(fields.playlist_id);
  return playlist?.owner === member.id ? playlist : undefined;
}

/** What is wrong with the name that a playlist shall have. */
function faultIn(name: string, member: Member, playlist?: Playlist): string | undefined {
  if (!name) return 'Please enter your playlist name.';
  if (name.length > LONGEST_NAME) return `A name has at most ${LONGEST_NAME} characters.`;
  const isTaken = playlistsOf(member).some(
    (other) => other !== playlist && other.name.toLowerCase() === name.toLowerCase(),
  );
  return isTaken ? `You have a playlist "${name}" already.` : undefined;
}

export const music: Area = {
  seed: () => {
    seedLibrary();
    seedShelves();
  },

  paths: {
    'api/orvoDashboard': forMember((call) => {
      const show = (chosen: Song[]) =>
        chosen.slice(0, ON_THE_HOME).map((song) => songRecord(song, call));
      return done({
        banner: show(trending().filter(({ image, album }) => image && !album)).slice(0, 5),
        language: languages,
        component1: 'New Releases',
        latest_release: show(songs.newestFirst),
        component2: 'Trending This Week',
        trending_of_week: show(trending()),
        artists: artists.rows.map(artistRecord),
      });
    }),

    'api/orvolatest': songPage(() => songs.newestFirst),
    'api/orvotrending': songPage(trending, 20),
    /** All songs, those in one language, or those that a search finds. */
    'api/getAllTrack': songPage(({ fields }) => songsWith(fields)),

    'api/getAlbum': forMember(({ fields }) => {
      const { items, ...pages } = paged(albums.newestFirst, fields.page, WHOLE);
      return done(items.map(albumRecord), pages);
    }),
    'api/getTrackByAlbum': songPage(({ fields }) => {
      const album = albums.get(fields.album_id);
      return album ? songsOn(album) : 'This album is no longer there.';
    }, WHOLE),

    'api/getArtist': forMember(({ fields }) => {
      const byName = artists.rows.sort((a, b) => a.name.localeCompare(b.name));
      const { items, ...pages } = paged(byName, fields.page, WHOLE);
      return done(items.map(artistRecord), pages);
    }),
    'api/getTrackByArtist': songPage(({ fields }) => {
      const artist = artists.get(fields.artist_id);
      return artist ? songsBy(artist) : 'This artist is no longer there.';
    }, WHOLE),

    /** `type` is "track": nothing else can be liked. */
    'api/likeAlbumTrack': aboutSong(({ member, song, fields }) => {
      if (fields.type !== 'track') return refused('Only songs can be liked.');
      const liked = likedBy(member);
      if (fields.status === '1') liked.add(song);
      else liked.delete(song);
      return done();
    }, 'id'),
    'api/getlikedTrack': songPage(({ member }) => latestFirst(likedBy(member))),

    'api/addRecentPlay': aboutSong(({ member, song }) => {
      play(member, song);
      return done();
    }),
    'api/getRecentplayedTrack': songPage(({ member }) => latestFirst(playedBy(member))),
    'api/deletePlayedHistory': aboutSong(({ member, song }) => {
      playedBy(member).delete(song);
      return done();
    }),

    /** The newest first, or by their names with `ftype` "2". */
    'api/getPlaylist': forMember(({ member, fields }) => {
      const own = playlistsOf(member);
      if (fields.ftype === '2') own.sort((a, b) => a.name.localeCompare(b.name));
      return done(own.map(playlistRecord), { likes: likedBy(member).size });
    }),
    /** The same, each telling whether a song is in it. */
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
      return done();
    }),
    'api/deletePlaylist': forMember(({ member, fields }) => {
      const playlist = playlists.get(fields.id);
      if (playlist && playlist.owner !== member.id) return refused(NO_PLAYLIST);
      // One that is gone may have been deleted by this very request, whose answer was lost.
      if (playlist) playlists.remove(playlist);
      return done();
    }),

    'api/addTrackPlaylist': aboutSong((call) => {
      const playlist = ownPlaylist(call);
      playlist?.songs.add(call.song);
      return playlist ? done() : refused(NO_PLAYLIST);
    }),
    'api/removeTrackFromPlaylist': aboutSong((call) => {
      const playlist = ownPlaylist(call);
      playlist?.songs.delete(call.song);
      return playlist ? done() : refused(NO_PLAYLIST);
    }),
  },
};
