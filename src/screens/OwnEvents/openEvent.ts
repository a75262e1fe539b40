import type { HostedEvent } from '@/core/records/events';
import { open } from '@/navigation/open';

/**
 * The parameters that decide which buttons the page of an event shows: for its host, and for each kind of
 * guest.
 */
const offers = {
  host: { yourevent: true, bottomvisible: false, bottomrejectvisible: false },
  invited: { yourevent: false, bottomvisible: true, bottomrejectvisible: false },
  comes: { yourevent: false, bottomvisible: false, bottomrejectvisible: true },
  was: { yourevent: false, bottomvisible: false, bottomrejectvisible: false },
};

/** Opens the page of an event. The page shows the given record until it has loaded the event. */
export const openEvent = (event: HostedEvent, as: keyof typeof offers) =>
  open('EventDetailsScreen', {
    eventid: event.id,
    evantname: event.event_name,
    ITEMDATA: event,
    ...offers[as],
  });
