import { onDevice, storage } from '@/core/device/storage';
import { showToast } from '@/core/device/toast';
import { localQuizSave, type QuizListing } from '@/core/records/quiz';

import { canGoOn, wasSubmitted } from './attempt';

const KEY = 'LocalQuizSave';

/** The attempt that is going on, or was interrupted. */
export const unfinishedQuiz = {
  ...onDevice(KEY, localQuizSave),
  remove: () => storage.remove([KEY]),
};

/** The attempt, if it can continue. If not, it is deleted, and the member told of answers that are lost. */
export async function findAttempt(listing: QuizListing | null) {
  const saved = await unfinishedQuiz.read();
  if (!saved || canGoOn(saved, listing)) return saved;
  // Without the list it isn't known whether its answers were submitted.
  if (!listing) return null;
  void unfinishedQuiz.remove();
  if (!wasSubmitted(saved, listing)) {
    showToast(`"${saved.name}" ended before you had submitted your answers.`);
  }
  return null;
}
