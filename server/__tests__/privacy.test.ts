/*
 * Checks that privacy settings take effect in what other members receive: profile fields, posts,
 * notifications and the list of devices. Daniel is the member whose settings change, and others
 * look at him or act on him. Settings go through the API, while posts are added and tested
 * directly with the feed's own functions, so both sides must share the same data.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { addPost, canSee } from '../feed/posts.ts';
import { memberById } from '../members.ts';
import { heard, send, signIn } from './community.ts';

type Caller = ReturnType<typeof signIn>;
const set = (member: Caller, settings: Record<string, number>) =>
  member.post('privacySetting', settings);

const logIn = (device_name: string) =>
  send('api/user_login', { email: 'daniel@vellora.test', password: 'blessed1', device_name });

test('strangers see only the name in a locked profile, and nobody sees more in a hidden one', async () => {
  const [daniel, anna, ruth] = [signIn('daniel'), signIn('anna'), signIn('ruth')];
  const work = async (viewer: Caller) => {
    const fields = { request_user_id: daniel.id };
    const { data } = await viewer.post<{ profile: object }[]>('getmultipleProfile', fields);
    const { full_name, work, bio, address } = data[0].profile as Record<string, string>;
    assert.equal(full_name, 'Daniel Osei');
    // The result is the number of filled fields besides the name: 3 means that work, bio and
    // address are visible, 0 that only the name is.
    return [work, bio, address].filter(Boolean).length;
  };
  const seen = async () => [await work(anna), await work(ruth)];

  assert.deepEqual(await seen(), [3, 3]);
  await set(daniel, { profile_lock: 1 });
  // The lock separates the two viewers: Anna still sees everything, and Ruth is the stranger.
  assert.deepEqual(await seen(), [3, 0]);
  await set(daniel, { profile_lock: 2, profile: 4 });
  assert.deepEqual(await seen(), [0, 0]);
  assert.equal(await work(daniel), 3);
});

test('a member can limit the audience of all existing posts, and undo this later', async () => {
  const [daniel, anna, ruth] = [signIn('daniel'), signIn('anna'), signIn('ruth')];
  const post = (share_with: 2 | 3) => addPost({ author: daniel.id, description: '', share_with });
  // The first post is open to both viewers and the second only to Anna, so a limit and its undoing
  // can be told apart for each audience.
  const old = [post(3), post(2)];
  const seen = (posts = old) =>
    posts.map((one) => [anna, ruth].map(({ id }) => canSee(one, memberById(id)!)));
  const before = seen();
  assert.deepEqual(before, [
    [true, true],
    [true, false],
  ]);

  // The limit covers posts that exist at this moment. It must not act as a filter on later ones,
  // which the new post below shows.
  await set(daniel, { my_posts: 4 });
  assert.ok(!seen().flat().includes(true));
  assert.ok(
    seen([post(3)])
      .flat()
      .every(Boolean),
    'a newer post keeps its own audience',
  );
  const edit = (share_with: number) =>
    daniel.post('updateUserPost', { post_id: old[0].id, description: 'Hello', share_with });
  await edit(4);
  // Going back to 3 restores each post's own audience instead of setting both to 3: the second
  // post stays hidden from Ruth.
  await set(daniel, { my_posts: 3 });
  assert.deepEqual(seen(), before, 'also for a post that was edited meanwhile');

  await set(daniel, { my_posts: 4 });
  // An edit to 2 while the limit is on takes effect for Anna at once. The untouched second post
  // stays hidden from both.
  await edit(2);
  assert.deepEqual(
    seen(),
    [
      [true, false],
      [false, false],
    ],
    'the author has chosen a new audience for the first post',
  );
});

test('members get no notifications of a kind that they have turned off', async () => {
  const daniel = signIn('daniel');
  const { id: post_id } = addPost({ author: daniel.id, description: 'Hello' });
  const causes: Record<string, (other: Caller) => Promise<unknown>> = {
    friend_request_alert: (other) => other.post('addfriend', { request_user_id: daniel.id }),
    comment_alert: async (other) => {
      const socket = await other.connect();
      // Listening starts before the event is sent, so that a quick answer isn't missed.
      const answered = heard(socket, 'comment_post_success');
      socket.emit('post_comment', { post_id, commentData: [{ comment: 'Amen' }] });
      await answered;
    },
    other: (other) => other.post('actionPost', { post_id, action: 2 }),
    login_alert: () => logIn('A phone'),
  };
  const count = async () => (await daniel.post<number>('EventNotificationCount')).data;
  // Each cause runs twice, by Martin with the setting off and by Salome with it on, so the second
  // run isn't a repetition by the same member. The count must stay the same, then grow by exactly
  // one.
  for (const [setting, cause] of Object.entries(causes)) {
    const before = await count();
    await set(daniel, { [setting]: 2 });
    await cause(signIn('martin'));
    assert.equal(await count(), before, `${setting} off`);
    await set(daniel, { [setting]: 1 });
    await cause(signIn('salome'));
    assert.equal(await count(), before + 1, `${setting} on`);
  }
});

test('the list of devices shows where a member is signed in', async () => {
  const { access_token } = await logIn('A phone');
  await logIn('A tablet');
  const ask = (path: string) => send(path, {}, { accesstoken: access_token });
  const devices = (): Promise<object> => ask('api/whereYouLogedIn');
  const named = (...names: string[]) => names.map((user_device) => ({ user_device }));
  assert.partialDeepStrictEqual(await devices(), { data: named('A tablet', 'A phone') });
  // Logging out ends only the session of this token. The next request with it gets 603, while the
  // tablet stays in the list that a new session sees.
  await ask('api/logout');
  assert.partialDeepStrictEqual(await devices(), { status: 603 });
  const { data } = await signIn('daniel').post('whereYouLogedIn');
  assert.deepEqual(data, named('', 'A tablet'));
});
