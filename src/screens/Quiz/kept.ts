import { storage, onDevice } from '@/core/device/storage';
import { bibleVerse } from '@/core/records/bible';
import { localQuizSave } from '@/core/records/quiz';

/** What was read last outside a quiz's plan. */
export const lastReading = onDevice('bibleReadStatus', bibleVerse);

const UNFINISHED = 'LocalQuizSave';

/** The attempt that goes on, or was interrupted. */
export const unfinishedQuiz = {
  ...onDevice(UNFINISHED, localQuizSave),
  remove: () => storage.remove([UNFINISHED]),
};
