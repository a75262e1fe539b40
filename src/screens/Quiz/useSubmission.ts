import { useEffect, useEffectEvent, useState } from 'react';

import { useCountdown } from '@/components/text/useCountdown';
import { ManageData } from '@/core/connection/ManageData';
import type { Answer } from '@/core/connection/request';
import { submitAnswers, unsentAnswers } from '@/core/data/quizAnswers';
import { useBackKey } from '@/core/hooks/useBackKey';
import { useTask } from '@/core/hooks/useTask';
import { change } from '@/core/store/Store';
import { closeScreen, open, replaceScreen } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { secondsUntilEnd } from './attempt';
import { unfinishedQuiz } from './unfinishedQuiz';

/**
 * Submits the answers. This happens by itself when the time is up. Without a connection, the app stores them
 * and submits them later.
 */
export function useSubmission(route: ScreenProps<'ReviewAnswers'>['route'], isTimeUp: boolean) {
  const { QuizToSubmit: answers, data: quiz, autoSubmit } = route.params;
  const { busy, run } = useTask();
  const [fault, setFault] = useState<Answer['kind']>();

  const submit = () =>
    run(async () => {
      const submission = { quiz_id: quiz.id, name: quiz.name, answers };
      const member = String(ManageData.LoginUserID);
      const { kind } = await submitAnswers(submission);
      // Everything else about the attempt is deleted when the login ends.
      if (kind === 'loginOver' || kind === 'dropped') {
        return void unsentAnswers.keepFor(member, submission);
      }
      const canWait = kind === 'noAnswer' && isTimeUp;
      if (kind !== 'done' && !canWait) return setFault(kind);
      // The outbox returns undefined if the answers were sent at once.
      const isIn = kind === 'done' || (await unsentAnswers.add(submission)) === undefined;
      change('GET_QUIZ_QUESTIONS', null);
      void unfinishedQuiz.remove();
      if (isIn) replaceScreen(route, 'SubmitQuiz', { data: quiz });
      else if (closeScreen(route)) open('QuizMain');
    });

  const isQuizOver = useCountdown(secondsUntilEnd(quiz.end_date)).left === 0;
  // True if the time is up after a try that got no answer.
  const isStranded = fault === 'noAnswer' && isTimeUp;
  const submitByItself = useEffectEvent(() => void submit());
  useEffect(() => {
    if (autoSubmit || isQuizOver || isStranded) submitByItself();
  }, [route.params, autoSubmit, isQuizOver, isStranded]);

  const failed = fault !== undefined;
  // Members go back with "Edit Answer". The back key works only after a failure, and opens the home screen.
  useBackKey(() => failed && open('QuizMain'));

  return { busy, failed, submit };
}
