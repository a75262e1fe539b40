import { useEachMinute } from '@/core/hooks/useNow';
import { getTimeSlice } from '@/core/text/time';

interface TimeAgoProps {
  time: string;
  /** How the time is read: as UTC unless told otherwise. */
  phrase?: (time: string) => string;
}

/** How long ago something was. Stands in a text, and goes with the time while that is shown. */
export const TimeAgo = ({ time, phrase = getTimeSlice }: TimeAgoProps) =>
  useEachMinute(() => phrase(time));
