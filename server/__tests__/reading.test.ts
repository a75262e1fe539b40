/*
 * Checks the reading that belongs to quizzes: the time a member spends on it, and the chapters
 * there are to read. A reading starts with one request, which returns a read_id, and ends with
 * another that sends this id back. The clock is moved forward by hand in between.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { quizTexts } from '../quiz/texts.ts';
import { MINUTE, pass } from '../times.ts';
import { signIn } from './community.ts';

interface Quiz {
  id: number;
  chapter_id: number;
}

const quizzesOf = async (member: ReturnType<typeof signIn>) =>
  (await member.post<Record<'quiz' | 'upcoming', Quiz[]>>('getQuiz')).data;

test('the minutes that a member reads for a quiz count once, even if the end is sent twice', async () => {
  const daniel = signIn('daniel');
  const [running, next] = (await quizzesOf(daniel)).quiz;
  const [notJoined] = (await quizzesOf(daniel)).upcoming;
  const send = (quiz_id: number, fields: Record<string, string | number>) =>
    daniel.post<{ read_id: number }>('addBookReadHistory', { quiz_id, ...fields });
  // Reading can be started neither for the quiz that is already running nor for one that the
  // member hasn't joined.
  for (const { id } of [running, notJoined]) {
    assert.equal((await send(id, { is_started: 1 })).status, 400);
  }

  const { read_id } = (await send(next.id, { is_started: 1 })).data;
  pass(31 * MINUTE);
  const end = { is_ended: 1, read_id };
  assert.equal((await send(next.id, end)).status, 200);
  // If the repeated end were counted, the total would be 32 minutes or more. It has to stay at 31.
  pass(MINUTE);
  assert.equal((await send(next.id, end)).status, 200, 'the same end again');
  const history = (member: typeof daniel) =>
    member.post<{ total_time: number }[]>('getBookReadHistory', { quiz_id: next.id });
  assert.deepEqual(
    (await history(daniel)).data.map(({ total_time }) => total_time),
    [31],
  );
  // Anna asks about the same quiz and must not get Daniel's time.
  assert.notEqual((await history(signIn('anna'))).data[0].total_time, 31);
});

test('every quiz has a chapter to read', async () => {
  const anna = signIn('anna');
  const { data: books } = await anna.post<{ id: number }[]>('getBook');
  const chapters: { id: number; chapter_name: string }[] = [];
  for (const { id } of books) {
    chapters.push(...(await anna.post<typeof chapters>('getChapter', { book_id: id })).data);
  }
  for (const { chapter } of quizTexts) {
    // Chapters are matched by name across all books. A quiz text with a misspelt chapter finds
    // nothing, and the test fails at the next line.
    const found = chapters.find(({ chapter_name }) => chapter_name === chapter);
    const { data } = await anna.post<unknown[]>('getVerses', { chapter_id: found!.id });
    assert.ok(data.length >= 10, chapter);
  }
});
