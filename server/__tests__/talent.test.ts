/*
 * Exercises the talent endpoints over HTTP as several signed-in members. Each test posts through
 * the object from `signIn`, and fetches media by joining the path and file name of a reply to
 * `root()`. Blocks are set directly with `block` and `unblock`, without a request. The tests
 * compare with counts that they read first, or with another member's view.
 */
import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { test } from 'node:test';

import { block, unblock } from '../friends/relations.ts';
import { songs } from '../media/index.ts';
import { type Fields, root, signIn } from './community.ts';

interface Talent {
  media_id: number;
  title: string;
  full_name: string;
  talent_type: string;
  file_path: string;
  filename: string;
  thumnail_path: string;
  thumnail: string;
  view: string;
  excellent: string;
  good: string;
  action: string;
}
interface Opinion {
  your_count: { action: string };
  total_count: { excellent: string; good: string };
}
interface Home {
  banner: Talent;
  recent: Talent[];
  star: Talent[];
}

test('there are talents of every type, and all their files exist', async () => {
  const anna = signIn('anna');
  for (const talent_type of [1, 2, 3, 4, 5]) {
    const { data } = await anna.post<Talent[]>('getTalentTypeData', { talent_type });
    // More than one entry is required, so the loop below can't pass on an empty list.
    assert.ok(data.length > 1);
    for (const { file_path, filename, thumnail_path, thumnail } of data) {
      for (const address of [file_path + filename, thumnail_path + thumnail]) {
        // HEAD asks for the status and the headers without transferring the file.
        const { status, headers } = await fetch(root() + address, { method: 'HEAD' });
        assert.equal(status, 200, address);
        // Only the main file of type 1 is a song. Its picture, and both files of the other types,
        // must have another content type.
        const isSong = talent_type === 1 && address.startsWith('talent/');
        assert.equal(headers.get('content-type') === 'audio/mpeg', isSong, address);
      }
    }
  }
});

test('each member counts as one view, and can give one rating', async () => {
  const [anna, daniel] = ['anna', 'daniel'].map(signIn);
  // Reads the same talent through the eyes of one member: the counts are totals, but `action` is
  // that member's own rating.
  const find = async (who: typeof anna) =>
    (await who.post<Talent[]>('getSearchData', { search: 'feet like' })).data[0];
  const before = await find(anna);
  // `type` 1 gives and 0 takes back. `feadback_type` 4 counts a view, while 1 and 2 are ratings
  // that exclude each other.
  const give = (who: typeof anna, type: number, feadback_type: number) =>
    who.post<Opinion>('AddFeadback', { type, media_id: before.media_id, feadback_type });
  // Counts travel as strings. If `before.good` is "7", `good(2)` is "9".
  const good = (more: number) => String(Number(before.good) + more);

  await give(anna, 1, 4);
  await give(anna, 1, 4);
  await give(daniel, 1, 4);
  // Three calls add only two views, because Anna's second one doesn't count: "10" becomes "12",
  // not "13".
  assert.equal((await find(anna)).view, String(Number(before.view) + 2));

  await give(anna, 1, 2);
  const { data: both } = await give(daniel, 1, 2);
  assert.equal(both.total_count.good, good(2));
  // Daniel's new rating replaces his old one, so the good ratings fall from two more than before
  // to one more.
  const { data: moved } = await give(daniel, 1, 1);
  assert.equal(moved.your_count.action, '1');
  assert.equal(moved.total_count.good, good(1));
  // A member can't take back a rating that they haven't given.
  assert.equal((await give(daniel, 0, 2)).data.total_count.good, good(1));
  assert.equal((await give(daniel, 0, 1)).data.your_count.action, '0');
  // Anna's rating must survive everything that Daniel did to his own.
  assert.equal((await find(anna)).action, '2');
  assert.equal((await find(daniel)).action, '0');
});

test('a talent is hidden after a block in either direction, and while its owner’s account is inactive', async () => {
  const [anna, ruth] = ['anna', 'ruth'].map(signIn);
  const { data } = await anna.post<Talent[]>('getSearchData', { search: 'Psalm' });
  // The search must find a talent of Ruth's, otherwise the destructuring throws here. Its type is
  // needed to ask for the right list later.
  const { media_id, talent_type } = data.find(({ full_name }) => full_name === 'Ruth Keller')!;
  // Tells whether a viewer meets Ruth in any list. False therefore means that she is hidden in all
  // of them, while true needs only one.
  const seen = async (viewer: typeof anna) => {
    const { data: home } = await viewer.post<Home>('talentDashboard');
    const lists = await Promise.all([
      viewer.post<Talent[]>('getStar'),
      viewer.post<Talent[]>('getTalentTypeData', { talent_type }),
      viewer.post<Talent[]>('getSearchData', { search: 'Psalm' }),
    ]);
    const all = [home.banner, ...home.recent, ...home.star, ...lists.flatMap((list) => list.data)];
    return all.some(({ full_name }) => full_name === 'Ruth Keller');
  };
  const score = { type: 1, media_id, feadback_type: 1 };

  block(anna.id, ruth.id);
  // Ruth still sees her own talent; only Anna loses it.
  assert.deepEqual([await seen(anna), await seen(ruth)], [false, true]);
  assert.equal((await anna.post('AddFeadback', score)).status, 400);
  unblock(anna.id, ruth.id);
  // Shows that the talent is back, so the next check tests the opposite direction and not a
  // leftover of the first block.
  assert.ok(await seen(anna));
  block(ruth.id, anna.id);
  assert.ok(!(await seen(anna)));
  // Without this, the last check would pass because of the block, whatever the account's state.
  unblock(ruth.id, anna.id);
  // Status 0 deactivates the account and ends Ruth's tokens, so only Anna looks afterwards.
  await ruth.post('accountDeleteOrDeactiveByUser', { status: 0 });
  assert.ok(!(await seen(anna)));
});

test('everybody can play the song of a singer, and a singer can’t publish without a song', async () => {
  const [anna, ruth] = ['anna', 'ruth'].map(signIn);
  const song = readFileSync(new URL(`../${songs[0].file}`, import.meta.url));
  // Posts the form as Ruth and returns only the status. Without an argument, the form carries no
  // song.
  const send = async (files: Fields = {}) => {
    const form = { title: 'Dawn', talent_type: 1, media_id: 0, ...files };
    return (await ruth.post('AddTalent', form)).status;
  };
  assert.equal(await send(), 400);
  // The app sends the same form again after a lost answer.
  const audio = new File([song], 'dawn.mp3', { type: 'audio/mpeg' });
  // The elements are evaluated in order, so the second form leaves only after the first was
  // answered.
  assert.deepEqual([await send({ audio }), await send({ audio })], [200, 200]);

  const { data: home } = await anna.post<Home>('talentDashboard');
  assert.equal(home.recent[0].title, 'Dawn');
  // The second newest talent has another title, which shows that the repeated form added nothing.
  assert.notEqual(home.recent[1].title, 'Dawn');
  const heard = await fetch(root() + home.recent[0].file_path + home.recent[0].filename);
  assert.ok(Buffer.from(await heard.arrayBuffer()).equals(song));
});
