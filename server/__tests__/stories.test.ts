/*
 * Checks stories, whose files are uploaded over HTTP and then posted, listed and deleted through
 * socket events. `join` signs a member in with a socket and pairs each event with the one that
 * answers it, so a test can wait for replies and for news about others. What a viewer sees is
 * tested by the authors in that viewer's list.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { block } from '../friends/relations.ts';
import { setPrivacy } from '../profiles/privacy.ts';
import { stories } from '../stories/stories.ts';
import { DAY } from '../times.ts';
import { heard, signIn } from './community.ts';

interface Group {
  user: { user_id: number };
  story: { data: { _id: string; file: string; timestamp: number }[] };
}
interface Answer {
  message: string;
  Object_id?: string;
}
type Caller = ReturnType<typeof signIn>;

/**
 * Uploads two files under one field name. The result holds their paths, which `storyOf` needs.
 */
const upload = ({ post }: Caller, type = 'image/jpeg') =>
  post<string[]>('statusUpload', {
    'image[]': ['one', 'two'].map((name) => new File(['x'], name, { type })),
  });

/** Signs in a member with a socket. `send` sends an event, and waits for the event that answers it. */
async function join(name: string) {
  const member = signIn(name);
  const socket = await member.connect();
  const hears = <Data>(event: string) => heard(socket, event) as Promise<Data>;
  const send = <Data = Answer>(event: string, data: object, answer: string) => {
    // The listener must be in place before the event goes out, or a fast answer could be lost.
    const answered = hears<Data>(answer);
    socket.emit(event, data);
    return answered;
  };
  const authors = async () => {
    const groups = await send<Group[]>('get_stories', {}, 'get_stories_listner');
    return groups.map(({ user }) => user.user_id);
  };
  return { ...member, hears, send, authors };
}

/**
 * The file ids depend only on the position, so the stories of two members have the same ones.
 */
const storyOf = (paths: string[]) => ({
  file: JSON.stringify(
    paths.map((uri, index) => ({ uri, id: `1_1_${index}`, type: 'image/jpeg' })),
  ),
});

test('connected friends get a new story at once, and its author can delete it file by file', async () => {
  const [anna, daniel] = [await join('anna'), await join('daniel')];
  assert.equal((await upload(anna, 'text/html')).status, 400);
  const { data: paths } = await upload(anna);

  // Daniel sends the paths of Anna's files, and may not make a story of them.
  assert.match((await daniel.send('post_stoty', storyOf(paths), 'errorMsg')).message, /nothing/);
  // Daniel has to listen before Anna posts. The promise is awaited only after her own
  // confirmation.
  const arrives = daniel.hears<{ user: object; story: { data: { _id: string } } }>('story_posted');
  const { Object_id } = await anna.send('post_stoty', storyOf(paths), 'successMsg');
  const { user, story } = await arrives;
  assert.partialDeepStrictEqual(user, { user_id: anna.id, fullName: 'Anna Berg' });
  assert.equal(story.data._id, Object_id);
  const again = await anna.send('post_stoty', storyOf(paths), 'successMsg');
  assert.equal(again.Object_id, Object_id, 'a repeated event adds no second story');
  const daniels = storyOf((await upload(daniel)).data);
  const his = await daniel.send('post_stoty', daniels, 'successMsg');
  assert.notEqual(his.Object_id, Object_id, 'the files of two members may have the same ids');

  const file = (fileId: string) => ({ storyId: Object_id, fileId });
  await daniel.send('delete_story', file('1_1_0'), 'errorMsg');
  const heardOf = daniel.hears('story_deleted');
  await anna.send('delete_story', file('1_1_0'), 'successMsg');
  await heardOf;
  // The file is already gone, so deleting it again is an error. The story itself remains with its
  // second file, and disappears when that one is deleted too.
  await anna.send('delete_story', file('1_1_0'), 'errorMsg');
  assert.ok((await daniel.authors()).includes(anna.id));
  await anna.send('delete_story', file('1_1_1'), 'successMsg');
  assert.ok(!(await daniel.authors()).includes(anna.id));
});

test('a story can be seen for a day, by those who may see its author’s posts', async () => {
  const [daniel, ruth, anna] = [signIn('daniel'), await join('ruth'), await join('anna')];
  const seen = async () => [
    (await anna.authors()).includes(daniel.id),
    (await ruth.authors()).includes(daniel.id),
  ];
  assert.deepEqual(await seen(), [true, true]);
  // With the value 2, Anna still sees the story as a friend, and Ruth no longer does. The setting
  // for posts thus applies to stories as well.
  setPrivacy(daniel.id, { my_posts: 2 });
  assert.deepEqual(await seen(), [true, false], 'friends only');
  block(anna.id, daniel.id);
  assert.deepEqual(await seen(), [false, false]);

  // Makes the stories a day older in the table instead of moving the clock. At exactly one day
  // they are no longer listed, so Ruth gets no authors at all.
  stories.rows.forEach((story) => (story.posted -= DAY));
  assert.deepEqual(await ruth.authors(), []);
});
