import { useCallback, useState } from 'react';

import { steadyNow, useNow } from '@/core/hooks/useNow';

const TWO_MINUTES = 120;

export interface Countdown {
  /** The seconds that are left. */
  left: number;
  /** Starts the countdown again, by default from two minutes; 0 ends it. */
  start: (seconds?: number) => void;
}

/** Counts seconds down to zero. It follows the clock, so it stays right after the phone has slept. */
export function useCountdown(from = 0): Countdown {
  const [run, setRun] = useState(() => ({ began: steadyNow(), seconds: from }));
  const end = run.began + run.seconds * 1000;
  // `useNow` may still return a time before the start.
  const now = Math.max(run.began, useNow(end, steadyNow));
  const start = useCallback((seconds = TWO_MINUTES) => setRun({ began: steadyNow(), seconds }), []);
  return { left: Math.max(0, Math.round((end - now) / 1000)), start };
}
