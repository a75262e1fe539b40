import type { HostedEvent } from '@/core/records/events';
import { open } from '@/navigation/open';

/** What an event's page offers, by how the member stands to the event. */
const offers = {
  host: { yourevent: true, bottomvisible: false, bottomrejectvisible: false },
  invited: { yourevent: false, bottomvisible: true, bottomrejectvisible: false },
  comes: { yourevent: false, bottomvisible: false, bottomrejectvisible: true },
  was: { yourevent: false, bottomvisible: false, bottomrejectvisible: false },
};

/** Opens the page of an event from a list. */
export const openEvent = (event: HostedEvent, as: keyof typeof offers) =>
  open('EventDetailsScreen', {
    eventid: event.id,
    evantname: event.event_name,
    ITEMDATA: event,
    ...offers[as],
  });
