/*
 * Plays quizzes through the API, from joining to the leaderboard, and checks the schedule on later
 * days. A member joins a quiz, starts it to get the questions, and submits the answers as JSON
 * text. Results come at once, but ranks only when the quiz is over, so the tests shift the clock
 * to get there.
 */
import assert from 'node:assert/strict';
import { mock, test } from 'node:test';

import { DAY } from '../times.ts';
import { signIn } from './community.ts';

interface Row {
  id: number;
  name: string;
  quiz_date: string;
  end_date: string;
  wrong_answer: number;
}

interface Question {
  id: number;
  question: string;
  option: { id: number; options: string }[];
}

type Member = ReturnType<typeof signIn>;

const listsOf = async (member: Member) =>
  (await member.post<Record<'quiz' | 'upcoming' | 'previous', Row[]>>('getQuiz')).data;

/** Plays a quiz and chooses the options with these texts. The other questions get no answer. */
async function play(member: Member, quiz_id: number, texts: string[]) {
  const { data } = await member.post<{ questions: Question[] }>('startQuiz', { quiz_id });
  // A question for which none of the texts fits is still sent, with option 0 and an empty text.
  const answers = data.questions.map(({ id, question, option }) => {
    const chosen = option.find(({ options }) => texts.includes(options));
    return {
      question_id: id,
      option_id: chosen?.id ?? 0,
      option_text: chosen?.options ?? '',
      question_text: question,
    };
  });
  return member.post('submitQuiz', { quiz_id, question_details: JSON.stringify(answers) });
}

interface Result {
  rank: number | '';
  quiz_result: { total_question: number; right_answer: number; wrong_answer: number };
}
const resultOf = async (member: Member, quiz_id: number) =>
  (await member.post<Result>('getResult', { quiz_id })).data;

const later = async (days: number, check: () => Promise<void>) => {
  // Only Date is replaced, so real timers keep running and requests can still complete. The mocked
  // time stands still at the chosen moment.
  mock.timers.enable({ apis: ['Date'], now: Date.now() + days * DAY });
  try {
    await check();
  } finally {
    // Runs even if the check fails, because a shifted clock would spoil the tests that follow.
    mock.timers.reset();
  }
};

test('members can join a quiz and play it, and get their ranks when it is over', async () => {
  const [ruth, daniel] = [signIn('ruth'), signIn('daniel')];
  const [{ id }] = (await listsOf(ruth)).upcoming;
  // Starting is refused before joining. Afterwards the quiz has moved to Ruth's own list.
  assert.equal((await ruth.post('startQuiz', { quiz_id: id })).status, 400);
  await ruth.post('bibleQuizEnroll', { quiz_id: id });
  assert.deepEqual(
    (await listsOf(ruth)).quiz.map((row) => row.id),
    [id],
  );

  const right = ['His share of the property', 'Feeding pigs', 'He runs to meet him'];
  // Ruth gives only two of the three right answers, and Daniel gives all three, which makes him
  // first and her second.
  assert.equal((await play(ruth, id, right.slice(1))).status, 200);
  await play(daniel, id, right);
  const { quiz_result, rank } = await resultOf(ruth, id);
  // A question without an answer counts as wrong.
  assert.deepEqual([quiz_result.right_answer, quiz_result.wrong_answer, rank], [2, 1, '']);
  assert.equal((await listsOf(ruth)).previous[0].wrong_answer, 1);
  // While the quiz is running there is no leaderboard, and the rank above is an empty string
  // instead of a number.
  assert.equal((await ruth.post('getLeaderBoad', { quiz_id: id })).status, 400);

  await later(3, async () => {
    assert.equal((await resultOf(ruth, id)).rank, 2);
    const board = await ruth.post<{ name: string }[]>('getLeaderBoad', { quiz_id: id });
    assert.deepEqual(
      board.data.map(({ name }) => name),
      ['Daniel Osei', 'Ruth Keller'],
    );
  });
});

test('answers that are sent twice count once, and different ones are refused', async () => {
  const daniel = signIn('daniel');
  const [{ id: quiz_id }] = (await listsOf(daniel)).quiz;
  const { data } = await daniel.post<{ questions: Question[] }>('startQuiz', { quiz_id });
  // Chooses the option at the same place for every question, so send(0) and send(1) give different
  // answers throughout.
  const send = (place: number) => {
    const rows = data.questions.map(({ id, option }) => ({
      question_id: id,
      option_id: option[place].id,
    }));
    return daniel.post('submitQuiz', { quiz_id, question_details: JSON.stringify(rows) });
  };
  // Text that isn't JSON is refused without using up the member's attempt: the proper answers are
  // still accepted next.
  assert.equal((await daniel.post('submitQuiz', { quiz_id, question_details: 'no' })).status, 400);
  assert.equal((await send(0)).status, 200);
  assert.equal((await send(0)).status, 200);
  assert.equal((await send(1)).status, 400);
});

test('there is always one current quiz, and there are others to join', async () => {
  // The values just before, at and just after two days test the moment of a change, where a gap or
  // an overlap could appear. 30 tests a date far ahead.
  for (const days of [0, 1.99, 2, 2.01, 30]) {
    await later(days, async () => {
      const { upcoming } = await listsOf(signIn('ruth'));
      const now = Date.now();
      // Of the five quizzes that Ruth can join, exactly one has begun, and it must not have ended.
      const begun = upcoming.filter(({ quiz_date }) => Date.parse(quiz_date) <= now);
      assert.equal(begun.length, 1, `${days} days on`);
      assert.ok(Date.parse(begun[0].end_date) > now);
      assert.equal(upcoming.length, 5);
    });
  }
});
