import assert from 'node:assert/strict';
import { test } from 'node:test';

import { signIn } from './community.ts';

interface Own {
  profile: Record<string, unknown>;
  profile_emits: { language: { language: string; language_visible: number }[] };
}

test('a member saves own fields, and nothing where one of them is wrong', async () => {
  const anna = signIn('anna');
  const save = async (fields: Record<string, string>, path = 'updateUserBasicInfo') => {
    const { status, data } = await anna.post<Own>(path, fields);
    return status === 200 && data.profile;
  };

  const filled = { address: 'Saltmere', gender: '', dob: '1980-02-29', bio: '' };
  assert.partialDeepStrictEqual(await save(filled), {
    ...filled,
    gender: 0,
    full_name: 'Anna Berg',
  });
  const late = new Date(Date.now() - 17 * 365 * 86_400_000).toISOString().slice(0, 10);
  const faults = { dob: late, gender: '4', full_name: '', bio: 'x'.repeat(121) };
  for (const [name, value] of Object.entries(faults)) {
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

test('languages are replaced as a whole, and shown to those whom they are for', async () => {
  const anna = signIn('anna');
  const viewer = signIn('daniel');
  const spoken = async () => {
    const { data } = await viewer.post<Own[]>('getmultipleProfile', { request_user_id: anna.id });
    return data[0].profile_emits.language.map(({ language }) => language).join();
  };

  await anna.post('updateUserBasicInfo', { language: 'Welsh,Hindi,Welsh' });
  assert.equal(await spoken(), 'Welsh,Hindi');
  assert.equal(
    (await anna.post('updateUserBasicInfo', { language: 'Welsh,Whistling' })).status,
    400,
  );
  assert.equal(await spoken(), 'Welsh,Hindi');
  await anna.post('privacySetting', { language_visible: 4 });
  assert.equal(await spoken(), '');
});
