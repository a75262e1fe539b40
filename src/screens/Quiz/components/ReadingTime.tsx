import { useEffect, useState } from 'react';
import { Text } from 'react-native';

import { CommonStyle } from '@/components/CommonStyle';
import { clockText } from '@/components/playingTime';

/** How long the reading has gone on. */
export function ReadingTime({ since }: { since: number | null }) {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    if (since === null) return undefined;
    const ticker = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(ticker);
  }, [since]);
  const elapsed = since === null ? 0 : Math.floor(Math.max(0, now - since) / 1000);
  return (
    <Text role="timer" aria-label="Reading time" style={CommonStyle.fontMedium14White}>
      {clockText(elapsed)}
    </Text>
  );
}
