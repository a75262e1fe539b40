import { filled, id, list, number, type Of, optional, record, reference, text } from './shape';

/** A quiz. Each answer has only some of these fields. Times are in the device's time zone, not in UTC. */
export const quizRecord = record({
  id,
  name: text,
  image: text,
  quiz_date: text,
  end_date: text,
  /** The last day to join. */
  enroll_date: text,
  /** How many minutes the member has for the questions. */
  duration: number,
  chapter_name: text,
  chapter_id: reference,
  /** HTML. */
  description: text,
  /** 1 if the member has joined the quiz. */
  enroll: number,
  /** The first and the last day of the reading plan; "" if there is no plan. */
  start_reading: text,
  end_reading: text,
  /** In days, perhaps with a fraction. */
  reading_duration: number,
  rank: number,
  wrong_answer: optional(number),
});
export interface QuizRecord extends Of<typeof quizRecord> {}

const quizzes = list<QuizRecord>(quizRecord);

/** The quizzes that the member has joined, those that are open to join, and earlier ones of the member. */
export const quizListing = {
  ...record({ quiz: quizzes, upcoming: quizzes, previous: quizzes }),
  empty: { quiz: [], upcoming: [], previous: [] },
};
export interface QuizListing extends Of<typeof quizListing> {}

const quizReward = record({ title: text, description: text, image: text });
export interface QuizReward extends Of<typeof quizReward> {}

export const quizDetails = record({ quiz: quizRecord, reward: list<QuizReward>(quizReward) });
export interface QuizDetails extends Of<typeof quizDetails> {}

/** The member's earlier quizzes of this year. */
export const previousQuiz = record({
  total_quiz_attempt: number,
  total_won: number,
  previous: quizzes,
});
export interface PreviousQuiz extends Of<typeof previousQuiz> {}

const quizOption = record({ id, options: text });
interface QuizOption extends Of<typeof quizOption> {}

const quizQuestion = record({
  id,
  question: text,
  option: filled(list<QuizOption>(quizOption)),
});
export interface QuizQuestionRecord extends Of<typeof quizQuestion> {}

export const quizQuestions = filled(list<QuizQuestionRecord>(quizQuestion));

/** The member's answer to a question, as it is sent to the server. The option 0 means no answer. */
export const quizAnswer = record({
  question_id: number,
  option_id: number,
  option_text: text,
  question_text: text,
});
export interface QuizAnswerEntry extends Of<typeof quizAnswer> {}

/** An unfinished quiz. Without `answers` and `secondsLeft` it starts at the first question. */
export const localQuizSave = record({
  duration: number,
  end_date: text,
  id,
  name: text,
  chapter_name: text,
  /** In whole minutes. */
  durationLeft: number,
  secondsLeft: optional(number),
  answers: optional(list<QuizAnswerEntry>(quizAnswer)),
});
export interface LocalQuizSave extends Of<typeof localQuizSave> {}

export const quizResult = record({
  quiz_name: text,
  /** "" or "0" until the ranks are published. */
  rank: text,
  quiz_result: record({
    total_question: number,
    right_answer: number,
    wrong_answer: number,
    rank: number,
    image: text,
  }),
});
export interface QuizResultRecord extends Of<typeof quizResult> {}

const submittedAnswer = record({ question: text, answer: text, correct_answer: text });
interface SubmittedAnswerRow extends Of<typeof submittedAnswer> {}

export const submittedAnswers = record({
  quiz_detail: record({ quiz_name: text, question_count: number, image: text }),
  question_answer: list<SubmittedAnswerRow>(submittedAnswer),
});
export interface SubmittedAnswerSheet extends Of<typeof submittedAnswers> {}

const leaderboardEntry = record({ rank: number, name: text, profile_image: text });
export interface LeaderboardEntry extends Of<typeof leaderboardEntry> {}

/** The best comes first. */
export const leaderboard = list<LeaderboardEntry>(leaderboardEntry);

/** A member wins with all answers right. */
export const hasWon = ({ quiz_result: { right_answer, total_question } }: QuizResultRecord) =>
  right_answer === total_question;

/** Whether the ranks of the quiz have been published. */
export const hasRanks = ({ rank }: QuizResultRecord) => rank !== '' && rank !== '0';
