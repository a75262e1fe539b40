import { useCallback, useMemo, useRef, useState } from 'react';

import type { Count, NotificationEntry } from '@/core/data/records';
import { Store, type Thunk, useStore } from '@/core/store/Store';
import { dayName, fromLocal } from '@/core/time';

import {
  deleteMultipleNotification,
  deleteNotification,
  getEventNotification,
  renewNotifications,
} from './data';

export interface NotificationRow {
  entry: NotificationEntry;
  /** The day above the first row of each day, else "". */
  day: string;
}

export function withDays(entries: NotificationEntry[]): NotificationRow[] {
  const days = entries.map(({ create_date }) => dayName(fromLocal(create_date)));
  return entries.map((entry, index) => ({
    entry,
    day: days[index] === days[index - 1] ? '' : days[index],
  }));
}

/** The notification list as it is shown: what is being deleted has left it already. */
export function useNotifications() {
  const entries = useStore((state) => state.eventReducer.EventNotificationData);
  const page = useStore((state) => state.eventReducer.NotipostPageNo);
  const lastPage = useStore((state) => state.eventReducer.NotipostToLastPage);
  const [deleted, setDeleted] = useState<ReadonlySet<Count>>(new Set());
  const [failed, setFailed] = useState(false);
  const loadingPage = useRef(0);

  const rows = useMemo(
    () => entries && withDays(entries.filter(({ id }) => !deleted.has(id))),
    [entries, deleted],
  );

  const load = useCallback(async (thunk: Thunk<Promise<boolean>>) => {
    setFailed(!(await Store.dispatch(thunk)));
  }, []);

  /** Doesn't wait while the top is renewed: a list that was read to its end asks only once. */
  const loadMore = async () => {
    const next = page + 1;
    if (loadingPage.current === next) return;
    loadingPage.current = next;
    await load(getEventNotification(null, next));
    loadingPage.current = 0;
  };

  const remove = async (ids: Count[], thunk: Thunk<Promise<boolean>>) => {
    setDeleted((now) => new Set([...now, ...ids]));
    if (await Store.dispatch(thunk)) return;
    setDeleted((now) => new Set([...now].filter((id) => !ids.includes(id))));
  };

  return {
    rows,
    failed,
    hasMore: page < lastPage,
    loadMore: () => void loadMore(),
    refresh: () => load(getEventNotification(null, 1)),
    renew: useCallback(() => load(renewNotifications), [load]),
    deleteOne: (id: Count) => remove([id], deleteNotification(id)),
    deleteSeveral: (ids: Count[]) => remove(ids, deleteMultipleNotification(ids)),
  };
}
