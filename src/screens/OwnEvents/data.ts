import { ApiList } from '@/core/connection/ApiList';
import { recordKind } from '@/core/data/recordKind';
import { storedValue } from '@/core/data/stored';
import { type HostedEvent, hostedEvent } from '@/core/records/events';
import { list, record } from '@/core/records/shape';

const rows = list<HostedEvent>(hostedEvent);

/** The keys in the store for the lists on the home page of the events. */
const hub = {
  my_event: 'CREATE_EVENT_YOUR_EVENT_DATA_STATE_CHANGE',
  upcoming: 'CREATE_EVENT_UPCOMING_EVENT_DATA_STATE_CHANGE',
  invite: 'CREATE_EVENT_YOUR_INVITES_DATA_STATE_CHANGE',
  past: 'CREATE_EVENT_PAST_EVENTS_DATA_STATE_CHANGE',
} as const;
const ALL_OWN = 'CREATE_EVENT_YOUR_EVENT_ALL_DATA_STATE_CHANGE';
const ALL_INVITATIONS = 'CREATE_EVENT_INVITES_ALL_DATA_STATE_CHANGE';

/**
 * Hosted events in all lists. An event leaves them when its host deletes it, or when the member answers the
 * invitation.
 */
export const hostedEvents = recordKind<HostedEvent>(
  ({ id }) => id,
  [...Object.values(hub), ALL_OWN, ALL_INVITATIONS],
);

/** Loads the events that the member hosts, will visit, is invited to and has visited. */
export const getCreateEventDashboardData = storedValue({
  path: ApiList.CREATE_EVENT_DASHBOARD_DATA,
  urlencoded: true,
  reads: record({ my_event: rows, upcoming: rows, invite: rows, past: rows }),
  into: hub,
  kind: hostedEvents.within('my_event', 'upcoming', 'invite', 'past'),
  emptySaysNothing: true,
  onFocus: true,
});

/** Loads all events that the member hosts or has hosted. */
export const getCreateEventYourEventData = storedValue({
  path: ApiList.CREATE_EVENT_ALL_MY_EVENT,
  urlencoded: true,
  reads: rows,
  into: ALL_OWN,
  kind: hostedEvents,
  emptySaysNothing: true,
  onFocus: true,
});

/** Loads all invitations that wait for an answer. */
export const getCreateEventInviteAllData = storedValue({
  path: ApiList.CREATE_EVENT_ALL_INVITES,
  urlencoded: true,
  reads: rows,
  into: ALL_INVITATIONS,
  kind: hostedEvents,
  emptySaysNothing: true,
  refusedWhenEmpty: true,
  onFocus: true,
});
