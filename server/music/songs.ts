import { done, forMember, type MemberCall, paged, refused, type Reply } from '../frame.ts';
import { type Song, songs } from './library.ts';
import { likedBy } from './shelves.ts';

export const SONG_GONE = 'This song is no longer there.';

/** The record of a song, with the member's own like. */
export function songRecord(song: Song, { member, headers }: MemberCall) {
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

/** Makes a handler that answers with a page of songs. `find` returns them, or the reason for a refusal. */
export const songPage = (find: (call: MemberCall) => Song[] | string, size?: number) =>
  forMember((call) => {
    const found = find(call);
    if (typeof found === 'string') return refused(found);
    const { items, ...pages } = paged(found, call.fields.page, size);
    return done(
      items.map((song) => songRecord(song, call)),
      pages,
    );
  });

/** Wraps a handler for requests about one song. */
export const aboutSong = (
  answer: (call: MemberCall & { song: Song }) => Reply,
  field = 'track_id',
) =>
  forMember((call) => {
    const song = songs.get(call.fields[field]);
    return song ? answer({ ...call, song }) : refused(SONG_GONE);
  });
