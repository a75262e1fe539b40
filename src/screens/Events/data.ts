import { ApiList } from '@/core/connection/ApiList';
import { ask } from '@/core/connection/request';
import { inTurn } from '@/core/data/answers';
import { storedValue } from '@/core/data/stored';
import { eventWeekRange, type TicketedEvent, ticketedEvent } from '@/core/records/events';
import { list, number, optional, record, type Shape } from '@/core/records/shape';
import { change, current, Store } from '@/core/store/Store';

import type { Booker } from './booker';

export const eventRows = list<TicketedEvent>(ticketedEvent);

const eventLists = record({
  upcoming: eventRows,
  current: eventRows,
  past: eventRows,
  week_days: list(eventWeekRange),
});

const turns = inTurn();
const FRESH = 5 * 60_000;
let readAt = 0;

/** Whether there are lists that can be shown without asking: what is on changes by the hour. */
export const areEventsFresh = () =>
  current('EVENT_UPCOMING_DATA_STATE_CHANGE') !== null && Date.now() - readAt < FRESH;

/** Reads what is on, what comes and what is over, and the weeks to choose from; says whether it came. */
export async function getEventListData(token: Booker['token'] = 'member'): Promise<boolean> {
  const counts = turns.ask();
  const answer = await ask({
    path: ApiList.GET_EVENT_LIST,
    reads: optional(eventLists),
    token,
    plain: true,
  });
  if (answer.kind !== 'done' || !answer.data) return false;
  const { upcoming, current: running, past, week_days } = answer.data;
  if (counts()) {
    readAt = Date.now();
    Store.dispatch(change('EVENT_UPCOMING_DATA_STATE_CHANGE', upcoming));
    Store.dispatch(change('EVENT_CURRENT_DATA_STATE_CHANGE', running));
    Store.dispatch(change('EVENT_PAST_DATA_STATE_CHANGE', past));
    Store.dispatch(change('EVENT_WEEK_DATA_STATE_CHANGE', week_days));
  }
  return true;
}

const orNone: Shape<TicketedEvent | null> = { read: ticketedEvent.read, empty: null };

/** Reads which event most people go to this week, if any. */
export const getTrendingEventData = storedValue({
  path: ApiList.GET_TRENDING_EVENT,
  reads: orNone,
  into: 'TRENDING_EVENT_DATA_STATE_CHANGE',
});

/** Reads how many event notifications are new. */
export async function getEventNotificationCount(token: Booker['token']) {
  const path = ApiList.EVENT_NOTIFICATION_NEW_COUNT;
  const answer = await ask({ path, reads: number, token, plain: true, quiet: true });
  if (answer.kind !== 'done') return;
  Store.dispatch(change('EVENT_NEW_NOTIFICATION_COUNT_STATE_CHANGE', answer.data));
}
