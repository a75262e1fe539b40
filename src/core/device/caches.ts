import { clearCaches } from '@/platform/caches';

import { filesIn, OUTBOX } from '../records/outbox';
import { storage } from './storage';

/**
 * Deletes the phone's copies of pictures that were shown, and of files that were opened, shared or picked.
 */
export async function emptyCaches() {
  const unsent = await Promise.all((await storage.keys(OUTBOX)).map(storage.find));
  await clearCaches(unsent.flatMap(filesIn));
}
