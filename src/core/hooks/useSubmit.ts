import { useCallback, useState } from 'react';

import { saveOwnProfile } from '../data/people';
import { type Answer, ask, DROPPED, type Question } from '../request';
import { useTask } from './useTask';

/** Whether an answer is awaited; as a number, how many percent of a long upload are done. */
export type Busy = boolean | number;

/** A shorter upload doesn't say how far it is. */
const LONG = 1000;

/** Sends from one screen, one thing at a time, and hears how far it is. */
function useSending() {
  const { busy, run } = useTask();
  const [percent, setPercent] = useState(0);
  const send = useCallback(
    async <Data>(
      work: (onProgress: (done: number) => void, isWanted: () => boolean) => Promise<Answer<Data>>,
    ): Promise<Answer<Data>> => {
      const answer = await run((isWanted) => {
        const begun = Date.now();
        setPercent(0);
        return work(
          (done) => Date.now() - begun > LONG && setPercent(Math.round(done * 100)),
          isWanted,
        );
      });
      return answer ?? DROPPED;
    },
    [run],
  );
  return { busy: busy && (percent || true), send };
}

/** Submits forms of one screen, one at a time. What is answered once it is closed is dropped. */
export function useSubmit() {
  const { busy, send } = useSending();
  const submit = useCallback(
    <Data = unknown>(question: Question<Data>) =>
      send((onProgress, isWanted) => ask({ isWanted, onProgress, ...question })),
    [send],
  );
  return { busy, submit };
}

/** Submits forms of the own profile, one at a time. What is saved stands also once the screen is closed. */
export function useProfileSave() {
  const { busy, send } = useSending();
  const save = useCallback(
    (form: Parameters<typeof saveOwnProfile>[0]) =>
      send((onProgress) => saveOwnProfile({ onProgress, ...form })),
    [send],
  );
  return { busy, save };
}
