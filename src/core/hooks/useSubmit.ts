import { useCallback } from 'react';

import { type Submission, submitForm } from '../request';
import { useTask } from './useTask';

/** Submits forms of one screen, one at a time. */
export function useSubmit() {
  const { busy, run } = useTask();
  const submit = useCallback(
    <Data = unknown>(submission: Submission) => run(() => submitForm<Data>(submission)),
    [run],
  );
  return { busy, submit };
}
