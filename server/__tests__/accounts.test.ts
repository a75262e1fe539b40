/*
 * Walks through the ways to get into an account: registration, login, a forgotten password,
 * activation, guest access and the codes that prove an address or a number. Most tests send raw
 * requests and pass on the token from each answer, because the rules are about which token allows
 * which step. The registration steps are kept in one ordered table that several tests share, so
 * its order and its indexes matter. The last test covers short links, which need no token.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { isProved } from '../accounts/contacts.ts';
import { type Fields, root, send } from './community.ts';

const signIn = (email: string, password = 'blessed1') =>
  send('api/user_login', { email, password });
const profile = (accesstoken: string) => send('api/getProfile', {}, { accesstoken });
const code = { otp: '123456' };

const form = {
  full_name: 'Naomi Brandt',
  email: 'naomi.brandt@vellora.test',
  country_code: '91',
  phone: '9876543210',
  password: 'morning7',
  confirm_password: 'morning7',
  gender: '2',
  dob: '1994-05-17',
  termscondition: '1',
};

/**
 * The contents are a few letters of text, so the steps that accept these files can't depend on a
 * real image or document.
 */
const picture = new File(['picture'], 'church.jpg', { type: 'image/jpeg' });
const certificate = new File(['paper'], 'certificate.pdf', { type: 'application/pdf' });

/** The steps of the registration in order, with a form that is refused and one that is accepted. */
const steps: { path: string; refused?: Fields; accepted: Fields }[] = [
  {
    path: 'api/submit_question',
    refused: { question_id: '3', option_id: '31', type: 'submit' },
    accepted: { question_id: '3', option_id: '30', type: 'submit' },
  },
  {
    path: 'api/christian_identity',
    refused: { certificate },
    accepted: { certificate, 'church[]': [picture, picture] },
  },
  { path: 'api/commit', accepted: { commit: 'deny' } },
  { path: 'api/user_phone_verify', refused: { otp: '000000' }, accepted: code },
  {
    path: 'api/set_prayer_time',
    refused: { prayer_time: '25:0' },
    accepted: { prayer_time: '9:0', monday: '1' },
  },
];

// Each round first tries all later steps, then the refused form, then sends the registration form
// again. That last call keeps the progress but replaces the token. In the first round four later
// steps are refused and the form answers step 1; in the fifth none are left and it answers step 5.
test('a new member has to finish the steps of the registration in order, and is then signed in', async () => {
  const begun = await send('api/user_registration', { ...form, referral_code: 'anna2024' });
  let headers = { tempAccessToken: begun.temp_access_Token };
  assert.equal(begun.data.step, 1);

  let last;
  for (const [index, { path, refused, accepted }] of steps.entries()) {
    for (const later of steps.slice(index + 1)) {
      const early = await send(later.path, later.accepted, headers);
      assert.equal(early.status, 400, `${later.path} before ${path}`);
    }
    if (refused) assert.equal((await send(path, refused, headers)).status, 400, path);

    const again = await send('api/user_registration', { ...form, referral_code: 'ANNA2024' });
    assert.equal(again.data.step, index + 1);
    assert.equal(
      (await send(path, accepted, headers)).status,
      400,
      'the token of the earlier form has ended',
    );
    headers = { tempAccessToken: again.temp_access_Token };
    last = await send(path, accepted, headers);
    assert.equal(last.status, 200, path);
    // An accepted step that is sent again has to give the same answer. After the final step this
    // means the same access token, not a second session; both tokens are undefined if a step gives
    // none.
    const { access_token, status } = await send(path, accepted, headers);
    assert.deepEqual([status, access_token], [200, last.access_token], `${path} again`);
  }

  assert.equal((await profile(last.access_token)).data.profile.full_name, form.full_name);
  assert.equal((await signIn(form.email, form.password)).status, 200);
  assert.equal((await send('api/user_registration', form)).status, 400);

  // The new member was registered with Anna's referral code, in small and in capital letters, and
  // has to be at the top of her list.
  const { access_token } = await signIn('anna@vellora.test');
  const list = await send('api/getReferralList', { page: '1' }, { accesstoken: access_token });
  assert.equal(list.data.referral_user_list[0].email, form.email);
});

