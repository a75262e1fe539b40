import { useCallback, useEffect, useRef, useState } from 'react';

import type { Id } from '@/core/records/shape';
import { useStore } from '@/core/store/Store';

import type { Asks } from './data';

/**
 * What a screen shows of one id, for `Loaded`. It is asked for when the screen opens, stays while a newer
 * one is on its way, and doesn't change when another screen asks for another id.
 */
export function useQuizValue<Given extends (Id | undefined)[], Value>(
  source: Asks<Given, Value>,
  ...given: Given
) {
  const wanted = given.join();
  const latest = useRef(given);
  latest.current = given;
  const known = useStore(() => source.known(given[0]));
  const [shown, setShown] = useState({ wanted, value: known, failed: false });
  if (shown.wanted !== wanted || (known !== null && known !== shown.value)) {
    setShown({ wanted, value: known, failed: false });
  }

  const load = useCallback(
    async (how: (...asked: Given) => Promise<Value | null>) => {
      const change = (next: (value: Value | null) => Partial<typeof shown>) =>
        setShown((now) => (now.wanted === wanted ? { ...now, ...next(now.value) } : now));
      change(() => ({ failed: false }));
      const came = await how(...latest.current);
      change((value) => ({ value: came ?? value, failed: came === null }));
    },
    [wanted],
  );
  useEffect(() => void load(source.join), [load, source]);
  const reload = useCallback(() => load(source), [load, source]);

  return { value: shown.value, failed: shown.failed, reload };
}
