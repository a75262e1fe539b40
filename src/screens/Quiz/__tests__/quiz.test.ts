/*
 * Checks the rules of an attempt: the form in which answers are sent, which stored answers survive
 * an interruption, how much time is left and whether the member can go on. Records pass through
 * the same readers as in the app, and fixed dates around NOW make the results exact.
 */
import { localQuizSave, quizListing, quizQuestions, quizRecord } from '@/core/records/quiz';
import { fromLocal } from '@/core/text/time';

import {
  answersBefore,
  answerTo,
  canGoOn,
  filledUp,
  secondsLeft,
  secondsUntilEnd,
} from '../attempt';
import { remaining } from '../dates';

/**
 * The ids mix numbers and a string, so matching has to work across both types. The options get the
 * ids 71, 81 and 91.
 */
const questions = quizQuestions.read(
  [7, '8', 9].map((id) => ({
    id,
    question: `Question ${id}`,
    option: [{ id: `${id}1`, options: 'Yes' }],
  })),
)!;
const [first, second, third] = questions;
const NOW = fromLocal('2027-01-01 12:00:00').valueOf();

const save = (more: object = {}) =>
  localQuizSave.read({ id: 5, durationLeft: 3, end_date: '2027-01-01 12:10:00', ...more })!;

test('answers are sent as numbers, with 0 for a question without an answer', () => {
  expect(filledUp([answerTo(first, 71)], questions.slice(0, 2))).toEqual([
    { question_id: 7, option_id: 71, option_text: 'Yes', question_text: 'Question 7' },
    { question_id: 8, option_id: 0, option_text: '', question_text: 'Question 8' },
  ]);
});

test('an attempt continues with the stored answers that still match its questions', () => {
  const given = [answerTo(first, 71), answerTo(second, '81'), answerTo(third, 0)];
  // The round trip through JSON turns the answers into plain data, as storing them as text would.
  const saved = save(JSON.parse(JSON.stringify({ answers: given })));
  expect(answersBefore(saved, questions)).toEqual(given);
  // Without the second question, the answer to 8 meets question 9 at index 1, so only the first
  // answer is kept.
  expect(answersBefore(saved, [first, third])).toEqual(given.slice(0, 1));
  expect(answersBefore(save(), questions)).toEqual([]);
});

test('the remaining time continues after an interruption, and ends before the quiz', () => {
  const quiz = quizRecord.read({ id: 5, duration: '8' })!;
  expect(secondsLeft(quiz)).toBe(480);
  expect(secondsLeft(quizRecord.read({ id: 5, duration: null })!)).toBe(Infinity);
  expect(secondsLeft(quiz, save())).toBe(180);
  expect(secondsLeft(quiz, save({ secondsLeft: 199 }))).toBe(199);
  // A stored 0 must count as no time left and not fall back to the 3 minutes in durationLeft.
  expect(secondsLeft(quiz, save({ secondsLeft: 0 }))).toBe(0);
  // 60 seconds remain until the end, less the 5 kept for sending.
  expect(secondsUntilEnd('2027-01-01 12:01:00', NOW)).toBe(55);
  expect(secondsUntilEnd('2027-01-01 11:00:00', NOW)).toBe(0);
  expect(secondsUntilEnd('', NOW)).toBe(Infinity);
});

test.each([
  ['before the end', {}, [], true],
  ['once it is submitted', {}, [{ id: '5' }], false],
  ['while another one is', {}, [{ id: 6 }], true],
  ['after the end', { end_date: '2027-01-01 12:00:00' }, [], false],
])('whether an attempt can continue: %s', (_, saved, previous, can) => {
  // canGoOn reads the clock itself. An end equal to NOW already counts as over.
  jest.spyOn(Date, 'now').mockReturnValue(NOW);
  expect(canGoOn(save(saved), quizListing.read({ previous })!)).toBe(can);
});

// Parts of a minute are dropped. 26 hours and 3 minutes become 1 day, 2 hours and 3 minutes.
test.each([
  [0, '00 00 00'],
  [-5, '00 00 00'],
  [NaN, '00 00 00'],
  [59_999, '00 00 00'],
  [((24 + 2) * 60 + 3) * 60_000, '01 02 03'],
  [120 * 86_400_000, '120 00 00'],
])('%d ms are %s', (ms, shown) => {
  expect(
    remaining(ms)
      .map(({ text }) => text)
      .join(' '),
  ).toBe(shown);
});
