import { useEffect, useState } from 'react';

/** How long gaps stay after the last removal. Whoever removes several rows presses again sooner. */
const REST = 1000;

/** Keeps the place of a removed row empty for a moment, so that no other row slides under the finger. */
export function useGaps<Row>(rows: Row[]) {
  const [gaps, setGaps] = useState<number[]>([]);
  useEffect(() => {
    if (gaps.length === 0) return;
    const timer = setTimeout(() => setGaps([]), REST);
    return () => clearTimeout(timer);
  }, [gaps]);

  const places: (Row | undefined)[] = [...rows];
  gaps.forEach((gap) => places.splice(gap, 0, undefined));
  return {
    places,
    leaveGap: (place: number) => setGaps([...gaps, place].sort((one, other) => one - other)),
  };
}
