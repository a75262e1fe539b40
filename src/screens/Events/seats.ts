import type { TicketedEvent } from '@/core/records/events';

/** The seats of an event as somebody who wants some sees them. */
export interface Seats {
  /** How many nobody has booked. */
  left: number;
  /** How many this person may still have, and has. */
  own: number;
  booked: number;
  /** How many they can book now. */
  most: number;
}

/** null until the event's numbers are known. */
export function seatsOf(event: TicketedEvent): Seats | null {
  const { no_seat, booked_seat, seat_per_user, user_booked_seat: booked = 0 } = event;
  if (no_seat === undefined || booked_seat === undefined || seat_per_user === undefined)
    return null;
  const left = no_seat - booked_seat;
  const own = seat_per_user - booked;
  return { left, own, booked, most: Math.max(0, Math.min(left, own)) };
}
