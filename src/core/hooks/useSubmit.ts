import { useCallback, useState } from 'react';

import { type Answer, ask, DROPPED, type Question } from '../request';
import { useTask } from './useTask';

/** Whether an answer is awaited; as a number, how many percent of a long upload are done. */
export type Busy = boolean | number;

/** A shorter upload doesn't say how far it is. */
const LONG = 1000;

/** Submits forms of one screen, one at a time. What is answered once it is closed is dropped. */
export function useSubmit() {
  const { busy, run } = useTask();
  const [percent, setPercent] = useState(0);
  const submit = useCallback(
    async <Data = unknown>(question: Question<Data>): Promise<Answer<Data>> => {
      const answer = await run((isWanted) => {
        const begun = Date.now();
        const onProgress = (done: number) =>
          Date.now() - begun > LONG && setPercent(Math.round(done * 100));
        setPercent(0);
        return ask({ isWanted, onProgress, ...question });
      });
      return answer ?? DROPPED;
    },
    [run],
  );
  return { busy: busy && (percent || true), submit };
}
