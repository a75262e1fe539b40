import { ApiList } from '../connection/ApiList';
import { ask } from '../connection/request';
import { type NotificationEntry, notificationEntry } from '../records/notifications';
import type { Id } from '../records/shape';
import { recordKind } from './recordKind';
import { storedList } from './storedList';

const idOf = (entry: NotificationEntry) => entry.id;

const entries = recordKind<NotificationEntry>(idOf, ['EVENT_NOTIFICATION_DATA_STATE_CHANGE']);

/** The member's notifications, newest first. */
export const notifications = storedList({
  path: ApiList.EVENT_NOTIFICATION,
  urlencoded: true,
  reads: notificationEntry,
  idOf,
  kind: entries,
  onFocus: 'news',
  into: [
    'EVENT_NOTIFICATION_DATA_STATE_CHANGE',
    'EVENT_NOTIFICATION_TO_PAGE_NO_STATE_CHANGE',
    'EVENT_NOTIFICATION_TO_LAST_PAGE_STATE_CHANGE',
  ],
});

export const getEventNotification = () => notifications.renew();

/** Marks an entry as read, on the server and then in the list. Resolves to true if that worked. */
export async function readNotification(id: Id): Promise<boolean> {
  const fields = { notification_id: id, type: '1' };
  const { kind } = await ask({ path: ApiList.UPDATE_NOTIFICATION, fields });
  if (kind === 'done') entries.change(id, (entry) => ({ ...entry, view_user_id: 1 }));
  return kind === 'done';
}

/** Marks all entries as read, on the server and then in the list. */
export async function readAllNotifications() {
  const { kind } = await ask({ path: ApiList.UPDATE_NOTIFICATION, fields: { type: '2' } });
  if (kind === 'done') await notifications.renew();
}

async function sendDeletion(ids: Id[]): Promise<boolean> {
  const path = ids.length > 1 ? ApiList.DELETE_MULTIPLE_NOTIFICATION : ApiList.DELETE_NOTIFICATION;
  const { kind } = await ask({ path, fields: { notification_id: ids.join(',') } });
  if (kind !== 'done') return false;
  ids.forEach((id) => entries.change(id, () => null));
  return true;
}

/** The deletions that are running, by the ids of their entries. */
const underway = new Map<string, Promise<boolean>>();

/**
 * Deletes entries on the server and then from the list. A second press while the first is running sends
 * nothing. Resolves to true if the server has deleted them.
 */
export function deleteNotifications(ids: Id[]): Promise<boolean> {
  const key = ids.join();
  const deletion = underway.get(key) ?? sendDeletion(ids).finally(() => underway.delete(key));
  underway.set(key, deletion);
  return deletion;
}
