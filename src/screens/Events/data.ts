import { ApiList } from '@/core/connection/ApiList';
import { storedValue } from '@/core/data/stored';
import { eventWeekRange, type TicketedEvent, ticketedEvent } from '@/core/records/events';
import { list, number, record, type Shape } from '@/core/records/shape';

import type { Booker } from './booker';

export const eventRows = list<TicketedEvent>(ticketedEvent);

/** Members and visitors ask for the same, each with a token of their own. */
const forEach = <Read>(reader: (token: Booker['token']) => Read) => ({
  member: reader('member'),
  guest: reader('guest'),
});

/** Read what is on, what comes and what is over, and the weeks to choose from. */
export const eventLists = forEach((token) =>
  storedValue({
    path: ApiList.GET_EVENT_LIST,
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
    // What is on changes by the hour.
    freshFor: 5 * 60_000,
  }),
);
export const getEventListData = eventLists.member;

const orNone: Shape<TicketedEvent | null> = { read: ticketedEvent.read, empty: null };

/** Reads which event most people go to this week, if any. */
export const getTrendingEventData = storedValue({
  path: ApiList.GET_TRENDING_EVENT,
  reads: orNone,
  into: 'TRENDING_EVENT_DATA_STATE_CHANGE',
});

/** Read how many event notifications are new. */
export const eventNotificationCount = forEach((token) =>
  storedValue({
    path: ApiList.EVENT_NOTIFICATION_NEW_COUNT,
    token,
    reads: number,
    into: 'EVENT_NEW_NOTIFICATION_COUNT_STATE_CHANGE',
    quiet: true,
  }),
);
