/*
 * Serves the books, chapters and verses to members and times their reading sessions for a quiz.
 * One request opens a session in the shared `readings` table and returns its id, and a later
 * request sends that id back to close it. The history then lists the closed sessions with their
 * whole minutes. Opening needs a joined quiz and a day within its reading days, while closing
 * checks neither.
 */
import { type Area, done, forMember, refused } from '../frame.ts';
import { type Member, sampleNamed } from '../members.ts';
import { Table } from '../table.ts';
import { dateText, localText, MINUTE, now, timeOn } from '../times.ts';
import { books, chapters } from './bible.ts';
import { partOf } from './playing.ts';
import { currentId, type Quiz, quizById, readingDays } from './quizzes.ts';

interface Reading {
  id: number;
  member: number;
  quiz: number;
  start: number;
  /**
   * Absent while the reading is still running.
   */
  end?: number;
}

const readings = new Table<Reading>();

const readingsOf = ({ id: member }: Member, { id: quiz }: Quiz) =>
  readings.rows.filter((one) => one.member === member && one.quiz === quiz);

/**
 * A running reading counts as 0 minutes, since `end` falls back to `start`. Part minutes are
 * dropped, so 90 seconds give 1.
 */
const minutesOf = ({ start, end = start }: Reading) => Math.floor((end - start) / MINUTE);

/** What Anna has read for the next quiz: how many days ago, when, and for how long. */
const sample: [daysAgo: number, time: string, minutes: number][] = [
  [4, '07:10', 34],
  [3, '21:30', 12],
  [1, '06:45', 41],
];

function seed() {
  const member = sampleNamed('anna').id;
  for (const [days, time, minutes] of sample) {
    const start = timeOn(-days, time);
    // Added directly, without the checks in `start`. Once `planQuizzes` has set the current quiz
    // to begin a day ago, the next begins in two days, so its reading days run from four days ago
    // to tomorrow and include these samples.
    readings.add({ member, quiz: currentId() + 1, start, end: start + minutes * MINUTE });
  }
}

function start(member: Member, quiz: Quiz) {
  const { start_reading, end_reading } = readingDays(quiz);
  const today = dateText(now());
  if (!partOf(member, quiz)) return refused('Please join this quiz first.');
  // The days are compared as text, so `dateText` must give strings that sort by date. Both ends
  // are included: for a quiz beginning on the 10th, the 4th to the 9th count.
  if (today < start_reading || today > end_reading) {
    return refused(`Readings for this quiz count from ${start_reading} to ${end_reading}.`);
  }
  const { id } = readings.add({ member: member.id, quiz: quiz.id, start: now() });
  return done({ read_id: id }, { message: 'Enjoy your reading.' });
}

function stop(member: Member, quiz: Quiz, id: string) {
  // Searching just this member's readings for this quiz keeps members from ending each other's. An
  // id that isn't a number becomes NaN and matches nothing.
  const reading = readingsOf(member, quiz).find((one) => one.id === Number(id));
  if (!reading) return refused('There is no such reading.');
  // The app may repeat the request after a lost answer. The first end counts.
  reading.end ??= now();
  return done();
}

/** The texts of the Bible, and how long members have read for a quiz. */
export const reading: Area = {
  seed,
  paths: {
    'api/getBook': forMember(() => done(books.map(({ id, name }) => ({ id, book_name: name })))),

    'api/getChapter': forMember(({ fields }) =>
      done(
        chapters
          .filter(({ book }) => book === Number(fields.book_id))
          .map(({ id, name }) => ({ id, chapter_name: name })),
      ),
    ),

    'api/getVerses': forMember(({ fields }) =>
      done(chapters.find(({ id }) => id === Number(fields.chapter_id))?.verses),
    ),

    'api/getVersesDetails': forMember(({ fields }) => {
      const verses = chapters.flatMap((chapter) => chapter.verses);
      return done(verses.find(({ verses_id }) => verses_id === Number(fields.verses_id)));
    }),

    'api/addBookReadHistory': forMember(({ member, fields }) => {
      const quiz = quizById(fields.quiz_id);
      if (!quiz) return refused('There is no such quiz.');
      // Any value other than the text '1', even a missing one, starts a new reading.
      return fields.is_ended === '1' ? stop(member, quiz, fields.read_id) : start(member, quiz);
    }),

    'api/getBookReadHistory': forMember(({ member, fields }) => {
      const quiz = quizById(fields.quiz_id);
      if (!quiz) return refused('There is no such quiz.');
      // Readings without an end are left out until they are stopped.
      const ended = readingsOf(member, quiz).filter(({ end }) => end);
      return done(
        ended.map((one) => ({
          id: one.id,
          start_time: localText(one.start),
          end_time: localText(one.end),
          total_time: minutesOf(one),
        })),
      );
    }),
  },
};
