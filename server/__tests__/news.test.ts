/*
 * Checks the news lists of each category and the saving of stories. Saved stories belong to one
 * member: the second test lets Daniel save and remove his, and compares Anna's list before and
 * after to show that it stays the same.
 */
import assert from 'node:assert/strict';
import { existsSync } from 'node:fs';
import { test } from 'node:test';

import { signIn } from './community.ts';

interface Story {
  id: number;
  file_names: string;
  created_date: string;
  saved: string;
}
interface Page {
  news: Story[];
  top_stories: Story[];
}
interface Saved {
  id: number;
  saved_id: number;
}

test('every category has stories with pictures, and none is from the future', async () => {
  const { post } = signIn('daniel');
  const { data: categories } = await post<{ id: number }[]>('newsCategory');
  assert.equal(categories.length, 6);
  for (const { id: category_id } of categories) {
    const { data } = await post<Page>('newsDashboard', { category_id });
    assert.ok(data.news.length > 0 && data.top_stories.length > 0);
    const { data: top } = await post<Story[]>('newsTopStories', { category_id });
    assert.deepEqual(top, data.top_stories);
    for (const { id: news_id, created_date } of [...data.news, ...top]) {
      assert.ok(Date.parse(created_date) <= Date.now());
      const { data: story } = await post<{ file_names: string[] }>('newsDetails', { news_id });
      // The path is relative to the working directory, so the tests must be started in the folder
      // that contains server.
      story.file_names.forEach((file) => assert.ok(existsSync(`server/${file}`), file));
    }
  }
});

test('a press saves a story for the member, and the next one removes it', async () => {
  const [daniel, anna] = [signIn('daniel'), signIn('anna')];
  const savedBy = async ({ post }: typeof anna) =>
    (await post<Saved[]>('getNewsSaveComment', { type: 1 })).data;
  const press = (news_id: number) => daniel.post('newsSaveComment', { type: 1, news_id });
  const before = await savedBy(anna);

  await press(21);
  await press(42);
  await press(21);
  // Pressing 21 twice cancels itself out, so only 42 remains.
  const [entry, ...others] = await savedBy(daniel);
  assert.equal(entry.id, 42);
  assert.equal(others.length, 0);
  const { data } = await daniel.post<Story>('newsDetails', { news_id: 42 });
  assert.equal(data.saved, '1');

  const remove = (fields: Record<string, number>) => daniel.post('deleteSavedNews', fields);
  // Type 2 removes one entry and needs its saved_id, a field of its own beside the story's id. One
  // from Anna's list is refused for Daniel.
  assert.equal((await remove({ type: 2 })).status, 400);
  assert.equal((await remove({ type: 2, saved_id: before[0].saved_id })).status, 400);
  assert.equal((await savedBy(daniel)).length, 1);
  assert.equal((await remove({ type: 2, saved_id: entry.saved_id })).status, 200);
  // Type 1 needs no saved_id and succeeds even though the list is already empty here.
  assert.equal((await remove({ type: 1 })).status, 200);
  assert.deepEqual(await savedBy(daniel), []);
  assert.deepEqual(await savedBy(anna), before);
});
