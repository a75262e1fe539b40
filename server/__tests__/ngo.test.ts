/*
 * Checks who may see and change an NGO while it waits for approval, using one of Daniel's from the
 * sample data. Anna stands for the other members: her attempts to open or change it are refused
 * and must leave it as it was.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { signIn } from './community.ts';

interface Ngo {
  id: number;
  name: string;
  member: { id: number; name: string }[];
  gallery: { id: number }[];
}

/** The id of Daniel's NGO that isn't approved yet. */
const PENDING = 7;

test('only the owner can see an NGO that isn’t approved yet', async () => {
  const [daniel, anna] = [signIn('daniel'), signIn('anna')];
  const namesFor = async (path: string, { post }: typeof anna) =>
    (await post<Ngo[]>(path)).data.map(({ name }) => name);
  assert.deepEqual(await namesFor('getMyNgo', daniel), ['Good as Mended', 'The Long Table']);
  assert.deepEqual(await namesFor('getMyNgo', anna), []);
  // Even the owner doesn't find it in the general list, only among his own.
  assert.equal((await namesFor('getAllNgo', daniel)).includes('Good as Mended'), false);
  assert.equal((await anna.post('getNgoDetails', { ngo_id: PENDING })).status, 400);
});

test('only the owner can change an NGO, and a repeated form adds nothing twice', async () => {
  const [daniel, anna] = [signIn('daniel'), signIn('anna')];
  const read = async () => (await daniel.post<Ngo>('getNgoDetails', { ngo_id: PENDING })).data;
  const before = await read();
  // The member field names only the new person; an update adds to the members already there
  // instead of replacing them.
  const update = {
    ngo_id: PENDING,
    about: 'Bicycles',
    address1: '7 Row',
    phone: '244077807',
    member: JSON.stringify([{ name: 'Edith' }]),
  };
  const removals = [
    ['removeMember', { ngo_id: PENDING, member_id: before.member[0].id }],
    ['removeGallery', { gallery_id: before.gallery[0].id }],
  ] as const;

  // Anna's attempts come first, while the member and the picture still exist, so a refusal can't
  // be due to missing rows.
  for (const [path, fields] of [['updateNgo', update] as const, ...removals]) {
    assert.equal((await anna.post(path, fields)).status, 400, path);
  }
  assert.deepEqual(await read(), before);

  assert.equal((await daniel.post('updateNgo', update)).status, 200);
  assert.equal((await daniel.post('updateNgo', update)).status, 200);
  // Edith is expected once although the form was sent twice.
  const names = [...before.member.map(({ name }) => name), 'Edith'];
  assert.deepEqual(
    (await read()).member.map(({ name }) => name),
    names,
  );
  for (const [path, fields] of removals)
    assert.equal((await daniel.post(path, fields)).status, 200);
  const after = await read();
  assert.equal(after.member.length, names.length - 1);
  assert.equal(after.gallery.length, before.gallery.length - 1);
});
