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
import { isOpen, openFrom } from '@/navigation/open';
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
  /** The answers so far. If the member is changing them, these are all answers. */
  answers: QuizAnswerEntry[];
  /** The index of the question that is shown. */
  index: number;
  /** The selected option, or null if there is none yet. */
  choice: Id | null;
  /** True when the member has answered the last question. */
  isDone: boolean;
  /** The answers that the member wants to change, if they have returned to the questions. */
  edited?: QuizAnswerEntry[];
}

/** An attempt at a quiz: the current question, the answers and the remaining time. */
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
    // Always a new list, so that the app notices each time the member returns to change answers.
    const QuizToSubmit = filledUp(answers, questions);
    const given = { QuizToSubmit, data: quiz, secondsLeft: seconds, autoSubmit: isLate };
    // Another screen may be in front when the time is up, for example a chat.
    if (!isOpen('ReviewAnswers')) openFrom(screen, 'ReviewAnswers', given);
  });
  // If the quiz is over, the answers are submitted at once, whatever screen is open. An open review does that
  // by itself.
  useEffect(() => {
    if (isLate) review();
  }, [isLate]);
  // Otherwise the member can check them first, as soon as this screen is in front.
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

/** The remaining time. The member's own time stops while the app is closed, but the quiz ends for everybody. */
function useClock(quiz: QuizRecord, saved: LocalQuizSave | undefined) {
  // One more second, so that members see 00:00.
  const own = useCountdown(secondsLeft(quiz, saved) + 1).left;
  const untilEnd = useCountdown(secondsUntilEnd(quiz.end_date)).left;
  return {
    seconds: Math.max(0, Math.min(own - 1, untilEnd)),
    isTimeUp: own === 0,
    isQuizOver: untilEnd === 0,
  };
}
