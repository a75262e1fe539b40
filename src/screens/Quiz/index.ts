export { QuizMain } from './QuizMain';
