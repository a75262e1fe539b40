import { type Artist, artist } from './music';
import { type Id, id, list, number, type Of, optional, record, reference, text } from './shape';

const event = {
  id,
  name: text,
  thumb: text,
  artist: list<Artist>(artist),
  /** UTC; when it begins. */
  event_date: text,
  /** Its length in minutes. */
  event_time: number,
  state: text,
  city: text,
  latitude: optional(number),
  longitude: optional(number),
  category_name: text,
  language: text,
  description: text,
  /** What a guest shares of it. */
  event_link: text,
  // Seats, where they are known: all, those that are taken, what one person may have, and has.
  no_seat: optional(number),
  booked_seat: optional(number),
  seat_per_user: optional(number),
  user_booked_seat: optional(number),
};

/** An event that people can book seats for. */
export const ticketedEvent = record(event);
export interface TicketedEvent extends Of<typeof ticketedEvent> {}

/** Somebody's seats at an event; `booked_seat` is how many they are. */
export const booking = record({
  ...event,
  // The ticket has an id of its own.
  id: optional(id),
  ticket_id: id,
  /** 0 once it is over. */
  status: optional(number),
});
export interface Booking extends Of<typeof booking> {}

/** Days from which events can be chosen, written as "2024-05-06". */
export const eventWeekRange = record({ title: text, start_date: text, end_date: text });
export interface EventWeekRange extends Of<typeof eventWeekRange> {}

/** What is sent to book seats; `total_seat` is how many the event has in all. */
export interface BookingForm {
  event_id: Id;
  no_seat: number;
  total_seat: number;
  event_name: string;
}

/** What the server says back of a guest who registers; the code went to the address. */
export const guestRequest = record({ email: text, device_type: text, device_token: text });

/** Who is to be shown to be a guest by a code. */
export interface GuestRegistration {
  temp_access_Token: string;
  request: Of<typeof guestRequest>;
}

/** An event that a member gives for friends. Lists tell less of it than a question about it alone. */
export const hostedEvent = record({
  id,
  event_name: text,
  /** The banner; "" where there is none. */
  image: text,
  /** UTC; when it begins. */
  event_date: text,
  /** The same on the server's clock, such as "18:30:00"; shows where the date is missing. */
  event_time: text,
  location: text,
  latitude: optional(number),
  longitude: optional(number),
  description: text,
  /** The host, where the event is asked about alone. */
  user_id: reference,
  /** The host's name, on an invitation. */
  invited_by: text,
  // How many guests there are, and how many of them come; the second pair where it is asked about alone.
  invited_count: number,
  invitedaccepted_count: number,
  totalinvite: number,
  totalaccepted: number,
  /** The member's own answer: 0 none yet, 1 comes. Anything else is no invitation. */
  you_accepted: optional(number),
});
export interface HostedEvent extends Of<typeof hostedEvent> {}
