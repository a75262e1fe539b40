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
  const [of] = given;
  const wanted = given.join();
  const latest = useRef(given);
  latest.current = given;
  const known = useStore(() => source.known(of));
  const last = useRef({ wanted, value: known });
  if (known !== null || last.current.wanted !== wanted) last.current = { wanted, value: known };

  const [failed, setFailed] = useState('');
  const load = useCallback(
    async (how: (...asked: Given) => Promise<boolean>) => {
      setFailed('');
      const hasCome = await how(...latest.current);
      if (!hasCome) setFailed(wanted);
      return hasCome;
    },
    [wanted],
  );
  useEffect(() => void load(source.join), [load, source]);
  const reload = useCallback(() => load(source), [load, source]);

  return { value: last.current.value, failed: failed === wanted, reload };
}
