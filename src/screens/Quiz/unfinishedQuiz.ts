import { onDevice, storage } from '@/core/device/storage';
import { showToast } from '@/core/device/toast';
import { localQuizSave, type QuizListing } from '@/core/records/quiz';

import { canGoOn, wasSubmitted } from './attempt';

const KEY = 'LocalQuizSave';

/** The stored attempt at a quiz that the member is playing or was playing. */
export const unfinishedQuiz = {
  ...onDevice(KEY, localQuizSave),
  remove: () => storage.remove([KEY]),
};

/** Returns the stored attempt if it can continue. If not, deletes it, and a toast tells that it is lost. */
export async function findAttempt(listing: QuizListing | null) {
  const saved = await unfinishedQuiz.read();
  if (!saved || canGoOn(saved, listing)) return saved;
  // Only the list tells whether the answers were submitted.
  if (!listing) return null;
  void unfinishedQuiz.remove();
  if (!wasSubmitted(saved, listing)) {
    showToast(`"${saved.name}" ended before you had submitted your answers.`);
  }
  return null;
}
