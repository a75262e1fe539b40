/*
 * Keeps the events that members host, and the invitations to them, in two shared tables and builds
 * the records that handlers send out. An invitation points to its event and its guest by id. Reads
 * go through `invitationsTo`, which leaves out guests who are absent or apart from the host, so
 * that counts, guest lists and a guest's own access agree. Seeding adds an event before its
 * invitations, because they need its id.
 */
import dayjs from 'dayjs';

import { areApart, friendsOf } from '../friends/relations.ts';
import { sceneImage } from '../media/index.ts';
import { isForTrial, isPresent, type Member, memberById, sampleNamed } from '../members.ts';
import { HOME } from '../places/ground.ts';
import { placesAround } from '../places/town.ts';
import { Table } from '../table.ts';
import { timeOn, utcText } from '../times.ts';
import { type Answer, answers, eventTexts, reasons } from './texts.ts';

export interface HostedEvent {
  id: number;
  host: number;
  event_name: string;
  description: string;
  image: string;
  location: string;
  latitude: number;
  longitude: number;
  /**
   * Milliseconds since the epoch, so that events can be sorted by subtraction.
   */
  start: number;
}

export interface Invitation {
  id: number;
  event: number;
  guest: number;
  answer: Answer;
  /** The reason why the guest isn't coming. */
  reason: string;
}

export const GONE = 'This event is no longer there.';

export const hostedEvents = new Table<HostedEvent>();
export const invitations = new Table<Invitation>();

export function seedHostedEvents() {
  const places = placesAround(HOME, 4000);
  let told = 0;
  eventTexts.forEach(({ host: name, scene, day, time, others, named = {}, ...texts }, index) => {
    const host = sampleNamed(name);
    // Steps of seven spread the events over the places: in a long list, events 0, 1 and 2 take
    // places 0, 7 and 14. The remainder wraps around at the end.
    const { address, point } = places[(index * 7) % places.length];
    const event = hostedEvents.add({
      ...texts,
      host: host.id,
      image: scene ? sceneImage(scene) : '',
      location: address,
      latitude: point.lat,
      longitude: point.lng,
      start: timeOn(day, time),
    });
    const invite = (guest: Member, answer: Answer) => {
      // Only a refusal uses up a reason, and `told` runs on across all events. The sixth refusal
      // gets the first of the five reasons again.
      const reason = answer === 2 ? reasons[told++ % reasons.length] : '';
      invitations.add({ event: event.id, guest: guest.id, answer, reason });
    };
    Object.entries(named).forEach(([guest, answer]) => invite(sampleNamed(guest), answer));
    // These guests answer in a fixed cycle of seven, 1, 1, 0, 2, 1, 0, 1, so the eighth begins
    // again with 1.
    friendsOf(host.id)
      .filter((friend) => !isForTrial(friend))
      .slice(0, others)
      .forEach((guest, place) => invite(guest, answers[place % answers.length]));
  });
}

/**
 * Checked on each read, not stored: an invitation that is hidden now shows up again once both are
 * present and no longer apart.
 */
const areClose = (a: number, b: number) =>
  [a, b].every((id) => isPresent(memberById(id)!)) && !areApart(a, b);

/** The invitations to an event, the newest first. */
export const invitationsTo = ({ id, host }: HostedEvent) =>
  invitations.newestFirst.filter(({ event, guest }) => event === id && areClose(host, guest));

/**
 * Undefined also when the invitation is in the table but hidden by `areClose`.
 */
export const invitationOf = (event: HostedEvent, { id }: Member) =>
  invitationsTo(event).find(({ guest }) => guest === id);

/** Whether the day of an event is over. Events have no end time. */
export const isOver = ({ start }: HostedEvent) => dayjs(start).isBefore(dayjs(), 'day');

/** The record of an event in a list. */
export function eventRow(event: HostedEvent) {
  const { id, host, event_name, image, location, start } = event;
  const invited = invitationsTo(event);
  return {
    id,
    event_name,
    image,
    location,
    event_date: utcText(start),
    event_time: dayjs(start).format('HH:mm:ss'),
    invited_by: memberById(host)!.full_name,
    invited_count: invited.length,
    invitedaccepted_count: invited.filter(({ answer }) => answer === 1).length,
  };
}

/** The whole record of an event, for its host or a guest. */
export function eventRecord(event: HostedEvent, viewer: Member) {
  // The two counts are taken out of the row to come back under other names. `you_accepted` stays
  // undefined for a viewer without an invitation.
  const { invited_count, invitedaccepted_count, ...row } = eventRow(event);
  const { description, latitude, longitude, host } = event;
  return {
    ...row,
    description,
    latitude,
    longitude,
    user_id: host,
    totalinvite: invited_count,
    totalaccepted: invitedaccepted_count,
    you_accepted: invitationOf(event, viewer)?.answer,
  };
}
