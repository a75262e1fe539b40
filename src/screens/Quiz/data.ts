import { ApiList } from '@/core/connection/ApiList';
import { type Answer, ask, type FormFields, type Question } from '@/core/connection/request';
import { sameLogin } from '@/core/connection/session';
import { inTurn } from '@/core/data/answers';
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
import { anything, type Id, isSame, record, type Shape } from '@/core/records/shape';
import type { Kept } from '@/core/store/keys/quiz';
import { type ActionType, change, current, Store, type TypesFor } from '@/core/store/Store';

/** Asks one of the quiz's own paths, where no other status than 200 is a success. */
export async function askQuiz<Data>(question: Question<Data>): Promise<Answer<Data>> {
  const answer = await ask(question);
  const isOther = answer.kind === 'done' && Number(answer.reply.status) !== 200;
  return isOther ? { kind: 'refused', reply: answer.reply } : answer;
}

interface Row<Given extends unknown[], Value> {
  path: string;
  /** The first value given says what is asked for. */
  fields?: (...given: Given) => FormFields;
  reads: Shape<Value>;
  into: TypesFor<Kept<Value>>;
  /** A success without content leaves what is known. */
  leaves?: boolean;
  /** Its refusal is said: the member has pressed for it. */
  isSaid?: boolean;
  /** A login that is over doesn't end by this. */
  outlivesLogin?: boolean;
  after?: () => void;
}

const hasContent = (data: unknown) => data !== undefined && data !== null && data !== '';

/** A function that asks for a value and keeps it in the store, beside the id that it was asked for. */
function asks<Given extends (Id | undefined)[], Value>(row: Row<Given, Value>) {
  const { path, fields, reads, leaves, isSaid, outlivesLogin, after } = row;
  const into = row.into as ActionType;
  const turns = inTurn();
  let onItsWay: { fits: (given: Given) => boolean; answer: Promise<Value | null> } | null = null;

  /** What is known of the same id. */
  const known = (of?: Id) => {
    const kept = current(into) as Kept<Value> | null;
    return kept && isSame(kept.of, of) ? kept.value : null;
  };

  async function load(given: Given): Promise<Value | null> {
    const [of] = given;
    const counts = turns.ask();
    const answer = await askQuiz({
      path,
      fields: fields?.(...given),
      reads,
      plain: true,
      quiet: isSaid ? false : 'refusals',
      outlivesLogin,
      isWanted: sameLogin(),
    });
    if (answer.kind !== 'done') return null;
    const old = leaves && !hasContent(answer.reply.data) ? known(of) : null;
    const value = old ?? answer.data;
    if (counts()) Store.dispatch(change(into, { of, value } as never));
    after?.();
    return value;
  }

  /** Gives what came, if anything did. */
  function request(...given: Given): Promise<Value | null> {
    const isSameLogin = sameLogin();
    const fits = (other: Given) => isSameLogin() && other.join() === given.join();
    const mine = { fits, answer: load(given) };
    onItsWay = mine;
    void mine.answer.finally(() => {
      if (onItsWay === mine) onItsWay = null;
    });
    return mine.answer;
  }

  /** Waits for the same question where it is on its way: whoever opens a screen may ask before it does. */
  const join = (...given: Given) => (onItsWay?.fits(given) ? onItsWay.answer : request(...given));

  return Object.assign(request, { join, known });
}

export type Asks<Given extends (Id | undefined)[], Value> = ReturnType<typeof asks<Given, Value>>;

const ofQuiz = (quiz_id: Id) => ({ quiz_id });

export const getQuizListing = asks({
  path: ApiList.GET_QUIZ,
  reads: quizListing,
  into: 'GET_QUIZ_LISTING',
  leaves: true,
});

export const getQuizDetails = asks({
  path: ApiList.GET_QUIZ_DETAILS,
  fields: ofQuiz,
  reads: quizDetails,
  into: 'GET_QUIZ_DETAILS',
});

export const getPreviousQuiz = asks({
  path: ApiList.GET_PREVIOUS_QUIZ,
  fields: (page: number) => ({ page }),
  reads: previousQuiz,
  into: 'GET_PREVIOUS_QUIZ',
  outlivesLogin: true,
});

export const getReadHistory = asks({
  path: ApiList.GET_READ_HISTORY,
  fields: ofQuiz,
  reads: readingPlan,
  into: 'GET_READ_HISTORY',
  leaves: true,
});

export const getBooks = asks({
  path: ApiList.GET_BOOKS,
  reads: bibleBooks,
  into: 'GET_BOOKS',
  leaves: true,
});

export const getChapters = asks({
  path: ApiList.GET_CHAPTERS,
  fields: (book_id: Id) => ({ book_id }),
  reads: bibleChapters,
  into: 'GET_CHAPTERS',
  leaves: true,
});

/** Those of a quiz's reading plan, where a quiz is given. */
export const getVerses = asks({
  path: ApiList.GET_VERSES,
  fields: (chapter_id: Id, quiz_id?: Id) => ({ chapter_id, quiz_id }),
  reads: bibleVerses,
  into: 'GET_VERSES',
});

export const getVersesDetails = asks({
  path: ApiList.GET_VERSES_DETAILS,
  fields: (verses_id: Id, chapter_id: Id) => ({ verses_id, chapter_id }),
  reads: anything,
  into: 'GET_VERSES_DETAILS',
  leaves: true,
});

const started = record({ questions: quizQuestions });
const startedQuestions: Shape<QuizQuestionRecord[]> = {
  read: (given) => started.read(given)?.questions,
};

export const startQuiz = asks({
  path: ApiList.START_QUIZ,
  fields: ofQuiz,
  reads: startedQuestions,
  into: 'GET_QUIZ_QUESTIONS',
  isSaid: true,
});

export const getQuizQuestions = asks({
  path: ApiList.GET_QUIZ_QUESTIONS,
  fields: ofQuiz,
  reads: quizQuestions,
  into: 'GET_QUIZ_QUESTIONS',
});

export const getQuizResult = asks({
  path: ApiList.GET_QUIZ_RESULT,
  fields: ofQuiz,
  reads: quizResult,
  into: 'GET_QUIZ_RESULT',
  // A result puts its quiz among those that are over.
  after: () => {
    void getQuizListing();
    void getPreviousQuiz(1);
  },
});

export const getSubmittedAnswers = asks({
  path: ApiList.GET_SUBMITTED_ANSWERS,
  fields: ofQuiz,
  reads: submittedAnswers,
  into: 'GET_SUBMITTED_ANSWERS',
});

export const getQuizLeaderboard = asks({
  path: ApiList.GET_QUIZ_LEADERBOARD,
  fields: ofQuiz,
  reads: leaderboard,
  into: 'GET_QUIZ_LEADERBOARD',
});
