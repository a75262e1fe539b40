import type {
  LocalQuizSave,
  QuizAnswerEntry,
  QuizListing,
  QuizQuestionRecord,
  QuizRecord,
} from '@/core/records/quiz';
import { type Id, isSame } from '@/core/records/shape';

import { timeOf } from './dates';

/** The message for members who try to change an answer after the time is up. */
export const TIME_IS_UP = 'Your time is up, please submit your answers.';

/** The id of the option for a question without an answer. */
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

/** Adds an empty answer for each question that has none. */
export const filledUp = (answers: QuizAnswerEntry[], questions: QuizQuestionRecord[]) => [
  ...answers,
  ...questions.slice(answers.length).map((question) => answerTo(question, OPEN)),
];

/** The stored answers of an interrupted attempt, up to the first one that doesn't match its question. */
export function answersBefore(
  { answers = [] }: Partial<LocalQuizSave>,
  questions: QuizQuestionRecord[],
): QuizAnswerEntry[] {
  const end = answers.findIndex(
    (answer, index) => !isSame(answer.question_id, questions[index]?.id),
  );
  return end < 0 ? answers : answers.slice(0, end);
}

/** The time that the member has left for the questions. It stops during interruptions. */
export const secondsLeft = ({ duration }: QuizRecord, saved?: LocalQuizSave) =>
  saved ? (saved.secondsLeft ?? saved.durationLeft * 60) : (duration || Infinity) * 60;

/** How many seconds before the end the answers are sent, so that they arrive in time. */
const ON_THE_WAY = 5;

/** Seconds until the quiz ends for everybody. */
export function secondsUntilEnd(end_date: string, now = Date.now()): number {
  const seconds = (timeOf(end_date) - now) / 1000 - ON_THE_WAY;
  return Number.isNaN(seconds) ? Infinity : Math.max(0, seconds);
}

export const wasSubmitted = ({ id }: LocalQuizSave, { previous }: QuizListing) =>
  previous.some((quiz) => isSame(quiz.id, id));

/** Whether an attempt can continue: it wasn't submitted yet, and the quiz isn't over. */
export const canGoOn = (saved: LocalQuizSave, listing: QuizListing | null) =>
  !(listing && wasSubmitted(saved, listing)) && Date.now() < timeOf(saved.end_date);
