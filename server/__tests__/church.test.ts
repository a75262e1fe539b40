import assert from 'node:assert/strict';
import { test } from 'node:test';

import { appToken } from '../settings.ts';
import { root, signIn } from './community.ts';

interface Entry {
  user_id: number;
  full_name: string;
  type: string;
  subject: string;
  files: object[];
}

type Fields = Record<string, string>;

async function send(path: string, fields: Fields, headers: Fields = {}, pictures = 0) {
  const body = new FormData();
  Object.entries(fields).forEach(([name, text]) => body.append(name, text));
  for (let place = 0; place < pictures; place++) {
    body.append('image[]', new Blob([`${place}`], { type: 'image/jpeg' }), `filename${place}.jpg`);
  }
  const request = { method: 'POST', headers: { token: appToken, ...headers }, body };
  const answer = await fetch(`${root()}api/${path}`, request);
  return (await answer.json()) as { status: number; temp_access_Token: string };
}

const newest = async () => {
  const { data } = await signIn('daniel').post<Entry[]>('dashboard');
  return data.map(({ user_id, full_name, type, subject, files }) => [
    user_id,
    full_name,
    type,
    subject,
    files.length,
  ]);
};

const ASKED = { subject: 'My mother', description: 'She is ill.', video_url: '' };
const VISITOR = { full_name: 'Edith Lane', ...ASKED };

test('what members and visitors ask for stands in the feed, and a repeated form only once', async () => {
  const [before] = await newest();
  const anna = signIn('anna');
  for (let time = 0; time < 2; time++) {
    assert.equal((await send('prayer_request', VISITOR, {}, 2)).status, 200);
  }
  assert.equal((await send('my_testimony', ASKED, anna.headers)).status, 200);
  assert.deepEqual((await newest()).slice(0, 3), [
    [anna.id, 'Anna Berg', '3', 'My mother', 0],
    [0, 'Edith Lane', '1', 'My mother', 2],
    before,
  ]);
  assert.equal((await send('prayer_request', ASKED)).status, 400);
  assert.equal((await send('prayer_request', VISITOR, {}, 6)).status, 400);
  assert.equal((await send('prayer_request', ASKED, { accesstoken: 'expired' })).status, 603);
});

test('who asks for help has shown both contacts to be theirs, for this request', async () => {
  const contacts = { email: 'edith@example.com', phone: '9876543210' };
  const request = { ...VISITOR, ...contacts, address1: '', address2: '4 Mill Street' };
  const prove = async (fields: Fields) => {
    const { temp_access_Token: tempAccessToken } = await send('sendRandomOtp', fields);
    await send('otpRandomVerify', { otp: '123456' }, { tempAccessToken });
  };
  await prove({ type: '2', email: contacts.email });
  assert.equal((await send('help_request', request)).status, 400);
  await prove({ type: '1', mobile: contacts.phone, email: contacts.email });
  // Somebody else who names the same contacts takes nothing away.
  await send('prayer_request', { ...VISITOR, ...contacts, full_name: 'Mallory' });
  for (let time = 0; time < 2; time++) {
    assert.equal((await send('help_request', request)).status, 200);
  }
  assert.deepEqual((await newest())[0], [0, 'Edith Lane', '2', 'My mother', 0]);
  assert.equal((await send('help_request', { ...request, subject: 'More' })).status, 400);
});
