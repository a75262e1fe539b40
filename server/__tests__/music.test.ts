/*
 * Tests how songs are found and played, and how likes, the history and playlists are kept. allOf
 * follows the page numbers to the last page, so the tests can compare complete lists, and namesOf
 * reduces them to names. Anna serves where the sample data must already have playlists, Ruth where
 * a member has to start without likes, history or playlists. Many steps are sent twice, because
 * repeating them must not count again.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { root, signIn } from './community.ts';

interface Song {
  id: number;
  name: string;
  image: string;
  path: string;
  artist: { name: string }[];
  likes: string;
  share_url: string;
}
interface Playlist {
  id: number;
  name: string;
  image: string;
  count: number;
  status: number;
}
type Person = ReturnType<typeof signIn>;

/** Loads all pages of a list of songs. */
async function allOf({ post }: Person, path: string, fields = {}) {
  const songs: Song[] = [];
  // last starts at 1, so the first page is always loaded, and each answer then corrects it. With
  // last_page 3 the loop asks for pages 1, 2 and 3; the check of page_no catches an answer for the
  // wrong page.
  for (let page = 1, last = 1; page <= last; page++) {
    const answer = await post<Song[]>(path, { ...fields, page });
    const { page_no, last_page } = answer as unknown as Record<string, number>;
    assert.equal(page_no, page);
    last = last_page;
    songs.push(...answer.data);
  }
  return songs;
}

const namesOf = (rows: { name: string }[]) => rows.map(({ name }) => name);

test('every song can be found by its language, title and artist, and can be played', async () => {
  const anna = signIn('anna');
  const all = await allOf(anna, 'getAllTrack');
  const { data: home } = await anna.post<{ language: { name: string }[] }>('orvoDashboard');
  const languages = await Promise.all(
    home.language.map(({ name }) => allOf(anna, 'getAllTrack', { language: name })),
  );
  // The lists may come in different orders, so sorted names are compared. If the languages
  // together equal the full list, no song is missing from them or listed under two.
  const sorted = (songs: Song[]) => namesOf(songs).sort();
  assert.deepEqual(sorted(languages.flat()), sorted(all));
  assert.deepEqual(sorted(await allOf(anna, 'orvolatest')), sorted(all));
  assert.deepEqual(sorted(await allOf(anna, 'orvotrending')), sorted(all));
  assert.ok(languages[0].length > 20, 'One language has three pages');

  // The search ignores case and accents, takes a straight apostrophe for a curly one, and also
  // looks at artists, as none of the three titles found for solène contains that name. A lone
  // bracket finds nothing and causes no error.
  for (const [search, found] of [
    ['manana', ['Mañana Huele a Lluvia']],
    ["GRANDMOTHER'S ", ['Grandmother’s Hymnbook']],
    ['solène', ['La Maison aux Cent Bougies', 'Le Pain du Dimanche', 'Sous le Figuier']],
    ['(', []],
  ] as const) {
    assert.deepEqual(namesOf(await allOf(anna, 'getAllTrack', { search })), found);
  }

  assert.equal(new Set(all.map(({ path }) => path)).size, all.length);
  // Both ends of a range count, so 100-199 is exactly 100 bytes.
  const headers = { range: 'bytes=100-199' };
  for (const { path, image, share_url } of all) {
    const sound = await fetch(root() + path, { headers });
    assert.deepEqual([sound.status, sound.headers.get('content-type')], [206, 'audio/mpeg']);
    assert.equal((await sound.arrayBuffer()).byteLength, 100);
    if (image) assert.equal((await fetch(root() + image)).status, 200);
    assert.ok((await (await fetch(share_url)).text()).includes(path));
  }
});

test('a liked song is marked in every list, and counts once even if the like is sent twice', async () => {
  const ruth = signIn('ruth');
  const { data: latest } = await ruth.post<Song[]>('orvolatest');
  const like = ({ id }: Song, status: number) =>
    ruth.post('likeAlbumTrack', { id, status, type: 'track' });
  // Compares three sources before it returns the names: the count in getPlaylist, the list of
  // liked songs and the marks in the full list.
  const liked = async () => {
    const { likes } = (await ruth.post('getPlaylist')) as unknown as { likes: number };
    const songs = await allOf(ruth, 'getlikedTrack');
    const marked = (await allOf(ruth, 'getAllTrack')).filter((song) => song.likes === '1');
    assert.deepEqual([marked.length, likes], [songs.length, songs.length]);
    return namesOf(songs);
  };
  const [first, second] = latest;
  assert.deepEqual(await liked(), []);
  for (const song of [first, second, first]) assert.equal((await like(song, 1)).status, 200);
  // The latest like comes first, but liking a song a second time doesn't move it up.
  assert.deepEqual(await liked(), [second.name, first.name]);
  for (const song of [second, second]) assert.equal((await like(song, 0)).status, 200);
  assert.deepEqual(await liked(), [first.name]);
});

