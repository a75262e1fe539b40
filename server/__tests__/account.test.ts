/*
 * Follows members who already have an account while they change their email address, phone number
 * or password, and while they deactivate or delete the account. Each test acts through signed-in
 * callers and then uses the plain login to see which address and password still work. Several
 * steps depend on earlier ones: an address has to be proved before it is saved, and the right
 * password has to be entered before an inactive account is activated.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { memberById } from '../members.ts';
import { heard, send, signIn } from './community.ts';

const enter = (name: string, password = 'blessed1') =>
  send('api/user_login', { email: `${name}@vellora.test`, password });

/**
 * Asks for a code and enters it with the token from that request, which ties the two calls
 * together. No member is named here: the proof belongs to nobody until somebody saves the address.
 * The statuses aren't checked, so a failure shows up only when the address is saved.
 */
async function prove(email: string) {
  const { temp_access_Token: tempAccessToken } = await send('api/sendRandomOtp', {
    type: '2',
    email,
  });
  await send('api/otpRandomVerify', { otp: '123456' }, { tempAccessToken });
}

test('a new email address or phone number needs a code, and can’t be one of another member', async () => {
  const anna = signIn('anna');
  const { phone } = memberById(anna.id)!;
  const daniel = memberById(signIn('daniel').id)!;
  const email = 'anna.new@vellora.test';
  const save = async (fields: Record<string, string>) =>
    (await anna.post('updateUserEmailPhone', fields)).status;

  assert.equal(await save({ phone }), 200, 'nothing has changed');
  assert.equal(await save({ email, phone }), 400, 'a new address without a code');
  assert.equal(await save({ phone: '9876543210' }), 400, 'a new number without a code');
  await prove('Anna.New@vellora.test');
  // Daniel's address is proved as well, so the refusal that follows can only come from the address
  // being his.
  await prove(daniel.email);
  assert.equal(await save({ email: daniel.email }), 400, 'the address of another member');
  assert.equal(await save({ email, phone: daniel.phone }), 400, 'the number of another member');
  const saved = await anna.post<{ profile: object }>('updateUserEmailPhone', {
    email: 'Anna.New@vellora.test',
    phone: '9876543210',
  });
  // The address was sent with capitals and has to come back in lower case. Only the two listed
  // fields are compared, so the rest of the profile may change freely.
  assert.partialDeepStrictEqual(saved.data.profile, { email, phone: '9876543210' });
  assert.equal((await enter('anna')).status, 400);
  assert.equal((await enter('anna.new')).status, 200);
});

test('a former email address can’t reset the password, and another member needs a new code for it', async () => {
  const [anna, ruth] = [signIn('anna'), signIn('ruth')];
  // The reset begins under the old address and its code is accepted, so it would be ready to use
  // if the address stayed the same.
  const old = await send('api/forgot_password', { email: 'anna@vellora.test' });
  const reset = { tempAccessToken: old.temp_access_Token };
  assert.equal((await send('api/forgot_otp_verify', { otp: '123456' }, reset)).status, 200);
  // Anna moves on to a second address so that the first belongs to no member any more. Ruth's
  // refusal below then has to come from the used proof, not from an address that is taken.
  for (const email of ['first@vellora.test', 'second@vellora.test']) {
    await prove(email);
    assert.equal((await anna.post('updateUserEmailPhone', { email })).status, 200);
  }
  const passwords = { new_password: 'evening8', confirm_password: 'evening8' };
  assert.equal((await send('api/change_password', passwords, reset)).status, 400);
  const taken = await ruth.post('updateUserEmailPhone', { email: 'first@vellora.test' });
  assert.equal(taken.status, 400, 'the code was for Anna');
});

