import { useEffect, useState } from 'react';

import type { Answer } from '@/core/connection/request';
import { submitAnswers, unsentAnswers } from '@/core/data/quizAnswers';
import { useBackKey } from '@/core/hooks/useBackKey';
import { useTask } from '@/core/hooks/useTask';
import { change, Store } from '@/core/store/Store';
import { closeScreen, open, replaceScreen } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { unfinishedQuiz } from './kept';

/**
 * Sends the answers. Those of an attempt whose time is up go by themselves, if need be from the hub as soon
 * as there is a connection.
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
      const isIn = kind === 'done' || (await unsentAnswers.add(submission)) === undefined;
      Store.dispatch(change('GET_QUIZ_QUESTIONS', null));
      void unfinishedQuiz.remove();
      if (isIn) replaceScreen(route, 'SubmitQuiz', { data: quiz });
      else if (closeScreen(route)) open('QuizMain');
    });

  // The time may also run out after they could not be sent.
  const isStranded = fault === 'noAnswer' && isTimeUp;
  useEffect(() => {
    if (autoSubmit || isStranded) void submit();
    // Only the clock does so.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [route.params, isStranded]);

  const failed = fault !== undefined;
  // The way back leads through "Edit Answer", unless nothing can be sent.
  useBackKey(() => failed && open('QuizMain'));

  return { busy, failed, submit };
}
