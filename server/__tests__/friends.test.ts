/*
 * Plays pairs of members against each other to test friend requests, blocks, privacy settings and
 * what a profile reveals. A test signs in the members, lets one act on the other through the API,
 * and then asks from both sides, since the same relation can look different to each of them. Some
 * results are also checked directly in the server's data with `areFriends` and `hasBlocked`. The
 * tests rely on the friendships of the sample members, for example that Anna is a friend of Daniel
 * and Ruth isn't.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { addPost } from '../feed/posts.ts';
import { areFriends, hasBlocked } from '../friends/relations.ts';
import { addMember, sampleNamed } from '../members.ts';
import { signIn } from './community.ts';

interface Person {
  user_id: number;
  privacy?: number;
}
interface Requests {
  friend_request: Person[];
  suggesion: Person[];
}
interface Profile {
  profile: { id: number; email: string; dob: string };
  [field: string]: unknown;
}

const ACCEPT = 1;
/**
 * Also takes back a request that the caller has sent.
 */
const REMOVE = 2;
const UNFRIEND = 3;
const BLOCK = 4;
const UNBLOCK = 5;

type Caller = ReturnType<typeof signIn>;
const act = (member: Caller, other: Caller, status: number) =>
  member.post<Requests>('acceptRejectBlockfriendRequest', { request_user_id: other.id, status });
const ask = (member: Caller, other: Caller) =>
  member.post<Requests>('addfriend', { request_user_id: other.id });
const ids = (people: Person[]) => people.map(({ user_id }) => user_id);

test('two members can become friends and end the friendship, and repeated requests change nothing', async () => {
  const [ruth, martin] = [signIn('ruth'), signIn('martin')];
  const requests = async () =>
    ids((await martin.post<Requests>('getFriendRequestList')).data.friend_request);
  // The third argument of these checks is the message for a failure. It tells the two refusals
  // with status 400 apart.
  assert.equal((await act(martin, ruth, ACCEPT)).status, 400, 'nobody has asked');

  for (let time = 0; time < 2; time++) assert.equal((await ask(ruth, martin)).status, 200);
  // Asking twice has left a single request.
  assert.deepEqual(await requests(), [ruth.id]);
  assert.equal((await act(ruth, martin, ACCEPT)).status, 400, 'the other has to accept');
  await act(ruth, martin, REMOVE);
  assert.deepEqual(await requests(), [], 'taken back');

  await ask(ruth, martin);
  // Accepting again must succeed as well, because an app that missed the first answer will repeat
  // the call.
  for (let time = 0; time < 2; time++) {
    assert.equal((await act(martin, ruth, ACCEPT)).status, 200);
    assert.ok(areFriends(ruth.id, martin.id));
  }
  const [news] = (await ruth.post<{ type: string; other: string }[]>('EventNotification')).data;
  // The asker is told who has accepted. The id arrives as a string.
  assert.deepEqual([news.type, news.other], ['3', String(martin.id)]);

  await act(ruth, martin, UNFRIEND);
  const between = async (one: Caller, other: Caller) =>
    (await one.post<object>('getBlockUnfriend', { requested_user_id: other.id })).data;
  const none = { matrimony_unfriend: 0, matrimony_you_unfriend: 0, both_friend_status: 0 };
  const parted = { blocked: 0, you_blocked: 0, ...none };
  // Both sides get the same facts mirrored: Ruth ended the friendship, so she sees `you_unfriend`
  // and Martin sees `unfriend`.
  assert.deepEqual(await between(ruth, martin), { ...parted, unfriend: 0, you_unfriend: 1 });
  assert.deepEqual(await between(martin, ruth), { ...parted, unfriend: 1, you_unfriend: 0 });
});

test('a blocked member can’t find the other one or send a friend request', async () => {
  const [anna, daniel] = [signIn('anna'), signIn('daniel')];
  const profiles = async (viewer: Caller, other: Caller) =>
    (await viewer.post<Profile[]>('getmultipleProfile', { request_user_id: other.id })).data;
  // Without an owner, members ask for their own list.
  const list = async (viewer: Caller, owner = viewer) => {
    const fields = { request_user_id: owner.id };
    return ids((await viewer.post<Person[]>('getFriendList', fields)).data);
  };

  await act(daniel, anna, BLOCK);
  // The blocked member gets an empty list, not an error. The one who blocked still gets the
  // profile, marked with `blockstatus`.
  assert.deepEqual(await profiles(anna, daniel), []);
  assert.equal((await profiles(daniel, anna))[0].blockstatus, '1');
  assert.ok(!(await list(anna)).includes(daniel.id));
  assert.equal((await ask(anna, daniel)).status, 400);
  const search = { search: 'daniel' };
  const found = await anna.post<Requests>('getFriendRequestList', search);
  assert.deepEqual(found.data.suggesion, []);
  // The list of a third member must not show the two to each other either, in whichever direction
  // the block was made.
  const friend = signIn('samuel');
  assert.ok(!(await list(anna, friend)).includes(daniel.id));
  assert.ok(!(await list(daniel, friend)).includes(anna.id));

  await act(daniel, anna, UNBLOCK);
  // The profile is visible again, but the friendship doesn't come back with it.
  assert.equal((await profiles(anna, daniel))[0].friend_status, 0);
});

