import dayjs from 'dayjs';

import { sceneImage } from '../media/index.ts';
import { DAY, dateText, localText, MINUTE } from '../times.ts';
import { chapterNamed } from './bible.ts';
import { quizTexts, rewards } from './texts.ts';

/** How many days a quiz lasts. The next one begins when it ends. */
const LENGTH = 3;
/** For how many days members read for a quiz before it begins. */
const READING_DAYS = 6;
/** How many coming quizzes members can already join. */
const AHEAD = 4;
/** The number of the current quiz when the server starts. It has the first text. */
const FIRST = 4 * quizTexts.length;

export interface Quiz {
  id: number;
  name: string;
  chapter: string;
  image: string;
  minutes: number;
  description: string;
  questions: Question[];
  start: number;
  end: number;
}

interface Question {
  id: number;
  question: string;
  options: { id: number; text: string }[];
  /** The id of the right option. */
  right: number;
}

/** When the quiz with the number `FIRST` began. */
let begin = dayjs();

export const planQuizzes = () => (begin = dayjs().startOf('hour').subtract(1, 'day'));

const startOf = (id: number) => begin.add((id - FIRST) * LENGTH, 'day').valueOf();

/**
 * Makes a question from its texts. The right answer comes first there, so it is moved to another position.
 */
function questionOf([question, ...answers]: string[], index: number, quiz: number): Question {
  const id = quiz * 100 + index + 1;
  const turn = (quiz + index * 3 + 1) % answers.length;
  const turned = [...answers.slice(turn), ...answers.slice(0, turn)];
  const idAt = (place: number) => id * 10 + place;
  return {
    id,
    question,
    options: turned.map((text, place) => ({ id: idAt(place), text })),
    right: idAt(turned.indexOf(answers[0])),
  };
}

/** Returns the quiz with a number. There is no last quiz, because the texts are repeated. */
export function quizById(given: unknown): Quiz | undefined {
  const id = Number(given);
  if (!Number.isInteger(id) || id < 1 || id > currentId() + AHEAD) return undefined;
  const { questions, scene, ...text } = quizTexts[id % quizTexts.length];
  return {
    ...text,
    id,
    image: sceneImage(scene),
    questions: questions.map((row, index) => questionOf(row, index, id)),
    start: startOf(id),
    end: startOf(id + 1),
  };
}

/** The number of the current quiz. */
export function currentId() {
  const id = FIRST + Math.floor(dayjs().diff(begin, 'day', true) / LENGTH);
  return startOf(id + 1) <= Date.now() ? id + 1 : id;
}

/** The current quiz and the coming ones. */
export const openQuizzes = () =>
  Array.from({ length: AHEAD + 1 }, (_, index) => quizById(currentId() + index)!);

export const hasBegun = ({ start }: Quiz) => start <= Date.now();
export const isOver = ({ end }: Quiz) => end <= Date.now();
/**
 * Whether no more answers are accepted. This is a minute after the end, since answers may take some time to
 * arrive.
 */
export const isClosed = ({ end }: Quiz) => end + MINUTE <= Date.now();

/** The first and the last day on which members read for a quiz. */
export const readingDays = ({ start }: Quiz) => ({
  start_reading: dateText(start - READING_DAYS * DAY),
  end_reading: dateText(start - DAY),
});

export function quizRecord(quiz: Quiz) {
  const { id, name, image, start, end, minutes, chapter } = quiz;
  return {
    id,
    name,
    image,
    quiz_date: localText(start),
    end_date: localText(end),
    enroll_date: dateText(end),
    duration: minutes,
    chapter_name: chapter,
    chapter_id: chapterNamed(chapter).id,
  };
}

export function quizDetails(quiz: Quiz, isJoined: boolean) {
  const { id, description, questions, chapter, minutes } = quiz;
  const prize = (place: number) => {
    const [title, text, scene] = rewards[(id + place) % rewards.length];
    return { title, description: text, image: sceneImage(scene) };
  };
  return {
    quiz: {
      ...quizRecord(quiz),
      ...readingDays(quiz),
      reading_duration: READING_DAYS,
      description:
        `<p>${description}</p><p>Read <b>${chapter}</b> beforehand. ` +
        `You have <b>${minutes} minutes</b> for ${questions.length} questions.</p>`,
      enroll: isJoined ? 1 : 0,
    },
    reward: [prize(0), prize(1), prize(2)],
  };
}
