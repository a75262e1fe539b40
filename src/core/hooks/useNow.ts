import { useEffect, useState, useSyncExternalStore } from 'react';

function every(milliseconds: number, tell: () => void) {
  const ticker = setInterval(tell, milliseconds);
  return () => clearInterval(ticker);
}
const everyMinute = (tell: () => void) => every(60_000, tell);

let latest = 0;
/** By how many ms the phone has set its clock back since the start of the app. */
let setBack = 0;

/** The present time in ms, to measure how much has passed. It goes on if the phone sets its clock back. */
export function steadyNow(): number {
  const now = Date.now() + setBack;
  if (now < latest) setBack += latest - now;
  latest = Math.max(latest, now);
  return latest;
}

/** The present time in ms by `clock`. It is updated each second until the time `until`. */
export function useNow(until: number, clock = Date.now) {
  const [now, setNow] = useState(clock);
  const isRunning = now < until;
  useEffect(
    () => (isRunning ? every(1000, () => setNow(clock())) : undefined),
    [isRunning, until, clock],
  );
  return now;
}

/** Calls `look` each minute, and renders again if its result has changed, such as "5 minutes ago". */
export const useEachMinute = <Value>(look: () => Value) => useSyncExternalStore(everyMinute, look);
