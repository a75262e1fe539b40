import { ApiList } from '@/core/connection/ApiList';
import { ask } from '@/core/connection/request';
import { sameLogin } from '@/core/connection/session';
import { showToast } from '@/core/device/toast';
import { type HostedEvent, hostedEvent } from '@/core/records/events';
import type { Id } from '@/core/records/shape';
import { fromLocal } from '@/core/text/time';

import { hostedEvents } from './data';
import { changesOf, type EventFields } from './eventForm';
import { onServerClock } from './serverClock';

/** New events whose time is being checked, with the fields that their hosts have sent. */
const checked = new Map<string, EventFields>();
/** Resolves to true if the last checked time is right, or was corrected. */
let correction: Promise<boolean> | undefined;

/** The day and the time that the host has chosen for a new event, as long as the server may have others. */
export function chosenTime(event: Id) {
  const fields = checked.get(String(event));
  return fields && { event_date: fields.event_date, event_time: fields.event_time };
}

/** Must be called before the host's own changes are sent, so that no correction comes after them. */
export async function endTimeCheck(event: Id) {
  checked.delete(String(event));
  await correction;
}

/**
 * Corrects the time of a new event. Times are sent without a time zone, and the server uses its own. The app
 * can only find out from the created event which one that is. If this fails, the host is asked to check it.
 */
export async function checkTime(created: Id, fields: EventFields) {
  const key = String(created);
  const isSameLogin = sameLogin();
  const isNeeded = () => isSameLogin() && checked.has(key);

  checked.set(key, fields);
  const answer = await ask({
    path: ApiList.SINGLE_EVENT_DATA,
    fields: { id: created },
    reads: hostedEvent,
    urlencoded: true,
    quiet: true,
  });
  // A refusal means that the host has deleted the event.
  if (isNeeded() && answer.kind !== 'refused') {
    correction = correct(answer.kind === 'done' ? answer.data : undefined, fields);
    const isRight = await correction;
    if (!isRight && isNeeded()) showToast('Please check the time of your event.');
  }
  checked.delete(key);
}

async function correct(event: HostedEvent | undefined, fields: EventFields): Promise<boolean> {
  if (!event) return false;
  const { event_date, event_time } = onServerClock(event, fields);
  if (event_date === fields.event_date && event_time === fields.event_time) return true;
  const changes = changesOf(event, { ...fields, event_date, event_time, image: undefined });
  const question = { path: ApiList.UPDATE_EVENT, fields: changes, retry: true, quiet: true };
  if ((await ask(question)).kind !== 'done') return false;
  // On a slow connection, the host may already see the event in a list.
  const begin = fromLocal(`${fields.event_date}T${fields.event_time}`).utc();
  const right = { event_date: begin.format('YYYY-MM-DD HH:mm:ss'), event_time };
  hostedEvents.change(event.id, (shown) => ({ ...shown, ...right }));
  return true;
}
