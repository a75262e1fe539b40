import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { showToast } from '@/core/device/toast';
import type { BibleVerse } from '@/core/records/bible';
import type { QuizListing } from '@/core/records/quiz';

import { canGoOn, wasSubmitted } from './attempt';
import { lastReading, unfinishedQuiz } from './kept';

/** The attempt that was interrupted; one that can't go on is forgotten, if need be with a word. */
export async function findAttempt(listing: QuizListing | null) {
  const saved = await unfinishedQuiz.read();
  if (!saved || canGoOn(saved, listing)) return saved;
  // Nobody knows yet whether its answers are in.
  if (!listing) return null;
  void unfinishedQuiz.remove();
  if (!wasSubmitted(saved, listing)) {
    showToast(`"${saved.name}" ended before you had submitted your answers.`);
  }
  return null;
}

/** Looks each time the hub is in view for what was left off; gives what was read last. */
export function useUnfinished(listing: QuizListing | null) {
  const [reading, setReading] = useState<BibleVerse | null>(null);
  useFocusEffect(
    useCallback(() => {
      void lastReading.read().then((verse) => setReading(verse?.name ? verse : null));
    }, []),
  );
  useFocusEffect(useCallback(() => void findAttempt(listing), [listing]));
  return reading;
}
