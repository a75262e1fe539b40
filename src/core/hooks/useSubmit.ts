import { useCallback, useState } from 'react';

import { type Answer, ask, DROPPED, type Question } from '../connection/request';
import { saveOwnProfile } from '../data/ownProfile';
import { useTask } from './useTask';

/** Whether an answer is awaited; as a number, how many percent of a long upload are done. */
export type Busy = boolean | number;

/** A shorter upload doesn't say how far it is. */
const LONG = 1000;

/**
 * Sends from one screen, one thing at a time, and hears how far it is. What `send` is given to do ends as
 * it would also once the screen is closed.
 */
export function useSending() {
  const { busy, run } = useTask();
  const [percent, setPercent] = useState(0);
  const send = useCallback(
    <Result>(
      work: (onProgress: (done: number) => void, isOpen: () => boolean) => Promise<Result>,
    ) =>
      run((isOpen) => {
        const begun = Date.now();
        const showProgress = (done: number) => {
          if (Date.now() - begun > LONG) setPercent(Math.round(done * 100));
        };
        setPercent(0);
        return work(showProgress, isOpen);
      }),
    [run],
  );
  return { busy: busy && (percent || true), send };
}

/** Submits forms of one screen, one at a time. What is answered once it is closed is dropped. */
export function useSubmit() {
  const { busy, send } = useSending();
  const submit = useCallback(
    async <Data = unknown>(question: Question<Data>): Promise<Answer<Data>> => {
      const answer = await send((onProgress, isWanted) =>
        ask({ isWanted, onProgress, ...question }),
      );
      return answer ?? DROPPED;
    },
    [send],
  );
  return { busy, submit };
}

/** Submits forms of the own profile, one at a time. What is saved stands also once the screen is closed. */
export function useProfileSave() {
  const { busy, send } = useSending();
  const save = useCallback(
    async (form: Parameters<typeof saveOwnProfile>[0]) =>
      (await send((onProgress) => saveOwnProfile({ onProgress, ...form }))) ?? DROPPED,
    [send],
  );
  return { busy, save };
}
