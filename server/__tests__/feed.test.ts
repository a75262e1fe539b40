/*
 * Tests the feed from several members' points of view: who sees a post, what the actions on it do,
 * how comments spread over sockets, and who may delete notifications. Posts, friendships and
 * blocks are mostly set up by calling the server's own functions, which works because the server
 * shares this process and its data. The results are then read through HTTP and sockets, as the app
 * would get them. Most of the checks compare two or more viewers of the same post.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { setTimeout as wait } from 'node:timers/promises';

import { addComment, addReply } from '../feed/comments.ts';
import { addPost, type Post } from '../feed/posts.ts';
import { befriend, block, unblock } from '../friends/relations.ts';
import { signIn } from './community.ts';

/**
 * The index signature lets one type serve posts, collections, comments and notifications. Fields
 * that aren't named here have the type `unknown`.
 */
interface Entry {
  id: number;
  comment?: string;
  reply?: Entry[];
  [field: string]: unknown;
}

/** Opens the comments of a post, and collects the new ones that arrive. */
async function join(name: string, { id: post_id }: Post) {
  const socket = await signIn(name).connect();
  // Goes on filling after `join` has returned, so callers read the same array again later.
  const heard: Entry[] = [];
  socket.on('post_comment_listner', (record: Entry) => heard.push(record));
  socket.emit('joinPost', { post_id });
  const send = (record: object) => socket.emit('post_comment', { post_id, commentData: [record] });
  return { heard, send };
}

/** Waits until `count` records have arrived, and a little longer in case there are too many. */
async function arrived(heard: Entry[], count: number) {
  // Running out of time raises no error here. The caller's comparison of the records has to notice
  // that some are missing.
  for (const end = Date.now() + 20_000; heard.length < count && Date.now() < end;) await wait(10);
  await wait(50);
}

test('only the audience of a post can see and like it', async () => {
  const daniel = signIn('daniel');
  // A friend, a friend of a friend, and somebody without a common friend.
  const viewers = { anna: signIn('anna'), ruth: signIn('ruth'), visitor: signIn('visitor') };
  // The keys are values of `share_with`: 1 reaches friends and their friends, 2 friends, 3
  // everybody, and 4 none of the three viewers. The names stand in the order of `viewers`, because
  // `seen` is joined in that order.
  const expected = { 1: 'anna ruth', 2: 'anna', 3: 'anna ruth visitor', 4: '' };

  for (const [audience, names] of Object.entries(expected)) {
    const share_with = Number(audience) as Post['share_with'];
    const { id } = addPost({ author: daniel.id, description: 'Hello', share_with });
    const seen = [];
    for (const [name, viewer] of Object.entries(viewers)) {
      const feed = await viewer.post<Entry[]>('dashboard', { page: 1 });
      const single = await viewer.post<Entry[]>('getSinglepost', { post_id: id });
      const like = await viewer.post('actionPost', { post_id: id, action: 2 });
      const isSeen = feed.data.some((post) => post.id === id);
      // The feed, the single post and the like must agree. For a hidden post, the single request
      // returns an empty list, while the like is refused with 400.
      assert.deepEqual([single.data.length, like.status], isSeen ? [1, 200] : [0, 400]);
      if (isSeen) seen.push(name);
    }
    assert.equal(seen.join(' '), names, `audience ${audience}`);
  }

  const postsOfDaniel = async () =>
    (
      await viewers.anna.post<{ totalpost: number }>('getSingleUserPost', {
        request_user_id: daniel.id,
      })
    ).data.totalpost;
  const before = await postsOfDaniel();
  // A block hides Daniel's posts from Anna without deleting them. Once the block is gone and the
  // friendship is restored, the count is the same as before.
  block(daniel.id, viewers.anna.id);
  assert.equal(await postsOfDaniel(), 0);
  unblock(daniel.id, viewers.anna.id);
  befriend(daniel.id, viewers.anna.id);
  assert.equal(await postsOfDaniel(), before);
});

test('a member can like, save, share, hide and report a post', async () => {
  const anna = signIn('anna');
  const daniel = signIn('daniel');
  const { id: post_id } = addPost({ author: daniel.id, description: 'Hello' });
  // Returns the four counters after a success and the message after a refusal, so a test can
  // compare either one directly.
  const act = async (action: number, more = {}) => {
    const answer = await anna.post<Entry>('actionPost', { post_id, action, ...more });
    const { like, you_like, share, saved } = answer.data ?? {};
    return answer.status === 200 ? { like, you_like, share, saved } : answer.message;
  };
  // The likes are numbers, but the shares and saves are strings. The strict comparison would
  // reject `0` in place of `'0'`.
  const fresh = { like: 0, you_like: 0, share: '0', saved: '0' };

  // Action 2 is a switch: the first call adds the like and the second takes it away.
  assert.deepEqual(await act(2), { ...fresh, like: 1, you_like: 1 });
  assert.deepEqual(await act(2), fresh);
  assert.deepEqual(await act(4, { share_count: 1 }), { ...fresh, share: '1' });

  // The new collection contains the post from the start, so its count is 1 before any save action.
  await anna.post('createcollection', { post_id, collection: 'Hymns' });
  const hymns = async () =>
    (await anna.post<Entry[]>('getcollections')).data.find(
      ({ collection }) => collection === 'Hymns',
    );
  const collection = await hymns();
  assert.equal(collection?.count, 1);
  // Saving into a collection twice keeps the post saved. Without a collection, it is removed.
  const shared = { ...fresh, share: '1' };
  assert.deepEqual(await act(1, { collection_id: collection!.id }), { ...shared, saved: '1' });
  assert.deepEqual(await act(1), shared);
  assert.equal((await hymns())?.count, 0);
  const theft = await daniel.post('deleteCollection', { id: collection!.id });
  assert.equal(theft.status, 400);
  // The status alone wouldn't prove that Daniel's attempt left the collection in place.
  assert.ok(await hymns());

  const reason = { report_comment_id: 2 };
  assert.equal(await act(5), 'Please select problem.');
  assert.equal(typeof (await act(5, reason)), 'object');
  assert.equal(await act(5, reason), 'You have already reported this post.');

  await act(6);
  const isShown = async (viewer: typeof anna) =>
    (await viewer.post<Entry[]>('dashboard')).data.some(({ id }) => id === post_id);
  // Action 6 hides the post for Anna only. Daniel still finds it in his feed.
  assert.deepEqual([await isShown(anna), await isShown(daniel)], [false, true]);
});

