import { useCallback } from 'react';

import { type Answer, ask, DROPPED, type Question } from '../request';
import { useTask } from './useTask';

/** Submits forms of one screen, one at a time. What is answered once it is closed is dropped. */
export function useSubmit() {
  const { busy, run } = useTask();
  const submit = useCallback(
    async <Data = unknown>(question: Question<Data>): Promise<Answer<Data>> =>
      (await run((isWanted) => ask({ isWanted, ...question }))) ?? DROPPED,
    [run],
  );
  return { busy, submit };
}
