import { useCallback, useEffect, useRef, useState } from 'react';

import { endOldToast } from '../device/toast';

/**
 * Runs one task of a screen at a time: while `busy` is true, `run` starts nothing. `run` resolves to
 * undefined in that case, and if the screen was closed before the task ended.
 */
export function useTask() {
  const [busy, setBusy] = useState(false);
  const working = useRef(false);
  const open = useRef(true);

  useEffect(() => {
    open.current = true;
    return () => void (open.current = false);
  }, []);

  const run = useCallback(async <Result>(work: (isOpen: () => boolean) => Promise<Result>) => {
    if (working.current) return undefined;
    working.current = true;
    endOldToast();
    setBusy(true);
    try {
      const result = await work(() => open.current);
      return open.current ? result : undefined;
    } finally {
      working.current = false;
      setBusy(false);
    }
  }, []);

  return { busy, run };
}

/** The second half of a double press comes within this time, in milliseconds. */
const DOUBLE_PRESS = 400;

/**
 * Makes a removal take at least as long as a double press. Otherwise the second press could hit another
 * button, for example in the row that moves up.
 */
export async function outlastDoublePress<Result>(removal: Promise<Result>) {
  const end = new Promise((resolve) => setTimeout(resolve, DOUBLE_PRESS));
  const [result] = await Promise.all([removal, end]);
  return result;
}
