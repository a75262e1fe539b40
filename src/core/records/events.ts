import { type Artist, artist } from './music';
import { type Id, id, list, number, type Of, optional, record, reference, text } from './shape';

const event = {
  id,
  name: text,
  thumb: text,
  artist: list<Artist>(artist),
  /** When the event begins, in UTC. */
  event_date: text,
  /** The length in minutes. */
  event_time: number,
  state: text,
  city: text,
  latitude: optional(number),
  longitude: optional(number),
  category_name: text,
  language: text,
  description: text,
  /** The link that guests can share. */
  event_link: text,
  // Numbers of seats: all, the booked ones, how many a person may book, and how many this one has booked.
  no_seat: optional(number),
  booked_seat: optional(number),
  seat_per_user: optional(number),
  user_booked_seat: optional(number),
};

/** An event for which people can book seats. */
export const ticketedEvent = record(event);
export interface TicketedEvent extends Of<typeof ticketedEvent> {}

/** A booking of one or more seats at an event; `booked_seat` is their number. */
export const booking = record({
  ...event,
  // The event's id can be missing here. The booking is identified by `ticket_id`.
  id: optional(id),
  ticket_id: id,
  /** 0 when the event is over. */
  status: optional(number),
});
export interface Booking extends Of<typeof booking> {}

/** A range of days by which events can be filtered. The days are written as "2024-05-06". */
export const eventWeekRange = record({ title: text, start_date: text, end_date: text });
export interface EventWeekRange extends Of<typeof eventWeekRange> {}

/** The form that books seats; `total_seat` is the number of all seats of the event. */
export interface BookingForm {
  event_id: Id;
  no_seat: number;
  total_seat: number;
  event_name: string;
}

/** The server's answer to a guest who registers. It has sent a code to the email address. */
export const guestRequest = record({ email: text, device_type: text, device_token: text });

/** A guest who has to enter the code from the email. */
export interface GuestRegistration {
  temp_access_Token: string;
  request: Of<typeof guestRequest>;
}

/** A private event of a member for friends. Lists have fewer of these fields than the event's own page. */
export const hostedEvent = record({
  id,
  event_name: text,
  /** The path of the banner; "" if there is none. */
  image: text,
  /** When the event begins, in UTC. */
  event_date: text,
  /** The time in the server's time zone, such as "18:30:00". Shown if `event_date` is missing. */
  event_time: text,
  location: text,
  latitude: optional(number),
  longitude: optional(number),
  description: text,
  /** The host's id. Lists don't contain it. */
  user_id: reference,
  /** The host's name, on an invitation. */
  invited_by: text,
  // The numbers of invited and of accepted guests: the first two in lists, the others on the event's page.
  invited_count: number,
  invitedaccepted_count: number,
  totalinvite: number,
  totalaccepted: number,
  /** The member's answer to an invitation: 0 none yet, 1 accepted. Otherwise the member isn't invited. */
  you_accepted: optional(number),
});
export interface HostedEvent extends Of<typeof hostedEvent> {}
