import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { onDevice } from '@/core/device/storage';
import { type BibleVerse, bibleVerse } from '@/core/records/bible';

/** The verse that was read last, apart from those for a quiz. */
export const lastReading = onDevice('bibleReadStatus', bibleVerse);

/** The same, looked up each time the screen is shown. */
export function useLastReading() {
  const [reading, setReading] = useState<BibleVerse | null>(null);
  useFocusEffect(
    useCallback(() => {
      void lastReading.read().then((verse) => setReading(verse?.name ? verse : null));
    }, []),
  );
  return reading;
}
