import { useCallback, useEffect, useRef, useState } from 'react';

/**
 * Looks something up each time the subject changes, such as the results for a search text. `found` is the
 * latest result and `about` its subject; they stay until the next result comes. `lookUp` must be the same
 * function at each render, and resolve to null if it fails.
 */
export function useLookup<Subject, Found>(
  subject: Subject | null,
  lookUp: (subject: Subject) => Promise<Found | null>,
  /** The result for the first subject, if it is known already. */
  known: Found | null = null,
) {
  const [answer, setAnswer] = useState({ about: subject, found: known, failed: false });
  const wanted = JSON.stringify(subject);
  const turn = useRef(0);

  const reload = useCallback(async () => {
    const mine = ++turn.current;
    const about = JSON.parse(wanted) as Subject | null;
    if (about === null) return setAnswer({ about, found: null, failed: false });
    setAnswer((now) => ({ ...now, failed: false }));
    const found = await lookUp(about);
    if (mine !== turn.current) return;
    setAnswer((now) => (found ? { about, found, failed: false } : { ...now, failed: true }));
  }, [wanted, lookUp]);

  const drop = useCallback(() => void turn.current++, []);
  useEffect(() => {
    void reload();
    return drop;
  }, [reload, drop]);

  return { ...answer, reload };
}
