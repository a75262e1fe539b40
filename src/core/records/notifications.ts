import { id, number, type Of, record, text } from './shape';

export const notificationEntry = record({
  id,
  /** "1" to "17": what it is about. */
  type: text,
  /** The id of what it is about. */
  other: text,
  subject: text,
  message: text,
  image: text,
  create_date: text,
  /** 0 while unread. */
  view_user_id: number,
});
export interface NotificationEntry extends Of<typeof notificationEntry> {}
