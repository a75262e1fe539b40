/*
 * Exercises writing, changing and deleting posts, with Anna as the author and Daniel as the other
 * member. `author` wraps a signed-in member, and its helpers return just the part that a test
 * compares. Every change is checked by reading the post again, since a status alone doesn't show
 * what was stored. Most forms are sent twice, as the app does after a lost answer.
 */
import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { test } from 'node:test';

import type { PostFile } from '../feed/posts.ts';
import { type Fields, root, signIn } from './community.ts';

/**
 * A post has two ids. Reading one takes `id` as `post_id`, deleting it or one of its pictures
 * takes `ref_id`, and updating takes both.
 */
interface Entry {
  id: number;
  ref_id: number;
  description: string;
  share_with: string;
  files: PostFile[];
}

/**
 * A real video, because the first test expects a still picture that is made from it.
 */
const video = readFileSync(join(import.meta.dirname, '../media/video/morning_q_low.mp4'));
const picture = new File(['a picture'], 'one.jpg', { type: 'image/jpeg' });
const OTHERS = { description: 'Mine now', share_with: '3' };

/** Signs in a sample member, and returns functions for writing posts. */
function author(name: string) {
  const { post } = signIn(name);
  return {
    post,
    newest: async () => (await post<Entry[]>('dashboard')).data[0],
    news: async () => (await post<{ type: string }[]>('EventNotification')).data[0].type,
    // Sends the files under the one field name `files[]` and returns only the status.
    write: async (path: string, fields: Fields, ...files: File[]) =>
      (await post(path, { ...fields, 'files[]': files })).status,
  };
}

test('a new post reaches its audience with all files, and a repeated form makes no second post', async () => {
  const [anna, daniel] = [author('anna'), author('daniel')];
  const form = { description: ' Good morning ', share_with: 2 };
  const files = [
    picture,
    new File([video], 'clip.mov', { type: 'video/quicktime' }),
    new File(['a'], 'a.m4a', { type: 'audio/mp4' }),
  ];
  // Remembered in order to show later that exactly one post was added on top of it.
  const before = await anna.newest();
  assert.equal(await anna.write('submitUserPost', form, ...files), 200);
  assert.equal(await anna.write('submitUserPost', form, ...files), 200);

  const post = await daniel.newest();
  // The spaces around the description are gone, and the audience comes back as a string.
  assert.deepEqual([post.description, post.share_with], ['Good morning', '2']);
  assert.deepEqual(
    post.files.map(({ file_type }) => file_type),
    ['jpg', 'mp4', 'mp3'],
  );
  assert.equal(await daniel.news(), '9');
  // The still lies beside the video: `clip_q_low.mov` becomes `clip.png`. If the address had
  // another ending, it would stay unchanged and the content type would not match.
  const still = await fetch(root() + post.files[1].image.replace('_q_low.mov', '.png'));
  assert.equal(still.headers.get('content-type'), 'image/png');
  const { data } = await anna.post<Entry[]>('dashboard');
  assert.equal(data[1].id, before.id);

  // Blank text without a file is no post.
  assert.equal(await anna.write('submitUserPost', { description: ' ', share_with: 4 }), 400);
  assert.equal(await anna.write('submitUserPost', { description: 'Hush', share_with: 4 }), 200);
  assert.equal((await anna.newest()).description, 'Hush');
  // Daniel's newest post is still the earlier one, so audience 4 doesn't include him.
  assert.equal((await daniel.newest()).id, post.id);
});

test('only the author can change or delete a post, and a repeated form adds a picture only once', async () => {
  const [anna, daniel] = [author('anna'), author('daniel')];
  await anna.write('submitUserPost', { description: 'Look', share_with: 3 }, picture);
  const { id, ref_id, files } = await anna.newest();
  const own = async () => (await anna.post<Entry>('getMySinglepost', { post_id: id })).data;

  const remove = { id: files[0].id, ref_id };
  // Daniel uses the correct ids in all three calls, so he is refused for who he is and not for a
  // wrong id.
  assert.equal((await daniel.post('getMySinglepost', { post_id: id })).status, 400);
  assert.equal((await daniel.post('removePostImage', remove)).status, 400);
  assert.equal(await daniel.write('updateUserPost', { ...OTHERS, post_id: id, ref_id }), 400);
  assert.equal((await own()).description, 'Look');

  const change = { description: '', share_with: 1, post_id: id, ref_id };
  await anna.write('updateUserPost', change, picture);
  await anna.write('updateUserPost', change, picture);
  const changed = await own();
  // One picture from the start and one from two identical forms make two. The empty description is
  // accepted here.
  assert.deepEqual([changed.description, changed.share_with, changed.files.length], ['', '1', 2]);

  await anna.post('removePostImage', remove);
  // Removing the same picture again must not take away the other one.
  await anna.post('removePostImage', remove);
  assert.equal((await own()).files.length, 1);
  await anna.write('updateUserPost', change, picture);
  // After the removal, the same form counts as a new one: the one remaining picture and the added
  // one make two.
  assert.equal((await own()).files.length, 2);

  assert.equal((await daniel.post('deletePosts', { ref_id, type: 4 })).status, 400);
  assert.equal((await own()).id, id);
  for (let time = 0; time < 2; time++) {
    // The second deletion is answered with 200 too, so a repeated request doesn't look like a
    // failure.
    assert.equal((await anna.post('deletePosts', { ref_id, type: 4 })).status, 200);
    assert.notEqual((await anna.newest()).id, id);
  }
});