test('a registration that is continued with another password needs the code again', async () => {
  const begun = await send('api/user_registration', form);
  // The first four steps are finished, including the code for the phone, so only the prayer time
  // is left. With the same password the form would continue at step 5; with another one it falls
  // back to step 4, and the last step is refused.
  for (const { path, accepted } of steps.slice(0, 4)) {
    await send(path, accepted, { tempAccessToken: begun.temp_access_Token });
  }
  const other = { ...form, password: 'stranger', confirm_password: 'stranger' };
  const { data, temp_access_Token } = await send('api/user_registration', other);
  assert.equal(data.step, 4);
  const end = steps[4];
  const early = await send(end.path, end.accepted, { tempAccessToken: temp_access_Token });
  assert.equal(early.status, 400);
});

test('a registration form with a mistake is refused, with a message about it', async () => {
  // Each change is laid over a valid form, so the message has to be about that one mistake. The
  // birth date lies 6560 days back, while 18 years have at least 6574 days, so this person is
  // about two weeks too young.
  const faults: [Partial<typeof form> & { referral_code?: string }, RegExp][] = [
    [{ full_name: ' Ada ' }, /full name/],
    [{ email: 'naomi@vellora' }, /email/],
    [{ email: 'Anna@vellora.test' }, /already an account/],
    [{ phone: '987654321' }, /mobile/],
    [{ country_code: '45' }, /mobile/],
    [{ dob: new Date(Date.now() - 6560 * 86_400_000).toISOString().slice(0, 10) }, /18/],
    [{ password: 'short', confirm_password: 'short' }, /6 characters/],
    [{ confirm_password: 'Morning7' }, /not the same/],
    [{ termscondition: '0' }, /terms/],
    [{ referral_code: 'NOBODY' }, /referral code/],
  ];
  for (const [change, message] of faults) {
    const reply = await send('api/user_registration', { ...form, ...change });
    assert.equal(reply.status, 400);
    assert.match(reply.message, message);
  }
});

test('a forgotten password can only be changed with the token for which the code was entered', async () => {
  const email = 'anna@vellora.test';
  const passwords = { new_password: 'evening8', confirm_password: 'evening8' };
  const elsewhere = (await signIn(email)).access_token;
  const begin = async () => ({
    tempAccessToken: (await send('api/forgot_password', { email })).temp_access_Token,
  });
  // Both resets are for the same account, but only `own` gets its code entered. The other token
  // has to stay useless even then.
  const [stranger, own] = [await begin(), await begin()];

  // The rows run in order and build on each other. The password can't be changed before the code
  // is accepted, and the reset token works neither for a registration step nor as an access token.
  // After the change, the same password may be sent again but another one may not, and the session
  // from before has ended.
  const attempts: [string, Fields, Record<string, string>, number][] = [
    ['api/change_password', passwords, own, 400],
    ['api/forgot_otp_verify', { otp: '654321' }, own, 400],
    ['api/forgot_otp_verify', code, own, 200],
    ['api/change_password', passwords, stranger, 400],
    ['api/change_password', { ...passwords, confirm_password: 'evening9' }, own, 400],
    ['api/change_password', passwords, { accesstoken: elsewhere }, 400],
    ['api/set_prayer_time', steps[4].accepted, own, 400],
    ['api/getProfile', {}, { accesstoken: own.tempAccessToken }, 603],
    ['api/change_password', passwords, own, 200],
    // Sent again because the answer was lost.
    ['api/change_password', passwords, own, 200],
    ['api/change_password', { new_password: 'noon99', confirm_password: 'noon99' }, own, 400],
    ['api/getProfile', {}, { accesstoken: elsewhere }, 603],
    ['api/user_login', { email, password: 'blessed1' }, {}, 400],
    ['api/user_login', { email, password: 'evening8' }, {}, 200],
  ];
  // Paths occur more than once in the table, so the row number in the message tells which attempt
  // failed.
  for (const [index, [path, fields, headers, status]] of attempts.entries()) {
    assert.equal((await send(path, fields, headers)).status, status, `${index + 1}: ${path}`);
  }
});

