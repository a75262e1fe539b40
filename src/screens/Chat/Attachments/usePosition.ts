import { useCallback, useEffect, useState } from 'react';

import { currentPosition } from '@/core/data/location';
import { useTask } from '@/core/hooks/useTask';
import type { Position } from '@/platform/location';

/** Where the device is. It is looked for at once; until it is found, what was known before stands. */
export function usePosition(known: Position | null = null) {
  const [position, setPosition] = useState(known);
  const [failed, setFailed] = useState(false);
  const { run } = useTask();
  const locate = useCallback(async () => {
    setFailed(false);
    const found = await run(currentPosition);
    if (found) setPosition(found);
    else setFailed(true);
  }, [run]);
  useEffect(() => void locate(), [locate]);
  return { position, failed, locate };
}
