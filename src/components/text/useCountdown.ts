import { useCallback, useEffect, useState } from 'react';

const TWO_MINUTES = 120;

export interface Countdown {
  /** Whole seconds until zero. */
  left: number;
  /** Counts down anew, from two minutes unless told otherwise; 0 ends it. */
  start: (seconds?: number) => void;
}

/** Counts seconds down to zero, by the clock: a phone that slept meanwhile makes no difference. */
export function useCountdown(from = 0): Countdown {
  const [now, setNow] = useState(Date.now);
  const [end, setEnd] = useState(now + from * 1000);
  const left = Math.max(0, Math.round((end - now) / 1000));
  const running = left > 0;

  useEffect(() => {
    if (!running) return undefined;
    const ticker = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(ticker);
  }, [end, running]);

  const start = useCallback((seconds = TWO_MINUTES) => {
    const started = Date.now();
    setNow(started);
    setEnd(started + seconds * 1000);
  }, []);

  return { left, start };
}
