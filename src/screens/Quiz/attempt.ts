import type {
  LocalQuizSave,
  QuizListing,
  QuizAnswerEntry,
  QuizQuestionRecord,
  QuizRecord,
} from '@/core/records/quiz';
import { type Id, isSame } from '@/core/records/shape';

import { timeOf } from './dates';

/** Nobody changes an answer once the clock stands at 00:00. */
export const TIME_IS_UP = 'Your time is up, please submit your answers.';

/** Stands for the option where a question is left open. */
export const OPEN = 0;

/** An answer as the server wants it. */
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

/** The answers, and an open one for each question that has none. */
export const filledUp = (answers: QuizAnswerEntry[], questions: QuizQuestionRecord[]) => [
  ...answers,
  ...questions.slice(answers.length).map((question) => answerTo(question, OPEN)),
];

/** What was answered before an interruption, up to where it no longer fits the questions. */
export function answersBefore(
  { answers = [] }: Partial<LocalQuizSave>,
  questions: QuizQuestionRecord[],
): QuizAnswerEntry[] {
  const end = answers.findIndex(
    (answer, index) => !isSame(answer.question_id, questions[index]?.id),
  );
  return end < 0 ? answers : answers.slice(0, end);
}

/** The member's own time, which goes on where it was interrupted; without one, only the quiz's end counts. */
export const secondsLeft = ({ duration }: QuizRecord, saved?: LocalQuizSave) =>
  saved ? (saved.secondsLeft ?? saved.durationLeft * 60) : (duration || Infinity) * 60;

/** What answers need to arrive before the quiz closes. */
const ON_THE_WAY = 5;

/** Seconds until the quiz itself ends, whatever time the member has left. */
export function secondsUntilEnd(end_date: string, now = Date.now()): number {
  const seconds = (timeOf(end_date) - now) / 1000 - ON_THE_WAY;
  return Number.isNaN(seconds) ? Infinity : Math.max(0, seconds);
}

export const wasSubmitted = ({ id }: LocalQuizSave, { previous }: QuizListing) =>
  previous.some((quiz) => isSame(quiz.id, id));

/** Whether an attempt can still go on: not once it was submitted, nor after the quiz's end. */
export const canGoOn = (saved: LocalQuizSave, listing: QuizListing | null) =>
  !(listing && wasSubmitted(saved, listing)) && Date.now() < timeOf(saved.end_date);
