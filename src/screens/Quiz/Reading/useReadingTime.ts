import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect, useRef, useState } from 'react';

import { showToast } from '@/core/device/toast';
import { useAppOpen } from '@/core/hooks/useAppInFront';
import { useTask } from '@/core/hooks/useTask';
import type { Id } from '@/core/records/shape';
import { stayAwake } from '@/platform/awake';

import { beginReading } from './timedReading';

/**
 * Has the server measure how long a member reads. Only what is read counts: the reading ends when
 * something else comes to the front, and a new one begins when the member is back.
 */
export function useReadingTime(quiz_id: Id) {
  const isInFront = useIsFocused();
  const isOpen = useAppOpen();
  const [isWanted, setWanted] = useState(false);
  const [since, setSince] = useState<number | null>(null);
  const current = useRef<ReturnType<typeof beginReading>>(null);
  /** Milliseconds of the pieces before this one. */
  const read = useRef(0);
  const runs = isWanted && isInFront && isOpen;

  // A page that is closing leaves no time for anything later.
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
      reading.leave();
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
    /** When the reading that goes on began, or would have without what came between. */
    since,
    busy: busy || (runs && since === null),
    start: () => {
      read.current = 0;
      setWanted(true);
    },
    stop,
  };
}
