import type {
  LocalQuizSave,
  QuizAnswerEntry,
  QuizListing,
  QuizQuestionRecord,
  QuizRecord,
} from '@/core/records/quiz';
import { type Id, isSame } from '@/core/records/shape';

import { timeOf } from './dates';

/** For members who try to change an answer once the clock shows 00:00. */
export const TIME_IS_UP = 'Your time is up, please submit your answers.';

/** The option of a question that wasn't answered. */
export const OPEN = 0;

/** An answer in the form that the server expects. */
export function answerTo(
  { id, question, option }: QuizQuestionRecord,
  chosen: Id,
): QuizAnswerEntry {
  const found = option.find((one) => isSame(one.id, chosen));
  return {
    question_id: Number(id),
    option_id: Number(found?.id ?? OPEN),
    option_text: found?.options ?? '',
    question_text: question,
  };
}

/** Completes the answers with an open one for each question that has none. */
export const filledUp = (answers: QuizAnswerEntry[], questions: QuizQuestionRecord[]) => [
  ...answers,
  ...questions.slice(answers.length).map((question) => answerTo(question, OPEN)),
];

/** The answers from before an interruption, up to the first one that doesn't match its question. */
export function answersBefore(
  { answers = [] }: Partial<LocalQuizSave>,
  questions: QuizQuestionRecord[],
): QuizAnswerEntry[] {
  const end = answers.findIndex(
    (answer, index) => !isSame(answer.question_id, questions[index]?.id),
  );
  return end < 0 ? answers : answers.slice(0, end);
}

/** The time that the member has left. It stops during an interruption, and may be unlimited. */
export const secondsLeft = ({ duration }: QuizRecord, saved?: LocalQuizSave) =>
  saved ? (saved.secondsLeft ?? saved.durationLeft * 60) : (duration || Infinity) * 60;

/** Seconds for the answers to reach the server before the quiz ends. */
const ON_THE_WAY = 5;

/** Seconds until the quiz itself ends, whatever time the member has left. */
export function secondsUntilEnd(end_date: string, now = Date.now()): number {
  const seconds = (timeOf(end_date) - now) / 1000 - ON_THE_WAY;
  return Number.isNaN(seconds) ? Infinity : Math.max(0, seconds);
}

export const wasSubmitted = ({ id }: LocalQuizSave, { previous }: QuizListing) =>
  previous.some((quiz) => isSame(quiz.id, id));

/** Whether an attempt can continue: it wasn't submitted yet, and the quiz isn't over. */
export const canGoOn = (saved: LocalQuizSave, listing: QuizListing | null) =>
  !(listing && wasSubmitted(saved, listing)) && Date.now() < timeOf(saved.end_date);