test('if two members act at the same time, the server never reports success for what has failed', async () => {
  const [ruth, martin] = [signIn('ruth'), signIn('martin')];
  await ask(ruth, martin);
  // A request that meets one in the opposite direction counts as an acceptance, so nobody has to
  // accept.
  await ask(martin, ruth);
  assert.ok(areFriends(ruth.id, martin.id), 'both have asked');
  // The request has already turned into a friendship, so there is nothing left to take back.
  // Reporting success would make Ruth believe that they aren't friends.
  assert.equal((await act(ruth, martin, REMOVE)).status, 400, 'too late to take it back');

  // The second block must work although the first one already stands between the two. Blocks have
  // a direction: the first argument of `hasBlocked` is the member who blocked.
  for (const [member, other] of [
    [ruth, martin],
    [martin, ruth],
  ]) {
    assert.equal((await act(member, other, BLOCK)).status, 200);
    assert.ok(hasBlocked(member.id, other.id));
  }
  await act(ruth, martin, UNBLOCK);
  assert.ok(!hasBlocked(ruth.id, martin.id));
});

test('the privacy settings decide who sees a profile and its friends, and who can send requests', async () => {
  const [daniel, ruth, anna] = [signIn('daniel'), signIn('ruth'), signIn('anna')];
  const set = (name: string, value: number) =>
    daniel.post<{ privacy: Record<string, string>; profile: object }>('privacySetting', {
      [name]: value,
    });
  const seenBy = async (viewer: Caller) => {
    const fields = { request_user_id: daniel.id };
    return (await viewer.post<Profile[]>('getmultipleProfile', fields)).data[0];
  };
  // Both a value out of range and a name that isn't a privacy setting are refused, so this
  // endpoint can't be used to change other fields.
  assert.equal((await set('friend_request', 9)).status, 400);
  assert.equal((await set('password', 1)).status, 400);

  const { data } = await set('profile_lock', 1);
  // The value was sent as a number and comes back as a string.
  assert.equal(data.privacy.profile_lock, '1');
  assert.ok(data.profile);
  const post = addPost({ author: daniel.id, description: 'Hello' });
  // `isOpen` serves as two expected results: the value of `main_profile_lock`, which is 1 for a
  // viewer who may look inside, and the number of posts that this viewer finds.
  const views: [viewer: Caller, isOpen: number][] = [
    [anna, 1],
    [ruth, 0],
  ];
  for (const [viewer, isOpen] of views) {
    assert.equal((await seenBy(viewer)).main_profile_lock, isOpen);
    const { data: shown } = await viewer.post<object[]>('getSinglepost', { post_id: post.id });
    assert.equal(shown.length, isOpen);
  }

  await set('friend_request', 4);
  await set('friend_list', 4);
  // Clears away a request that may exist between the two, so that the refusal below comes from the
  // setting. The result isn't checked, since it doesn't matter whether there was one.
  await act(daniel, ruth, REMOVE);
  assert.equal((await ask(ruth, daniel)).status, 400);
  // Value 4 closes the friend list even to Anna, who is a friend.
  assert.equal((await anna.post('getFriendList', { request_user_id: daniel.id })).status, 400);
});

test('a profile contains no private data for others, and an unfinished account has no profile', async () => {
  const unfinished = addMember({ full_name: 'Not Yet', email: 'not@yet.test', step: 2 });
  const [anna, ruth] = [sampleNamed('anna'), signIn('ruth')];
  // Of these four entries only Anna may come back. The unfinished account and the entry that isn't
  // a number are left out without failing the whole request.
  const request_user_id = [unfinished.id, anna.id, sampleNamed('visitor').id, 'x'].join(',');
  const { data } = await ruth.post<Profile[]>('getmultipleProfile', { request_user_id });
  assert.deepEqual(
    data.map(({ profile }) => [profile.id, profile.email, profile.dob]),
    [[anna.id, '', '']],
  );
  // Searches the complete answer as text, so the value is found under whatever field name it might
  // slip through.
  assert.doesNotMatch(JSON.stringify(data), /ANNA2024/);
});
