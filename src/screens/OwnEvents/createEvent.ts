import { ApiList } from '@/core/connection/ApiList';
import { ask } from '@/core/connection/request';
import { showToast } from '@/core/device/toast';
import { hostedEvent } from '@/core/records/events';
import { type Id, id } from '@/core/records/shape';

import { changesOf, type EventFields } from './eventForm';
import { onServerClock } from './serverClock';

/** Creates an event at the time that the host has chosen. Resolves to its id, or to undefined if this failed. */
export async function createEvent(
  fields: EventFields,
  onProgress: (done: number) => void,
): Promise<Id | undefined> {
  const answer = await ask({ path: ApiList.ADD_EVENT, fields, retry: true, onProgress });
  if (answer.kind !== 'done') return undefined;
  const created = id.read(answer.reply.id) ?? 0;
  if (!(await correctTime(created, fields))) showToast('Please check the time of your event.');
  return created;
}

/**
 * Corrects the time of a new event. Times are sent without a time zone, and the server uses its own. The app
 * can only find out from the created event which one that is. Resolves to true if the time is right.
 */
async function correctTime(created: Id, fields: EventFields): Promise<boolean> {
  const answer = await ask({
    path: ApiList.SINGLE_EVENT_DATA,
    fields: { id: created },
    reads: hostedEvent,
    urlencoded: true,
    quiet: true,
  });
  if (answer.kind !== 'done' || !answer.data) return false;
  const { event_date, event_time } = onServerClock(answer.data, fields);
  if (event_date === fields.event_date && event_time === fields.event_time) return true;
  const corrected = { ...fields, event_date, event_time, image: undefined };
  const changes = changesOf(answer.data, corrected);
  const question = { path: ApiList.UPDATE_EVENT, fields: changes, retry: true, quiet: true };
  return (await ask(question)).kind === 'done';
}
