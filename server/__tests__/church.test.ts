/*
 * Sends the church forms over HTTP, as a member and as a visitor, and checks the status in each
 * answer together with what the dashboard then lists. The feed is read through Daniel's account,
 * so the tests see what another person sees and not just what the sender is told. Forms are sent
 * twice in a loop where a retry has to succeed without adding an entry.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { type Fields, send, signIn } from './community.ts';

interface Entry {
  user_id: number;
  full_name: string;
  type: string;
  subject: string;
  files: object[];
}

const pictures = (count: number) =>
  Array.from({ length: count }, () => new Blob(['picture'], { type: 'image/jpeg' }));

/**
 * Turns entries into tuples, with the files reduced to their number, so that one `deepEqual` can
 * check content and order together.
 */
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

test('the requests of members and visitors appear in the feed, and a repeated form only once', async () => {
  // Finding this entry again at index 2 shows that three successful forms have added just two
  // entries.
  const [before] = await newest();
  const anna = signIn('anna');
  for (let time = 0; time < 2; time++) {
    assert.equal(
      (await send('api/prayer_request', { ...VISITOR, 'image[]': pictures(2) })).status,
      200,
    );
  }
  assert.equal((await send('api/my_testimony', ASKED, anna.headers)).status, 200);
  assert.deepEqual((await newest()).slice(0, 3), [
    [anna.id, 'Anna Berg', '3', 'My mother', 0],
    [0, 'Edith Lane', '1', 'My mother', 2],
    before,
  ]);
  // Without a login, the form needs a name of its own. Anna's form above had none, and her entry
  // shows the name of her account.
  assert.equal((await send('api/prayer_request', ASKED)).status, 400);
  assert.equal(
    (await send('api/prayer_request', { ...VISITOR, 'image[]': pictures(6) })).status,
    400,
  );
  // An unknown token gets its own status. The sender isn't silently treated as a visitor.
  assert.equal((await send('api/prayer_request', ASKED, { accesstoken: 'expired' })).status, 603);
});

test('each request for help needs new codes for the email address and the phone number', async () => {
  const contacts = { email: 'edith@example.com', phone: '9876543210' };
  const request = { ...VISITOR, ...contacts, address1: '', address2: '4 Mill Street' };
  const prove = async (fields: Fields) => {
    const { temp_access_Token: tempAccessToken } = await send('api/sendRandomOtp', fields);
    await send('api/otpRandomVerify', { otp: '123456' }, { tempAccessToken });
  };
  await prove({ type: '2', email: contacts.email });
  // Only the email address has been proved so far, so the phone number still blocks the request.
  assert.equal((await send('api/help_request', request)).status, 400);
  await prove({ type: '1', mobile: contacts.phone, email: contacts.email });
  // A form of somebody else with the same contacts doesn't use up the codes.
  await send('api/prayer_request', { ...VISITOR, ...contacts, full_name: 'Mallory' });
  for (let time = 0; time < 2; time++) {
    assert.equal((await send('api/help_request', request)).status, 200);
  }
  assert.deepEqual((await newest())[0], [0, 'Edith Lane', '2', 'My mother', 0]);
  // The changed subject makes this a new request, and the codes were used up by the first one.
  assert.equal((await send('api/help_request', { ...request, subject: 'More' })).status, 400);
});
