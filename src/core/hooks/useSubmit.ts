import { useCallback, useEffect, useRef, useState } from 'react';

import { type Outcome, type Submission, submitForm } from '../request';

/**
 * Submits forms of one screen, one at a time: `busy` lasts until the answer, and a press meanwhile
 * sends nothing. Once the screen is closed nothing more arrives.
 */
export function useSubmit() {
  const [busy, setBusy] = useState(false);
  const sending = useRef(false);
  const open = useRef(true);

  useEffect(() => {
    open.current = true;
    return () => void (open.current = false);
  }, []);

  const submit = useCallback(<Data = unknown>(submission: Submission) => {
    return new Promise<Outcome<Data>>((resolve) => {
      if (sending.current) return;
      sending.current = true;
      setBusy(true);
      void submitForm<Data>(submission).then((outcome) => {
        sending.current = false;
        if (!open.current) return;
        setBusy(false);
        resolve(outcome);
      });
    });
  }, []);

  return { busy, submit };
}
