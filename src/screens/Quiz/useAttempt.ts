import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import { useCountdown } from '@/components/useCountdown';
import type {
  LocalQuizSave,
  QuizAnswerEntry,
  QuizQuestionRecord,
  QuizRecord,
} from '@/core/records/quiz';
import type { Id } from '@/core/records/shape';
import { showToast } from '@/core/toast';
import { open } from '@/navigation/open';
import type { ParamsOf } from '@/navigation/routes';
import { onBack } from '@/platform/back';

import { answersBefore, answerTo, filledUp, secondsLeft, secondsUntilEnd } from './attempt';
import { unfinishedQuiz } from './kept';

interface Pass {
  /** Those given so far; all of them, once the member goes through them again. */
  answers: QuizAnswerEntry[];
  /** The place of the question that is shown. */
  index: number;
  /** The option that is chosen there; null before the first press. */
  choice: Id | null;
  /** What this pass goes through again. */
  edited?: QuizAnswerEntry[];
}

/** One attempt: the questions in turn, against the clock. */
export function useAttempt(
  { data: quiz, inBetweenQuiz: saved, quizToEdit }: ParamsOf<'QuizQuestion'>,
  questions: QuizQuestionRecord[],
) {
  const [pass, setPass] = useState<Pass>(() => {
    const answers = saved ? answersBefore(saved, questions) : [];
    return { answers, index: Math.min(answers.length, questions.length - 1), choice: null };
  });
  if (quizToEdit && quizToEdit !== pass.edited) {
    const choice = quizToEdit[0].option_id;
    setPass({ answers: quizToEdit, index: 0, choice, edited: quizToEdit });
  }
  const { answers, index, choice } = pass;

  // A list of its own each time: to go through it again is a new pass.
  const review = (given: QuizAnswerEntry[], autoSubmit = false) =>
    open('ReviewAnswers', { QuizToSubmit: [...given], data: quiz, autoSubmit });

  const { seconds, isTimeUp, isQuizOver } = useClock(quiz, saved);
  const isAnswered = answers.length === questions.length;
  useEffect(() => {
    if (isQuizOver || (isTimeUp && !isAnswered)) review(filledUp(answers, questions), true);
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isTimeUp, isQuizOver]);
  useEffect(() => {
    // It was interrupted when only the sending was left.
    if (isAnswered) review(answers);
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  useEffect(() => {
    const { duration, end_date, id, name, chapter_name } = quiz;
    const durationLeft = Math.floor(seconds / 60);
    const about = { duration, end_date, id, name, chapter_name };
    void unfinishedQuiz.write({ ...about, durationLeft, secondsLeft: seconds, answers });
  }, [quiz, seconds, answers]);

  // Nobody leaves an attempt by mistake.
  useFocusEffect(useCallback(() => onBack(() => true), []));

  function next() {
    if (choice === null) return showToast('All questions are compulsory to attempt');
    const answer = answerTo(questions[index], choice);
    const given = [...answers.slice(0, index), answer, ...answers.slice(index + 1)];
    const isLast = index === questions.length - 1;
    if (isLast) review(given);
    setPass({
      ...pass,
      answers: given,
      ...(!isLast && { index: index + 1, choice: given[index + 1]?.option_id ?? null }),
    });
  }

  return { index, choice, choose: (id: Id) => setPass({ ...pass, choice: id }), next, seconds };
}

/** The member's own time stands while the app is closed; the quiz ends for everybody at once. */
function useClock(quiz: QuizRecord, saved: LocalQuizSave | undefined) {
  // 00:00 is seen for a second.
  const own = useCountdown(secondsLeft(quiz, saved) + 1).left;
  const untilEnd = useCountdown(secondsUntilEnd(quiz.end_date)).left;
  return {
    seconds: Math.max(0, Math.min(own - 1, untilEnd)),
    isTimeUp: own === 0,
    isQuizOver: untilEnd === 0,
  };
}
