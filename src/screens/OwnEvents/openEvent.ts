import type { HostedEvent } from '@/core/records/events';
import { open } from '@/navigation/open';

/** What the page of an event offers to its host and to each kind of guest. */
const offers = {
  host: { yourevent: true, bottomvisible: false, bottomrejectvisible: false },
  invited: { yourevent: false, bottomvisible: true, bottomrejectvisible: false },
  comes: { yourevent: false, bottomvisible: false, bottomrejectvisible: true },
  was: { yourevent: false, bottomvisible: false, bottomrejectvisible: false },
};

/** Opens the page of an event, whose row of a list shows until the page has read more. */
export const openEvent = (event: HostedEvent, as: keyof typeof offers) =>
  open('EventDetailsScreen', {
    eventid: event.id,
    evantname: event.event_name,
    ITEMDATA: event,
    ...offers[as],
  });
