import { useCallback, useEffect, useRef, useState } from 'react';

/**
 * What can be found out about a subject, such as the churches around a point, or what fits a text at each
 * letter that is typed. It stays until more is `found`, and tells what it is `about`; an answer about an
 * earlier subject is dropped. About null nothing is asked, or found. `lookUp` gives null without an answer,
 * and is the same function each time.
 */
export function useLookup<Subject, Found>(
  subject: Subject | null,
  lookUp: (subject: Subject) => Promise<Found | null>,
  /** About the first subject, if it's known. */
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
