import dayjs from 'dayjs';

import { isPresent, type Member, memberById, sampleNamed } from '../members.ts';
import { untilReset } from '../table.ts';
import { MINUTE } from '../times.ts';
import { currentId, isClosed, type Quiz, quizById } from './quizzes.ts';
import { played } from './texts.ts';

/** A member's part in a quiz, from joining to the answers. */
interface Part {
  member: number;
  quiz: number;
  started?: number;
  submitted?: number;
  /** The chosen options by their questions. */
  answers: Map<number, number>;
}

const parts = untilReset(new Map<string, Part>());
const keyOf = (member: number, quiz: number) => `${member} ${quiz}`;

export const partOf = ({ id: member }: Member, { id: quiz }: Quiz) =>
  parts.get(keyOf(member, quiz));

export function join({ id: member }: Member, { id: quiz }: Quiz): Part {
  const part = { member, quiz, answers: new Map() };
  parts.set(keyOf(member, quiz), part);
  return part;
}

/** What was not answered is wrong. */
export const rightAnswers = ({ questions }: Quiz, { answers }: Part) =>
  questions.filter(({ id, right }) => answers.get(id) === right).length;

/** Where a member has taken part, the latest first. */
export const playedBy = ({ id }: Member) =>
  [...parts.values()]
    .filter(({ member, submitted }) => member === id && submitted)
    .sort((a, b) => b.quiz - a.quiz)
    .map((part) => ({ part, quiz: quizById(part.quiz)! }));

/** Who took part, the best first: more right answers, then the shorter time. */
export function ranking(quiz: Quiz) {
  // Nobody plays for longer: the rest went by while the app was closed, or had no connection.
  const timeOf = ({ started = 0, submitted = 0 }: Part) =>
    Math.min(submitted - started, quiz.minutes * MINUTE);
  return [...parts.values()]
    .filter((part) => part.quiz === quiz.id && part.submitted)
    .map((part) => ({ part, member: memberById(part.member)! }))
    .filter(({ member }) => isPresent(member))
    .sort(
      (a, b) =>
        rightAnswers(quiz, b.part) - rightAnswers(quiz, a.part) || timeOf(a.part) - timeOf(b.part),
    )
    .map(({ member }, index) => ({ member, rank: index + 1 }));
}

/** Ranks are out when no more answers can come. */
export const rankIn = (quiz: Quiz, { id }: Member) =>
  isClosed(quiz) ? (ranking(quiz).find(({ member }) => member.id === id)?.rank ?? 0) : 0;

export function seedParts() {
  played.forEach((players, index) => {
    const quiz = quizById(currentId() - 1 - index)!;
    Object.entries(players).forEach(([name, wrong], place) => {
      const part = join(sampleNamed(name), quiz);
      part.started = dayjs(quiz.start)
        .add(place + 1, 'hour')
        .valueOf();
      part.submitted = part.started + (2 + place / 4) * MINUTE;
      quiz.questions.forEach(({ id, options, right }, number) => {
        const mistake = options.find((option) => option.id !== right)!;
        part.answers.set(id, number < wrong ? mistake.id : right);
      });
    });
  });
  // The quiz that is on, and the next one with its readings.
  for (const name of ['anna', 'daniel']) {
    for (const id of [currentId(), currentId() + 1]) join(sampleNamed(name), quizById(id)!);
  }
}
