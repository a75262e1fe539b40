/*
 * Declares the store's values for quizzes and Bible reading. A row names the action type that sets
 * it, and the new value arrives in the action's `playload` field, the default of `key`.
 */
import type { BibleBook, BibleChapter, BibleVerse, ReadingPlanEntry } from '../../records/bible';
import type {
  LeaderboardEntry,
  PreviousQuiz,
  QuizDetails,
  QuizListing,
  QuizQuestionRecord,
  QuizResultRecord,
  SubmittedAnswerSheet,
} from '../../records/quiz';
import { key } from './slice';

/**
 * `previousQuizData` has an empty list of types, so `slice` maps no action to it and it stays
 * null.
 */
export const quizKeys = {
  quizData: key('GET_QUIZ_LISTING', null as QuizListing | null),
  previousQuizData: key<never, unknown>([], null),
  quizDetails: key('GET_QUIZ_DETAILS', null as QuizDetails | null),
  previousQuiz: key('GET_PREVIOUS_QUIZ', null as PreviousQuiz | null),
  readHistory: key('GET_READ_HISTORY', null as ReadingPlanEntry[] | null),
  verses: key('GET_VERSES', null as BibleVerse[] | null),
  versesDetails: key('GET_VERSES_DETAILS', null as unknown),
  quizQuestions: key('GET_QUIZ_QUESTIONS', null as QuizQuestionRecord[] | null),
  quizResult: key('GET_QUIZ_RESULT', null as QuizResultRecord | null),
  quizLeaderBoard: key('GET_QUIZ_LEADERBOARD', null as LeaderboardEntry[] | null),
  quizSubmittedAnswers: key('GET_SUBMITTED_ANSWERS', null as SubmittedAnswerSheet | null),
  books: key('GET_BOOKS', null as BibleBook[] | null),
  chapters: key('GET_CHAPTERS', null as BibleChapter[] | null),
};
