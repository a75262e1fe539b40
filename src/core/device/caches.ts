import { clearCaches } from '@/platform/files/caches';

import { filesIn, OUTBOX } from '../records/outbox';
import { storage } from './storage';

/** Deletes the phone's cached pictures and files, except the files that still have to be sent. */
export async function emptyCaches() {
  const unsent = await Promise.all((await storage.keys(OUTBOX)).map(storage.find));
  await clearCaches(unsent.flatMap(filesIn));
}
