import { tokenOf } from '@/core/connection/tokens';
import { followedBy } from '@/core/data/paging';
import { onDevice } from '@/core/device/storage';
import { type Booking, booking } from '@/core/records/events';
import { type Id, isSame, list, number, record } from '@/core/records/shape';

import type { Booker } from './booker';
import { isOver } from './texts';

export const bookingRows = list<Booking>(booking);
export const ticketIdOf = ({ ticket_id }: Booking) => ticket_id;

/** The bookings of one person, stored for times without a connection. */
const copy = onDevice('HistoryStoredData', record({ owner: number, bookings: bookingRows }));

/** A number that differs between people. It is calculated from the token, but doesn't reveal it. */
const ownerOf = (token: string) =>
  [...token].reduce((sum, sign) => (sum * 31 + sign.charCodeAt(0)) % 1e9, 0);

const isToCome = (row: Booking) => !isOver(row);

/** The stored bookings of the member or the guest. Nobody sees the bookings of somebody else. */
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
    /** Stores the first page. Other stored tickets stay behind it until their events are over. */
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
