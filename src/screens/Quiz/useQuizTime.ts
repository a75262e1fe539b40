import { useEffect, useRef } from 'react';

import { useNow } from '@/core/hooks/useNow';
import type { QuizRecord } from '@/core/records/quiz';

import { remaining, timeOf } from './dates';

const phaseAt = (now: number, start: number, end: number) =>
  now <= start ? 'before' : now < end ? 'live' : 'over';

/** Where a joined quiz stands: `onTurn` hears when it begins and when it is over. */
export function useQuizTime({ quiz_date, end_date }: QuizRecord, onTurn: () => void) {
  const [start, end] = [timeOf(quiz_date), timeOf(end_date)];
  const now = useNow(end);
  const phase = phaseAt(now, start, end);

  const shown = useRef(phase);
  const turn = useRef(onTurn);
  turn.current = onTurn;
  useEffect(() => {
    if (shown.current !== phase) turn.current();
    shown.current = phase;
  }, [phase]);

  return { phase, left: remaining(start - now) };
}
