/*
 * Answers the app's requests about quizzes, from listing and joining them to results and ranks.
 * Two wrappers do the common checks: aboutQuiz finds the quiz, and afterwards, built on it, also
 * demands submitted answers. What a member has done in a quiz is kept in one part object, which
 * the handlers change in place: joining creates it, starting sets started, and submitting sets
 * answers and submitted. The calls have to come in that order, because each step refuses if the
 * one before it is missing. Ranks and right answers are held back until isClosed says that the
 * quiz is closed.
 */
import dayjs from 'dayjs';

import {
  type Area,
  done,
  forMember,
  type MemberCall,
  paged,
  refused,
  type Reply,
} from '../frame.ts';
import type { Member } from '../members.ts';
import { dateText } from '../times.ts';
import { join, partOf, playedBy, ranking, rankIn, rightAnswers, seedParts } from './playing.ts';
import {
  hasBegun,
  isClosed,
  isOver,
  openQuizzes,
  planQuizzes,
  type Quiz,
  quizById,
  quizDetails,
  quizRecord,
} from './quizzes.ts';

/** Wraps a handler for requests about one quiz. */
const aboutQuiz = (answer: (call: MemberCall & { quiz: Quiz }) => Reply) =>
  forMember((call) => {
    // The id comes from the request and may match nothing, so the lookup is done once here.
    // Handlers inside this wrapper can use call.quiz without testing it.
    const quiz = quizById(call.fields.quiz_id);
    return quiz ? answer({ ...call, quiz }) : refused('There is no such quiz.');
  });

/** Wraps a handler that only members who have submitted their answers may call. */
const afterwards = (
  answer: (given: {
    member: Member;
    quiz: Quiz;
    /**
     * Never undefined here, because the wrapper refuses members without a part before it calls the
     * handler.
     */
    part: NonNullable<ReturnType<typeof partOf>>;
  }) => unknown,
) =>
  aboutQuiz(({ member, quiz }) => {
    // A member who never joined has no part, and one who joined but hasn't submitted has a part
    // without a submitted time. Both get the same refusal. The handler returns plain data, and the
    // wrapper puts it into the reply.
    const part = partOf(member, quiz);
    return part?.submitted
      ? done(answer({ member, quiz, part }))
      : refused('You have not taken part in this quiz.');
  });

/**
 * Adds the member's own result to the public record of each quiz played. Whatever rightAnswers
 * doesn't count is wrong, so a question left open counts against the member: with 10 questions and
 * 7 right, wrong_answer is 3. A value of 0 therefore means a perfect result, and
 * api/getpreviousquiz counts its wins by that.
 */
const playedRecords = (member: Member) =>
  playedBy(member).map(({ quiz, part }) => ({
    ...quizRecord(quiz),
    rank: rankIn(quiz, member),
    wrong_answer: quiz.questions.length - rightAnswers(quiz, part),
  }));

/**
 * Copies the fields one by one instead of spreading the question, because a question also holds
 * right, the id of the correct option. A spread would send the solution along with the question.
 * In the reply, the list of choices is called option, and the text of each choice is called
 * options.
 */
const questionsOf = ({ questions }: Quiz) =>
  questions.map(({ id, question, options }) => ({
    id,
    question,
    option: options.map((option) => ({ id: option.id, options: option.text })),
  }));

/**
 * Reads the answers from a form: the ids of the chosen options by question. Returns null if that isn't
 * possible.
 */
function readAnswers(given = ''): Map<number, number> | null {
  // The try covers the reading of the rows as well as the parsing. Valid JSON of another shape,
  // such as null or a single object, has no map method to call, so it throws and ends in the catch
  // too.
  try {
    const rows = JSON.parse(given) as { question_id: number; option_id: number }[];
    // If a question comes twice, the later row wins: the pairs (3, 1) and (3, 2) leave option 2
    // for question 3. The ids aren't compared with the quiz here. Rows for unknown questions do no
    // harm to the comparison in api/submitQuiz, which goes through the quiz's own questions.
    return new Map(rows.map(({ question_id, option_id }) => [question_id, option_id]));
  } catch {
    // Null means unreadable and is different from an empty map, which is a valid form without any
    // answers.
    return null;
  }
}