test('a member who resets the password while signed in stays signed in on this device only', async () => {
  const [here, elsewhere] = [await signIn('anna@vellora.test'), await signIn('anna@vellora.test')];
  const headers = { accesstoken: here.access_token };
  // No address is sent here: the access token stands for the account, and the same token carries
  // the reset through all three calls. This is why the session `here` survives while the other one
  // ends.
  await send('api/forgot_password', {}, headers);
  await send('api/forgot_otp_verify', code, headers);
  const passwords = { new_password: 'evening8', confirm_password: 'evening8' };
  assert.equal((await send('api/change_password', passwords, headers)).status, 200);
  assert.equal((await profile(here.access_token)).status, 200);
  assert.equal((await profile(elsewhere.access_token)).status, 603);
});

test('an inactive account can be activated only after the right password was entered', async () => {
  const email = 'martha@vellora.test';
  const activate = () => send('api/accountActiveByUser', { status: '1', email });
  // The null answer keeps the activation closed, and 0 after the right password opens it. The
  // activation then succeeds twice, so a repeated request does no harm.
  assert.equal((await signIn(email, 'wrong password')).data, null);
  assert.equal((await activate()).status, 400);
  assert.equal((await signIn(email)).data, 0);
  for (let time = 0; time < 2; time++) assert.equal((await activate()).status, 200);
  assert.equal((await signIn(email)).status, 200);
});

test('a guest signs in with a code, and can’t load what is only for members', async () => {
  const email = 'visitor@vellora.test';
  const enter = (otp: string) => send('api/guestUserLoginOtpVerify', { email, otp });
  assert.equal((await enter('123456')).status, 400, 'no code was sent yet');
  // This request also sends the code, so it has to come before a code can be accepted.
  assert.equal((await send('api/usserTypecheck', { email })).verify_type, 'otp');
  assert.equal((await enter('111111')).status, 400);
  const { guest_access_token } = await enter('123456');
  // Entering the same code again returns the same token, so a guest whose answer was lost isn't
  // refused.
  assert.equal((await enter('123456')).guest_access_token, guest_access_token);
  const headers = { accesstoken: guest_access_token };
  assert.equal((await send('api/banner', {}, headers)).status, 200);
  assert.equal((await profile(guest_access_token)).status, 603);
  // The banner is open to guests, but still not to a token that the server doesn't know.
  assert.equal((await send('api/banner', {}, { accesstoken: 'expired' })).status, 603);
});

test('an email address or a phone number counts as proved only after its own code was entered', async () => {
  const ask = (fields: Fields) => send('api/sendRandomOtp', fields);
  assert.equal((await ask({ type: '2', email: 'no address' })).status, 400);
  const mail = await ask({ type: '2', email: 'clara@example.com' });
  // The address is sent along with the number, but the code is for the number only. After it is
  // entered, the number counts as proved and the address doesn't.
  const phone = await ask({ type: '1', mobile: '9876543210', email: 'clara@example.com' });

  const verify = (otp: string, tempAccessToken: string) =>
    send('api/otpRandomVerify', { otp }, { tempAccessToken });
  assert.equal((await verify('654321', mail.temp_access_Token)).status, 400);
  assert.equal((await verify('123456', 'made up')).status, 400);
  for (let time = 0; time < 2; time++) {
    assert.equal((await verify('123456', phone.temp_access_Token)).status, 200);
  }
  assert.deepEqual([isProved('9876543210'), isProved('clara@example.com')], [true, false]);
});

test('a short link opens the long one, and links to other servers aren’t shortened', async () => {
  const link = `${root()}activity-link?type=refer&referid=ANNA2024`;
  const { data } = await send('shortLinks', { link });
  // The redirect isn't followed, so that its target can be read from the header.
  const answer = await fetch(data, { redirect: 'manual' });
  assert.equal(answer.headers.get('location'), link);
  // The second link begins like the server's own address but goes on to another host, so comparing
  // only the beginning would let it through. The third is no address at all.
  for (const foreign of [
    'https://example.com/',
    `${root().slice(0, -1)}.example.com/`,
    'no link',
  ]) {
    assert.equal((await send('shortLinks', { link: foreign })).code, 'link-not-allowed');
  }
});
