import { useEffect, useState } from 'react';

/** The time, which goes on by the second until a moment has come. */
export function useNow(until: number) {
  const [now, setNow] = useState(Date.now);
  const isRunning = now < until;
  useEffect(() => {
    if (!isRunning) return undefined;
    const ticker = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(ticker);
  }, [isRunning]);
  return now;
}
