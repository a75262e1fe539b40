import { useCallback, useEffect, useState } from 'react';

import { currentPosition } from '@/core/data/location';
import { useTask } from '@/core/hooks/useTask';
import type { Position } from '@/platform/location';

/**
 * Finds out at once where the device is. Until then it gives the position that was known before, if any.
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
