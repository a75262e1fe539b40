import { useCallback, useEffect, useRef, useState } from 'react';

/**
 * Does the work of one screen, one piece at a time: `busy` lasts until it has ended, and a press
 * meanwhile starts nothing. Once the screen is closed nothing more arrives.
 */
export function useTask() {
  const [busy, setBusy] = useState(false);
  const working = useRef(false);
  const open = useRef(true);

  useEffect(() => {
    open.current = true;
    return () => void (open.current = false);
  }, []);

  const run = useCallback(<Result>(work: () => Promise<Result>) => {
    return new Promise<Result>((resolve, reject) => {
      if (working.current) return;
      working.current = true;
      setBusy(true);
      const end = () => {
        working.current = false;
        setBusy(false);
      };
      work()
        .finally(end)
        .then((result) => open.current && resolve(result), reject);
    });
  }, []);

  return { busy, run };
}
