import dayjs from 'dayjs';

import { type Call, done, forMember, type Handler, refused } from '../frame.ts';
import type { Member } from '../members.ts';
import { HOUR } from '../times.ts';
import { isPicture } from '../uploads.ts';
import { writeOnce } from '../writeOnce.ts';
import { GONE, type HostedEvent, hostedEvents, invitations } from './events.ts';

/** Finds an event of the member's own. Only the host may change it or see the guests. */
export function ownEvent(member: Member, id: unknown): HostedEvent | undefined {
  const event = hostedEvents.get(id);
  return event?.host === member.id ? event : undefined;
}

const NAME = /^[A-Za-z0-9.\s]{4,100}$/;

/** Whether a time has passed in all time zones. The last one is twelve hours behind UTC. */
const isPastEverywhere = (moment: string) => Date.parse(`${moment}Z`) + 12 * HOUR < Date.now();

/** Reads an event from a form. Returns a text if something is wrong. */
function contentOf({ fields, files }: Call, before?: HostedEvent) {
  const [event_name, description, location, day, time] = [
    'event_name',
    'description',
    'location',
    'event_date',
    'event_time',
  ].map((name) => (fields[name] ?? '').trim());
  const [latitude, longitude] = [fields.latitude, fields.longitude].map((text) =>
    text ? Number(text) : NaN,
  );
  const moment = `${day}T${time}`;
  // The form has no time zone, so the one of the server is used.
  const start = dayjs(moment).valueOf();
  const image = files.find(isPicture)?.path ?? before?.image;
  if (!NAME.test(event_name)) return 'Please enter the event name.';
  if (!description) return 'Please enter description.';
  if (!location || !(Math.abs(latitude) <= 90) || !(Math.abs(longitude) <= 180)) {
    return 'Please enter the event location.';
  }
  if (!start) return 'Please pick event date.';
  if (image === undefined) return 'Please pick event thumbnail.';
  if (start !== before?.start && isPastEverywhere(moment)) return 'This time has already passed.';
  return { event_name, description, location, latitude, longitude, start, image };
}

/** Creates, changes and deletes the events of members. */
export const hosting: Record<string, Handler> = {
  'api/addEvent': forMember((call) =>
    writeOnce(call, call.member.id, hostedEvents, () => {
      const content = contentOf(call);
      if (typeof content === 'string') return content;
      return hostedEvents.add({ host: call.member.id, ...content });
    }),
  ),

  'api/updateEvent': forMember((call) => {
    const event = ownEvent(call.member, call.fields.id);
    if (!event) return refused(GONE);
    const content = contentOf(call, event);
    if (typeof content === 'string') return refused(content);
    Object.assign(event, content);
    return done('', { message: 'Your event has been updated.' });
  }),

  /** If the event is missing already, the request was repeated after a lost answer. */
  'api/deleteEvent': forMember(({ member, fields }) => {
    const event = hostedEvents.get(fields.id);
    if (event && event.host !== member.id) return refused('This is not your event.');
    if (event) {
      hostedEvents.remove(event);
      invitations.rows.filter((one) => one.event === event.id).forEach(invitations.remove);
    }
    return done();
  }),
};