/** The Bible quizzes: joining and playing them, and the results. */
export const quiz: Area = {
  seed: () => {
    planQuizzes();
    seedParts();
  },

  // Gives at most one piece of news per round: round 0 takes the first closed quiz that the member
  // played, round 1 the second. Once the rounds run past the end, the slice is empty and so is the
  // result. The filter has to come before the slice, or a quiz that is still running would use up
  // a round.
  news: (member, round) =>
    playedBy(member)
      .filter((played) => isClosed(played.quiz))
      .slice(round, round + 1)
      .map(({ quiz: { id, name, image } }) => ({
        from: member,
        type: '12',
        subject: 'Bible quiz',
        message: `The ranks of "${name}" are out. See how you did.`,
        other: id,
        image,
      })),

  paths: {
    'api/getQuiz': forMember(({ member }) => {
      // Pairs each open quiz with the member's part, so that the two lists below are split by the
      // same lookup. Joined but not submitted goes to quiz, and not joined goes to upcoming. An
      // open quiz whose answers are already in appears in neither of them.
      const open = openQuizzes().map((one) => ({ one, part: partOf(member, one) }));
      return done({
        quiz: open.filter(({ part }) => part && !part.submitted).map(({ one }) => quizRecord(one)),
        upcoming: open.filter(({ part }) => !part).map(({ one }) => quizRecord(one)),
        previous: playedRecords(member),
      });
    }),

    'api/getQuizDetails': aboutQuiz((call) =>
      done(quizDetails(call.quiz, partOf(call.member, call.quiz) !== undefined)),
    ),

    'api/getpreviousquiz': forMember(({ member, fields }) => {
      // Keeps the whole list, since the two totals must not depend on the page asked for.
      const all = playedRecords(member);
      // The dates are compared as they stand, without parsing. This works as long as quiz_date has
      // the form that dateText gives and that form sorts by time. A quiz dated exactly one year
      // ago is no longer counted, because the comparison is strict.
      const yearAgo = dateText(dayjs().subtract(1, 'year'));
      const recent = all.filter(({ quiz_date }) => quiz_date > yearAgo);
      // The pages are cut from all quizzes, not only from those of the last year. The list can
      // therefore hold more quizzes than total_quiz_attempt says. What paged returns besides the
      // items goes into the reply next to the data.
      const { items, ...pages } = paged(all, fields.page);
      return done(
        {
          total_quiz_attempt: recent.length,
          total_won: recent.filter(({ wrong_answer }) => wrong_answer === 0).length,
          previous: items,
        },
        pages,
      );
    }),

    'api/bibleQuizEnroll': aboutQuiz((call) => {
      // Tested before the part is looked up, so a repeated request is refused as well once the
      // quiz is over, even if the member joined in time.
      if (isOver(call.quiz)) return refused('This quiz is over.');
      // The request may be repeated after a lost answer.
      if (!partOf(call.member, call.quiz)) join(call.member, call.quiz);
      return done('', { message: `You have joined "${call.quiz.name}".` });
    }),

    'api/startQuiz': aboutQuiz((call) => {
      // The checks run from the most basic to the most specific, and the first that fails decides
      // the message. Nothing is changed until all of them have passed, so a refused start leaves
      // no started time behind. That matters because api/getQuizQuestion and api/submitQuiz take
      // started as proof of a proper start.
      const part = partOf(call.member, call.quiz);
      if (!part) return refused('Please join this quiz first.');
      if (!hasBegun(call.quiz)) return refused('This quiz has not begun yet.');
      if (isOver(call.quiz)) return refused('This quiz is over.');
      if (part.submitted) return refused('You have already taken part in this quiz.');
      // Sets the time only if there is none yet. A member who opens the quiz again before
      // submitting gets the questions once more but keeps the first starting time, so a second
      // call can't turn back the clock.
      part.started ??= Date.now();
      return done({ questions: questionsOf(call.quiz) });
    }),

    'api/getQuizQuestion': aboutQuiz((call) =>
      partOf(call.member, call.quiz)?.started
        ? done(questionsOf(call.quiz))
        : refused('Please start this quiz first.'),
    ),

    'api/submitQuiz': aboutQuiz((call) => {
      const part = partOf(call.member, call.quiz);
      // Read before the checks, but a failure is reported only after the test for started. A
      // member who hasn't started is told that first, whatever the form contains.
      const answers = readAnswers(call.fields.question_details);
      if (!part?.started) return refused('Please start this quiz first.');
      // Only null is refused. An empty list gives an empty map, which counts as true, so handing
      // in no answers at all is allowed and ends the quiz for the member.
      if (!answers) return refused('Your answers could not be read.');
      // This has to come before the test for isClosed. Otherwise a member whose first reply was
      // lost, and who tries again after the quiz has closed, would hear that it is over although
      // the answers were stored. A missing answer and an option id of 0 count as equal: if
      // question 3 was absent the first time and is sent with 0 the second time, both sides become
      // 0 and the forms still match.
      if (part.submitted) {
        // If these are the same answers again, the first reply was lost.
        const isSame = call.quiz.questions.every(
          ({ id }) => (answers.get(id) || 0) === (part.answers.get(id) || 0),
        );
        // Neither outcome touches the part. The stored answers and the time of the first
        // submission stay as they were, so repeating the request can't change a rank.
        return isSame ? done() : refused('You have already taken part in this quiz.');
      }
      // The ranking in api/getLeaderBoad opens on this same test. While a quiz counts as closed,
      // no new answers can come in and change the ranks that members see.
      if (isClosed(call.quiz)) return refused('This quiz is over.');
      part.answers = answers;
      // This time also serves as the mark that the member has finished. From here on the
      // afterwards handlers answer, api/startQuiz refuses, and another call to this handler only
      // compares the answers.
      part.submitted = Date.now();
      return done();
    }),

    'api/getResult': afterwards(({ member, quiz: one, part }) => {
      // Needed twice below: once as it is, and once to work out the wrong ones as the rest of the
      // questions.
      const right = rightAnswers(one, part);
      // The rank is sent in two places. A rank that counts as false, such as 0, is replaced in the
      // outer field, while quiz_result keeps the plain value.
      const rank = rankIn(one, member);
      return {
        quiz_name: one.name,
        rank: rank || '',
        quiz_result: {
          total_question: one.questions.length,
          right_answer: right,
          wrong_answer: one.questions.length - right,
          rank,
          image: one.image,
        },
      };
    }),

    'api/getSubmittedQuestion': afterwards(({ quiz: one, part }) => ({
      quiz_detail: {
        quiz_name: one.name,
        question_count: one.questions.length,
        image: one.image,
      },
      question_answer: one.questions.map(({ id, question, options, right }) => {
        // Finds the text of an option by its id, for the member's choice as well as for the right
        // one. A question without an answer passes undefined, which matches no option, and the
        // reply then uses the fallback. The same happens with an id that isn't among the options
        // of this question.
        const textOf = (wanted?: number) => options.find((option) => option.id === wanted)?.text;
        // Goes through the quiz's questions and not through the stored answers, so questions that
        // were left out appear too, in the order of the quiz.
        return {
          question,
          answer: textOf(part.answers.get(id)) ?? '',
          // The right answer stays secret until nobody can play any more.
          correct_answer: isClosed(one) ? textOf(right) : '',
        };
      }),
    })),

    'api/getLeaderBoad': aboutQuiz((call) =>
      isClosed(call.quiz)
        ? done(
            ranking(call.quiz).map(({ member, rank }) => ({
              rank,
              name: member.full_name,
              profile_image: member.profile_image,
            })),
          )
        : refused('Ranks will be released later.'),
    ),
  },
};
