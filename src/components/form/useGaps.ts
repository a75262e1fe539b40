import { useEffect, useState } from 'react';

/** A finger that takes away several rows comes back sooner. */
const REST = 1000;

/**
 * Rows in their places. Each that is taken away leaves a gap until the finger rests, so that no other slides
 * beneath it.
 */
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
