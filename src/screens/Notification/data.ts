import { ApiList } from '@/core/ApiList';
import { followedBy, listIn, load, pagedLoad } from '@/core/data/load';
import type { Count, NotificationEntry } from '@/core/data/records';
import { submitForm } from '@/core/request';
import { change, type Thunk } from '@/core/store/Store';

/** The member's notifications, page by page. */
export const getEventNotification = pagedLoad<NotificationEntry>({
  path: ApiList.EVENT_NOTIFICATION,
  itemsOf: (data) => data,
  shown: (state) => state.eventReducer.EventNotificationData,
  show: (entries) => setEventNotification(entries),
  pages: (pageNo, lastPage) => [
    change('EVENT_NOTIFICATION_TO_LAST_PAGE_STATE_CHANGE', lastPage),
    change('EVENT_NOTIFICATION_TO_PAGE_NO_STATE_CHANGE', pageNo),
  ],
});

export const setEventNotification = (entries: NotificationEntry[] | null) =>
  change('EVENT_NOTIFICATION_DATA_STATE_CHANGE', entries);

/**
 * Puts what is new on top. The pages read below it stay, and with them the place in the list. Resolves
 * whether an answer came.
 */
export const renewNotifications: Thunk<Promise<boolean>> = async (dispatch, getState) => {
  const shown = () => getState().eventReducer.EventNotificationData ?? [];
  if (shown().length === 0) return dispatch(getEventNotification(null, 1));

  const reply = await load<NotificationEntry[]>(dispatch, {
    path: ApiList.EVENT_NOTIFICATION,
    token: null,
    fields: { page: 1 },
  });
  if (!reply) return false;
  const first = listIn(reply.data);
  const known = shown().findLastIndex(({ id }) => first.some((entry) => entry.id === id));
  if (known < 0) return dispatch(getEventNotification(null, 1));
  dispatch(setEventNotification(followedBy(first, shown().slice(known + 1))));
  return true;
};

/** Tells the server that an entry was opened. */
export function readNotification(id: Count): Thunk<Promise<void>> {
  return async (dispatch, getState) => {
    const fields = { notification_id: id, type: '1' };
    const { kind } = await submitForm({ path: ApiList.UPDATE_NOTIFICATION, fields });
    const entries = getState().eventReducer.EventNotificationData;
    if (kind !== 'done' || !entries) return;
    const read = entries.map((entry) => (entry.id === id ? { ...entry, view_user_id: 1 } : entry));
    dispatch(setEventNotification(read));
  };
}

export const deleteNotification = (id: Count) => remove(ApiList.DELETE_NOTIFICATION, [id]);

export const deleteMultipleNotification = (ids: Count[]) =>
  remove(ApiList.DELETE_MULTIPLE_NOTIFICATION, ids);

/** Deletes entries on the server and then from the list; says whether the server has done it. */
function remove(path: string, ids: Count[]): Thunk<Promise<boolean>> {
  return async (dispatch, getState) => {
    const { kind } = await submitForm({ path, fields: { notification_id: ids.join(',') } });
    if (kind !== 'done') return false;

    const { EventNotificationData, NotipostPageNo, NotipostToLastPage } = getState().eventReducer;
    const entries = EventNotificationData ?? [];
    const left = entries.filter(({ id }) => !ids.includes(id));
    dispatch(setEventNotification(left));
    if (NotipostPageNo < NotipostToLastPage) {
      // What follows has moved up into pages that were read: the next one begins with the first gap.
      const pageSize = Math.ceil(entries.length / NotipostPageNo);
      void dispatch(getEventNotification(null, Math.floor(left.length / pageSize) + 1));
    }
    return true;
  };
}
