import { useEffect, useState, useSyncExternalStore } from 'react';

function every(milliseconds: number, tell: () => void) {
  const ticker = setInterval(tell, milliseconds);
  return () => clearInterval(ticker);
}
const everyMinute = (tell: () => void) => every(60_000, tell);

/** The time, which goes on by the second until a moment has come. */
export function useNow(until: number) {
  const [now, setNow] = useState(Date.now);
  const isRunning = now < until;
  useEffect(
    () => (isRunning ? every(1000, () => setNow(Date.now())) : undefined),
    [isRunning, until],
  );
  return now;
}

/** What depends on the time, such as a text, looked at again each minute. */
export const useEachMinute = <Value>(look: () => Value) => useSyncExternalStore(everyMinute, look);
