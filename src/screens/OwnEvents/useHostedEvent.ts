import { ApiList } from '@/core/connection/ApiList';
import { useLoad } from '@/core/hooks/useLoad';
import { type HostedEvent, hostedEvent } from '@/core/records/events';
import type { Id, Shape } from '@/core/records/shape';

/** A hosted event, read each time the screen is shown. A known row of a list shows until then. */
export function useHostedEvent(id: Id, known?: HostedEvent) {
  const { data: event, ...reading } = useLoad<HostedEvent>(
    {
      path: ApiList.SINGLE_EVENT_DATA,
      fields: { id },
      reads: hostedEvent as Shape<HostedEvent>,
      plain: true,
      // While the known row is shown, only a message can tell that the event is gone.
      quiet: false,
    },
    { known, onFocus: true },
  );
  return { event, ...reading };
}
