import { ApiList } from '@/core/connection/ApiList';
import { ask } from '@/core/connection/request';
import { type Id, id } from '@/core/records/shape';

import type { EventFields } from './eventForm';
import { checkTime } from './timeCheck';

/** For at most this many milliseconds, a new event waits for the check of its time before it is shown. */
const PATIENCE = 4000;

/** Creates an event at the time that the host has chosen. Resolves to its id, or to undefined if this failed. */
export async function createEvent(
  fields: EventFields,
  onProgress: (done: number) => void,
): Promise<Id | undefined> {
  const answer = await ask({ path: ApiList.ADD_EVENT, fields, retry: true, onProgress });
  if (answer.kind !== 'done') return undefined;
  const created = id.read(answer.reply.id) ?? 0;
  const patience = new Promise((end) => setTimeout(end, PATIENCE));
  await Promise.race([checkTime(created, fields), patience]);
  return created;
}
