/*
 * Checks who may see and who may change the entries of a member's profile. The first test adds a
 * work entry for Anna, gives it one audience code after another and reads her profile as three
 * members who stand at different distances from her. The second sends changes that have to be
 * refused, then the plain form that has to be accepted, so the refusals can't come from the form
 * itself.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { areFriends, mutualFriends } from '../friends/relations.ts';
import { signIn } from './community.ts';

interface Profile {
  profile_emits: Record<string, Record<string, unknown>[]>;
}
type Caller = ReturnType<typeof signIn>;

const work = {
  meta_type: 4,
  office: 'Lantern Studio',
  desination: 'Singer',
  present: 1,
  start_date: '2001-02-03',
  country: 'Kenya',
  city: 'Nakuru',
};
/**
 * The list is read as the viewer gets it, so an entry that is hidden from the viewer is simply
 * missing.
 */
const listOf = async (viewer: Caller, owner: Caller, list = 'work') => {
  const { data } = await viewer.post<Profile[]>('getmultipleProfile', {
    request_user_id: owner.id,
  });
  return data[0].profile_emits[list];
};

test('only the chosen audience sees an entry of a profile, and can’t see who else does', async () => {
  const [anna, daniel, ruth, matthias] = ['anna', 'daniel', 'ruth', 'matthias'].map(signIn);
  // The audience table below only means something if these relations hold, so a change of the
  // sample members fails here first.
  assert.ok(areFriends(anna.id, daniel.id) && !areFriends(anna.id, ruth.id));
  assert.ok(mutualFriends(anna.id, ruth.id).length > 0);
  assert.equal(mutualFriends(anna.id, matthias.id).length, 0);
  const { data } = await anna.post<Profile>('addprofileEmit', work);
  const { id, work_visible } = data.profile_emits.work.at(-1)!;
  assert.equal(work_visible, 0);

  const audiences: [code: number, friend: boolean, friendsFriend: boolean, stranger: boolean][] = [
    [1, true, true, false],
    [2, true, false, false],
    [3, true, true, true],
    [4, false, false, false],
  ];
  for (const [code, ...seen] of audiences) {
    const answer = await anna.post<Profile>('privacySettingMultiple', {
      work_visible: code,
      id: Number(id),
    });
    assert.equal(answer.data.profile_emits.work.at(-1)!.work_visible, code);
    // With code 2, `seen` is [true, false, false]: Daniel finds the entry, while Ruth and Matthias
    // get none, which gives undefined. A viewer who may see it reads 1 instead of the real code.
    for (const [index, viewer] of [daniel, ruth, matthias].entries()) {
      const entry = (await listOf(viewer, anna)).find((other) => other.id === id);
      assert.equal(entry?.work_visible, seen[index] ? 1 : undefined, `${code} for ${viewer.id}`);
    }
  }

  await anna.post('privacySettingMultiple', { language_visible: 4 });
  assert.deepEqual(await listOf(daniel, anna, 'language'), []);
  assert.deepEqual(await listOf(anna, signIn('greta')), [], 'a locked profile shows nothing');
});

test('only the owner can change an entry, and a change with a missing field is refused', async () => {
  const [anna, daniel] = [signIn('anna'), signIn('daniel')];
  const [{ id: own }] = await listOf(anna, anna);
  const [{ id: others }] = await listOf(daniel, daniel);
  // The given fields replace those of `work`, so each call differs from a valid form only in what
  // it names.
  const change = async (fields: object) =>
    (await anna.post('updateprofileEmit', { ...work, ...fields })).status;
  assert.equal(await change({ id: others }), 400);
  assert.equal(await change({ id: own, office: '' }), 400);
  assert.equal(await change({ id: own, present: 0, end_date: '2001-02-03' }), 400);
  assert.equal(
    await change({ id: own, meta_type: 2, state: 'Nakuru' }),
    400,
    'the place is missing',
  );
  assert.equal(await change({ id: own }), 200);
  assert.equal((await listOf(anna, anna))[0].collage_office, 'Lantern Studio');
  const theirs = { work_visible: 4, id: Number(others) };
  assert.equal((await anna.post('privacySettingMultiple', theirs)).status, 400);
});
