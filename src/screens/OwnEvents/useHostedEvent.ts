import { ApiList } from '@/core/connection/ApiList';
import { useLoad } from '@/core/hooks/useLoad';
import { type HostedEvent, hostedEvent } from '@/core/records/events';
import type { Id, Shape } from '@/core/records/shape';

/**
 * One event, read each time the screen is shown; a list's row of it shows until then. It belongs to the
 * screen that asks, so that none ever shows another event.
 */
export function useHostedEvent(id: Id, known?: HostedEvent) {
  const { data: event, ...loading } = useLoad<HostedEvent>(
    {
      path: ApiList.SINGLE_EVENT_DATA,
      fields: { id },
      reads: hostedEvent as Shape<HostedEvent>,
      plain: true,
      // It may be gone while a row of it is shown.
      quiet: false,
    },
    { known, onFocus: true },
  );
  return { event, ...loading };
}
