import { ApiList } from '@/core/connection/ApiList';
import { useLoad } from '@/core/hooks/useLoad';
import { type HostedEvent, hostedEvent } from '@/core/records/events';
import type { Id, Shape } from '@/core/records/shape';

/**
 * Loads a hosted event each time the screen is shown. Until then, the record from a list is shown, if there
 * is one.
 */
export function useHostedEvent(id: Id, known?: HostedEvent) {
  const { data: event, ...reading } = useLoad<HostedEvent>(
    {
      path: ApiList.SINGLE_EVENT_DATA,
      fields: { id },
      reads: hostedEvent as Shape<HostedEvent>,
      urlencoded: true,
    },
    { known, onFocus: true },
  );
  return { event, ...reading };
}
