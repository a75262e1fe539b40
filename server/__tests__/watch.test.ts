/*
 * Exercises the film endpoints, from listing and playing to uploading. Films are found through the
 * dashboard and the search, and their files are fetched from the paths in the replies. The upload
 * test has a fixed order: pieces first, then the form with the `media_id` from the last piece,
 * then approval after `pass(HOUR)`. Helpers such as `seen`, `uploaded` and `search` ask the server
 * anew at each call, so the same question can be put before and after a change.
 */
import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { test } from 'node:test';

import { block, unblock } from '../friends/relations.ts';
import { videos } from '../media/index.ts';
import { HOUR, pass } from '../times.ts';
import { root, signIn } from './community.ts';

interface Film {
  content_id: number;
  media_id: number;
  content_type: string;
  main_title: string;
  episode_title: string;
  length: string;
  file_path: string;
  filename: string;
  thumnail_path: string;
  thumnail: string;
}
type Home = Record<'banner' | 'trending' | 'latest', Film[]>;
type Uploaded = Record<'pending' | 'approved', Film[]>;

const titlesOf = (films: Film[]) => films.map(({ main_title }) => main_title);

test('every film has a picture, a video to play and a video to download', async () => {
  const anna = signIn('anna');
  const { data: all } = await anna.post<Film[]>('getOttSearch', { search: '' });
  const { data: home } = await anna.post<Home>('ottDashboard');
  for (const list of Object.values(home)) {
    // The length check keeps the comparison of titles from passing on an empty list.
    assert.ok(list.length > 3);
    // A title may appear in several lists, but not twice in the same one.
    assert.equal(new Set(titlesOf(list)).size, list.length);
  }
  const films = await Promise.all(
    all.map(async (film) => {
      // Episodes are requested for each entry, but used only for content type "2", a series. Any
      // other entry is itself the film to play.
      const { data } = await anna.post<{ episode: Film[] }>('getOttEpisode', {
        content_id: film.content_id,
      });
      return film.content_type === '2' ? data.episode : [film];
    }),
  );
  const found = films.flat();
  assert.ok(found.length >= 12);
  // No two films share a folder. This matters because each folder holds a file with the same name,
  // `orignal.mp4`.
  assert.equal(new Set(found.map(({ file_path }) => file_path)).size, found.length);
  for (const { file_path, filename, thumnail_path, thumnail, length } of found) {
    assert.match(length, /^0:00:08$/);
    for (const address of [
      file_path + filename,
      `${file_path}orignal.mp4`,
      thumnail_path + thumnail,
    ]) {
      assert.equal((await fetch(root() + address, { method: 'HEAD' })).status, 200, address);
    }
  }
});

test('the films of a member are hidden after a block in either direction', async () => {
  const [anna, daniel] = ['anna', 'daniel'].map(signIn);
  const search = { search: 'The Long Way on Foot' };
  // Anna looks up the ids before any block, since the search hides the film from her afterwards.
  const { content_id, media_id } = (await anna.post<Film[]>('getOttSearch', search)).data[0];
  // Returns two answers: whether the series appears in any list, and whether the details of its
  // video open. Hiding it from the lists alone would give [false, true] and fail.
  const seen = async (viewer: typeof anna) => {
    const { data: home } = await viewer.post<Home>('ottDashboard');
    const { data: found } = await viewer.post<Film[]>('getOttSearch', search);
    const { data: series } = await viewer.post<{ episode: Film[] }>('getOttEpisode', {
      content_id,
    });
    const { status } = await viewer.post('getOttVideoDetails', { media_id });
    // `episode` has to be a list even for a viewer who may not see the series. If it were
    // undefined, the search through the flattened lists would throw.
    const lists = [...Object.values(home), found, series.episode];
    return [lists.flat().some((film) => film.content_id === content_id), status === 200];
  };
  for (const [by, other] of [
    [anna, daniel],
    [daniel, anna],
  ]) {
    block(by.id, other.id);
    // Anna loses the films whether she blocked Daniel or he blocked her.
    assert.deepEqual(await seen(anna), [false, false]);
    // Daniel keeps access to his own films in both rounds.
    assert.deepEqual(await seen(daniel), [true, true]);
    // Lifts the block, so that the second round tests its own direction only.
    unblock(by.id, other.id);
  }
  assert.deepEqual(await seen(anna), [true, true]);
});

