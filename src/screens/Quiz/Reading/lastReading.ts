import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { onDevice } from '@/core/device/storage';
import { type BibleVerse, bibleVerse } from '@/core/records/bible';

/** The verse that was read last. Verses that were read for a quiz don't count. */
export const lastReading = onDevice('bibleReadStatus', bibleVerse);

/** The same for a screen. It is read again each time the screen is shown. */
export function useLastReading() {
  const [reading, setReading] = useState<BibleVerse | null>(null);
  useFocusEffect(
    useCallback(() => {
      void lastReading.read().then((verse) => setReading(verse?.name ? verse : null));
    }, []),
  );
  return reading;
}
