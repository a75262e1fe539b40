/*
 * Shows the time since a moment in milliseconds as a clock, or zero while there is none.
 */
import { Text } from 'react-native';

import { clockText } from '@/components/text/playingTime';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { useNow } from '@/core/hooks/useNow';

/** How long the member has been reading. */
export function ReadingTime({ since }: { since: number | null }) {
  const now = useNow(since === null ? 0 : Infinity);
  // A start later than `now` counts as 0, and 2999 ms as 2 seconds.
  const elapsed = since === null ? 0 : Math.floor(Math.max(0, now - since) / 1000);
  return (
    <Text role="timer" aria-label="Reading time" style={CommonStyle.fontMedium14White}>
      {clockText(elapsed)}
    </Text>
  );
}
