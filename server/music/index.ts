/*
 * Answers the app's requests about songs, albums, artists, likes and recent plays, and serves the
 * web page of a shared song. Most handlers are wrapped: `forMember` passes on the member who
 * calls, `aboutSong` also the song in question, and `songPage` takes a function that returns
 * songs, or a text if there is nothing to list. The library holds what is the same for everybody,
 * while likes and plays belong to a member and are changed directly in what `likedBy` and
 * `playedBy` return.
 */
import { type Area, done, FileReply, forMember, paged, refused } from '../frame.ts';
import { element, webPage } from '../pages.ts';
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
  soundOf,
  trending,
} from './library.ts';
import { playlistPaths, seedPlaylists } from './playlists.ts';
import { latestFirst, likedBy, play, playedBy, seedShelves } from './shelves.ts';
import { aboutSong, SONG_GONE, songPage, songRecord } from './songs.ts';
import { languages } from './texts.ts';

/** The page size for artists, albums and their songs. The app loads only the first page of these. */
const WHOLE = 50;
/**
 * The limit for each list of songs on the dashboard. The banner is cut further, to five.
 */
const ON_THE_HOME = 12;

/**
 * Counts anew for each answer. A song by two artists counts for both.
 */
const artistRecord = (artist: Artist) => ({ ...artist, Track_Count: songsBy(artist).length });

/**
 * The answer has the artists under `artist`, in the singular.
 */
const albumRecord = ({ id, name, image, artists: by }: Album) => ({ id, name, image, artist: by });

/** The web page that the link to a shared song opens. Anybody can play the song there. */
function listeningPage(song: Song | undefined): string {
  // An unknown id still gets a page, with only this message.
  if (!song) return webPage(SONG_GONE);
  return webPage(
    song.name,
    element('p', song.artists.map(({ name }) => name).join(', ')),
    song.image && `<p><img src="${song.image}" alt="" width="100%"></p>`,
    `<audio src="${song.path}" controls></audio>`,
  );
}

export const music: Area = {
  seed: () => {
    // Has to run before `seedPlaylists`, which looks up its songs in the library by their names.
    seedLibrary();
    seedShelves();
    seedPlaylists();
  },

  fileAt: soundOf,

  gets: {
    song: ({ fields }) => new FileReply('text/html', listeningPage(songs.get(fields.id))),
  },

  paths: {
    ...playlistPaths,

    'api/orvoDashboard': forMember((call) => {
      const show = (chosen: Song[]) =>
        chosen.slice(0, ON_THE_HOME).map((song) => songRecord(song, call));
      // The banner takes the most played songs that have a picture but belong to no album.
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
    /** All songs, the songs in one language, or the results of a search. */
    'api/getAllTrack': songPage(({ fields }) => songsWith(fields)),

    'api/getAlbum': forMember(({ fields }) => {
      // `items` become records, and the rest of what `paged` returns goes along as the second
      // argument of `done`.
      const { items, ...pages } = paged(albums.newestFirst, fields.page, WHOLE);
      return done(items.map(albumRecord), pages);
    }),
    'api/getTrackByAlbum': songPage(({ fields }) => {
      // Albums are deliberately looked up on each request, so an id that no longer fits leads to
      // the text instead of an empty list.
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

    /** `type` must be "track", because only songs can be liked. */
    'api/likeAlbumTrack': aboutSong(({ member, song, fields }) => {
      if (fields.type !== 'track') return refused('Only songs can be liked.');
      const liked = likedBy(member);
      // Any status other than "1", even a missing one, takes the like away. Repeating a request
      // leaves the same result.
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
      // Takes the song out of this member's history only; its `plays`, which decide the trending
      // order, stay as they are.
      playedBy(member).delete(song);
      return done();
    }),
  },
};
