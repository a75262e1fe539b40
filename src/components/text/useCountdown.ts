import { useCallback, useState } from 'react';

import { useNow } from '@/core/hooks/useNow';

const TWO_MINUTES = 120;

export interface Countdown {
  /** Whole seconds until zero. */
  left: number;
  /** Counts down anew, from two minutes unless told otherwise; 0 ends it. */
  start: (seconds?: number) => void;
}

/** Counts seconds down to zero, by the clock: a phone that slept meanwhile makes no difference. */
export function useCountdown(from = 0): Countdown {
  const [run, setRun] = useState(() => ({ began: Date.now(), seconds: from }));
  const end = run.began + run.seconds * 1000;
  // `useNow` may still give a time from before the start.
  const now = Math.max(run.began, useNow(end));
  const start = useCallback((seconds = TWO_MINUTES) => setRun({ began: Date.now(), seconds }), []);
  return { left: Math.max(0, Math.round((end - now) / 1000)), start };
}
