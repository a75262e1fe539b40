import { useEffect, useState, useSyncExternalStore } from 'react';

function every(milliseconds: number, tell: () => void) {
  const ticker = setInterval(tell, milliseconds);
  return () => clearInterval(ticker);
}
const everyMinute = (tell: () => void) => every(60_000, tell);

/** The present time in ms. It is updated each second until the time `until`. */
export function useNow(until: number) {
  const [now, setNow] = useState(Date.now);
  const isRunning = now < until;
  useEffect(
    () => (isRunning ? every(1000, () => setNow(Date.now())) : undefined),
    [isRunning, until],
  );
  return now;
}

/** Calls `look` each minute, and renders again if its result has changed, such as "5 minutes ago". */
export const useEachMinute = <Value>(look: () => Value) => useSyncExternalStore(everyMinute, look);