test('a member needs the current password to change it, and is then signed out everywhere else', async () => {
  const [here, elsewhere] = [signIn('anna'), signIn('anna')];
  const change = async (old_password: string, new_password = 'evening8') => {
    const fields = { old_password, new_password, confirm_password: new_password };
    return (await here.post('changePasswordAfterLogin', fields)).status;
  };
  assert.equal(await change('guessed'), 400);
  assert.equal(await change('blessed1', 'short'), 400);
  assert.equal(await change('blessed1'), 200);
  // The old password is no longer the current one here, but the new one equals the password that
  // was just set, so the request counts as a repetition. The next call has another new password
  // and is refused.
  assert.equal(await change('blessed1'), 200, 'sent again because the answer was lost');
  assert.equal(await change('blessed1', 'morning7'), 400);
  assert.equal((await here.post('getUserPrivacy')).status, 200);
  assert.equal((await elsewhere.post('getUserPrivacy')).status, 603);
  assert.equal((await enter('anna')).status, 400);
  assert.equal((await enter('anna', 'evening8')).status, 200);
});

/** The parts of the app in which Anna sees Daniel, a friend who writes, likes and comments a lot. */
async function placesWithDaniel() {
  const anna = signIn('anna');
  const feed = await Promise.all(
    [1, 2, 3, 4, 5, 6].map((page) => anna.post('dashboard', { page })),
  );
  const ids = feed.flatMap(({ data }) => (data as { id: number }[]).map(({ id }) => id));
  // These requests start now and are awaited further down, together with the other places.
  const likers = ids.map((post_id) =>
    anna.post('getLikeCommentSharecountlist', { post_id, action: 2 }),
  );
  const socket = await anna.connect();
  // The listener has to be there before the event is sent, or a quick answer could be missed.
  const stories = heard(socket, 'get_stories_listner');
  socket.emit('get_stories', {});
  const places = {
    feed,
    likers: await Promise.all(likers),
    friends: await anna.post('getFriendList', { search: 'daniel' }),
    search: await anna.post('getUserList', { search: 'daniel' }),
    profile: await anna.post('getProfile', { request_user_id: signIn('daniel').id }),
    notifications: await Promise.all(
      [1, 2, 3].map((page) => anna.post('EventNotification', { page })),
    ),
    stories: await stories,
  };
  // Each answer is searched as text, so the name is found at any depth. The result keeps the order
  // of `places`, which lets two results be compared directly.
  return Object.entries(places)
    .filter(([, answer]) => JSON.stringify(answer).includes('Daniel Osei'))
    .map(([name]) => name);
}

test('a member who has deactivated the account appears nowhere until it is activated again', async () => {
  const everywhere = await placesWithDaniel();
  assert.equal(everywhere.length, 7);
  const [here, elsewhere] = [signIn('daniel'), signIn('daniel')];
  assert.equal((await here.post('accountDeleteOrDeactiveByUser', { status: 1 })).status, 400);
  assert.equal((await here.post('accountDeleteOrDeactiveByUser', { status: 0 })).status, 200);
  assert.deepEqual(await placesWithDaniel(), []);
  // Deactivating ends both sessions, not only the one that asked for it.
  for (const login of [here, elsewhere]) assert.equal((await login.post('getProfile')).status, 603);

  // This login isn't only a check: 0 tells that the password was right but the account is
  // inactive, and the activation below is accepted only after that.
  assert.equal((await enter('daniel')).data, 0);
  await send('api/accountActiveByUser', { status: '1', email: 'daniel@vellora.test' });
  assert.equal((await enter('daniel')).status, 200);
  assert.deepEqual(await placesWithDaniel(), everywhere);
});

test('a deleted account can’t be activated again, but the member can register again', async () => {
  const email = 'daniel@vellora.test';
  const daniel = signIn('daniel');
  await daniel.post('accountDeleteOrDeactiveByUser', { status: 2 });
  assert.equal((await daniel.post('getProfile')).status, 603);
  // A deleted account answers null, just as a wrong password does, where a deactivated one answers
  // 0.
  assert.equal((await enter('daniel')).data, null);
  assert.equal((await send('api/accountActiveByUser', { status: '1', email })).status, 400);
  const again = await send('api/user_registration', {
    full_name: 'Daniel Osei',
    email,
    country_code: '91',
    phone: '9000000001',
    password: 'morning7',
    confirm_password: 'morning7',
    gender: '1',
    dob: '1973-06-21',
    termscondition: '1',
  });
  assert.equal(again.data.step, 1);
});
