/*
 * Defines the requests of the quiz screens, including those for the Bible texts they read. Each
 * entry names its path, the fields built from the caller's arguments, the shape the reply is read
 * with and the key it is stored under. Loading a result also refreshes the lists, as the quiz has
 * changed its place by then.
 */
import { ApiList } from '@/core/connection/ApiList';
import { type Answer, ask, type Question } from '@/core/connection/request';
import { storedValue } from '@/core/data/stored';
import { bibleBooks, bibleChapters, bibleVerses, readingPlan } from '@/core/records/bible';
import {
  leaderboard,
  previousQuiz,
  type QuizQuestionRecord,
  quizDetails,
  quizListing,
  quizQuestions,
  quizResult,
  submittedAnswers,
} from '@/core/records/quiz';
import { anything, type Id, record, type Shape } from '@/core/records/shape';

/** Sends a request of the quiz. For these, only the status 200 means success. */
export async function askQuiz<Data>(question: Question<Data>): Promise<Answer<Data>> {
  const answer = await ask(question);
  // The status comes from the reply itself and may be a number or a text, as "200" also converts
  // to 200. A missing status becomes NaN and so counts as refused.
  const isOther = answer.kind === 'done' && Number(answer.reply.status) !== 200;
  // Answers of another kind pass through unchanged, so callers can still tell a refusal from no
  // answer.
  return isOther ? { kind: 'refused', reply: answer.reply } : answer;
}

/**
 * Shared by the requests that need nothing but the quiz.
 */
const ofQuiz = (quiz_id: Id) => ({ quiz_id });

export const getQuizListing = storedValue({
  path: ApiList.GET_QUIZ,
  urlencoded: true,
  reads: quizListing,
  into: 'GET_QUIZ_LISTING',
  emptySaysNothing: true,
});

export const getQuizDetails = storedValue({
  path: ApiList.GET_QUIZ_DETAILS,
  urlencoded: true,
  fields: ofQuiz,
  reads: quizDetails,
  into: 'GET_QUIZ_DETAILS',
});

export const getPreviousQuiz = storedValue({
  path: ApiList.GET_PREVIOUS_QUIZ,
  urlencoded: true,
  fields: (page: number) => ({ page }),
  reads: previousQuiz,
  into: 'GET_PREVIOUS_QUIZ',
  outlivesLogin: true,
});

export const getReadHistory = storedValue({
  path: ApiList.GET_READ_HISTORY,
  urlencoded: true,
  fields: ofQuiz,
  reads: readingPlan,
  into: 'GET_READ_HISTORY',
  emptySaysNothing: true,
});

export const getBooks = storedValue({
  path: ApiList.GET_BOOKS,
  urlencoded: true,
  reads: bibleBooks,
  into: 'GET_BOOKS',
  emptySaysNothing: true,
});

export const getChapters = storedValue({
  path: ApiList.GET_CHAPTERS,
  urlencoded: true,
  fields: (book_id: Id) => ({ book_id }),
  reads: bibleChapters,
  into: 'GET_CHAPTERS',
  emptySaysNothing: true,
});

/** The verses of a chapter. If a quiz is given, only those of its reading plan. */
export const getVerses = storedValue({
  path: ApiList.GET_VERSES,
  urlencoded: true,
  // `quiz_id` stays undefined if no quiz is given.
  fields: (chapter_id: Id, quiz_id?: Id) => ({ chapter_id, quiz_id }),
  reads: bibleVerses,
  into: 'GET_VERSES',
});

export const getVersesDetails = storedValue({
  path: ApiList.GET_VERSES_DETAILS,
  urlencoded: true,
  // The verse comes first here, but the chapter comes first in `getVerses`. Both are of type `Id`,
  // so the compiler doesn't notice swapped arguments.
  fields: (verses_id: Id, chapter_id: Id) => ({ verses_id, chapter_id }),
  reads: anything,
  into: 'GET_VERSES_DETAILS',
  emptySaysNothing: true,
});

const started = record({ questions: quizQuestions });
/**
 * Takes the questions out of the record around them: `{ questions: [a, b] }` is read as `[a, b]`.
 * If the record can't be read, the result is undefined.
 */
const startedQuestions: Shape<QuizQuestionRecord[]> = {
  read: (given) => started.read(given)?.questions,
};

/**
 * Stores under the same key as `getQuizQuestions`, so the questions are found in one place whether
 * the quiz was just started or they were loaded again. That is why the reply is unwrapped first.
 */
export const startQuiz = storedValue({
  path: ApiList.START_QUIZ,
  urlencoded: true,
  fields: ofQuiz,
  reads: startedQuestions,
  into: 'GET_QUIZ_QUESTIONS',
  quiet: false,
});

export const getQuizQuestions = storedValue({
  path: ApiList.GET_QUIZ_QUESTIONS,
  urlencoded: true,
  fields: ofQuiz,
  reads: quizQuestions,
  into: 'GET_QUIZ_QUESTIONS',
});

export const getQuizResult = storedValue({
  path: ApiList.GET_QUIZ_RESULT,
  urlencoded: true,
  fields: ofQuiz,
  reads: quizResult,
  into: 'GET_QUIZ_RESULT',
  // A quiz with a result has moved to the previous ones.
  onValue: () => {
    // Neither load is waited for, so the result doesn't depend on them.
    void getQuizListing();
    // Asks for page 1 only.
    void getPreviousQuiz(1);
  },
});

export const getSubmittedAnswers = storedValue({
  path: ApiList.GET_SUBMITTED_ANSWERS,
  urlencoded: true,
  fields: ofQuiz,
  reads: submittedAnswers,
  into: 'GET_SUBMITTED_ANSWERS',
});

export const getQuizLeaderboard = storedValue({
  path: ApiList.GET_QUIZ_LEADERBOARD,
  urlencoded: true,
  fields: ofQuiz,
  reads: leaderboard,
  into: 'GET_QUIZ_LEADERBOARD',
});