test(
  'a comment that is sent twice reaches the other members once',
  { timeout: 20_000 },
  async () => {
    const anna = signIn('anna');
    const post = addPost({ author: anna.id, description: 'Hello' });
    const [hers, his] = [await join('anna', post), await join('daniel', post)];
    const outsider = await join('ruth', addPost({ author: anna.id, description: 'Other' }));
    const blocked = await join('martin', post);
    // `joinPost` gives no answer to wait for, so the server gets a moment to handle it. Martin has
    // to be in before the block, because the test is about a member who is already listening when
    // he gets blocked.
    await wait(50);
    block(anna.id, signIn('martin').id);

    // Both copies carry the same `unique_ref_number`, by which the server can recognise the
    // repetition. The spaces around the text are removed before it is passed on.
    const comment = { called_for: 'main', comment: ' Amen! ', unique_ref_number: 71 };
    his.send(comment);
    his.send(comment);
    await arrived(hers.heard, 1);
    assert.deepEqual(
      hers.heard.map((record) => record.comment),
      ['Amen!'],
    );
    const [{ id: comment_id }] = hers.heard;

    const answer = {
      called_for: 'reply',
      comment_id,
      comment: '',
      reply: [{ comment: 'Thank you' }],
    };
    hers.send({ ...answer, unique_ref_number: 72 });
    // Daniel gets an answer to each of his two sends, even the repeated one, and then Anna's
    // reply: 2 + 1 = 3.
    await arrived(his.heard, 3);
    assert.deepEqual(
      his.heard.at(-1)?.reply?.map((reply) => reply.comment),
      ['Thank you'],
    );
    // Ruth had joined another post of the same author, and Martin the right one before he was
    // blocked. Neither may receive anything.
    assert.deepEqual([outsider.heard, blocked.heard], [[], []]);

    const fields = { post_id: post.id, action: 3 };
    const { data: stored } = await anna.post<Entry[]>('getLikeCommentSharecountlist', fields);
    // The stored list holds the comment once, with the id that was sent over the socket and a
    // single reply.
    assert.deepEqual(
      stored.map(({ id, reply }) => [id, reply?.length]),
      [[comment_id, 1]],
    );

    const { data: news } = await anna.post<Entry[]>('EventNotification');
    assert.equal(news[0].message, 'Daniel Osei: Amen!');
    assert.equal(news[0].other, String(post.id));
  },
);

test('if a member has blocked another one, neither sees the likes and comments of the other', async () => {
  const [anna, daniel, martin] = [signIn('anna'), signIn('daniel'), signIn('martin')];
  const likes = new Set([anna.id, martin.id]);
  const post = addPost({ author: daniel.id, description: 'Hello', likes });
  const question = addComment(post, { author: anna.id, text: 'Where?' });
  addReply(question, { author: martin.id, text: 'Here' });
  addComment(post, { author: martin.id, text: 'Amen' });
  const seen = async ({ post: ask }: typeof anna) => {
    const [{ like, comment }] = (await ask<Entry[]>('getSinglepost', { post_id: post.id })).data;
    const fields = { post_id: post.id, action: 3 };
    const { data } = await ask<Entry[]>('getLikeCommentSharecountlist', fields);
    // Puts the replies right behind their comment, so the texts form one flat list.
    return [like, comment, data.flatMap((one) => [one, ...one.reply!]).map((one) => one.comment)];
  };

  // Two likes and two comments, since the reply isn't counted. The newest comment comes first.
  const all = [2, 2, ['Amen', 'Where?', 'Here']];
  assert.deepEqual(await seen(anna), all);
  block(anna.id, martin.id);
  // Anna loses Martin's like, his comment and his reply below her own comment. Martin loses her
  // comment together with his own reply to it. Daniel has blocked nobody and still sees
  // everything.
  assert.deepEqual(await seen(anna), [1, 1, ['Where?']]);
  assert.deepEqual(await seen(martin), [1, 1, ['Amen']]);
  assert.deepEqual(await seen(daniel), all);
});

test('only the owner can delete a notification', async () => {
  const anna = signIn('anna');
  // Collects the ids from three pages, so the result doesn't depend on which of these pages a
  // notification is on.
  const list = async () => {
    const pages = await Promise.all(
      [1, 2, 3].map((page) => anna.post<Entry[]>('EventNotification', { page })),
    );
    return pages.flatMap(({ data }) => data.map(({ id }) => id));
  };
  const chosen = { notification_id: '31,17,25' };
  const before = await list();

  const foreign = await signIn('daniel').post('deleteMultipleNotification', chosen);
  assert.equal(foreign.status, 400);
  // A refused deletion must not have removed a part of the list.
  assert.deepEqual(await list(), before);

  assert.equal((await anna.post('deleteMultipleNotification', chosen)).status, 200);
  // Comparing whole lists also shows that the other notifications are still there, in the same
  // order.
  assert.deepEqual(
    await list(),
    before.filter((id) => ![31, 17, 25].includes(id)),
  );
});
