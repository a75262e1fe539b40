import { key } from '../slice';

export const quizKeys = {
  quizData: key('GET_QUIZ_LISTING', null as unknown),
  previousQuizData: key<never, unknown>([], null),
  quizDetails: key('GET_QUIZ_DETAILS', null as unknown),
  previousQuiz: key('GET_PREVIOUS_QUIZ', null as unknown),
  readHistory: key('GET_READ_HISTORY', null as unknown),
  verses: key('GET_VERSES', null as unknown),
  versesDetails: key('GET_VERSES_DETAILS', null as unknown),
  quizQuestions: key('GET_QUIZ_QUESTIONS', null as unknown),
  quizResult: key('GET_QUIZ_RESULT', null as unknown),
  quizLeaderBoard: key('GET_QUIZ_LEADERBOARD', null as unknown),
  quizSubmittedAnswers: key('GET_SUBMITTED_ANSWERS', null as unknown),
  books: key('GET_BOOKS', null as unknown),
  chapters: key('GET_CHAPTERS', null as unknown),
};
