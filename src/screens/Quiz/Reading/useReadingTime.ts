import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect, useRef, useState } from 'react';

import { showToast } from '@/core/device/toast';
import { useAppOpen } from '@/core/hooks/useAppInFront';
import { useTask } from '@/core/hooks/useTask';
import type { Id } from '@/core/records/shape';
import { stayAwake } from '@/platform/screen/awake';

import { beginReading } from './timedReading';

/**
 * Lets the server measure how long a member reads. A reading ends when another screen or app comes to the
 * front, and a new one begins when the member returns.
 */
export function useReadingTime(quiz_id: Id) {
  const isInFront = useIsFocused();
  const isOpen = useAppOpen();
  const [isWanted, setWanted] = useState(false);
  const [since, setSince] = useState<number | null>(null);
  const current = useRef<ReturnType<typeof beginReading>>(null);
  /** How long the member has read before the last interruption, in ms. */
  const read = useRef(0);
  const runs = isWanted && isInFront && isOpen;

  // Other effects would run too late when the browser closes the page.
  useLayoutEffect(() => {
    if (!runs) return undefined;
    const reading = beginReading(quiz_id);
    current.current = reading;
    let begin = Infinity;
    void reading.begun.then((answer) => {
      if (current.current !== reading) return;
      if (answer.kind !== 'done') return setWanted(false);
      begin = Date.now();
      setSince(begin - read.current);
      showToast(answer.reply.message);
    });
    const sleep = stayAwake();
    return () => {
      current.current = null;
      setSince(null);
      read.current += Math.max(0, Date.now() - begin);
      sleep();
      void reading.leave();
    };
  }, [runs, quiz_id]);

  const { busy, run } = useTask();
  const stop = () =>
    run(async () => {
      const hasEnded = await current.current?.end();
      if (hasEnded) setWanted(false);
      return hasEnded;
    });

  return {
    /** The start of the reading, later by the length of all interruptions. Null if nothing is measured. */
    since,
    busy: busy || (runs && since === null),
    start: () => {
      read.current = 0;
      setWanted(true);
    },
    stop,
  };
}
