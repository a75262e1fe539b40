import { clearCaches } from '@/platform/caches';

import { filesIn, OUTBOX } from '../records/outbox';
import { storage } from './storage';

/** Deletes what the phone has of pictures that were shown and files that were opened, shared, picked or taken. */
export async function emptyCaches() {
  const copies = await Promise.all((await storage.keys(OUTBOX)).map(storage.find));
  // They are still to be sent.
  await clearCaches(copies.flatMap(filesIn));
}
