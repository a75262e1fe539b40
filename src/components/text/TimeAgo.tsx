import { useEachMinute } from '@/core/hooks/useNow';
import { getTimeSlice } from '@/core/text/time';

interface TimeAgoProps {
  time: string;
  /** Turns the time into a text. The default expects a time in UTC. */
  phrase?: (time: string) => string;
}

/** How long ago something was, updated each minute. It renders only a string, so put it inside a `Text`. */
export const TimeAgo = ({ time, phrase = getTimeSlice }: TimeAgoProps) =>
  useEachMinute(() => phrase(time));
