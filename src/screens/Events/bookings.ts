import { tokenOf } from '@/core/connection/tokens';
import { followedBy } from '@/core/data/paging';
import { onDevice } from '@/core/device/storage';
import { type Booking, booking } from '@/core/records/events';
import { type Id, isSame, list, number, record } from '@/core/records/shape';

import type { Booker } from './booker';
import { isOver } from './texts';

export const bookingRows = list<Booking>(booking);
export const ticketIdOf = ({ ticket_id }: Booking) => ticket_id;

/** The bookings of one person, kept for when there is no connection. */
const copy = onDevice('HistoryStoredData', record({ owner: number, bookings: bookingRows }));

/** A number that tells people apart by their tokens, without giving these away. */
const ownerOf = (token: string) =>
  [...token].reduce((sum, sign) => (sum * 31 + sign.charCodeAt(0)) % 1e9, 0);

const isToCome = (row: Booking) => !isOver(row);

/** The kept bookings of the member or the guest; they never see those of each other. */
export function keptBookings(token: Booker['token']) {
  const owner = ownerOf(tokenOf(token));
  const ownOf = (kept: { owner: number; bookings: Booking[] } | null) =>
    kept?.owner === owner ? kept.bookings : null;
  const change = (next: (bookings: Booking[]) => Booking[]) =>
    copy.update((kept) => ({ owner, bookings: next(ownOf(kept) ?? []) }));

  return {
    read: async () => ownOf(await copy.read()),
    find: async (id: Id) =>
      ownOf(await copy.read())?.find(({ ticket_id }) => isSame(ticket_id, id)),
    /** Keeps the first page, and behind it the other known tickets for events to come. */
    write: (page: Booking[]) =>
      change((bookings) => followedBy(page, bookings.filter(isToCome), ticketIdOf)),
    keep: (ticket: Booking) =>
      change((bookings) => {
        const isTicket = ({ ticket_id }: Booking) => isSame(ticket_id, ticket.ticket_id);
        if (!bookings.some(isTicket)) return [ticket, ...bookings];
        return bookings.map((known) => (isTicket(known) ? ticket : known));
      }),
  };
}
