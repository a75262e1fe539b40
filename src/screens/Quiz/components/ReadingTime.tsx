/*
 * Shows the time since a start in ms as a running clock.
 */
import { Text } from 'react-native';

import { CommonStyle } from '@/components/CommonStyle';
import { clockText } from '@/components/playingTime';

import { useNow } from '../useNow';

/** How long the reading has gone on. */
export function ReadingTime({ since }: { since: number | null }) {
  // `since` is null until the reading has begun, and the clock then stays at 0 seconds.
  const now = useNow(since === null ? 0 : Infinity);
  // Whole seconds, rounded down: 65,900 ms give 65. A start later than `now` gives 0 instead of a
  // negative time.
  const elapsed = since === null ? 0 : Math.floor(Math.max(0, now - since) / 1000);
  return (
    <Text role="timer" aria-label="Reading time" style={CommonStyle.fontMedium14White}>
      {clockText(elapsed)}
    </Text>
  );
}
