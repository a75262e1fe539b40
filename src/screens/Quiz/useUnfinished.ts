import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import type { BibleVerse } from '@/core/records/bible';
import type { LocalQuizSave, QuizListing } from '@/core/records/quiz';

import { canGoOn } from './attempt';
import { lastReading, unfinishedQuiz } from './kept';

/** The attempt that was interrupted, and what was read last: looked for each time the hub is in view. */
export function useUnfinished(listing: QuizListing | null) {
  const [reading, setReading] = useState<BibleVerse | null>(null);
  const [attempt, setAttempt] = useState<LocalQuizSave | null>(null);

  useFocusEffect(
    useCallback(() => {
      void lastReading.read().then((verse) => setReading(verse?.name ? verse : null));
    }, []),
  );
  useFocusEffect(
    useCallback(() => {
      void unfinishedQuiz.read().then((saved) => {
        const isOpen = saved !== null && canGoOn(saved, listing);
        setAttempt(isOpen ? saved : null);
        if (saved && !isOpen) void unfinishedQuiz.remove();
      });
    }, [listing]),
  );

  return { reading, attempt };
}
