/*
 * Defines the slice for ticketed events: the lists by time, the booking history and the
 * notifications with their own paging and count.
 */
import type { EventWeekRange, TicketedEvent } from '../../records/events';
import type { NotificationEntry } from '../../records/notifications';
import type { Id } from '../../records/shape';
import { key } from './slice';

/**
 * Null means not loaded, as opposed to an empty list, which means that there are no such events.
 */
const noEvents = null as TicketedEvent[] | null;

/**
 * `TrendingEventData` holds one event and not a list, unlike the current, past and upcoming rows
 * around it. The notification pages are numbers that can be counted on directly, whereas those of
 * the history are `unknown` and need a check first.
 */
export const eventKeys = {
  EventDetailData: key('EVENT_DETAIL_DATA_STATE_CHANGE', null as unknown),
  EventCurrentData: key('EVENT_CURRENT_DATA_STATE_CHANGE', noEvents),
  EventPastData: key('EVENT_PAST_DATA_STATE_CHANGE', noEvents),
  EventUpcomingData: key('EVENT_UPCOMING_DATA_STATE_CHANGE', noEvents),
  TrendingEventData: key('TRENDING_EVENT_DATA_STATE_CHANGE', null as TicketedEvent | null),
  EventHisData: key('EVENT_HISTORY_DATA_STATE_CHANGE', null as unknown),
  postToLastPage: key('HISTORY_TO_LAST_PAGE_STATE_CHANGE', 1 as unknown),
  postPageNo: key('HISTORY_TO_PAGE_NO_STATE_CHANGE', 1 as unknown),
  EventHisDetailsData: key('EVENT_BOOKING_DETAIL_DATA_STATE_CHANGE', null as unknown),
  EventWeekData: key('EVENT_WEEK_DATA_STATE_CHANGE', null as EventWeekRange[] | null),
  FilterEventData: key('EVENT_FILTER_DATA_STATE_CHANGE', null as unknown),
  EventNotificationData: key(
    'EVENT_NOTIFICATION_DATA_STATE_CHANGE',
    null as NotificationEntry[] | null,
  ),
  NotipostToLastPage: key('EVENT_NOTIFICATION_TO_LAST_PAGE_STATE_CHANGE', 1),
  NotipostPageNo: key('EVENT_NOTIFICATION_TO_PAGE_NO_STATE_CHANGE', 1),
  NotificationCount: key('EVENT_NEW_NOTIFICATION_COUNT_STATE_CHANGE', 0 as Id),
};
