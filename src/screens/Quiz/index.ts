export { QuizMain } from './QuizMain';
export { QuizQuestion } from './QuizQuestion';
export { QuizResult } from './QuizResult';
export { ReviewAnswers } from './ReviewAnswers';
export { SubmitQuiz } from './SubmitQuiz';
