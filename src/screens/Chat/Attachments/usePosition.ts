import { useCallback, useEffect, useState } from 'react';

import { currentPosition } from '@/core/data/location';
import { useTask } from '@/core/hooks/useTask';
import type { Position } from '@/platform/system/location';

/**
 * Finds the position of the device. Until it is found, `position` is the one that was `known` before.
 */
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
