import { useEffect, useState } from 'react';

import { ApiList } from '@/core/connection/ApiList';
import { useLoad } from '@/core/hooks/useLoad';
import { isSame } from '@/core/records/shape';
import type { ParamsOf } from '@/navigation/routes';

import type { Booker } from './booker';
import { bookingRows, keptBookings } from './bookings';

/** Loads a booking. Until the server has answered, the copy on the device is shown. */
export function useTicket(
  { ticket_id, ITEMDATA_BOOK }: ParamsOf<'CompleteBooking'>,
  token: Booker['token'],
) {
  const [known, setKnown] = useState(ITEMDATA_BOOK);
  const { data, failed, reload } = useLoad({
    path: ApiList.EVENT_ORDER_HISTORY,
    fields: { ticket_id },
    reads: bookingRows,
    token,
    urlencoded: true,
    // Without a copy to show, a toast says why the ticket is missing.
    quiet: known ? true : 'refusals',
  });
  const fresh = data?.find((row) => isSame(row.ticket_id, ticket_id));
  const ticket = fresh ?? known;

  useEffect(() => {
    void keptBookings(token)
      .find(ticket_id)
      .then((kept) => setKnown((now) => now ?? kept));
  }, [token, ticket_id]);
  useEffect(() => {
    if (ticket) void keptBookings(token).keep(ticket);
  }, [token, ticket]);

  return { ticket, failed: failed || (data !== null && !fresh), reload };
}
