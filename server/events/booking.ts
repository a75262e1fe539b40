import { randomInt } from 'node:crypto';

import { done, forAnybody, paged, refused } from '../frame.ts';
import type { Member } from '../members.ts';
import { confirm, type News } from '../notifications.ts';
import {
  type Event,
  eventRecord,
  events,
  seatsOf,
  type Ticket,
  ticketRecord,
  tickets,
} from './events.ts';

const EVENT_GONE = 'This event is no longer there.';

/** Without letters and digits that look alike. */
const SIGNS = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789';
const LENGTH = 10;

const newTicketId = () =>
  Array.from({ length: LENGTH }, () => SIGNS[randomInt(SIGNS.length)]).join('');

export const ticketNews = ({ ticket_id, event }: Ticket): Omit<News, 'from'> => {
  const { name, thumb: image } = events.get(event)!;
  const message = `Your seats are booked: ${name}.`;
  return { type: '6', subject: 'Book Event', message, other: ticket_id, image };
};

const seatCount = (seats: number, which = '') =>
  `${seats} ${which}${seats === 1 ? 'seat' : 'seats'}`;

/** Returns the reason why this person can't book so many seats, or null. */
function bookingFault(event: Event, holder: Member, seats: number): string | null {
  const { booked_seat, user_booked_seat } = seatsOf(event, holder);
  const left = event.no_seat - booked_seat;
  const own = event.seat_per_user - user_booked_seat;
  if (!Number.isInteger(seats) || seats < 1) return 'Please choose how many seats you need.';
  if (event.start <= Date.now()) return 'This event has already begun.';
  if (left < 1) return 'All seats are taken.';
  if (own < 1)
    return `One person can have ${seatCount(event.seat_per_user)}, and you already have them.`;
  if (seats > own) return `You can book ${seatCount(own, 'more ')}.`;
  return seats > left ? `Only ${seatCount(left)} left.` : null;
}

const ticketsOf = (holder?: Member) =>
  tickets.newestFirst.filter((ticket) => ticket.holder === holder?.id);

/** Books as many seats as `no_seat` says. A refusal tells how many are left. */
export const order = forAnybody(({ viewer, fields }) => {
  const event = events.get(fields.event_id);
  if (!event) return refused(EVENT_GONE);
  if (!viewer) return refused('Please tell us first who you are.');
  const seats = Number(fields.no_seat);
  // The app loads each ticket after the booking. If it hasn't, the answer was lost, and this is the same
  // booking again.
  const isRepeated = (ticket: Ticket) =>
    !ticket.isKnown && ticket.event === event.id && ticket.seats === seats;
  let ticket = ticketsOf(viewer).find(isRepeated);
  if (!ticket) {
    const fault = bookingFault(event, viewer, seats);
    if (fault) return { ...refused(fault), ...seatsOf(event, viewer) };
    const ticket_id = newTicketId();
    ticket = tickets.add({ ticket_id, event: event.id, holder: viewer.id, seats, isKnown: false });
    confirm(viewer, ticketNews(ticket));
  }
  const { ticket_id } = ticket;
  return done('', { message: 'Your seats are booked.', ticket_id, ...seatsOf(event, viewer) });
});

/** One event, with the number of seats that the person has booked. */
export const detail = forAnybody(({ viewer, fields, headers }) => {
  const event = events.get(fields.event_id);
  if (!event) return refused(EVENT_GONE);
  ticketsOf(viewer)
    .filter((ticket) => ticket.event === event.id)
    .forEach((ticket) => (ticket.isKnown = true));
  return done(eventRecord(event, headers.host, viewer));
});

/** The bookings of a person, page by page, or only the one with this `ticket_id`. */
export const history = forAnybody(({ viewer, fields, headers }) => {
  const { ticket_id, page } = fields;
  const own = ticketsOf(viewer);
  const chosen = ticket_id ? own.filter((ticket) => ticket.ticket_id === ticket_id) : own;
  if (ticket_id && chosen.length === 0) return refused('This ticket is not one of yours.');
  const { items, ...pages } = paged(chosen, page);
  items.forEach((ticket) => (ticket.isKnown = true));
  return done(
    items.map((ticket) => ticketRecord(ticket, headers.host)),
    pages,
  );
});
