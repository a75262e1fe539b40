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
import type { Id } from '../../records/shape';
import { key } from './slice';

/** A value, and what it was asked for: the answers of one quiz are none to the next. */
export interface Kept<Value> {
  of: Id | undefined;
  value: Value;
}

const none = <Value>() => null as Kept<Value> | null;

export const quizKeys = {
  quizData: key('GET_QUIZ_LISTING', none<QuizListing>()),
  previousQuizData: key<never, unknown>([], null),
  quizDetails: key('GET_QUIZ_DETAILS', none<QuizDetails>()),
  previousQuiz: key('GET_PREVIOUS_QUIZ', none<PreviousQuiz>()),
  readHistory: key('GET_READ_HISTORY', none<ReadingPlanEntry[]>()),
  verses: key('GET_VERSES', none<BibleVerse[]>()),
  versesDetails: key('GET_VERSES_DETAILS', none<unknown>()),
  quizQuestions: key('GET_QUIZ_QUESTIONS', none<QuizQuestionRecord[]>()),
  quizResult: key('GET_QUIZ_RESULT', none<QuizResultRecord>()),
  quizLeaderBoard: key('GET_QUIZ_LEADERBOARD', none<LeaderboardEntry[]>()),
  quizSubmittedAnswers: key('GET_SUBMITTED_ANSWERS', none<SubmittedAnswerSheet>()),
  books: key('GET_BOOKS', none<BibleBook[]>()),
  chapters: key('GET_CHAPTERS', none<BibleChapter[]>()),
};