test('a series that is created again after a lost answer exists only once', async () => {
  const anna = signIn('anna');
  // Returns the id of the series, which shows whether the server made a new one or found the
  // earlier one.
  const begin = async (title: string) =>
    (await anna.post<{ content_id: number }>('AddEpisodeMainContent', { title })).data.content_id;
  const series = await begin('Our Street');
  assert.equal(await begin('Our Street'), series);
  assert.notEqual(await begin('Our Village'), series);
});

test('a video that is uploaded in pieces arrives unchanged, and everybody sees it after its approval', async () => {
  const [ruth, anna] = ['ruth', 'anna'].map(signIn);
  const file = readFileSync(new URL(`../${videos[0].file}`, import.meta.url));
  // The pieces are cut from the text of a data URL, not from the bytes of the file, so `size` is
  // the length of this text too.
  const text = `data:video;base64,${file.toString('base64')}`;
  // Rounded up, so that 100 pieces cover the whole text. With 1,000,050 characters, a piece has
  // 10,001, and the last one holds the remaining 9,951.
  const each = Math.ceil(text.length / 100);
  // Pieces count from 1: the first starts at character 0, the second at `each`. `slice` stops at
  // the end of the text, so the last piece may be shorter.
  const send = (chunkid: number) =>
    ruth.post<{ media_id?: number }>('chunkUploadApi', {
      chunkid,
      chunk: text.slice((chunkid - 1) * each, chunkid * each),
      size: text.length,
      totalchunk: 100,
      file_ext: 'video/mp4',
      file_name: 'morning.mp4',
    });
  await send(1);
  assert.equal((await send(3)).status, 400, 'A piece is missing');

  let media_id = 0;
  // Starts again from piece 1, although it was sent before, and waits for each answer because the
  // pieces must arrive in order. The id of the final answer is the one that remains.
  for (let piece = 1; piece <= 100; piece++) media_id = (await send(piece)).data.media_id ?? 0;
  const form = { title: 'Morning', media_id, description: 'A walk', content_type: 1 };
  // Knowing the `media_id` is not enough: only the member who uploaded the video can publish it.
  assert.equal((await anna.post('AddContent', form)).status, 400, 'It is Ruth’s video');
  // The app sends the same form again after a lost answer.
  for (const status of [200, 200]) {
    assert.equal((await ruth.post('AddContent', form)).status, status);
  }

  const uploaded = async () => (await ruth.post<Uploaded>('getUploadedVideo')).data;
  const search = async () =>
    titlesOf((await anna.post<Film[]>('getOttSearch', { search: 'morn' })).data);
  const { pending, approved } = await uploaded();
  // One pending title after two identical forms shows that the repeat added nothing. Until the
  // approval, Anna's search finds nothing.
  assert.deepEqual([titlesOf(pending), approved, await search()], [['Morning'], [], []]);
  assert.equal(pending[0].length, '0:00:07');
  const kept = await fetch(`${root()}${pending[0].file_path}orignal.mp4`);
  // Compares all bytes, so a lost, doubled or misplaced piece would show up here.
  assert.ok(Buffer.from(await kept.arrayBuffer()).equals(file));

  // The `media_id` alone doesn't lead to the file. Its address has to come from `file_path`.
  assert.equal((await fetch(`${root()}watch/${pending[0].media_id}/orignal.mp4`)).status, 404);

  pass(HOUR);
  // Both helpers ask again, so this shows the state after the hour has passed.
  assert.deepEqual([(await uploaded()).pending, await search()], [[], ['Morning']]);
});
