/*
 * Checks how members edit their own profile and posts, and what others see afterwards. Anna makes
 * the changes and Daniel mostly looks on. Refused changes are followed by another read or save,
 * which shows that the stored values are still the old ones.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { addPost } from '../feed/posts.ts';
import { signIn } from './community.ts';

interface Own {
  profile: Record<string, unknown>;
  profile_emits: { language: { language: string; language_visible: number }[] };
}

test('a member can change the fields of a profile, and none is saved if one is wrong', async () => {
  const anna = signIn('anna');
  const save = async (fields: Record<string, string>, path = 'updateUserBasicInfo') => {
    const { status, data } = await anna.post<Own>(path, fields);
    // Gives the saved profile, or false if the server refused the change, so one helper serves
    // both kinds of check.
    return status === 200 && data.profile;
  };

  // An empty gender is accepted and comes back as 0. The date of birth is a real leap day.
  const filled = { address: 'Saltmere', gender: '', dob: '1980-02-29', bio: '' };
  assert.partialDeepStrictEqual(await save(filled), {
    ...filled,
    gender: 0,
    full_name: 'Anna Berg',
  });
  // The text has 5 + 1 + 114 = 120 characters. Sent with \r\n it has 121, yet it is accepted and
  // comes back with \n, so line breaks are converted before the length is checked. The 121 letters
  // below are refused.
  const lines = `Sings\n${'x'.repeat(114)}`;
  const { bio } = (await save({ bio: lines.replace('\n', '\r\n') })) || {};
  assert.equal(bio, lines);
  // 17 × 365 days leaves out the leap days, so this date is a few days less than 17 years ago.
  const late = new Date(Date.now() - 17 * 365 * 86_400_000).toISOString().slice(0, 10);
  const faults = { dob: late, gender: '4', full_name: '', bio: 'x'.repeat(121) };
  for (const [name, value] of Object.entries(faults)) {
    // Each fault travels with a valid new address. The address is still Saltmere at the end of the
    // test, so nothing of a refused request was saved.
    assert.equal(await save({ address: 'Nowhere', [name]: value }), false, name);
  }
  assert.equal(await save({ dob: '1850-01-01' }), false);
  assert.equal(await save({ password: 'x' }), false);
  const path = 'updateUserRelationship';
  const pair = { relationship: 3, looking_for: 1 };
  assert.partialDeepStrictEqual(await save({ relationship: '3', looking_for: '1' }, path), {
    ...pair,
    address: 'Saltmere',
  });
});

test('new languages replace the old ones, and only the chosen audience sees them', async () => {
  const anna = signIn('anna');
  const viewer = signIn('daniel');
  const spoken = async () => {
    const { data } = await viewer.post<Own[]>('getmultipleProfile', { request_user_id: anna.id });
    return data[0].profile_emits.language.map(({ language }) => language).join();
  };

  await anna.post('updateUserBasicInfo', { language: 'Welsh,Hindi,Welsh' });
  // The repeated language is dropped and the order of the first mentions is kept.
  assert.equal(await spoken(), 'Welsh,Hindi');
  assert.equal(
    (await anna.post('updateUserBasicInfo', { language: 'Welsh,Whistling' })).status,
    400,
  );
  assert.equal(await spoken(), 'Welsh,Hindi');
  await anna.post('privacySetting', { language_visible: 4 });
  assert.equal(await spoken(), '');
});

test('nobody sees hidden posts until their author, and only the author, shows them again', async () => {
  const anna = signIn('anna');
  const daniel = signIn('daniel');
  const [first, second, third] = ['One', 'Two', 'Three'].map((description) =>
    addPost({ author: anna.id, description, share_with: 3 }),
  );
  // Filters the three posts instead of the list, so the result is in the order of creation,
  // whatever order the server uses, and posts by others are ignored.
  const idsIn = (list: { id: number }[]) =>
    [first, second, third].filter(({ id }) => list.some((post) => post.id === id));
  const seen = async (viewer: typeof anna) => {
    const feed = await viewer.post<{ id: number }[]>('dashboard');
    const fields = { request_user_id: anna.id };
    const wall = await viewer.post<{ post: { id: number }[] }>('getSingleUserPost', fields);
    // The feed and the author's wall must agree about these posts for the same viewer.
    assert.deepEqual(idsIn(feed.data), idsIn(wall.data.post));
    return idsIn(feed.data);
  };
  const change = async (member: typeof anna, type: number, ...chosen: (typeof first)[]) => {
    const post_id = chosen.map(({ id }) => id).join();
    return (await member.post('multiplePostDeleteHide', { post_id, type })).status;
  };

  // Type 2 hides posts, also from their author's own feed. Type 3 shows them again, and type 1
  // deletes them.
  assert.equal(await change(anna, 2, third, first), 200);
  for (const viewer of [anna, daniel]) assert.deepEqual(await seen(viewer), [second]);
  assert.deepEqual(idsIn((await anna.post<{ id: number }[]>('getHidePost')).data), [first, third]);
  assert.deepEqual((await daniel.post('getHidePost')).data, []);

  assert.equal(await change(daniel, 3, first), 400);
  assert.equal(await change(anna, 3, first), 200);
  assert.equal(await change(anna, 1, third), 200);
  // Showing a deleted post again is answered with 200 but doesn't bring it back, as the last check
  // proves.
  assert.equal(await change(anna, 3, third), 200);
  assert.deepEqual(await seen(daniel), [first, second]);
});
