import type { TicketedEvent } from '@/core/records/events';

/** The seats of an event, from the point of view of one person. */
export interface Seats {
  /** Not booked by anybody. */
  left: number;
  /** How many more this person is allowed to book, even if fewer are left. */
  allowed: number;
  /** How many this person has booked. */
  booked: number;
  /** How many this person can book now. */
  most: number;
}

/** Returns null if the numbers of the event aren't known. */
export function seatsOf(event: TicketedEvent): Seats | null {
  const { no_seat, booked_seat, seat_per_user, user_booked_seat: booked = 0 } = event;
  if (no_seat === undefined || booked_seat === undefined || seat_per_user === undefined)
    return null;
  const left = no_seat - booked_seat;
  const allowed = seat_per_user - booked;
  return { left, allowed, booked, most: Math.max(0, Math.min(left, allowed)) };
}
