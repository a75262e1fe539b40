import dayjs from 'dayjs';

import { isPresent, type Member, memberById, sampleNamed } from '../members.ts';
import { untilReset } from '../table.ts';
import { MINUTE } from '../times.ts';
import { currentId, isClosed, type Quiz, quizById } from './quizzes.ts';
import { played } from './texts.ts';

/** A member who has joined a quiz, with the times and the answers. */
interface Part {
  member: number;
  quiz: number;
  started?: number;
  submitted?: number;
  /** The ids of the chosen options, by question. */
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

/** The number of right answers. A question without an answer counts as wrong. */
export const rightAnswers = ({ questions }: Quiz, { answers }: Part) =>
  questions.filter(({ id, right }) => answers.get(id) === right).length;

/** The quizzes for which a member has submitted answers, the latest first. */
export const playedBy = ({ id }: Member) =>
  [...parts.values()]
    .filter(({ member, submitted }) => member === id && submitted)
    .sort((a, b) => b.quiz - a.quiz)
    .map((part) => ({ part, quiz: quizById(part.quiz)! }));

/** The players of a quiz, the best first. With the same number of right answers, the faster one is better. */
export function ranking(quiz: Quiz) {
  // The answers can come later than the time limit, if the app was closed or had no connection.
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

/** The rank of a member, or 0 while other members can still submit answers. */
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
  // They have joined the current quiz, and the next one, for which they can read.
  for (const name of ['anna', 'daniel']) {
    for (const id of [currentId(), currentId() + 1]) join(sampleNamed(name), quizById(id)!);
  }
}
