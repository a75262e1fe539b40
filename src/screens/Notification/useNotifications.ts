import { useMemo, useState } from 'react';

import { deleteNotifications, notifications } from '@/core/data/notifications';
import { useStoredList } from '@/core/hooks/useStoredList';
import type { NotificationEntry } from '@/core/records/notifications';
import type { Id } from '@/core/records/shape';
import { dayName, fromLocal } from '@/core/text/time';

export interface NotificationRow {
  entry: NotificationEntry;
  /** The heading above this row. Only the first row of each day has one, for the others it is "". */
  day: string;
}

function withDays(entries: NotificationEntry[]): NotificationRow[] {
  const days = entries.map(({ create_date }) => dayName(fromLocal(create_date)));
  return entries.map((entry, index) => ({
    entry,
    day: days[index] === days[index - 1] ? '' : days[index],
  }));
}

/** The notifications to show. Those that are being deleted are hidden. */
export function useNotifications() {
  const { items, ...pages } = useStoredList(notifications);
  const [deleted, setDeleted] = useState<ReadonlySet<Id>>(new Set());
  const rows = useMemo(
    () => items && withDays(items.filter(({ id }) => !deleted.has(id))),
    [items, deleted],
  );

  const remove = async (ids: Id[]) => {
    setDeleted((now) => new Set([...now, ...ids]));
    if (await deleteNotifications(ids)) return;
    setDeleted((now) => new Set([...now].filter((id) => !ids.includes(id))));
  };

  return { rows, remove, ...pages };
}
