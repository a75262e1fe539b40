import { useEffect, useEffectEvent, useState } from 'react';

import type { Answer } from '@/core/connection/request';
import { submitAnswers, unsentAnswers } from '@/core/data/quizAnswers';
import { useBackKey } from '@/core/hooks/useBackKey';
import { useTask } from '@/core/hooks/useTask';
import { change } from '@/core/store/Store';
import { closeScreen, open, replaceScreen } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { unfinishedQuiz } from './unfinishedQuiz';

/**
 * Submits the answers. Once the time is up, that happens by itself; without a connection, they are kept and
 * submitted later.
 */
export function useSubmission(route: ScreenProps<'ReviewAnswers'>['route'], isTimeUp: boolean) {
  const { QuizToSubmit: answers, data: quiz, autoSubmit } = route.params;
  const { busy, run } = useTask();
  const [fault, setFault] = useState<Answer['kind']>();

  const submit = () =>
    run(async () => {
      const submission = { quiz_id: quiz.id, name: quiz.name, answers };
      const { kind } = await submitAnswers(submission);
      const canWait = kind === 'noAnswer' && isTimeUp;
      if (kind !== 'done' && !canWait) return setFault(kind);
      // The outbox gives no state for what it could deliver at once.
      const isIn = kind === 'done' || (await unsentAnswers.add(submission)) === undefined;
      change('GET_QUIZ_QUESTIONS', null);
      void unfinishedQuiz.remove();
      if (isIn) replaceScreen(route, 'SubmitQuiz', { data: quiz });
      else if (closeScreen(route)) open('QuizMain');
    });

  // The time may also run out after a try without an answer.
  const isStranded = fault === 'noAnswer' && isTimeUp;
  const submitByItself = useEffectEvent(() => void submit());
  useEffect(() => {
    if (autoSubmit || isStranded) submitByItself();
  }, [route.params, autoSubmit, isStranded]);

  const failed = fault !== undefined;
  // "Edit Answer" is the way back. Only after a failure does the back key lead to the home screen.
  useBackKey(() => failed && open('QuizMain'));

  return { busy, failed, submit };
}
