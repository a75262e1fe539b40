import { useEffect, useEffectEvent, useRef } from 'react';

import { useNow } from '@/core/hooks/useNow';
import type { QuizRecord } from '@/core/records/quiz';

import { remaining, timeOf } from './dates';

function phaseAt(now: number, start: number, end: number) {
  if (now <= start) return 'before';
  return now < end ? 'live' : 'over';
}

/** The phase of a joined quiz, and the time until its start. `onTurn` is called when the phase changes. */
export function useQuizTime({ quiz_date, end_date }: QuizRecord, onTurn: () => void) {
  const start = timeOf(quiz_date);
  const end = timeOf(end_date);
  const now = useNow(end);
  const phase = phaseAt(now, start, end);

  const shown = useRef(phase);
  const turn = useEffectEvent(onTurn);
  useEffect(() => {
    if (shown.current !== phase) turn();
    shown.current = phase;
  }, [phase]);

  return { phase, left: remaining(start - now) };
}
