import { ApiList } from '@/core/connection/ApiList';
import { storedValue } from '@/core/data/stored';
import { eventWeekRange, type TicketedEvent, ticketedEvent } from '@/core/records/events';
import { list, number, record, type Shape } from '@/core/records/shape';

import type { Booker } from './booker';

export const eventRows = list<TicketedEvent>(ticketedEvent);

/** Creates a request for members and the same one for guests, each with their own token. */
const forBoth = <Read>(reader: (token: Booker['token']) => Read) => ({
  member: reader('member'),
  guest: reader('guest'),
});

/** The current, upcoming and past events, and the weeks by which they can be filtered. */
export const eventLists = forBoth((token) =>
  storedValue({
    path: ApiList.GET_EVENT_LIST,
    urlencoded: true,
    token,
    reads: record({
      upcoming: eventRows,
      current: eventRows,
      past: eventRows,
      week_days: list(eventWeekRange),
    }),
    into: {
      upcoming: 'EVENT_UPCOMING_DATA_STATE_CHANGE',
      current: 'EVENT_CURRENT_DATA_STATE_CHANGE',
      past: 'EVENT_PAST_DATA_STATE_CHANGE',
      week_days: 'EVENT_WEEK_DATA_STATE_CHANGE',
    },
    emptySaysNothing: true,
    onFocus: true,
    // In milliseconds. During the day, some events begin and others end.
    freshFor: 5 * 60_000,
  }),
);
export const getEventListData = eventLists.member;

const orNone: Shape<TicketedEvent | null> = { read: ticketedEvent.read, empty: null };

/** Loads the most popular event of the week, if there is one. */
export const getTrendingEventData = storedValue({
  path: ApiList.GET_TRENDING_EVENT,
  urlencoded: true,
  reads: orNone,
  into: 'TRENDING_EVENT_DATA_STATE_CHANGE',
});

/** How many event notifications are new. */
export const eventNotificationCount = forBoth((token) =>
  storedValue({
    path: ApiList.EVENT_NOTIFICATION_NEW_COUNT,
    urlencoded: true,
    token,
    reads: number,
    into: 'EVENT_NEW_NOTIFICATION_COUNT_STATE_CHANGE',
    quiet: true,
  }),
);
