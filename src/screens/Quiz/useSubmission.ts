import { useEffect, useState } from 'react';

import { ApiList } from '@/core/connection/ApiList';
import { useBackKey } from '@/core/hooks/useBackKey';
import { useTask } from '@/core/hooks/useTask';
import { change, Store } from '@/core/store/Store';
import { open, replaceScreen } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { askQuiz, getQuizResult } from './data';
import { unfinishedQuiz } from './kept';

/** Sends the answers; those of an attempt whose time is up go by themselves. */
export function useSubmission(route: ScreenProps<'ReviewAnswers'>['route']) {
  const { QuizToSubmit: answers, data: quiz, autoSubmit } = route.params;
  const { busy, run } = useTask();
  const [failed, setFailed] = useState(false);

  const submit = () =>
    run(async () => {
      const answer = await askQuiz({
        path: ApiList.SUBMIT_QUIZ_QUESTIONS,
        fields: { question_details: JSON.stringify(answers), quiz_id: quiz.id },
      });
      const isAnswered = answer.kind === 'done' || answer.kind === 'refused';
      const result = isAnswered && getQuizResult(quiz.id);
      // Who is refused may have submitted before: the answer to that was lost.
      const isIn = answer.kind === 'done' || (await result);
      setFailed(!isIn);
      if (!isIn) return;
      Store.dispatch(change('GET_QUIZ_QUESTIONS', null));
      void unfinishedQuiz.remove();
      replaceScreen(route, 'SubmitQuiz', { data: quiz });
    });

  useEffect(() => {
    if (autoSubmit) void submit();
    // Only the clock does so.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [route.params]);

  // The way back leads through "Edit Answer", unless nothing can be sent.
  useBackKey(() => failed && open('QuizMain'));

  return { busy, failed, submit };
}
