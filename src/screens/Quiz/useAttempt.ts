import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { useCountdown } from '@/components/text/useCountdown';
import { showToast } from '@/core/device/toast';
import { useBackKey } from '@/core/hooks/useBackKey';
import type {
  LocalQuizSave,
  QuizAnswerEntry,
  QuizQuestionRecord,
  QuizRecord,
} from '@/core/records/quiz';
import type { Id } from '@/core/records/shape';
import { isOpen, open, openFrom } from '@/navigation/open';
import type { ParamsOf } from '@/navigation/routes';

import {
  answersBefore,
  answerTo,
  filledUp,
  secondsLeft,
  secondsUntilEnd,
  TIME_IS_UP,
} from './attempt';
import { unfinishedQuiz } from './unfinishedQuiz';

interface Pass {
  /** Those given so far; all of them when the member changes some. */
  answers: QuizAnswerEntry[];
  /** The index of the question that is shown. */
  index: number;
  /** The option that is chosen for it; null if there is none yet. */
  choice: Id | null;
  /** The member has reached the end of the questions. */
  isDone: boolean;
  /** The answers that the member came back to change. */
  edited?: QuizAnswerEntry[];
}

/** One attempt: the questions in turn, against the clock. */
export function useAttempt(
  { data: quiz, inBetweenQuiz: saved, quizToEdit }: ParamsOf<'QuizQuestion'>,
  questions: QuizQuestionRecord[],
) {
  const [pass, setPass] = useState<Pass>(() => {
    const answers = saved ? answersBefore(saved, questions) : [];
    const isDone = answers.length === questions.length;
    return { answers, index: isDone ? 0 : answers.length, choice: null, isDone };
  });
  if (quizToEdit && quizToEdit !== pass.edited) {
    const choice = quizToEdit[0].option_id;
    setPass({ answers: quizToEdit, index: 0, choice, isDone: false, edited: quizToEdit });
  }
  const { answers, index, choice, isDone } = pass;

  const { seconds, isTimeUp, isQuizOver } = useClock(quiz, saved);
  const screen = useRoute();
  const isInFront = useIsFocused();
  const isLate = isQuizOver || (isTimeUp && answers.length < questions.length);
  const isDue = isDone || isTimeUp;

  const review = useEffectEvent(() => {
    // Always a new list, which tells apart one round of changes from the next.
    const QuizToSubmit = filledUp(answers, questions);
    const given = { QuizToSubmit, data: quiz, secondsLeft: seconds, autoSubmit: isLate };
    if (isOpen('ReviewAnswers')) open('ReviewAnswers', given);
    // The time may run out while the member reads a message, for example.
    else openFrom(screen, 'ReviewAnswers', given);
  });
  // It is too late to complete the answers: they are submitted, whatever screen is open.
  useEffect(() => {
    if (isLate) review();
  }, [isLate]);
  // Otherwise the member looks through them first, also after coming back to this screen.
  useEffect(() => {
    if (isDue && isInFront && !isLate) review();
  }, [isDue, isInFront, isLate]);

  useEffect(() => {
    const { duration, end_date, id, name, chapter_name } = quiz;
    const durationLeft = Math.floor(seconds / 60);
    const about = { duration, end_date, id, name, chapter_name };
    void unfinishedQuiz.write({ ...about, durationLeft, secondsLeft: seconds, answers });
  }, [quiz, seconds, answers]);

  // The back key does nothing, so that nobody leaves an attempt by mistake.
  useBackKey(() => undefined);

  function next() {
    if (seconds === 0) return showToast(TIME_IS_UP);
    if (choice === null) return showToast('All questions are compulsory to attempt');
    const answer = answerTo(questions[index], choice);
    const given = [...answers.slice(0, index), answer, ...answers.slice(index + 1)];
    const isLast = index === questions.length - 1;
    const after = isLast
      ? { isDone: true }
      : { index: index + 1, choice: given[index + 1]?.option_id ?? null };
    setPass({ ...pass, answers: given, ...after });
  }

  return { index, choice, choose: (id: Id) => setPass({ ...pass, choice: id }), next, seconds };
}

/** The member's own time stops while the app is closed. The end of the quiz is the same for everybody. */
function useClock(quiz: QuizRecord, saved: LocalQuizSave | undefined) {
  // The additional second lets members see 00:00.
  const own = useCountdown(secondsLeft(quiz, saved) + 1).left;
  const untilEnd = useCountdown(secondsUntilEnd(quiz.end_date)).left;
  return {
    seconds: Math.max(0, Math.min(own - 1, untilEnd)),
    isTimeUp: own === 0,
    isQuizOver: untilEnd === 0,
  };
}
