import { useCallback, useState } from 'react';

import { type Answer, ask, DROPPED, type Question } from '../connection/request';
import { saveOwnProfile } from '../data/ownProfile';
import { useTask } from './useTask';

/** Whether a request is running. A number is the progress of a long upload in percent. */
export type Busy = boolean | number;

/** After how many ms an upload shows its progress. */
const LONG = 1000;

/**
 * Runs one task at a time that sends something, such as several requests in a row, and gives its progress as
 * `busy`. The task goes on if the screen is closed meanwhile.
 */
export function useSending() {
  const { busy, run } = useTask();
  const [percent, setPercent] = useState(0);
  const send = useCallback(
    <Result>(
      work: (onProgress: (done: number) => void, isOpen: () => boolean) => Promise<Result>,
    ) =>
      run((isOpen) => {
        const begun = performance.now();
        const showProgress = (done: number) => {
          if (performance.now() - begun > LONG) setPercent(Math.round(done * 100));
        };
        setPercent(0);
        return work(showProgress, isOpen);
      }),
    [run],
  );
  return { busy: busy && (percent || true), send };
}

/**
 * Submits a form. A second press while a request is running sends nothing. If the screen is closed, the
 * answer is dropped.
 */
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

/** Like `useSubmit`, for forms that change the member's own profile. The app then shows the new profile. */
export function useProfileSave() {
  const { busy, send } = useSending();
  const save = useCallback(
    async (form: Parameters<typeof saveOwnProfile>[0]) =>
      (await send((onProgress) => saveOwnProfile({ onProgress, ...form }))) ?? DROPPED,
    [send],
  );
  return { busy, save };
}
