import dayjs from 'dayjs';

import { portraitOf, sceneImage } from '../media/index.ts';
import type { Member } from '../members.ts';
import { HOME } from '../places/ground.ts';
import { townsAround } from '../places/town.ts';
import { Table } from '../table.ts';
import { MINUTE, timeOn, utcText } from '../times.ts';
import { eventTexts } from './texts.ts';

export interface Event {
  id: number;
  name: string;
  thumb: string;
  category_name: string;
  language: string;
  description: string;
  artist: { name: string; image: string }[];
  state: string;
  city: string;
  latitude: number;
  longitude: number;
  start: number;
  /** Its length in minutes. */
  event_time: number;
  no_seat: number;
  /** The most seats for one person. */
  seat_per_user: number;
  /** Seats that were booked elsewhere, such as at a parish office. */
  taken: number;
}

export interface Ticket {
  id: number;
  /** The text of the QR code. It can't be guessed. */
  ticket_id: string;
  event: number;
  holder: number;
  seats: number;
  /** Whether the app has loaded the ticket, or its event, since the booking. */
  isKnown: boolean;
}

export const events = new Table<Event>();
export const tickets = new Table<Ticket>();

const regions = {
  Greenvale: ['Larkmere', 'Merrowfield', 'Elmsworth'],
  Highmoor: ['Oakhollow', 'Tarnwick', 'Thistledown'],
  Saltshore: ['Saltmere', 'Fennbridge', 'Wrenford', 'Amberley Cross'],
};

function placeIn(city: string) {
  const [state] = Object.entries(regions).find(([, towns]) => towns.includes(city))!;
  const { point } = townsAround(HOME).find(({ name }) => name === city)!;
  return { state, city, latitude: point.lat, longitude: point.lng };
}

const artistNamed = (name: string) => ({ name, image: portraitOf(name) });

/** The day from which the events are planned. */
let today = dayjs();

export function seedEvents() {
  today = dayjs().startOf('day');
  for (const [
    name,
    category_name,
    scene,
    city,
    days,
    time,
    minutes,
    seats,
    artists,
    about,
  ] of eventTexts) {
    const [no_seat, seat_per_user, taken] = seats;
    const event = {
      name,
      thumb: sceneImage(scene),
      category_name,
      language: 'English',
      description: about,
      artist: artists.map(artistNamed),
      ...placeIn(city),
      event_time: minutes,
      no_seat,
      seat_per_user,
      taken,
    };
    days.forEach((day) => events.add({ ...event, start: timeOn(day, time) }));
  }
}

/**
 * All events, the earliest first. If the server runs for several days, the events without tickets are moved
 * by the same number of days, so that there are always some in the future.
 */
export function calendar(): Event[] {
  const days = dayjs().startOf('day').diff(today, 'day');
  if (days > 0) {
    today = today.add(days, 'day');
    const held = new Set(tickets.rows.map(({ event }) => event));
    events.rows
      .filter(({ id }) => !held.has(id))
      .forEach((event) => (event.start = dayjs(event.start).add(days, 'day').valueOf()));
  }
  return events.rows.sort((a, b) => a.start - b.start);
}

export const endOf = ({ start, event_time }: Event) => start + event_time * MINUTE;

const sum = (rows: Ticket[]) => rows.reduce((seats, ticket) => seats + ticket.seats, 0);

/** The numbers of booked seats: of everybody together, and of the viewer. */
export function seatsOf({ id, taken }: Event, viewer?: Member) {
  const sold = tickets.rows.filter(({ event }) => event === id);
  return {
    booked_seat: taken + sum(sold),
    user_booked_seat: sum(sold.filter(({ holder }) => holder === viewer?.id)),
  };
}

/** An event as the viewer sees it. `host` is the address of this server, for links. */
export function eventRecord(event: Event, host: string, viewer?: Member) {
  const { start, taken: _taken, ...shown } = event;
  return {
    ...shown,
    event_date: utcText(start),
    event_link: `${event.name}: http://${host}/activity-link?type=liveEvent&id=${event.id}`,
    ...seatsOf(event, viewer),
  };
}

/** The record of a ticket: that of its event, with the data of the ticket. */
export function ticketRecord({ event: id, ticket_id, seats }: Ticket, host: string) {
  const event = events.get(id)!;
  const isOver = endOf(event) < Date.now();
  return { ...eventRecord(event, host), ticket_id, booked_seat: seats, status: isOver ? 0 : 1 };
}
