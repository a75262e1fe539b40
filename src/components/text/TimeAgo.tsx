import { useEachMinute } from '@/core/hooks/useNow';
import { getTimeSlice } from '@/core/text/time';

interface TimeAgoProps {
  time: string;
  /** How the time is read: as UTC unless told otherwise. */
  phrase?: (time: string) => string;
}

/** How long ago something was, kept up to date. It is a bare string, for a Text to hold. */
export const TimeAgo = ({ time, phrase = getTimeSlice }: TimeAgoProps) =>
  useEachMinute(() => phrase(time));
