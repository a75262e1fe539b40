import { ApiList } from '@/core/connection/ApiList';
import { useLoad } from '@/core/hooks/useLoad';
import { ticketedEvent } from '@/core/records/events';
import type { Id } from '@/core/records/shape';

import type { Booker } from './booker';

/** Loads an event each time it is shown. Until then, the screen shows the record with which it was opened. */
export function useEvent(item: Id | { id: Id }, { token }: Booker) {
  const given = typeof item === 'object' ? item : { id: item };
  const known = 'name' in given ? ticketedEvent.read(given) : undefined;
  const { data: event, ...reading } = useLoad(
    {
      path: ApiList.GET_EVENT_DETAIL,
      fields: { event_id: given.id },
      reads: ticketedEvent,
      token,
      urlencoded: true,
      quiet: 'refusals',
    },
    { known, onFocus: true },
  );
  return { event, ...reading };
}
