import { useSyncExternalStore } from 'react';

import { getTimeSlice } from '@/core/text/time';

/** For `useSyncExternalStore`: what depends on the time is looked at again. */
export function everyMinute(tell: () => void) {
  const timer = setInterval(tell, 60_000);
  return () => clearInterval(timer);
}

interface TimeAgoProps {
  time: string;
  /** How the time is read: as UTC unless told otherwise. */
  phrase?: (time: string) => string;
}

/** How long ago something was. Stands in a text, and goes with the time while that is shown. */
export const TimeAgo = ({ time, phrase = getTimeSlice }: TimeAgoProps) =>
  useSyncExternalStore(everyMinute, () => phrase(time));