test('the last played song comes first in the history, and each song is there only once', async () => {
  const ruth = signIn('ruth');
  const { data } = await ruth.post<Song[]>('orvolatest');
  const [first, second] = data;
  const tell = (path: string, { id }: Song) => ruth.post(path, { track_id: id });
  for (const song of [first, second, second, first]) await tell('addRecentPlay', song);
  const played = async () => namesOf(await allOf(ruth, 'getRecentplayedTrack'));
  // Here a repeat does move a song: after first, second, second, first the order is first, then
  // second.
  assert.deepEqual(await played(), [first.name, second.name]);
  for (const song of [first, first]) {
    assert.equal((await tell('deletePlayedHistory', song)).status, 200);
  }
  assert.deepEqual(await played(), [second.name]);
});

test('a playlist shows the number of its songs and the cover of one of them', async () => {
  const ruth = signIn('ruth');
  const songs = await allOf(ruth, 'getAllTrack');
  const bare = songs.find(({ image }) => !image)!;
  const covered = songs.find(({ image }) => image)!;
  // The app sends the same form again after a lost answer.
  for (const playlist of ['Evenings', 'Evenings']) await ruth.post('createPlaylist', { playlist });
  // Also checks that Ruth has exactly one playlist, so the form sent twice can't have made two.
  const only = async (fields = {}) => {
    const { data } = await ruth.post<Playlist[]>('getPlaylistByTrackId', fields);
    assert.equal(data.length, 1);
    return data[0];
  };
  const { id: playlist_id } = await only({ track_id: bare.id });
  // Each row expects [count, image, status] after its step. The status is asked for the covered
  // song, so it is 0 while only the bare one is inside and 1 once covered is added. Repeating a
  // step changes nothing, and the cover goes when its song is removed.
  for (const [path, song, expected] of [
    ['addTrackPlaylist', bare, [1, '', 0]],
    ['addTrackPlaylist', covered, [2, covered.image, 1]],
    ['addTrackPlaylist', covered, [2, covered.image, 1]],
    ['removeTrackFromPlaylist', bare, [1, covered.image, 1]],
    ['removeTrackFromPlaylist', covered, [0, '', 0]],
    ['removeTrackFromPlaylist', covered, [0, '', 0]],
  ] as const) {
    assert.equal((await ruth.post(path, { playlist_id, track_id: song.id })).status, 200);
    const { count, image, status } = await only({ track_id: covered.id });
    assert.deepEqual([count, image, status], expected);
    assert.equal((await allOf(ruth, 'getPlaylistTrack', { playlist_id })).length, count);
  }
});

test('the name of a playlist must be valid and new, and only its owner can open or change it', async () => {
  const [anna, daniel] = ['anna', 'daniel'].map(signIn);
  const lists = async (ftype: number) =>
    (await anna.post<Playlist[]>('getPlaylist', { ftype })).data;
  const [newest, older] = await lists(1);
  // Case and outer spaces are ignored when names are compared, so the other playlist's name in
  // capitals is taken. A playlist may keep its own name, and 29 characters are too many.
  for (const [playlist, status] of [
    ['   ', 400],
    ['x'.repeat(29), 400],
    [` ${older.name.toUpperCase()} `, 400],
    [newest.name, 200],
    [' Aftersong ', 200],
  ] as const) {
    const answer = await anna.post('updatePlaylist', { playlist, playlist_id: newest.id });
    assert.equal(answer.status, status, playlist);
  }
  assert.equal((await anna.post('createPlaylist', { playlist: 'aftersong' })).status, 400);
  assert.equal((await lists(2))[0].name, 'Aftersong');

  // The old name of a renamed playlist can be used again.
  await anna.post('createPlaylist', { playlist: 'Walks' });
  const [walks] = await lists(1);
  await anna.post('updatePlaylist', { playlist: 'Runs', playlist_id: walks.id });
  await anna.post('createPlaylist', { playlist: 'Walks' });
  assert.deepEqual(namesOf(await lists(1)).slice(0, 2), ['Walks', 'Runs']);

  const before = await lists(1);
  const { id } = older;
  // Another member gets the same answer to all five requests, as if the playlist had been deleted.
  for (const [path, fields] of [
    ['getPlaylistTrack', { playlist_id: id }],
    ['updatePlaylist', { playlist_id: id, playlist: 'Mine' }],
    ['addTrackPlaylist', { playlist_id: id, track_id: 1 }],
    ['removeTrackFromPlaylist', { playlist_id: id, track_id: 31 }],
    ['deletePlaylist', { id }],
  ] as const) {
    const { status, message } = await daniel.post(path, fields);
    assert.deepEqual([status, message], [400, 'This playlist is no longer there.'], path);
  }
  assert.deepEqual(await lists(1), before);

  for (const status of [200, 200]) {
    assert.equal((await anna.post('deletePlaylist', { id })).status, status);
  }
  // Both deletions got 200, but only one playlist may be gone.
  assert.equal((await lists(1)).length, before.length - 1);
});
